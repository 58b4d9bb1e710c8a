import type { MessageDescriptor } from '#/i18n/localization'

export const messages = {
  importantRemarks: { id: 'CheckoutNotes.importantRemarks', defaultMessage: 'Important Remarks' },
  readMore: { id: 'app.CheckoutNotes.readMore', defaultMessage: 'Read more' },
  cancellationPolicies: {
    id: 'app.CheckoutNotes.cancellationPolicies',
    defaultMessage: 'Cancellation policies',
  },
} satisfies Record<string, MessageDescriptor>
