import { getOneNightStay, type SearchDates } from '#/display/searchDates'
import { dayjs } from '#/i18n/dates'
import { type Phone } from './Phone'
import { bookRoom, goBackTo, logIn, payByCard, start, startLoggedIn } from './steps'
import { expect, test } from './walk'

const jornau = 'QZ:212960'
const other = 'QZ:227575'
const [winter, summer] = [getOneNightStay(20), getOneNightStay(170)]

const linkTo = (id: string, stay: SearchDates) =>
  `/detail?id=${id}&in=${stay.checkIn}&out=${stay.checkOut}`
const inHeader = ({ checkIn }: SearchDates) =>
  new RegExp(`^\\s${dayjs(checkIn).format('D MMM')} - `)

test('the details of a room lead back to the stay that a link has opened above another', async ({
  phone,
  backend,
}) => {
  await startLoggedIn(phone)
  phone.openLink(linkTo(jornau, winter))
  await phone.press(/^Show Details: /)
  await phone.sees('Room Details')
  phone.openLink(linkTo(jornau, summer))
  await phone.press(/^Show Details: /)
  await phone.sees('Room Details')

  await goBackTo(phone, inHeader(summer))
  await bookRoom(phone)
  await phone.press('Proceed to payment')
  await payByCard(phone)
  await phone.press('Go to your booking')
  expect(await backend.ledger()).toMatchObject([
    { state: 'BOOKING_CREATED', arrival: summer.checkIn },
  ])
})

test('a payment opens its page above that of another hotel, which is found again', async ({
  phone,
  backend,
}) => {
  await startLoggedIn(phone)
  const payOnPayPal = async (hotel: string, stay: SearchDates) => {
    await openPayment(phone, hotel, stay)
    await phone.press('Pay with PayPal')
    await phone.press(/^By selecting to complete this booking/)
    await phone.press('Complete booking')
    await phone.sees('Cancel')
  }
  await payOnPayPal(jornau, winter)
  await payOnPayPal(other, summer)
  await phone.press('Cancel')
  await phone.sees('Finish Your Booking')
  await goBackTo(phone, 'Complete your details', 'Review Selection', inHeader(summer), 'Cancel')
  await phone.press('Cancel')
  await goBackTo(phone, 'Complete your details', 'Review Selection', inHeader(winter))
  expect(await backend.ledger()).toMatchObject([
    { arrival: winter.checkIn },
    { arrival: summer.checkIn },
  ])
})

test('who confirms a new address in the middle of a booking goes on with it', async ({
  phone,
  backend,
}) => {
  await start(phone)
  phone.openLink(linkTo(jornau, summer))
  await phone.press('Login/Register')
  await phone.type('Email', 'nele@voyaro.example')
  await phone.press('Continue with email')
  await phone.type('Password', 'nele-travels')
  await phone.type('Confirm Password', 'nele-travels')
  await phone.press(/^By creating an Account/)
  await phone.press('RegisterScreen.createAccountButton')
  await phone.press('Start booking')
  await bookRoom(phone)
  const fields = { 'First Name': 'Nele', 'Last Name': 'Wirnhagen', 'Street Address': 'Ulmgasse 3' }
  for (const [name, text] of Object.entries(fields)) await phone.type(name, text)

  phone.openLink('/registrationConfirmation')
  await phone.press('I will do it later')
  await phone.sees('Complete your details')
  phone.openLink('/registrationConfirmation')
  await phone.press('Confirm')
  const others = { 'Zip Code': '1010', City: 'Vienna', 'Phone Number': '+43660123456' }
  for (const [name, text] of Object.entries(others)) await phone.type(name, text)
  await phone.press('FormSelect.country')
  // The flag beside the phone number has that name too.
  await phone.sees('Afghanistan')
  await phone.press('Austria')
  await phone.press('Proceed to payment')
  await payByCard(phone)
  await phone.press('Go to your booking')
  expect(await backend.ledger()).toMatchObject([{ guest: 'Nele Wirnhagen' }])
})

test('a log-in on the page of a link leaves none open below it', async ({ phone }) => {
  await start(phone)
  phone.openLink(linkTo(jornau, winter))
  await phone.press('Login/Register')
  await phone.sees('Login or create an account')
  phone.openLink(linkTo(other, summer))
  await phone.press('Login/Register')
  await logIn(phone)
  await phone.sees('Select Room')
  await goBackTo(phone, inHeader(winter), 'Our Accommodation World')
})

test('a link whose page finds the session ended is seen after the log-in', async ({
  phone,
  backend,
}) => {
  await startLoggedIn(phone)
  await backend.endSession(phone.kept.get('secure token')!)
  phone.openLink(linkTo(jornau, summer))
  await logIn(phone)
  await phone.sees(inHeader(summer))
  await phone.sees('Select Room')
  await goBackTo(phone, 'Our Accommodation World')
})

