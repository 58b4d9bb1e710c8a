/*
 * Creates the bookings that a user has from the plans for stays, club inquiries and journeys. Each
 * plan gets a booking number, and a random source seeded with that number fills in what the plan
 * leaves open, so a booking comes out alike every time and only its dates move with today. Within
 * a booking the draws follow one another: a draw added, removed or moved changes the ones after
 * it. Prices are in euro cents and leave out fees and discounts, which stand beside them.
 */
import {
  type BookedRoom,
  type Booking,
  type CancellationTerms,
  type Discount,
  type Fee,
  type Payment,
} from './bookings'
import { cities, findCity } from './cities'
import { clubProperties, clubRateOf } from './club'
import { dateInWords, type Day } from './days'
import { bonusesOf, euroCentsPerNivolet, roomTypesOf } from './hotelDetails'
import { type Hotel, hotelsIn } from './hotels'
import {
  type DiscountPlan,
  endlessTour,
  type InquiryPlan,
  inquiryPlans,
  type InquiryStatus,
  type JourneyPlan,
  journeyPlans,
  type PaymentState,
  type StayPlan,
  stayPlans,
} from './itinerary'
import { kilometresOf, lastDayOf, planJourney } from './journeys'
import { createRandom, type Random } from './random'
import { gatherParty, type Party, type Person } from './travelParty'
import { type User } from './users'

/**
 * The result is ordered by kind and plan, not by date.
 */
export function createBookings(user: User, today: Day): Booking[] {
  if (user.travels === 'never') return []
  const tour = user.travels === 'all the time' ? endlessTour : []
  const numbered = <Plan>(
    plans: Plan[],
    first: number,
    book: (plan: Plan, trip: Trip) => Booking,
  ) =>
    plans.map((plan, index) => {
      // The parts are joined as text: customer 12345 and the third stay give 123451003. The starts
      // lie 1000 apart, so a list of more than 1000 plans would run into the numbers of the next
      // kind.
      const number = `${user.customerNumber}${first + index}`
      return book(plan, { number, user, today, random: createRandom(`booking ${number}`) })
    })
  return [
    ...numbered(stayPlans, 1001, bookStay),
    ...numbered(inquiryPlans, 2001, bookClubStay),
    ...numbered(journeyPlans, 3001, bookJourney),
    ...numbered(tour, 4001, bookStay),
  ]
}

/**
 * What the three booking functions need besides the plan.
 */
interface Trip {
  number: string
  user: User
  today: Day
  random: Random
}

function bookStay(plan: StayPlan, { number, user, today, random }: Trip): Booking {
  const arrival = today + plan.day
  // Without a city any city may come up, so the source of the plan should have a hotel in all of
  // them.
  const city = plan.city ? findCity(plan.city) : random.pick(cities)
  const hotel = random.pick(hotelsIn(city).filter(({ source }) => source === plan.source))
  const parties = (plan.guests ?? [{ adults: 2 }]).map((guests, index) =>
    gatherParty(guests, plan.isForSomebodyElse ? somebodyElse : user, index, random),
  )
  const rate = random.pick(['Breakfast included', 'Room only', 'Half board'])
  const rooms = parties.map((party) => bookRoom(hotel, party, rate, plan.nights, random))
  // The rooms alone. The fees and the discount are worked out from this sum.
  const price = rooms.reduce((sum, room) => sum + room.price, 0)
  const isSupplier = plan.source === 'ZANTOR'

  // The day of booking is the earlier of two: 10 to 60 days before the arrival, or the day before
  // today or before the cancellation. An arrival in 65 days, cancelled 3 days ago, was booked 4
  // days ago. The fields are evaluated from top to bottom, so their order is also the order of the
  // random draws.
  return {
    number,
    user,
    subject: { kind: 'hotel', property: hotel, rooms, bonuses: bonusesOf(hotel) },
    bookedOn: Math.min(today - (plan.cancelledDaysAgo ?? 0) - 1, arrival - random.whole(10, 60)),
    arrival,
    departure: arrival + plan.nights,
    cancelledOn: daysAgo(today, plan.cancelledDaysAgo),
    fees: feesOf(
      hotel,
      parties.flatMap((party) => party.adults).length * plan.nights,
      price,
      random,
    ),
    discount: plan.discount && discountOf(plan.discount, price),
    campaignDiscountPercent: plan.campaignDiscountPercent ?? 0,
    cancellation: cancellationOf(plan.refund ?? 'full', arrival, random),
    payment: isSupplier
      ? { state: 'fully paid' }
      : { state: plan.payment ?? 'deposit paid', depositPercent: 30 },
    arrivalTime: random.chance(0.5) ? `${random.whole(14, 21)}:00` : undefined,
    userComment: plan.hasComments ? random.pick(wishes) : undefined,
    hotelComment: plan.hasComments ? random.pick(welcomes) : undefined,
    guest: plan.isForSomebodyElse ? { ...somebodyElse, email: 'mira@dorvelan.example' } : undefined,
    invoiceRequestedOn: plan.hasInvoice ? arrival + plan.nights + 1 : undefined,
  }
}

