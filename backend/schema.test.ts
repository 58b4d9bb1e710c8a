import { createBackend, type Operation } from './schema'

const today = new Date(2027, 1, 3)
const anna = { Authorization: 'Bearer session-of-anna' }
const jonas = { Authorization: 'Bearer session-of-jonas' }

const configuration = '{ configuration { maxBookableDays } }'
const account = '{ user { auth { current { source } } } }'
const bookings = `query ($input: UserBookingsInput!) {
  user { auth { bookings(input: $input) {
    count
    items { bookingNumber arrival departure staticPropertyData { name } price { priceDisplay } }
  } } }
}`
const upcoming = { limit: 100, offset: 0, status: 'UPCOMING' }

async function codeOf(operation: Operation, backend = createBackend({ today })) {
  const { data, errors } = await backend.execute(operation)
  expect(data ?? undefined).toBeUndefined()
  return errors?.[0]?.extensions.code
}

async function answerTo(operation: Operation, backend = createBackend({ today })) {
  const { data, errors } = await backend.execute(operation)
  expect(errors).toBeUndefined()
  return JSON.parse(JSON.stringify(data))
}

test('what belongs to a user needs a session, and a wrong one is refused everywhere', async () => {
  expect(await codeOf({ query: account })).toBe('NOT_AUTHORIZED')
  for (const Authorization of ['Bearer session-of-nobody', 'Bearer ', 'session-of-anna']) {
    const headers = { Authorization }
    expect(await codeOf({ query: configuration, headers })).toBe('NOT_AUTHORIZED')
  }
  expect(await answerTo({ query: account, headers: anna })).toEqual({
    user: { auth: { current: { source: 'INTERNAL' } } },
  })
})

test('a session can end and be opened again, in this backend alone', async () => {
  const backend = createBackend({ today })
  const operation = { query: account, headers: anna }
  expect(backend.endSession('session-of-anna')).toBe(true)
  expect(await codeOf(operation, backend)).toBe('NOT_AUTHORIZED')
  await answerTo(operation)

  expect(backend.reopenSession('session-of-anna')).toBe(true)
  await answerTo(operation, backend)
  expect(backend.reopenSession('session-of-nobody')).toBe(false)
})

test.each([
  ['1.0.0', 'OK'],
  ['1.12', 'OK'],
  ['0.9.7', 'SHOULD_UPDATE'],
  ['0.8.11', 'MUST_UPDATE'],
])('version %s is answered with %s', async (version, nativeAppVersion) => {
  const query = 'query ($version: String!) { nativeAppVersion(version: $version) }'
  const headers = { 'x-native-app-version': version }
  expect(await answerTo({ query, variables: { version }, headers })).toEqual({ nativeAppVersion })
})

test('an app before version 0.5 is refused whatever it asks', async () => {
  const headers = { ...anna, 'x-native-app-version': '0.4.9' }
  expect(await codeOf({ query: configuration, headers })).toBe('NATIVE_APP_NEEDS_UPGRADE')
})

test.each([
  ['a field that does not exist', '{ configuration { colour } }', {}],
  ['text that is no operation', 'configuration', {}],
  ['a missing variable', bookings, {}],
  ['an unlisted enum value', bookings, { input: { ...upcoming, status: 'OPEN' } }],
  ['an unknown input field', bookings, { input: { ...upcoming, page: 1 } }],
  ['null for "not given"', bookings, { input: upcoming, comment: { text: null } }],
  ['more than 100 bookings at once', bookings, { input: { ...upcoming, limit: 101 } }],
  ['a negative offset', bookings, { input: { ...upcoming, offset: -1 } }],
])('refuses %s', async (_case, query, variables) => {
  const { data, errors } = await createBackend().execute({ query, variables, headers: anna })
  expect(data ?? undefined).toBeUndefined()
  expect(errors).toHaveLength(1)
})

test('a long list comes page by page, the next stay first', async () => {
  const page = async (offset: number) => {
    const variables = { input: { ...upcoming, offset } }
    return (await answerTo({ query: bookings, variables, headers: jonas })).user.auth.bookings
  }
  const [first, second] = [await page(0), await page(100)]
  const all = [...first.items, ...second.items]
  expect(first.items).toHaveLength(100)
  expect(new Set(all.map((booking) => booking.bookingNumber)).size).toBe(first.count)

  const arrivals = all.map((booking) => booking.arrival)
  expect(arrivals).toEqual([...arrivals].sort())
})

test('nobody reads the booking of somebody else', async () => {
  const query = '{ user { auth { booking(bookingNumber: "41011002") { bookingNumber } } } }'
  expect((await answerTo({ query, headers: anna })).user.auth.booking).not.toBeNull()
  expect((await answerTo({ query, headers: jonas })).user.auth.booking).toBeNull()
})

test('every start brings the same world, with its dates counted from that day', async () => {
  const start = async (day: Date) => {
    let backend: ReturnType<typeof createBackend> | undefined
    jest.isolateModules(() => {
      const fresh = jest.requireActual<typeof import('./schema')>('./schema')
      expect(fresh.createBackend).not.toBe(createBackend)
      backend = fresh.createBackend({ today: day })
    })
    const operation = { query: bookings, variables: { input: upcoming }, headers: jonas }
    return (await answerTo(operation, backend)).user.auth.bookings.items
  }
  const items = await start(today)
  expect(await start(today)).toEqual(items)

  const undated = (booking: object) => ({ ...booking, arrival: '', departure: '' })
  const aMonthLater = await start(new Date(2027, 2, 3))
  expect(aMonthLater.map(undated)).toEqual(items.map(undated))
  expect([items[0].arrival, aMonthLater[0].arrival]).toEqual(['2027-02-02', '2027-03-02'])
})
