export const messages = {
  addDates: {
    id: 'app.HotelDetailsSearchAurelis.addDates',
    defaultMessage: 'Add dates for your price',
  },
  checkinAndCheckout: {
    id: 'SearchPanel.checkinAndCheckout',
    defaultMessage: 'Check-In & Check-Out',
  },
  checkAvailability: {
    id: 'AurelisDetailPageDatePicker.datePickerTitle',
    defaultMessage: 'Check availability',
  },
  notAvailable: {
    id: 'app.HotelDetailsSearchAurelis.notAvailableForSelectedDates',
    defaultMessage: 'Property is not available for selected dates.',
  },
  aurelisRate: { id: 'app.aurelisRole.aurelisRate', defaultMessage: '{rateName} Rate' },
  vip: { id: 'app.aurelisRole.vip', defaultMessage: 'VIP' },
  executive: { id: 'app.aurelisRole.executive', defaultMessage: 'Executive' },
  risingStar: { id: 'app.aurelisRole.risingStar', defaultMessage: 'Rising star' },
  total: { id: 'UserBookingsDetailsPage.total', defaultMessage: 'Total incl. VAT' },
  linkingNeeded: {
    id: 'app.HotelDetailsSearchAurelis.bookingsLinkingInfo1',
    defaultMessage:
      'You have selected dates which are only available if you plan to stay together with the next guest or previous guest. Enter their booking details below.',
  },
  bookingNumber: {
    id: 'app.HotelDetailsSearchAurelis.bookingsLinkingBookingNumber',
    defaultMessage: 'Booking number',
  },
  linkingTerms: {
    id: 'app.HotelDetailsSearchAurelis.bookingsLinkingInfo2',
    defaultMessage:
      'You are about to link two bookings. By linking the bookings, you agree that the accommodation will not be cleaned between the bookings and the bookings will form one continuous stay. If this is not what you want, please choose new dates.',
  },
  bookNow: { id: 'app.HotelDetailsSearchAurelis.bookNow', defaultMessage: 'Book now' },
  inquiry: { id: 'app.HotelDetailsSearchAurelis.inquiry', defaultMessage: 'Inquiry' },
  inquiryText: {
    id: 'app.HotelDetailsSearchAurelis.inquiryText',
    defaultMessage:
      'You can contact the Hotel directly to inquire about a specific date or other questions you may have.',
  },
  linkingFailed: {
    id: 'app.HotelDetailsSearchAurelis.bookingsLinkingFailedInfo',
    defaultMessage: 'Linking failed - booking number do not match the booking you are linking to.',
  },
  ok: { id: 'app.DateRangePicker.ok', defaultMessage: 'OK' },
}
