/*
 * Checks that a booking is cancelled once, on terms the person has been able to read, and that the
 * outcome is told wherever the person is by then. `show` opens the page and hands back its
 * confirming button; the tests then hold, lose or alter answers before or after the press. The
 * order of these steps matters: a change made after `show` leaves the page with old terms, while a
 * held answer keeps the cancellation under way until it is released. `ordersSent` tells whether a
 * press really cancelled something or only brought new terms into view.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { AppState, Button } from 'react-native'
import { createBackend, type Backend } from '../../../backend/schema'
import { type LedgerEntry } from '../../../backend/world/payments/ledger'
import { changeBooking, loseAnswers, ofAnna, ofDora, ordersSent } from '../../../testing/bookings'
import { customerOf, hotelWith } from '../../../testing/checkout'
import { holdAnswers, letAnswersArrive } from '../../../testing/network'
import { renderScreen } from '../../../testing/renderScreen'
import { checkConnectivity } from '#/api/connectivity'
import { CreateKelmoraPspCheckoutQuery } from '#/booking_operations/CreateKelmoraPspCheckout'
import { formDataToBookingInput } from '#/booking_operations/formDataToBookingInput'
import { UserCashbackStatusQuery } from '#/booking_operations/UserCashbackStatusQuery'
import { ValidateSmsPinQuery } from '#/booking_operations/ValidateSmsPin'
import { type Booking } from '#/bookings/BookingDetailsGetQuery'
import { reportError } from '#/reporting/reportError'
import { Toast } from '#/ui/notices/Toast'
import BookingDetailsScreen from '../BookingDetailsScreen'
import BookingCancellationScreen from './BookingCancellationScreen'
import { CancelBookingQuery } from './CancelBookingQuery'

// Replaced so that the failing cases can read what was reported.
jest.mock('#/reporting/reportError')
// The fake clock runs along with real time, so ordinary waiting still works, and tests can also
// jump ahead as `afterReading` does.
beforeEach(() => jest.useFakeTimers({ advanceTimers: true }))
afterEach(() => jest.useRealTimers())

/**
 * Finding the button means that the terms have loaded, because it is looked for only after
 * rendering and waited for. `backend` has no default here; when it is left out, `renderScreen`
 * makes the choice.
 */
async function show(bookingNumber: string, token = ofAnna.token, backend?: Backend) {
  const shown = await renderScreen('BookingCancellation', BookingCancellationScreen, {
    params: { bookingNumber },
    token,
    backend,
  })
  return { ...shown, yes: await screen.findByTestId('BookingCancellation.cancelButton') }
}

test('a cancellation ends on its confirmation, above the booking', async () => {
  const { yes, getRoute, goBack, network } = await show(ofAnna.rome)
  expect(screen.getByText(/^Free cancellation until/)).toBeOnTheScreen()
  expect(screen.getByText(/^No fees will be charged/)).toBeOnTheScreen()
  await userEvent.press(yes)
  await waitFor(() => expect(getRoute()?.name).toBe('BookingCancellationConfirmation'))
  await goBack()
  // The cancellation page has gone from the history. Stepping back from the confirmation leads to
  // the details, marked as coming after a cancellation, and then to the list, not to the question
  // once more.
  expect(getRoute()).toMatchObject({
    name: 'BookingDetails',
    params: { bookingNumber: ofAnna.rome, isAfterCancellation: true },
  })
  await goBack()
  expect(getRoute()?.name).toBe('Bookings')
  expect(ordersSent(network)).toHaveLength(1)
})

test('where a cancellation costs something, no text says that it is free', async () => {
  await show(ofAnna.palermo)
  expect(screen.getByText(/^A cancellation costs/)).toBeOnTheScreen()
  expect(screen.queryByText(/No fees will be charged/)).toBeNull()
})

