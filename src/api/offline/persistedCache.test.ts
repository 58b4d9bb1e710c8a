/*
 * Checks which entries of the cache outlive a restart, and for whom. A test writes through the
 * cache that `start` gives it, waits with untilStored, and starts again on the same storage to see
 * what can still be read. The token decides whose the entries are. AsyncStorage is the state that
 * the starts of one test share, and it is cleared before each test.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import { keyValueStore } from '#/platform/storage/keyValueStore'
import { graphql } from '../graphql'
import { AppCache, authRecordId } from '../client/appCache'
import { cachePrefix, persistCache } from './persistedCache'
import { StorageMirror } from './storageMirror'

/**
 * A booking is kept as a field of the auth record, told apart by its argument. The test that
 * evicts V-1 addresses it in the same way.
 */
const BookingQuery = graphql(`
  query ($bookingNumber: String!) {
    user {
      auth {
        booking(bookingNumber: $bookingNumber) {
          bookingNumber
        }
      }
    }
  }
`)
const BookingsQuery = graphql(`
  query ($status: UserBookingStatus!) {
    user {
      auth {
        bookings(input: { limit: 100, offset: 0, status: $status }) {
          items {
            bookingNumber
          }
        }
      }
    }
  }
`)
/**
 * Belongs to no user and stands for all that is kept in memory only.
 */
const CountriesQuery = graphql('query { countries { id name } }')

/** Part of an answer as the server sends it, with the names of the types. */
const ofUser = <Auth extends object>(auth: Auth) => ({
  user: { __typename: 'UserQueries', auth: { __typename: 'UserAuthQueries', ...auth } },
})

/** Without a token, it is not known whose the entries are. */
async function start(token: string | null = 'anna', storage = StorageMirror.open(cachePrefix)) {
  // Each call makes a new cache and, by default, opens the storage anew, as a restart of the app
  // would. Earlier caches stay alive, so a second call can also play another tab.
  const cache = new AppCache()
  const persisted = persistCache(cache, await storage)
  // With null nothing is restored. Leaving the token out is different: it means "anna".
  if (token) persisted.restoreFor(token)
  const fetchBooking = (bookingNumber: string) =>
    cache.writeQuery({
      query: BookingQuery,
      variables: { bookingNumber },
      data: ofUser({ booking: { bookingNumber } }),
    })
  // readQuery gives null when the cache lacks part of the answer, so a booking that is not there
  // reads as undefined.
  const readBooking = (bookingNumber: string) =>
    cache.readQuery({ query: BookingQuery, variables: { bookingNumber } })?.user.auth.booking
  return { cache, persisted, fetchBooking, readBooking }
}

/**
 * Waits in real time, after which the tests take it that changes have reached the device.
 */
const untilStored = () => new Promise((resolve) => setTimeout(resolve, 350))
/**
 * Sorted, so that lists of keys can be compared and an entry can be picked by its place.
 */
const storedKeys = async () => [...(await AsyncStorage.getAllKeys())].sort()

beforeEach(() => AsyncStorage.clear())

test('bookings and the list of upcoming ones survive a restart, nothing else does', async () => {
  const { cache, fetchBooking } = await start()
  fetchBooking('V-1')
  fetchBooking('V-2')
  const list = ofUser({ bookings: { items: [{ bookingNumber: 'V-1' }] } })
  // Both statuses get the same list, so only the status can decide which one is stored.
  for (const status of ['UPCOMING', 'PAST_CANCELLED'] as const) {
    cache.writeQuery({ query: BookingsQuery, variables: { status }, data: list })
  }
  cache.writeQuery({ query: CountriesQuery, data: { countries: [{ id: 1, name: 'Austria' }] } })
  await untilStored()

  const restarted = await start()
  expect(restarted.readBooking('V-1')).toEqual({ bookingNumber: 'V-1' })
  expect(restarted.readBooking('V-2')).toEqual({ bookingNumber: 'V-2' })
  const readList = (status: 'UPCOMING' | 'PAST_CANCELLED') =>
    restarted.cache.readQuery({ query: BookingsQuery, variables: { status } })
  expect(readList('UPCOMING')).toMatchObject({
    user: { auth: { bookings: list.user.auth.bookings } },
  })
  expect(readList('PAST_CANCELLED')).toBeNull()
  expect(restarted.cache.readQuery({ query: CountriesQuery })).toBeNull()
})

