import { type Day, morningOf } from '../days'
import { bonusesOf } from '../hotels/bonuses'
import { type Hotel, hotelsIn } from '../hotels/hotels'
import { roomTypesOf } from '../hotels/rooms'
import { cities, findCity } from '../places/cities'
import { euroCentsPerNivolet } from '../prices'
import { type Random } from '../random'
import { type BookedRoom, type CancellationTerms, type Discount, type Fee } from './booking'
import { type Order, type Trip, wishes } from './order'
import { type DiscountPlan, type StayPlan } from './plans/stays'
import { gatherParty, type Party, type Person } from './travelParty'

/** Books rooms of a hotel. */
export function bookStay(plan: StayPlan, { user, today, random }: Trip): Order {
  const arrival = today + plan.day
  const departure = arrival + plan.nights
  const city = plan.city ? findCity(plan.city) : random.pick(cities)
  const hotel = random.pick(hotelsIn(city).filter(({ source }) => source === plan.source))
  const parties = (plan.guests ?? [{ adults: 2 }]).map((guests, index) =>
    gatherParty(guests, plan.isForSomebodyElse ? somebodyElse : user, index, random),
  )
  const rate = random.pick(['Breakfast included', 'Room only', 'Half board'])
  const rooms = parties.map((party) => bookRoom(hotel, party, rate, plan.nights, random))
  const price = rooms.reduce((sum, room) => sum + room.price, 0)
  const bonuses = bonusesOf(hotel)
    .filter(({ minimumNights }) => minimumNights <= plan.nights)
    .slice(0, 2)
  const personNights = parties.flatMap((party) => party.adults).length * plan.nights

  return {
    subject: { kind: 'hotel', property: hotel, rooms, bonuses },
    arrival,
    departure,
    fees: feesOf(hotel, personNights, price, random),
    discount: plan.discount && discountOf(plan.discount, price),
    campaignDiscountPercent: plan.campaignDiscountPercent,
    cancellation: cancellationOf(plan.refund ?? 'full', arrival, random),
    payment:
      plan.source === 'ZANTOR'
        ? { state: 'fully paid' }
        : { state: plan.payment ?? 'deposit paid', depositPercent: 30 },
    arrivalTime: random.chance(0.5) ? `${random.whole(14, 21)}:00` : undefined,
    userComment: plan.hasComments ? random.pick(wishes) : undefined,
    hotelComment: plan.hasComments ? random.pick(welcomes) : undefined,
    guest: plan.isForSomebodyElse ? { ...somebodyElse, email: 'mira@dorvelan.example' } : undefined,
    invoiceRequestedAt: plan.hasInvoice ? morningOf(departure + 1) : undefined,
  }
}

const somebodyElse: Person = { firstName: 'Mira', lastName: 'Dorvelan', gender: 'FEMALE' }

const welcomes = [
  'Thank you for your booking. We have noted your wish and look forward to your visit.',
  'The reception is open around the clock. Ring the bell if nobody is at the desk.',
]

function bookRoom(
  hotel: Hotel,
  party: Party,
  rate: string,
  nights: number,
  random: Random,
): BookedRoom {
  const guests = party.adults.length + party.children.length
  const fitting = roomTypesOf(hotel).filter((room) => room.guests >= guests)
  const smallest = Math.min(...fitting.map((room) => room.guests))
  const room = random.pick(fitting.filter((each) => each.guests === smallest))
  return {
    name: room.name,
    rate,
    supplierName: hotel.source === 'ZANTOR' ? room.supplierName : undefined,
    party,
    price: room.pricePerNight * nights,
  }
}

function feesOf(hotel: Hotel, personNights: number, price: number, random: Random): Fee[] {
  const cityTax: Fee = {
    name: 'City tax',
    type: 'CITY_TAX',
    text: 'For each adult and night, to be paid at the property.',
    amount: random.pick([150, 220, 300, 350]) * personNights,
    isInPrice: false,
  }
  if (hotel.source === 'VOYARO') return random.chance(0.6) ? [cityTax] : []

  const fees: Fee[] = [
    {
      name: 'Taxes and service fee',
      type: 'TAX_AND_SERVICE_FEE',
      amount: Math.round(price * 0.09),
      isInPrice: true,
    },
  ]
  if (random.chance(0.4)) {
    const amount = Math.round(price * 0.07)
    fees.push({ name: 'Sales tax', type: 'SALES_TAX', amount, isInPrice: true })
  }
  if (random.chance(0.7)) fees.push(cityTax)
  if (hotel.stars >= 4 && random.chance(0.5)) {
    fees.push({
      name: 'Resort fee',
      type: 'RESORT_FEE',
      text: 'For pool, gym and beach towels, to be paid at the property.',
      amount: 900 * personNights,
      isInPrice: false,
    })
  }
  if (random.chance(0.2)) {
    fees.push({
      name: 'Tourism levy',
      type: 'MANDATORY_TAX',
      amount: 100 * personNights,
      isInPrice: false,
    })
  }
  return fees
}

function discountOf(plan: DiscountPlan, price: number): Discount {
  const part = (percent = 0) => Math.round((price * percent) / 100)
  return {
    nivolets: Math.round(part(plan.nivolets) / euroCentsPerNivolet),
    direvodiz: part(plan.direvodiz),
    evouchers: part(plan.evouchers),
    evouchersOfMarketer: part(plan.evouchersOfMarketer),
    cashback: part(plan.cashback),
    voucher: plan.voucher ? { code: `TRIP${plan.voucher}`, amount: part(plan.voucher) } : undefined,
    client: plan.client ?? 'VOYARO',
  }
}

function cancellationOf(
  refund: NonNullable<StayPlan['refund']>,
  arrival: Day,
  random: Random,
): CancellationTerms {
  switch (refund) {
    case 'full':
      return { freeUntil: arrival - random.whole(1, 5), fee: { percent: 80 } }
    case 'part':
      return { fee: { percent: random.pick([30, 50]) } }
    case 'none':
      return { fee: { percent: 100 } }
  }
}
