import { bookRoom, goBackTo, leaveApp, logIn, payByCard, walkToPayment } from './steps'
import { expect, test } from './walk'

test('a booking can be read after a restart without a connection', async ({ phone, backend }) => {
  await walkToPayment(phone)
  await payByCard(phone)
  await phone.press('Go to your booking')
  await phone.sees('Your booking details')
  await phone.sees('Hotel Information')
  const [payment] = await backend.ledger()
  expect(payment).toMatchObject({ state: 'BOOKING_CREATED' })

  // The device is told a moment after the screen: of the booking, and of the list that it stands in.
  const placesKept = () =>
    [...phone.kept]
      .filter(([key, value]) => `${key} ${value}`.includes(payment!.bookingNumber))
      .map(([key]) => key.slice(0, key.indexOf('(')))
  await expect
    .poll(placesKept)
    .toEqual(expect.arrayContaining(['offline_user.auth.booking', 'offline_user.auth.bookings']))
  phone.hasConnection = false
  phone.restart()
  await phone.sees(/^It seems you are offline/)
  await phone.press('BookingsListItem.viewDetailsButton')
  await phone.sees('Hotel Information')
  await goBackTo(phone, 'Bookings and Enquiries')
})

test('after a declined card the way back leads through every screen', async ({
  phone,
  backend,
}) => {
  await walkToPayment(phone)
  phone.cardKit.nextOutcome = 'declined'
  await payByCard(phone)
  await phone.sees('Credit card info is invalid or it was declined.')
  expect(await backend.ledger()).toMatchObject([{ state: 'open' }])

  await goBackTo(phone, 'Complete your details', 'Review Selection', 'Select Room', 'List')
  await goBackTo(phone, 'Map', 'Our Accommodation World')
  await leaveApp(phone)
})

test('a charged card whose answer is lost is not charged again', async ({ phone, backend }) => {
  await walkToPayment(phone)
  phone.cardKit.nextOutcome = 'answerLost'
  await payByCard(phone)
  await phone.sees('Your payment is not confirmed yet')

  phone.hasConnection = true
  await phone.press('Ask again')
  await phone.press('Go to your booking')
  expect(await backend.ledger()).toMatchObject([{ state: 'BOOKING_CREATED' }])
})

test("a payment is found whose bank's check was closed, but agreed to all the same", async ({
  phone,
  backend,
}) => {
  await walkToPayment(phone)
  phone.cardKit.nextOutcome = 'checkClosed'
  await payByCard(phone)
  await phone.sees('Credit card info is invalid or it was declined.')
  expect(await backend.ledger()).toMatchObject([{ state: 'open' }])

  await phone.cardKit.agreeToCheck()
  await phone.press('Go to your booking')
  expect(await backend.ledger()).toMatchObject([{ state: 'BOOKING_CREATED' }])
})

test('what is typed for a hotel that a link opens above a checkout is never booked below it', async ({
  phone,
  backend,
}) => {
  await walkToPayment(phone)
  await phone.type('Ask a Question', 'A cot, please')

  phone.openLink('/detail?id=QZ:227575')
  await bookRoom(phone)
  await phone.type('First Name', 'Mira')
  await phone.press('Breakfast in bed')
  await backend.endSession(phone.kept.get('secure token')!)
  await phone.press('Proceed to payment')

  await logIn(phone)
  await phone.sees('Our Accommodation World')
  phone.openLink('/detail?id=QZ:212960')
  await bookRoom(phone)
  await phone.press('Proceed to payment')
  await payByCard(phone)
  await phone.press('Go to your booking')
  expect(await backend.ledger()).toMatchObject([
    { state: 'BOOKING_CREATED', guest: 'Karla Zirnelau', request: 'A cot, please' },
  ])
})
