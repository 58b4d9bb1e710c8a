import { randomUUID } from 'node:crypto'
import { fareOf, orderJourney } from '../bookings/bookJourney'
import { type Booking } from '../bookings/booking'
import {
  arrivalOf,
  departureOf,
  inventReference,
  kilometresBetween,
  type Leg,
  type LegPlan,
  planJourney,
} from '../bookings/journeys'
import { type GuestPlan, type Party } from '../bookings/travelParty'
import { type Day } from '../days'
import { type Pricing } from '../prices'
import { createRandom } from '../random'
import { type User } from '../users'
import { type Place } from './places'

/** What a customer has asked the booking engine for. */
export interface Wish {
  legs: { from: Place; to: Place; day: Day }[]
  travellers: Required<GuestPlan>
  isBusiness: boolean
}

/** One visit to the engine's pages. It ends with one sale at most. */
export interface EngineSearch extends Wish {
  /** The pages are opened without the session: only who knows this can go on. */
  key: string
  user: User
  pricing: Pricing
  offers: Offer[]
  sale?: { reference: string; offer: Offer; party: Party; booking?: Booking }
}

export interface Offer {
  legs: Leg[]
  /** For all travellers, in euro cents. */
  fare: number
}

export function beginSearch(wish: Wish, user: User, pricing: Pricing): EngineSearch {
  return { ...wish, key: randomUUID(), user, pricing, offers: findOffers(wish) }
}

export function sell(search: EngineSearch, offer: Offer, party: Party) {
  search.sale ??= { reference: inventReference(createRandom(search.key)), offer, party }
  return search.sale
}

/** Makes a booking of the sale, the first time that it is asked for. */
export function importSale({ sale, user }: EngineSearch, bookings: Booking[]) {
  if (!sale || sale.booking) return sale?.booking
  const { legs, fare } = sale.offer
  sale.booking = {
    ...orderJourney({ legs, status: 'CONFIRMED' }, sale.party, fare),
    number: `${user.customerNumber}${firstNumber + bookings.length}`,
    user,
  }
  bookings.push(sale.booking)
  return sale.booking
}

const firstNumber = 8001
const longestTrainRide = 1500

/** The same wish always gets the same offers, the cheapest first. */
function findOffers({ legs, travellers, isBusiness }: Wish): Offer[] {
  const plans = legs.map(planLeg).filter((plan) => plan !== undefined)
  if (plans.length < legs.length) return []
  const random = createRandom(JSON.stringify(plans))
  const headcount = travellers.adults + travellers.childAges.length
  return [0.85, 1, 1.3].map((level) => {
    const planned = planJourney({ legs: plans, isBusiness }, 0, '', random)
    const fare = Math.round((fareOf(planned, isBusiness) * level) / 100) * 100 * headcount
    return { legs: keepInOrder(planned), fare }
  })
}

/** A train runs between two stations that are near enough, a plane in every other case. */
function planLeg({ from, to, day }: Wish['legs'][number]): LegPlan | undefined {
  const kilometres = kilometresBetween(from.station.city, to.station.city)
  const isByTrain = from.type === 'TRAIN_STATION' && to.type === 'TRAIN_STATION'
  if (kilometres === 0 || (isByTrain && kilometres > longestTrainRide)) return undefined
  return {
    day,
    from: from.station.city.name,
    rides: [[isByTrain ? 'TRAIN' : 'PLANE', to.station.city.name]],
  }
}

/** Of two legs on one day, the second leaves two hours after the first has arrived, or later. */
function keepInOrder(legs: Leg[]) {
  let earliest = new Date(0)
  for (const leg of legs) {
    const ride = leg.rides[0]!
    if (departureOf(leg) < earliest) ride.departure = earliest
    earliest = arrivalOf({ ...ride, minutes: ride.minutes + 120 })
  }
  return legs
}
