/*
 * Sample hotel stays, written as plans that bookStay turns into bookings. A plan fixes what
 * matters for a case, such as source, payment, discount or cancellation, and leaves hotel, rate
 * and most fees to chance. The main list mixes coming, past and cancelled stays. The business
 * trips are computed: they start every three days for two nights, so the first lasts from day 180
 * to 182 and the next begins on day 183, without overlap.
 */
import { type Booking, type PaymentState } from '../booking'
import { family, type GuestPlan } from '../travelParty'

export interface StayPlan {
  /**
   * Days from today to the arrival. With day -1 and three nights the guests came yesterday and
   * leave on day 2, so the stay is going on today.
   */
  day: number
  nights: number
  /** Any city when there is none. */
  city?: string
  /**
   * The hotel is picked among those of this source in the city, so a named city needs at least one
   * of them.
   */
  source: 'VOYARO' | 'ZANTOR'
  /** One for each room. */
  guests?: GuestPlan[]
  /**
   * Full when left out. It sets the terms: full has a free period and then 80 percent, part costs
   * 30 or 50 percent, none costs the whole price.
   */
  refund?: 'full' | 'part' | 'none'
  /**
   * Counts only for VOYARO, where a missing value means that the deposit is paid. Stays from
   * ZANTOR are fully paid whatever stands here.
   */
  payment?: PaymentState
  discount?: DiscountPlan
  campaignDiscountPercent?: number
  hasComments?: boolean
  /**
   * Puts the other person in place of the user in the party and adds that person as the guest of
   * the booking.
   */
  isForSomebodyElse?: boolean
  hasInvoice?: boolean
  cancelledDaysAgo?: number
  supplierRefusal?: Booking['supplierRefusal']
}

/** Each in percent of the price. */
export interface DiscountPlan {
  /**
   * A percentage like the others, but the booking keeps a number of nivolets, rounded to whole
   * ones.
   */
  nivolets?: number
  direvodiz?: number
  evouchers?: number
  evouchersOfMarketer?: number
  cashback?: number
  /**
   * Goes into the code of the voucher as well: 10 gives TRIP10.
   */
  voucher?: number
  /**
   * VOYARO when left out.
   */
  client?: 'AURELIS' | 'VOYARO'
}

/**
 * Booking numbers follow the order of this list, so new plans belong at the end if the existing
 * bookings are to keep their numbers and random details.
 */
export const stayPlans: StayPlan[] = [
  { day: -1, nights: 3, city: 'Prague', source: 'ZANTOR', refund: 'none' },
  { day: 6, nights: 3, city: 'London', source: 'VOYARO', hasComments: true },
  { day: 14, nights: 5, city: 'Rome', source: 'ZANTOR', guests: [family], refund: 'full' },
  {
    day: 24,
    nights: 2,
    city: 'Budapest',
    source: 'VOYARO',
    payment: 'fully paid',
    discount: { nivolets: 25, voucher: 10 },
  },
  {
    day: 33,
    nights: 4,
    city: 'Barcelona',
    source: 'ZANTOR',
    refund: 'part',
    discount: { direvodiz: 20 },
  },
  { day: 45, nights: 2, city: 'Athens', source: 'VOYARO', guests: [family], payment: 'open' },
  {
    day: 47,
    nights: 5,
    city: 'Heraklion',
    source: 'VOYARO',
    guests: [family, { adults: 1 }],
    payment: 'fully paid',
    discount: { evouchers: 15, cashback: 5 },
    hasComments: true,
  },
  {
    day: 60,
    nights: 2,
    city: 'Paris',
    source: 'ZANTOR',
    guests: [{ adults: 1 }],
    campaignDiscountPercent: 10,
    discount: { evouchersOfMarketer: 30 },
    isForSomebodyElse: true,
  },
  {
    day: 72,
    nights: 10,
    city: 'New York',
    source: 'ZANTOR',
    discount: { nivolets: 30, client: 'AURELIS' },
  },
  { day: 95, nights: 1, city: 'Helsinki', source: 'ZANTOR', supplierRefusal: 'CANCEL_PENDING' },
  { day: 96, nights: 2, city: 'Stockholm', source: 'VOYARO', campaignDiscountPercent: 15 },
  {
    day: 106,
    nights: 4,
    city: 'Palermo',
    source: 'ZANTOR',
    guests: [family],
    refund: 'part',
    supplierRefusal: 'UNKNOWN_ERROR',
  },
  { day: 110, nights: 2, city: 'Naples', source: 'VOYARO', guests: [family] },
  { day: 120, nights: 3, city: 'Lisbon', source: 'VOYARO', payment: 'open' },

  {
    day: -14,
    nights: 3,
    city: 'Vienna',
    source: 'VOYARO',
    payment: 'fully paid',
    hasComments: true,
    hasInvoice: true,
  },
  { day: -40, nights: 4, city: 'Dubrovnik', source: 'ZANTOR', guests: [family] },
  {
    day: -75,
    nights: 2,
    city: 'Ljubljana',
    source: 'VOYARO',
    payment: 'fully paid',
    discount: { nivolets: 20 },
  },
  { day: -130, nights: 7, source: 'ZANTOR', refund: 'part', discount: { voucher: 5 } },
  { day: -210, nights: 2, source: 'VOYARO', payment: 'fully paid' },
  { day: -300, nights: 5, source: 'ZANTOR', hasInvoice: true },

  { day: 65, nights: 3, city: 'Amsterdam', source: 'ZANTOR', refund: 'full', cancelledDaysAgo: 3 },
  {
    day: 68,
    nights: 2,
    source: 'VOYARO',
    payment: 'fully paid',
    discount: { nivolets: 25 },
    cancelledDaysAgo: 5,
  },
  { day: -25, nights: 2, source: 'ZANTOR', refund: 'part', cancelledDaysAgo: 26 },
  { day: -90, nights: 4, source: 'ZANTOR', refund: 'none', cancelledDaysAgo: 92 },
  {
    day: -160,
    nights: 3,
    source: 'VOYARO',
    payment: 'deposit paid',
    discount: { direvodiz: 15 },
    cancelledDaysAgo: 161,
  },
]

/** Two nights in one office after the other: more open bookings than one list may ask for. */
export const businessTrips: StayPlan[] = Array.from({ length: 100 }, (_, index) => ({
  day: 180 + index * 3,
  nights: 2,
  city: ['Hamburg', 'Vienna', 'Cologne', 'Zurich', 'Berlin'][index % 5],
  source: index % 3 ? 'ZANTOR' : 'VOYARO',
  guests: [{ adults: 1 }],
}))