// Builds its own booking, since the voucher balance has to be known before and after. The
// checkout, the confirmation by pin and the page share one backend; with another one the page
// would not know the booking.
test('a stay that vouchers have paid is not called free where they are lost', async () => {
  const backend = createBackend()
  const { ask, choose } = customerOf(backend, 'clara')
  const askBalance = async () =>
    (await ask(UserCashbackStatusQuery)).user.auth.userCashbackStatus.directCashbacknfo!
      .eVoucherOnBehalfOfMarketerPrice!
  // The balance is read before the checkout, and all of it is put in as the voucher amount.
  const [order, balance] = [await choose(hotelWith('ZANTOR')), await askBalance()]
  const input = formDataToBookingInput({ ...order, evoucherOnBehalfOfMarketerAmt: balance })
  const { user } = await ask(CreateKelmoraPspCheckoutQuery, { input })
  const { qzPaymentId } = user.auth.kelmoraPspCreateCheckout.createKelmoraPspCheckoutResponse!
  // The ledger supplies the pin, which has to be confirmed before the page is opened, and the
  // number of the booking.
  const [{ pin, bookingNumber }] = backend.ledger() as [LedgerEntry]
  await ask(ValidateSmsPinQuery, { qzPaymentId: qzPaymentId!, code: pin! })

  const { yes, getRoute } = await show(bookingNumber, 'session-of-clara', backend)
  expect(screen.queryByText(/No fees will be charged/)).toBeNull()
  expect(screen.getByText('Non-refundable')).toBeOnTheScreen()
  await userEvent.press(yes)
  await waitFor(() => expect(getRoute()?.name).toBe('BookingCancellationConfirmation'))
  const price = order.zantorOfferSelection!.offer.price.value
  // The price stays deducted after the cancellation: from a balance of 500 and a price of 300, 200
  // remain. Had the vouchers come back, it would be 500 again.
  expect((await askBalance()).value).toBeCloseTo(balance.value - price)
})

test('the lines of a club stay add up to its total', async () => {
  await show(ofDora.depositPaid, ofDora.token)
  expect(screen.getByText('Final cleaning')).toBeOnTheScreen()
  // Matches only texts that are an amount and nothing else, so amounts within sentences are left
  // out.
  const amounts = screen.getAllByText(/^€[\d,.]+$/).map(({ props }) => props.children)
  // Removes the currency sign and the thousands separators, since `Number` cannot read them:
  // €1,250.00 becomes 1250. The first three amounts are taken, so the test depends on rate,
  // cleaning and total coming in this order.
  const [rate, cleaning, total] = amounts.map((each) => Number(each.replace(/[€,]/g, '')))
  expect(rate! + cleaning!).toBeCloseTo(total!)
})

test.each([
  [true, 'Try again'],
  [false, /only with .*internet connection/],
])(
  'a stored fee is never offered in place of that of today; connected: %s',
  async (isUp, notice) => {
    // Shows the details first, so that the booking has been loaded once, and then swaps in the
    // cancellation page within the same rendering. That way the page could find an earlier answer,
    // which it must not present as the current fee.
    function AfterDetails() {
      const [goesOn, setGoesOn] = useState(false)
      if (goesOn) return <BookingCancellationScreen />
      return (
        <>
          <BookingDetailsScreen />
          <Button title="Go on" onPress={() => setGoesOn(true)} />
        </>
      )
    }
    const { network } = await renderScreen('BookingCancellation', AfterDetails, {
      params: { bookingNumber: ofAnna.rome },
      token: ofAnna.token,
    })
    await screen.findByText(ofAnna.rome)
    // Set only after the details have loaded. From here no new terms can be had, either because
    // the backend answers with nothing or because there is no connection.
    network.backend.execute = async () => ({ data: null })
    network.isUp = isUp
    await act(checkConnectivity)
    await userEvent.press(screen.getByText('Go on'))
    expect(await screen.findByText(notice)).toBeOnTheScreen()
    expect(screen.queryByText('Refund')).toBeNull()
  },
)

