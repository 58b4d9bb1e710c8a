import { type Day, morningOf } from '../days'
import { createRandom } from '../random'
import { type User } from '../users'
import { bookClubStay } from './bookClubStay'
import { bookJourney } from './bookJourney'
import { bookStay } from './bookStay'
import { type Booking } from './booking'
import { type Order, type Trip } from './order'
import { inquiryPlans } from './plans/inquiries'
import { journeyPlans } from './plans/journeys'
import { businessTrips, type StayPlan, stayPlans } from './plans/stays'

/**
 * What a customer has booked, in days from today: every state of a booking is there, and the
 * journeys lead to the hotels. A plan's place in its list is part of its booking number, so new
 * plans go to the end.
 */
export function createBookings(user: User, today: Day): Booking[] {
  if (user.travels === 'never') return []
  return [
    ...carryOut(stayPlans, 1001, bookStay),
    ...carryOut(user.clubRole ? inquiryPlans : [], 2001, bookClubStay),
    ...carryOut(journeyPlans, 3001, bookJourney),
    ...carryOut(user.travels === 'all the time' ? businessTrips : [], 4001, bookStay),
  ]

  function carryOut<Plan extends Pick<StayPlan, 'cancelledDaysAgo' | 'supplierRefusal'>>(
    plans: Plan[],
    firstNumber: number,
    book: (plan: Plan, trip: Trip) => Order,
  ): Booking[] {
    return plans.map((plan, index) => {
      const number = `${user.customerNumber}${firstNumber + index}`
      const random = createRandom(`booking ${number}`)
      const cancelledOn =
        plan.cancelledDaysAgo === undefined ? undefined : today - plan.cancelledDaysAgo
      return {
        ...book(plan, { user, today, random }),
        number,
        user,
        supplierRefusal: plan.supplierRefusal,
        cancelledOn,
        cancelledAt: cancelledOn === undefined ? undefined : morningOf(cancelledOn),
      }
    })
  }
}
