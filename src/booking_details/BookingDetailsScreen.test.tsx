/*
 * Drives the booking details page against a test backend and checks what a person reads there and
 * which orders go out. Each test starts with `show`, which resolves only once the booking has
 * loaded, then presses buttons by their visible text and waits for the outcome. Several tests use
 * the `network` it returns to change, lose or block answers after that first load, so that the
 * page holds older facts than the backend. Anna's token is the default, so a test about one of
 * Dora's bookings has to hand over hers.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { createBackend } from '../../backend/schema'
import { changeBooking, loseAnswers, ofAnna, ofDora, ordersSent } from '../../testing/bookings'
import { changeAnswers } from '../../testing/network'
import { renderScreen } from '../../testing/renderScreen'
import { checkConnectivity } from '#/api/connectivity'
import { config } from '#/config'
import BookingDetailsScreen from './BookingDetailsScreen'

/**
 * Waits for the booking number to appear, so a test that goes on from here reads loaded content
 * and changes to the network touch only later requests. A call without `backend` gets a fresh one,
 * which keeps a decision made in one test out of the next.
 */
async function show(bookingNumber: string, token = ofAnna.token, backend = createBackend()) {
  const shown = await renderScreen('BookingDetails', BookingDetailsScreen, {
    params: { bookingNumber },
    token,
    backend,
  })
  await screen.findByText(bookingNumber)
  return shown
}

/** Longer than a lost order is looked up for. */
const patiently = { timeout: 15_000 }
// One patient wait may take 15 seconds by itself, longer than Jest's default limit of 5 seconds
// for a whole test.
jest.setTimeout(30_000)

// A row names the booking, the texts that must be there and those that must not. A string has to
// match a whole text, a pattern only part of it, so `/<\w+>/` proves that no markup tag is left in
// what is shown.
test.each<[keyof typeof ofAnna, (string | RegExp)[], (string | RegExp)[]]>([
  [
    'twoRooms',
    ['Your booking details', 'Number of Rooms: 2', 'Your message to the hotel', 'More information'],
    ['Property policies', /deposit of/],
  ],
  ['london', [/% deposit paid/, 'Outstanding Balance'], [/has to be paid/]],
  [
    'forSomebodyElse',
    ['Booked for someone else', 'Property policies', /was charged/],
    ['More information', 'Your message to the hotel', /<\w+>/],
  ],
  ['withInvoice', [/^Invoice requested on/], ['Request Invoice', 'Cancel booking']],
  [
    'cancelledWithNivolets',
    ['Cancelled Booking', /^You cancelled this booking/, 'Refund'],
    ['Request Invoice', 'Cancel booking', 'Join Kelmora'],
  ],
  [
    'flight',
    ['Departure Flights', 'Return Flights', 'Passenger 1', 'Online voucher'],
    ['Hotel Information', 'Your details'],
  ],
  ['pendingFlight', ['Booking Confirmation Pending'], ['Online voucher', 'Print voucher']],
  ['cancelledFlight', ['Cancelled Booking'], ['Online voucher', 'Print voucher']],
])('the booking %s', async (name, present, absent) => {
  await show(ofAnna[name])
  // A text may occur more than once, hence the first of many. `getAllByText` throws if there is
  // none, which already fails the test.
  for (const text of present) expect(screen.getAllByText(text)[0]).toBeOnTheScreen()
  for (const text of absent) expect(screen.queryByText(text)).toBeNull()
})

test.each([
  ['a booking', ofAnna.twoRooms, ofAnna.token],
  ['a deposit to pay', ofDora.depositDue, ofDora.token],
  ['an offer', ofDora.offer, ofDora.token],
])('%s shows the days that are written, also if they come with a time', async (_, ...booking) => {
  await show(...booking)
  // Takes each text that has at least one character, in the order of the page, so the comparison
  // below also notices a line that is missing, added or moved.
  const texts = () => screen.getAllByText(/./).map(({ children }) => children.join(''))
  const shown = texts()
  await screen.unmount()

  const backend = createBackend()
  // These fields get a time added to their day. 2030-06-01 becomes midnight at +14:00, which is
  // 10:00 on 31 May in UTC, so a page that converted it to local time would show another day than
  // in the first rendering.
  const days = ['arrival', 'departure', 'depositPaymentDueDate', 'fullPaymentDueDate']
  // In every other time zone this is still the day before.
  changeAnswers<string>(backend, days, (day) => `${day}T00:00:00.000+14:00`)
  await show(...booking, backend)
  expect(texts()).toEqual(shown)
})

