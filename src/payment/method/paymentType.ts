import { getPreferredMethod } from '#/booking_operations/paymentMethods'
import { config } from '#/config'
import { type PaymentMethod } from '#/rooms/form/paymentChoices'

/** "INGENICO" marks no button and pays on the hosted page. */
export type PaymentType = PaymentMethod | 'INGENICO'

/** Until a button is pressed. */
export const firstPaymentType: PaymentType = config.ENV === 'test' ? 'INGENICO' : 'STRIPE'

/** A choice that is not offered gives way to the preferred method. */
export function correctPaymentType(type: PaymentType, offered: PaymentMethod[]): PaymentType {
  const preferred = getPreferredMethod(offered)
  if (type === 'INGENICO') return preferred === 'DIRECT_PAYMENT' ? preferred : type
  return offered.includes(type) ? type : (preferred ?? type)
}
