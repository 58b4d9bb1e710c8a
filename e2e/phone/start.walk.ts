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