test('a club booking names the rest to transfer and the account', async () => {
  await show(ofDora.depositPaid, ofDora.token)
  // The first element of the match is the whole phrase and is skipped; the second is the amount
  // between "transfer" and "to the following". If the sentence reads otherwise, `exec` gives null
  // and the destructuring fails the test.
  const [, amount] = /transfer (.+) to the following/.exec(
    screen.getByText(/to the following account/).children.join(''),
  )!
  // Two levels up is the element that holds both label and amount. Its joined text must be exactly
  // the label followed by the amount of the transfer sentence, so the two places cannot disagree.
  expect(screen.getByText('Outstanding Balance').parent?.parent).toHaveTextContent(
    `Outstanding Balance${amount}`,
  )
  expect(screen.getByText(new RegExp(`IBAN: ${config.AURELIS_BANK_IBAN}`))).toBeOnTheScreen()
  expect(screen.getByText(`Payment reference: ${ofDora.depositPaid}`)).toBeOnTheScreen()
})

test('without a connection it can be read and the service called, but not cancelled', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
  const { network } = await show(ofAnna.rome)
  expect(screen.getByText('Cancel booking')).toBeOnTheScreen()
  network.isUp = false
  // Switching `isUp` off changes only what the next check finds. The check has to run, and inside
  // `act`, before the page can react to it.
  await act(checkConnectivity)

  expect(screen.queryByText('Cancel booking')).toBeNull()
  // The page shows the number with no-break spaces. The text query collapses white space to plain
  // spaces by default, so the configured spelling still finds it.
  await userEvent.press(screen.getByText(config.CUSTOMER_SERVICE_PHONE))
  expect(openURL).toHaveBeenLastCalledWith('tel:+442079460123')
})

test('a request to cancel a journey is remembered by its button', async () => {
  const { getRoute, goBack } = await show(ofAnna.flight)
  await userEvent.press(screen.getByText('Cancel booking'))
  const { name, params } = getRoute()!
  expect(name).toBe('FlightCancellation')
  // Calls the callback that the details page put into the route's parameters, in place of filling
  // in and sending the form.
  await act(async () => (params as { onMessageSent(): void }).onMessageSent())
  await goBack()
  expect(screen.getByRole('button', { name: 'Flight cancellation request sent' })).toBeDisabled()
})

