/*
 * Runs `useCheckoutState` inside an Apollo client on a simulated network and follows the prices of
 * rooms with children from question to answer. `show` sets up the network, client and hook afresh
 * for each test and returns ways to change and read the selection. Tests about timing hold the
 * answers back and release them one by one, to check that an answer only prices the rooms it was
 * asked for.
 */
import { HttpLink } from '@apollo/client'
import { ApolloProvider } from '@apollo/client/react'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { holdEachAnswer, createNetwork } from '../../../testing/network'
import { stayOf } from '../../../testing/pricedRooms'
import { AppCache } from '#/api/client/appCache'
import { createClient } from '#/api/client/createClient'
import { config } from '#/config'
import {
  getPrice,
  type PriceState,
  type RoomSelection,
  type RoomsSelections,
} from './roomsSelections'
import { useCheckoutState } from './useCheckoutState'

/**
 * The state that marks a price as still to be asked for.
 */
const notCalculated: PriceState = { state: 'notCalculated' }

/** The family room of the hotel, for two adults. */
const familyRooms = (...ages: number[][]): RoomSelection => ({
  key: { roomId: 22757505, rateId: 22757551, rateName: '', persons: 2 },
  price: { state: 'unavailable' },
  roomsCount: 3,
  roomsWithChildren: ages.map((childrenAges) => ({ price: notCalculated, childrenAges })),
})

/**
 * A `state` given here is what the hook starts from; without it a test begins by calling `choose`.
 */
async function show(state?: RoomsSelections) {
  const network = createNetwork()
  const client = createClient({
    cache: new AppCache(),
    transport: new HttpLink({ uri: config.API_URL }),
    onRefusal: () => {},
  })
  const { result } = await renderHook(
    () => useCheckoutState({ id: 'QZ:227575', dates: stayOf(2), state }),
    {
      wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider>,
    },
  )
  const rooms = () => result.current[0].flatMap((entry) => entry.roomsWithChildren)
  return {
    network,
    selections: () => result.current[0],
    rooms,
    states: () => rooms().map(({ price }) => price.state),
    // Replaces the whole selection, whatever it was before; called with nothing it empties it.
    choose: (...selections: RoomsSelections) => act(() => result.current[1](() => selections)),
  }
}

test('the prices of an entry are asked for together, once, and answered by position', async () => {
  const { network, choose, rooms, states, selections } = await show()
  // `familyRooms` marks the price without children as unavailable, which keeps it out of the
  // questions. Here it is open too, so one request carries three options, the one without children
  // last.
  await choose({ ...familyRooms([5], [3, 8]), price: notCalculated })
  await waitFor(() => expect(states()).toEqual(['known', 'known']))

  expect(network.operations.map(({ variables }) => variables?.input)).toMatchObject([
    {
      roomRateOptionPrices: [[5], [3, 8], []].map((childrenAges) => ({
        priceForPersons: 2,
        childrenAges,
      })),
    },
  ])
  // The stay has two nights: one child adds 15 × 2 = 30, two children add 60.
  const withoutChildren = getPrice(selections()[0]!.price).value
  // Each child of that age costs 15 euros a night.
  expect(rooms().map(({ price }) => getPrice(price).value - withoutChildren)).toEqual([30, 60])
})

// The request behind a `calculating` price ended with the screen that sent it, so the hook may not
// wait for it and has to ask itself.
test('a price that another screen was waiting for is asked for again', async () => {
  const { states } = await show([
    {
      ...familyRooms(),
      roomsWithChildren: [{ price: { state: 'calculating' }, childrenAges: [5] }],
    },
  ])
  await waitFor(() => expect(states()).toEqual(['known']))
})

test('a price is asked for anew while the same question still hangs', async () => {
  const { choose } = await show()
  const held = holdEachAnswer()
  // Both choices hold equal ages, yet the second brings a price that is not calculated, so it
  // needs its own request.
  await choose(familyRooms([5]))
  await choose(familyRooms([5]))
  await waitFor(() => expect(held).toHaveLength(2))
  // Released within `act`, so that the updates they cause are over before the test ends.
  await act(async () => held.forEach((arrive) => arrive()))
})

test('a late answer prices no other ages and brings back no room', async () => {
  const { choose, rooms, states, selections } = await show()
  const held = holdEachAnswer()
  await choose(familyRooms([5]))
  await choose(familyRooms([15]))
  await waitFor(() => expect(held).toHaveLength(2))

  // The 50 ms give the answer time to pass through the client into the hook. `waitFor` would not
  // do, as the checks after it expect that nothing changes and would pass at once.
  const arrive = (answer: number) =>
    act(() => (held[answer]!(), new Promise((done) => setTimeout(done, 50))))
  // The first answer is for age 5, but the room now holds age 15 and must go on waiting for its
  // own.
  await arrive(0)
  expect(rooms()).toEqual([{ price: { state: 'calculating' }, childrenAges: [15] }])
  // With the selection emptied, the second answer finds no room to price and must not put one
  // back.
  await choose()
  await arrive(1)
  expect([selections(), states()]).toEqual([[], []])
})

test.each([
  { why: 'the room is too small', isUp: true, ages: [1, 2, 3, 4] },
  { why: 'there is no connection', isUp: false, ages: [5] },
])('a price is unavailable when $why', async ({ isUp, ages }) => {
  const { network, choose, states } = await show()
  // Set before the choice, because choosing is what sends the request.
  network.isUp = isUp
  await choose(familyRooms(ages))
  await waitFor(() => expect(states()).toEqual(['unavailable']))
})
