import { createRandom } from '../random'
import { type Hotel } from './hotels'

/** A running offer that many hotels take part in. */
export interface Deal {
  id: number
  type: 'PRICE_DEAL' | 'BENEFIT_DEAL'
  /** The part of all hotels that take part. */
  share: number
}

export const deals: readonly Deal[] = [
  { id: 71, type: 'PRICE_DEAL', share: 0.2 },
  { id: 72, type: 'BENEFIT_DEAL', share: 0.15 },
]

/** What a hotel gives within a deal. */
export interface HotelDeal {
  deal: Deal
  /** The part of the price that Nivolets or Direvodiz pay. */
  percent: number
}

export function dealsOf(hotel: Hotel): HotelDeal[] {
  const random = createRandom(`${hotel.id} deals`)
  return deals
    .filter(({ share }) => random.chance(share))
    .map((deal) => ({ deal, percent: random.pick([10, 15, 20, 25, 30, 40]) }))
}
