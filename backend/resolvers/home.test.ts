/*
 * Asks for the recommendations of the home page in one query and holds them against the hotels and
 * cities of the world, or against a second answer. Tests that compare two answers pass one backend
 * to both calls, so that nothing but the tested difference lies between them.
 */
import { type Backend, createBackend } from '../schema'
import { type Hotel, hotels, hotelsIn } from '../world/hotels/hotels'
import { cities } from '../world/places/cities'

/**
 * Hotels and cities select the same price fields, which lets the campaign test treat both lists
 * alike.
 */
const price = 'price { value priceDisplay priceBeforeDiscountDisplay campaignDiscountPercent }'
const home = `{
  configuration { campaignIsActive }
  properties: homePageTopRecommendedProperties {
    ${price}
    property {
      id propertyType reviewScore reviewScoreDescription
      address { country }
      images(input: { limit: 1 }) { items { src } }
      dealTypes { type dealPercent dealValue client }
      cashbackInfo { shortText }
      voyaroProperty { id bonusesCount partnership }
    }
  }
  types: homePageTopRecommendedAccommodationTypes { type propertyId pictureUrl }
  luxury: homePageTopRecommendedLuxuryHotels { propertyId }
  cities: homePageTopRecommendedCities { cityId name stars image ${price} }
}`

/**
 * The default is evaluated at each call, so a test that passes no backend gets a fresh one. Errors
 * are checked before the data, because GraphQL can answer with both, leaving null where a field
 * failed.
 */
async function askHome(headers = {}, backend: Backend = createBackend()) {
  const { data, errors } = await backend.execute({ query: home, headers })
  expect(errors).toBeUndefined()
  return JSON.parse(JSON.stringify(data))
}

const hotelWith = (id: string) => hotels().find((hotel) => hotel.id === id)!

test('recommended hotels have a price and a picture, and some have deals', async () => {
  const { properties } = await askHome()
  const deals = new Set()
  for (const { property, price } of properties) {
    expect(price.value).toBeGreaterThan(0)
    expect(property.images.items).toHaveLength(1)
    // A property from another source has undefined here, which GraphQL answers as null.
    expect(property.voyaroProperty !== null).toBe(property.propertyType === 'VOYARO')
    // Only the first deal counts; a hotel without deals adds undefined to the set.
    deals.add(property.dealTypes[0]?.type)
  }
  // Demands all three cases among the recommendations: hotels led by either deal and at least one
  // hotel with none.
  expect(deals).toEqual(new Set(['PRICE_DEAL', 'BENEFIT_DEAL', undefined]))
})

test('speaks the language and the currency of the request', async () => {
  const { properties } = await askHome({ 'x-api-locale': 'de-DE', 'x-api-currency': 'CHF' })
  // The \s also matches the no-break space that German number formats put before the currency.
  expect(properties[0]).toMatchObject({
    property: {
      address: { country: 'Österreich' },
      reviewScoreDescription: expect.stringMatching(/^(Hervorragend|Sehr gut)$/),
    },
    price: { priceDisplay: expect.stringMatching(/^\d+,\d\d\sCHF$/) },
  })
})

test('every type and every city leads to hotels that keep its promise', async () => {
  const answer = await askHome()
  const hotelsPerType: Record<string, number> = {}
  for (const { type, propertyId } of answer.types) {
    // A type comes once for each of its hotels, so counting the entries counts the hotels.
    hotelsPerType[type] = (hotelsPerType[type] ?? 0) + 1
    if (type === 'BEACH_RESORT') expect(hotelWith(propertyId).city.sea).toBeDefined()
    if (type === 'HOSTEL') expect(hotelWith(propertyId).stars).toBeLessThan(3)
  }
  // A type with fewer than ten hotels doesn't fail by itself, but exactly seven types have to
  // reach ten.
  expect(Object.values(hotelsPerType).filter((count) => count >= 10)).toHaveLength(7)
  for (const { propertyId } of answer.luxury) expect(hotelWith(propertyId).stars).toBe(5)

  expect(answer.cities).toHaveLength(16)
  for (const { stars } of answer.cities) expect(stars).toBeGreaterThanOrEqual(4)
})

test("a city's price is what one of its hotels with these stars asks for the proposed night", async () => {
  const headers = { 'x-api-currency': 'CHF' }
  // The dates in the query hang on this day: 10 January and the 14 days of priceOfOneNight make 24
  // January. Changing either one means changing the query too.
  const backend = createBackend({ today: new Date(2030, 0, 10) })
  // Asks for the price the way a search on the hotel's page does, in the field that belongs to its
  // source. A hotel with no free room gives undefined, which equals no price.
  async function askCheapest({ id, source }: Hotel) {
    const query = `{
      page: searchPropertyAvailabilities(input: {
        propertyId: "${id}", arrival: "2030-01-24", departure: "2030-01-25", requestId: ""
        rooms: [{ adultsCount: 2, childrenAges: [] }]
      }) {
        data { rooms: pricedRooms${source === 'VOYARO' ? 'Voyaro' : 'Zantor'} { cheapest { price { value } } } }
      }
    }`
    const { data, errors } = await backend.execute({ query, headers })
    expect(errors).toBeUndefined()
    return JSON.parse(JSON.stringify(data)).page.data.rooms.cheapest?.price.value
  }

  for (const { cityId, stars, price } of (await askHome(headers, backend)).cities) {
    const city = cities.find(({ id }) => id === cityId)!
    // The answer names the stars but not the chosen hotel, so every hotel of the city with these
    // stars is asked and one of them has to match.
    const peers = hotelsIn(city).filter((hotel) => hotel.stars === stars)
    expect(await Promise.all(peers.map(askCheapest))).toContain(price.value)
  }
})

test('the campaign lowers the prices, names the old ones to the cent, and ends', async () => {
  const headers = { 'x-api-currency': 'USD' }
  const backend = createBackend({ campaignIsActive: true })
  // The order matters: the first answer has to be complete before the switch, as both come from
  // the same backend.
  const during = await askHome(headers, backend)
  backend.switchCampaign(false)
  const after = await askHome(headers, backend)

  expect(during.configuration.campaignIsActive).toBe(true)
  expect(after.configuration.campaignIsActive).toBe(false)
  for (const list of ['properties', 'cities']) {
    // Compares by position, so the campaign must not change the order of either list.
    for (const [index, { price: regular }] of after[list].entries()) {
      expect(regular.campaignDiscountPercent).toBe(0)
      // One digit of precision allows a difference below 0.05, enough for rounding to cents: a
      // regular 123.45 gives 104.9325, and 104.93 passes.
      expect(during[list][index].price).toMatchObject({
        value: expect.closeTo(regular.value * 0.85, 1),
        campaignDiscountPercent: 15,
        priceBeforeDiscountDisplay: regular.priceDisplay,
      })
    }
  }
})
