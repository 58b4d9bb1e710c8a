import { setTimeout as wait } from 'node:timers/promises'
import { type Phone } from './Phone'
import { bookRoom, payByCard, walkToPayment } from './steps'
import { expect, test } from './walk'

test('the word on an earlier payment that a link has covered is given at the next press', async ({
  phone,
  backend,
}) => {
  await walkToPayment(phone)
  phone.goBack()
  // So soon again, a press would count as the second half of a double tap.
  await wait(1000)
  await phone.type('CheckoutForm.street', 'BOOKING_NUMBER_GENERATED')
  await phone.press('Proceed to payment')
  await payByCard(phone)
  await phone.sees('We are completing your booking')
  phone.restart()
  await phone.sees('Our Accommodation World')

  await payForHotel(phone, 'QZ:227575')
  // The answer on the earlier payment takes two seconds.
  await payForHotel(phone, 'QZ:212960')
  await phone.sees('Your earlier payment is not confirmed yet')
  expect(await backend.ledger()).toMatchObject([{ state: 'BOOKING_NUMBER_GENERATED' }])
})

async function payForHotel(phone: Phone, id: string) {
  phone.openLink(`/detail?id=${id}`)
  await bookRoom(phone)
  await phone.press('Proceed to payment')
  await payByCard(phone)
}
