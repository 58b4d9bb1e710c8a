/**
 * Holds the texts of the booking detail sections, each as an id with a default message. Components
 * pick an entry by its key, and key and id need not match: the openInMaps entries and
 * propertyPolicy carry prefixes of their own. Names in braces are filled by the caller and must be
 * spelled as it passes them, as with time from BookingArrivalTimeSection and propertyName from
 * BookingTermsSection. The latter receives a styled element instead of a string, so its
 * placeholder has to stay inside the sentence. The default texts are partly German and partly
 * English.
 */
export const messages = {
  hotelInfo: { id: 'UserBookingsDetailsPage.hotelInfo', defaultMessage: 'Hotel Information' },
  email: { id: 'UserBookingsDetailsPage.email', defaultMessage: 'E-mail' },
  telefone: { id: 'UserBookingsDetailsPage.telefone', defaultMessage: 'Telefone' },
  ihrBonus: { id: 'UserBookingsDetailsPage.ihrBonus', defaultMessage: ' Ihr bonus ' },
  yourBookingData: {
    id: 'UserBookingsDetailsPage.yourBookingData',
    defaultMessage: 'Ihre Buchungsdaten',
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
  bookingForSomeoneElse: {
    id: 'UserBookingsDetailsPage.bookingForSomeoneElse',
    defaultMessage: 'Buchung für jemand anderes ',
  },
  arrivalTime: { id: 'UserBookingsDetailsPage.arrivalTime', defaultMessage: 'Ankunftszeit' },
  estimatedTimeOfArrival: {
    id: 'UserBookingsDetailsPage.estimatedTimeOfArrival',
    defaultMessage: ' Voraussichtliche Ankunftszeit: {time} Uhr',
  },
  individualTermsOfAccomodation: {
    id: 'UserBookingsDetailsPage.individualTermsOfAccomodation',
    defaultMessage: 'Individuelle AGB der Unterkunft',
  },
  clickForBookingGuidlines: {
    id: 'UserBookingsDetailsPage.clickForBookingGuidlines',
    defaultMessage: 'Klicken Sie hier für die Buchungsrichtlinien von { propertyName } ',
  },
  moreInformation: {
    id: 'UserBookingsDetailsPage.moreInformation',
    defaultMessage: 'Weitere Informationen',
  },
  reservierungsbestatigungUndbezahlung: {
    id: 'UserBookingsDetailsPage.reservierungsbestatigungUndbezahlung',
    defaultMessage: 'Reservierungsbestätigung und Bezahlung',
  },
  reservierungsbestatigungUndbezahlungText: {
    id: 'UserBookingsDetailsPage.reservierungsbestätigungUndbezahlungText',
    defaultMessage:
      'Die Reservierungsbestätigung und Bezahlung wird direkt zwischen Ihnen und dem Hotel abgewickelt. Die Unterkunft ist verpflichtet Ihnen Auskunft über sonstige anfallende Kosten wie z.B. Ortstaxen bzw. eventuell anfallende Steuern zu geben. Voyaro erhebt keine Reservierungsgebühren, Verwaltungsgebühren oder sonstige Gebühren von Ihnen. Es fallen Ihnen für die Buchung über Voyaro keine Gebühren an. Danach können Sie die Reise antreten und Ihren Bonus voll auskosten!',
  },
  weAreHereForYou: {
    id: 'UserBookingsDetailsPage.weAreHereForYou',
    defaultMessage: 'Wir sind für Sie da und helfen Ihnen gerne weiter!',
  },
  weAreHereForYouAndContactText: {
    id: 'UserBookingsDetailsPage.weAreHereForYouAndContactText',
    defaultMessage:
      'Bei Fragen oder Problemen während Ihrer Buchung, melden Sie sich gerne\n      bei uns - telefonisch unter { phone } per Mail an {email} oder nutzen Sie unser {contact}',
  },
  contactForm: { id: 'UserBookingsDetailsPage.contactForm', defaultMessage: ' Kontaktformular' },
  weWishYouGoodJourney: {
    id: 'UserBookingsDetailsPage.weWishYouGoodJourney',
    defaultMessage: ' Und nun wünschen wir Ihnen eine gute Reise',
  },
  bookedAndPayableBy: {
    id: 'UserBookingsDetailsPage.bookedAndPayableBy',
    defaultMessage: 'Booked and payable by',
  },
  openInMapsDialogTitle: {
    id: 'PropertyContactDetails.openInMapsDialogTitle',
    defaultMessage: 'Open Location',
  },
  openInMapsDialogText: {
    id: 'PropertyContactDetails.openInMapsDialogText',
    defaultMessage: 'What app would you like to use?',
  },
  openInMapsDialogCancel: {
    id: 'PropertyContactDetails.openInMapsDialogCancel',
    defaultMessage: 'Cancel',
  },
  propertyPolicy: { id: 'ZantorPoliciesTexts.propertyPolicy', defaultMessage: 'Property policies' },
}
