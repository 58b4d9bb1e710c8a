import { setTimeout as wait } from 'node:timers/promises'
import { type Phone } from './Phone'
import { expect } from './walk'

/** From the first start to the payment of a hotel on the map, by one who logs in on the way. */
export async function walkToPayment(phone: Phone) {
  await phone.press('Skip')
  await phone.press('Hotels')
  await phone.press('Hotel or Destination')
  await phone.type('Hotel or Destination', 'salzburg')
  // The city itself, among its hotels and stations.
  await phone.press('Austria')
  await phone.press('Search')
  await phone.press('Map')
  await phone.press(/^Hotel Jornau, €/)
  await phone.press('Hotel Jornau')

  await phone.press('Login/Register')
  await phone.sees('Login or create an account')
  await goBackTo(phone, 'Register for a better experience')
  // So soon again, a press would count as the second half of a double tap.
  await wait(1000)
  await phone.press('Login/Register')
  await logIn(phone)
  await bookRoom(phone)
  await phone.press('Proceed to payment')
  await phone.sees('Finish Your Booking')
}

export async function logIn(phone: Phone) {
  await phone.type('Email', 'karla@voyaro.example')
  await phone.press('Continue with email')
  await phone.type('Password', 'karla-travels')
  await phone.press('Sign in')
}

/** From a hotel's page to the form. */
export async function bookRoom(phone: Phone) {
  await phone.press('FormSelect.0.0.1')
  await phone.press('FormSelect.option.1')
  await phone.press('Close')
  await phone.press('Review')
  await phone.press('Book Now')
  await phone.sees('Complete your details')
}

export async function payByCard(phone: Phone) {
  await phone.enterCard()
  // It is filled in once the countries are there.
  await phone.sees('Country')
  await phone.type('Name', 'Kim Berg')
  await phone.press(/^By selecting to complete this booking/)
  await phone.press('Complete booking')
}

/** Goes back once for each of these, which is to be seen then. */
export async function goBackTo(phone: Phone, ...screens: (string | RegExp)[]) {
  for (const text of screens) {
    phone.goBack()
    await phone.sees(text)
  }
}

/** Without a screen behind, Android's back key leaves the app. */
export async function leaveApp(phone: Phone) {
  if (phone.platform === 'ios') return
  phone.goBack()
  await expect.poll(() => phone.isLeft).toBe(true)
}

/** Later than the first start, which introduces the app. */
export async function start(phone: Phone, session: Record<string, string> = {}) {
  for (const [key, value] of Object.entries({ skipOnboarding: '1', ...session })) {
    phone.kept.set(key, value)
  }
  phone.restart()
  await phone.sees('Our Accommodation World')
}

export const startLoggedIn = (phone: Phone) =>
  start(phone, { hasSecureToken: '1', 'secure token': 'session-of-karla' })
