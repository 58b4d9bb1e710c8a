/*
 * Connects the API with the booking engine: it finds places, starts searches and brings sold trips
 * into the user's bookings. A round trip and a trip with several legs are both reduced to a list
 * of legs, checked by the same rules and stored in the world as a search. The client gets an
 * address with the search's key and continues on the engine's pages. After the sale, its reference
 * leads back to the stored search, from which the booking is imported.
 */
import { type Answers } from '../joinAnswers'
import { createNameSearch } from '../nameSearch'
import { type Request } from '../request'
import { dayOfIsoDate } from '../world/days'
import { beginSearch, importSale, type Wish } from '../world/engine/engine'
import { type Place, places } from '../world/engine/places'
import { namesOf } from '../world/places/cityNames'
import { bookingAnswer } from './booking'

export const bookingEngineAnswers = {
  fendral: {
    searchFlightDestinations({ input }: { input: { searchTerm: string } }) {
      // Thrown rather than answered, so the client sees a GraphQL error as it would in a real
      // failure.
      if (input.searchTerm === 'outage') throw new Error('The booking engine does not answer.')
      return { destinations: searchPlaces(input.searchTerm).slice(0, 20).map(placeAnswer) }
    },

    flightRedirectUrl({ input }: { input: TripInput }, request: Request) {
      const { fromCode, toCode, toDate, roundTrip } = input
      // The flag and the return date must agree: a round trip without a date is refused, and so is
      // a date on a one-way trip.
      if (roundTrip !== (toDate !== undefined)) return { success: false }
      // The way back is an ordinary second leg with the places swapped, so the check of the order
      // of days covers it too.
      const back = toDate ? [{ fromCode: toCode, toCode: fromCode, fromDate: toDate }] : []
      return addressAnswer([input, ...back], input, request)
    },

    multiFlightRedirectUrl(
      { input }: { input: PartyInput & { destinations: LegInput[] } },
      request: Request,
    ) {
      const { destinations } = input
      if (destinations.length < 2 || destinations.length > 8) return { success: false }
      return addressAnswer(destinations, input, request)
    },
  },

  auth: {
    fetchQWFlight({ qwFlightReference }: { qwFlightReference: string }, request) {
      const { world, user } = request
      // The user must match as well as the reference, so another customer's reference finds
      // nothing and the booking stays empty.
      const search = world.engineSearches.find(
        (each) => each.user === user && each.sale?.reference === qwFlightReference,
      )
      const booking = search && importSale(search, world.bookingsOf(user))
      return { booking: booking && bookingAnswer(booking, request) }
    },
  },
} satisfies Answers

interface LegInput {
  fromCode: string
  toCode: string
  fromDate: string
}

interface PartyInput {
  bussinessClass: boolean
  adults: number
  childrenAges: number[]
}

type TripInput = LegInput & PartyInput & { toDate?: string; roundTrip: boolean }

function addressAnswer(legInputs: LegInput[], party: PartyInput, request: Request) {
  const { world, user, pricing } = request
  const legs = readLegs(legInputs, world.today)
  // Everything is checked before the search begins, so a refused request leaves nothing behind in
  // the world. A visitor without a session is refused in the same way.
  if (!user || !legs || !canTravel(party)) return { success: false }

  const travellers = { adults: party.adults, childAges: party.childrenAges }
  const search = beginSearch({ legs, travellers, isBusiness: party.bussinessClass }, user, pricing)
  // Must be stored, because fetchQWFlight later looks for the sale in this list.
  world.engineSearches.push(search)
  return { success: true, url: request.pageAt(`engine/flight/offers?search=${search.key}`) }
}

/** None when a place is unknown, or a day has passed or is out of order. */
function readLegs(inputs: LegInput[], today: number) {
  const legs: Wish['legs'] = []
  for (const { fromCode, toCode, fromDate } of inputs) {
    const [from, to] = [fromCode, toCode].map((code) => places.find((each) => each.code === code))
    const day = dayOfIsoDate(fromDate)
    // The first leg is compared with today, each later one with the leg before it; the same day is
    // allowed. With legs on days 103 and 102, the second fails. A day that is NaN would fail as
    // well, since it compares as false.
    const isInOrder = day >= (legs.at(-1)?.day ?? today)
    if (!from || !to || !isInOrder) return undefined
    legs.push({ from, to, day })
  }
  return legs
}

function canTravel({ adults, childrenAges }: PartyInput) {
  // Ages from 0 to 17 count as children, both ends included, and an empty list passes. Children
  // also take up places: eight adults and one child are allowed, nine adults and one child are
  // not.
  const areChildren = childrenAges.every((age) => age >= 0 && age <= 17)
  return adults >= 1 && adults + childrenAges.length <= 9 && areChildren
}

function placeAnswer(place: Place) {
  return { name: nameOf(place), code: place.code, typeExperimental: place.type }
}

function nameOf({ type, station }: Place) {
  return type === 'AIRPORT' ? `${station.name} (${station.code})` : station.name
}

/**
 * The index is built once, when the module loads. A place is found by its label and its city's
 * names, and an airport also by its bare station code.
 */
const searchPlaces = createNameSearch(
  places.map((place) => ({
    thing: place,
    names: [
      nameOf(place),
      ...namesOf(place.station.city),
      ...(place.type === 'AIRPORT' ? [place.station.code] : []),
    ],
    within: namesOf(place.station.city),
  })),
)