test.each([
  [ofAnna.helsinki, 'CANCEL_PENDING'],
  [ofAnna.palermo, 'UNKNOWN_ERROR'],
])('%s fails with %s, and the dialog says where to write', async (bookingNumber, status) => {
  const { yes, getRoute } = await show(bookingNumber)
  await userEvent.press(yes)
  // The pattern ends with the booking number, so the person can see which booking to name when
  // writing.
  expect(
    await screen.findByText(new RegExp(`care@voyaro.example .* ${bookingNumber}$`)),
  ).toBeOnTheScreen()
  expect(reportError).toHaveBeenLastCalledWith(status, 'BookingCancellation')
  await userEvent.press(screen.getByText('Close'))
  // After a failure the button works again and the page stays, so the person can try once more.
  expect(yes).toBeEnabled()
  expect(getRoute()?.name).toBe('BookingCancellation')
})

test('"No" counts for nothing once the cancellation is on its way', async () => {
  const { yes, network, getRoute, goBack, cover } = await show(ofAnna.rome)
  // Keeps the answer back until `release` is called, so the cancellation is under way during the
  // steps between.
  const release = holdAnswers(network, 'cancelBooking')
  const sayNo = () => userEvent.press(screen.getByText('No, I do not want to cancel'))
  await userEvent.press(yes)
  await sayNo()
  expect(getRoute()?.name).toBe('BookingCancellation')

  await goBack()
  // Opens the page a second time. The refusal to leave must hold here too, although this page has
  // not sent the order itself.
  await cover('BookingCancellation', { bookingNumber: ofAnna.rome })
  await screen.findByTestId('BookingCancellation.cancelButton')
  await sayNo()
  expect(getRoute()?.name).toBe('BookingCancellation')
  await act(async () => release())
  expect(await screen.findByText('This booking is cancelled.')).toBeOnTheScreen()
})

test('an answer that comes after the person has left is told, and opens nothing', async () => {
  const { yes, network, getRoute, goBack, cover } = await show(ofAnna.rome)
  const release = holdAnswers(network, 'cancelBooking')
  await userEvent.press(yes)
  expect(yes).toBeDisabled()
  // Leaves before the answer arrives. The message must then appear on the page that is open, and
  // the confirmation must not be pushed over it.
  await goBack()
  await cover('ContactOptions')
  await act(async () => release())

  expect(await screen.findByText(/successfully cancelled/)).toBeOnTheScreen()
  expect(getRoute()?.name).toBe('ContactOptions')
  await waitFor(() =>
    expect(network.operations.filter(({ variables }) => variables?.status)).toHaveLength(1),
  )
})

test('under another page it does not go on offering what has been cancelled', async () => {
  const { yes, network, cover, goBack } = await show(ofAnna.rome)
  const release = holdAnswers(network, 'cancelBooking')
  await userEvent.press(yes)
  await cover('ContactOptions')
  // Released while the page is covered, so it learns of the outcome without being in view.
  await act(async () => release())
  expect(await screen.findByText(/successfully cancelled/)).toBeOnTheScreen()
  await goBack()
  expect(await screen.findByText('This booking is cancelled.')).toBeOnTheScreen()
})

test('opened anew meanwhile, it does not go on offering what has been cancelled', async () => {
  const { yes, network, cover, goBack } = await show(ofAnna.rome)
  const release = holdAnswers(network, 'cancelBooking')
  await userEvent.press(yes)
  await goBack()
  await cover('BookingCancellation', { bookingNumber: ofAnna.rome })
  // A page opened anew knows of the running cancellation from the start, so that knowledge cannot
  // live only in the page that sent it. An enabled button would allow a second order.
  expect(await screen.findByTestId('BookingCancellation.cancelButton')).toBeDisabled()
  await act(async () => release())
  expect(await screen.findByText('This booking is cancelled.')).toBeOnTheScreen()
})

test('a cancellation whose answer is lost is looked up, and ends like any other', async () => {
  const { yes, network, getRoute } = await show(ofAnna.rome)
  // The order arrives, but its answer does not. One order in the count shows that the app asked
  // for the state of the booking and did not cancel again.
  loseAnswers(network)
  await userEvent.press(yes)
  await waitFor(() => expect(getRoute()?.name).toBe('BookingCancellationConfirmation'))
  expect(ordersSent(network)).toHaveLength(1)
})

