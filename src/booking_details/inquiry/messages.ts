export const messages = {
  title: {
    id: 'app.BookingDetailsAurelis.title',
    defaultMessage: 'Für Ihren Aufenthalt in der {propertyName}',
  },
  titlePending: {
    id: 'app.BookingDetailsAurelis.titlePending',
    defaultMessage: 'Your offer for {propertyName} is awaiting confirmation',
  },
  messagesTitle: { id: 'app.BookingDetailsAurelis.messagesTitle', defaultMessage: 'Messages' },
  priceBindingTitle: {
    id: 'app.BookingDetailsAurelis.priceBindingTitle',
    defaultMessage: 'Verbindliches Angebot für den gewählten Zeitraun',
  },
  priceNonBindingTitle: {
    id: 'app.BookingDetailsAurelis.priceNonBindingTitle',
    defaultMessage: 'Unverbindlicher Preis für gewählten Zeitraum',
  },
  rejectedOfferTitle: {
    id: 'app.BookingDetailsAurelis.rejectedOfferTitle',
    defaultMessage: 'Rejected Offer',
  },
  depositTitle: {
    id: 'app.BookingDetailsAurelis.depositTitle',
    defaultMessage: '{percentage}% deposit*',
  },
  depositText: {
    id: 'app.BookingDetailsAurelis.depositText',
    defaultMessage: '*{percentage}% deposit within 7 days after booking requested',
  },
  automaticMessageTitle: {
    id: 'app.BookingDetailsAurelis.automaticMessageTitle',
    defaultMessage: 'Hello {userName}',
  },
  automaticMessageNonBinding: {
    id: 'app.BookingDetailsAurelis.automaticMessageNonBindingText',
    defaultMessage:
      'Thank you for your non-binding booking request on Voyaro. Nice that you are interested in a stay with Aurelis. Voyaro has forwarded your request to the hotel and the hotel is currently reviewing your request details and your desired bonus and will get back to you within the next 48 hours.',
  },
  automaticMessageRejectedByHotel: {
    id: 'app.BookingDetailsAurelis.automaticMessageRejectedByHotel',
    defaultMessage:
      'Dear Guest! Unfortunately, the hotel was unable to meet your request. There can be several reasons for this. Perhaps the hotel no longer has any rooms available at this time, or the hotel cannot guarantee the desired bonus. We definitely recommend that you inquire at several hotels at the same time and then decide where the best bonus is.',
  },
  automaticMessageRejectedByUser: {
    id: 'app.BookingDetailsAurelis.automaticMessageRejectedByUser',
    defaultMessage: 'We regret your cancellation.',
  },
  cancelRequest: {
    id: 'app.BookingDetailsAurelis.cancelRequest',
    defaultMessage: 'Cancel request',
  },
  offerChanged: {
    id: 'app.ChechoutDetailsScreen.offerChanged',
    defaultMessage: 'The offer has changed.',
  },
  acceptOffer: { id: 'app.BookingDetailsAurelis.acceptOffer', defaultMessage: 'Accept offer' },
  rejectOffer: { id: 'app.BookingDetailsAurelis.rejectOffer', defaultMessage: 'Reject offer' },
  confirmationTitle: {
    id: 'app.BookingDetailsAurelis.confirmationTitle',
    defaultMessage: 'You now have 48 hours to send a binding booking confirmation.',
  },
  confirmationText: {
    id: 'app.BookingDetailsAurelis.confirmationText',
    defaultMessage:
      'You can easily do this via Voyaro. Complete your reservation by clicking on the "Accept offer" button.',
  },
  confirmOfferModalTitle: {
    id: 'app.BookingDetailsAurelis.confirmOfferModalTitle',
    defaultMessage: 'Confirm your data',
  },
  confirmOfferModalText: {
    id: 'app.BookingDetailsAurelis.confirmOfferModalText',
    defaultMessage:
      "Please confirm your booking details before continuing. You can't change it after booking is confirmed.",
  },
  confirmOfferModalBackButton: {
    id: 'app.BookingDetailsAurelis.confirmOfferModalBackButton',
    defaultMessage: 'Go back',
  },
  confirmOfferModalConfirmButton: {
    id: 'app.BookingDetailsAurelis.confirmOfferModalConfirmButton',
    defaultMessage: 'Yes, data is confirmed',
  },
  rejectOfferModalTitle: {
    id: 'app.BookingDetailsAurelis.rejectOfferModalTitle',
    defaultMessage: 'Reject offer',
  },
  rejectOfferModalText: {
    id: 'app.BookingDetailsAurelis.rejectOfferModalText',
    defaultMessage: 'Are you sure you want to reject offer?',
  },
  rejectOfferModalNoButton: {
    id: 'app.BookingDetailsAurelis.rejectOfferModalNoButton',
    defaultMessage: 'Go back',
  },
  rejectOfferModalYesButton: {
    id: 'app.BookingDetailsAurelis.rejectOfferModalYesButton',
    defaultMessage: 'Yes',
  },
  cancelInquiryModalTitle: {
    id: 'app.BookingDetailsAurelis.cancelInquiryModalTitle',
    defaultMessage: 'Cancel enquiry',
  },
  cancelInquiryModalText: {
    id: 'app.BookingDetailsAurelis.cancelInquiryModalText',
    defaultMessage: 'Are you sure you want to cancel your enquiry?',
  },
  cancelInquiryModalNoButton: {
    id: 'app.BookingDetailsAurelis.cancelInquiryModalNoButton',
    defaultMessage: 'Go back',
  },
  cancelInquiryModalYesButton: {
    id: 'app.BookingDetailsAurelis.cancelInquiryModalYesButton',
    defaultMessage: 'Yes',
  },
  total: { id: 'UserBookingsDetailsPage.total', defaultMessage: 'Total incl. VAT' },
}
