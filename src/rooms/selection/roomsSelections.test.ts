/*
 * Checks the pure functions behind the room selection: the order of entries, totals, price states,
 * capacity, and the move to a new priced result. The first tests use entries built by small
 * helpers with made-up prices; the last two take a room from a priced result and change its
 * quantity, so that the number of free rooms is known.
 */
import { askPricedRooms, party, stayOf } from '../../../testing/pricedRooms'
import { defaultPrice } from '#/display/price/defaultPrice'
import { adoptPricedRooms } from './adoptPricedRooms'
import {
  areAllPricesKnown,
  getMissingCapacity,
  hasError,
  type PriceState,
  type RoomSelection,
  type SelectionKey,
  withSelection,
} from './roomsSelections'
import { totalPrice } from './totalPrice'

const francs = (value: number): PriceState => ({
  state: 'known',
  price: { ...defaultPrice, value, currency: 'CHF', priceDisplay: `Fr. ${value}` },
})

/**
 * The key is merged field by field, while `rest` replaces whole properties, so passing
 * `roomsWithChildren` drops the empty default.
 */
const entry = (key: Partial<SelectionKey>, rest: Partial<RoomSelection> = {}): RoomSelection => ({
  key: { roomId: 1, rateId: 1, rateName: 'Flexible', persons: 2, ...key },
  price: francs(100),
  roomsCount: 1,
  roomsWithChildren: [],
  ...rest,
})

const withChild = (price: PriceState, ...childrenAges: number[]) => ({
  roomsWithChildren: [{ price, childrenAges }],
})

test("entries are ordered by room, rate and persons; the rate's name makes no other entry", () => {
  const [first, second, third, last] = [
    entry({ roomId: 5, persons: 1 }),
    entry({ roomId: 5, rateName: 'Renamed' }, { roomsCount: 2 }),
    entry({ roomId: 5, rateId: 2, persons: 1 }),
    entry({ roomId: 12 }),
  ]
  // Stored in mixed order. `second` shares room 5, rate 1 and 2 persons with the entry stored
  // before it, so it replaces that one despite the other rate name. Room 12 comes after room 5
  // because ids compare as numbers.
  const stored = [last, entry({ roomId: 5 }), third, first, second].reduce(withSelection, [])
  expect(stored).toEqual([first, second, third, last])
})

test.each([
  { of: 'nothing', selections: [], value: 0, text: '-' },
  { of: "one room, in the backend's words", selections: [entry({})], value: 100, text: 'Fr. 100' },
  {
    of: 'one room with a child',
    selections: [entry({}, withChild(francs(130), 4))],
    value: 130,
    text: 'Fr. 130',
  },
  {
    of: 'several rooms, to the cent',
    selections: [
      entry({}, { price: francs(400.1), roomsCount: 3 }),
      entry({ roomId: 2 }, withChild(francs(0.1), 4)),
    ],
    value: 1200.4,
    text: '1.200,40\u00a0CHF',
  },
  {
    of: 'the known prices, in their currency',
    selections: [
      entry({}, { roomsCount: 3, ...withChild({ state: 'calculating' }, 4) }),
      entry({ roomId: 2 }, { price: { state: 'unavailable' } }),
    ],
    value: 200,
    text: '200,00\u00a0CHF',
  },
])('the total of $of', ({ selections, value, text }) => {
  expect(totalPrice(selections, 'de-DE')).toMatchObject({ value, priceDisplay: text })
})

test.each([
  { price: francs(0), isKnown: true, isError: false },
  { price: { state: 'calculating' } as const, isKnown: false, isError: false },
  { price: { state: 'unavailable' } as const, isKnown: false, isError: true },
])('a room with children whose price is $price.state', ({ price, isKnown, isError }) => {
  // Of the two rooms the one without children costs a known 100, so the result hangs on the
  // child's price alone. A known price of 0 still counts as known.
  const selections = [entry({}, { roomsCount: 2, ...withChild(price, 4) })]
  expect([areAllPricesKnown(selections), hasError(selections)]).toEqual([isKnown, isError])
})