/**
 * Carries the number and its printed form together. Changing only one would make the booking
 * contradict itself, and the message quotes the printed one.
 */
const eighty = { value: 80, priceDisplay: '€80.00' }

/**
 * Moves the clock on by two seconds, enough for a press to count as agreement to terms just told.
 * A press made sooner sends nothing.
 */
const afterReading = () => act(() => jest.advanceTimersByTimeAsync(2000))

// Each row alters a single term, which must be enough to stop the cancellation. The last value is
// what follows the title in the message: only a changed fee is spelled out, so the others expect
// the title alone.
test.each<[string, (booking: Booking) => void, string]>([
  ['fee', (booking) => Object.assign(booking.cancellationFee, eighty), 'Cancellation Fees: €80.00'],
  ['refund', (booking) => Object.assign(booking.refund, eighty), ''],
  ['number of Nivolets', (booking) => (booking.refundPJDeal = 7), ''],
  ['refund type', (booking) => (booking.refundType = 'NONE'), ''],
])('a %s that has changed since is shown before anything is cancelled', async (_, change, fee) => {
  const { yes, network, getRoute } = await show(ofAnna.withNivolets)
  changeBooking(network, change)
  await userEvent.press(yes)
  const title = await screen.findByText('Cancellation policy changed.')
  expect(title.parent).toHaveTextContent(`Cancellation policy changed.${fee}`)
  expect(ordersSent(network)).toEqual([])

  await afterReading()
  await userEvent.press(yes)
  await waitFor(() => expect(getRoute()?.name).toBe('BookingCancellationConfirmation'))
})

test('amounts that differ by a cent in each answer are the same terms', async () => {
  const { yes, network, getRoute } = await show(ofAnna.rome)
  // Goes 1, 2, 1, 2 from answer to answer, so two successive ones differ: the fee gets 0.01 and
  // then 0.02 added, refund and Nivolets 1 and then 2. Comparing for exact equality would find new
  // terms at each press and the booking could not be cancelled.
  let cents = 0
  changeBooking(network, (booking) => {
    cents = cents === 1 ? 2 : 1
    booking.cancellationFee.value += cents / 100
    booking.refund.value += cents
    booking.refundPJDeal += cents
  })
  await userEvent.press(yes)
  await waitFor(() => expect(getRoute()?.name).toBe('BookingCancellationConfirmation'))
})

test('new terms are told at each press while the page cannot show them', async () => {
  const { yes, network } = await show(ofAnna.rome)
  changeBooking(network, (booking) => Object.assign(booking.cancellationFee, eighty))
  const { execute } = network.backend
  // Alternates between the two requests that a press causes. The first, which checks the terms, is
  // answered with the new fee; the second, which would refresh the page, gets nothing. The page
  // thus goes on showing the old fee.
  let isForPage = false
  network.backend.execute = async (operation) => {
    const answer = isForPage ? { data: null } : await execute(operation)
    isForPage = !isForPage
    return answer
  }
  await userEvent.press(yes)
  expect(await screen.findByText('Cancellation policy changed.')).toBeOnTheScreen()
  await afterReading()
  const asked = network.operations.length
  await userEvent.press(yes)
  // Waits for both requests of the second press; counting from `asked` leaves out those made
  // before it.
  await waitFor(() => expect(network.operations).toHaveLength(asked + 2))
  await letAnswersArrive()
  expect(screen.getByText('Cancellation policy changed.')).toBeOnTheScreen()
  expect(ordersSent(network)).toEqual([])
})

