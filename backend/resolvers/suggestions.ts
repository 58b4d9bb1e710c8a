import { type InputOf } from '../inputOf'
import { createNameSearch, type NameSearch } from '../nameSearch'
import { refusal } from '../refusal'
import { type Request } from '../request'
import { deals, dealsOf } from '../world/hotels/deals'
import { type Hotel, hotels } from '../world/hotels/hotels'
import { cities, type City } from '../world/places/cities'
import { namesOf } from '../world/places/cityNames'
import { type Extent, type Place, places } from '../world/places/places'

const mostPerCategory = 100

/** Shows what happens when the suggestions fail. */
const failingTerm = 'outage'

export const suggestionAnswers = {
  autocompleteSuggestionsV2(
    { input }: { input: InputOf<'AutocompleteInputV2'> },
    request: Request,
  ) {
    const { term, sessionId, countPerCategory, dealId } = input
    checkSessionId(sessionId)
    if (countPerCategory < 1 || countPerCategory > mostPerCategory) {
      throw refusal('BAD_USER_INPUT', `countPerCategory must be from 1 to ${mostPerCategory}.`)
    }
    const deal = dealId === undefined ? undefined : membersOfDeal(dealId)
    if (term.trim().toLowerCase() === failingTerm) throw new Error('The suggestions are down.')

    const best = <Thing>(search: NameSearch<Thing>, isOffered: (thing: Thing) => boolean) =>
      search(term).filter(isOffered).slice(0, countPerCategory)
    const { searchCities, searchPlaces } = searchesInLanguageOf(request)
    return {
      hotels: best(searchHotels, (hotel) => !deal || deal.has(hotel)).map((hotel) =>
        hotelSuggestion(hotel, request),
      ),
      cities: best(searchCities, (city) => !deal || deal.has(city)).map((city) =>
        citySuggestion(city, request),
      ),
      googleSuggestions: best(
        searchPlaces,
        (place) => !deal || place.cities.some((city) => deal.has(city)),
      ).map((place) => placeSuggestion(place, request)),
    }
  },

  autocompleteSuggestionsPlaceDetail({ input }: { input: { placeId: string; sessionId: string } }) {
    checkSessionId(input.sessionId)
    const place = places.find(({ id }) => id === input.placeId)
    if (!place) throw refusal('BAD_USER_INPUT', `There is no place "${input.placeId}".`)
    return { place: place.extent && { __typename: typeOf(place.extent), ...place.extent } }
  },
}

function checkSessionId(sessionId: string) {
  if (!/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/i.test(sessionId)) {
    throw refusal('BAD_USER_INPUT', 'sessionId must be a UUID of version 4.')
  }
}

function hotelSuggestion({ id, name, city, latitude, longitude }: Hotel, request: Request) {
  const subtext = `${city.name}, ${request.countryName(city.land.iso2)}`
  return { id, text: name, subtext, type: 'HOTEL', coordinate: { latitude, longitude } }
}

function citySuggestion({ id, name, land, latitude, longitude }: City, request: Request) {
  const subtext = request.countryName(land.iso2)
  return { id: String(id), text: name, subtext, type: 'CITY', coordinate: { latitude, longitude } }
}

/** Where it lies is told only by its detail. */
function placeSuggestion({ id, type, names, city, iso2, multiPolygon }: Place, request: Request) {
  const country = iso2 && request.countryName(iso2)
  const [text, ...within] = [names[0], city?.name, country].filter(Boolean)
  const subtext = within.join(', ') || undefined
  return { id, text, subtext, type, multiPolygon, placeProvider: 'GOOGLE' }
}

function typeOf(extent: Extent) {
  if ('coordinates' in extent) return 'AutocompleteDetailPoi'
  return 'countryCode' in extent ? 'AutocompleteDetailCountry' : 'AutocompleteDetailViewport'
}

const membersByDeal = new Map<number, Set<Hotel | City>>()

/** The hotels that take part, and their cities. */
function membersOfDeal(dealId: unknown) {
  const wanted = deals.find(({ id }) => id === dealId)
  if (!wanted) throw refusal('BAD_USER_INPUT', `There is no deal ${JSON.stringify(dealId)}.`)
  let members = membersByDeal.get(wanted.id)
  if (!members) {
    const inDeal = hotels().filter((hotel) => dealsOf(hotel).some(({ deal }) => deal === wanted))
    members = new Set(inDeal.flatMap((hotel) => [hotel, hotel.city]))
    membersByDeal.set(wanted.id, members)
  }
  return members
}

let hotelSearch: NameSearch<Hotel> | undefined

function searchHotels(term: string) {
  hotelSearch ??= createNameSearch(
    [...hotels()]
      .sort((one, other) => other.stars - one.stars)
      .map((hotel) => ({ thing: hotel, names: [hotel.name], within: namesOf(hotel.city) })),
  )
  return hotelSearch(term)
}

const searchesByLanguage = new Map<string, ReturnType<typeof createSearches>>()

function searchesInLanguageOf(request: Request) {
  const searches = searchesByLanguage.get(request.language) ?? createSearches(request)
  searchesByLanguage.set(request.language, searches)
  return searches
}

const inEnglish = new Intl.DisplayNames('en', { type: 'region' })

/** A country is found by its name in the request's language, and by its English one. */
function createSearches({ countryName }: Request) {
  const namesOfCountry = (iso2?: string) => (iso2 ? [countryName(iso2), inEnglish.of(iso2)!] : [])
  return {
    searchCities: createNameSearch(
      cities.map((city) => ({
        thing: city,
        names: namesOf(city),
        within: namesOfCountry(city.land.iso2),
      })),
    ),
    searchPlaces: createNameSearch(
      places.map((place) => ({
        thing: place,
        names: place.names.length ? place.names : namesOfCountry(place.iso2),
        within: [...(place.city ? namesOf(place.city) : []), ...namesOfCountry(place.iso2)],
      })),
    ),
  }
}
