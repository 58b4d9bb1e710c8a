export const messages = {
  accommodation: { id: 'Badge.accommodation', defaultMessage: 'Accommodation' },
  anfrage: { id: 'Badge.anfrage', defaultMessage: 'Buchungsanfrage' },
  flight: { id: 'Badge.flight', defaultMessage: 'Flight' },
  cancelled: { id: 'Badge.cancelled', defaultMessage: 'Cancelled' },
  cancelledInquiry: { id: 'Badge.cancelledInquiry', defaultMessage: 'Cancelled inquiry' },
  expired: { id: 'Badge.expired', defaultMessage: 'Expired inquiry' },
  confirmed: { id: 'Badge.confirmed', defaultMessage: 'Confirmed' },
  pendingConfirmation: { id: 'Badge.pendingConfirmation', defaultMessage: 'Pending Confirmation' },
  requestInvoice: { id: 'InvoiceRequestAction.requestInvoice', defaultMessage: 'Request Invoice' },
  invoiceReqested: {
    id: 'InvoiceRequestAction.invoiceReqested',
    defaultMessage: 'Invoice requested',
  },
  invoiceReqestedOn: {
    id: 'InvoiceRequestAction.invoiceReqestedOn',
    defaultMessage: 'Invoice requested on {date}',
  },
  invoiceRequest: {
    id: 'BookingConfirmationPage.invoiceRequest',
    defaultMessage: 'Need a invoice for your company? You can request it',
  },
  invoiceRequestBtn: { id: 'BookingConfirmationPage.invoiceRequestBtn', defaultMessage: 'here' },
  onlineVoucher: {
    id: 'TransportBookingVoucherBlock.onlineVoucher',
    defaultMessage: 'Online voucher',
  },
  printVoucher: {
    id: 'TransportBookingVoucherBlock.printVoucher',
    defaultMessage: 'Print voucher',
  },
  confirmationTextVoucher: {
    id: 'TransportBookingVoucherBlock.confirmationTextVoucher',
    defaultMessage:
      'You can see your confirmation voucher {confirmationLiveVoucher}. Or print it {confirmationPrintVoucher}',
  },
  confirmationLiveVoucher: {
    id: 'TransportBookingVoucherBlock.confirmationLiveVoucher',
    defaultMessage: 'here',
  },
  confirmationPrintVoucher: {
    id: 'TransportBookingVoucherBlock.confirmationPrintVoucher',
    defaultMessage: 'here',
  },
  pendingBookingText: {
    id: 'UserBookingsDetailsPage.pendingBookingText',
    defaultMessage:
      'Your booking is not yet confirmed. We are working on that and will send you an update per mail soon.',
  },
}