// Capacity is persons times rooms plus the placed children: 4 − 0, then 4 − (2 + 2), then 3 − 2 ×
// 2 = −1.
test.each([
  { guests: [party(2, 4, 9)], selections: [], missing: 4 },
  { guests: [party(2, 4, 9)], selections: [entry({}, withChild(francs(1), 4, 9))], missing: 0 },
  { guests: [party(2), party(1)], selections: [entry({}, { roomsCount: 2 })], missing: -1 },
])('$missing guests lack a place', ({ guests, selections, missing }) => {
  expect(getMissingCapacity(guests, selections)).toBe(missing)
})

test('a new result drops what is gone, cuts the counts and renews every price', async () => {
  const { rooms } = await askPricedRooms('QZ:227575', [party(2)], stayOf(5))
  const double = { ...rooms[0]!, quantity: 2 }
  const rate = double.rates[0]!
  const key = { roomId: double.roomId, rateId: rate.rate.id }
  const roomsWithChildren = [3, 4, 5].map((age) => ({ price: francs(1), childrenAges: [age] }))
  const guests = [party(2, 3, 4, 5)]

  // In turn: a room that is gone, a rate that is gone, three rooms where two are free, and a row
  // for which no free room is left once the third has taken both.
  const chosen = [
    entry({ roomId: 1 }),
    entry({ ...key, rateId: 1 }),
    entry(key, { roomsCount: 3, roomsWithChildren }),
    entry({ ...key, persons: 6 }),
  ]
  // The cut to two rooms keeps the first two places, so the child of 5 loses its room although it
  // still travels. The children's prices go back to `notCalculated`, since the new result has none
  // for them.
  expect(adoptPricedRooms(chosen, [double], guests)).toEqual([
    entry(key, {
      price: { state: 'known', price: rate.price2Data! },
      fee: rate.fee2?.items,
      roomsCount: 2,
      roomsWithChildren: [3, 4].map((age) => ({
        price: { state: 'notCalculated' },
        childrenAges: [age],
      })),
    }),
  ])
  expect(adoptPricedRooms(chosen, [{ ...double, quantity: 0 }], guests)).toEqual([])

  // Two rows share one room's quantity, and the earlier is served first: it takes 2 of 3, which
  // leaves min(2, 3 − 2) = 1 for the other.
  const twoRows = [1, 2].map((persons) => entry({ ...key, persons }, { roomsCount: 2 }))
  const adopted = adoptPricedRooms(twoRows, [{ ...double, quantity: 3 }], guests)
  expect(adopted.map(({ roomsCount }) => roomsCount)).toEqual([2, 1])
})

// All three rooms stay free here, so only the ages decide.
test('only the children that a new result was priced for keep their places, one to one', async () => {
  const { rooms } = await askPricedRooms('QZ:227575', [party(2)], stayOf(5))
  const room = { ...rooms[0]!, quantity: 3 }
  const key = { roomId: room.roomId, rateId: room.rates[0]!.rate.id }
  const places = [[7, 7], [4], [9]].map((childrenAges) => ({ price: francs(1), childrenAges }))
  const chosen = [entry(key, { roomsCount: 3, roomsWithChildren: places })]
  const placedFor = (...ages: number[]) =>
    adoptPricedRooms(chosen, [room], [party(2, ...ages)]).flatMap(({ roomsWithChildren }) =>
      roomsWithChildren.map(({ childrenAges }) => childrenAges),
    )

  // Each travelling child is used up by the first place of its age: one 7 fills one of the two
  // places in the first room, and the second finds none left.
  expect(placedFor(4, 7, 9)).toEqual([[7], [4], [9]])
  // Rooms whose children have all gone leave the list instead of staying with no ages.
  expect(placedFor(8, 9)).toEqual([[9]])
  expect(placedFor()).toEqual([])
})
