export const messages = {
  bookingsAndEnquiries: {
    id: 'UserBookingPageLocale.bookingsAndEnquiries',
    defaultMessage: 'Bookings and Enquiries',
  },
  openBookings: { id: 'UserBookingPageLocale.openBookings', defaultMessage: 'Open' },
  cancelledBookings: { id: 'UserBookingPageLocale.cancelledBookings', defaultMessage: 'Cancelled' },
  pastBookings: { id: 'UserBookingPageLocale.pastBookings', defaultMessage: 'Past' },
  filterAll: { id: 'BookingsList.filterAll', defaultMessage: 'All' },
  filterHotels: { id: 'BookingsList.filterHotels', defaultMessage: 'Hotels' },
  filterTransports: { id: 'BookingsList.filterTransports', defaultMessage: 'Transports' },
  filterDeals: { id: 'BookingsList.filterDeals', defaultMessage: 'VJ and PJ Deals' },
  refresh: { id: 'BookingsList.refresh', defaultMessage: 'Refresh' },
  bookAgain: { id: 'UserBookingsListItemLocale.bookAgain', defaultMessage: 'Book again' },
  newInquiry: { id: 'UserBookingsListItemLocale.newInquiry', defaultMessage: 'New inquiry' },
  enquiryWaitingForHotelResponse: {
    id: 'UserBookingsListItemLocale.enquiryWaitingForHotelResponse',
    defaultMessage:
      'Your booking inquiry is still pending. Please see details below to check the status.',
  },
  enquiryWaitingForUserResponse: {
    id: 'UserBookingsListItemLocale.enquiryWaitingForUserResponse',
    defaultMessage: 'Your booking inquiry is waiting. Please see details below.',
  },
  titleAnonymous: {
    id: 'BookingsListEmptyBlock.titleAnonymous',
    defaultMessage: 'Your bookings in one place!',
  },
  subtitleAnonymous: {
    id: 'BookingsListEmptyBlock.subtitleAnonymous',
    defaultMessage: 'Sign in to have an overveiw of your bookings.',
  },
  titleLoggedInOpen: {
    id: 'BookingsListEmptyBlock.titleLoggedInOpen',
    defaultMessage: 'You have no upcoming trips.',
  },
  titleLoggedInPast: {
    id: 'BookingsListEmptyBlock.titleLoggedInPast',
    defaultMessage: 'You have no past trips.',
  },
  titleLoggedInCancelled: {
    id: 'BookingsListEmptyBlock.titleLoggedInCancelled',
    defaultMessage: 'You have no cancelled trips.',
  },
  subtitleLoggedIn: {
    id: 'BookingsListEmptyBlock.subtitleLoggedIn',
    defaultMessage: 'Start exploring ideas for you next trip.',
  },
  loginAndRegister: { id: 'UserEntry.loginAndRegister', defaultMessage: 'Login/Register' },
}