test('of terms that change twice, those on view are told', async () => {
  const { yes, network } = await show(ofAnna.rome)
  // A queue with one entry: the first answer takes €80.00, and once it is empty the later ones get
  // €100.00. The check after the press sees the first, the page then loads the second, and the
  // message has to name what the page shows.
  const fees = [eighty]
  changeBooking(network, (booking) => {
    const fee = fees.shift() ?? { value: 100, priceDisplay: '€100.00' }
    Object.assign(booking.cancellationFee, fee)
  })
  await userEvent.press(yes)
  expect(await screen.findByText('Cancellation Fees: €100.00')).toBeOnTheScreen()
  await letAnswersArrive()
  expect(screen.getByText('Cancellation Fees: €100.00')).toBeOnTheScreen()
})

test('new terms that were told on another page are told again on the way back', async () => {
  const { yes, network, cover, goBack } = await show(ofAnna.rome)
  changeBooking(network, (booking) => Object.assign(booking.cancellationFee, eighty))
  const release = holdAnswers(network)
  await userEvent.press(yes)
  await cover('ContactOptions')
  await act(async () => release())
  await screen.findByText('Cancellation policy changed.')
  await act(async () => Toast.hide())
  // The message has to be gone before stepping back, or the last expectation would be met by the
  // old one.
  await waitFor(() => expect(screen.queryByText('Cancellation policy changed.')).toBeNull())
  await goBack()
  expect(await screen.findByText('Cancellation policy changed.')).toBeOnTheScreen()
})

/** As one comes back to a page that was left open. */
async function comeBack() {
  // The record keeps each registration since the mock was last cleared, and the handler is its
  // second argument. Calling them with `active` stands for the app returning to the foreground.
  const listeners = jest.mocked(AppState.addEventListener).mock.calls
  await act(() => listeners.forEach(([, comeBack]) => comeBack('active')))
}

test('a fee that has risen overnight is told of, and can be read before a press agrees to it', async () => {
  const { yes, network, getRoute } = await show(ofAnna.rome)
  changeBooking(network, (booking) => Object.assign(booking.cancellationFee, eighty))
  await comeBack()
  await screen.findByText('Cancellation policy changed.')
  // Pressed right after the message appeared, so it cannot count as consent to the higher fee.
  // Only the press after the reading time cancels.
  await userEvent.press(yes)
  await letAnswersArrive()
  expect(screen.getByText('Cancellation policy changed.')).toBeOnTheScreen()
  expect(ordersSent(network)).toEqual([])

  await afterReading()
  await userEvent.press(yes)
  await waitFor(() => expect(getRoute()?.name).toBe('BookingCancellationConfirmation'))
})

test('a stay that was cancelled elsewhere reads so here and on the page below', async () => {
  // Renders both pages side by side, so one test can see that fresh data reaches the two of them.
  function WithDetails() {
    return (
      <>
        <BookingDetailsScreen />
        <BookingCancellationScreen />
      </>
    )
  }
  const { network } = await renderScreen('BookingCancellation', WithDetails, {
    params: { bookingNumber: ofAnna.rome },
    token: ofAnna.token,
  })
  await screen.findByTestId('BookingCancellation.cancelButton')
  await screen.findByText('Your booking details')
  // Cancels at the backend directly, as another device would. The app hears nothing of it until
  // `comeBack` makes it ask again.
  await network.backend.execute({
    query: CancelBookingQuery,
    variables: { bookingNumber: ofAnna.rome },
    headers: { Authorization: `Bearer ${ofAnna.token}` },
  })
  await comeBack()
  expect(await screen.findByText('This booking is cancelled.')).toBeOnTheScreen()
  expect(screen.queryByTestId('BookingCancellation.cancelButton')).toBeNull()
  expect(await screen.findByText('Cancelled Booking')).toBeOnTheScreen()
})

test('where a stay can no longer be cancelled, the page says where to write', async () => {
  const { network } = await show(ofAnna.rome)
  // Takes effect with the next answer, so the button was offered at first and has to disappear
  // when the person comes back.
  changeBooking(network, (booking) => (booking.isCancellable = false))
  await comeBack()
  expect(
    await screen.findByText(new RegExp(`care@voyaro.example .* ${ofAnna.rome}$`)),
  ).toBeOnTheScreen()
  expect(screen.queryByTestId('BookingCancellation.cancelButton')).toBeNull()
})