test('a null that the decoder lets pass costs no booking', async () => {
  const query = graphql(`
    query ($bookingNumber: String!) {
      user {
        auth {
          booking(bookingNumber: $bookingNumber) {
            arrival
            refundPJDeal
          }
        }
      }
    }
  `)
  const variables = { bookingNumber: 'V-1' }
  // The inferred types exclude null here, hence the casts. Entries that do not fit are dropped at
  // a restart, as the test of damaged ones shows, so the check made there must be as lenient as
  // the decoder.
  const booking = { arrival: null as never, refundPJDeal: null as never }
  const { cache } = await start()
  cache.writeQuery({ query, variables, data: ofUser({ booking }) })
  await untilStored()
  const restarted = await start()
  expect(restarted.cache.readQuery({ query, variables })?.user.auth.booking).toEqual(booking)
})

test('what was stored of bookings that are no longer upcoming is removed and stays so', async () => {
  const { persisted, fetchBooking } = await start()
  // V-1 is also how V-10 begins: comparing only the beginnings of numbers would mix up the two.
  for (const number of ['V-1', 'V-10', 'V-2']) fetchBooking(number)
  await untilStored()
  persisted.keepBookings(['V-10', 'V-2'])
  // Fetched after the clearing and not among the numbers to keep, yet it has to be stored:
  // keepBookings acts on what was there when it was called.
  fetchBooking('V-3')
  await untilStored()

  const { readBooking } = await start()
  expect(readBooking('V-1')).toBeUndefined()
  expect(readBooking('V-10')).toBeDefined()
  expect(readBooking('V-3')).toBeDefined()
})

test('nothing of a former user can be read, in memory or on the device', async () => {
  // A key outside of the cache, which a logout must leave alone.
  await AsyncStorage.setItem('language', 'DE_DE')
  const { persisted, fetchBooking, readBooking } = await start()
  fetchBooking('V-1')
  await untilStored()
  // The user leaves right after this fetch, before the wait for storing. The entry must not reach
  // the device later on.
  fetchBooking('V-2')
  persisted.belongTo(undefined)
  expect(readBooking('V-1')).toBeUndefined()
  await untilStored()
  expect(await storedKeys()).toEqual(['language', 'offline_owner'])
})

test('what was fetched with one token is forgotten at a start with another', async () => {
  const { fetchBooking } = await start('anna')
  fetchBooking('V-1')
  await untilStored()
  expect((await start('ben')).readBooking('V-1')).toBeUndefined()
  // Even the former owner finds nothing any more: the start as ben removed the entries and did not
  // merely hide them.
  expect((await start('anna')).readBooking('V-1')).toBeUndefined()
})

test('what leaves the cache leaves the device', async () => {
  const { cache, fetchBooking } = await start()
  fetchBooking('V-1')
  fetchBooking('V-2')
  await untilStored()
  cache.evict({ id: authRecordId, fieldName: 'booking', args: { bookingNumber: 'V-1' } })
  await untilStored()
  const { readBooking } = await start()
  expect(readBooking('V-1')).toBeUndefined()
  expect(readBooking('V-2')).toBeDefined()
})

test('nothing is stored for whoever has logged in in another tab', async () => {
  const { fetchBooking } = await start('anna')
  // Now the device belongs to ben, while the first cache still lives and takes itself to be
  // anna's. What it fetches next must not turn up among ben's entries.
  await start('ben')
  fetchBooking('V-1')
  await untilStored()
  expect((await start('ben')).readBooking('V-1')).toBeUndefined()
})

test('another language forgets what the cache holds, but for the bookings', async () => {
  const { cache, persisted, fetchBooking, readBooking } = await start()
  fetchBooking('V-1')
  cache.writeQuery({ query: CountriesQuery, data: { countries: [{ id: 1, name: 'Austria' }] } })
  persisted.forgetTextsAndPrices()
  // Read from the same cache without a restart, as this is about memory and not about the device.
  expect(cache.readQuery({ query: CountriesQuery })).toBeNull()
  expect(readBooking('V-1')).toBeDefined()
})

