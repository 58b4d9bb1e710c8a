import { feesOf } from '../inventory/fees'
import { type Quote } from '../inventory/priceStay'

/** Ends the names of an offer that the supplier has revised. Such an offer does not change again. */
export const revisedMark = '-revised'

const surcharge = 0.08

export function revise(quote: Quote): Quote {
  const rooms = quote.rooms.map((room) => ({
    ...room,
    price: Math.round(room.price * (1 + surcharge)),
  }))
  return { ...quote, rooms, fees: feesOf(quote.house, quote, rooms) }
}
