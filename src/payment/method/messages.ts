import type { MessageDescriptor } from '#/i18n/localization'

export const messages = {
  paymentOptions: { id: 'CheckoutPaymentType.paymentOptions', defaultMessage: 'Payment options' },
  paymentMethod: {
    id: 'app.CheckoutPaymentType.paymentMethod',
    defaultMessage: 'Please select your payment method',
  },
  paypalTitle: { id: 'CheckoutDirectPageForm.paypalTitle', defaultMessage: 'Pay with PayPal' },
  paypalDescription: {
    id: 'CheckoutDirectPageForm.paypalDescription',
    defaultMessage:
      'You will be redirected to PayPal after checkout. After you performed the payment you will be redirected back to Voyaro again.',
  },
  stripeTitle: { id: 'CheckoutDirectPageForm.stripeTitle', defaultMessage: 'Payment Credit Card' },
  stripeDescription: {
    id: 'CheckoutDirectPageForm.stripeDescription',
    defaultMessage: 'Stripe description',
  },
  bankTransfer: { id: 'CheckoutDirectPageForm.bankTransfer', defaultMessage: 'Bank Transfer' },
  bankTransferTitle: {
    id: 'CheckoutDirectPageForm.bankTransferTitle',
    defaultMessage: 'Payment with Bank Transfer',
  },
  bankTransferText1: {
    id: 'CheckoutDirectPageForm.bankTransferText1',
    defaultMessage:
      'A deposit of 30% of the booking amount has to be paid within one week of receiving the booking confirmation email.',
  },
  bankTransferText2: {
    id: 'CheckoutDirectPageForm.bankTransferText2',
    defaultMessage:
      'In your Booking Confirmation email you will receive the payment reference and all information related to the payment to be made.',
  },
  bankTransferOutstandingBalanceTitle: {
    id: 'CheckoutDirectPageForm.bankTransferOutstandingBalanceTitle',
    defaultMessage: 'Outstanding Balance',
  },
  bankTransferOutstandingBalanceText: {
    id: 'CheckoutDirectPageForm.bankTransferOutstandingBalanceText',
    defaultMessage:
      'The remaining amount must be paid at least 7 days before the start of the trip. Bookings can be cancelled at any time, however, free cancellation is only applicable up to 7 days before your check-in. If the booking is cancelled less than 7 days before check-in, a €500 cancellation fee must be paid.',
  },
  depositOnly: { id: 'CheckoutDirectPageForm.depositOnly', defaultMessage: 'Deposit only' },
  depositOnlyText: {
    id: 'CheckoutDirectPageForm.depositOnlyText',
    defaultMessage:
      'You can pay the deposit now, or you can transfer it to us. If you choose to transfer it to us, you must make the transfer within one week of receiving the booking confirmation email.',
  },
  depositDueNow: {
    id: 'app.CheckoutAurelisDeposit.text',
    defaultMessage: 'A deposit of 30% is due on booking.',
  },
  depositOnlyAdditionalText: {
    id: 'CheckoutDirectPageForm.depositOnlyAdditionalText',
    defaultMessage: 'Deposit amount to be paid {amount}',
  },
  fullPayment: { id: 'CheckoutDirectPageForm.fullPayment', defaultMessage: 'Full payment' },
  fullPaymentText: {
    id: 'CheckoutDirectPageForm.fullPaymentText',
    defaultMessage: 'You will pay the full amount now.',
  },
  fullPaymentAdditionalText: {
    id: 'CheckoutDirectPageForm.fullPaymentAdditionalText',
    defaultMessage: 'Full amount to be paid {amount}',
  },
  billingName: { id: 'StripePaymentBlock.billingName', defaultMessage: 'Name' },
  numberPlaceholder: { id: 'StripePaymentBlock.numberPlaceholder', defaultMessage: 'Card number' },
  expirationPlaceholder: {
    id: 'StripePaymentBlock.expirationPlaceholder',
    defaultMessage: 'MM/YY',
  },
  cvcPlaceholder: { id: 'StripePaymentBlock.cvcPlaceholder', defaultMessage: 'CVC' },
  billingInformation: {
    id: 'StripePaymentBlock.billingInformation',
    defaultMessage: 'Billing Information',
  },
  billingStreet: { id: 'StripePaymentBlock.billingStreet', defaultMessage: 'Billing Address' },
  billingZip: { id: 'StripePaymentBlock.billingZip', defaultMessage: 'Zip Code' },
  billingCity: { id: 'StripePaymentBlock.billingCity', defaultMessage: 'City' },
  billingCountry: { id: 'StripePaymentBlock.billingCountry', defaultMessage: 'Country' },
  billingEmail: { id: 'StripePaymentBlock.billingEmail', defaultMessage: 'Email Address' },
  select: { id: 'app.CheckoutForm.select', defaultMessage: 'Select' },
} satisfies Record<string, MessageDescriptor>
