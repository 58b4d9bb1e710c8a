/*
 * Runs queries about deals against a backend whose today is fixed at 10 January 2030, so the stay
 * in February that one test searches for lies ahead whenever the tests run. Expected values come
 * mostly from the backend itself: a city's count is held against a search in that city.
 */
import { createBackend } from '../schema'

const backend = createBackend({ today: new Date(2030, 0, 10) })

/**
 * The round trip through JSON leaves plain data for the matchers.
 */
async function ask(query: string, headers = {}) {
  return JSON.parse(JSON.stringify(await backend.execute({ query, headers })))
}

test.each([
  ['a visitor', {}, ['PRICE_DEAL']],
  ['a user', { authorization: 'Bearer session-of-anna' }, ['PRICE_DEAL', 'BENEFIT_DEAL']],
])('the deals of %s show hotels that take part', async (_, headers, types) => {
  const { data } = await ask(
    '{ deals: dealsRecommendedProperties { type properties { property { dealTypes { type } } } } }',
    headers,
  )
  // On arrays toMatchObject compares the lengths too, so a BENEFIT_DEAL shown to a visitor fails
  // here.
  expect(data.deals).toMatchObject(types.map((type) => ({ type })))
  for (const { type, properties } of data.deals) {
    expect(properties).toHaveLength(6)
    for (const { property } of properties) expect(property.dealTypes).toContainEqual({ type })
  }
})

test('a city counts the hotels that a search with the deal finds there', async () => {
  const { data } = await ask('{ countryDeals(dealId: 71) { cities { ids propertiesCount } } }')
  for (const { ids, propertiesCount } of data.countryDeals[0].cities) {
    const found = await ask(`{ searchBookableProperties(input: {
      dealId: 71, cityIds: [${ids}], arrival: "2030-02-01", departure: "2030-02-02",
      rooms: [{ adultsCount: 2, childrenAges: [] }]
    }) { pricedProperties { defaultOrder } } }`)
    expect(found.data.searchBookableProperties.pricedProperties).toHaveLength(propertiesCount)
  }
})

test('an unknown deal is refused', async () => {
  const { errors } = await ask('{ countryDeals(dealId: 1) { cities { name } } }')
  expect(errors).toMatchObject([{ message: 'There is no deal 1.' }])
})
