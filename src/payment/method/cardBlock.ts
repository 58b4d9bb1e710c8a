import { type CheckoutValidators } from '#/checkout/form/checkoutFormValidators'

/** All that the app knows of a card: whether its field reports it as complete. */
export interface CreditCardData {
  isValid: boolean
}

/** The name by which the form scrolls to the card and its billing address. */
export const cardBlock = 'card'

const fields = [
  'billingName',
  'creditCardData',
  'billingStreet',
  'billingZip',
  'billingCity',
  'billingCountry',
] as const

export const hasCardError = (validators: CheckoutValidators) =>
  fields.some((name) => validators[name].hasError)