test('what the device refuses to remove never passes to the next user', async () => {
  const { persisted, fetchBooking } = await start('anna')
  fetchBooking('V-1')
  await untilStored()
  const refused = new Error('refused')
  // Refuses each removal until mockRestore, so anna's V-1 is still on the device while ben already
  // uses it.
  const remove = jest.spyOn(keyValueStore, 'removeMany').mockRejectedValue(refused)
  persisted.belongTo('ben')
  fetchBooking('V-2')
  await untilStored()
  remove.mockRestore()
  // The order matters: ben's booking must be hidden from anna, and anna's from ben, although
  // neither could be removed in time. Once the device obeys again, these starts also clear it, and
  // only the owner's key is left.
  expect((await start('anna')).readBooking('V-2')).toBeUndefined()
  expect((await start('ben')).readBooking('V-1')).toBeUndefined()
  await untilStored()
  expect(await storedKeys()).toEqual(['offline_owner'])
})

test('an entry that the device refuses is stored with the next change', async () => {
  const { fetchBooking } = await start('anna')
  // Lets the writes of the start pass first, so that the single refusal below falls on the entry
  // of V-1.
  await untilStored()
  jest.spyOn(keyValueStore, 'set').mockRejectedValueOnce(new Error('busy'))
  fetchBooking('V-1')
  await untilStored()
  // The change that brings V-1 along: its own write had failed.
  fetchBooking('V-2')
  await untilStored()
  expect((await start('anna')).readBooking('V-1')).toBeDefined()
})

test('whoever takes over a busy device can read offline all the same', async () => {
  const { persisted, fetchBooking } = await start('anna')
  const busy = new Error('busy')
  // Two refusals for two changes of owner. The removal has to succeed later on, or nothing of
  // ben's could be restored.
  jest.spyOn(keyValueStore, 'removeMany').mockRejectedValueOnce(busy).mockRejectedValueOnce(busy)
  persisted.belongTo(undefined)
  persisted.belongTo('ben')
  fetchBooking('V-1')
  // The second wait leaves time for another attempt after the refusals.
  await untilStored()
  await untilStored()
  expect((await start('ben')).readBooking('V-1')).toBeDefined()
})

test('whoever takes over a device that goes on refusing can read offline after the next list of bookings', async () => {
  const { cache, persisted, fetchBooking } = await start('anna')
  await untilStored()
  const busy = new Error('busy')
  jest.spyOn(keyValueStore, 'removeMany').mockRejectedValueOnce(busy).mockRejectedValueOnce(busy)
  // One change of owner meets both refusals here, and the wait lets them be used up before ben
  // fetches anything.
  persisted.belongTo('ben')
  await untilStored()
  fetchBooking('V-1')
  const data = ofUser({ bookings: { items: [{ bookingNumber: 'V-1' }] } })
  // The new list of upcoming bookings is the occasion to try again, after which V-1 is stored too,
  // though it was fetched before.
  cache.writeQuery({ query: BookingsQuery, variables: { status: 'UPCOMING' }, data })
  await untilStored()
  await untilStored()
  expect((await start('ben')).readBooking('V-1')).toBeDefined()
})

describe('what could not be read at the start', () => {
  // A mirror that is constructed and not opened has read nothing, as after a start at which the
  // device failed to answer.
  const startUnread = (token: string | null) =>
    start(token, Promise.resolve(new StorageMirror(cachePrefix)))
  // Runs after the clearing above, so each of these tests begins with V-1 of anna on the device.
  beforeEach(async () => {
    const { fetchBooking } = await start('anna')
    fetchBooking('V-1')
    await untilStored()
  })

  test('stays until a new list of bookings replaces it', async () => {
    const { cache, fetchBooking } = await startUnread('anna')
    fetchBooking('V-2')
    await untilStored()
    // One fetched booking says nothing about the others, so the unread V-1 must stay.
    expect((await start('anna')).readBooking('V-1')).toBeDefined()

    // This list names all upcoming bookings. V-1 is not among them, so its unread entry may go.
    const data = ofUser({ bookings: { items: [{ bookingNumber: 'V-2' }] } })
    cache.writeQuery({ query: BookingsQuery, variables: { status: 'UPCOMING' }, data })
    await untilStored()
    await untilStored()
    const { readBooking } = await start('anna')
    expect(readBooking('V-1')).toBeUndefined()
    expect(readBooking('V-2')).toBeDefined()
  })

  // In the last row no token was known at the start, so the entries had no known owner. They must
  // go all the same as soon as ben logs in.
  test.each([
    ['a logout', 'anna', undefined],
    ['a login as somebody else', 'anna', 'ben'],
    ['a login while the session is withheld too', null, 'ben'],
  ])('is removed by %s', async (_, former, next) => {
    const { persisted } = await startUnread(former)
    await untilStored()
    persisted.belongTo(next)
    await untilStored()
    expect(await storedKeys()).toEqual(['offline_owner'])
  })
})

