export const messages = {
  cancel: { id: 'app.HostedPaymentScreen.cancel', defaultMessage: 'Cancel' },
  pageTitle: { id: 'app.HostedPayment.pageTitle', defaultMessage: 'Payment page' },
  bookingFailedModalMessage: {
    id: 'app.HostedPayment.bookingFailedModalMessage',
    defaultMessage: 'There went something wrong with your booking. Please contact us at',
  },
  bookingFailedModalButtonText: {
    id: 'app.HostedPayment.bookingFailedModalButtonText',
    defaultMessage: 'Go back',
  },
}
