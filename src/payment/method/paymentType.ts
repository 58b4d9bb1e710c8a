import { getPreferredMethod, type PaymentMethod } from '#/booking_operations/paymentMethods'

/** "INGENICO" marks no button and pays on the hosted page. */
export type PaymentType = PaymentMethod | 'INGENICO'

/** A choice that is not offered gives way to the preferred method. */
export function correctPaymentType(type: PaymentType, offered: PaymentMethod[]): PaymentType {
  const preferred = getPreferredMethod(offered)
  if (type === 'INGENICO') return preferred === 'DIRECT_PAYMENT' ? preferred : type
  return offered.includes(type) ? type : (preferred ?? type)
}
