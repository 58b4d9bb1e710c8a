/*
 * Holds the fixed plans from which one customer's stays, inquiries and journeys can be made, as
 * plain data without any logic but the loop behind endlessTour. Days count from today, so the
 * plans move along with the calendar and a negative day lies in the past. The three lists are tied
 * together by their numbers alone: a journey fits a stay because its day and its legs add up to
 * the stay's arrival or departure. Whoever moves a stay has to move the matching journey by hand.
 */
import { type LegPlan } from './journeys'

/**
 * What a customer who travels often has booked, in days from today: every state of a booking is
 * there, and the journeys lead to the hotels. A plan's place in its list is part of its booking
 * number, so new plans go to the end.
 */

export interface StayPlan {
  /**
   * The day of arrival, with 0 for today. The stay in Prague has -1 and 3 nights, so it is under
   * way and ends on day 2.
   */
  day: number
  /**
   * Departure is day + nights: Rome begins on 14 and lasts 5, which is why the journey home from
   * Rome has day 19.
   */
  nights: number
  /** Any city when there is none. */
  city?: string
  /**
   * In stayPlans a refund is given only with ZANTOR and a payment only with VOYARO.
   */
  source: 'VOYARO' | 'ZANTOR'
  /** One for each room. */
  guests?: GuestPlan[]
  /**
   * The same three words as in a Rate. plansOf makes no 'part' rate for a VOYARO hotel, so that
   * pair would name a rate that no such hotel has.
   */
  refund?: 'full' | 'part' | 'none'
  payment?: PaymentState
  discount?: DiscountPlan
  /**
   * Kept apart from discount, and a plan can have both: Paris has 10 here and 30 in
   * evouchersOfMarketer.
   */
  campaignDiscountPercent?: number
  hasComments?: boolean
  isForSomebodyElse?: boolean
  hasInvoice?: boolean
  /**
   * Counted back from today, not from the arrival. A stay on day -25 that was cancelled 26 days
   * ago was given up one day before it began, so for a past stay this should be larger than the
   * days since arrival.
   */
  cancelledDaysAgo?: number
}

/**
 * Stands for one room in a StayPlan but for the whole party in a JourneyPlan. Heraklion lists the
 * family and a single adult, which makes two rooms.
 */
export interface GuestPlan {
  adults: number
  childAges?: number[]
}

/**
 * Shared by stays and inquiries, so a new state has to make sense for both.
 */
export type PaymentState = 'open' | 'deposit paid' | 'fully paid'

/** Each in percent of the price. */
export interface DiscountPlan {
  /**
   * This and the next four keys are spelled as in balanceNames, though here they hold percentages
   * and not balances. They add up within a plan: Budapest has 25 in nivolets and 10 in voucher,
   * together 35 percent.
   */
  nivolets?: number
  direvodiz?: number
  evouchers?: number
  evouchersOfMarketer?: number
  cashback?: number
  voucher?: number
  client?: 'AURELIS' | 'VOYARO'
}

/**
 * One object that several stays and journeys refer to. Changing it in place, or changing its ages,
 * alters all of them at once.
 */
const family: GuestPlan = { adults: 2, childAges: [4, 9] }

/**
 * Ordered by group and not by date: first the stay under way and the coming ones, then the past
 * ones, then the cancelled ones. Sorting the list by day would change the places of the plans and
 * with them the booking numbers.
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
  { day: 95, nights: 1, city: 'Helsinki', source: 'ZANTOR' },
  { day: 96, nights: 2, city: 'Stockholm', source: 'VOYARO', campaignDiscountPercent: 15 },
  { day: 106, nights: 4, city: 'Palermo', source: 'ZANTOR', guests: [family], refund: 'part' },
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

export interface InquiryPlan {
  day: number
  nights: number
  /**
   * The property is found by name and not by id, so the spelling here has to match the name that
   * it is looked up against.
   */
  property: string
  status: InquiryStatus
  /**
   * Also counted back from today. The stay at Villa Thalissa on day -60 was asked for 120 days
   * ago, so 60 days before its arrival.
   */
  askedDaysAgo: number
  payment?: PaymentState
  hasAnswer?: boolean
  /**
   * Goes with a confirmed stay as well as with USER_CANCELED: the one on day -110 keeps the status
   * CONFIRMED and was cancelled 113 days ago, three days before arrival. The plans with
   * HOTEL_CANCELLED have no such day.
   */
  cancelledDaysAgo?: number
}

