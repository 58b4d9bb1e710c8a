/*
 * Sample journeys for the bookings of a user, written as plans with relative days instead of
 * dates. A plan's day counts from today and the day of a leg counts from the plan's day. The
 * entries are laid out to meet the hotel stays in stays.ts: the train to Prague leaves on day -1,
 * when the stay there begins, and the leg with day 3 goes back on day 2, when its three nights are
 * over. Whoever moves a journey has to move the stay with it.
 */
import { type LegPlan } from '../journeys'
import { family, type GuestPlan } from '../travelParty'

export interface JourneyPlan {
  /**
   * Negative for a journey that has already begun: -14 left two weeks ago.
   */
  day: number
  /**
   * Two adults when left out. Children pay the same fare as adults, so the family pays four fares.
   */
  guests?: GuestPlan
  isBusiness?: boolean
  /**
   * Has no effect on a cancelled journey, because bookJourney looks at the cancellation first.
   */
  isPending?: boolean
  /**
   * Counted back from today, not from the journey: with day -25, a value of 26 cancels on the day
   * before the start. Zero means today; only a missing value means that nothing was cancelled.
   */
  cancelledDaysAgo?: number
  /**
   * The name 'home' becomes the city of the user. A ride is a pair of transport and destination,
   * and it starts where the ride before it ended.
   */
  legs: LegPlan[]
}

/**
 * The position of a plan goes into its booking number, and the number seeds the random choices. A
 * plan put in between therefore changes the bookings after it, while one added at the end leaves
 * them as they are.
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
