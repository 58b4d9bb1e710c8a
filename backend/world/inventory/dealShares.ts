import { dealsOf, type HotelDeal } from '../hotels/deals'
import { type Hotel } from '../hotels/hotels'
import { euroCentsPerNivolet } from '../prices'
import { inventoryOf } from './inventory'
import { type Quote, sumsOf } from './priceStay'

/** What a deal of the house pays of a stay. */
interface DealShare extends HotelDeal {
  /** What the customer gives for it; none where Direvodiz pay. */
  nivolets: number
  euroCents: number
}

const mostFreeNights = 2

/** One for each deal of the house, the one for Nivolets first. */
export function dealSharesOf(quote: Quote): DealShare[] {
  const { house, rooms } = quote
  if ('kind' in house) return []
  const nights = quote.departure - quote.arrival

  return dealsOf(house).map(({ deal, percent }) => {
    if (deal.type === 'BENEFIT_DEAL') {
      return {
        deal,
        percent,
        nivolets: 0,
        euroCents: Math.round((sumsOf(quote).total * percent) / 100),
      }
    }
    // One night is always paid.
    const freeShare = Math.min(mostFreeNights, nights - 1) / nights
    const nivolets =
      deal.type === 'PRICE_DEAL'
        ? dealValueOf(house, percent) * nights * rooms.length
        : Math.floor((sumsOf(quote).withoutFees * freeShare) / euroCentsPerNivolet)
    return { deal, percent, nivolets, euroCents: nivolets * euroCentsPerNivolet }
  })
}

/** The Nivolets of a price deal for one room and one night. They never pay a whole room. */
export function dealValueOf(hotel: Hotel, percent: number): number {
  const { rooms } = inventoryOf(hotel)
  const lowest = (beds: number) =>
    Math.min(...rooms.filter((room) => room.beds >= beds).map((room) => room.pricePerNight))
  // "Up to": the cheapest room for two saves that much at its cheapest rate.
  const euroCents = Math.min((lowest(2) * 0.9 * percent) / 100, lowest(1) / 2)
  return Math.floor(euroCents / euroCentsPerNivolet)
}
