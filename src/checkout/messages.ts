import { type MessageDescriptor } from '#/i18n/localization'

/** What the two steps say around their blocks. */
export const messages = {
  detailsTitle: { id: 'app.ChechoutDetailsScreen.title', defaultMessage: 'Complete your details' },
  bookingInquiry: {
    id: 'app.ChechoutDetailsScreen.bookingInquiry',
    defaultMessage: 'Booking inquiry',
  },
  inquirySentTitle: {
    id: 'app.AurelisInquiryConfirmationScreen.title',
    defaultMessage: 'Anfrage gesendet',
  },
  inquirySentText: {
    id: 'app.AurelisInquiryConfirmationScreen.text',
    defaultMessage:
      'Eine Bestätigung wird zeitgliche per E-Mail an {email} versendet. Das Voyaro Service-Team wird sich in Kürze bei Ihnen melden',
  },
  paymentTitle: {
    id: 'app.CheckoutDetailsPaymentScreen.title',
    defaultMessage: 'Finish Your Booking',
  },
  mainError: {
    id: 'CheckoutAnfrageForm.mainError',
    defaultMessage: 'To continue, please correct the errors below.',
  },
  paymentMethodsNotAvailable: {
    id: 'CheckoutAnfrageForm.paymentMethodsNotAvailable',
    defaultMessage:
      'Due to maintenance work, booking is temporarily not possible. Please try again later or contact customer support.',
  },
  paymentMethodsOnlyEvoucherAvailable: {
    id: 'CheckoutAnfrageForm.paymentMethodsOnlyEvoucherAvailable',
    defaultMessage:
      'Due to maintenance work, currently only eVoucher payment is possible. If you want to use Credit Card or PayPal, please try again later or contact customer support.',
  },
  userCannotBookDescription: {
    id: 'DetailPagePropertyZantorRoom.userCannotBookDescription',
    defaultMessage:
      'Booking for this user is currently not allowed. Please contact customer service for more information.',
  },
  checkInPassed: {
    id: 'app.CheckInPassed.text',
    defaultMessage: 'The check-in date has passed.',
  },
  chooseNewDates: { id: 'app.CheckInPassed.button', defaultMessage: 'Choose new dates' },
} satisfies Record<string, MessageDescriptor>
