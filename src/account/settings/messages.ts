/*
 * Holds the texts of the account tab and its settings pages as message descriptors. The screens
 * pass them to `localize`, or as `intlText` to a button. The id is the key to a translation, so
 * changing one cuts the text off from the translations stored under it, while renaming a property
 * affects only the code. The password screen also passes the whole object to `passwordValidators`,
 * so a text without a direct use in a screen, such as `requiredField`, can still be needed there.
 */
import { type MessageDescriptor } from '#/i18n/localization'

/**
 * `satisfies` checks each entry against `MessageDescriptor` but keeps the exact property names, so
 * a misspelt `messages.…` fails to compile; a plain type annotation of `Record<string, …>` would
 * accept it. Some texts read the same but have separate ids, such as 'Account Settings' for the
 * menu row and for the page title, so each can be translated for its own place. The cashback
 * titles and subtitles come in pairs, one for connected members and one for everybody else, and
 * have to be changed together. The password rules in `passwordSectionSubtitle` are only text and
 * check nothing.
 */
export const messages = {
  title: { id: 'app.AccountScreen.title', defaultMessage: 'What do you need?' },
  loginOrRegisterText: {
    id: 'UserEntry.loginAndRegisterText',
    defaultMessage: 'Login or register to view all Voyaro has to offer.',
  },
  loginOrRegister: { id: 'UserEntry.loginAndRegister', defaultMessage: 'Login/Register' },
  accountNamePlaceHolder: { id: 'UserMenu.accountNamePlaceHolder', defaultMessage: 'Your Profile' },
  account: { id: 'UserMenuBoxContent.account', defaultMessage: 'Account Settings' },
  logout: { id: 'UserMenuBoxContent.logout', defaultMessage: 'Logout' },
  settings: { id: 'app.AccountScreen.settings', defaultMessage: 'Settings' },
  language: { id: 'app.AccountScreen.language', defaultMessage: 'Language' },
  currency: { id: 'app.AccountScreen.currency', defaultMessage: 'Currency' },

  accountSettings: { id: 'UserSettingsPageLocale.account', defaultMessage: 'Account Settings' },
  userSettingsTitle: {
    id: 'UserSettingsPageLocale.userSettingsTitle',
    defaultMessage: 'User Settings',
  },
  personalInfo: { id: 'UserSettingsPageLocale.personalInfo', defaultMessage: 'Personal Details' },
  email: {
    id: 'UserSettingsPageLocale.Language preferences',
    defaultMessage: 'Your email Address',
  },
  passwordSecurity: { id: 'UserSettingsPageLocale.passwordSecurity', defaultMessage: 'Password' },
  cashbackInformation: {
    id: 'UserSettingsPageLocale.cashbackInformation',
    defaultMessage: 'Cashback Information',
  },
  cashbackRegistration: {
    id: 'UserSettingsPageLocale.cashbackRegistration',
    defaultMessage: 'Rebatica Registration',
  },
  otherSettingsTitle: { id: 'UserSettingsPageLocale.otherSettingsTitle', defaultMessage: 'Others' },
  newsletter: { id: 'UserSettingsPageLocale.newsletter', defaultMessage: 'Newsletter' },
  currencyPreferences: {
    id: 'UserSettingsPageLocale.currencyPreferences',
    defaultMessage: 'Currency Settings',
  },

  emailSectionTitle: {
    id: 'UserSettingsPageLocale.emailSectionTitle',
    defaultMessage: 'Your email Address',
  },
  emailSectionSubtitle: {
    id: 'UserSettingsPageLocale.emailSectionSubtitle',
    defaultMessage: 'You registered with the following email address:',
  },

  passwordSectionTitle: {
    id: 'UserSettingsPageLocale.passwordSectionTitle',
    defaultMessage: 'Password',
  },
  passwordSectionSubtitle: {
    id: 'UserSettingsPageLocale.passwordSectionSubtitle',
    defaultMessage:
      'Your new password must be at least 8 characters long and contain at least one letter and one number. For safety reasons,we would recommend changing your password regularly.',
  },
  save: { id: 'app.PasswordSettings.save', defaultMessage: 'Save' },
  currentPassword: {
    id: 'UserSettingsPageLocale.currentPassword',
    defaultMessage: 'Current Password',
  },
  newPassword: { id: 'UserSettingsPageLocale.newPassword', defaultMessage: 'New Password' },
  confirmNewPassword: {
    id: 'UserSettingsPageLocale.confirmNewPassword',
    defaultMessage: 'Confirm New Password',
  },
  requiredField: {
    id: 'app.PasswordSettingsScreen.requiredField',
    defaultMessage: 'This field is required.',
  },
  passwordsAreDifferent: {
    id: 'app.PasswordSettingsScreen.passwordDoNotMatch',
    defaultMessage: 'Passwords do not match.',
  },
  errorInvalidCurrentPassword: {
    id: 'UserSettingsPageLocale.errorInvalidCurrentPassword',
    defaultMessage: 'Invalid current password',
  },
  errorInvalidNewPassword: {
    id: 'UserSettingsPageLocale.errorInvalidNewPassword',
    defaultMessage: 'Invalid new password',
  },
  pleaseCheckForm: {
    id: 'UserSettingsPageLocale.pleaseCheckForm',
    defaultMessage: 'Please Check Form',
  },

  cashbackRegistrationSectionTitle: {
    id: 'UserSettingsPageLocale.cashbackRegistrationSectionTitle',
    defaultMessage: 'Rebatica Registration',
  },
  cashbackSectionRegisteredUserTitle: {
    id: 'UserSettingsPageLocale.cashbackSectionRegisteredUserTitle',
    defaultMessage: 'Kelmora Account',
  },
  cashbackRegistrationSectionSubtitle: {
    id: 'UserSettingsPageLocale.cashbackRegistrationSectionSubtitle',
    defaultMessage:
      'Not a member of Rebatica yet? Register and benefit from numerous shopping benefits. ',
  },
  cashbackSectionRegisteredUserSubtitle: {
    id: 'UserSettingsPageLocale.cashbackSectionRegisteredUserSubtitle',
    defaultMessage:
      'Have you been traveling a lot? Find out how much Cashback and Nivolets you gathered so far!',
  },
  goToRebatica: { id: 'UserSettingsPageLocale.goToRebatica', defaultMessage: 'Go to Rebatica' },
  cashbackAmount: {
    id: 'UserSettingsPageLocale.cashbackAmount',
    defaultMessage: 'Cashback Balance',
  },
  cashbackPoints: { id: 'UserSettingsPageLocale.cashbackPoints', defaultMessage: 'Nivolets' },

  newsletterSectionTitle: {
    id: 'UserSettingsPageLocale.newsletterSectionTitle',
    defaultMessage: 'Newsletter',
  },
  newsletterSectionSubtitle: {
    id: 'UserSettingsPageLocale.newsletterSectionSubtitle',
    defaultMessage: 'Get the best deals and recommendations straight to your inbox.',
  },
} satisfies Record<string, MessageDescriptor>
