import { getOneNightStay } from '#/display/searchDates'
import { type Phone } from './Phone'
import { bookRoom, goBackTo, payByCard, startLoggedIn } from './steps'
import { expect, test } from './walk'

const jornau = 'QZ:212960'
const other = 'QZ:227575'
const { checkIn, checkOut } = getOneNightStay(20)

const openHotel = (phone: Phone, id: string) =>
  phone.openLink(`/detail?id=${id}&in=${checkIn}&out=${checkOut}`)

async function payForRoom(phone: Phone) {
  await phone.press('Proceed to payment')
  await payByCard(phone)
  await phone.press('Go to your booking')
  await phone.sees('Your booking details')
}

test('a checkout that a search closes on the page of a link comes back until it is booked', async ({
  phone,
}) => {
  await startLoggedIn(phone)
  await phone.press('Hotels')
  await phone.press('Hotel or Destination')
  await phone.type('Hotel or Destination', 'jornau')
  await phone.press('Hotel Jornau')
  await phone.press('HotelSearchScreen.searchButton')
  await phone.press('Hotel Jornau')
  await bookRoom(phone)
  await phone.type('Street Address', 'Ulmgasse 3')

  openHotel(phone, other)
  await phone.sees('Select Room')
  await phone.press('HeaderFiltersButton')
  await phone.press('HotelSearchScreen.searchButton')
  await phone.press('Back')
  await phone.sees('Our Accommodation World')

  openHotel(phone, jornau)
  await bookRoom(phone)
  await expect.poll(() => phone.textIn('Street Address')).toBe('Ulmgasse 3')
  await payForRoom(phone)
  openHotel(phone, jornau)
  await bookRoom(phone)
  expect(await phone.textIn('Street Address')).not.toBe('Ulmgasse 3')
})

test('an offer that has gone leaves its form to the next one', async ({ phone }) => {
  await startLoggedIn(phone)
  openHotel(phone, jornau)
  await bookRoom(phone)
  await phone.type('Street Address', 'OFFER_NOT_AVAILABLE')
  await phone.press('Proceed to payment')
  await payByCard(phone)
  await phone.press('Go back to hotel details')
  await phone.press('FormSelect.0.0.1')
  await phone.press('FormSelect.option.1')
  await phone.press('Review')
  await phone.press('Book Now')
  await expect.poll(() => phone.textIn('Street Address')).toBe('OFFER_NOT_AVAILABLE')
})

test('personal details outlast the page of the registration mail above them, and show what was saved there', async ({
  phone,
}) => {
  await startLoggedIn(phone)
  await phone.press('Account')
  await phone.press('Account Settings')
  await phone.press('Personal Details')
  await phone.type('City', 'Linz')
  phone.openLink('/registrationConfirmation')
  await phone.sees('Your account is activated!')
  await phone.type('First Name', 'Karlotta')
  await phone.press('Confirm')
  await phone.press('Account Settings')
  await phone.press('Personal Details')
  await expect.poll(() => phone.textIn('City')).toBe('Linz')
  expect(await phone.textIn('First Name')).toBe('Karlotta')
})

test('a booking on the page of a link leaves the message to support below it', async ({
  phone,
}) => {
  await startLoggedIn(phone)
  await phone.press('More')
  await phone.press('FAQs')
  await phone.press('Payment')
  await phone.press('How can I pay?')
  const openMessage = async () => {
    await phone.press('FaqContent.contactButton')
    await phone.press('Select')
  }
  await openMessage()
  await phone.type('ContactForm.firstName', 'Karlotta')

  openHotel(phone, jornau)
  await bookRoom(phone)
  await payForRoom(phone)
  await goBackTo(phone, 'Bookings and Enquiries')
  await phone.press('More')
  await openMessage()
  await expect.poll(() => phone.textIn('ContactForm.firstName')).toBe('Karlotta')
})
