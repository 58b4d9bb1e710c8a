/*
 * Works out the rates at which a house sells its rooms, and the cancellation terms that belong to
 * a rate. A club property gets one rate for each role in clubRoles. A hotel gets a few plans,
 * drawn from a generator seeded with its id, which ratesOf then turns into names, shares and meal
 * prices. The results carry no id, so the caller has to add one before they count as a Rate.
 */
import { type CancellationTerms } from '../bookings/booking'
import { type Day } from '../days'
import { clubRateOf, type ClubProperty, type ClubRole } from '../hotels/club'
import { type Hotel } from '../hotels/hotels'
import { createRandom } from '../random'

/** The terms on which a room is sold. */
export interface Rate {
  id: number
  name: string
  mealType: MealType
  refund: 'full' | 'part' | 'none'
  /** What is paid of the room's price. */
  share: number
  /** In euro cents, for one adult and one night. */
  mealPrice: number
  /** The members of the club that it is for. */
  role?: ClubRole
}

/** The supplier writes RO where the own inventory and the search write SC. */
type MealType = keyof typeof meals

/**
 * The number in breakfasts is the weight of a meal plan, which ratesOf multiplies by the hotel's
 * price for one breakfast. HB weighs 3, so its dinner costs as much as two breakfasts.
 */
export const meals = {
  SC: { name: 'Room only', inWords: 'Without meals.', breakfasts: 0 },
  RO: { name: 'Room only', inWords: 'Without meals.', breakfasts: 0 },
  BB: { name: 'Breakfast included', inWords: 'Breakfast every morning.', breakfasts: 1 },
  HB: { name: 'Half board', inWords: 'Breakfast and dinner every day.', breakfasts: 3 },
  FB: { name: 'Full board', inWords: 'Breakfast, lunch and dinner every day.', breakfasts: 4 },
  AI: { name: 'All inclusive', inWords: 'All meals, snacks and drinks.', breakfasts: 6 },
}

export function ratesOf(house: Hotel | ClubProperty): Omit<Rate, 'id'>[] {
  if ('kind' in house) {
    return clubRoles.map((role) => ({
      ...clubRateOf(role),
      mealType: 'SC',
      refund: 'full',
      mealPrice: 0,
      role,
    }))
  }
  // Rounded to whole euros before it becomes cents: 4 stars at a priceLevel of 1 give 14 euros, so
  // 1400, and half board then costs 4200.
  const breakfast = Math.round((2 + house.stars * 3) * house.city.land.priceLevel) * 100
  return plansOf(house).map(([mealType, refund]) => ({
    name: meals[mealType].name + (refund === 'none' ? ', non-refundable' : ''),
    mealType,
    refund,
    share: { full: 1, part: 0.95, none: 0.9 }[refund],
    mealPrice: meals[mealType].breakfasts * breakfast,
  }))
}

export function cancellationOf({ refund, role }: Rate, arrival: Day): CancellationTerms {
  // Has to come before the check of refund: club rates are 'full' as well and would otherwise get
  // the one-day terms.
  if (role) return { freeUntil: arrival - 7, fee: { amount: 500_00 } }
  if (refund === 'full') return { freeUntil: arrival - 1, fee: { percent: 80 } }
  return { fee: { percent: refund === 'part' ? 30 : 100 } }
}

const clubRoles: ClubRole[] = [
  'QO2_RISING_STAR',
  'QO2_VIP',
  'QO_EXECUTIVE',
  'QO_RISING_STAR',
  'QO_VIP',
]

type Plan = [MealType, Rate['refund']]

function plansOf({ id, source, stars, city }: Hotel): Plan[] {
  // All draws below follow from this seed in turn, so adding, dropping or moving one changes the
  // rates of existing hotels.
  const random = createRandom(`${id} rates`)
  const some = (share: number, ...plans: Plan[]) => (random.chance(share) ? plans : [])
  const board: MealType = city.sea && stars >= 4 ? 'AI' : random.pick(['HB', 'HB', 'HB', 'FB'])
  if (source === 'VOYARO') {
    return [
      ['SC', random.pick(['none', 'none', 'full'])],
      ['BB', 'full'],
      ...some(stars >= 4 ? 0.5 : 0, [board, 'full']),
    ]
  }
  if (random.chance(0.15))
    return [
      ['RO', 'none'],
      ['BB', 'none'],
    ]
  return [
    ['RO', 'none'],
    ...some(0.6, ['RO', 'full']),
    ...some(0.5, ['BB', 'none']),
    ['BB', 'full'],
    ...some(stars >= 3 ? 0.7 : 0, [board, 'part']),
  ]
}
