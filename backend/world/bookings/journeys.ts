import { type Day, dayOfIsoDate, midnight } from '../days'
import { type City, findCity } from '../places/cities'
import { type Earnings } from '../prices'
import { type Random } from '../random'

type Transport = 'PLANE' | 'TRAIN' | 'BUS' | 'BOAT'

/** Transport that was booked in the booking engine. */
export interface Journey {
  status: 'CONFIRMED' | 'CONFIRMATION_PENDING' | 'CANCELLED'
  legs: Leg[]
}

export interface Leg {
  baggage?: { type: 'KG' | 'PC' | 'SB'; quantity: number }
  rides: Ride[]
}

export interface Ride {
  transport: Transport
  from: Station
  to: Station
  departure: Date
  minutes: number
  /** As in NV 418. */
  number: string
  carrier: string
  cabinClass: 'ECONOMY' | 'BUSINESS'
  /** The engine gives no reference for some rides. */
  reference?: string
}

export interface Station {
  code: string
  name: string
  city: City
}

export const earnedWithTransport: Earnings = { cashback: 0.01, nivoletsPerEuro: 0.01 }

/** The city "home" is the customer's own. */
export interface LegPlan {
  /** Days after the start of the journey. */
  day: number
  from: string
  rides: [transport: Transport, to: string][]
}

export function planJourney(
  plan: { legs: LegPlan[]; isBusiness?: boolean },
  start: Day,
  home: string,
  random: Random,
): Leg[] {
  const cityCalled = (name: string) => findCity(name === 'home' ? home : name)

  return plan.legs.map((leg) => {
    const rides: Ride[] = []
    let from = cityCalled(leg.from)
    let departure = inTheMorning(start + leg.day, from, random)
    for (const [transport, to] of leg.rides) {
      const ride = planRide(transport, from, cityCalled(to), departure, random)
      rides.push({ ...ride, cabinClass: plan.isBusiness ? 'BUSINESS' : 'ECONOMY' })
      from = ride.to.city
      departure = minutesLater(arrivalOf(ride), random.whole(10, 28) * 5)
    }
    return { rides, baggage: rides[0]!.transport === 'PLANE' ? random.pick(allowances) : undefined }
  })
}

/** Between seven and noon by the sun of that city, and never at an odd minute. */
function inTheMorning(day: Day, city: City, random: Random) {
  const minutes = random.whole(84, 144) * 5 - Math.round((city.longitude / 15) * 12) * 5
  return minutesLater(midnight(day), minutes)
}

const allowances: NonNullable<Leg['baggage']>[] = [
  { type: 'KG', quantity: 23 },
  { type: 'PC', quantity: 1 },
  { type: 'SB', quantity: 1 },
]

function planRide(
  transport: Transport,
  from: City,
  to: City,
  departure: Date,
  random: Random,
): Omit<Ride, 'cabinClass'> {
  const { carrier, code, speed, minutesAtStations } = carriers[transport]
  const hours = kilometresBetween(from, to) / speed
  return {
    transport,
    from: stationOf(from, transport),
    to: stationOf(to, transport),
    departure,
    minutes: Math.round((hours * 60 + minutesAtStations) / 5) * 5,
    number: `${code} ${random.whole(100, 989)}`,
    carrier,
    reference: random.chance(0.85) ? inventReference(random) : undefined,
  }
}

export function inventReference(random: Random) {
  return Array.from({ length: 6 }, () => random.pick(charactersOfReferences)).join('')
}

/** Without those that are easily mistaken for another one. */
const charactersOfReferences = [...'ABCDEFGHJKLMNPRSTUVWXYZ23456789']

/** Speeds in kilometres per hour, detours included. */
const carriers = {
  PLANE: { carrier: 'Norvane Air', code: 'NV', speed: 780, minutesAtStations: 40 },
  TRAIN: { carrier: 'Tarvel Rail', code: 'TR', speed: 95, minutesAtStations: 10 },
  BUS: { carrier: 'Dorvel Coach', code: 'DC', speed: 65, minutesAtStations: 15 },
  BOAT: { carrier: 'Merrow Ferries', code: 'MF', speed: 38, minutesAtStations: 20 },
}

export function stationOf(city: City, transport: Transport): Station {
  const code =
    transport === 'PLANE'
      ? city.airport
      : city.name
          .replace(/[^a-z]/gi, '')
          .slice(0, 3)
          .toUpperCase()
  return { code, name: `${city.name} ${stationNames[transport]}`, city }
}

const stationNames = {
  PLANE: 'Airport',
  TRAIN: 'Central Station',
  BUS: 'Bus Terminal',
  BOAT: 'Ferry Port',
}

export const startOf = (leg: Leg): Station => leg.rides[0]!.from
export const endOf = (leg: Leg): Station => leg.rides.at(-1)!.to
export const departureOf = (leg: Leg): Date => leg.rides[0]!.departure

export function isRoundTrip([outbound, back, ...others]: Leg[]): boolean {
  if (!outbound || !back || others.length) return false
  return startOf(outbound).code === endOf(back).code && endOf(outbound).code === startOf(back).code
}

/** By the calendar of the place where the journey begins. */
export function firstDayOf([first]: Leg[]): Day {
  return dayOfIsoDate(timeAtStation(departureOf(first!), startOf(first!)))
}

/** By the calendar of the place where the journey ends. */
export function lastDayOf(legs: Leg[]): Day {
  const lastRide = legs.at(-1)!.rides.at(-1)!
  return dayOfIsoDate(timeAtStation(arrivalOf(lastRide), lastRide.to))
}

export function arrivalOf({ departure, minutes }: Pick<Ride, 'departure' | 'minutes'>): Date {
  return minutesLater(departure, minutes)
}

function minutesLater(moment: Date, minutes: number) {
  return new Date(moment.getTime() + minutes * 60_000)
}

export function kilometresOf(legs: Leg[]): number {
  return legs
    .flatMap((leg) => leg.rides)
    .reduce((sum, { from, to }) => sum + kilometresBetween(from.city, to.city), 0)
}

export function kilometresBetween(from: City, to: City) {
  const radians = (degrees: number) => (degrees * Math.PI) / 180
  const north = radians(to.latitude - from.latitude)
  const east = radians(to.longitude - from.longitude)
  const chord =
    Math.sin(north / 2) ** 2 +
    Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * Math.sin(east / 2) ** 2
  return 2 * 6371 * Math.asin(Math.sqrt(chord))
}

/** What the clock at the station shows then, as in 2025-02-03T10:30:00. Travellers read no other time. */
export function timeAtStation(moment: Date, { city }: Station): string {
  const { timeZone } = city.land
  let clock = clocks.get(timeZone)
  if (!clock) {
    // The Swedish way to write a moment is the one of ISO 8601, but for the T.
    clock = new Intl.DateTimeFormat('sv-SE', { timeZone, dateStyle: 'short', timeStyle: 'medium' })
    clocks.set(timeZone, clock)
  }
  return clock.format(moment).replace(' ', 'T')
}

const clocks = new Map<string, Intl.DateTimeFormat>()
