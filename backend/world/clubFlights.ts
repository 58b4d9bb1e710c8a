/*
 * Offers flights by private jet for club members: the airports in reach, the jets that are large
 * enough, the flying time and the price. The list of airports is made once while the module loads.
 * A trip is a list of legs flown with one jet, so jetsFor looks at all legs together, and
 * priceTrip adds up the legs, each with its time from flightMinutes.
 */
import { clubRateOf, type ClubRole } from './hotels/club'
import { cities, type City, findCity } from './places/cities'
import { kilometresPerDegree } from './places/degrees'
import { airports } from './places/spots'

interface ClubAirport {
  id: number
  name: string
  iataCode: string
  city: City
}

export interface Leg {
  from: ClubAirport
  to: ClubAirport
  passengers: number
  meals: number
  hasAttendant: boolean
}

/**
 * Speed is in kilometres per hour. The literal types make Jet exactly one of these entries.
 */
const jets = [
  { type: 'QJC_JET_6_PAX', name: 'Valorian Six', seats: 6, speed: 720, eurosPerHour: 3200 },
  { type: 'QJB_JET_8_PAX', name: 'Valorian Eight', seats: 8, speed: 790, eurosPerHour: 4400 },
  { type: 'QJA_JET_8_PAX', name: 'Corvenna Nine', seats: 8, speed: 860, eurosPerHour: 5900 },
] as const

type Jet = (typeof jets)[number]

/**
 * Kilometres from Graz. It has to stand above clubAirports, which reads it while the module loads.
 */
const reach = 4500
const euros = { landing: 650, meal: 85, attendant: 480 }
const minutesToClimbAndLand = 20

/** Cities that share an airport name it once. */
export const clubAirports: readonly ClubAirport[] = cities
  .filter((city) => city === cities.find(({ airport }) => airport === city.airport))
  .filter((city) => kilometresBetween(findCity('Graz'), city) <= reach)
  .map((city) => ({
    id: city.id,
    name: airports.find(([name]) => name === city.name)?.[1] ?? `${city.name} Airport`,
    iataCode: city.airport,
    city,
  }))

/**
 * One leg with too many passengers rules a jet out for the whole trip. Seven passengers leave the
 * two jets with eight seats, nine leave none.
 */
export const jetsFor = (legs: Leg[]) =>
  jets.filter(({ seats }) => legs.every(({ passengers }) => passengers <= seats))

export function flightMinutes({ from, to }: Leg, jet: Jet) {
  return (
    minutesToClimbAndLand + Math.round((kilometresBetween(from.city, to.city) / jet.speed) * 60)
  )
}

/** In euro cents. The member's rate lowers the time in the air, which is rounded to ten euros. */
export function priceTrip(legs: Leg[], jet: Jet, role: ClubRole) {
  // A leg of 480 km in the jet with 6 seats takes 20 + 40 minutes, which is 3200 euros. A share of
  // 0.9 makes it 2880; landing, four meals and an attendant add 650 + 340 + 480, together 4350
  // euros. The member's rate does not touch these extras.
  const priceLeg = (leg: Leg) => {
    const inTheAir = (flightMinutes(leg, jet) / 60) * jet.eurosPerHour * clubRateOf(role).share
    const service = leg.meals * euros.meal + (leg.hasAttendant ? euros.attendant : 0)
    return Math.round(inTheAir / 10) * 10 + euros.landing + service
  }
  // The legs are in whole euros; the factor turns the sum into cents.
  return legs.reduce((sum, leg) => sum + priceLeg(leg), 0) * 100
}

/** Along the great circle. */
function kilometresBetween(one: City, other: City) {
  const { sin, cos, acos, min, PI } = Math
  const radians = PI / 180
  const [first, second] = [one.latitude * radians, other.latitude * radians]
  const apart = (one.longitude - other.longitude) * radians
  // Rounding can lift the sum a little above 1 for a city and itself. Then acos would give NaN,
  // and Graz would fail the test for reach.
  const angle = acos(min(1, sin(first) * sin(second) + cos(first) * cos(second) * cos(apart)))
  return (angle / radians) * kilometresPerDegree
}
