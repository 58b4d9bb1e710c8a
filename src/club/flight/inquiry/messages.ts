/**
 * Holds the texts of the inquiry form, each with a translation id and a default wording.
 * requiredField and invalidEmail are error texts: they reach the fields through contactValidators,
 * which gets this whole object, so their keys must keep their names. The screen supplies userName
 * to text, although the default wording does not use it.
 */
export const messages = {
  title: { id: 'AurelisFlightInquiryForm.modalTitle', defaultMessage: 'Almost there!' },
  text: {
    id: 'app.AurelisFlightInquiryFormScreen.text',
    defaultMessage:
      'Hallo, um deine Anfrage möglichst rasch bearbeiten zu können, benötigen wir ein paar Informationen.',
  },
  firstName: {
    id: 'app.AurelisFlightInquiryFormScreen.firstName',
    defaultMessage: 'Your First Name',
  },
  lastName: { id: 'app.AurelisFlightInquiryFormScreen.lastName', defaultMessage: 'Your Last Name' },
  email: { id: 'app.AurelisFlightInquiryFormScreen.email', defaultMessage: 'Your Email' },
  phone: { id: 'app.AurelisFlightInquiryFormScreen.phone', defaultMessage: 'Your Phone Number' },
  requestInquiry: {
    id: 'AurelisFlightInquiryForm.modalButtonRequest',
    defaultMessage: 'Request Inquiry',
  },
  requiredField: {
    id: 'app.AurelisFlightInquiryFormScreen.requiredField',
    defaultMessage: 'This field is required.',
  },
  invalidEmail: {
    id: 'app.AurelisFlightInquiryFormScreen.invalidEmail',
    defaultMessage: 'The email adress is invalid.',
  },
}
