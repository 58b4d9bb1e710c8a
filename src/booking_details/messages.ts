import { config } from '#/config'

export const messages = {
  yourBookingsDetails: {
    id: 'UserBookingsDetailsPage.yourBookingsDetails',
    defaultMessage: 'Your booking details',
  },
  yourBookingsDetailsCancelledBooking: {
    id: 'UserBookingsDetailsPage.yourBookingsDetailsCancelledBooking',
    defaultMessage: 'Cancelled Booking',
  },
  yourBookingsDetailsInquiryBooking: {
    id: 'UserBookingsDetailsPage.yourBookingsDetailsInquiryBooking',
    defaultMessage: 'Your Booking Enquiry',
  },
  pendingBookingTitle: {
    id: 'UserBookingsDetailsPage.pendingBookingTitle',
    defaultMessage: 'Booking Confirmation Pending',
  },
  cancellationInfo: {
    id: 'UserBookingsDetailsPage.cancellationInfo',
    defaultMessage: 'Cancellation Info',
  },
  youCancelledBookingAt: {
    id: 'UserBookingsDetailsPage.youCancelledBookingAt',
    defaultMessage: 'You cancelled this booking on the {date}. ',
  },
  yourInformationForHotel: {
    id: 'UserBookingsDetailsPage.yourInformationForHotel',
    defaultMessage: 'Ihre persönliche Nachricht an das Hotel',
  },
  informationFromHotel: {
    id: 'UserBookingsDetailsPage.informationFromHotel',
    defaultMessage: 'Persönliche Nachricht vom Hotel',
  },
  questionAboutYourBooking: {
    id: 'UserBookingsDetailsPage.questionAboutYourBooking',
    defaultMessage: 'Questions about your booking',
  },
  questionAboutYourBookingText: {
    id: 'UserBookingsDetailsPage.questionAboutYourBookingText',
    defaultMessage:
      'Do you have any questions concerning your booking? Please contact our customer service - we are happy to help!',
  },
  customerServiceCallUs: {
    id: 'UserBookingsDetailsPage.customerServiceCallUs',
    defaultMessage: 'You can contact us at {phoneNumber}.',
  },
  customerServicePhoneNumber: {
    id: 'UserBookingsDetailsPage.customerServicePhoneNumber',
    defaultMessage: config.CUSTOMER_SERVICE_PHONE,
  },
  customerServiceOpeningHours: {
    id: 'UserBookingsDetailsPage.customerServiceOpeningHours',
    defaultMessage:
      'If you need any assistance, you can always call us on Monday and Thursday between 09am - 05pm and on Friday between 09am - 02pm (UTC+1)!',
  },
  customerService: {
    id: 'UserBookingsDetailsPage.customerService',
    defaultMessage: 'Contact Customer Service',
  },
  helpTitle: { id: 'app.ContactBlock.title', defaultMessage: 'Do you need help?' },
  helpText: {
    id: 'app.ContactBlock.text',
    defaultMessage: 'Please contact our customer service - we are happy to help!',
  },
  goBackToHomeScreen: {
    id: 'app.BookingConfirmationScreen.goBackToHomeScreen',
    defaultMessage: 'Go back to home screen',
  },
}
