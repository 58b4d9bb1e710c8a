export const messages = {
  bookingSuccess: {
    id: 'CheckoutDirectPage.bookingSuccess',
    defaultMessage: 'Your booking has been completed successfully.',
  },
  bookingPendingConfirmation: {
    id: 'CheckoutDirectPage.bookingPendingConfirmation',
    defaultMessage: 'Your booking confirmation is pending.',
  },
  bookingSuccessZantorError: {
    id: 'CheckoutDirectPage.bookingSuccessZantorError',
    defaultMessage: "Temporary technical problem, but don't worry.",
  },
  emailConfirmation: {
    id: 'CheckoutDirectPage.emailConfirmation',
    defaultMessage: 'You will receive confirmation via email at {email} shortly.',
  },
  goToYourBookings: {
    id: 'CheckoutDirectPage.goToYourBookings',
    defaultMessage: 'Go to your booking',
  },
  goToBookings: { id: 'CheckoutDirectPage.goToBookings', defaultMessage: 'Go to Bookings' },
  cashback1: { id: 'CheckoutDirectPage.cashback1', defaultMessage: 'Join the' },
  cashback2: { id: 'CheckoutDirectPage.cashback2', defaultMessage: 'Rebatica for free' },
  cashback3: { id: 'CheckoutDirectPage.cashback3', defaultMessage: 'and' },
  cashback4: { id: 'CheckoutDirectPage.cashback4', defaultMessage: 'save' },
  cashback5: { id: 'CheckoutDirectPage.cashback5', defaultMessage: 'with every booking!' },
  roomDetails: { id: 'CheckoutDirectPage.roomDetails', defaultMessage: 'Room Details' },
  modalZantorUnknownError: {
    id: 'CheckoutDirectPageForm.modalZantorUnknownError',
    defaultMessage:
      "Dear customer, the booking and payment has been successfully carried out on our website and is stored in your profile. Unfortunately there was a temporary technical failure at the interface to the accommodation provider. Don't worry, the booking or the payment amount has not been lost. We only have to personally check with the accommodation provider that your booking went through correctly as soon as the interface works again. Usually, this happens until the next working day. After getting this confirmation, we will contact you immediately with the correct booking confirmation by the accommodation provider.",
  },
  flightImportErrorTitle: {
    id: 'CheckoutDirectPageForm.flightImportErrorTitle',
    defaultMessage: 'Your booking is confirmed',
  },
  flightImportError: {
    id: 'CheckoutDirectPageForm.flightImportError',
    defaultMessage:
      'We couldn’t retrieve your booking information at the moment. You will still receive your confirmation email and you can check your bookings list a bit later. If this doesn’t happen please call customer service.',
  },
  linkCb: { id: 'app.BookingConfirmationPage.linkCb', defaultMessage: 'Press here!' },
  timeoutModalTitle: {
    id: 'CheckoutDirectPageTimeoutModalContext.timeoutModalTitle',
    defaultMessage: 'Verification not possible',
  },
  timeoutModalText: {
    id: 'CheckoutDirectPageTimeoutModalContext.timeoutModalText',
    defaultMessage:
      'We couldn’t verify your booking at the moment, please wait for email confirmation or contact us if you don’t get such confirmation in 1 hour.',
  },
}
