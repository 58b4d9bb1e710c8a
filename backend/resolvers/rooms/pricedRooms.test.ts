/*
 * Asks a fresh or given backend for the priced rooms of a hotel and compares the answer with other
 * places that quote the same stay. Today is fixed, and `ask` supplies a one-night stay for two
 * adults that a test changes only where it matters. Answers come either by the own path or by the
 * supplier path, which `ask` picks from the start of the hotel's id. The tests hold prices, room
 * order, offer parts and the cases without anything to book.
 */
import type { ResultOf } from '#/api/graphql'
import { prepareDecoder } from '#/api/decode/prepareDecoder'
import { PricedRoomsQuery } from '#/rooms/HotelDetailPricedRoomsQuery'
import { CalculatePriceForRoomRate } from '#/rooms/selection/CalculatePriceForRoomRate'
import { type Backend, createBackend } from '../../schema'

/**
 * The month counts from 0, so this is 10 January 2030, and the default stay begins 14 days later.
 */
const today = new Date(2030, 0, 10)
const headers = { 'x-api-currency': 'CHF' }
const stay = { arrival: '2030-01-24', departure: '2030-01-25' }

/**
 * Expects an answer without GraphQL errors, so it suits statuses such as `PROPERTY_NOT_FOUND` but
 * not input that is refused by throwing.
 */
async function ask(id: string, changes = {}, backend: Backend = createBackend({ today })) {
  const rooms = [{ adultsCount: 2, childrenAges: [] }]
  // `changes` comes last and so can replace anything before it, even `isZantor`, which lets a test
  // ask for the path that does not belong to the hotel.
  const variables = { id, ...stay, requestId: '', rooms, isZantor: id.startsWith('ZT'), ...changes }
  const { data, errors } = await backend.execute({ query: PricedRoomsQuery, variables, headers })
  expect(errors).toBeUndefined()
  return prepareDecoder(PricedRoomsQuery)(data as ResultOf<typeof PricedRoomsQuery>)
    .searchPropertyAvailabilities
}

test.each([false, true])(
  "a recommendation costs what its hotel's page asks (campaign: %s)",
  async (campaignIsActive) => {
    // Both queries go to this one backend, so the recommendation and the page share the same day
    // and campaign state.
    const backend = createBackend({ today, campaignIsActive })
    const query = '{ all: homePageTopRecommendedProperties { property { id } price { value } } }'
    const { data } = await backend.execute({ query, headers })

    for (const { property, price } of data!.all as {
      property: { id: string }
      price: { value: number }
    }[]) {
      const { pricedRoomsVoyaro: own, pricedRoomsZantor: supplier } = (
        await ask(property.id, {}, backend)
      ).data!
      // A rate whose `price2Data` is null adds an empty list and so drops out of the comparison.
      const bookable = own
        ? own.rooms.flatMap(({ rates }) => rates.flatMap(({ price2Data }) => price2Data ?? []))
        : supplier!.groupedRoomMealTypeOffers.flatMap((group) =>
            group.roomMealTypeOffers.flatMap(({ offers }) => offers.map((offer) => offer.price)),
          )
      // With nothing bookable `Math.min` gives Infinity, so a recommended hotel that is sold out
      // fails here.
      expect(Math.min(...bookable.map(({ value }) => value))).toBe(price.value)
      expect((own ?? supplier)!.cheapest?.price.value).toBe(price.value)
    }
  },
)

test('the rooms that hold the party come first', async () => {
  const namesFor = async (adultsCount: number) => {
    const rooms = [{ adultsCount, childrenAges: [] }]
    const { pricedRoomsVoyaro } = (await ask('QZ:227575', { rooms })).data!
    return pricedRoomsVoyaro!.rooms.map(({ room }) => room.name)
  }
  // Rooms too small for the party are moved back, not left out: the single room is still listed
  // for two adults, but last.
  expect((await namesFor(1)).slice(0, 2)).toEqual(['Single room', 'Double room'])
  expect((await namesFor(2)).at(0)).toBe('Double room')
  expect((await namesFor(2)).at(-1)).toBe('Single room')
  expect((await namesFor(4)).slice(0, 2)).toEqual(['Family room', 'Single room'])
})

