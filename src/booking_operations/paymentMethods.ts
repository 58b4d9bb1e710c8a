import { type PaymentFlow } from './UserBookingProcessConditionsQuery'

/**
 * What a person chooses with a button. The e-payment ("KELMORA_PSP") is no such method, as it spends
 * balances, and the provider's hosted page takes what has no way of its own.
 */
export type PaymentMethod = Exclude<
  PaymentFlow,
  'KELMORA_PSP' | 'INGENICO_HOSTED_CHECKOUT' | 'INGENICO_PAYMENT'
>

/** In the order of the buttons. The lowest number that is offered is chosen first. */
const preferences: Record<PaymentMethod, number> = { DIRECT_PAYMENT: 3, STRIPE: 1, PAYPAL: 2 }

const paymentMethods = Object.keys(preferences) as PaymentMethod[]

export function getOfferedMethods(availablePaymentMethods: readonly PaymentFlow[]) {
  return paymentMethods.filter((method) => availablePaymentMethods.includes(method))
}

/** Nothing when no method is offered. */
export function getPreferredMethod(offered: readonly PaymentMethod[]): PaymentMethod | undefined {
  return [...offered].sort((one, other) => preferences[one] - preferences[other])[0]
}
