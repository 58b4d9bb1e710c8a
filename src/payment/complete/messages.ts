import type { MessageDescriptor } from '#/i18n/localization'

export const messages = {
  offerNotAvailable: {
    id: 'app.ChechoutDetailsScreen.offerNotAvailable',
    defaultMessage: 'Sorry, offer is no longer available.',
  },
  offerNotAvailableButton: {
    id: 'app.ChechoutDetailsScreen.offerNotAvailableButton',
    defaultMessage: 'Go back to hotel details',
  },
  close: { id: 'app.ChechoutDetailsScreen.close', defaultMessage: 'Close' },
  fullyCoveredByKelmoraPspErrorModalText: {
    id: 'app.ChechoutDetailsPaymentScreen.fullyCoveredByKelmoraPspErrorModalText',
    defaultMessage:
      'Applied vouchers will cover the whole price. Please review your booking details again.',
  },
  kelmoraPspPaymentRejectedModalText: {
    id: 'app.ChechoutDetailsPaymentScreen.kelmoraPspPaymentRejectedModalText',
    defaultMessage:
      "Currently it's not possible to apply some vouchers. Please review your booking details again.",
  },
  evoucherPinModalTitle: {
    id: 'CheckoutDirectPageForm.evoucherPinModalTitle',
    defaultMessage: 'Please enter the PIN Code',
  },
  qrbVoucherSmsPinModalCancel: {
    id: 'app.ChechoutDetailsPaymentScreen.qrbVoucherSmsPinModalCancel',
    defaultMessage: 'Cancel',
  },
  offerUpdated: {
    id: 'app.CheckoutDetailsPaymentScreen.offerUpdated',
    defaultMessage: 'The offer has changed. Please review your booking details again.',
  },
  cardInDoubtTitle: {
    id: 'app.CheckoutDetailsPaymentScreen.cardInDoubtTitle',
    defaultMessage: 'Your payment is not confirmed yet',
  },
  cardInDoubtText: {
    id: 'app.CheckoutDetailsPaymentScreen.cardInDoubtText',
    defaultMessage:
      'We got no answer from the card provider, so we cannot tell yet whether your card was charged. Check your connection and ask again: this never charges you twice. If it was charged, the booking will be among your bookings.',
  },
  bookingInDoubtTitle: {
    id: 'app.CheckoutDetailsPaymentScreen.bookingInDoubtTitle',
    defaultMessage: 'Your booking may have been made',
  },
  bookingInDoubtText: {
    id: 'app.CheckoutDetailsPaymentScreen.bookingInDoubtText',
    defaultMessage:
      'We got no answer to your order. Please check your bookings before you try again, so that you do not book twice.',
  },
  bookingInProgressTitle: {
    id: 'app.CheckoutDetailsPaymentScreen.bookingInProgressTitle',
    defaultMessage: 'Your earlier payment is not confirmed yet',
  },
  bookedEarlierTitle: {
    id: 'app.CheckoutDetailsPaymentScreen.bookedEarlierTitle',
    defaultMessage: 'Your earlier payment went through',
  },
  bookedEarlierText: {
    id: 'app.CheckoutDetailsPaymentScreen.bookedEarlierText',
    defaultMessage:
      'That booking has been made. Please check your bookings before you pay again, so that you do not book twice.',
  },
  notSentTitle: {
    id: 'app.CheckoutDetailsPaymentScreen.notSentTitle',
    defaultMessage: 'Your booking has not been sent',
  },
  notSentText: {
    id: 'app.CheckoutDetailsPaymentScreen.notSentText',
    defaultMessage: 'Please check your connection and try again.',
  },
  sessionEndedText: {
    id: 'app.CheckoutDetailsPaymentScreen.sessionEndedText',
    defaultMessage:
      'Your session ended before we could confirm it. Please log in and check your bookings before you try again, so that you do not book twice.',
  },
  askAgain: { id: 'app.CheckoutDetailsPaymentScreen.askAgain', defaultMessage: 'Ask again' },
  showBookings: {
    id: 'app.CheckoutDetailsPaymentScreen.showBookings',
    defaultMessage: 'My bookings',
  },
} satisfies Record<string, MessageDescriptor>