/**
 * The values are compared as exact text, and the two cancelled ones are spelled differently, with
 * LL for the hotel and a single L for the user.
 */
export type InquiryStatus =
  | 'WAITING_FOR_HOTEL'
  | 'WAITING_FOR_USER'
  | 'CONFIRMED'
  | 'REJECTED'
  | 'HOTEL_CANCELLED'
  | 'USER_CANCELED'

export const inquiryPlans: InquiryPlan[] = [
  { day: 12, nights: 2, property: 'Villa Carnowen', status: 'CONFIRMED', askedDaysAgo: 1 },
  {
    day: 53,
    nights: 6,
    property: 'Merivelle',
    status: 'CONFIRMED',
    askedDaysAgo: 30,
    payment: 'fully paid',
  },
  {
    day: 84,
    nights: 7,
    property: 'Villa Serravento',
    status: 'CONFIRMED',
    askedDaysAgo: 20,
    payment: 'deposit paid',
    hasAnswer: true,
  },
  {
    day: 130,
    nights: 7,
    property: 'Villa Thalissa',
    status: 'WAITING_FOR_HOTEL',
    askedDaysAgo: 0,
  },
  {
    day: 140,
    nights: 7,
    property: 'Villa Carnowen',
    status: 'WAITING_FOR_USER',
    askedDaysAgo: 1,
    hasAnswer: true,
  },
  { day: 150, nights: 5, property: 'Orlenna', status: 'CONFIRMED', askedDaysAgo: 2 },
  { day: 160, nights: 7, property: 'Villa Ondarelle', status: 'REJECTED', askedDaysAgo: 9 },
  {
    day: 170,
    nights: 4,
    property: 'Villa Carnowen',
    status: 'HOTEL_CANCELLED',
    askedDaysAgo: 6,
    hasAnswer: true,
  },

  {
    day: 175,
    nights: 4,
    property: 'Merivelle',
    status: 'USER_CANCELED',
    askedDaysAgo: 8,
    cancelledDaysAgo: 4,
  },
  {
    day: -60,
    nights: 7,
    property: 'Villa Thalissa',
    status: 'CONFIRMED',
    askedDaysAgo: 120,
    payment: 'fully paid',
  },
  {
    day: -110,
    nights: 5,
    property: 'Villa Carnowen',
    status: 'CONFIRMED',
    askedDaysAgo: 180,
    payment: 'deposit paid',
    cancelledDaysAgo: 113,
  },
  { day: -180, nights: 3, property: 'Orlenna', status: 'HOTEL_CANCELLED', askedDaysAgo: 200 },
]

export interface JourneyPlan {
  /**
   * The first day of the journey, to which the day of each leg is added. In the journey of day 45,
   * leg 2 falls on 47, when the stay in Heraklion begins, and leg 7 on 52, when it ends.
   */
  day: number
  guests?: GuestPlan
  isBusiness?: boolean
  isPending?: boolean
  cancelledDaysAgo?: number
  /** A leg from or to "home" starts or ends in the customer's city. */
  legs: LegPlan[]
}

/**
 * Journeys may lie within one another. The one of day 95 goes to Helsinki and returns on 99, and
 * the one of day 96 takes the boat to Stockholm and is back in Helsinki on 98.
 */
