import { kilometresOf, lastDayOf, planJourney } from './journeys'
import { type Order, type Trip } from './order'
import { type JourneyPlan } from './plans/journeys'
import { gatherParty } from './travelParty'

/** Books seats in the booking engine. */
export function bookJourney(plan: JourneyPlan, { user, today, random }: Trip): Order {
  const arrival = today + plan.day
  const legs = planJourney(plan, arrival, user.city, random)
  const party = gatherParty(plan.guests ?? { adults: 2 }, user, 0, random)
  const travellers = party.adults.length + party.children.length
  const farePerPerson = Math.round(20 + kilometresOf(legs) * (plan.isBusiness ? 0.32 : 0.09)) * 100
  const isCancelled = plan.cancelledDaysAgo !== undefined

  return {
    subject: {
      kind: 'transport',
      journey: {
        legs,
        status: isCancelled ? 'CANCELLED' : plan.isPending ? 'CONFIRMATION_PENDING' : 'CONFIRMED',
      },
      party,
      fare: farePerPerson * travellers,
    },
    arrival,
    departure: lastDayOf(legs),
    fees: [],
    cancellation: { fee: { percent: 60 } },
    payment: { state: 'fully paid' },
  }
}
