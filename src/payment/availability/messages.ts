export const messages = {
  title: { id: 'app.VerifyAvailabilityScreen.title', defaultMessage: 'Caution!' },
  text: {
    id: 'app.VerifyAvailabilityScreen.text',
    defaultMessage: 'The offer has changed. Start your search again or continue to checkout.',
  },
  continue: { id: 'app.VerifyAvailabilityScreen.continue', defaultMessage: 'Continue' },
  cancel: {
    id: 'app.VerifyAvailabilityScreen.cancel',
    defaultMessage: 'Cancel and make new search',
  },
  warning: { id: 'DetailPagePropertyZantorRoom.warning', defaultMessage: 'Attention!' },
  unexpectedErrorMessage: {
    id: 'DetailPagePropertyZantorRoom.zantorUnexpectedErrorMessage',
    defaultMessage: 'Unfortunately a problem has occurred, please choose a different travel offer.',
  },
  unexpectedErrorButton: {
    id: 'DetailPagePropertyZantorRoom.zantorUnexpectedErrorButton',
    defaultMessage: 'OK',
  },
  userCannotBookTitle: {
    id: 'DetailPagePropertyZantorRoom.userCannotBookTitle',
    defaultMessage: 'Warning!',
  },
  userCannotBookDescription: {
    id: 'DetailPagePropertyZantorRoom.userCannotBookDescription',
    defaultMessage:
      'Booking for this user is currently not allowed. Please contact customer service for more information.',
  },
  userCannotBookBtn: {
    id: 'DetailPagePropertyZantorRoom.userCannotBookBtn',
    defaultMessage: 'Close',
  },
  registerWithCashbackBtn: {
    id: 'DetailPagePropertyZantorRoom.registerWithCashbackBtn',
    defaultMessage: 'Register on Rebatica',
  },
  customerServiceLink: {
    id: 'DetailPagePropertyZantorRoom.customerServiceLink',
    defaultMessage: 'Contact Customer Service',
  },
  notChecked: {
    id: 'app.VerifyAvailabilityScreen.notChecked',
    defaultMessage: 'We could not check whether this offer is still available.',
  },
}
