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
  phone.cardKit.nextOutcome = 'answerLost'
  await payByCard(phone)
  await phone.sees('Your payment is not confirmed yet')
  phone.hasConnection = true
  await phone.press('My bookings')
  await phone.sees('Bookings and Enquiries')

  phone.openLink('/detail?id=QZ:227575')
  await payForRoom(phone)
  phone.openLink('/detail?id=QZ:212960')
  // The backend is asked twice after a payment in progress, two seconds apart.
  await wait(4000)
  await payForRoom(phone)
  await phone.sees('Your earlier payment is not confirmed yet')
  expect(await backend.ledger()).toMatchObject([{ state: 'BOOKING_NUMBER_GENERATED' }])
})

test('a booking that was made while the person was away is told of after the system has ended the app', async ({
  phone,
}) => {
  await walkToPayment(phone)
  await payByCard(phone)
  await phone.sees('We are completing your booking')
  // The first answer is that it takes longer, and the next question follows after two seconds.
  await wait(500)
  const answer = phone.holdAnswer('GetPaymentStatusQuery')
  await wait(2500)
  await phone.leave()
  answer()
  await wait(1000)

  phone.restart()
  await phone.sees('Your earlier payment went through')
})

test('a confirmation that opens as the person leaves is given again after the system has ended the app', async ({
  phone,
}) => {
  await walkToPayment(phone)
  await payByCard(phone)
  await phone.sees('Go to your booking')
  await phone.leave()

  phone.restart()
  await phone.sees('Your earlier payment went through')
})

test('a booking whose confirmation still loads is told of at the next start', async ({
  phone,
  backend,
}) => {
  await walkToPayment(phone)
  const answer = phone.holdAnswer('GetPaymentStatusQuery')
  await payByCard(phone)
  await phone.sees('We are completing your booking')
  const [payment] = await backend.ledger()
  phone.holdAnswer(payment!.bookingNumber!)
  answer()
  // Only behind the confirmation are the tabs.
  await phone.sees('BOOKINGS')
  // Longer than it takes to be read.
  await wait(3000)
  await phone.leave()

  phone.restart()
  await phone.sees('Your earlier payment went through')
})

async function payForRoom(phone: Phone) {
  await bookRoom(phone)
  await phone.press('Proceed to payment')
  await payByCard(phone)
}
