import { HttpLink } from '@apollo/client'
import AsyncStorage from '@react-native-async-storage/async-storage'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { places } from '../../../backend/world/engine/places'
import { answerWith } from '../../../testing/account'
import { holdAnswers } from '../../../testing/network'
import { ofAnna, ordersSent } from '../../../testing/bookings'
import { createFakeTransport } from '../../../testing/fakeTransport'
import { renderScreen } from '../../../testing/renderScreen'
import { webView } from '../../../testing/webView'
import { AppCache } from '#/api/client/appCache'
import { createClient } from '#/api/client/createClient'
import { config } from '#/config'
import { reportError } from '#/reporting/reportError'
import { setToken } from '#/session/storageItems'
import { addDays, getToday } from '#/ui/calendar/days'
import { Toast } from '#/ui/notices/Toast'
import { type TransportSearchFilters } from '../transportSearch'
import { importFlight, importKeptFlights } from './flightImport'
import TransportVoucherWebViewScreen from './TransportVoucherWebViewScreen'
import TransportWebViewScreen from './TransportWebViewScreen'

jest.mock('#/reporting/reportError')
beforeEach(async () => {
  await AsyncStorage.clear()
  jest.useFakeTimers()
})
afterEach(() => {
  jest.useRealTimers()
  jest.clearAllMocks()
})

const engine = 'https://engine.example'
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))
const cover = () => screen.queryByTestId(/^EnginePage/)?.props.testID.split('.')[1]
const press = (text: string) => fireEvent.press(screen.getByText(text))

const placeAt = (index: number) => ({ name: '', code: places[index]!.code, typeExperimental: '' })
const leg = {
  origin: placeAt(0),
  destination: placeAt(8),
  departureDate: addDays(getToday(), 1),
  returnDate: addDays(getToday(), 2),
}

function open(change: Partial<TransportSearchFilters> = {}) {
  const travellers = { adultsCount: 1, childrenCount: 0, childrenAge: [] }
  const search = { transports: [leg], travellers, businessClass: true }
  return renderScreen('TransportWebView', TransportWebViewScreen, {
    params: { searchFilters: { tripType: 'ONE_WAY', ...search, ...change } },
    token: ofAnna.token,
  })
}

const way = { fromCode: leg.origin.code, toCode: leg.destination.code, fromDate: leg.departureDate }

test.each<[Partial<TransportSearchFilters>, object]>([
  [{ tripType: 'ONE_WAY' }, { ...way, roundTrip: false }],
  [{ tripType: 'ROUND' }, { ...way, roundTrip: true, toDate: leg.returnDate }],
  [{ tripType: 'MULTI_DESTINATION', transports: [leg, leg] }, { destinations: [way, way] }],
])('asks for the address of trip %#', async (search, input) => {
  const { network } = await open(search)
  expect(await webView.firstAddress()).toContain('/engine/')
  expect(network.operations.flatMap(({ variables }) => variables?.input ?? [])).toEqual([
    { ...input, bussinessClass: true, adults: 1, childrenAges: [] },
  ])
})

test('covers the pages on which the engine works, but no page that failed', async () => {
  await open()
  await webView.endLoading(`${engine}/home?search`)
  await wait(1000)
  expect(cover()).toBe('placeholder')
  await webView.endLoading(`${engine}/flight/offers`)
  expect(cover()).toBe('placeholder')
  await wait(1000)
  expect(cover()).toBeUndefined()

  await webView.goTo(`${engine}/home?offer=1`)
  expect(cover()).toBe('spinner')
  expect(screen.queryByText('Cancel')).toBeNull()
  await webView.endLoading(`${engine}/home?offer=1`, 'No connection')
  expect(cover()).toBeUndefined()
  expect(screen.getByText('Cancel')).toBeOnTheScreen()
})

test('a page of the engine that leads nowhere can be left after a while', async () => {
  const { getRoute } = await open()
  await webView.endLoading(`${engine}/passengers`)
  await wait(1000)
  await webView.goTo(`${engine}/home?offer=1`)
  await webView.endLoading(`${engine}/home?offer=1`)
  await wait(14_000)
  expect(screen.queryByText('Cancel')).toBeNull()
  await wait(1000)
  await press('Cancel')
  expect(getRoute()?.name).toBe('TabNavigator')
})

test('asks before the checkout is left', async () => {
  const { getRoute } = await open()
  await webView.goTo(`${engine}/passengers`)
  await press('Cancel')
  await press('Leave checkout')
  expect(getRoute()?.name).toBe('TransportWebView')
  await wait(500)
  expect(getRoute()?.name).toBe('TabNavigator')
})

