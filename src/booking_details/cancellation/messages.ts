export const messages = {
  cancellationPolicy: {
    id: 'UserBookingCancellationInfo.cancellationPolicy',
    defaultMessage: 'Cancellation Policy',
  },
  cancelBooking: { id: 'UserBookingsDetailsPage.cancelBooking', defaultMessage: 'Cancel booking' },
  title: { id: 'app.BookingCancellationScreen.title', defaultMessage: 'Booking cancellation' },
  errorModalClose: { id: 'app.BookingCancellationScreen.errorModalClose', defaultMessage: 'Close' },
  yesCancelBooking: {
    id: 'UserBookingCancellationPage.yesCancelBooking',
    defaultMessage: 'Ja, diese Buchung stornieren',
  },
  noCancelBooking: {
    id: 'UserBookingCancellationPage.noCancelBooking',
    defaultMessage: 'Nein, ich möchte nicht stornieren',
  },
  cancellationSubmitModalTitleFailure: {
    id: 'UserBookingCancellationPage.cancellationSubmitModalTitleFailure',
    defaultMessage: 'Sorry cancellation failed.',
  },
  cancellationSubmitModalMessageFailure: {
    id: 'UserBookingCancellationPage.cancellationSubmitModalMessageFailure',
    defaultMessage:
      "We aren't able to proccess your cancellation at this time. Pleasae tryu again later or send email to {email} with your Voyaro Buchungs-ID: {bookingId}",
  },
  hasChanged: {
    id: 'app.ChechoutDetailsScreen.cancellationPolicyChanged',
    defaultMessage: 'Cancellation policy changed.',
  },
  isCancelled: {
    id: 'UserBookingsDetailsPage.cancelledHintAnonymousUser',
    defaultMessage: 'This booking is cancelled.',
  },
  priceDetails: { id: 'UserBookingCancellationPage.priceDetails', defaultMessage: 'Price details' },
  feesInformation: {
    id: 'UserBookingCancellationPage.feesInformation',
    defaultMessage:
      'No fees will be charged by the hotel. Depending on cancellation your CB/PJ Credits will change, you can see this in your booking detail page.',
  },
  cancellationSubmitModalTitle: {
    id: 'UserBookingCancellationPage.cancellationSubmitModalTitle',
    defaultMessage: 'Your booking has been successfully cancelled!',
  },
  cancellationSubmitModalMessage: {
    id: 'UserBookingCancellationPage.cancellationSubmitModalMessage',
    defaultMessage:
      'Please check your inbox, you will receive a cancellation confirmation via email.',
  },
  close: { id: 'app.BookingCancellationConfirmationScreen.close', defaultMessage: 'Close' },
  buttonConfirmationText: {
    id: 'FlightCancellation.buttonConfirmationText',
    defaultMessage: 'Flight cancellation request sent',
  },
  flightTitle: { id: 'FlightCancellation.title', defaultMessage: 'Request flight cancellation' },
  flightText: {
    id: 'FlightCancellation.text',
    defaultMessage:
      'Hi there! In order to process your request as quickly as possible, we need some information.',
  },
  messagePlaceholder: {
    id: 'FlightCancellation.messagePlaceholder',
    defaultMessage:
      'Please describe your request as precisely as possible so that we can help you quickly.',
  },
  maxCharsLimit: {
    id: 'FlightCancellation.maxCharsLimit',
    defaultMessage: '{limit} characters maximum',
  },
  sendButton: { id: 'FlightCancellation.sendButton', defaultMessage: 'Send request' },
  confirmationTitle: {
    id: 'FlightCancellation.confirmationTitle',
    defaultMessage: 'Flight cancellation request successfully sent',
  },
  confirmationText: {
    id: 'FlightCancellation.confirmationText',
    defaultMessage: 'We will contact you soon.',
  },
}