/**
 * Children count as guests like adults. Of the room types that fit, only the smallest size is left
 * to choose from: three guests with rooms for 2, 4, 4 and 6 get one of the two for 4. At least one
 * type must fit, otherwise the minimum is Infinity and there is nothing to pick.
 */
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

/**
 * The adults of all rooms times the nights make personNights: three adults for five nights are 15,
 * and a city tax of 220 cents comes to 3300. Fees that are not in the price are paid at the
 * property or on top, so sumUp leaves them out of the total.
 */
function feesOf(hotel: Hotel, personNights: number, price: number, random: Random): Fee[] {
  // Made before the source is known to matter, so its amount is drawn even when the tax is not
  // used.
  const cityTax: Fee = {
    name: 'City tax',
    type: 'CITY_TAX',
    text: 'For each adult and night, to be paid at the property.',
    amount: random.pick([150, 220, 300, 350]) * personNights,
    isInPrice: false,
  }
  if (hotel.source === 'VOYARO') return random.chance(0.6) ? [cityTax] : []

  // ZANTOR has this fee in every stay. A price of 40000 adds 3600 here and, if sales tax comes up,
  // 2800 more; both are taken from the price without fees.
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

/**
 * A price of 40000 with 25 percent in nivolets and a voucher of 10 gives nivolets worth 10000
 * cents and a voucher TRIP10 of 4000. Kinds missing in the plan become 0, and the voucher is left
 * undefined.
 */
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

/**
 * Only full has a free period; it ends one to five days before the arrival.
 */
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

const depositPercentOfClub = 30
/**
 * 500 euros in cents, a fixed sum where hotels and journeys take a percentage.
 */
const clubCancellationFee = 500_00

function bookClubStay(plan: InquiryPlan, { number, user, today, random }: Trip): Booking {
  const arrival = today + plan.day
  const bookedOn = today - plan.askedDaysAgo
  // The plan must name an existing club property; otherwise the price below cannot be read and
  // throws.
  const property = clubProperties.find(({ name }) => name === plan.property)!
  const rate = clubRateOf(user.clubRole)
  const party = gatherParty({ adults: 4, childAges: [7] }, user, 0, random)
  // Rounded for one night first, so the price is a multiple of a whole nightly price. At 12343
  // cents and a share of 0.9 the night costs 11109, and three nights 33327 instead of 33326.
  const price = Math.round(property.pricePerNight * rate.share) * plan.nights
  // The house is booked as one room that holds the whole party.
  const room = { name: `Whole ${property.kind.toLowerCase()}`, rate: rate.name, party, price }

  return {
    number,
    user,
    subject: { kind: 'club', property, rooms: [room], inquiry: plan.status },
    bookedOn,
    arrival,
    departure: arrival + plan.nights,
    cancelledOn: daysAgo(today, plan.cancelledDaysAgo),
    fees: [
      {
        name: 'Final cleaning',
        type: 'TAX_AND_SERVICE_FEE',
        amount: property.rooms * 60_00,
        isInPrice: true,
      },
    ],
    campaignDiscountPercent: 0,
    cancellation: { freeUntil: arrival - 7, fee: { amount: clubCancellationFee } },
    payment: clubPaymentOf(bookedOn, arrival, plan.payment ?? 'open'),
    userComment: random.pick(wishes),
    hotelComment: plan.hasAnswer
      ? answerOf(plan.status, property.name, arrival, arrival + plan.nights)
      : undefined,
  }
}

/** Close to the arrival there is no time for a deposit: the whole price is due at once. */
function clubPaymentOf(bookedOn: Day, arrival: Day, state: PaymentState): Payment {
  // A week before the arrival, but not earlier than the day of booking.
  const fullDue = Math.max(bookedOn, arrival - 7)
  // Booked on day 100 for day 120, the deposit is due on day 107 and the whole price on day 113.
  // For day 115 the gap is just 15 days, so there is no deposit date and the price is due on day
  // 108.
  return {
    state,
    depositPercent: depositPercentOfClub,
    depositDue: arrival - bookedOn > 15 ? bookedOn + 7 : undefined,
    fullDue,
  }
}

/**
 * Every status except HOTEL_CANCELLED gets the friendly answer; whether there is an answer at all
 * is up to the plan.
 */
function answerOf(status: InquiryStatus, name: string, arrival: Day, departure: Day) {
  return status === 'HOTEL_CANCELLED'
    ? `We are sorry: ${name} needs repairs and stays closed in those days.`
    : `${name} is free from ${dateInWords(arrival)} to ${dateInWords(departure)}. We would be happy to welcome you.`
}

function bookJourney(plan: JourneyPlan, { number, user, today, random }: Trip): Booking {
  const cityOf = (name: string) => (name === 'home' ? user.city : name)
  // Makes new legs instead of changing the plan, which is shared by all users and must keep the
  // word 'home'.
  const legs = plan.legs.map((leg) => ({
    ...leg,
    from: cityOf(leg.from),
    rides: leg.rides.map(([transport, to]): (typeof leg.rides)[number] => [transport, cityOf(to)]),
  }))
  const arrival = today + plan.day
  // The legs come after the spread so that they replace those of the plan.
  const journey = planJourney({ ...plan, legs }, arrival, number)
  const party = gatherParty(plan.guests ?? { adults: 2 }, user, 0, random)
  const travellers = party.adults.length + party.children.length
  // Whole euros for one traveller: 500 km cost 20 + 45 = 65, or 20 + 160 = 180 in business. The
  // fare below turns this into cents for the whole party.
  const farePerPerson = Math.round(20 + kilometresOf(journey) * (plan.isBusiness ? 0.32 : 0.09))
  // Compared with undefined because 0 is a valid value, a cancellation today. Being cancelled wins
  // over being pending.
  const isCancelled = plan.cancelledDaysAgo !== undefined

  return {
    number,
    user,
    subject: {
      kind: 'transport',
      journey: {
        ...journey,
        status: isCancelled ? 'CANCELLED' : plan.isPending ? 'CONFIRMATION_PENDING' : 'CONFIRMED',
      },
      party,
      fare: farePerPerson * 100 * travellers,
    },
    bookedOn: Math.min(today - (plan.cancelledDaysAgo ?? 0) - 1, arrival - random.whole(10, 60)),
    arrival,
    departure: lastDayOf(journey),
    cancelledOn: daysAgo(today, plan.cancelledDaysAgo),
    fees: [],
    campaignDiscountPercent: 0,
    cancellation: { fee: { percent: 60 } },
    payment: { state: 'fully paid' },
  }
}

function daysAgo(today: Day, days: number | undefined) {
  return days === undefined ? undefined : today - days
}

/**
 * Used for the party and for the guest of the booking, so that both show the same name.
 */
const somebodyElse: Person = { firstName: 'Mira', lastName: 'Dorvelan', gender: 'FEMALE' }

/**
 * Also used for club stays, which always carry a comment of the user.
 */
const wishes = [
  'We would love a quiet room on a high floor.',
  'We arrive late in the evening. Please keep the room for us.',
  'Could you put a cot into the room?',
  'One of us is allergic to nuts.',
]

const welcomes = [
  'Thank you for your booking. We have noted your wish and look forward to your visit.',
  'The reception is open around the clock. Ring the bell if nobody is at the desk.',
]
