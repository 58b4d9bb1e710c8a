/**
 * Holds the texts of the contact options, the form, its validation and its confirmation, each as a
 * translation id with a default text. The id links an entry to its translation, so it has to stay
 * stable even if the property name changes. Defaults are partly German and partly English, and the
 * tests expect English throughout, so a default is not necessarily what appears on screen. Two
 * buttons share the default 'Select' under separate ids and can be translated independently. The
 * thanks and contactInfo texts also form the toast that useSendToSupport shows when the form is no
 * longer in front.
 */
export const messages = {
  optionsTitle: {
    id: 'CustomerSupportModal.title',
    defaultMessage: 'Do you have any questions? We are happy to help!',
  },
  optionsText: {
    id: 'CustomerSupportModal.subtitle',
    defaultMessage:
      'You couldn’t find a suitable answer in our FAQs? Send us a message or request a callback, if you want to chat with us. We will get back to you as soon as possible!',
  },
  requestCallback: {
    id: 'CustomerSupportModal.requestCallback',
    defaultMessage: 'Request Callback',
  },
  currentlyUnavailable: {
    id: 'CustomerSupportModal.currentlyUnavailable',
    defaultMessage: 'Currently unavailable',
  },
  callMeBack: { id: 'CustomerSupportModal.callMeBack', defaultMessage: 'Select' },
  sendMessage: { id: 'CustomerSupportModal.sendMessage', defaultMessage: 'Send us a Message' },
  sendMessageButton: { id: 'CustomerSupportModal.sendMessageButton', defaultMessage: 'Select' },
  header: { id: 'UserContactPageForm.header', defaultMessage: 'Send us a Message!' },
  contactFormBooking: {
    id: 'app.ContactScreen.contactFormBooking',
    defaultMessage: 'Questions about your booking',
  },
  contactFormBookingText: {
    id: 'app.ContactScreen.contactFormBookingText',
    defaultMessage:
      'Is your data correct? If not, please go to My Profile first to change the data.',
  },
  gender: { id: 'UserContactPageForm.gender', defaultMessage: 'Anrede' },
  male: { id: 'UserContactPageForm.male', defaultMessage: 'Herr' },
  female: { id: 'UserContactPageForm.female', defaultMessage: 'Frau' },
  choose: { id: 'UserContactPageForm.choose', defaultMessage: 'Wählen' },
  firstName: { id: 'UserContactPageForm.firstName', defaultMessage: 'Vorname' },
  surname: { id: 'UserContactPageForm.surname', defaultMessage: 'Nachname' },
  email: { id: 'UserContactPageForm.email', defaultMessage: 'Email' },
  subject: { id: 'UserContactPageForm.subject', defaultMessage: 'Betreff' },
  bookingSite: { id: 'UserContactPageForm.bookingSite', defaultMessage: 'Buchungsseite' },
  bookingNumber: { id: 'UserContactPageForm.bookingNumber', defaultMessage: 'Buchungsnummer' },
  questionBooking: { id: 'app.ContactForm.questionBooking', defaultMessage: 'Your question' },
  question: {
    id: 'UserContactPageForm.question',
    defaultMessage: 'Keine passende Antwort gefunden? Stell hier bitte deine Frage',
  },
  questionPlaceholder: {
    id: 'UserContactPageForm.questionPlaceholder',
    defaultMessage: 'Beschreibe dein Anliegen bitte möglichst genau um dir rasch helfen zu können.',
  },
  questionMaxLengthInfo: {
    id: 'UserContactPageForm.questionMaxLengthInfo',
    defaultMessage: 'Maximal 2000 Zeichen',
  },
  send: { id: 'UserContactPageForm.send', defaultMessage: 'Senden' },
  subjectChoose: { id: 'UserContactFormConfig.subjectChoose', defaultMessage: 'Bitte auswählen' },
  subjectBonus: { id: 'UserContactFormConfig.subjectBonus', defaultMessage: 'Fragen zu Bonus' },
  subjectBooking: {
    id: 'UserContactFormConfig.subjectBooking',
    defaultMessage: 'Fragen zur Buchung',
  },
  subjectPayment: {
    id: 'UserContactFormConfig.subjectPayment',
    defaultMessage: 'Fragen zur Bezahlung',
  },
  subjectCancellation: {
    id: 'UserContactFormConfig.subjectCancellation',
    defaultMessage: 'Fragen zur Stornierung',
  },
  subjectVoyaro: { id: 'UserContactFormConfig.subjectVoyaro', defaultMessage: 'Fragen zu Voyaro' },
  subjectCashback: {
    id: 'UserContactFormConfig.subjectCashback',
    defaultMessage: 'Fragen zu Cashback',
  },
  requiredField: {
    id: 'app.ContactFormValidatorsLocale.requiredField',
    defaultMessage: 'This field is required.',
  },
  invalidEmail: {
    id: 'app.ContactFormValidatorsLocale.invalidEmail',
    defaultMessage: 'The email adress is invalid.',
  },
  thanks: { id: 'ContactFormSubmitSuccessMessage.thanks', defaultMessage: 'Thank you!' },
  contactInfo: {
    id: 'ContactFormSubmitSuccessMessage.contactInfo',
    defaultMessage: 'One of your support team members is going to contact you soon.',
  },
  back: { id: 'app.ContactConfirmationScreen.back', defaultMessage: 'Go back' },
}
