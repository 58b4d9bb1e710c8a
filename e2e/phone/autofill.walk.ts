import { type Phone } from './Phone'
import { goBackTo, start, walkToPayment } from './steps'
import { expect, test } from './walk'

const autofill = {
  android: { street: 'street-address', secondLine: 'off', city: 'postal-address-locality' },
  ios: { street: 'streetAddressLine1', secondLine: 'streetAddressLine2', city: 'addressCity' },
}

async function expectAddress(phone: Phone, street: string, city: string) {
  expect(await phone.autofillOf(street)).toBe(autofill[phone.platform].street)
  expect(await phone.autofillOf(city)).toBe(autofill[phone.platform].city)
}

test('the phone fills in the address of the card and of who books', async ({ phone }) => {
  await walkToPayment(phone)
  await expectAddress(phone, 'Billing Address', 'City')
  await goBackTo(phone, 'Complete your details')
  await expectAddress(phone, 'Street Address', 'City')
})

test('the phone fills in the address of the profile and of an invoice', async ({ phone }) => {
  await start(phone, { hasSecureToken: '1', 'secure token': 'session-of-anna' })
  await phone.press('Tabs.Account')
  await phone.press('Account Settings')
  await phone.press('Personal Details')
  await expectAddress(phone, 'Street Address', 'City')
  await goBackTo(phone, 'Personal Details', 'Account Settings')

  await phone.press('Tabs.Bookings')
  await phone.press('BookingsListItem.viewDetailsButton')
  await phone.press('Request Invoice')
  await expectAddress(phone, 'Street Address', 'City')
  expect(await phone.autofillOf('Street Address 2')).toBe(autofill[phone.platform].secondLine)
})
