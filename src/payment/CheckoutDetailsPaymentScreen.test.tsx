import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import { GraphQLError } from 'graphql'
import * as schema from '../../backend/schema'
import { type Backend } from '../../backend/schema'
import { comeBack, leaveApp } from '../../testing/appState'
import { customerOf, hotelWith, laterStayOf } from '../../testing/checkout'
import { changeAnswers, holdAnswers, type Network } from '../../testing/network'
import { renderScreen } from '../../testing/renderScreen'
import { checkConnectivity } from '#/api/connectivity'
import { toPriceInput } from '#/booking_operations/bookingInput'
import { CreateKelmoraPspCheckoutQuery } from '#/booking_operations/CreateKelmoraPspCheckout'
import { formDataToBookingInput } from '#/booking_operations/formDataToBookingInput'
import { GetGenericPropertyQuery } from '#/checkout/details/GetGenericPropertyQuery'
import { takePropertySnapshot } from '#/checkout/details/propertySnapshot'
import { defaultPrice } from '#/display/price/defaultPrice'
import { type Price } from '#/display/priceFields'
import * as cardKit from '#/platform/card/cardKit'
import { keyValueStore } from '#/platform/storage/keyValueStore'
import { beginCheckout, type Checkout } from '#/rooms/form/checkout'
import { type CheckoutFormFields } from '#/rooms/form/checkoutFormFields'
import { initialConfiguration, setConfiguration } from '#/session/localConfiguration'
import * as days from '#/ui/calendar/days'
import CheckoutDetailsPaymentScreen from './CheckoutDetailsPaymentScreen'
import {
  keepPayment,
  notePayment,
  restoreUnsettledPayments,
  unsettledPayments,
} from './complete/unsettledPayment'

const { createBackend } = schema
const supplierHotel = hotelWith('ZANTOR')
const ownHotel = hotelWith('VOYARO')
const patience = { timeout: 20_000 }

beforeEach(() => jest.useFakeTimers({ advanceTimers: true }))
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
  setConfiguration(initialConfiguration)
  unsettledPayments({})
})

let checkout: Checkout

async function open(
  name: string,
  propertyId: string,
  typed: Partial<CheckoutFormFields> = {},
  nights = 3,
  /** Where it was chosen, at the prices of then. */
  earlier = createBackend(),
) {
  const customer = customerOf(earlier, name)
  const { form, dates, guests, roomsSelections, zantorOfferSelection } = await customer.choose(
    propertyId,
    laterStayOf(nights),
  )
  const { genericProperty } = await customer.ask(GetGenericPropertyQuery, {
    id: propertyId,
    input: { propertyId, price: toPriceInput(defaultPrice) },
  })
  const billing = { billingName: 'A. Holder', billingStreet: 'Ring 1', billingZip: '1010' }
  checkout = beginCheckout(zantorOfferSelection)
  checkout.form({ ...form, ...billing, billingCity: 'Vienna', ...typed })
  const app = await renderScreen('CheckoutDetailsPayment', CheckoutDetailsPaymentScreen, {
    token: `session-of-${name}`,
    params: {
      checkout,
      property: takePropertySnapshot(genericProperty!),
      dates,
      guests: [...guests],
      roomsSelections,
    },
  })
  const sent = (operation: string) =>
    app.network.operations.filter(({ query }) => String(query).includes(operation))
  return {
    ...app,
    sent,
    offer: zantorOfferSelection?.offer,
    ledger: () => app.network.backend.ledger(),
    reachesHostedPayment: () =>
      waitFor(() => expect(app.getRoute()?.name).toBe('HostedPayment'), patience),
  }
}

type App = Awaited<ReturnType<typeof open>>

const button = () => screen.getByTestId('CheckoutDetailsPaymentScreen.completeButton')
const isReady = () => waitFor(() => expect(button()).toBeEnabled(), patience)
const radio = (name: string | RegExp) => screen.findByRole('radio', { name }, patience)
const see = (text: string | RegExp) => screen.findByText(text, {}, patience)
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

/** A button takes no second press within a second. */
async function press(name: string) {
  await pass(1000)
  await fireEvent.press(await screen.findByRole('button', { name }, patience))
}

async function complete() {
  await isReady()
  await press('Complete booking')
}

async function enterCard(number = '4242424242424242') {
  await fireEvent.press(await radio('Payment Credit Card'))
  await fireEvent.changeText(screen.getByTestId('CardField.number'), number)
  await fireEvent.changeText(screen.getByTestId('CardField.expiry'), '1299')
  await fireEvent.changeText(screen.getByTestId('CardField.cvc'), '123')
  await waitFor(() => expect(checkout.form().billingCountry).not.toBe(''), patience)
}

async function applyCode(code: string) {
  await fireEvent.changeText(screen.getByLabelText('Do you have a voucher code?'), code)
  await press('Update total')
}

/** Such a booking needs no other payment: its press books. */
async function coverPriceByCode() {
  await isReady()
  await applyCode('ONTHEHOUSE')
  await see('Delete voucher code')
}

/** The same person books with that code on another device. */
async function bookElsewhere({ network }: { network: Network }) {
  const elsewhere = customerOf(network.backend, 'anna')
  const order = await elsewhere.choose(supplierHotel)
  const input = formDataToBookingInput({ ...order, qzVoucherCode: 'ONTHEHOUSE' })
  const { user } = await elsewhere.ask(CreateKelmoraPspCheckoutQuery, { input })
  return user.auth.kelmoraPspCreateCheckout.createKelmoraPspCheckoutResponse!.qzPaymentId!
}

/** From one step back, where the street was corrected. */
async function returnFrom(app: App) {
  const { params } = app.getRoute()!
  await app.goBack()
  expect(app.getRoute()?.name).toBe('TabNavigator')
  checkout.form({ ...checkout.form(), street: 'Am Hang 3', billingCountry: '' })
  const asked = app.sent('RecalculateFinalPrice').length
  await app.cover('CheckoutDetailsPayment', params)
  return () => app.sent('RecalculateFinalPrice').slice(asked)
}

