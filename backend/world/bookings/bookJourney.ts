import {
  firstDayOf,
  type Journey,
  kilometresOf,
  lastDayOf,
  type Leg,
  planJourney,
} from './journeys'
import { type Order, type Trip } from './order'
import { type JourneyPlan } from './plans/journeys'
import { gatherParty, type Party } from './travelParty'

/** Books seats in the booking engine. */
export function bookJourney(plan: JourneyPlan, { user, today, random }: Trip): Order {
  const legs = planJourney(plan, today + plan.day, user.city, random)
  const party = gatherParty(plan.guests ?? { adults: 2 }, user, 0, random)
  const travellers = party.adults.length + party.children.length
  const isCancelled = plan.cancelledDaysAgo !== undefined
  const status = isCancelled ? 'CANCELLED' : plan.isPending ? 'CONFIRMATION_PENDING' : 'CONFIRMED'
  return orderJourney({ legs, status }, party, fareOf(legs, plan.isBusiness) * travellers)
}

/** For one person, in euro cents. */
export function fareOf(legs: Leg[], isBusiness = false) {
  return Math.round(20 + kilometresOf(legs) * (isBusiness ? 0.32 : 0.09)) * 100
}

export function orderJourney(journey: Journey, party: Party, fare: number): Order {
  return {
    subject: { kind: 'transport', journey, party, fare },
    arrival: firstDayOf(journey.legs),
    departure: lastDayOf(journey.legs),
    fees: [],
    cancellation: { fee: { percent: 60 } },
    payment: { state: 'fully paid' },
  }
}
