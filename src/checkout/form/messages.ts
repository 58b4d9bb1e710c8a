/*
 * Holds the texts of the checkout form as descriptors, pairs of an `id` and a `defaultMessage`,
 * and has no logic of its own. A component picks a descriptor by its key and hands it to the
 * localize function, together with values for the names in braces. The entries follow the form
 * from the contact person over the travellers and the requests to the errors that the check can
 * find. Booking and inquiry have separate entries where their wording differs, as in
 * `bookingTitle` and `inquiryTitle`, so the choice between them lies with the component that shows
 * them.
 */
import { type MessageDescriptor } from '#/i18n/localization'

/**
 * `satisfies` checks the shape of the entries and still keeps their exact keys, so a misspelt
 * `messages.zipp` fails to compile; with a plain `Record` annotation it would pass. The ids are
 * bare strings that the compiler does not compare with anything, and they need not resemble the
 * key. Names in braces are part of the contract with the caller: `aurelisGuestsNumberOption` needs
 * `count`, and gives "1 Guest" for 1 and "3 Guests" for 3. `questionDescription1` and
 * `questionDescription2` end in a space, so that the next sentence can follow directly; trimming
 * them would run the sentences together.
 */
export const messages = {
  // The contact person
  bookingTitle: {
    id: 'CheckoutDirectPageForm.contactBooking',
    defaultMessage: 'Enter your Details Below',
  },
  bookingText: {
    id: 'CheckoutDirectPageForm.messageWillBeSent',
    defaultMessage: 'You will receive confirmation of your booking to this email address',
  },
  inquiryTitle: {
    id: 'app.CheckoutForm.inquiryTitle',
    defaultMessage: 'Kontakt der Buchunganfrage verwalten',
  },
  inquiryText: {
    id: 'app.CheckoutForm.inquiryText',
    defaultMessage: 'Die Bestätigungs-E-Mail wird an diese Adresse gesendet',
  },
  andrede: { id: 'UserBookingsDetailsPage.andrede', defaultMessage: 'Title' },
  male: { id: 'UserBookingsDetailsPage.male', defaultMessage: 'Mr.' },
  female: { id: 'UserBookingsDetailsPage.female', defaultMessage: 'Mrs.' },
  firstName: { id: 'UserBookingsDetailsPage.firstName', defaultMessage: 'First Name' },
  lastName: { id: 'UserBookingsDetailsPage.lastName', defaultMessage: 'Last Name' },
  street: { id: 'UserBookingsDetailsPage.street', defaultMessage: 'Street Address' },
  zip: { id: 'UserBookingsDetailsPage.zip', defaultMessage: 'Zip Code' },
  city: { id: 'UserBookingsDetailsPage.city', defaultMessage: 'City' },
  country: { id: 'UserBookingsDetailsPage.country', defaultMessage: 'Country' },
  phone: { id: 'UserBookingsDetailsPage.phone', defaultMessage: 'Phone Number' },
  email: { id: 'CheckoutCommon.email', defaultMessage: 'Email address' },
  emailAgain: { id: 'CheckoutCommon.emailAgain', defaultMessage: 'Confirm email address' },
  emailsAreDifferent: {
    id: 'CheckoutFormConfig.emailsAreDifferent',
    defaultMessage: 'The email adress does not match.',
  },
  select: { id: 'app.CheckoutForm.select', defaultMessage: 'Select' },

  // Who travels
  bookForWhom: { id: 'CheckoutFormConfig.bookForWhom', defaultMessage: 'Who Are You Booking For?' },
  bookForMe: { id: 'CheckoutFormConfig.bookForMe', defaultMessage: 'I am the Main Guest' },
  bookForOther: {
    id: 'CheckoutFormConfig.bookForOther',
    defaultMessage: 'I am booking on behalf of someone else',
  },
  aurelisGuestsNumberTitle: {
    id: 'app.CheckoutForm.aurelisGuestsNumberTitle',
    defaultMessage: 'Wieviele Gäste werden anreisen?',
  },
  aurelisGuestsNumberText: {
    id: 'app.CheckoutForm.aurelisGuestsNumberText',
    defaultMessage:
      'Bitte geben Sie die Anzahl der Gäste bekannt, damit die Unterkunft entsprechende Vorbereitungen treffen kann. Beachten Sie: es obliegt der Unterkunft, die maximale Anzahl an Gästen zu limitieren.',
  },
  aurelisGuestsNumberOption: {
    id: 'AurelisFlightInquiryForm.aurelisGuestsNumberOption',
    defaultMessage: '{count, plural, one {# Guest} other {# Guests}}',
  },
  yourSelectedRooms: {
    id: 'CheckoutDirectPageForm.yourSelectedRooms',
    defaultMessage: 'Your Selected Room',
  },
  guest: { id: 'app.RoomsGuestsDetailsFormZantor.guest', defaultMessage: 'Guest {number}' },
  child: { id: 'CheckoutDirectPageForm.child', defaultMessage: 'Child' },
  childAge: { id: 'CheckoutDirectPageForm.childAge', defaultMessage: '{age} years old' },

  // Requests and arrival
  question: { id: 'CheckoutDirectPageForm.question', defaultMessage: 'Ask a Question' },
  questionDescription1: {
    id: 'CheckoutDirectPageForm.questionDescription1',
    defaultMessage: 'Please write your requests in English or German. ',
  },
  questionDescription2: {
    id: 'CheckoutDirectPageForm.questionDescription2',
    defaultMessage:
      'Special requests cannot be guaranteed, however the hotel will do its best to meet your needs. ',
  },
  questionDescription3: {
    id: 'CheckoutDirectPageForm.questionDescription3',
    defaultMessage: 'You can also make a special request after your booking is complete.',
  },
  questionInquiry: {
    id: 'app.CheckoutAskQuestion.questionInquiry',
    defaultMessage: 'Haben Sie ein besonderes anliegen',
  },
  questionDescriptionInquiry: {
    id: 'app.CheckoutAskQuestion.questionDescriptionInquiry',
    defaultMessage: 'Benötigen Sie spezielle Informationen? Hier ist der Platz, um dies Kundzutun.',
  },
  questionPlaceholderInquiry: {
    id: 'app.CheckoutAskQuestion.questionPlaceholderInquiry',
    defaultMessage: 'Optional: Stellen Sie Ihre Frage',
  },
  arrivalTime: {
    id: 'CheckoutDirectPageForm.arrivalTime',
    defaultMessage: 'Inform the hotel of your planned arrival time.',
  },
  reception: {
    id: 'CheckoutDirectPageForm.reception',
    defaultMessage: '24-hour front desk service',
  },
  earlyCheckin: { id: 'CheckoutDirectPageForm.earlyCheckin', defaultMessage: 'Early Check-in' },
  arrival: { id: 'CheckoutDirectPageForm.arrival', defaultMessage: 'Check-in:' },
  from: { id: 'CheckoutDirectPageForm.from', defaultMessage: 'From' },
  hour: { id: 'CheckoutDirectPageForm.hour', defaultMessage: "o'clock" },
  timeOfCheckin: {
    id: 'app.CheckoutAskQuestion.timeOfCheckin',
    defaultMessage: 'Time of check in',
  },

  // What the check finds
  requiredField: {
    id: 'app.CheckoutFormValidatorsLocale.requiredField',
    defaultMessage: 'This field is required.',
  },
  invalidEmail: {
    id: 'app.CheckoutFormValidatorsLocale.invalidEmail',
    defaultMessage: 'The email adress is invalid.',
  },
  differentEmails: {
    id: 'app.CheckoutFormValidatorsLocale.differentEmails',
    defaultMessage: 'The email adress does not match.',
  },
  termsAccepted: {
    id: 'app.CheckoutFormValidatorsLocale.termsAccepted',
    defaultMessage:
      'Please press here to acknowledge that you have read and agree to our terms and conditions.',
  },
  noCbAndPjTermsAccepted: {
    id: 'app.CheckoutFormValidatorsLocale.noCbAndPjTermsAccepted',
    defaultMessage:
      'Please press here to acknowledge that you have read and agree to our terms and conditions.',
  },
  invalidCreditCardData: {
    id: 'app.CheckoutFormValidatorsLocale.invalidCreditCardData',
    defaultMessage: 'Credit card info is invalid or it was declined.',
  },
} satisfies Record<string, MessageDescriptor>
