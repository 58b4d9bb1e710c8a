import { act, screen, userEvent, waitFor } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { createBackend } from '../../../backend/schema'
import { customerOf, hotelWith, laterStayOf } from '../../../testing/checkout'
import { renderScreen } from '../../../testing/renderScreen'
import { webView } from '../../../testing/webView'
import { CreateDirectCheckoutQuery } from '#/booking_operations/CreateDirectCheckout'
import { CreatePaypalCheckoutQuery } from '#/booking_operations/CreatePaypalCheckout'
import { formDataToBookingInput } from '#/booking_operations/formDataToBookingInput'
import { config } from '#/config'
import { type Routes } from '#/navigation/routes'
import { reportError } from '#/reporting/reportError'
import { isOutcomeOpen } from '../complete/openOutcome'
import { keepPayment, unsettledPayments } from '../complete/unsettledPayment'
import HostedPaymentScreen from './HostedPaymentScreen'

jest.mock('#/reporting/reportError')

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  unsettledPayments({})
})
afterEach(() => jest.useRealTimers())

const karla = 'karla@voyaro.example'

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

/** The street tells the backend how the payment is to end. */
async function openPayment({ street = 'Tarvelgasse 4', isPaid = false } = {}) {
  const backend = createBackend()
  const { ask, choose } = customerOf(backend, 'karla')
  const order = await choose(hotelWith('ZANTOR'))
  const input = formDataToBookingInput({ ...order, form: { ...order.form, street } })
  const { user } = await ask(CreatePaypalCheckoutQuery, { input, returnUrl: config.WEB_URL })
  const { approveUrl, qzPaymentId } = user.auth.payPalCreateCheckout.createPayPalCheckoutResponse!

  /** Gives the address to which the provider sends the person. */
  const press = (choice: string) =>
    (backend.openPage(approveUrl!, { choice }) as { redirect: string }).redirect
  if (isPaid) press('approve')
  keepPayment(karla, qzPaymentId!)
  const shown = await renderScreen('HostedPayment', HostedPaymentScreen, {
    token: 'session-of-karla',
    params: {
      redirectUrl: isPaid ? '' : approveUrl!,
      qzPaymentId: qzPaymentId!,
      checkPaymentStatusImmediately: isPaid,
    },
  })
  shown.network.backend = backend
  return { ...shown, press, bookingNumber: backend.ledger()[0]!.bookingNumber }
}

test("the provider's return leads to the confirmation, also when the connection drops meanwhile", async () => {
  const { press, getRoute, network, bookingNumber } = await openPayment()
  expect(await webView.goTo(await webView.firstAddress())).toBe(true)
  await wait(5000)
  expect(network.operations).toEqual([])

  network.isUp = false
  expect(await webView.goTo(press('approve'))).toBe(false)
  await wait(10_000)
  expect(getRoute()).toMatchObject({ name: 'HostedPayment', params: { headerRight: undefined } })
  expect(screen.getByRole('progressbar')).toBeOnTheScreen()
  expect(screen.getByText(/keep the app open/)).toBeOnTheScreen()

  network.isUp = true
  await wait(4000)
  const { name, params } = getRoute()!
  const { onTold, onClose, ...outcome } = params as NonNullable<Routes['BookingConfirmation']>
  expect({ name, outcome }).toEqual({
    name: 'BookingConfirmation',
    outcome: { bookingNumber, isZantorUnknownError: false },
  })
  // The confirmation may still load.
  expect(unsettledPayments()[karla]).toMatchObject([{ qzPaymentId: 7_000_000_001 }])
  expect(isOutcomeOpen()).toBe(true)
  onTold!()
  expect(isOutcomeOpen()).toBe(false)
  onClose!()
  expect(unsettledPayments()).toEqual({})
})

test.each(['page', 'header'])(
  'cancelling in the %s goes back, and asks for nothing',
  async (place) => {
    const { press, getRoute, network } = await openPayment()
    if (place === 'page') await webView.goTo(press('cancel'))
    else await userEvent.press(await screen.findByText('Cancel'))
    await waitFor(() => expect(getRoute()?.name).toBe('TabNavigator'))
    expect(network.operations).toEqual([])
    expect(unsettledPayments()).toEqual({ [karla]: [{ qzPaymentId: 7_000_000_001 }] })
  },
)

test("a provider's page that fails to load can be tried again", async () => {
  const { press, getRoute } = await openPayment()
  const address = await webView.firstAddress()
  await webView.endLoading(address, 'The connection was lost')
  await userEvent.press(screen.getByText('Try again'))
  expect(screen.queryByText('Try again')).toBeNull()
  expect(await webView.firstAddress()).toBe(address)
  await webView.goTo(press('cancel'))
  expect(getRoute()?.name).not.toBe('HostedPayment')
})

