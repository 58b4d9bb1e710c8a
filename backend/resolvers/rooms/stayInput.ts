/*
 * Turns the texts and numbers of a request into the stays, parties and days that the pricing code
 * works with. Whatever breaks a rule is thrown as `BAD_USER_INPUT`, so callers need not check
 * again.
 */
import { refusal } from '../../refusal'
import { type Day, dayOfIsoDate, isoDate } from '../../world/days'
import { type Guests, type Stay } from '../../world/inventory/priceStay'

export interface RoomInput {
  adultsCount: number
  childrenAges: number[]
}

const mostNights = 365

export function readStay(input: { arrival: string; departure: string }): Stay {
  const stay = { arrival: readDay(input.arrival), departure: readDay(input.departure) }
  const nights = stay.departure - stay.arrival
  // Leaving on the day of arrival makes 0 nights and is refused, as is a departure before it.
  if (nights < 1 || nights > mostNights)
    throw refusal('BAD_USER_INPUT', `A stay has 1 to ${mostNights} nights.`)
  return stay
}

export function readGuests({ adultsCount, childrenAges }: RoomInput): Guests {
  if (adultsCount < 1) throw refusal('BAD_USER_INPUT', 'Each room needs an adult.')
  // Age 0 is allowed, for a baby.
  if (childrenAges.some((age) => age < 0)) throw refusal('BAD_USER_INPUT', 'No age is below 0.')
  return { adults: adultsCount, childAges: childrenAges }
}

export function readDay(text: string): Day {
  const day = dayOfIsoDate(text)
  // Writing the day back must give the same text. That refuses 2030-02-30 whether parsing fails or
  // rolls over into March, and also a day with a time attached.
  if (Number.isInteger(day) && isoDate(day) === text) return day
  throw refusal('BAD_USER_INPUT', `"${text}" is no day such as 2030-02-03.`)
}