describe('an inquiry', () => {
  test.each([
    [ofDora.offer, 'Accept offer', 'Yes, data is confirmed', /^Payment reference/],
    [ofDora.offer, 'Reject offer', 'Yes', 'Cancelled inquiry'],
    [ofDora.waitingForHotel, 'Cancel request', 'Yes', 'We regret your cancellation.'],
  ])('%s is answered with "%s"', async (bookingNumber, action, yes, outcome) => {
    const { network } = await show(bookingNumber, ofDora.token)
    // The summary is shown only for what is no longer an inquiry, so its absence proves that the
    // booking is still undecided.
    expect(screen.queryByText('Summary')).toBeNull()
    await userEvent.press(screen.getByText(action))
    await userEvent.press(screen.getByText(yes))
    expect(await screen.findByText(outcome, {}, patiently)).toBeOnTheScreen()
    expect(ordersSent(network)).toHaveLength(1)
  })

  test('that has become a booking meanwhile is not cancelled', async () => {
    const { network } = await show(ofDora.waitingForHotel, ofDora.token)
    // The offer is made and accepted at the backend directly, past the app's network. The page
    // therefore still shows an open request, and `ordersSent` stays empty unless the app itself
    // sends something.
    network.backend.makeOffer(ofDora.waitingForHotel)
    await network.backend.execute({
      query: `mutation { user { auth { finishAnfrage(
        bookingNumber: "${ofDora.waitingForHotel}", approve: true
      ) { status } } } }`,
      headers: { Authorization: `Bearer ${ofDora.token}` },
    })
    await userEvent.press(screen.getByText('Cancel request'))
    await userEvent.press(screen.getByText('Yes'))
    expect(await screen.findByText('The offer has changed.', {}, patiently)).toBeOnTheScreen()
    expect(screen.getByText('Your booking is confirmed')).toBeOnTheScreen()
    expect(screen.getByText('Your booking details')).toBeOnTheScreen()
    expect(ordersSent(network)).toEqual([])
  })

  test.each([
    ['Accept offer', 'Yes, data is confirmed', /^Payment reference/],
    ['Reject offer', 'Yes', 'Cancelled inquiry'],
  ])('%s: a price that has changed is shown first', async (action, yes, outcome) => {
    const { network } = await show(ofDora.offer, ofDora.token)
    const decide = async () => {
      await userEvent.press(screen.getByText(action))
      await userEvent.press(screen.getByText(yes))
    }
    // Reads the first text that begins with €. It is called again after each step because the page
    // renders a new value.
    const readTotal = () => screen.getAllByText(/^€/)[0]!.props.children
    const before = readTotal()
    // The page has already read the earlier offer, so the first decision is made on an outdated
    // price. It must only bring the new price into view; the second decision then agrees to that
    // one and goes through.
    network.backend.makeOffer(ofDora.offer)
    await decide()
    expect(await screen.findByText('The offer has changed.', {}, patiently)).toBeOnTheScreen()
    expect(readTotal()).not.toBe(before)
    expect(screen.getByText(/^Your offer for Villa Carnowen .*€/)).toHaveTextContent(readTotal(), {
      exact: false,
    })
    expect(ordersSent(network)).toEqual([])
    await decide()
    expect(await screen.findByText(outcome, {}, patiently)).toBeOnTheScreen()
  })

  test('is accepted though each answer words the same offer in another way', async () => {
    const { network } = await show(ofDora.offer, ofDora.token)
    // None of these changes alters the deal: one fee comes as two halves (40 as 20 and 20), price
    // and deposit are off by one cent, and the arrival has a time. A strict comparison of the
    // answers would take this for a new offer and refuse to accept it.
    changeBooking(network, (booking) => {
      const [fee] = booking.fees.items
      const halfFee = { ...fee!, amount: { ...fee!.amount, value: fee!.amount.value / 2 } }
      booking.fees.items = [halfFee, halfFee]
      booking.price!.value += 0.01
      booking.depositPrice.value -= 0.01
      booking.arrival += 'T00:00:00'
    })
    await userEvent.press(screen.getByText('Accept offer'))
    await userEvent.press(screen.getByText('Yes, data is confirmed'))
    expect(await screen.findByText(/^Payment reference/, {}, patiently)).toBeOnTheScreen()
  })

  test('names beside the question the price and the deposit that are accepted', async () => {
    await show(ofDora.offer, ofDora.token)
    // The count goes from one to two because the question brings its own total, next to the one
    // already on the page.
    const countTotals = () => screen.getAllByText('Total incl. VAT').length
    expect(countTotals()).toBe(1)
    await userEvent.press(screen.getByText('Accept offer'))
    expect(countTotals()).toBe(2)
    expect(screen.getByText('30% deposit')).toBeOnTheScreen()
  })

  test('tells of a failure and offers its actions again', async () => {
    const { network } = await show(ofDora.offer, ofDora.token)
    const { execute } = network.backend
    // Only mutations fail. Queries still reach the original `execute`, so the booking can be read
    // while the decision cannot be made.
    network.backend.execute = async (operation) =>
      String(operation.query).startsWith('mutation') ? { data: null } : execute(operation)
    await userEvent.press(screen.getByText('Accept offer'))
    await userEvent.press(screen.getByText('Yes, data is confirmed'))
    expect(await screen.findByText('Please try again.', {}, patiently)).toBeOnTheScreen()
    expect(screen.getByRole('button', { name: 'Accept offer' })).toBeEnabled()
  })

  test.each([
    [ofDora.offer, 'Accept offer', 'Yes, data is confirmed', /^Payment reference/],
    [ofDora.offer, 'Reject offer', 'Yes', 'Cancelled inquiry'],
    [ofDora.waitingForHotel, 'Cancel request', 'Yes', 'We regret your cancellation.'],
  ])(
    '%s: "%s" is looked up when its answer is lost',
    async (bookingNumber, action, yes, outcome) => {
      const { network } = await show(bookingNumber, ofDora.token)
      // Comes after `show`, as the first load needs its answer. The single order counted at the
      // end shows that the outcome was found by asking, not by sending the decision again.
      loseAnswers(network)
      await userEvent.press(screen.getByText(action))
      await userEvent.press(screen.getByText(yes))
      expect(await screen.findByText(outcome, {}, patiently)).toBeOnTheScreen()
      expect(screen.queryByText('Something went wrong.')).toBeNull()
      expect(ordersSent(network)).toHaveLength(1)
    },
  )

  test('is told as accepted, and not offered again, when it cannot be fetched anew', async () => {
    const { network } = await show(ofDora.offer, ofDora.token)
    const { execute } = network.backend
    // The first call that finds an order among those sent is still answered by the original
    // function, but it replaces `execute` for the calls after it. From then on nothing can be
    // fetched, although the decision itself has reached the backend.
    network.backend.execute = (operation) => {
      if (ordersSent(network).length) network.backend.execute = async () => ({ data: null })
      return execute(operation)
    }
    await userEvent.press(screen.getByText('Accept offer'))
    await userEvent.press(screen.getByText('Yes, data is confirmed'))
    expect(await screen.findByText('Try again', {}, patiently)).toBeOnTheScreen()
    expect(screen.getByText('Your booking is confirmed')).toBeOnTheScreen()
    expect(screen.queryByText('Accept offer')).toBeNull()
  })

  test('is decided also when the person has gone on, and closes nothing', async () => {
    const { cover, getRoute } = await show(ofDora.offer, ofDora.token)
    await userEvent.press(screen.getByText('Accept offer'))
    await userEvent.press(screen.getByText('Yes, data is confirmed'))
    await cover('ContactOptions')
    // The details page lies under another one, so its texts count as hidden and are found only
    // with `includeHiddenElements`.
    await waitFor(
      () => expect(screen.getByText('Summary', { includeHiddenElements: true })).toBeOnTheScreen(),
      patiently,
    )
    expect(getRoute()?.name).toBe('ContactOptions')
  })
})
