export const messages = {
  title: { id: 'InvoiceRequest.title', defaultMessage: 'Request Invoice Form' },
  subtitle: {
    id: 'InvoiceRequest.subtitle',
    defaultMessage: 'Please fill out the form below to request an invoice.',
  },
  companyName: { id: 'InvoiceRequest.companyName', defaultMessage: 'Company Name' },
  vatNumber: { id: 'InvoiceRequest.vatNumber', defaultMessage: 'Vat Number' },
  submitButton: { id: 'InvoiceRequest.submitButton', defaultMessage: 'Request Invoice' },
  requiredField: { id: 'InvoiceRequest.requiredField', defaultMessage: 'This field is required.' },
  confirmationTitle: {
    id: 'InvoiceRequest.confirmationTitle',
    defaultMessage: 'Invoice Request was sent!',
  },
  confirmationText: {
    id: 'InvoiceRequest.confirmationText',
    defaultMessage: 'You will receive the invoice by email in upcoming days.',
  },
  alreadyRequestedTitle: {
    id: 'InvoiceRequest.alreadyRequestedTitle',
    defaultMessage: 'Invoice Request was already sent before!',
  },
  alreadyRequestedText: {
    id: 'InvoiceRequest.alreadyRequestedText',
    defaultMessage: 'You will receive the invoice by email in upcoming days.',
  },
  firstName: { id: 'UserSettingsPageLocale.firstName', defaultMessage: 'First Name' },
  lastName: { id: 'UserSettingsPageLocale.lastName', defaultMessage: 'Last Name' },
  street: { id: 'UserSettingsPageLocale.street', defaultMessage: 'Street Address' },
  street2: { id: 'UserSettingsPageLocale.street2', defaultMessage: 'Street Address 2' },
  zip: { id: 'UserSettingsPageLocale.plz', defaultMessage: 'PLZ' },
  city: { id: 'UserSettingsPageLocale.city', defaultMessage: 'City' },
  country: { id: 'UserSettingsPageLocale.country', defaultMessage: 'Country' },
  select: { id: 'app.PersonalInfoForm.select', defaultMessage: 'Select' },
}
