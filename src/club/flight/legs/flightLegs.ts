import { getToday } from '#/ui/calendar/days'
import { type AurelisAirportChoice } from './airports'

export type AurelisTripType = 'roundTrip' | 'multiCity'

/** Days are "YYYY-MM-DD". A flag is false from the check that found its row wanting until it is edited. */
export interface AurelisFlightLeg {
  /** Never chosen: it is the home airport, or where the leg before ends. */
  departureAirport?: AurelisAirportChoice
  arrivalAirport?: AurelisAirportChoice
  dateFrom?: string
  /** The day of the return in a round trip, otherwise the same as `dateFrom`. */
  dateTo?: string
  /** "0" to "8", and empty until it is chosen. A jet may fly without passengers. */
  passengers: string
  catering: boolean
  flightAttendant: boolean
  departureAirportValid: boolean
  arrivalAirportValid: boolean
  datesValid: boolean
  passengersValid: boolean
}

export type CompleteLeg = Required<AurelisFlightLeg>

type Legs = AurelisFlightLeg[]

export function createFlight(departureAirport?: AurelisAirportChoice): AurelisFlightLeg {
  return {
    departureAirport,
    passengers: '',
    catering: false,
    flightAttendant: false,
    departureAirportValid: true,
    arrivalAirportValid: true,
    datesValid: true,
    passengersValid: true,
  }
}

export function changeLeg(legs: Legs, index: number, change: Partial<AurelisFlightLeg>): Legs {
  return legs.map((leg, each) => (each === index ? { ...leg, ...change } : leg))
}

export function setArrival(legs: Legs, index: number, airport: AurelisAirportChoice): Legs {
  const arrived = changeLeg(legs, index, { arrivalAirport: airport, arrivalAirportValid: true })
  return changeLeg(arrived, index + 1, { departureAirport: airport, departureAirportValid: true })
}

/** Later legs lose a date that would now lie before this one. */
export function setDates(legs: Legs, index: number, dateFrom?: string, dateTo?: string): Legs {
  return legs.map((leg, each) => {
    if (each < index) return leg
    if (each === index) return { ...leg, dateFrom, dateTo, datesValid: true }
    const kept = isBefore(leg.dateFrom, dateFrom) ? undefined : leg.dateFrom
    return { ...leg, dateFrom: kept, dateTo: kept, datesValid: true }
  })
}

export function addFlight(legs: Legs): Legs {
  const last = legs.at(-1)
  return last ? [...legs, createFlight(last.arrivalAirport)] : legs
}

/** The leg before a deleted last one loses its arrival: the trip still has to come home. */
export function deleteFlight(legs: Legs, index: number): Legs {
  const rest = legs.filter((_, each) => each !== index)
  return index === rest.length
    ? changeLeg(rest, index - 1, { arrivalAirport: undefined })
    : changeLeg(rest, index, { departureAirport: rest[index - 1]?.arrivalAirport })
}

/** Dates that run backwards or have passed count as missing. */
export function validateLegs(legs: Legs): Legs {
  return legs.map((leg, index) => ({
    ...leg,
    departureAirportValid: !!leg.departureAirport,
    arrivalAirportValid: !!leg.arrivalAirport,
    datesValid:
      !!leg.dateFrom &&
      leg.dateFrom >= getToday() &&
      !!leg.dateTo &&
      !isBefore(leg.dateTo, leg.dateFrom) &&
      !isBefore(leg.dateFrom, legs[index - 1]?.dateFrom),
    passengersValid: leg.passengers !== '',
  }))
}

/** All that is flown, the return of a round trip included. Nothing while a validated leg is wanting. */
export function completeTrip(tripType: AurelisTripType, legs: Legs): CompleteLeg[] | undefined {
  const flown =
    tripType === 'roundTrip' ? legs.slice(0, 1).flatMap((leg) => [leg, returnOf(leg)]) : legs
  return flown.every(isComplete) ? flown : undefined
}

function returnOf(leg: AurelisFlightLeg): AurelisFlightLeg {
  return {
    ...leg,
    departureAirport: leg.arrivalAirport,
    arrivalAirport: leg.departureAirport,
    dateFrom: leg.dateTo,
  }
}

function isComplete(leg: AurelisFlightLeg): leg is CompleteLeg {
  return (
    leg.departureAirportValid && leg.arrivalAirportValid && leg.datesValid && leg.passengersValid
  )
}

function isBefore(day?: string, other?: string) {
  return !!day && !!other && day < other
}
