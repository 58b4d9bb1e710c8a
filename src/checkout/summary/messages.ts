import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  // The stay
  detailsHeader: { id: 'CheckoutDirectPage.detailsHeader', defaultMessage: 'Booking Details' },
  bookingNumber: { id: 'UserBookingsDetailsPage.bookNumber', defaultMessage: 'Booking Number' },
  supplierNumber: {
    id: 'UserBookingsDetailsPage.bookingNumberOfSupplier',
    defaultMessage: 'Supplier Reference Number',
  },
  numberOfPassengers: {
    id: 'UserBookingsDetailsPage.numberOfPassengers',
    defaultMessage: 'Number of passengers',
  },
  durationOfStay: { id: 'CheckoutDirectPage.durationOfStay', defaultMessage: 'Length of Stay:' },
  numberOfPeople: { id: 'CheckoutDirectPage.numberOfPeople', defaultMessage: 'Number of Guests:' },
  numberOfRooms: { id: 'CheckoutDirectPage.numberOfRooms', defaultMessage: 'Number of Rooms:' },
  nights: {
    id: 'CheckoutDirectPage.nights',
    defaultMessage: '{count, plural, one {# night} other {# nights}}',
  },
  adults: {
    id: 'CheckoutDirectPage.adult',
    defaultMessage: '{count, plural, one {# adult} other {# adults}}',
  },
  children: {
    id: 'CheckoutDirectPage.children',
    defaultMessage: '{count, plural, one {# child} other {# children}}',
  },
  guestsOfRooms: {
    id: 'SearchResultCard.guests',
    defaultMessage: '{count, plural, one {# Gast} other {# Gäste}}',
  },
  selectedRooms: { id: 'app.CheckoutRoomsDetails.selectedRooms', defaultMessage: 'Selected Rooms' },

  // Its price
  priceDetailsTitle: { id: 'CheckoutOverview.priceDetailsTitle', defaultMessage: 'Price Details' },
  priceUnavailable: { id: 'RoomOverview.priceUnavailable', defaultMessage: 'Price unavailable' },
  roomNotAvailable: {
    id: 'RoomOverview.roomNotAvailable',
    defaultMessage: 'Room with price {price} is not available.',
  },
  guests: {
    id: 'RoomOverview.guests',
    defaultMessage: '{guests, plural, one {# guest} other {# guests}} in the room',
  },
  deleteItem: { id: 'RoomOverview.deleteItem', defaultMessage: 'Remove selection' },
  aurelisRate: { id: 'app.aurelisRole.aurelisRate', defaultMessage: '{rateName} Rate' },
  total: { id: 'UserBookingsDetailsPage.total', defaultMessage: 'Total incl. VAT' },

  // An inquiry
  inquiryTitle: { id: 'app.CheckoutInquiryDetails.title', defaultMessage: 'Reisedaten' },
  inquiryText: {
    id: 'app.CheckoutInquiryDetails.text',
    defaultMessage:
      'Sie versenden jetzt eine Buchungsanfrage. Es handelt sich um keine Buchung.  Excepteur sint occaecat cupidatat non proident, sunt in culpa qui officia deserunt mollit anim id est laborum.',
  },
  inquiryPrice: {
    id: 'app.CheckoutInquiryDetails.price',
    defaultMessage: 'Preis für gewählten Zeitraum',
  },
} satisfies Record<string, MessageDescriptor>