test.each(['Cancel', 'Leave checkout'])(
  'who has pressed "%s" just before the form went out still learns that it has booked',
  async (lastPressed) => {
    const { network, getRoute } = await open()
    const checkout = `${(await webView.firstAddress()).replace('flight/offers', 'checkout')}&offer=0`
    await webView.goTo(checkout)
    await press('Cancel')
    if (lastPressed === 'Leave checkout') await press(lastPressed)
    await webView.sendForm(checkout)
    await wait(500)
    expect(screen.queryByText('Leave checkout')).toBeNull()
    expect(screen.queryByText('Cancel')).toBeNull()

    const answer = network.backend.openPage(checkout, { firstName0: 'Anna', lastName0: 'Lind' })
    await webView.goTo('redirect' in answer ? answer.redirect : '')
    await waitFor(() => expect(getRoute()?.name).toBe('BookingConfirmation'))
    expect(ordersSent(network)).toHaveLength(1)
  },
)

test.each([
  ['the next page has come', () => webView.arrive()],
  ['it has failed', () => webView.endLoading(`${engine}/pay`, 'No connection')],
  ['nothing has come of it for a while', () => wait(15_000)],
])('a form that was sent lets go when %s, until the next one', async (_, end) => {
  await open()
  await webView.goTo(`${engine}/passengers`)
  for (const attempt of ['first', 'second']) {
    await webView.sendForm(`${engine}/passengers`)
    expect([attempt, screen.queryByText('Cancel')]).toEqual([attempt, null])
    await end()
    expect(screen.getByText('Cancel')).toBeOnTheScreen()
  }
})

test('a search in the engine can be left while it is sent', async () => {
  await open()
  await webView.sendForm(`${engine}/flight/offers`)
  expect(screen.getByText('Cancel')).toBeOnTheScreen()
})

test("a card's check can open the bank's app", async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
  await open()
  expect(await webView.goTo('bank-app://confirm?payment=1')).toBe(false)
  expect(openURL).toHaveBeenCalledWith('bank-app://confirm?payment=1')
})

test('imports a booking once, however often its address is told', async () => {
  const { network, getRoute } = await open()
  const checkout = `${(await webView.firstAddress()).replace('flight/offers', 'checkout')}&offer=0`
  const answer = network.backend.openPage(checkout, { firstName0: 'Anna', lastName0: 'Lind' })
  const url = 'redirect' in answer ? answer.redirect : ''
  const { onShouldStartLoadWithRequest: mayLoad } = (await webView.find()).props
  await act(async () => expect([mayLoad({ url }), mayLoad({ url })]).toEqual([false, false]))

  await waitFor(() => expect(getRoute()?.name).toBe('BookingConfirmation'))
  expect(getRoute()?.params).toEqual({ bookingNumber: expect.stringMatching(/^4101/) })
  expect(ordersSent(network)).toHaveLength(1)
})

test.each([
  ['', true, 'booking-confirmation - no qwFlightReference returned'],
  ['UNKNOWN', true, 'FetchFlightQuery - empty booking'],
  ['A1', false, expect.stringContaining('Network request failed')],
])(
  'a failed import of "%s" leads to the confirmation, and is reported',
  async (reference, isUp, report) => {
    const { network, getRoute } = await open()
    await webView.firstAddress()
    network.isUp = isUp
    await webView.goTo(`${engine}/qw/booking-confirmation/${reference}`)
    await waitFor(() => expect(getRoute()?.params).toEqual({ isFlightImportError: true }))
    expect(reportError).toHaveBeenCalledWith(report, 'TransportWebViewScreen')
  },
)

test('an import whose answer is lost is asked for again, also by the next run, for its account', async () => {
  const { network, getRoute } = await open()
  const checkout = `${(await webView.firstAddress()).replace('flight/offers', 'checkout')}&offer=0`
  const answer = network.backend.openPage(checkout, { firstName0: 'Anna', lastName0: 'Lind' })
  network.isUp = false
  await webView.goTo('redirect' in answer ? answer.redirect : '')
  await waitFor(() => expect(getRoute()?.params).toEqual({ isFlightImportError: true }))
  expect(ordersSent(network)).toEqual([])

  network.isUp = true
  const runAs = async (token: string) => {
    setToken(token)
    const transport = new HttpLink({ uri: config.API_URL })
    await importKeptFlights(createClient({ cache: new AppCache(), transport, onRefusal() {} }))
  }
  await runAs('session-of-ben')
  expect(ordersSent(network)).toEqual([])
  await runAs(ofAnna.token)
  await runAs(ofAnna.token)
  expect(ordersSent(network)).toHaveLength(1)
})