/** The next request that holds the text reaches the backend, but its answer waits, or is lost. */
function holdAnswer(text: string) {
  const { fetch } = global
  let end: (isLost: boolean) => void
  const ending = new Promise<boolean>((resolve) => (end = resolve))
  let isAwaited = true
  global.fetch = async (address, request) => {
    const isMeant = isAwaited && `${address} ${request?.body}`.includes(text)
    if (isMeant) isAwaited = false
    const response = await fetch(address, request)
    if (isMeant && (await ending)) throw new TypeError('Network request failed')
    return response
  }
  return { deliver: () => act(async () => end(false)), lose: () => act(async () => end(true)) }
}

const raise = (backend: Backend, names: string[], getAmount: () => number) =>
  changeAnswers<Price>(backend, names, (price) => ({ ...price, value: price.value + getAmount() }))

test('who may not book is told so, and offered nothing', async () => {
  await open('tom', supplierHotel)
  await see(/^Booking for this user is currently not allowed/)
  expect(screen.queryByText('Complete booking')).toBeNull()
})

test('a card kit that does not start is offered another try, and leaves PayPal as it is', async () => {
  const start = jest.fn(async () => {})
  jest
    .spyOn(cardKit, 'CardKit')
    .mockImplementation(({ failure }) => <>{failure(new Error('No kit'), start)}</>)
  const app = await open('anna', supplierHotel)
  await fireEvent.press(await radio('Payment Credit Card'))
  await press('Try again')
  // Once by itself, and once as asked.
  expect(start).toHaveBeenCalledTimes(2)

  await fireEvent.press(await radio('Pay with PayPal'))
  await complete()
  await app.reachesHostedPayment()
})

test('countries that cannot be had are offered another try, as no card pays without them', async () => {
  const backend = createBackend()
  let isOut = true
  jest.spyOn(schema, 'createBackend').mockReturnValue({
    ...backend,
    execute: async (operation) =>
      isOut && /\bcountries\b/.test(String(operation.query))
        ? { data: null }
        : backend.execute(operation),
  })
  await open('anna', supplierHotel)
  await fireEvent.press(await radio('Payment Credit Card'))
  await see('Try again')
  await pass(1000)
  isOut = false
  await press('Try again')
  await see('Austria')
})

test('a country that comes after the press is not called missing any more', async () => {
  const backend = createBackend()
  const deliver = holdAnswers({ backend }, 'countries')
  jest.spyOn(schema, 'createBackend').mockReturnValue(backend)
  await open('anna', supplierHotel)
  await fireEvent.press(await radio('Payment Credit Card'))
  await complete()
  await see('To continue, please correct the errors below.')
  await act(async () => deliver())
  await see('Austria')
  // That of the card, which is empty.
  expect(screen.getAllByText('This field is required.')).toHaveLength(1)
})

test('the form that has opened does not wait for its price once more', async () => {
  const app = await open('anna', supplierHotel)
  await fireEvent.press(await radio('Payment Credit Card'))
  await see('Austria')
  await isReady()
  expect(app.sent('RecalculateFinalPrice')).toMatchObject([
    { variables: { input: { data: { billingCountryCode: 'AT' } } } },
  ])
})

test.each([supplierHotel, ownHotel])(
  'after a night %s costs what it costs now, on the whole page, and can be booked',
  async (hotel) => {
    const app = await open('anna', hotel)
    await isReady()
    // Not that of the city, which has no part in the campaign.
    const amounts = () => screen.getAllByText(/^€\d{3}/).map(({ props }) => props.children)
    const former = amounts()
    app.network.backend.switchCampaign(true)
    await leaveApp()
    await comeBack(9 * 3_600_000)
    await waitFor(() => expect(amounts().filter((each) => former.includes(each))).toEqual([]))
    await complete()
    await app.reachesHostedPayment()
  },
)

test('other terms that come with a lower price are told before they can be ordered', async () => {
  const app = await open('anna', supplierHotel)
  await isReady()
  app.network.backend.switchCampaign(true)
  changeAnswers(app.network.backend, ['cancellationPolicyChanged'], () => true)
  await leaveApp()
  await comeBack(9 * 3_600_000)
  await see('Cancellation policy changed.')
  await fireEvent.press(button())
  await pass(1000)
  expect(app.sent('Checkout(')).toEqual([])

  await press('Close')
  await complete()
  await app.reachesHostedPayment()
})

test('a total that never is the price of the offer has it verified once, and can be booked', async () => {
  const backend = createBackend()
  raise(backend, ['bookingTotalPrice'], () => 7.5)
  jest.spyOn(schema, 'createBackend').mockReturnValue(backend)
  const app = await open('ben', supplierHotel)
  await isReady()
  await applyCode('TRIP10')
  await press('Delete voucher code')
  await applyCode('WELCOME20')
  await see('Delete voucher code')
  await isReady()
  expect(app.sent('verifyPropertyAvailability')).toHaveLength(1)
})

test('prices that fall with each answer are renewed once for each choice, and can be paid', async () => {
  const app = await open('anna', ownHotel)
  const renewals = () => app.sent('$isZantor').length
  await isReady()
  let discount = 0
  const roomPrices = [1, 2, 3, 4, 5, 6].map((persons) => `price${persons}Data`)
  raise(app.network.backend, ['bookingTotalPrice', ...roomPrices], () => (discount -= 5))
  for (const [index, country] of ['DE', 'IT'].entries()) {
    await act(async () => void checkout.form({ ...checkout.form(), billingCountry: country }))
    await isReady()
    await pass(3000)
    expect(renewals()).toBe(index + 1)
    expect(button()).toBeEnabled()
  }
})

