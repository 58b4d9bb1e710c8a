import { GraphqlSuggestions } from '#/search/suggestions/GraphqlSuggestions'
import { GraphqlSuggestionsPlaceDetail } from '#/search/suggestions/GraphqlSuggestionsPlaceDetail'
import { type ResultOf } from '#/api/graphql'
import { createNameSearch } from '../nameSearch'
import { createBackend } from '../schema'
import { dealsOf } from '../world/hotels/deals'
import { hotels, hotelsIn } from '../world/hotels/hotels'
import { findCity } from '../world/places/cities'
import { places } from '../world/places/places'

const backend = createBackend()
const sessionId = '0b0e4c52-7a53-4f0e-9d0c-3f1f6f3a9c11'

const ask = (variables: object, locale = 'en-US') =>
  backend.execute({
    query: GraphqlSuggestions,
    variables: { term: '', sessionId, countPerCategory: 3, ...variables },
    headers: { 'x-api-locale': locale },
  })

async function suggest(...question: Parameters<typeof ask>) {
  const { data, errors } = await ask(...question)
  expect(errors).toBeUndefined()
  return (data as ResultOf<typeof GraphqlSuggestions>).autocompleteSuggestionsV2
}

const askDetail = (placeId: string) =>
  backend.execute({ query: GraphqlSuggestionsPlaceDetail, variables: { placeId, sessionId } })

test.each([
  ['  VIENNA ', 'Vienna'],
  ['wien', 'Vienna'],
  ['munchen', 'Munich'],
  ['Рим', 'Rome'],
  ['kobenhavn', 'Copenhagen'],
  ['paulo sao', 'São Paulo'],
  ['celona', 'Barcelona'],
  ['salzburg austria', 'Salzburg'],
])('"%s" finds %s', async (term, name) => {
  const { cities } = await suggest({ term })
  expect(cities[0]).toMatchObject({ text: name, id: String(findCity(name).id) })
})

test('a whole name comes before a beginning, a city before a similar word, the middle of a word last', () => {
  const search = createNameSearch(
    [
      ['Jerome', 'Paris'],
      ['Hotel Romeo', 'Venice'],
      ['Astoria', 'Rome'],
      ['Astoria', 'Oslo'],
      ['Old Rome Inn', 'Milan'],
      ['Rome Palace', 'Milan'],
      ['Rome', 'Milan'],
    ].map(([name, city]) => ({ thing: name, names: [name!], within: [city!] })),
  )
  expect(search('rome')).toEqual([
    'Rome',
    'Rome Palace',
    'Old Rome Inn',
    'Astoria',
    'Hotel Romeo',
    'Jerome',
  ])
})

test('a hotel is found by its city and its name, but not in another city', async () => {
  const { id, name } = hotelsIn(findCity('Vienna'))[0]!
  const found = await suggest({ term: `wien ${name}` }, 'de-DE')
  expect(found.hotels[0]).toMatchObject({ id, text: name, subtext: 'Vienna, Österreich' })
  expect((await suggest({ term: `${name} oslo` })).hotels).toEqual([])
})

test.each(['', ' ', '.*', 'xyzzy'])('"%s" finds nothing', async (term) => {
  expect(await suggest({ term })).toEqual({ hotels: [], cities: [], googleSuggestions: [] })
})

test.each([1, 3, 50])('each category holds at most the %i that are asked for', async (count) => {
  const found = await suggest({ term: 'a', countPerCategory: count })
  expect(Object.values(found).map(({ length }) => length)).toEqual([count, count, count])
})

test('a deal leaves only its hotels, and the cities and places that have one', async () => {
  const inDeal = hotels().filter((hotel) => dealsOf(hotel).some(({ deal }) => deal.id === 72))
  const found = await suggest({ term: 'rome', countPerCategory: 100, dealId: 72 })
  expect(found.hotels).toHaveLength(100)
  expect(inDeal.map(({ id }) => id)).toEqual(
    expect.arrayContaining(found.hotels.map(({ id }) => id)),
  )
  expect(found.cities).toMatchObject([{ text: 'Rome' }])

  const { city } = hotels().find(({ city }) => !inDeal.some((hotel) => hotel.city === city))!
  const { cities, googleSuggestions } = await suggest({ term: city.name, dealId: 72 })
  expect([...cities, ...googleSuggestions]).toEqual([])
})

test.each([
  ['fco', 'GOOGLE_AIRPORT', { coordinates: { lat: 41.8003, lng: 12.2389 } }],
  ['krakow glowny', 'GOOGLE_TRAIN_STATION', { __typename: 'AutocompleteDetailPoi' }],
  ['karntner strasse', 'GOOGLE_STREET', { __typename: 'AutocompleteDetailViewport' }],
  ['wien', 'GOOGLE_CITY', { __typename: 'AutocompleteDetailViewport' }],
  [
    'toskana',
    'REGION',
    { northeast: { lat: 44.4, lng: 12.3 }, southwest: { lat: 42.4, lng: 9.7 } },
  ],
  ['österreich', 'GOOGLE_COUNTRY', { countryCode: 'AT' }],
  ['atlantis', 'GOOGLE_LANDMARK', null],
])('"%s" leads to a %s and its detail', async (term, type, place) => {
  const [first] = (await suggest({ term }, 'de-DE')).googleSuggestions
  expect(first!.type_).toBe(type)
  expect(first!.multiPolygon !== null).toBe(type === 'REGION')
  expect(await askDetail(first!.id)).toMatchObject({
    data: { autocompleteSuggestionsPlaceDetail: { place } },
  })
})

test('there are hotels in every region', () => {
  expect(places.filter(({ type, cities }) => type === 'REGION' && !cities.length)).toEqual([])
})

test.each([
  ['a session id that is no UUID', () => ask({ sessionId: '1' })],
  ['no suggestions', () => ask({ countPerCategory: 0 })],
  ['too many', () => ask({ countPerCategory: 101 })],
  ['an unknown deal', () => ask({ dealId: 0 })],
  ['an unknown place', () => askDetail('801')],
])('asking with %s is refused', async (_, send) => {
  expect((await send()).errors).toMatchObject([{ extensions: { code: 'BAD_USER_INPUT' } }])
})
