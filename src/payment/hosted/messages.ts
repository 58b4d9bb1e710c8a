export const messages = {
  cancel: { id: 'app.HostedPaymentScreen.cancel', defaultMessage: 'Cancel' },
  pageTitle: { id: 'app.HostedPayment.pageTitle', defaultMessage: 'Payment page' },
  bookingUnderWay: {
    id: 'app.HostedPayment.bookingUnderWay',
    defaultMessage: 'We are completing your booking',
  },
  keepAppOpen: {
    id: 'app.HostedPayment.keepAppOpen',
    defaultMessage: 'This can take up to three minutes. Please keep the app open.',
  },
  bookingFailedModalMessage: {
    id: 'app.HostedPayment.bookingFailedModalMessage',
    defaultMessage: 'There went something wrong with your booking. Please contact us at',
  },
  bookingFailedModalButtonText: {
    id: 'app.HostedPayment.bookingFailedModalButtonText',
    defaultMessage: 'Go back',
  },
}
