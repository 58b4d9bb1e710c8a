import { HttpLink } from '@apollo/client'
import AsyncStorage from '@react-native-async-storage/async-storage'
import { waitFor } from '@testing-library/react-native'
import { comeBack, leaveApp } from '../../testing/appState'
import { ofAnna } from '../../testing/bookings'
import { createNetwork } from '../../testing/network'
import { AppCache } from '#/api/client/appCache'
import { createClient } from '#/api/client/createClient'
import { cachePrefix, persistCache } from '#/api/offline/persistedCache'
import { StorageMirror } from '#/api/offline/storageMirror'
import { config } from '#/config'
import { setToken } from '#/session/storageItems'
import { type Booking, BookingDetailsGetQuery } from './BookingDetailsGetQuery'
import { noteListMotion } from './listMotion'
import { refreshCache } from './refreshCache'
import { fetchUpcomingBookings, followUpcomingBookings } from './storeDetails'

const settle = () => new Promise((resolve) => setTimeout(resolve, 400))

async function start() {
  setToken('session-of-anna')
  const network = createNetwork()
  const cache = new AppCache()
  const persistedCache = persistCache(cache, await StorageMirror.open(cachePrefix))
  persistedCache.restoreFor('session-of-anna')
  const transport = new HttpLink({ uri: config.API_URL })
  const client = createClient({ cache, transport, onRefusal: () => {} })
  const askedBookings = () =>
    network.operations.flatMap(
      ({ variables }) => (variables?.bookingNumber as string | undefined) ?? [],
    )
  const readBooking = (bookingNumber: string) =>
    client.readQuery({ query: BookingDetailsGetQuery, variables: { bookingNumber } })
  return { network, client, persistedCache, askedBookings, readBooking }
}

beforeEach(() => AsyncStorage.clear())

test('all upcoming bookings can be read without a connection after a restart', async () => {
  const { client, persistedCache, askedBookings, network } = await start()
  refreshCache(client, persistedCache)
  await waitFor(() => expect(askedBookings()).toHaveLength(27))
  await settle()
  const upcoming = askedBookings()

  network.isUp = false
  const { readBooking } = await start()
  for (const number of upcoming) {
    expect(readBooking(number)?.user.auth.booking).toMatchObject({ bookingNumber: number })
  }
})

test('the details are asked for one after the other, and one that fails costs only itself', async () => {
  const { client, network, askedBookings, readBooking } = await start()
  const { execute } = network.backend
  let running = 0
  network.backend.execute = async (operation) => {
    if (!operation.variables?.bookingNumber) return execute(operation)
    expect(++running).toBe(1)
    const answer = await execute(operation)
    running--
    return askedBookings().length === 2 ? { data: null } : answer
  }
  refreshCache(client)
  await waitFor(() => expect(askedBookings()).toHaveLength(27))
  await settle()
  const unread = askedBookings().filter((number) => !readBooking(number))
  expect(unread).toEqual([askedBookings()[1]])
})

test('no more details are asked for once the connection has gone', async () => {
  const { client, network, askedBookings } = await start()
  const { execute } = network.backend
  network.backend.execute = async (operation) => {
    if (askedBookings().length === 2) network.isUp = false
    return execute(operation)
  }
  refreshCache(client)
  await settle()
  expect(askedBookings()).toHaveLength(2)
})

test('nothing more is asked for once the session has changed', async () => {
  const { client, network, askedBookings } = await start()
  const { execute } = network.backend
  network.backend.execute = async (operation) => {
    if (operation.variables?.bookingNumber) setToken('session-of-ben')
    return execute(operation)
  }
  refreshCache(client)
  await settle()
  expect(askedBookings()).toHaveLength(1)
})

test('what has changed during a long absence is stored too: a new booking, a changed one, and no other', async () => {
  const { client, network, askedBookings, readBooking } = await start()
  const { execute } = network.backend
  let isLater = false
  const listed = (bookings: Booking[]) =>
    isLater ? bookings : bookings.filter(({ bookingNumber }) => bookingNumber !== ofAnna.london)
  network.backend.execute = async (operation) => {
    const answer = await execute(operation)
    const { auth } = (answer as { data: { user?: { auth: Answered } } }).data.user ?? {}
    if (auth?.bookings) auth.bookings.items = listed(auth.bookings.items)
    for (const booking of [auth?.booking, ...(auth?.bookings?.items ?? [])]) {
      if (booking?.bookingNumber === ofAnna.rome) booking.isCancellable = !isLater
    }
    return answer
  }
  const stop = followUpcomingBookings(client)
  refreshCache(client)
  await waitFor(() => expect(askedBookings()).toHaveLength(26))
  await settle()
  isLater = true
  await leaveApp()
  await comeBack(20 * 60_000)
  await settle()
  expect(askedBookings().slice(26).sort()).toEqual([ofAnna.london, ofAnna.rome])
  expect(readBooking(ofAnna.rome)?.user.auth.booking?.isCancellable).toBe(false)
  stop()
})

interface Answered {
  booking?: Booking
  bookings?: { items: Booking[] }
}

test('lost details are asked for once with each answer of the list, though it stays the same', async () => {
  const { client, network, askedBookings, readBooking } = await start()
  const { execute } = network.backend
  let isLost = true
  network.backend.execute = async (operation) =>
    isLost && operation.variables?.bookingNumber === ofAnna.rome
      ? { data: null }
      : execute(operation)
  const stop = followUpcomingBookings(client)
  const unread = () => askedBookings().filter((number) => !readBooking(number))
  refreshCache(client)
  await waitFor(() => expect(askedBookings()).toHaveLength(27))
  await waitFor(() => expect(unread()).toEqual([ofAnna.rome]))
  await settle()

  await fetchUpcomingBookings(client)
  await waitFor(() => expect(askedBookings().slice(27)).toEqual([ofAnna.rome]))
  await settle()
  isLost = false
  await fetchUpcomingBookings(client)
  await waitFor(() => expect(unread()).toEqual([]))
  await fetchUpcomingBookings(client)
  await settle()
  expect(askedBookings().slice(27)).toEqual([ofAnna.rome, ofAnna.rome])
  stop()
})

test('the details wait while the list moves, and all come when it rests', async () => {
  const { client, askedBookings } = await start()
  noteListMotion()
  const scrolling = setInterval(noteListMotion, 16)
  refreshCache(client)
  await settle()
  clearInterval(scrolling)
  expect(askedBookings()).toEqual([])
  await waitFor(() => expect(askedBookings()).toHaveLength(27), { timeout: 20_000 })
})
