/*
 * Offers flights between the club's airports: the airports to choose from, the price of a trip for
 * each suitable jet, and an inquiry confirmed by mail. Pricing and inquiry share readLegs, which
 * checks the flights and swaps airport ids for airports, and jetsFor, which picks the jets for
 * those legs. Both need a club role, but pricing refuses without one while the inquiry answers
 * with success false.
 */
import { type InputOf } from '../inputOf'
import { type Answers } from '../joinAnswers'
import { refusal } from '../refusal'
import { type Request } from '../request'
import { clubAirports, flightMinutes, jetsFor, type Leg, priceTrip } from '../world/clubFlights'
import { dayOfIsoDate } from '../world/days'
import { findCountry } from '../world/places/countries'
import { countryAnswer } from './app'

type FlightInput = InputOf<'AurelisFlightInput'>
type AnyId = InputOf<'AnyId'>

interface Inquiry {
  userInquiryData: { planeType: string; userLastName: string; userEmail: string }
  flights: FlightInput[]
}

export const clubFlightAnswers = {
  aurelisFlightInputData(_: unknown, request: Request) {
    // Names are sorted by the rules of the request's language. The compare function of a collator
    // is bound to it, so it can be used on its own.
    const { compare } = new Intl.Collator(request.language)
    const byName = (one: { name: string }, other: { name: string }) => compare(one.name, other.name)
    const countries = [...new Set(clubAirports.map(({ city }) => city.land.iso2))]
      .map((iso2) => countryAnswer(findCountry(iso2), request))
      .sort(byName)
      .map((country) => ({
        country,
        airports: clubAirports.filter(({ city }) => city.land.iso2 === country.iso2).sort(byName),
      }))
    return { countries }
  },

  aurelisFlightPrice({ flights }: { flights: FlightInput[] }, request: Request) {
    // The role is settled first, so someone without a session or a club role is refused before the
    // flights are looked at.
    const role = roleOf(request)
    const legs = readLegs(flights, request)
    const { pricing } = request
    return {
      aurelisMembership: role,
      totalPrice: jetsFor(legs).map((jet) => ({
        price: pricing.price(pricing.exchange(priceTrip(legs, jet, role))),
        planeType: jet.type,
        planeName: jet.name,
        maxPassengers: jet.seats,
      })),
      flightInfo: legs.flatMap((leg) =>
        jetsFor(legs).map((jet) => ({
          planeType: jet.type,
          flightMinutes: flightMinutes(leg, jet),
        })),
      ),
    }
  },

  auth: {
    aurelisFlightInquiry({ userInquiryData: asker, flights }: Inquiry, request) {
      // Faulty flights throw here, unlike the failures below, which are answered with success
      // false.
      const legs = readLegs(flights, request)
      // The plane type must be among the jets that suit these legs; one that exists but does not
      // fit the trip finds nothing.
      const jet = jetsFor(legs).find(({ type }) => type === asker.planeType)
      if (!jet || !request.user.clubRole || asker.userLastName === 'outage')
        return { success: false }
      // Two legs read like ZRH-NCE, NCE-LIS in the subject of the mail.
      const route = legs.map(({ from, to }) => `${from.iataCode}-${to.iataCode}`).join(', ')
      request.world.sendMail({
        to: asker.userEmail.trim(),
        subject: `Your inquiry for the ${jet.name}: ${route}`,
        link: request.appAddress,
      })
      return { success: true }
    },
  },
} satisfies Answers

function roleOf({ user }: Request) {
  if (!user) throw refusal('NOT_AUTHORIZED', 'This needs a valid session.')
  if (!user.clubRole) throw refusal('BAD_USER_INPUT', 'Only members of the club fly with it.')
  return user.clubRole
}

/**
 * Keeps the order of the flights, so each leg stands at the index of its flight. One bad flight
 * refuses the whole trip.
 */
function readLegs(flights: FlightInput[], { world }: Request): Leg[] {
  if (flights.length === 0) throw refusal('BAD_USER_INPUT', 'A trip needs a flight.')
  return flights.map((flight, index) => {
    const former = flights[index - 1]
    // Far in the west it is still yesterday.
    const earliest = former ? dayOfIsoDate(former.date) : world.today - 1
    // With today as day 100, the first flight may be on day 99 or later; if it is on day 103, the
    // next may share that day but not precede it. The comparison is negated so that a day that is
    // not a number is refused too. Each flightIndex must match its position, counted from 0.
    if (flight.flightIndex !== index || !(dayOfIsoDate(flight.date) >= earliest)) {
      throw refusal('BAD_USER_INPUT', 'Flights lie in the future, one after the other.')
    }
    // Both ends are allowed: no meals at all, or one for each passenger.
    if (flight.cateringCount < 0 || flight.cateringCount > flight.passengers) {
      throw refusal('BAD_USER_INPUT', 'Catering is for the passengers.')
    }
    return {
      from: findAirport(flight.departureAirportId, flight.departureCountryId),
      to: findAirport(flight.arrivalAirportId, flight.arrivalCountryId),
      passengers: flight.passengers,
      meals: flight.cateringCount,
      hasAttendant: flight.flightAttendent,
    }
  })
}

function findAirport(id: AnyId, countryId: AnyId) {
  const airport = clubAirports.find((each) => each.id === id)
  // The airport must also lie in the country sent with it. A mismatch is refused just like an
  // unknown id.
  if (airport && findCountry(airport.city.land.iso2).id === countryId) return airport
  throw refusal('BAD_USER_INPUT', `There is no airport ${id} in the country ${countryId}.`)
}
