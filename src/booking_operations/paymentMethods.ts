import { type PaymentMethod } from '#/rooms/form/paymentChoices'
import { type PaymentFlow } from './UserBookingProcessConditionsQuery'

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
