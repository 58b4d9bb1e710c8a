/**
 * Holds the texts of the three confirmation screens, each with an id for its translation and a
 * default wording. The names in braces must match the keys that the screens pass to localize, such
 * as email and propertyName. The default inquiry text has no place for the booking number, so its
 * screen appends it with the label from number. The two flight texts also serve as a toast when
 * the inquiry form is no longer in front.
 */
export const messages = {
  flightTitle: {
    id: 'app.AurelisFlightInquiryConfirmationScreen.title',
    defaultMessage: 'Thank you for Your inquiry',
  },
  flightText: {
    id: 'app.AurelisFlightInquiryConfirmationScreen.text',
    defaultMessage: 'We will email you soon with a final quotation',
  },
  flightGoBackButton: {
    id: 'app.AurelisFlightInquiryConfirmationScreen.goBackButton',
    defaultMessage: 'Go back',
  },
  bookingTitle: {
    id: 'app.AurelisBookingConfirmationScreen.title',
    defaultMessage: 'Ihre Buchung war erfolgreich',
  },
  bookingText: {
    id: 'app.AurelisBookingConfirmationScreen.text',
    defaultMessage:
      'Eine Bestätigung wird zeitgleich per E-Mail an {email} versendet. Wir wünschen Ihnen einen wundervollen Aufenthalt im {propertyName}.',
  },
  bookingGoBackButton: {
    id: 'app.AurelisBookingConfirmationScreen.goBackButton',
    defaultMessage: 'Go back',
  },
  inquiryTitle: {
    id: 'app.AurelisInquiryConfirmationScreen.title',
    defaultMessage: 'Anfrage gesendet',
  },
  inquiryText: {
    id: 'app.AurelisInquiryConfirmationScreen.text',
    defaultMessage:
      'Eine Bestätigung wird zeitgliche per E-Mail an {email} versendet. Das Voyaro Service-Team wird sich in Kürze bei Ihnen melden',
  },
  number: { id: 'UserBookingsDetailsPage.bookNumber', defaultMessage: 'Booking Number' },
  inquiryGoBackButton: {
    id: 'app.AurelisInquiryConfirmationScreen.goBackButton',
    defaultMessage: 'Go back',
  },
}