test('what another tab has stored never passes to the next user', async () => {
  const { persisted } = await start('anna')
  await untilStored()
  // Opened after the first cache, which therefore has never seen the entry of V-1. Removing only
  // the keys known to the first would leave it behind for ben.
  const { fetchBooking } = await start('anna')
  fetchBooking('V-1')
  await untilStored()
  persisted.belongTo('ben')
  await untilStored()
  expect((await start('ben')).readBooking('V-1')).toBeUndefined()
})

test('while it is not known whose the entries are, they stay unread and unchanged', async () => {
  const { fetchBooking } = await start('anna')
  fetchBooking('V-1')
  await untilStored()
  // Keys and values together, the owner included, so that the comparison below notices any write
  // or removal.
  const stored = await AsyncStorage.multiGet(await storedKeys())

  const unknown = await start(null)
  expect(unknown.readBooking('V-1')).toBeUndefined()
  unknown.fetchBooking('V-2')
  // For a known owner an empty list would remove all bookings. Here it must do nothing, as the
  // entries may belong to the person whose token is still to come.
  unknown.persisted.keepBookings([])
  unknown.persisted.forgetTextsAndPrices()
  await untilStored()
  expect(await AsyncStorage.multiGet(await storedKeys())).toEqual(stored)
  expect((await start('anna')).readBooking('V-1')).toBeDefined()

  const { persisted, readBooking } = await start(null)
  // Now the owner is known, and it is not anna: her entries are removed without having been read.
  persisted.belongTo('ben')
  expect(readBooking('V-1')).toBeUndefined()
  await untilStored()
  expect(await storedKeys()).toEqual(['offline_owner'])
})

test('a cache that cannot be restored begins empty, and stores again', async () => {
  const { fetchBooking } = await start()
  fetchBooking('V-1')
  await untilStored()
  // Set on the prototype because `start` creates the cache itself. Only the next call throws;
  // later starts restore as usual.
  jest.spyOn(AppCache.prototype, 'restore').mockImplementationOnce(() => {
    throw new Error('unforeseen')
  })
  const restarted = await start()
  expect(restarted.readBooking('V-1')).toBeUndefined()
  restarted.fetchBooking('V-2')
  await untilStored()
  const { readBooking } = await start()
  // V-1 stays lost at the next start too, while V-2, stored after the failure, is there: the
  // failure costs the old entries but not the storing.
  expect([readBooking('V-1'), readBooking('V-2')]).toEqual([undefined, { bookingNumber: 'V-2' }])
})

test('a damaged entry costs only itself', async () => {
  const { fetchBooking } = await start()
  fetchBooking('V-1')
  fetchBooking('V-2')
  await untilStored()
  // The first key in order is passed over; the second is that of V-1, which the loop damages.
  const [, first] = await storedKeys()
  // 5000 objects inside one another. The text is valid JSON, but a check that calls itself for
  // each level may run out of stack.
  const nested = '{"price":'.repeat(5000) + '1' + '}'.repeat(5000)
  const unfit = ['{"bookingNumber":7}', '{"bookingNumber":"V-1","rooms":{}}', nested]
  // The first text cannot be parsed, the next three are no records, and the unfit ones are records
  // with wrong contents. V-2 has to survive all seven starts.
  for (const damage of ['{"bookingNu', '5', 'null', '[]', ...unfit]) {
    await AsyncStorage.setItem(first!, damage)
    const { readBooking } = await start()
    expect(readBooking('V-1')).toBeUndefined()
    expect(readBooking('V-2')).toEqual({ bookingNumber: 'V-2' })
  }
})
