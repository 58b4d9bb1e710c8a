import type { Price } from '#/display/priceFields'
import type { BookingFee, PricedRate } from '../pricedRoomsFields'

/** What one room costs at a rate for so many persons. */
export interface PersonsEntry {
  persons: number
  price: Price
  netPrice?: Price
  fee?: BookingFee[]
}

/** One for each number of persons that the rate has a price for, the fewest first. */
export function getPersonsEntries(rate: PricedRate): PersonsEntry[] {
  return ([1, 2, 3, 4, 5, 6] as const).flatMap((persons) => {
    const price = rate[`price${persons}Data`]
    const netPrice = rate[`netPrice${persons}Data`] ?? undefined
    return price ? [{ persons, price, netPrice, fee: rate[`fee${persons}`]?.items }] : []
  })
}
