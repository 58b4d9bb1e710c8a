import AsyncStorage from '@react-native-async-storage/async-storage'
import { createFakeTransport } from '../../../testing/fakeTransport'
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
  return { ask, cache, onRefusal, requests }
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
