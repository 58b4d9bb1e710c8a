/**
 * Holds the translation ids and English default texts that the policy screen and its parts pass to
 * `localize`. Code refers to the keys only, so a key can be renamed together with its uses while
 * the id, whose prefix often differs, stays as it is.
 */
export const messages = {
  title: { id: 'PropertyPolicy.title', defaultMessage: 'Property policy' },
  importantRemarks: { id: 'CheckoutNotes.importantRemarks', defaultMessage: 'Important Remarks' },
  cancelPolicy: {
    id: 'ZantorPoliciesTexts.cancelPolicy',
    defaultMessage: 'Cancellation policies:',
  },
  cancelPolicyLocalTimeText: {
    id: 'ZantorPoliciesTexts.cancelPolicyLocalTimeText',
    defaultMessage: 'All dates and times refer to the hotel’s local time.',
  },
  cancelPolicyExchangeRateText: {
    id: 'ZantorPoliciesTexts.cancelPolicyExchangeRateText',
    defaultMessage:
      'The above refund values are depending on the currency exchange on the moment of the cancellation, as your payment will be refunded in Euro.',
  },
  feesPolicy: {
    id: 'ZantorPoliciesTexts.feesPolicy',
    defaultMessage: 'The following cancellation policies apply to this hotel:',
  },
}