describe('more than was last shown', () => {
  const chooseVoucher = async () =>
    fireEvent.press(await screen.findByRole('checkbox', { name: /Marketer/ }, patience))
  const raisePrice = ({ network }: App) =>
    raise(network.backend, ['bookingTotalPrice', 'bookingFinalPrice'], () => 20)

  test.each<[string, string, string, () => unknown, (app: App) => unknown]>([
    ['the price rises', 'anna', supplierHotel, () => {}, raisePrice],
    [
      'the deposit goes',
      'anna',
      ownHotel,
      () => {},
      ({ network }) => changeAnswers(network.backend, ['isDepositPaymentPossible'], () => false),
    ],
    ['a code is used up elsewhere', 'anna', supplierHotel, coverPriceByCode, bookElsewhere],
    [
      'a voucher has to pay more',
      'clara',
      supplierHotel,
      chooseVoucher,
      ({ network }) => raise(network.backend, ['bookingTotalPrice'], () => 20),
    ],
  ])('is told before it can be paid: %s', async (_, name, hotel, choose, happen) => {
    const app = await open(name, hotel)
    await isReady()
    await choose()
    await isReady()
    await leaveApp()
    await happen(app)
    await comeBack(20 * 60_000)
    await see('Price changed.')
    await fireEvent.press(button())
    await pass(1000)
    expect(app.sent('Checkout(')).toEqual([])

    await press('Close')
    await complete()
    await waitFor(() => expect(app.sent('Checkout(')).toHaveLength(1), patience)
  })

  test.each([supplierHotel, ownHotel])(
    'is told before it can be paid if %s was chosen for less, and once',
    async (hotel) => {
      const earlier = createBackend()
      earlier.switchCampaign(true)
      const app = await open('anna', hotel, {}, 3, earlier)
      await see('Price changed.')
      await fireEvent.press(button())
      await pass(1000)
      expect(app.sent('Checkout(')).toEqual([])

      await press('Close')
      await isReady()
      await returnFrom(app)
      await complete()
      await app.reachesHostedPayment()
    },
  )

  test('is told once a page above has closed, and whatever was chosen before the answer', async () => {
    const app = await open('anna', ownHotel)
    await isReady()
    raisePrice(app)
    await leaveApp()
    const answer = holdAnswer('RecalculateFinalPrice')
    await comeBack(20 * 60_000)
    await fireEvent.press(await radio(/Full payment/))
    await app.cover('HotelDetails')
    await answer.deliver()
    await pass(1000)
    expect(screen.queryByText('Price changed.')).toBeNull()
    await app.goBack()
    await fireEvent.press(button())
    await see('Price changed.')
    expect(app.sent('Checkout(')).toEqual([])
    // The form was not sent.
    await app.returnToTabs()
    expect(screen.queryByText('Your booking has not been sent')).toBeNull()
  })

  test('is told also if what has no part in the price was chosen without a connection', async () => {
    const { network } = await open('ben', supplierHotel)
    await fireEvent.press(await screen.findByRole('checkbox', { name: /eVoucher/ }, patience))
    await isReady()
    await leaveApp()
    changeAnswers<Price>(network.backend, ['eVoucherPrice'], (price) => ({ ...price, value: 1 }))
    network.isUp = false
    await act(checkConnectivity)
    await comeBack(20 * 60_000)
    await fireEvent.press(await radio('Pay with PayPal'))
    await fireEvent.changeText(screen.getByLabelText('Do you have a voucher code?'), 'TRIP')
    network.isUp = true
    await act(checkConnectivity)
    await see('Price changed.')
  })

  test('is told alone, also if an order has failed for it', async () => {
    const app = await open('anna', ownHotel, { street: 'UNEXPECTED_ERROR' })
    await isReady()
    changeAnswers(app.network.backend, ['isDepositPaymentPossible'], () => false)
    await complete()
    await see('Price changed.')
    await pass(1000)
    expect(screen.queryByText('Something went wrong.')).toBeNull()
  })

  test.each<[string, string, (app: App) => unknown]>([
    ['a higher price', ownHotel, raisePrice],
    [
      'other terms',
      supplierHotel,
      ({ network: { backend } }) => {
        backend.switchCampaign(true)
        changeAnswers(backend, ['cancellationPolicyChanged'], () => true)
      },
    ],
  ])('is no news of a stay that can no longer begin: %s', async (_, hotel, happen) => {
    const app = await open('anna', hotel)
    await isReady()
    await happen(app)
    await leaveApp()
    jest.spyOn(days, 'getToday').mockReturnValue('2999-12-31')
    await comeBack(9 * 3_600_000)
    await pass(1000)
    await see('Choose new dates')
    expect(screen.queryByText(/changed\.$/)).toBeNull()
  })

  test('is nothing that a person chooses, nor a cent in each answer', async () => {
    const backend = createBackend()
    let cents = 0
    raise(
      backend,
      ['bookingTotalPrice', 'bookingFinalPrice', 'depositPrice'],
      () => (cents += 0.01),
    )
    jest.spyOn(schema, 'createBackend').mockReturnValue(backend)
    const app = await open('emil', hotelWith('VOYARO', 'PRICE_DEAL'))
    for (const choice of [/Full payment/, /Book normal price/, /Deposit only/, /Full payment/]) {
      await isReady()
      await fireEvent.press(await radio(choice))
      await isReady()
      await leaveApp()
      await comeBack(20 * 60_000)
      await pass(1000)
    }
    await complete()
    await app.reachesHostedPayment()
  })
})

test.each(['before', 'after'])(
  'a price whose answer is lost just %s the return is asked for anew by itself',
  async (time) => {
    await open('anna', supplierHotel)
    await isReady()
    const answer = holdAnswer('RecalculateFinalPrice')
    await applyCode('TRIP10')
    await leaveApp()
    if (time === 'before') await answer.lose()
    await comeBack(3000)
    if (time === 'after') await answer.lose()
    expect(screen.queryByText('Try again')).toBeNull()
    await see('Delete voucher code')
    await isReady()
  },
)

