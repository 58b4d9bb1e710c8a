import { ServerError } from '@apollo/client'
import AsyncStorage from '@react-native-async-storage/async-storage'
import { createFakeTransport } from '../../../testing/fakeTransport'
import { keyValueStore } from '#/platform/storage/keyValueStore'
import { setCurrency, setLanguage, setToken } from '#/session/storageItems'
import { graphql } from '../graphql'
import { AppCache } from './appCache'
import { createClient } from './createClient'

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
const answer = (bookingNumber: string) => ({
  data: {
    user: {
      __typename: 'UserQueries',
      auth: { __typename: 'UserAuthQueries', booking: { __typename: 'Booking', bookingNumber } },
    },
  },
})
const refusal = (code: string) => ({ errors: [{ message: 'no', extensions: { code } }] })

function connect(...reply: Parameters<typeof createFakeTransport>) {
  const { transport, requests } = createFakeTransport(...reply)
  const onRefusal = jest.fn()
  const cache = new AppCache()
  const client = createClient({ cache, transport, onRefusal })
  const ask = (variables = { bookingNumber: 'V-1' }) =>
    client.query({ query: BookingQuery, variables, fetchPolicy: 'network-only' })
  return { ask, cache, client, onRefusal, requests }
}

beforeEach(async () => {
  setToken()
  await AsyncStorage.clear()
})

test('every request tells version, language, currency and session as they are stored', async () => {
  const { ask, requests } = connect(() => answer('V-1'))
  await ask()
  expect(requests[0]?.getContext().headers).toMatchObject({
    'x-native-app-target-api-version': '1.0.0',
    'x-api-locale': 'en-US',
    'x-api-currency': 'EUR',
    Authorization: '',
  })

  setLanguage('no')
  setCurrency('CHF')
  setToken('secret')
  await ask()
  expect(requests[1]?.getContext().headers).toMatchObject({
    'x-api-locale': 'no-NO',
    'x-api-currency': 'CHF',
    Authorization: 'Bearer secret',
  })
})

test('what others write into the cache repeats no question that is under way', async () => {
  let reply = () => {}
  const { client, requests } = connect(async () => {
    await new Promise<void>((resolve) => (reply = resolve))
    return answer('V-1')
  })
  const question = { query: BookingQuery, variables: { bookingNumber: 'V-1' } }
  const shown = jest.fn()
  client.watchQuery({ ...question, fetchPolicy: 'cache-and-network' }).subscribe(shown)
  const settle = () => new Promise((resolve) => setTimeout(resolve, 50))
  await settle()
  for (const number of ['V-2', 'V-3']) {
    const { data } = answer(number)
    client.writeQuery({ query: BookingQuery, variables: { bookingNumber: number }, data })
    await settle()
  }
  reply()
  await settle()
  expect(requests).toHaveLength(1)
  expect(shown.mock.lastCall[0]).toMatchObject({ loading: false, data: answer('V-1').data })
})

test('a value without content is left out at every level', async () => {
  const { ask, requests } = connect(() => answer('V-1'))
  const input = {
    bookingNumber: 'V-1',
    room: { adults: 2, comment: null },
    ages: [1, 2],
    code: undefined,
  }
  await ask(input)
  expect(requests[0]?.variables).toEqual({
    bookingNumber: 'V-1',
    room: { adults: 2 },
    ages: [1, 2],
  })
})

test.each(['NOT_AUTHORIZED', 'NATIVE_APP_NEEDS_UPGRADE'])('the app is told of %s', async (code) => {
  const { ask, onRefusal } = connect(() => refusal(code))
  await expect(ask()).rejects.toThrow('no')
  expect(onRefusal).toHaveBeenCalledWith(code)
})

test.each([
  ['another code', () => refusal('HOTEL_IS_FULL')],
  ['a lost connection', () => new Error('Network request failed')],
  ['an answer that is not as agreed', () => answer(7 as never)],
])('%s fails the request and nothing else', async (_case, reply) => {
  const { ask, onRefusal, cache } = connect(reply)
  await expect(ask()).rejects.toThrow()
  expect(onRefusal).not.toHaveBeenCalled()
  expect(cache.extract()).toEqual({})
})

