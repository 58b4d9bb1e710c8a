/**
 * Holds the texts of the cost summary. The values in braces come from different places:
 * getPaymentText supplies percentage and date, BalanceLines the percentage of the deposit label,
 * and BankTransferTexts the price, account and payment reference. A placeholder renamed here must
 * be renamed there too. The keys matter beyond the components, since the payment tests name their
 * expected sentence by key and compare the descriptor itself. That is how they tell
 * cancelledBookingsSummarySubtext from payableDirectlyAttheProperty, whose default wording is the
 * same. Line breaks in the account text put holder, IBAN and BIC on separate lines.
 */
export const messages = {
  summary: { id: 'UserBookingsDetailsPage.summary', defaultMessage: 'Summary' },
  cancelledBookingsSummarySubtext: {
    id: 'UserBookingsDetailsPage.cancelledBookingsSummarySubtext',
    defaultMessage: ' Dieser Beitrag ist direkt in der Unterkunft zu bezahlen',
  },
  payableDirectlyAttheProperty: {
    id: 'UserBookingsDetailsPage.payableDirectlyAttheProperty',
    defaultMessage: ' Dieser Beitrag ist direkt in der Unterkunft zu bezahlen',
  },
  depositInfoAurelisFullyPaid: {
    id: 'UserBookingsDetailsPage.depositInfoAurelisFullyPaid',
    defaultMessage:
      'Thank you for your payment, the full booking amount has been credited to our bank account. We wish you a wonderful journey with Voyaro and Aurelis!',
  },
  depositInfoAurelisDepositPaid: {
    id: 'UserBookingsDetailsPage.depositInfoAurelisDepositPaid',
    defaultMessage:
      'We hereby confirm that we received your deposit of {percentage}% of the booking value. Please transfer the remaining amount until {date}.',
  },
  depositInfoAurelisFullPaymentRequired: {
    id: 'UserBookingsDetailsPage.depositInfoAurelisFullPaymentRequired',
    defaultMessage: 'Due to the near arrival date please transfer the full amount until {date}.',
  },
  depositInfoAurelisWithDueDate: {
    id: 'UserBookingsDetailsPage.depositInfoAurelisWithDueDate',
    defaultMessage:
      'A deposit of {percentage}% of the booking amount has to be paid within 7 days after the booking is completed - until {date}.',
  },
  fullAmountInfoAurelisWithDueDate: {
    id: 'UserBookingsDetailsPage.fullAmountInfoAurelisWithDueDate',
    defaultMessage:
      'The full booking amount has to be paid within 7 days after the booking has been completed (no later than: {date}).',
  },
  depositInfoAurelis: {
    id: 'UserBookingsDetailsPage.depositInfoAurelis',
    defaultMessage:
      'A deposit of {percentage}% of the booking amount has to be paid within 7 days after the booking is completed.',
  },
  depositPercentage: {
    id: 'UserBookingsDetailsPage.depositPercentage',
    defaultMessage: '{percentage}% deposit',
  },
  depositPercentagePaid: {
    id: 'UserBookingsDetailsPage.depositPercentagePaid',
    defaultMessage: '{percentage}% deposit paid',
  },
  outstandingBalance: {
    id: 'UserBookingsDetailsPage.outstandingBalance',
    defaultMessage: 'Outstanding Balance',
  },
  depositPayableInfoAmountToTransfer: {
    id: 'UserBookingsDetailsPage.depositPayableInfoAmountToTransfer',
    defaultMessage: 'Please transfer {price} to the following account:',
  },
  depositPayableInfoBAnkAccountAurelis: {
    id: 'UserBookingsDetailsPage.depositPayableInfoBAnkAccountAurelis',
    defaultMessage: 'Account holder: {accountHolder}\nIBAN: {iban}\nBIC: {bic}',
  },
  depositPayableInfoPaymentReferenceAurelis: {
    id: 'UserBookingsDetailsPage.depositPayableInfoPaymentReferenceAurelis',
    defaultMessage: 'Payment reference: {paymentReference}',
  },
  depositPayableInfoConfirmaionInfoAurelis: {
    id: 'UserBookingsDetailsPage.depositPayableInfoConfirmaionInfoAurelis',
    defaultMessage: 'After receipt of payment you will receive a final booking confirmation',
  },
  joinKelmora: { id: 'UserBookingsDetailsPage.joinKelmora', defaultMessage: 'Join Kelmora' },
  cashbackAddedInfoText: {
    id: 'UserBookingsDetailsPage.cashbackAddedInfoText',
    defaultMessage: 'Cashback and Nivolets got added to your account.',
  },
  cashbackCancelledBookingInfoText: {
    id: 'UserBookingsDetailsPage.cashbackCancelledBookingInfoText',
    defaultMessage: 'No Cashback and Nivolets will be added to your account for cancelled booking.',
  },
  hintRegisteredNotCashback: {
    id: 'UserBookingsDetailsPage.hintRegisteredNotCashback',
    defaultMessage:
      'Register on Rebatica and receive already collected Cashback and Nivolets subsequently!',
  },
  deposit: { id: 'UserBookingsDetailsPage.deposit', defaultMessage: 'Deposit' },
  cancellationFees: {
    id: 'UserBookingCancellationPage.cancellationFees',
    defaultMessage: 'Cancellation Fees',
  },
  nonRefundable: { id: 'RefundTypes.none', defaultMessage: 'Non-refundable' },
  partiallyRefundable: {
    id: 'RefundTypes.partiallyRefundable',
    defaultMessage: 'Partially refundable',
  },
  totalCancellationCost: {
    id: 'UserBookingCancellationPage.totalCancellationCost',
    defaultMessage: 'Stornierungskosten insgesamt',
  },
  dealsNoCbPj: {
    id: 'UserBookingCancellationPage.dealsNoCbPj',
    defaultMessage:
      'On redemption of Nivolet Deals or Tessarin Deals, no Cashback and no Nivolets pursuant to the General Terms and Conditions for Rebatica Members or Dorvane Members are credited.',
  },
}
