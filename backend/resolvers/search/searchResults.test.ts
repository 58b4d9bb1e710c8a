/*
 * Searches for bookable hotels and checks filters, ranking, deals and prices. All tests share one
 * backend on which the campaign is running, so a test that switches it off has to switch it on
 * again. The stay is the same throughout, and `search` adds the destination to it. The last test
 * also asks for each hotel's own page and holds both prices against each other.
 */
import { createBackend } from '../../schema'
import { hotels } from '../../world/hotels/hotels'
import { findCity } from '../../world/places/cities'
import { multiPolygonOf, regions } from '../../world/places/regions'

const backend = createBackend({ today: new Date(2030, 0, 10), campaignIsActive: true })
const stay = {
  arrival: '2030-02-01',
  departure: '2030-02-04',
  rooms: [{ adultsCount: 2, childrenAges: [5] }],
}
const headers = { 'x-api-currency': 'CHF' }

interface Result {
  defaultOrder: number
  cheapestRates: { mealType: string; pricePerStay: object; dealPricePerStay: object | null }[]
  property: { id: string; address: { city: string }; dealTypes: { type: string }[] }
}

async function search(destination: object): Promise<Result[]> {
  const query = `query ($input: BookingSearchInput!) { searchBookableProperties(input: $input) { pricedProperties {
    defaultOrder
    cheapestRates {
      mealType
      pricePerStay { priceDisplay priceBeforeDiscountDisplay }
      dealPricePerStay { priceDisplay }
    }
    property { id address { city } dealTypes { type } }
  } } }`
  const answer = await backend.execute({
    query,
    variables: { input: { ...stay, ...destination } },
    headers,
  })
  expect(answer.errors).toBeUndefined()
  // The detour through JSON leaves plain objects, which compare easily.
  return JSON.parse(JSON.stringify(answer)).data.searchBookableProperties.pricedProperties
}

const vienna = { cityIds: [findCity('Vienna').id] }
/**
 * Written out as text by `multiPolygonOf` below, so that row also checks that the search can read
 * what the regions code writes.
 */
const tuscany = regions.find(({ names }) => names[0] === 'Tuscany')!

// Rows with several filters show that they narrow each other: Vienna together with CH leaves
// nothing.
test.each([
  [vienna, ['Vienna']],
  [{ countryCode: 'CH' }, ['Basel', 'Zurich']],
  [{ geo: { lat: 47.3, long: 15.4, distance: 50 } }, ['Graz']],
  [
    { viewport: { northeast: { lat: 54, lng: 14 }, southwest: { lat: 52, lng: 9 } } },
    ['Berlin', 'Hamburg'],
  ],
  [{ multiPolygon: multiPolygonOf(tuscany) }, ['Florence']],
  [{ advancedFilter: { propertyIds: ['QZ:227575', 'QZ:228167'] } }, ['Nice', 'Salzburg']],
  [{ ...vienna, countryCode: 'CH' }, []],
  [{ ...vienna, mealType: 'AI' }, []],
])('%j finds hotels in %j', async (destination, cities) => {
  const found = (await search(destination)).map(({ property }) => property.address.city)
  // Compares distinct city names in sorted order, so neither the number nor the ranking of hotels
  // matters here.
  expect([...new Set(found)].sort()).toEqual(cities)
})

test('a hotel ranks above those around it', async () => {
  const { id } = hotels().at(-1)!
  // The order of the answer is not relied on; a higher `defaultOrder` ranks first.
  const results = (await search({ includePropertyId: id })).sort(
    (one, other) => other.defaultOrder - one.defaultOrder,
  )
  // The hotel itself and its 40 nearest neighbours, so its city must have at least that many.
  expect(results).toHaveLength(41)
  expect(results[0]!.property.id).toBe(id)
})

test('a deal and a meal plan leave the hotels and the rates that have them', async () => {
  const results = await search({ countryCode: 'AT', dealId: 71, mealType: 'SC' })
  // Both sources must be among the results, or one of them would go untested.
  expect(new Set(results.map(({ property }) => property.id.slice(0, 2)))).toEqual(
    new Set(['QZ', 'ZT']),
  )
  for (const { property, cheapestRates } of results) {
    expect(property.dealTypes).toContainEqual({ type: 'PRICE_DEAL' })
    // The code SC is shown by its name, not by its letters.
    for (const { mealType } of cheapestRates) expect(mealType).toBe('Room only')
  }
})

test('a deal has a price, but not during the campaign', async () => {
  const readDealPrices = async () =>
    (await search({ countryCode: 'AT', dealId: 71 }))
      .flatMap(({ cheapestRates }) => cheapestRates)
      .map(({ dealPricePerStay }) => dealPricePerStay)
  // A set with null alone also proves that rates were found, as an empty list would give an empty
  // set.
  expect(new Set(await readDealPrices())).toEqual(new Set([null]))
  backend.switchCampaign(false)
  expect(await readDealPrices()).not.toContain(null)
  // Restores the shared backend for the test that follows.
  backend.switchCampaign(true)
})

test("every price is the one on the hotel's page, and a sold-out hotel has none on either", async () => {
  const cheapest = 'cheapest { price { priceDisplay priceBeforeDiscountDisplay } }'
  const results = await search({ cityIds: [findCity('Cologne').id] })
  // Makes sure that the sold-out case really occurs among the hotels compared below.
  expect(results.some(({ cheapestRates }) => cheapestRates.length === 0)).toBe(true)
  for (const { property, cheapestRates } of results) {
    const path = property.id.startsWith('QZ') ? 'pricedRoomsVoyaro' : 'pricedRoomsZantor'
    const query = `query ($rooms: [RoomInput!]!) { page: searchPropertyAvailabilities(input: {
      propertyId: "${property.id}", arrival: "${stay.arrival}", departure: "${stay.departure}", rooms: $rooms
    }) { data { rooms: ${path} { ${cheapest} } } } }`
    const { data } = JSON.parse(
      JSON.stringify(await backend.execute({ query, variables: { rooms: stay.rooms }, headers })),
    )
    // For a sold-out hotel both sides are undefined: `cheapest` is null there and `cheapestRates`
    // is empty.
    expect(data.page.data.rooms.cheapest?.price).toEqual(cheapestRates[0]?.pricePerStay)
  }
})
