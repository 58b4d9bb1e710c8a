/*
 * Invents the people who share a room. The customer leads the first room and gives the family name
 * to everybody in it; the other rooms take a name from the list of friends. First names are
 * shuffled and cut to the planned size, so nobody in a room has the same first name as another of
 * the invented guests. The result depends on the random source alone, which lets a seeded one
 * repeat it.
 */
import { type Random } from '../random'

export interface GuestPlan {
  adults: number
  /**
   * One age for each child; its length is the number of children.
   */
  childAges?: number[]
}

export const family: GuestPlan = { adults: 2, childAges: [4, 9] }

export interface Party {
  adults: Person[]
  children: (Person & { age: number })[]
}

export interface Person {
  firstName: string
  lastName: string
  gender: 'FEMALE' | 'MALE'
}

/** The customer comes first; whoever sleeps in another room is a friend. */
export function gatherParty(
  plan: GuestPlan,
  customer: Person,
  room: number,
  random: Random,
): Party {
  // Takes these three fields only, because the customer may be a whole user whose other data has
  // no place in a party.
  const { firstName, lastName, gender } = customer
  const familyName = room === 0 ? lastName : random.pick(friends)
  const companions = random
    .shuffle(adultNames)
    .map((person) => ({ ...person, lastName: familyName }))
  // The customer stands in front so that the cut to the planned number never drops him, as long as
  // there is one adult.
  const adults = room === 0 ? [{ firstName, lastName, gender }, ...companions] : companions
  return {
    adults: adults.slice(0, plan.adults),
    children: random
      .shuffle(childNames)
      .slice(0, plan.childAges?.length ?? 0)
      .map((person, index) => ({ ...person, lastName: familyName, age: plan.childAges![index]! })),
  }
}

/**
 * Six names limit a party to seven adults in the first room and six in another. A larger plan gets
 * fewer people without an error.
 */
const adultNames: Omit<Person, 'lastName'>[] = [
  { firstName: 'Alma', gender: 'FEMALE' },
  { firstName: 'Bruno', gender: 'MALE' },
  { firstName: 'Elsa', gender: 'FEMALE' },
  { firstName: 'Felix', gender: 'MALE' },
  { firstName: 'Greta', gender: 'FEMALE' },
  { firstName: 'Oskar', gender: 'MALE' },
]

/**
 * Four names, so at most four children in a room.
 */
const childNames: Omit<Person, 'lastName'>[] = [
  { firstName: 'Emma', gender: 'FEMALE' },
  { firstName: 'Leo', gender: 'MALE' },
  { firstName: 'Nora', gender: 'FEMALE' },
  { firstName: 'Paul', gender: 'MALE' },
]

const friends = ['Valmering', 'Torvelin', 'Karlowen']
