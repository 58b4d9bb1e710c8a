import { act, screen, userEvent } from '@testing-library/react-native'
import { useState } from 'react'
import { createBackend } from '../../../backend/schema'
import { customerOf, hotelWith } from '../../../testing/checkout'
import { renderScreen } from '../../../testing/renderScreen'
import { CreatePaypalCheckoutQuery } from '#/booking_operations/CreatePaypalCheckout'
import { formDataToBookingInput } from '#/booking_operations/formDataToBookingInput'
import { config } from '#/config'
import { CustomModal } from '#/ui/notices/CustomModal'
import { ModalButton } from '#/ui/notices/ModalButton'
import { FormerPayments } from './FormerPayments'
import { keepPayment, notePayment, unsettledPayments } from './unsettledPayment'

beforeEach(() => {
  jest.useFakeTimers()
  unsettledPayments({})
})
afterEach(() => jest.useRealTimers())

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
const press = (text: string) =>
  userEvent.setup({ advanceTimers: jest.advanceTimersByTime }).press(screen.getByText(text))
const title = 'Your earlier payment went through'
const news = () => screen.queryByText(title)
const seeNews = () => screen.findByText(title, {}, { timeout: 5000 })

/** A payment whose page was left, on a screen that has nothing to do with it. */
async function leavePayment(Screen = FormerPayments) {
  const backend = createBackend()
  const { ask, choose } = customerOf(backend, 'karla')
  const order = await choose(hotelWith('ZANTOR'))
  const input = formDataToBookingInput(order)
  const { user } = await ask(CreatePaypalCheckoutQuery, { input, returnUrl: config.WEB_URL })
  const { approveUrl, qzPaymentId } = user.auth.payPalCreateCheckout.createPayPalCheckoutResponse!
  keepPayment('karla@voyaro.example', qzPaymentId!)

  const app = await renderScreen('HotelDetails', Screen, {
    token: 'session-of-karla',
    backend,
  })
  const count = () =>
    app.network.operations.filter(({ query }) => String(query).includes('PaymentStatus')).length
  return { ...app, count, pay: () => backend.openPage(approveUrl!, { choice: 'approve' }) }
}

test('a booking is told of when it is known, and no more once that was read', async () => {
  const { count, pay } = await leavePayment()
  await wait(20_000)
  expect(news()).toBeNull()
  pay()
  await seeNews()

  await press('Close')
  const asked = count()
  await wait(10_000)
  expect(news()).toBeNull()
  expect([count(), unsettledPayments()]).toEqual([asked, {}])
})

test('the screen of a payment speaks for itself', async () => {
  const { count, pay, cover, goBack } = await leavePayment()
  await wait(5000)
  await cover('CheckoutDetailsPayment')
  const asked = count()
  pay()
  await wait(10_000)
  expect([count(), news()]).toEqual([asked, null])
  await goBack()
  await seeNews()
})

test('a confirmation that still loads speaks for itself', async () => {
  const { count, pay } = await leavePayment()
  await act(() => notePayment(7_000_000_001, { isOnConfirmation: true }))
  const asked = count()
  pay()
  await wait(10_000)
  expect([count(), news()]).toEqual([asked, null])
})

test('a payment that nobody makes is asked after for three minutes', async () => {
  const { count } = await leavePayment()
  await wait(190_000)
  const asked = count()
  expect(asked).toBeGreaterThan(80)
  await wait(60_000)
  expect(count()).toBe(asked)
  expect(unsettledPayments()['karla@voyaro.example']).toHaveLength(1)
})

test('a booking is told of once the dialog that is open has gone, as iOS shows no other above it', async () => {
  const { pay } = await leavePayment(() => {
    const [isOpen, setIsOpen] = useState(true)
    const close = <ModalButton text="Choose" onPress={() => setIsOpen(false)} />
    return (
      <>
        <CustomModal isVisible={isOpen} buttons={[close]} />
        <FormerPayments />
      </>
    )
  })
  pay()
  await wait(5000)
  expect(news()).toBeNull()
  await press('Choose')
  await wait(300)
  expect(news()).toBeNull()
  await seeNews()
})