test('nothing is ordered without the consent, and then the hosted page opens', async () => {
  const app = await open('anna', supplierHotel, { termsAccepted: false })
  await complete()
  await see('To continue, please correct the errors below.')
  expect(app.ledger()).toEqual([])

  await fireEvent.press(screen.getByRole('checkbox', { name: /general terms/ }))
  await complete()
  await app.reachesHostedPayment()
  expect(app.getRoute()?.params).toMatchObject({
    redirectUrl: expect.stringMatching(/^http.*\/hosted\//),
    checkPaymentStatusImmediately: false,
  })
})

test('a slow checkout is made once, and the screen cannot be left before its answer', async () => {
  const app = await open('anna', supplierHotel)
  await fireEvent.press(await radio('Pay with PayPal'))
  const answer = holdAnswer('CreatePaypalCheckout')
  await complete()
  await pass(5000)
  await fireEvent.press(button())
  await app.goBack()
  await answer.deliver()
  await app.reachesHostedPayment()
  expect(app.ledger()).toHaveLength(1)
})

test('the next step of a slow payment opens above no page but its own', async () => {
  const app = await open('anna', supplierHotel)
  const checkout = holdAnswer('CreateHostedCheckout')
  await complete()
  await app.cover('HotelDetails')
  await checkout.deliver()
  await pass(3000)
  expect(app.getRoute()?.name).toBe('HotelDetails')
  await app.goBack()
  await app.reachesHostedPayment()
  expect(app.ledger()).toHaveLength(1)
})

test.each<['lose' | 'deliver', string, object[]]>([
  ['lose', 'Your booking may have been made', []],
  ['deliver', 'TabNavigator', [{ isHandedIn: true }]],
])(
  'an order below the page of a link lets a booking there lead home, and is not forgotten: %s',
  async (end, text, kept) => {
    const app = await open('anna', supplierHotel)
    await coverPriceByCode()
    const answer = holdAnswer('CreateKelmoraPspCheckout')
    await complete()
    await app.returnToTabs()
    expect(app.getRoute()?.name).toBe('CheckoutDetailsPayment')
    await app.cover('HotelDetails')
    await app.returnToTabs()
    expect(app.getRoute()?.name).toBe('TabNavigator')
    await answer[end]()
    await see(text)
    expect(unsettledPayments()['anna@voyaro.example'] ?? []).toMatchObject(kept)
  },
)

test('a doubt whose dialog waits below the page of a link is told of when a booking there leads home', async () => {
  const app = await open('anna', supplierHotel)
  await coverPriceByCode()
  const answer = holdAnswer('CreateKelmoraPspCheckout')
  await complete()
  await app.cover('HotelDetails')
  await answer.lose()
  await pass(1000)
  expect(screen.queryByText('Your booking may have been made')).toBeNull()
  await app.returnToTabs()
  await see('Your booking may have been made')
})

test('a checkout that is never answered lets go of the screen, and its late answer is dropped', async () => {
  const app = await open('anna', supplierHotel)
  const answer = holdAnswer('CreateHostedCheckout')
  await complete()
  await pass(180_000)
  await see('Something went wrong.')
  await answer.deliver()
  await isReady()
  expect(app.getRoute()?.name).toBe('CheckoutDetailsPayment')

  holdAnswer('CreateHostedCheckout')
  await complete()
  expect(screen.queryByText('Something went wrong.')).toBeNull()
})

test('a session that ends at the press leaves an earlier payment in doubt', async () => {
  keepPayment('anna@voyaro.example', 7)
  const { network, sent } = await open('anna', supplierHotel)
  await isReady()
  const { execute } = network.backend
  network.backend.execute = async (operation) =>
    String(operation.query).includes('GetPaymentStatusQuery')
      ? { errors: [new GraphQLError('Ended', { extensions: { code: 'NOT_AUTHORIZED' } })] }
      : execute(operation)
  await complete()
  await pass(3000)
  expect(screen.queryByText(/^Something went wrong|^Your booking may have been made/)).toBeNull()
  expect(unsettledPayments()).toEqual({ 'anna@voyaro.example': [{ qzPaymentId: 7 }] })
  expect(sent('Checkout(')).toEqual([])
})

test('a press whose account is not known yet asks for it and goes on, once', async () => {
  const backend = createBackend()
  let isOut = true
  jest.spyOn(schema, 'createBackend').mockReturnValue({
    ...backend,
    execute: async (operation) =>
      isOut && String(operation.query).includes('CurrentUserInfo')
        ? { data: null }
        : backend.execute(operation),
  })
  const app = await open('anna', supplierHotel)
  await complete()
  await see('Your booking has not been sent')
  expect(app.sent('Checkout(')).toEqual([])

  isOut = false
  const account = holdAnswer('CurrentUserInfo')
  await complete()
  await pass(1000)
  await fireEvent.press(button())
  await account.deliver()
  await app.reachesHostedPayment()
  expect(app.ledger()).toHaveLength(1)
})

describe('an earlier payment', () => {
  const anna = 'anna@voyaro.example'
  beforeEach(() => {
    keepPayment(anna, 7)
    notePayment(7, { isHandedIn: true })
  })

  test('is told of only when its dialog is answered, which a link may have covered', async () => {
    const app = await open('anna', supplierHotel)
    await complete()
    await app.cover('HotelDetails')
    await pass(5000)
    expect(unsettledPayments()[anna]).toEqual([{ qzPaymentId: 7, isHandedIn: true }])
    await app.goBack()
    await see('Your earlier payment is not confirmed yet')
    await press('My bookings')
    expect(app.getRoute()?.name).toBe('Bookings')
    expect(unsettledPayments()[anna]).toMatchObject([{ told: 'inProgress' }])
    expect(app.sent('Checkout(')).toEqual([])
  })

  test('is told of once a list of options has closed, as iOS shows no dialog above it', async () => {
    const app = await open('anna', ownHotel)
    const qzPaymentId = await bookElsewhere(app)
    await isReady()
    await press('Time of check in')
    const option = await see('12:00')
    await act(async () => keepPayment(anna, qzPaymentId))
    await pass(3000)
    expect(screen.queryByText('Your earlier payment went through')).toBeNull()
    await fireEvent(option, 'requestClose')
    await see('Your earlier payment went through')
  })

  test('that cannot be asked after is not taken for an order', async () => {
    const { network, sent } = await open('anna', supplierHotel)
    const { execute } = network.backend
    network.backend.execute = async (operation) =>
      String(operation.query).includes('GetPaymentStatusQuery') ? {} : execute(operation)
    await complete()
    await see('Your earlier payment is not confirmed yet')
    expect(sent('Checkout(')).toEqual([])
  })

  describe('that the device withholds at the start', () => {
    let device: jest.SpyInstance
    beforeEach(async () => {
      const { get } = keyValueStore
      device = jest
        .spyOn(keyValueStore, 'get')
        .mockImplementation((key) =>
          key === 'unsettledPayments' ? Promise.reject(new Error('busy')) : get(key),
        )
      unsettledPayments({})
      await restoreUnsettledPayments()
    })
    afterEach(async () => {
      device.mockRestore()
      await act(restoreUnsettledPayments)
    })

    test('is looked for at the press', async () => {
      const { sent } = await open('anna', supplierHotel)
      device.mockRestore()
      await complete()
      await see('Your earlier payment is not confirmed yet')
      expect(sent('Checkout(')).toEqual([])
    })

    test('stops nobody while it cannot be read', async () => {
      const { reachesHostedPayment } = await open('anna', supplierHotel)
      await complete()
      await reachesHostedPayment()
    })
  })
})

describe('a card', () => {
  test.each([
    ['declined', '/cards/', undefined],
    ['not charged', 'CreateStripeCheckout', [{ qzPaymentId: 7_000_000_001 }]],
  ])('that is %s after its screen has gone counts as such', async (_, awaited, kept) => {
    await open('anna', supplierHotel)
    await enterCard('4000000000000002')
    const answer = holdAnswer(awaited)
    await complete()
    await pass(1000)
    await screen.unmount()
    await answer.deliver()
    await pass(1000)
    expect(unsettledPayments()).toEqual({ 'anna@voyaro.example': kept })
  })

  test.each<[string, (app: App) => Promise<void>, (app: App) => Promise<void>]>([
    ['its own payment', (app) => app.cover('HotelDetails'), (app) => app.goBack()],
    ['the app', leaveApp, () => comeBack()],
  ])('is charged only while %s is in front', async (_, leave, goBack) => {
    const app = await open('anna', supplierHotel)
    await enterCard()
    const answer = holdAnswer('CreateStripeCheckout')
    await complete()
    await leave(app)
    await answer.deliver()
    await pass(3000)
    expect(app.ledger()).toMatchObject([{ state: 'open' }])
    await goBack(app)
    await app.reachesHostedPayment()
    expect(app.ledger()).toMatchObject([{ state: 'BOOKING_CREATED' }])
  })

  test.each([
    ['is declined', 'RequiresPaymentMethod', 'Your booking has not been sent'],
    ['its bank may still agree to', 'RequiresAction', 'Your booking may have been made'],
  ])('that %s below the page of a link is told of there', async (_, status, news) => {
    const { confirmCardPayment } = cardKit
    jest
      .spyOn(cardKit, 'confirmCardPayment')
      .mockImplementation(async (...card) => ({ ...(await confirmCardPayment(...card)), status }))
    const app = await open('anna', supplierHotel)
    await enterCard('4000000000000002')
    const answer = holdAnswer('/cards/')
    await complete()
    await pass(1000)
    await app.cover('HotelDetails')
    await answer.deliver()
    await see(news)
    await app.goBack()
    await see('Credit card info is invalid or it was declined.')
  })

  test('that is declined stays typed, and is forgotten with its field', async () => {
    const app = await open('anna', supplierHotel)
    await enterCard('4000000000000002')
    await complete()
    await see('Credit card info is invalid or it was declined.')
    expect(screen.queryByText(/required fields|errors below/)).toBeNull()
    expect(screen.getByTestId('CardField.number')).toHaveDisplayValue('4000 0000 0000 0002')
    expect(JSON.stringify(app.network.operations)).not.toMatch(/4000 ?0000/)

    await fireEvent.press(await radio('Pay with PayPal'))
    await fireEvent.press(await radio('Payment Credit Card'))
    await complete()
    await see('This field is required.')
    expect(app.ledger()).toHaveLength(1)
  })

  test('whose answer is lost is asked after, and not charged again', async () => {
    const app = await open('anna', supplierHotel)
    await enterCard()
    const answer = holdAnswer('/cards/')
    await complete()
    await answer.lose()
    await see('Your payment is not confirmed yet')
    await press('Ask again')
    await app.reachesHostedPayment()
    expect(app.ledger()).toHaveLength(1)
  })
})

test.each([
  [/Deposit only/, { isDeposit: true, isPriceDeal: false }],
  [/Full payment/, undefined],
])('own rooms start with the deposit, and %s is what is ordered', async (choice, discountInput) => {
  const app = await open('anna', ownHotel)
  expect(await radio(/Deposit only/)).toBeChecked()
  // Only the club takes bank transfers.
  expect(screen.queryByText(/transfer it to us/)).toBeNull()
  await fireEvent.press(await radio(choice))
  // The billing country has the price calculated anew.
  await enterCard()
  await complete()
  await app.reachesHostedPayment()
  const { input } = app.sent('CreateStripeCheckout')[0]!.variables as { input: { data: object } }
  expect(Reflect.get(input.data, 'discountInput')).toEqual(discountInput)
})

describe('a deal', () => {
  const pointsHotel = hotelWith('VOYARO', 'PRICE_DEAL')

  test('is chosen for who can afford it, and stays off once the normal price was pressed', async () => {
    const app = await open('emil', pointsHotel)
    expect(await radio(/Book (Price|Aurelis) Deal/)).toBeChecked()
    await see(/^I hereby acknowledge/)

    await fireEvent.press(await radio(/Book normal price/))
    await enterCard()
    await complete()
    await app.reachesHostedPayment()
    expect(app.ledger().map(({ flow }) => flow)).toEqual(['STRIPE'])
  })

  test.each([
    ['clara', false, "Sorry, you don't have enough points"],
    ['emil', true, 'Deal disabled'],
  ])('is out of reach for %s when the campaign is %s', async (name, campaignIsActive, reason) => {
    setConfiguration({ ...initialConfiguration, campaignIsActive })
    await open(name, pointsHotel)
    await see(reason)
    expect(await radio(/Book normal price/)).toBeChecked()
  })

  test.each([
    [1, 0],
    [2, 1],
  ])('of free nights has none to give for a stay of %i', async (nights, count) => {
    await open('emil', hotelWith('VOYARO', 'FIXED_PRICE_DEAL'), {}, nights)
    await isReady()
    expect(screen.queryAllByText('Get 2 nights for free')).toHaveLength(count)
  })

  test('of Direvodiz that was refused tells what it would cost for the offer as it is now', async () => {
    const street = 'UPDATED_OFFER_AVAILABLE'
    await open('ben', hotelWith('ZANTOR', 'BENEFIT_DEAL'), { street })
    const getCost = () => `€${(checkout.offer()!.offer.price.value - 120).toFixed(2)} + €120.00`
    const formerCost = getCost()
    await fireEvent.press(await radio(/Book normal price/))
    await isReady()
    expect(await radio(/Book with Tessarin/)).toHaveTextContent(formerCost, { exact: false })

    await complete()
    await see(/^Price changed\./)
    await press('Close')
    await isReady()
    expect(getCost()).not.toBe(formerCost)
    expect(await radio(/Book with Tessarin/)).toHaveTextContent(getCost(), { exact: false })
  })

  test('of Direvodiz is paid first, without a PIN, and its id goes with the main payment', async () => {
    const app = await open('ben', hotelWith('ZANTOR', 'BENEFIT_DEAL'), {
      noCbAndPjTermsAccepted: true,
    })
    expect(await radio(/Book with Tessarin/)).toBeChecked()
    await fireEvent.press(await radio('Pay with PayPal'))
    await complete()
    await app.reachesHostedPayment()
    expect(app.sent('CreatePaypalCheckout')[0]!.variables).toMatchObject({
      input: { data: { qzPaymentId: app.ledger()[0]!.id } },
    })
  })
})

describe('a voucher code', () => {
  test('does not count during a campaign, and is still chosen after it', async () => {
    const app = await open('anna', supplierHotel)
    await isReady()
    await applyCode('TRIP10')
    await see('Delete voucher code')
    const tellOfCampaign = (campaignIsActive: boolean) =>
      act(async () => setConfiguration({ ...initialConfiguration, campaignIsActive }))
    await tellOfCampaign(true)
    await see('Price changed.')
    await press('Close')
    await isReady()
    expect(JSON.stringify(app.sent('RecalculateFinalPrice').at(-1))).not.toContain('TRIP10')

    await tellOfCampaign(false)
    await see('Delete voucher code')
    await isReady()
  })

  test.each([3e-14, -0.01])('pays all also if the server leaves %d', async (rest) => {
    const app = await open('anna', supplierHotel)
    await isReady()
    changeAnswers<Price>(app.network.backend, ['bookingFinalPrice'], (price) => ({
      ...price,
      value: rest,
    }))
    await applyCode('ONTHEHOUSE')
    await see('Delete voucher code')
    expect(screen.queryByText('Payment options')).toBeNull()
    await complete()
    await app.reachesHostedPayment()
  })

  test('is refused with its reason, or lowers the price until it is deleted', async () => {
    const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility')
    await open('anna', supplierHotel)
    await isReady()
    await applyCode('bigtrip')
    await see(/booking value of €2,500\.00 or more/)
    expect(announce).toHaveBeenCalledWith(expect.stringContaining('€2,500.00'))
    await isReady()

    await applyCode(' onthehouse ')
    await see('Delete voucher code')
    screen.getByDisplayValue('ONTHEHOUSE')
    expect(announce).toHaveBeenLastCalledWith('Total €0.00')
    expect(screen.queryByText('Payment options')).toBeNull()
    await press('Delete voucher code')
    await see('Payment options')
  })

  test('whose calculation fails stops the booking until another try has brought the price', async () => {
    await open('anna', supplierHotel)
    await isReady()
    const answer = holdAnswer('TRIP10')
    await applyCode('TRIP10')
    expect(button()).toBeDisabled()
    await answer.lose()
    await see('We could not get the current price of your booking.')
    expect(button()).toBeDisabled()
    expect(screen.getByRole('button', { name: 'Update total' })).toBeEnabled()

    await press('Try again')
    await see('Delete voucher code')
    await isReady()
  })
})

test('a deposit stays chosen where the whole price allows one, and its own amount does not', async () => {
  const backend = createBackend()
  jest.spyOn(schema, 'createBackend').mockReturnValue({
    ...backend,
    execute: async (operation) => {
      const answer = await backend.execute(operation)
      const { input } = (operation.variables ?? {}) as { input?: { price?: { value: number } } }
      const isSmall = (input?.price?.value ?? Infinity) < 100
      return JSON.parse(
        JSON.stringify(answer, (key, value) =>
          key === 'isDepositPaymentPossible' ? value && !isSmall : value,
        ),
      )
    },
  })
  const app = await open('emil', hotelWith('VOYARO', 'FIXED_PRICE_DEAL'))
  await isReady()
  await pass(3000)
  expect(app.sent('RecalculateFinalPrice').length).toBeLessThan(6)
  await act(async () => void checkout.form({ ...checkout.form(), billingCountry: 'DE' }))
  await isReady()
  expect(await radio(/Deposit only/)).toBeChecked()
})

test('the price of former choices does not replace that of the present ones', async () => {
  await open('clara', supplierHotel)
  await isReady()
  const wholeStay = screen.getByRole('checkbox', { name: /Marketer/ })
  const answer = holdAnswer('evoucherOnBehalfOfMarketerAmt')
  await fireEvent.press(wholeStay)
  await fireEvent.press(wholeStay)
  await isReady()
  await answer.deliver()
  await pass(100)
  expect(button()).toBeEnabled()
  screen.getByText('Payment options')
})

describe('the e-payment', () => {
  const enterPin = async (pin: string) => {
    await fireEvent.changeText(await screen.findByLabelText('PIN', {}, patience), pin)
    await press('Confirm Code')
  }
  /** The right one arrives, but its answer does not. */
  const payWithPinUnheard = async (app: Awaited<ReturnType<typeof open>>) => {
    await isReady()
    await fireEvent.press(screen.getByRole('checkbox', { name: /Marketer/ }))
    await complete()
    await screen.findByLabelText('PIN', {}, patience)
    const answer = holdAnswer('ValidateSmsPin')
    await enterPin(app.ledger()[0]!.pin!)
    await answer.lose()
  }
  const takeEachPinOnce = ({ backend }: Network) => {
    const { execute } = backend
    const taken = new Set<unknown>()
    backend.execute = (operation) => {
      const code = operation.variables?.code
      const isTaken = taken.has(code)
      if (code !== undefined) taken.add(code)
      return execute(
        isTaken ? { ...operation, variables: { ...operation.variables, code: '' } } : operation,
      )
    }
  }

  test('asks for its PIN, and sends a new one after half a minute', async () => {
    const app = await open('clara', supplierHotel)
    await isReady()
    await fireEvent.press(screen.getByRole('checkbox', { name: /Marketer/ }))
    await complete()
    await enterPin('1')
    await see('The code is invalid.')
    expect(screen.queryByText('Send new code')).toBeNull()
    await pass(30_000)
    await press('Send new code')
    await waitFor(() => expect(app.sent('SendSmsPin')).toHaveLength(1), patience)

    app.network.isUp = false
    await enterPin('2')
    await see('Something went wrong.')
    app.network.isUp = true
    await enterPin(app.ledger()[0]!.pin!)
    await app.reachesHostedPayment()
    expect(screen.queryByText('Something went wrong.')).toBeNull()
    expect(app.ledger()).toHaveLength(1)
  })

  test('cannot be given up while its PIN is checked, for a minute at most', async () => {
    const app = await open('clara', supplierHotel)
    await isReady()
    await fireEvent.press(screen.getByRole('checkbox', { name: /Marketer/ }))
    await complete()
    const cancel = () => screen.queryByRole('button', { name: 'Cancel' })
    await screen.findByLabelText('PIN', {}, patience)
    expect(cancel()).toBeOnTheScreen()
    const answer = holdAnswer('ValidateSmsPin')
    await enterPin('1')
    expect(cancel()).toBeNull()

    // The dialog gives way to the page of a link, and is another one after that.
    await app.cover('HotelDetails')
    await pass(1000)
    await app.goBack()
    await screen.findByLabelText('PIN', {}, patience)
    expect(cancel()).toBeNull()
    await pass(60_000)
    await see('Something went wrong.')
    await press('Cancel')
    await answer.deliver()
    await isReady()
    expect(screen.queryByLabelText('PIN')).toBeNull()
  })

  test('whose PIN has paid all unheard goes on by itself', async () => {
    const app = await open('clara', supplierHotel)
    await payWithPinUnheard(app)
    await see('Something went wrong.')
    await app.reachesHostedPayment()
    expect(screen.queryByText('Something went wrong.')).toBeNull()
    expect(app.ledger()).toMatchObject([{ state: 'BOOKING_CREATED' }])
  })

  test('whose PIN has paid all unheard is found after its dialog was cancelled', async () => {
    const app = await open('clara', supplierHotel)
    await payWithPinUnheard(app)
    await press('Cancel')
    await app.reachesHostedPayment()
    expect(app.ledger()).toMatchObject([{ state: 'BOOKING_CREATED' }])
  })

  test('whose PIN was accepted unheard is not spent again unasked while the booking takes long', async () => {
    const app = await open('clara', supplierHotel, { street: 'BOOKING_NUMBER_GENERATED' })
    await payWithPinUnheard(app)
    await press('Cancel')
    await complete()
    await see('Your earlier payment is not confirmed yet')
    expect(app.ledger()).toHaveLength(1)
  })

  test.each([
    ['tried again', async () => {}],
    [
      'tried again after a look at another page',
      async (app: Awaited<ReturnType<typeof open>>) => {
        await app.cover('HotelDetails')
        await pass(1000)
        await app.goBack()
      },
    ],
    [
      'followed by a new one',
      async () => {
        await pass(30_000)
        await press('Send new code')
      },
    ],
  ])('whose PIN was accepted unheard and is %s books once', async (_, goOn) => {
    const app = await open('clara', supplierHotel, { street: 'BOOKING_NUMBER_GENERATED' })
    takeEachPinOnce(app.network)
    await payWithPinUnheard(app)
    await goOn(app)
    await enterPin(app.ledger()[0]!.pin!)
    await see('The code is invalid.')
    await press('Cancel')
    await complete()
    await see('Your earlier payment is not confirmed yet')
    expect(app.ledger()).toHaveLength(1)
  })

  test('that is rejected gives the balances back and keeps the code and the card', async () => {
    const app = await open('ben', supplierHotel, { street: 'KELMORAPSP_PAYMENT_REJECTED' })
    await isReady()
    await applyCode('TRIP10')
    await fireEvent.press(screen.getByRole('checkbox', { name: /Rebatica eVoucher/ }))
    await enterCard()
    await complete()
    await see(/not possible to apply some vouchers/)
    await press('Close')
    await isReady()
    expect(screen.getByRole('checkbox', { name: /Rebatica eVoucher/ })).not.toBeChecked()
    screen.getByText('Delete voucher code')
    screen.getByDisplayValue('4242 4242 4242 4242')
    expect(app.sent('UserCashbackStatus')).toHaveLength(2)
  })
})

describe('one step back and on again', () => {
  test('the code, the balance and the method are those that were chosen', async () => {
    const app = await open('ben', supplierHotel)
    await isReady()
    await applyCode('trip10')
    await see('Delete voucher code')
    await fireEvent.press(screen.getByRole('checkbox', { name: /Rebatica eVoucher/ }))
    await fireEvent.press(await radio('Pay with PayPal'))
    await isReady()

    const getPriceQuestions = await returnFrom(app)
    await isReady()
    expect(getPriceQuestions()).toHaveLength(1)
    expect(screen.getByRole('checkbox', { name: /Rebatica eVoucher/ })).toBeChecked()
    expect(await radio('Pay with PayPal')).toBeChecked()
    screen.getByDisplayValue('TRIP10')
    await press('Delete voucher code')
    await isReady()
    expect(getPriceQuestions()).toHaveLength(2)
    expect(screen.getByLabelText('Do you have a voucher code?')).toHaveDisplayValue('')
  })

  test.each([
    ['a deal', /Book (Price|Aurelis) Deal/, /Book normal price/],
    ['a deposit', /Deposit only/, /Full payment/],
  ])('%s is neither chosen anew nor lost, and has its price asked for once', async (_, yes, no) => {
    const app = await open('emil', hotelWith('VOYARO', 'PRICE_DEAL'))
    expect(await radio(yes)).toBeChecked()
    await isReady()

    const getPriceQuestions = await returnFrom(app)
    expect(await radio(yes)).toBeChecked()
    await isReady()
    // That of the deal, and that of what is paid.
    expect(getPriceQuestions()).toHaveLength(2)

    await fireEvent.press(await radio(no))
    await isReady()
    await returnFrom(app)
    expect(await radio(no)).toBeChecked()
    await isReady()
    expect(await radio(no)).toBeChecked()
  })

  const endDeposits = (backend: Backend) =>
    changeAnswers(backend, ['isDepositPaymentPossible'], () => false)

  test.each<[string, string, (backend: Backend) => unknown]>([
    ['a higher price', supplierHotel, (backend) => backend.switchCampaign(false)],
    ['a deposit that has gone', ownHotel, endDeposits],
    [
      'a deposit that has gone before a deal is priced',
      hotelWith('VOYARO', 'PRICE_DEAL'),
      endDeposits,
    ],
  ])('%s is told, and only once', async (_, hotel, happen) => {
    const backend = createBackend()
    backend.switchCampaign(true)
    jest.spyOn(schema, 'createBackend').mockReturnValue(backend)
    const app = await open('anna', hotel, {}, 3, backend)
    await isReady()
    await returnFrom(app)
    await isReady()
    expect(screen.queryByText('Price changed.')).toBeNull()

    happen(backend)
    const dealPrice = holdAnswer('"isPriceDeal":true')
    await returnFrom(app)
    await pass(3000)
    await dealPrice.deliver()
    await see('Price changed.')
    await press('Close')
    await isReady()
    await returnFrom(app)
    await complete()
    await app.reachesHostedPayment()
  })

  test('an offer that is dearer and has other terms tells of both, if its answer comes meanwhile', async () => {
    const earlier = createBackend()
    earlier.switchCampaign(true)
    const backend = createBackend()
    changeAnswers(backend, ['cancellationPolicyChanged'], () => true)
    jest.spyOn(schema, 'createBackend').mockReturnValue(backend)
    const deliver = holdAnswers({ backend }, 'verifyPropertyAvailability')
    const app = await open('anna', supplierHotel, {}, 3, earlier)
    await waitFor(() => expect(app.sent('verifyPropertyAvailability')).toHaveLength(1), patience)
    const { params } = app.getRoute()!
    await app.goBack()
    await act(async () => deliver())
    await pass(1000)
    await app.cover('CheckoutDetailsPayment', params)
    await see('Cancellation policy changed.')
    await press('Close')
    await see('Price changed.')
  })

  /** The questions of that name with these numbers stay without an answer. */
  function loseAnswers(
    { network }: Awaited<ReturnType<typeof open>>,
    name: string,
    ...numbers: number[]
  ) {
    const { execute } = network.backend
    let count = 0
    network.backend.execute = async (operation) =>
      String(operation.query).includes(name) && numbers.includes(++count)
        ? { errors: [new GraphQLError('Out of order')] }
        : execute(operation)
  }

  test.each(['RecalculateFinalPrice', 'UserBookingProcessConditionsQuery'])(
    'neither deal nor deposit is lost with an answer to %s',
    async (name) => {
      const app = await open('emil', hotelWith('VOYARO', 'PRICE_DEAL'))
      await isReady()
      loseAnswers(app, name, 2)
      await returnFrom(app)
      await see('We could not get the current price of your booking.')
      await press('Try again')
      expect(await radio(/Book (Price|Aurelis) Deal/)).toBeChecked()
      expect(await radio(/Deposit only/)).toBeChecked()
      await isReady()
    },
  )

  test("a code whose price can never be had stands in nobody's way", async () => {
    const app = await open('anna', supplierHotel)
    await isReady()
    loseAnswers(app, 'RecalculateFinalPrice', 1, 2, 3)
    await applyCode('trip10')
    await see('We could not get the current price of your booking.')
    await returnFrom(app)
    await press('Try again')
    await press('I want the normal price')
    await isReady()
    screen.getByDisplayValue('TRIP10')
    expect(screen.queryByText('Delete voucher code')).toBeNull()
  })

  test('the normal price takes the place of a deal without a price only when it is wanted', async () => {
    const app = await open('emil', hotelWith('VOYARO', 'PRICE_DEAL'))
    await isReady()
    // The deal's own, and that of what is paid.
    loseAnswers(app, 'RecalculateFinalPrice', 1, 2)
    await returnFrom(app)
    await see('We could not get the price of the deal.')
    await pass(1000)
    expect(button()).toBeDisabled()
    await press('I want the normal price')
    await isReady()
  })
})

test('a price of 0 is booked by the press alone, which waits for the connection', async () => {
  const { network } = await open('anna', supplierHotel)
  await coverPriceByCode()
  await isReady()

  network.isUp = false
  await act(checkConnectivity)
  expect(button()).toBeDisabled()
  network.isUp = true
  await act(checkConnectivity)
  expect(button()).toBeEnabled()
})

test('a changed offer is shown, and booked only with another press', async () => {
  const app = await open('anna', supplierHotel, { street: 'UPDATED_OFFER_AVAILABLE' })
  await enterCard()
  await complete()
  await see(/^Price changed\./)
  await press('Close')
  await isReady()
  expect(screen.queryByText(app.offer!.price.priceDisplay)).toBeNull()
  expect(app.ledger()).toEqual([])

  await complete()
  await app.reachesHostedPayment()
})

test('a voucher code that was used up elsewhere meanwhile is named, and no longer lowers the price', async () => {
  const app = await open('anna', supplierHotel)
  await coverPriceByCode()
  await bookElsewhere(app)
  await complete()
  await see(/has already been used by you/)
  await see('Payment options')
})

test('a price that the balances cover after all is asked for anew', async () => {
  const app = await open('anna', supplierHotel, { street: 'FULLY_COVERED_BY_KELMORAPSP' })
  await complete()
  await press('Close')
  await waitFor(() => expect(app.sent('RecalculateFinalPrice')).toHaveLength(2), patience)
})

test('a vanished offer leads back to the hotel, and is told of on no page above', async () => {
  const app = await open('anna', supplierHotel, { street: 'OFFER_NOT_AVAILABLE' })
  const checkout = holdAnswer('CreateHostedCheckout')
  await complete()
  await app.cover('HotelDetails')
  await checkout.deliver()
  await pass(1000)
  expect(screen.queryByText(/no longer available/, { includeHiddenElements: true })).toBeNull()
  await app.goBack()
  await press('Go back to hotel details')
  expect(app.getRoute()).toMatchObject({
    name: 'HotelDetails',
    params: { propertyId: supplierHotel, propertyType: 'ZANTOR', isLossTold: true },
  })
})