export const journeyPlans: JourneyPlan[] = [
  {
    day: -1,
    legs: [
      { day: 0, from: 'home', rides: [['TRAIN', 'Prague']] },
      { day: 3, from: 'Prague', rides: [['TRAIN', 'home']] },
    ],
  },
  {
    day: 6,
    legs: [
      { day: 0, from: 'home', rides: [['PLANE', 'London']] },
      { day: 3, from: 'London', rides: [['PLANE', 'home']] },
    ],
  },
  {
    day: 14,
    guests: family,
    legs: [
      {
        day: 0,
        from: 'home',
        rides: [
          ['TRAIN', 'Venice'],
          ['TRAIN', 'Rome'],
        ],
      },
    ],
  },
  { day: 19, guests: family, legs: [{ day: 0, from: 'Rome', rides: [['PLANE', 'home']] }] },
  {
    day: 24,
    legs: [
      { day: 0, from: 'home', rides: [['BUS', 'Budapest']] },
      { day: 2, from: 'Budapest', rides: [['BUS', 'home']] },
    ],
  },
  {
    day: 45,
    guests: family,
    legs: [
      { day: 0, from: 'home', rides: [['PLANE', 'Athens']] },
      { day: 2, from: 'Athens', rides: [['BOAT', 'Heraklion']] },
      { day: 7, from: 'Heraklion', rides: [['PLANE', 'home']] },
    ],
  },
  { day: 60, guests: { adults: 1 }, legs: [{ day: 0, from: 'home', rides: [['BUS', 'Paris']] }] },
  { day: 62, guests: { adults: 1 }, legs: [{ day: 0, from: 'Paris', rides: [['TRAIN', 'home']] }] },
  {
    day: 72,
    isBusiness: true,
    isPending: true,
    legs: [
      {
        day: 0,
        from: 'home',
        rides: [
          ['PLANE', 'London'],
          ['PLANE', 'New York'],
        ],
      },
      {
        day: 10,
        from: 'New York',
        rides: [
          ['PLANE', 'London'],
          ['PLANE', 'home'],
        ],
      },
    ],
  },
  {
    day: 95,
    legs: [
      { day: 0, from: 'home', rides: [['PLANE', 'Helsinki']] },
      { day: 4, from: 'Helsinki', rides: [['PLANE', 'home']] },
    ],
  },
  {
    day: 96,
    legs: [
      { day: 0, from: 'Helsinki', rides: [['BOAT', 'Stockholm']] },
      { day: 2, from: 'Stockholm', rides: [['BOAT', 'Helsinki']] },
    ],
  },
  {
    day: 106,
    guests: family,
    legs: [
      { day: 0, from: 'home', rides: [['PLANE', 'Palermo']] },
      { day: 4, from: 'Palermo', rides: [['BOAT', 'Naples']] },
      { day: 6, from: 'Naples', rides: [['TRAIN', 'home']] },
    ],
  },
  {
    day: 120,
    legs: [
      {
        day: 0,
        from: 'home',
        rides: [
          ['TRAIN', 'Vienna'],
          ['PLANE', 'Lisbon'],
        ],
      },
      {
        day: 3,
        from: 'Lisbon',
        rides: [
          ['PLANE', 'Vienna'],
          ['BUS', 'home'],
        ],
      },
    ],
  },

  {
    day: -14,
    legs: [
      { day: 0, from: 'home', rides: [['TRAIN', 'Vienna']] },
      { day: 3, from: 'Vienna', rides: [['TRAIN', 'home']] },
    ],
  },
  { day: -36, guests: family, legs: [{ day: 0, from: 'Dubrovnik', rides: [['BOAT', 'Split']] }] },
  { day: -75, legs: [{ day: 0, from: 'home', rides: [['BUS', 'Ljubljana']] }] },

  {
    day: 65,
    cancelledDaysAgo: 3,
    legs: [
      { day: 0, from: 'home', rides: [['PLANE', 'Amsterdam']] },
      { day: 3, from: 'Amsterdam', rides: [['PLANE', 'home']] },
    ],
  },
  { day: -25, cancelledDaysAgo: 26, legs: [{ day: 0, from: 'home', rides: [['BUS', 'Milan']] }] },
]

/** One night here, one night there: more open bookings than a list may ask for. */
export const endlessTour: StayPlan[] = Array.from({ length: 100 }, (_, index) => ({
  day: 180 + index * 2,
  nights: 1,
  source: index % 3 ? 'ZANTOR' : 'VOYARO',
  guests: [{ adults: 1 }],
}))