test('a link to the hotel on view leaves the rooms that are chosen there', async ({ phone }) => {
  await startLoggedIn(phone)
  phone.openLink(linkTo(jornau, summer))
  await phone.press('FormSelect.0.0.1')
  await phone.press('FormSelect.option.1')
  await phone.press('Close')
  for (const link of [`/detail?id=${jornau}`, linkTo(jornau, summer)]) {
    phone.openLink(link)
    await phone.rest()
    await phone.sees(inHeader(summer))
    await phone.sees('Review')
  }
  phone.openLink(linkTo(jornau, winter))
  await phone.sees(inHeader(winter))
  await goBackTo(phone, inHeader(summer))
  await phone.sees('Review')
})

test('a screen reader cannot choose the contrary of what is on its way', async ({ phone }) => {
  await startLoggedIn(phone)
  phone.openLink('/registrationConfirmation')
  await phone.type('First Name', 'Karla')
  const release = phone.holdAnswer('upsertPrimaryUserAddress')
  await phone.press('Confirm')
  await phone.activate('I will do it later')
  await phone.rest()
  await phone.sees('Your account is activated!')
  release()
  await phone.sees('Account Settings')
})

test('a payment under way below the page of a link lets the one above lead home', async ({
  phone,
  backend,
}) => {
  await startLoggedIn(phone)
  const release = phone.holdAnswer('CreateStripeCheckout')
  await openPayment(phone, jornau, winter)
  await payByCard(phone)
  // In front it lets nobody go, who would never learn how it has ended.
  await phone.rest()
  phone.goBack()
  await openPayment(phone, other, summer)
  await payByCard(phone)
  await phone.sees('Your booking has not been sent')
  await phone.sees('Hotel Jornau')
  await phone.press('Go to your booking')
  await phone.sees('Your booking details')

  release()
  await phone.rest()
  await goBackTo(phone, 'Bookings and Enquiries')
  expect(await backend.ledger()).toMatchObject([
    { arrival: winter.checkIn, state: 'abandoned' },
    { arrival: summer.checkIn, state: 'BOOKING_CREATED' },
  ])
})

test('no card is charged below another one, nor after that with an empty field', async ({
  phone,
  backend,
}) => {
  await startLoggedIn(phone)
  const release = phone.holdAnswer('CreateStripeCheckout')
  await openPayment(phone, jornau, winter)
  await payByCard(phone)
  await openPayment(phone, other, summer)
  await phone.enterCard()
  await expect.poll(() => backend.ledger()).toHaveLength(1)
  release()
  await phone.rest()
  expect(await backend.ledger()).toMatchObject([{ arrival: winter.checkIn, state: 'open' }])

  await goBackTo(phone, 'Complete your details', 'Review Selection', inHeader(summer))
  await goBackTo(phone, 'Credit card info is invalid or it was declined.')
  expect(await backend.ledger()).toMatchObject([{ state: 'open' }])
  await phone.enterCard()
  await phone.press('Complete booking')
  await phone.press('Go to your booking')
  expect(await backend.ledger()).toMatchObject([
    { state: 'abandoned' },
    { arrival: winter.checkIn, state: 'BOOKING_CREATED' },
  ])
})

test('a card without an answer is told of above a page whose list was left open', async ({
  phone,
}) => {
  await startLoggedIn(phone)
  phone.openLink(linkTo(jornau, winter))
  await phone.press('FormSelect.0.0.1')
  await phone.sees('Cancel')
  await openPayment(phone, other, summer)
  phone.cardKit.nextOutcome = 'answerLost'
  await payByCard(phone)
  await phone.sees('Your payment is not confirmed yet')
})

test('a failed booking is told of as soon as the dialog of the page above has gone', async ({
  phone,
}) => {
  await startLoggedIn(phone)
  phone.openLink(linkTo(jornau, winter))
  await bookRoom(phone)
  await phone.type('CheckoutForm.street', 'BOOKING_ERROR_GENERIC')
  await phone.press('Proceed to payment')
  await payByCard(phone)
  await phone.sees(/Please contact us/)

  phone.openLink(linkTo(other, summer))
  await phone.rest()
  await phone.press('FormSelect.0.0.1')
  await phone.press('FormSelect.option.1')
  await phone.press('Close')
  await phone.sees('Review')
  phone.goBack()
  await phone.sees(/Please contact us/)
  await phone.press('HostedPayment.bookingFailedModalButton')
  await phone.sees('Our Accommodation World')
})

test('the payment in front keeps its card when one below it loads late', async ({
  phone,
  backend,
}) => {
  await startLoggedIn(phone)
  const release = phone.holdAnswer('UserBookingProcessConditions')
  await openPayment(phone, jornau, winter)
  await openPayment(phone, other, summer)
  await phone.enterCard()
  release()
  await phone.rest()
  await phone.sees('Country')
  await phone.type('Name', 'Kim Berg')
  await phone.press(/^By selecting to complete this booking/)
  await phone.press('Complete booking')
  await phone.press('Go to your booking')
  expect(await backend.ledger()).toMatchObject([
    { arrival: summer.checkIn, state: 'BOOKING_CREATED' },
  ])
})

async function openPayment(phone: Phone, hotel: string, stay: SearchDates) {
  phone.openLink(linkTo(hotel, stay))
  await bookRoom(phone)
  await phone.press('Proceed to payment')
}
