import { goBackTo, leaveApp } from './steps'
import { expect, test } from './walk'

test('the first start introduces the app, and the next one does not', async ({ phone }) => {
  await phone.sees('A great choice of hotels')
  await phone.press('Continue')
  await phone.press('Skip')
  await phone.press('Hotels')
  await phone.press('Hotel or Destination')
  await goBackTo(phone, 'Hotel search', 'Our Accommodation World')
  await leaveApp(phone)

  phone.restart()
  await phone.sees('Our Accommodation World')
  expect(phone.texts).not.toContain('Skip')
})

test('a screen reader is led to the first mistake of a form', async ({ phone }) => {
  phone.hasScreenReader = true
  await phone.press('Skip')
  await phone.press('Tabs.Account')
  await phone.press('Login/Register')
  await phone.type('Email', 'nobody')
  await phone.press('Continue with email')
  await expect.poll(() => phone.readPlace).toBe('Email')
})

test('a screen reader follows the button that leads to the rooms', async ({ phone }) => {
  phone.hasScreenReader = true
  await phone.press('Skip')
  await phone.press('Hotels')
  await phone.press('Hotel or Destination')
  await phone.type('Hotel or Destination', 'hotel jornau')
  await phone.press('Hotel Jornau')
  await phone.press('Search')
  await phone.press('SearchResultCard.name')
  await phone.press('HotelDetailsScreen.bottomButton')
  await expect.poll(() => phone.readPlace).toContain('Register for a better experience')
})