const CancelMutation = graphql(`
  mutation ($bookingNumber: String!) {
    user {
      auth {
        cancelBooking(bookingNumber: $bookingNumber) {
          status
        }
      }
    }
  }
`)

test.each([
  ['complete', { status: 'CANCELLED' }, true],
  ['missing', undefined, false],
  ['null', null, false],
])(
  'the data of an order count beside an error if they are %s',
  async (_, cancelBooking, counts) => {
    const { transport } = createFakeTransport(() => ({
      ...refusal('MAIL_NOT_SENT'),
      data: { user: { auth: { cancelBooking } } },
    }))
    const client = createClient({ cache: new AppCache(), transport, onRefusal() {} })
    const { data, error } = await client.mutate({
      mutation: CancelMutation,
      variables: { bookingNumber: 'V-1' },
      errorPolicy: 'all',
      fetchPolicy: 'no-cache',
    })
    expect(error).toBeDefined()
    expect(data?.user.auth.cancelBooking).toEqual(counts ? cancelBooking : undefined)
  },
)

test('what arrives for a former session is dropped, be it data or a refusal', async () => {
  setToken('anna')
  const replies = [() => answer('V-OF-ANNA'), () => refusal('NOT_AUTHORIZED')]
  const { ask, onRefusal, cache } = connect(async () => {
    setToken('ben')
    return replies.shift()!()
  })
  await expect(ask()).rejects.toThrow('session')
  setToken('anna')
  await expect(ask()).rejects.toThrow('session')
  expect(onRefusal).not.toHaveBeenCalled()
  expect(cache.extract()).toEqual({})
})

test.each(['question', 'answer'])(
  'nor does it count when somebody logs out while the device tells the language for the %s',
  async (moment) => {
    setToken('anna')
    const logOutMeanwhile = () =>
      jest.spyOn(keyValueStore, 'get').mockImplementationOnce(async () => {
        setToken()
        return null
      })
    const { ask, cache, onRefusal } = connect((request) => {
      if (moment === 'answer') logOutMeanwhile()
      const { Authorization } = request.getContext().headers
      return Authorization ? answer('V-OF-ANNA') : refusal('NOT_AUTHORIZED')
    })
    if (moment === 'question') logOutMeanwhile()
    await expect(ask()).rejects.toThrow('session')
    expect(onRefusal).not.toHaveBeenCalled()
    expect(cache.extract()).toEqual({})
  },
)

test.each([
  ['HTTP 401', 401, refusal('NOT_AUTHORIZED')],
  ['HTTP 400 and no message', 400, { errors: [{ extensions: { code: 'NOT_AUTHORIZED' } }] }],
])('a refusal with %s is one like any other', async (_case, status, body) => {
  const response = new Response(null, { status })
  const { ask, onRefusal } = connect(
    () => new ServerError('Refused', { response, bodyText: JSON.stringify(body) }),
  )
  await expect(ask()).rejects.toThrow()
  expect(onRefusal).toHaveBeenCalledWith('NOT_AUTHORIZED')
})

const aMoment = () => new Promise((resolve) => setTimeout(resolve, 20))

test.each([
  ['a login', () => setToken('ben'), 'Bearer ben en-US EUR'],
  ['another language', () => setLanguage('DE_DE'), ' de-DE EUR'],
  ['another currency', () => setCurrency('CHF'), ' en-US CHF'],
])('equal questions share a request, but not across %s', async (_case, change, asker) => {
  let release = () => {}
  const released = new Promise<void>((resolve) => (release = resolve))
  const { ask, requests } = connect(async (request) => {
    const { headers } = request.getContext()
    await released
    return answer(
      `${headers.Authorization} ${headers['x-api-locale']} ${headers['x-api-currency']}`,
    )
  })
  const earlier = [ask(), ask()]
  await aMoment()
  expect(requests).toHaveLength(1)
  change()
  const later = ask()
  await aMoment()
  expect(requests).toHaveLength(2)
  release()
  for (const { data } of await Promise.all([...earlier, later])) {
    expect(data?.user.auth.booking?.bookingNumber).toBe(asker)
  }
})