test("a family's cheapest price is that of its room with the children placed in it", async () => {
  const childrenAges = [1, 14]
  const own = (await ask('QZ:227575', { rooms: [{ adultsCount: 2, childrenAges }] })).data!
    .pricedRoomsVoyaro!
  // Takes the first rate of the family room, so the test counts on that rate being the one behind
  // `cheapest`.
  const { roomId, rates } = own.rooms.find(({ room }) => room.name === 'Family room')!
  const input = {
    id: 'QZ:227575',
    ...stay,
    roomId,
    rateId: rates[0]!.rate.id,
    roomRateOptionPrices: [{ priceForPersons: 2, childrenAges }],
  }
  const { data } = await createBackend({ today }).execute({
    query: CalculatePriceForRoomRate,
    variables: { input },
    headers,
  })

  expect(data).toMatchObject({
    calculatePriceForRoomRate: { pricedRoomRate: { prices: [{ price: own.cheapest!.price }] } },
  })
  // A strict comparison, so that the children must change the amount: a cheapest price equal to
  // `price2Data` would fail.
  expect(own.cheapest!.price.value).toBeGreaterThan(rates[0]!.price2Data!.value)
})

test('the parts of an offer add up to its price, with fees and with a deal', async () => {
  const rooms = [
    { adultsCount: 1, childrenAges: [] },
    { adultsCount: 2, childrenAges: [7] },
  ]
  const { groupedRoomMealTypeOffers } = (await ask('ZT:233384', { rooms })).data!.pricedRoomsZantor!
  const offers = groupedRoomMealTypeOffers.flatMap((group) =>
    group.roomMealTypeOffers.flatMap((card) => card.offers),
  )
  // Without this an empty list would skip the loop and pass unchecked.
  expect(offers.length).toBeGreaterThan(5)
  for (const { price, priceExcludingFees, fees, dealPrice, dealPriceDifference, rooms } of offers) {
    // Only a fee with `includedInPrice` is part of the price; one paid separately would break the
    // sum.
    const fee = fees!.items.find(({ includedInPrice }) => includedInPrice)!
    expect(priceExcludingFees.value + fee.amount.value).toBeCloseTo(price.value, 5)
    expect(dealPrice!.value + dealPriceDifference.value).toBeCloseTo(price.value, 5)
    // The rooms of an offer must keep the order in which the parties were asked for.
    expect(rooms).toMatchObject([
      { occupancyAdults: 1 },
      { occupancyAdults: 2, occupancyChildren: [7] },
    ])
  }
})

// Each row holds a title, a hotel id, the changes to the default stay and the part of the answer
// that counts. The villa's row stretches the stay to 30 nights, from 24 January to 23 February.
test.each([
  ['an unknown hotel', 'QZ:1', {}, { status: 'PROPERTY_NOT_FOUND', data: null }],
  [
    'a day that has passed',
    'QZ:227575',
    { arrival: '2030-01-09' },
    { status: 'ARRIVAL_IS_IN_PAST', data: null },
  ],
  ['the wrong path', 'QZ:227575', { isZantor: true }, { data: { pricedRoomsZantor: null } }],
  [
    'a sold-out hotel',
    'QZ:210259',
    {},
    { data: { pricedRoomsVoyaro: { rooms: [], cheapest: null } } },
  ],
  ["a supplier's sold-out hotel", 'ZT:216105', {}, { data: { pricedRoomsZantor: { offers: [] } } }],
  [
    'too many for any room',
    'ZT:233384',
    { rooms: [{ adultsCount: 5, childrenAges: [] }] },
    { data: { pricedRoomsZantor: { offers: [] } } },
  ],
  [
    'a villa that others have booked',
    'QZ:462701',
    { departure: '2030-02-23' },
    { data: { pricedRoomsVoyaro: { rooms: [] } } },
  ],
])('nothing can be booked with %s', async (_, id, changes, answer) => {
  // `toMatchObject` ignores extra fields but compares the length of arrays, so `[]` demands an
  // empty list.
  expect(await ask(id, changes)).toMatchObject(answer)
})
