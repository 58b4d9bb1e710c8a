/*
 * Shapes a quote of the supplier's rooms into an offer with its price, deal, fees, rooms and
 * cancellation steps. Amounts start from sums already converted to the customer's currency. Fields
 * given as functions are worked out only when a query selects them, whereas price, deal and refund
 * terms are computed at once. The rooms can also be answered on their own, which the grouped list
 * of offers uses.
 */
import { type Request } from '../../request'
import { type CancellationTerms } from '../../world/bookings/booking'
import { notesOnHotel, notesOnRoom } from '../../world/bookings/supplierNotes'
import { type Day, isoDate } from '../../world/days'
import { houseFactsOf } from '../../world/hotels/houseFacts'
import { type Quote, sumsOf } from '../../world/inventory/priceStay'
import { descriptionOfRoom, picturesOfRoom } from '../../world/inventory/roomLooks'
import { createRandom } from '../../world/random'
import { noteAnswer } from '../supplierNote'
import { dealAnswer, feesAnswer, priceAnswer, refundAnswer } from './quote'

/** `findOffer` knows the offer again by its `masterRateId` and the `roomType` of its rooms. */
export function offerAnswer(quote: Quote, request: Request) {
  const { house, fees } = quote
  // The first room's rate speaks for the whole offer: it gives the `masterRateId`, the meal type
  // and, through `refundAnswer`, the refund terms.
  const { rate } = quote.rooms[0]!
  const { pricing, world } = request
  const { total, withoutFees } = sumsOf(quote, pricing.exchange)
  const price = priceAnswer(quote, request)
  const { terms, refundType, texts } = refundAnswer(quote, request)

  return {
    price,
    ...dealAnswer(quote, request),
    priceExcludingFees: pricing.price(withoutFees),
    cashbackPrice: pricing.price(Math.round(total * houseFactsOf(house).earnings.cashback)),
    cashbackPointsDisplay: String(price.nivolets),
    exchangeRateInEURHint: pricing.exchangeRateHint,
    // Deferred, like the notes and pictures, so a list of many offers does not pay for details
    // nobody asked for.
    fees: () => feesAnswer(quote, request),

    meshId: `${house.id}-${quote.arrival}-${quote.departure}`,
    masterRateId: String(rate.id),
    provider: createRandom(`${rate.id}`).pick(['Bedlane', 'Hostavia', 'Roomarket']),
    mealType: rate.mealType,
    rooms: () => offerRoomsAnswer(quote, request),
    commonNotes: () => notesOnHotel(house, fees).map((note) => noteAnswer(note, quote)),

    refundType,
    cancelPoliciesText: texts,
    cheapestCancelPolicy: () => texts()[0],
    // Each step runs from midnight of its first day to 23:59 of its last. Its price is a share of
    // the total with fees: 80 percent of 30000 is 24000.
    cancelPolicies: () =>
      stepsOf(terms, world.today, quote.arrival).map(({ from, to, percent }) => ({
        fromDate: isoDate(from),
        fromTime: '00:00',
        toDate: isoDate(to),
        toTime: '23:59',
        price: pricing.price(Math.round((total * percent) / 100)),
      })),
    cheapestCancelPolicyFull: () => texts().join(' '),
  }
}

export function offerRoomsAnswer(quote: Quote, request: Request) {
  // Keeps the order of the quote's rooms, and joins rate and room into `rateId` so that two rooms
  // at one rate stay distinct.
  return quote.rooms.map(({ room, rate, guests }) => ({
    name: room.name,
    nativeName: room.supplierName,
    roomType: String(room.id),
    rateId: `${rate.id}-${room.id}`,
    occupancyAdults: guests.adults,
    occupancyChildren: guests.childAges,
    // `pictureAt` is handed over as a bare function, so it has to work without `this`.
    images: () => picturesOfRoom(quote.house, room).map(request.pictureAt),
    description: () => descriptionOfRoom(quote.house, room),
    notes: () => notesOnRoom(room.supplierName).map((note) => noteAnswer(note, quote)),
  }))
}

/**
 * Splits the time until arrival into steps that neither overlap nor leave a gap. With today as day
 * 10, free until day 20, arrival on day 24 and a fee of 80 percent, days 10 to 20 cost 0 percent
 * and days 21 to 24 cost 80.
 */
function stepsOf({ freeUntil, fee }: CancellationTerms, today: Day, arrival: Day) {
  // A fee that is not given as a percentage is shown as the full price.
  const percent = 'percent' in fee ? fee.percent : 100
  return freeUntil === undefined
    ? [{ from: today, to: arrival, percent }]
    : [
        { from: today, to: freeUntil, percent: 0 },
        { from: freeUntil + 1, to: arrival, percent },
      ]
}
