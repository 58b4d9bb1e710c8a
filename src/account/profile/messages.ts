import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  title: {
    id: 'UserSettingsPageLocale.personalInfoSectionTitle',
    defaultMessage: 'Personal Details',
  },
  subtitle: {
    id: 'UserSettingsPageLocale.personalInfoSectionSubtitle',
    defaultMessage: 'Enter and update your personal details',
  },
  gender: { id: 'UserSettingsPageLocale.gender', defaultMessage: 'Title' },
  male: { id: 'UserSettingsPageLocale.male', defaultMessage: 'Mr.' },
  female: { id: 'UserSettingsPageLocale.female', defaultMessage: 'Mrs.' },
  select: { id: 'app.PersonalInfoForm.select', defaultMessage: 'Select' },
  birthday: { id: 'app.UserSettingsPageLocale.birthday', defaultMessage: 'Birthday' },
  confirm: { id: 'app.PersonalInfoForm.confirm', defaultMessage: 'Confirm' },
  cancel: { id: 'UserSettingsPageLocale.cancel', defaultMessage: 'Cancel' },
  firstName: { id: 'UserSettingsPageLocale.firstName', defaultMessage: 'First Name' },
  lastName: { id: 'UserSettingsPageLocale.lastName', defaultMessage: 'Last Name' },
  street: { id: 'UserSettingsPageLocale.street', defaultMessage: 'Street Address' },
  zip: { id: 'UserSettingsPageLocale.plz', defaultMessage: 'PLZ' },
  city: { id: 'UserSettingsPageLocale.city', defaultMessage: 'City' },
  phone: { id: 'UserSettingsPageLocale.telephone', defaultMessage: 'Phone Number' },
  save: { id: 'UserSettingsPageLocale.save', defaultMessage: 'Save' },

  thankYouTitle: {
    id: 'app.RegistrationThankYouScreen.title',
    defaultMessage: 'Your account is activated!',
  },
  thankYouText: {
    id: 'app.RegistrationConfirmationScreen.text',
    defaultMessage:
      'It’s a pleasure to have you with us. Mind telling us your name and contact information? You can also do it later in your',
  },
  thankYouFirstName: {
    id: 'app.RegistrationThankYouScreen.firstName',
    defaultMessage: 'First Name',
  },
  thankYouLastName: { id: 'app.RegistrationThankYouScreen.lastName', defaultMessage: 'Last Name' },
  thankYouPhone: { id: 'app.RegistrationThankYouScreen.phone', defaultMessage: 'Phone Number' },
  thankYouConfirm: { id: 'app.RegistrationThankYouScreen.confirm', defaultMessage: 'Confirm' },
  skip: { id: 'app.RegistrationThankYouScreen.skip', defaultMessage: 'I will do it later' },
} satisfies Record<string, MessageDescriptor>
