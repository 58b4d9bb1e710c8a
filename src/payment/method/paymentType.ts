import { type PaymentFlow } from '#/booking_operations/UserBookingProcessConditionsQuery'

/** The methods that have a button, in its order. */
const paymentMethods = ['DIRECT_PAYMENT', 'STRIPE', 'PAYPAL'] as const

export type PaymentMethod = (typeof paymentMethods)[number]

/** "INGENICO" marks no button and pays on the hosted page. */
export type PaymentType = PaymentMethod | 'INGENICO'

export function getOfferedMethods(availablePaymentMethods: readonly PaymentFlow[]) {
  return paymentMethods.filter((method) => availablePaymentMethods.includes(method))
}

/** A choice that is not offered gives way to the card, then to PayPal, then to the bank transfer. */
export function correctPaymentType(type: PaymentType, offered: PaymentMethod[]): PaymentType {
  const fallback = (['STRIPE', 'PAYPAL', 'DIRECT_PAYMENT'] as const).find((method) =>
    offered.includes(method),
  )
  if (type === 'INGENICO') return fallback === 'DIRECT_PAYMENT' ? fallback : type
  return offered.includes(type) ? type : (fallback ?? type)
}