/** A backend that knows who is logged in, and answers imports like this. */
function connect(importAnswer: Error | object, onImport = () => {}) {
  const { transport, requests } = createFakeTransport(({ operationName }) => {
    const isImport = operationName === 'FetchFlight'
    if (isImport) onImport()
    if (isImport && importAnswer instanceof Error) return importAnswer
    const current = { __typename: 'User', email: 'anna@voyaro.example' }
    const auth = isImport
      ? { __typename: 'UserAuthMutations', fetchQWFlight: importAnswer }
      : { __typename: 'UserAuthQueries', current }
    const user = { __typename: isImport ? 'UserMutations' : 'UserQueries', auth }
    return { data: { user } }
  })
  const client = createClient({ cache: new AppCache(), transport, onRefusal() {} })
  return {
    client,
    imported: () => requests.flatMap(({ variables }) => variables.qwFlightReference ?? []),
  }
}

test.each([
  ['a trip that cannot be imported holds up none of the others', () => {}, ['A1', 'A2', 'A3']],
  ['who logs in meanwhile gets none of the others', () => setToken('session-of-ben'), ['A1']],
])('%s', async (_, onImport, expected) => {
  setToken(ofAnna.token)
  for (const reference of ['A1', 'A2', 'A3']) {
    await AsyncStorage.setItem(`flightImport_${reference}`, 'anna@voyaro.example')
  }
  const { client, imported } = connect(new Error('Internal error'), onImport)
  await importKeptFlights(client)
  expect(imported()).toEqual(expected)
})

test('a trip without a booking yet is asked for again, even if its account was not known', async () => {
  const { client, imported } = connect({ __typename: 'FetchQWFlightResponse', booking: null })
  setToken(ofAnna.token)
  await expect(importFlight(client, 'A1')).rejects.toThrow('empty booking')
  setToken('session-of-ben')
  await importKeptFlights(client)
  expect(imported()).toEqual(['A1'])

  setToken(ofAnna.token)
  await importKeptFlights(client)
  setToken('the next session of anna')
  await importKeptFlights(client)
  expect(imported()).toEqual(['A1', 'A1', 'A1'])
})

test('an import that is never answered holds nobody for ever', async () => {
  const { network, getRoute } = await open()
  await webView.firstAddress()
  holdAnswers(network)
  await webView.goTo(`${engine}/qw/booking-confirmation/A1`)
  await wait(30_000)
  expect(cover()).toBe('spinner')
  await wait(30_000)
  expect(getRoute()?.params).toEqual({ isFlightImportError: true })
})

test('who has booked is told so, also when the session has ended meanwhile', async () => {
  const { network } = await open()
  await webView.firstAddress()
  answerWith(network, { errors: [{ message: 'Ended', extensions: { code: 'NOT_AUTHORIZED' } }] })
  const toast = jest.spyOn(Toast, 'showSuccess')
  await webView.goTo(`${engine}/qw/booking-confirmation/A1`)
  await waitFor(() =>
    expect(toast).toHaveBeenCalledWith('Your booking is confirmed', expect.any(String)),
  )
})

test('under the page of a link, a toast tells of the booking, and the confirmation waits', async () => {
  const { network, getRoute, cover, goBack } = await open()
  await webView.firstAddress()
  const release = holdAnswers(network)
  await webView.goTo(`${engine}/qw/booking-confirmation/A1`)
  await cover('HotelDetails')
  const toast = jest.spyOn(Toast, 'showSuccess')
  await act(async () => release())
  await waitFor(() =>
    expect(toast).toHaveBeenCalledWith('Your booking is confirmed', expect.any(String)),
  )
  expect(getRoute()?.name).toBe('HotelDetails')
  await goBack()
  await waitFor(() => expect(getRoute()?.name).toBe('BookingConfirmation'))
})

test('a search that is refused leads back', async () => {
  const { getRoute } = await open({ transports: [{ ...leg, departureDate: '2001-01-01' }] })
  await waitFor(() => expect(getRoute()?.name).toBe('TabNavigator'))
  expect(screen.getByText('Something went wrong.')).toBeOnTheScreen()
})

test('a query that fails is not hidden under the cover', async () => {
  await open({ travellers: { adultsCount: 1.5, childrenCount: 0, childrenAge: [] } })
  expect(await screen.findByText(/Something went wrong/)).toBeOnTheScreen()
  expect(cover()).toBeUndefined()
})

describe('the voucher', () => {
  const openVoucher = (bookingNumber: string) =>
    renderScreen('TransportVoucherWebView', TransportVoucherWebViewScreen, {
      params: { bookingNumber },
      token: ofAnna.token,
    })

  test('shows a second after it has loaded', async () => {
    await openVoucher(ofAnna.flight)
    await webView.endLoading(await webView.firstAddress())
    expect(cover()).toBe('spinner')
    await wait(1000)
    expect(cover()).toBeUndefined()
  })

  test('closes when there is none', async () => {
    const { getRoute } = await openVoucher(ofAnna.pendingFlight)
    await waitFor(() => expect(getRoute()?.name).toBe('TabNavigator'))
    expect(screen.getByText('Something went wrong.')).toBeOnTheScreen()
  })
})
