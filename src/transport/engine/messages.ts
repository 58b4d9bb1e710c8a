import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  pageTitle: { id: 'SearchPanel.transports', defaultMessage: 'Transport' },
  voucherTitle: {
    id: 'TransportBookingVoucherBlock.onlineVoucher',
    defaultMessage: 'Online voucher',
  },
  cancel: { id: 'TransportWebViewScreen.cancel', defaultMessage: 'Cancel' },
  noResultsTitle: {
    id: 'TransportWebViewScreen.noResultsTitle',
    defaultMessage: 'Sorry, no offers available',
  },
  noResultsText: {
    id: 'TransportWebViewScreen.noResultsText',
    defaultMessage: 'Try your seearch again with different destination or dates.',
  },
  cancelConfirmationModalTitle: {
    id: 'TransportWebViewScreen.cancellationConfirmationModalTitle',
    defaultMessage: 'You want to leave checkout?',
  },
  cancelConfirmationModalText: {
    id: 'TransportWebViewScreen.cancellationConfirmationModalText',
    defaultMessage: 'Be aware that prices might change if you redo the search afterwards.',
  },
  cancelConfirmationModalStayButton: {
    id: 'TransportWebViewScreen.cancellationConfirmationModalStayButton',
    defaultMessage: 'Stay',
  },
  cancelConfirmationModalLeaveButton: {
    id: 'TransportWebViewScreen.cancellationConfirmationModalLeaveButton',
    defaultMessage: 'Leave checkout',
  },
} satisfies Record<string, MessageDescriptor>
