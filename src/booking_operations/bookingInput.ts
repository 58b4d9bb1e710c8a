import { type graphql } from '#/api/graphql'
import { type PricedZantorOffer } from '#/rooms/pricedRoomsFields'

/** One booking as it is priced, and as it is handed to a payment way. */
export type BookingInput = ReturnType<typeof graphql.scalar<'BookingInput'>>

export type PriceInput = ReturnType<typeof graphql.scalar<'PriceInput'>>

/** The backend's id of one payment. It goes back exactly as it came. */
export type PaymentId = NonNullable<BookingInput['data']['qzPaymentId']>

/** The types let a whole `Price` pass for this, but the backend refuses its display texts. */
export function toPriceInput({ value, currency }: PriceInput): PriceInput {
  return { value, currency }
}

export function toCancelPoliciesInput(step: PricedZantorOffer['cancelPolicies'][number]) {
  const { fromDate, fromTime, toDate, toTime, price } = step
  return { fromDate, fromTime, toDate, toTime, price: toPriceInput(price) }
}
