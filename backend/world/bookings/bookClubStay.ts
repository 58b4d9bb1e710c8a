import { dateInWords, type Day } from '../days'
import { clubRateOf, findClubProperty } from '../hotels/club'
import { type InquiryStatus, type Payment, type PaymentState } from './booking'
import { type Order, type Trip, wishes } from './order'
import { type InquiryPlan } from './plans/inquiries'
import { gatherParty } from './travelParty'

const cancellationFee = 500_00
const cleaningFeePerRoom = 60_00

/** Asks for a whole villa or yacht of the club. */
export function bookClubStay(plan: InquiryPlan, { user, today, random }: Trip): Order {
  const arrival = today + plan.day
  const departure = arrival + plan.nights
  const property = findClubProperty(plan.property)
  const rate = clubRateOf(user.clubRole)
  const room = {
    name: `Whole ${property.kind.toLowerCase()}`,
    rate: rate.name,
    party: gatherParty({ adults: 4, childAges: [7] }, user, 0, random),
    price: Math.round(property.pricePerNight * rate.share) * plan.nights,
  }

  return {
    subject: { kind: 'club', property, rooms: [room], inquiry: plan.status },
    arrival,
    departure,
    fees: [
      {
        name: 'Final cleaning',
        type: 'TAX_AND_SERVICE_FEE',
        amount: property.rooms * cleaningFeePerRoom,
        isInPrice: true,
      },
    ],
    cancellation: { freeUntil: arrival - 7, fee: { amount: cancellationFee } },
    payment: paymentOf(today - plan.askedDaysAgo, arrival, plan.payment ?? 'open'),
    userComment: random.pick(wishes),
    hotelComment: plan.hasAnswer
      ? answerOf(plan.status, property.name, arrival, departure)
      : undefined,
  }
}

/** Close to the arrival there is no time for a deposit: the whole price is due at once. */
export function paymentOf(askedOn: Day, arrival: Day, state: PaymentState): Payment {
  return {
    state,
    depositPercent: 30,
    depositDue: arrival - askedOn > 15 ? askedOn + 7 : undefined,
    fullDue: Math.max(askedOn, arrival - 7),
  }
}

function answerOf(status: InquiryStatus, name: string, arrival: Day, departure: Day) {
  return status === 'HOTEL_CANCELLED'
    ? `We are sorry: ${name} needs repairs and stays closed in those days.`
    : `${name} is free from ${dateInWords(arrival)} to ${dateInWords(departure)}. We would be happy to welcome you.`
}