test("pages beside the payment open outside, and so does a bank's app", async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
  await openPayment()
  for (const address of ['https://paypal.example/help', 'tel:0900123', 'bankapp://pay']) {
    expect(await webView.goTo(address)).toBe(false)
  }
  expect(openURL.mock.calls).toEqual([['https://paypal.example/help'], ['bankapp://pay']])
})

test('a failed booking is reported once and told, and leads home', async () => {
  const { cover, getRoute, goBack, bookingNumber } = await openPayment({
    street: 'BOOKING_ERROR_GENERIC',
    isPaid: true,
  })
  await wait(6000)
  await cover('HotelDetails')
  await goBack()
  await wait(6000)
  expect(screen.getByText(/Please contact us at care@voyaro.example$/)).toBeOnTheScreen()
  expect(jest.mocked(reportError).mock.calls).toEqual([
    [
      `Booking failed (qz payment id - 7000000001, booking number - ${bookingNumber}): BOOKING_ERROR_GENERIC`,
      'HostedPayment',
    ],
  ])
  await userEvent.press(screen.getByTestId('HostedPayment.bookingFailedModalButton'))
  await wait(500)
  expect(getRoute()?.name).toBe('Home')
})

test.each([
  [
    'BOOKING_ERROR_ZANTOR_STATUS_UNKNOWN',
    {
      bookingNumber: '41116001',
      isZantorUnknownError: true,
      onTold: expect.any(Function),
      onClose: expect.any(Function),
    },
    [{ qzPaymentId: 7_000_000_001, isHandedIn: true, isOnConfirmation: true }],
  ],
  [
    'BOOKING_NUMBER_GENERATED',
    { isTimeoutError: true },
    [{ qzPaymentId: 7_000_000_001, isHandedIn: true }],
  ],
])('%s ends on the confirmation, which says so', async (street, params, unsettled) => {
  const { getRoute } = await openPayment({ street, isPaid: true })
  await wait(182_000)
  expect(getRoute()).toEqual({ name: 'BookingConfirmation', params })
  expect(unsettledPayments()).toEqual({ [karla]: unsettled })
})

test.each([0, 1000])(
  'a page that a link has opened above after %i ms stays open when the booking is made',
  async (delay) => {
    const { getRoute, cover, goBack } = await openPayment({ isPaid: true })
    await wait(delay)
    await cover('HotelDetails')
    await wait(10_000)
    expect(getRoute()?.name).toBe('HotelDetails')
    await goBack()
    await wait(6000)
    expect(getRoute()?.name).toBe('BookingConfirmation')
  },
)

test('the word on a failed booking lies on no page above, and closes none', async () => {
  const { getRoute, cover, goBack } = await openPayment({
    street: 'BOOKING_ERROR_GENERIC',
    isPaid: true,
  })
  await wait(6000)
  await cover('HotelDetails')
  await wait(1000)
  expect(screen.queryByText(/Please contact us/, { includeHiddenElements: true })).toBeNull()
  expect(getRoute()?.name).toBe('HotelDetails')
  await goBack()
  expect(screen.getByText(/Please contact us/)).toBeOnTheScreen()
})

test("an inquiry of the club ends on its own confirmation, not on a booking's", async () => {
  const backend = createBackend()
  const { ask, choose } = customerOf(backend, 'emil')
  const order = await choose('QZ:462701', laterStayOf(3, 200))
  const form = { ...order.form, aurelisGuestsNumber: '2' }
  const bookingInput = formDataToBookingInput({ ...order, form, isAurelis: true })
  const { user } = await ask(CreateDirectCheckoutQuery, { bookingInput, isAnfrage: true })
  const { qzPaymentId } = user.auth.directCreateCheckout.createDirectCheckoutResponse!

  const { network, getRoute } = await renderScreen('HostedPayment', HostedPaymentScreen, {
    token: 'session-of-emil',
    params: {
      redirectUrl: '',
      qzPaymentId: qzPaymentId!,
      checkPaymentStatusImmediately: true,
      inquiryEmail: form.email,
    },
  })
  network.backend = backend
  await wait(10_000)
  expect(getRoute()).toMatchObject({
    name: 'AurelisInquiryConfirmation',
    params: { email: 'emil@voyaro.example', bookingNumber: backend.ledger()[0]!.bookingNumber },
  })
})
