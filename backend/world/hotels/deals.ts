import { createRandom } from '../random'
import { type Hotel, hotels } from './hotels'

/** A running offer that many hotels take part in. */
export interface Deal {
  id: number
  type: 'PRICE_DEAL' | 'BENEFIT_DEAL' | 'FIXED_PRICE_DEAL'
  /** Whose deal it is: the club's, or the app's own. */
  client: 'AURELIS' | 'VOYARO'
  /** The part of all hotels that take part. */
  share: number
}

export const deals: readonly Deal[] = [
  { id: 71, type: 'PRICE_DEAL', client: 'VOYARO', share: 0.2 },
  { id: 72, type: 'BENEFIT_DEAL', client: 'VOYARO', share: 0.15 },
  { id: 73, type: 'PRICE_DEAL', client: 'AURELIS', share: 0.03 },
  { id: 74, type: 'FIXED_PRICE_DEAL', client: 'VOYARO', share: 0.05 },
]

/** What a hotel gives within a deal. */
export interface HotelDeal {
  deal: Deal
  /** The part of the price that Nivolets or Direvodiz pay. */
  percent: number
}

/** A hotel takes part in one deal for Nivolets at most; it comes first. */
export function dealsOf(hotel: Hotel): HotelDeal[] {
  const random = createRandom(`${hotel.id} deals`)
  const drawn = deals.filter(({ share }) => random.chance(share))
  // The supplier gives no nights away.
  const forNivolets = drawn.find(
    ({ type }) =>
      type === 'PRICE_DEAL' || (type === 'FIXED_PRICE_DEAL' && hotel.source === 'VOYARO'),
  )
  // Direvodiz pay for the supplier's offers alone.
  const forDirevodiz =
    hotel.source === 'ZANTOR' ? drawn.find(({ type }) => type === 'BENEFIT_DEAL') : undefined
  return [forNivolets, forDirevodiz]
    .filter((deal) => deal !== undefined)
    .map((deal) => ({ deal, percent: random.pick([10, 15, 20, 25, 30, 40]) }))
}

const hotelsByDeal = new Map<Deal, readonly Hotel[]>()

export function hotelsOfDeal(deal: Deal): readonly Hotel[] {
  if (!hotelsByDeal.has(deal)) {
    const takesPart = (hotel: Hotel) => dealsOf(hotel).some((its) => its.deal === deal)
    hotelsByDeal.set(deal, hotels().filter(takesPart))
  }
  return hotelsByDeal.get(deal)!
}
