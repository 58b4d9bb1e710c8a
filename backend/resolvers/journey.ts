/*
 * Turns a booked journey into answers: journeyAnswer with all its legs, rides and passengers, and
 * destinationAnswer in the shape of a house, for places that show both. A journey consists of legs
 * and a leg of rides, and the answers are nested in the same way. Each time is given together with
 * the station where it falls.
 */
import { type Request } from '../request'
import {
  arrivalOf,
  departureOf,
  earnedWithTransport,
  endOf,
  isRoundTrip,
  type Journey,
  type Leg,
  type Ride,
  startOf,
  timeAtStation,
} from '../world/bookings/journeys'
import { type Party } from '../world/bookings/travelParty'
import { type User } from '../world/users'
import { cashbackInfoAnswer, sizedForList } from './property'

export function journeyAnswer(
  journey: Journey,
  party: Party,
  { email, phone }: User,
  request: Request,
) {
  // Adults come first, and the first passenger alone gets the email and phone of the user;
  // spreading false adds nothing to the others. A man or boy is MR, anyone else with an age is MS,
  // and without one MRS.
  return {
    status: journey.status,
    headerTexts: journey.legs.map(titleOf),
    isRoundTrip: isRoundTrip(journey.legs),
    images: picturesOf(journey, request),
    legs: journey.legs.map(legAnswer),
    passengers: [...party.adults, ...party.children].map((person, index) => ({
      title: person.gender === 'MALE' ? 'MR' : 'age' in person ? 'MS' : 'MRS',
      firstName: person.firstName,
      lastName: person.lastName,
      ...(index === 0 && { email, telephone: phone }),
    })),
  }
}

/** A journey has no house; its place and name stand where a house has its own. */
export function destinationAnswer(journey: Journey, bookingNumber: string, request: Request) {
  // The destination is where the first leg ends. On a round trip the last leg ends at home again:
  // Vienna – Oslo and Oslo – Vienna lead to Oslo.
  const [outbound] = journey.legs
  const { city } = endOf(outbound!)
  return {
    address: {
      city: city.name,
      country: request.countryName(city.land.iso2),
      location: { latitude: city.latitude, longitude: city.longitude },
    },
    genericPropertyId: `QW:${bookingNumber}`,
    aurelis: false,
    images: picturesOf(journey, request),
    name: titleOf(outbound!),
    propertyType: 'VOYARO',
    cashbackInfo: cashbackInfoAnswer(earnedWithTransport),
  }
}

function titleOf(leg: Leg) {
  return `${startOf(leg).city.name} – ${endOf(leg).city.name}`
}

/** The engine has pictures of planes and trains only. */
function picturesOf({ legs }: Journey, request: Request) {
  // Collects the transports of all legs. Out by plane and back by train makes two, and a mixed
  // journey gets no picture, as neither would fit the whole.
  const transports = new Set(legs.flatMap((leg) => leg.rides).map((ride) => ride.transport))
  const [transport] = transports
  return transports.size === 1 && (transport === 'PLANE' || transport === 'TRAIN')
    ? [request.pictureAt(sizedForList(`travel/${transport.toLowerCase()}.webp`))]
    : []
}

function legAnswer(leg: Leg) {
  // A leg needs at least one ride. With a change on the way, the leg ends when its last ride
  // arrives, while the stop between shows only in the segments.
  const lastRide = leg.rides.at(-1)!
  return {
    baggage: leg.baggage,
    departureAirport: startOf(leg).code,
    arrivalAirport: endOf(leg).code,
    startDate: timeAtStation(departureOf(leg), startOf(leg)),
    endDate: timeAtStation(arrivalOf(lastRide), endOf(leg)),
    segments: leg.rides.map(rideAnswer),
  }
}

/**
 * Departure and arrival belong to different stations, which can lie in different time zones. The
 * duration is therefore taken from the ride and not from the two times.
 */
function rideAnswer(ride: Ride) {
  return {
    pnr: ride.reference,
    cabinClass: ride.cabinClass,
    departureAirport: ride.from.code,
    departureAirportName: ride.from.name,
    arrivalAirport: ride.to.code,
    arrivalAirportName: ride.to.name,
    startDate: timeAtStation(ride.departure, ride.from),
    endDate: timeAtStation(arrivalOf(ride), ride.to),
    flightNumber: ride.number,
    flightNumberLong: `${ride.carrier} ${ride.number}`,
    durationInMinutes: ride.minutes,
    transportType: ride.transport,
  }
}
