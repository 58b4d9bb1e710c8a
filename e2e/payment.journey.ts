import { type Page } from '@playwright/test'
import { type LedgerEntry } from '../backend/world/payments/ledger'
import { type Backend, expect, expectToBeUsableByAll, test } from './journey'
import { endSessionWith, logIn } from './steps/account'
import { openBooking } from './steps/bookings'
import { acceptTerms, completeButton, leaveOverview, proceedToPayment } from './steps/checkout'
import { bottomButton, openHotel } from './steps/details'
import {
  amountOf,
  completeBookingButton,
  declinedCard,
  enterCard,
  expectConfirmation,
} from './steps/payment'
import { chooseDestination, openResult, searchFor } from './steps/results'

const ownHotel = 'QZ:227575'
const supplierHotel = 'ZT:221692'

test.slow()
test.use({ actionTimeout: 30_000 })

test('from the first start to the confirmation, by card', async ({ page, backend }) => {
  await page.goto('/')
  await page.getByRole('button', { name: 'Skip' }).click()
  await chooseDestination(page, 'zirnelwang', /^Stadthotel Zirnelwang/)
  await page.getByTestId('HotelSearchScreen.searchButton').click()
  await page.getByRole('link', { name: 'Stadthotel Zirnelwang', exact: true }).click()
  await page.getByRole('button', { name: 'Login/Register' }).first().click()
  await logIn(page, 'karla')
  await bookRoomForTwo(page)

  await enterCard(page)
  await acceptTerms(page)
  await expectToBeUsableByAll(page)
  const total = await amountOf(page)
  await completeBookingButton(page).dblclick()

  await expectConfirmation(page)
  expect(await amountOf(page)).toBe(total)
  expect(await backend.ledger()).toMatchObject([{ state: 'BOOKING_CREATED', charged: total }])
})

test("a supplier's offer by PayPal, cancelled once and then paid", async ({ page, backend }) => {
  await openHotel(page, supplierHotel, { token: 'session-of-anna' })
  await bookFirstOffer(page)
  await page.getByLabel('Do you have a voucher code?').fill('trip10')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('button', { name: 'Delete voucher code' })).toBeVisible()
  await expect(page.getByLabel('Do you have a voucher code?')).toBeFocused()
  await page.getByRole('radio', { name: 'Pay with PayPal' }).click()
  await acceptTerms(page)
  const total = await amountOf(page)

  const payPal = page.getByTestId('WebView').contentFrame()
  await completeBookingButton(page).click()
  await payPal.getByRole('button', { name: 'Cancel and return' }).click()
  await completeBookingButton(page).click()
  await expect(payPal.getByText(total)).toBeVisible()
  await payPal.getByRole('button', { name: 'Pay now' }).click()

  await expectConfirmation(page)
  expect(await amountOf(page)).toBe(total)
  expect(chargesOf(await backend.ledger())).toEqual([total])
})

test('Cancel just after paying leads to the confirmation, not to a second payment', async ({
  page,
  backend,
}) => {
  await openHotel(page, supplierHotel, { token: 'session-of-anna' })
  await bookFirstOffer(page)
  const total = await amountOf(page)
  await payOnPayPalAndCancel(page, backend)

  await expectConfirmation(page)
  expect(await backend.ledger()).toMatchObject([{ state: 'BOOKING_CREATED', charged: total }])
})

for (const [what, leave] of Object.entries({
  async leaves(page: Page) {
    await page.goBack()
    await expect(completeButton(page)).toBeVisible()
  },
  async 'restarts the app'(page: Page) {
    await openHotel(page, supplierHotel)
    await chooseFirstOffer(page)
  },
})) {
  test(`who ${what} without learning of a payment is told of it as soon as it is known`, async ({
    page,
    backend,
  }) => {
    await openHotel(page, supplierHotel, { token: 'session-of-anna' })
    await bookFirstOffer(page)
    await payWithoutLearningOfIt(page, backend)
    await leave(page)
    await page.unroute('**/graphql')

    await expect(page.getByText('Your earlier payment went through')).toBeVisible()
    await page.getByRole('button', { name: 'My bookings' }).click()
    await openBooking(page, 'Hotel Lormbach')
    expect(await backend.ledger()).toMatchObject([{ state: 'BOOKING_CREATED' }])
  })
}

test('a booking that takes long is not paid a second time unasked', async ({ page, backend }) => {
  const payByCard = async () => {
    await enterCard(page)
    await acceptTerms(page)
    await completeBookingButton(page).click()
  }
  await openHotel(page, supplierHotel, { token: 'session-of-anna' })
  await chooseFirstOffer(page)
  await page.getByTestId('CheckoutForm.street').fill('BOOKING_NUMBER_GENERATED')
  await proceedToPayment(page)
  await payByCard()
  await expect(page.getByText('We are completing your booking')).toBeVisible()

  await openHotel(page, supplierHotel)
  await bookFirstOffer(page)
  await payByCard()
  await expect(page.getByText(/^We couldn’t verify your booking at the moment/)).toBeVisible()
  expect(await backend.ledger()).toMatchObject([{ state: 'BOOKING_NUMBER_GENERATED' }])

  await page.getByRole('button', { name: 'Close' }).click()
  await completeBookingButton(page).click()
  await expectConfirmation(page)
  expect(await backend.ledger()).toMatchObject([
    { state: 'BOOKING_NUMBER_GENERATED' },
    { state: 'BOOKING_CREATED' },
  ])
})

test('a booking that was made while the app was closed is told of at the next start', async ({
  page,
  backend,
}) => {
  await openHotel(page, supplierHotel, { token: 'session-of-karla' })
  await bookFirstOffer(page)
  await payWithoutLearningOfIt(page, backend)
  await page.goto('about:blank')
  await page.unroute('**/graphql')

  await page.goto('/')
  await expect(page.getByText('Your earlier payment went through')).toBeVisible()
  await page.getByRole('button', { name: 'My bookings' }).click()
  await expect(page.getByText('Your earlier payment went through')).toBeHidden()
  await openBooking(page, 'Hotel Lormbach')
  expect(await backend.ledger()).toMatchObject([{ state: 'BOOKING_CREATED' }])
})

test('an offer that changes at the payment can be booked, also after a look back at the form', async ({
  page,
  backend,
}) => {
  await page.setViewportSize({ width: 568, height: 320 })
  await openHotel(page, supplierHotel, { token: 'session-of-anna' })
  await chooseFirstOffer(page)
  await page.getByTestId('CheckoutForm.street').fill('UPDATED_OFFER_AVAILABLE')
  await proceedToPayment(page)
  const formerTotal = await amountOf(page)
  await enterCard(page)
  await acceptTerms(page)
  await completeBookingButton(page).click()
  await expect(page.getByText('Price changed.')).toBeVisible()
  await page.getByRole('button', { name: 'Close' }).click()
  await expect.poll(() => amountOf(page)).not.toBe(formerTotal)
  const total = await amountOf(page)
  // The form glides there: only where it comes to rest counts.
  await page.waitForTimeout(1000)
  await expect(page.getByText(total, { exact: true }).last()).toBeInViewport()

  await page.goBack()
  await proceedToPayment(page)
  expect(await amountOf(page)).toBe(total)
  await enterCard(page)
  await completeBookingButton(page).click()
  await expectConfirmation(page)
  expect(chargesOf(await backend.ledger())).toEqual([total])
})

test('a voucher code still counts after the street was corrected', async ({ page, backend }) => {
  await openHotel(page, supplierHotel, { token: 'session-of-anna' })
  await bookFirstOffer(page)
  const fullPrice = await amountOf(page)
  await page.getByLabel('Do you have a voucher code?').fill('trip10')
  await page.keyboard.press('Enter')
  await expect.poll(() => amountOf(page)).not.toBe(fullPrice)
  const total = await amountOf(page)

  await page.goBack()
  await page.getByTestId('CheckoutForm.street').fill('Am Hang 3')
  await proceedToPayment(page)
  await expect(page.getByRole('button', { name: 'Delete voucher code' })).toBeVisible()
  await enterCard(page)
  await acceptTerms(page)
  await completeBookingButton(page).click()
  await expectConfirmation(page)
  expect(chargesOf(await backend.ledger())).toEqual([total])
})

test('what was typed is there again for one whose session ended at the payment', async ({
  page,
  backend,
}) => {
  await openHotel(page, supplierHotel, { token: 'session-of-anna' })
  await bookFirstOffer(page)
  await enterCard(page)
  await page.getByTestId('StripePaymentBlock.billingStreet').fill('Am Hang 3')
  await acceptTerms(page)
  await endSessionWith('CreateStripeCheckout', page, backend)
  await completeBookingButton(page).click()

  await logIn(page, 'anna')
  await searchFor(page, 'lormbach', /^Hotel Lormbach/)
  await openResult(page, 'Hotel Lormbach')
  await page.getByTestId('OfferPriceZantor.bookNowButton0').first().click()
  await expect(page.getByTestId('RoomsGuestsDetailsFormZantor.firstName1')).toHaveValue('Kim')
  await proceedToPayment(page)
  await expect(page.getByTestId('StripePaymentBlock.billingStreet')).toHaveValue('Am Hang 3')
  expect(await backend.ledger()).toEqual([])
})

test('a session that ends after the payment is not met with a bare login', async ({
  page,
  backend,
}) => {
  await openHotel(page, supplierHotel, { token: 'session-of-anna' })
  await bookFirstOffer(page)
  await enterCard(page)
  await acceptTerms(page)
  await page.route('**/cards/*', async (route) => {
    await backend.endSession('session-of-anna')
    await route.continue()
  })
  await completeBookingButton(page).click()

  await expect(page.getByText('Your booking may have been made')).toBeVisible()
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
  await expect(page.getByText('Your booking may have been made')).toBeHidden()
})

test('an e-voucher with its PIN, then a card that is first declined', async ({ page, backend }) => {
  await openHotel(page, supplierHotel, { token: 'session-of-ben' })
  await bookFirstOffer(page)
  const fullPrice = await amountOf(page)
  await page.getByRole('checkbox', { name: /Rebatica eVoucher/ }).click()
  await expect.poll(() => amountOf(page)).not.toBe(fullPrice)
  const total = await amountOf(page)
  await acceptTerms(page)

  const payWithPin = async () => {
    await completeBookingButton(page).click()
    const field = page.getByRole('textbox', { name: 'PIN' })
    await expect(field).toBeVisible()
    await page.goBack()
    await field.fill('1')
    await page.getByRole('button', { name: 'Confirm Code' }).click()
    await expect(field).toBeFocused()
    await page.keyboard.press('ControlOrMeta+A')
    await page.keyboard.type((await backend.ledger()).at(-1)!.pin!)
    await page.keyboard.press('Enter')
    // While it fades it keeps the focus, and the button takes no second press within a second.
    await expect(field).toHaveCount(0)
    await page.waitForTimeout(1000)
  }
  await enterCard(page, declinedCard)
  await payWithPin()
  await expect(page.getByText('Credit card info is invalid or it was declined.')).toBeInViewport()
  expect(chargesOf(await backend.ledger())).toEqual([])

  await enterCard(page)
  await payWithPin()
  await expectConfirmation(page)
  expect(await amountOf(page)).toBe(total)
  expect(chargesOf(await backend.ledger())).toEqual([total])
})

test('the deposit by card, impatiently and on a bad line', async ({ page, context, backend }) => {
  await openHotel(page, ownHotel, { token: 'session-of-anna' })
  await bookRoomForTwo(page)
  await expect(page.getByRole('radio', { name: /Deposit only/ })).toBeChecked()
  await enterCard(page)
  await acceptTerms(page)
  const deposit = await amountOf(page, 'Deposit')
  expect(deposit).not.toBe(await amountOf(page))

  // The card is charged, but the connection drops before the app hears of it.
  let endWait = () => {}
  const hasWaited = new Promise<void>((resolve) => (endWait = resolve))
  await page.route(
    '**/cards/*',
    async (route, request) => {
      await hasWaited
      await route.fetch({ url: backend.addressOf(request.url()) })
      await context.setOffline(true)
      await route.abort()
    },
    { times: 1 },
  )
  await completeBookingButton(page).click()
  await page.goBack()
  await page
    .getByRole('link', { name: /back/i })
    .or(page.getByRole('button', { name: /back/i }))
    .click()
  await completeBookingButton(page).click({ force: true })
  endWait()

  await expect(page.getByText('Your payment is not confirmed yet')).toBeVisible()
  await page.route('**/graphql', (route) => route.abort())
  await context.setOffline(false)
  await page.getByRole('button', { name: 'Ask again' }).click()

  // Nor does the backend answer at first while the booking is awaited.
  await expect(completeBookingButton(page)).toBeHidden()
  await page.goBack()
  await page.waitForEvent('requestfailed')
  await page.unroute('**/graphql')

  await expectConfirmation(page)
  expect(await amountOf(page, 'Deposit')).toBe(deposit)
  expect(await backend.ledger()).toMatchObject([{ state: 'BOOKING_CREATED', charged: deposit }])
})

async function bookRoomForTwo(page: Page) {
  await page
    .getByTestId(/^FormSelect\.\d+\.0\.1$/)
    .first()
    .click()
  await page.getByTestId('FormSelect.option.1').click()
  await page.getByTestId('QuendalModal.closeButton').click()
  await bottomButton(page).click()
  await leaveOverview(page)
  await proceedToPayment(page)
}

const chooseFirstOffer = (page: Page) =>
  page.getByTestId('OfferPriceZantor.bookNowButton0').first().click()

async function bookFirstOffer(page: Page) {
  await chooseFirstOffer(page)
  await proceedToPayment(page)
  await expect(completeBookingButton(page)).toBeEnabled()
}

async function payOnPayPalAndCancel(page: Page, backend: Backend) {
  await page.getByRole('radio', { name: 'Pay with PayPal' }).click()
  await acceptTerms(page)
  await completeBookingButton(page).click()
  const payNow = page.getByTestId('WebView').contentFrame().getByRole('button', { name: 'Pay now' })
  await expect(payNow).toBeVisible()

  // The provider takes the payment, but its answer does not come.
  const paid = new Promise((resolve) =>
    page.route('**/paypal/**', (route, request) =>
      resolve(route.fetch({ url: backend.addressOf(request.url()), maxRedirects: 0 })),
    ),
  )
  await payNow.click({ noWaitAfter: true })
  await paid
  await page.getByRole('button', { name: 'Cancel', exact: true }).click()
}

async function payWithoutLearningOfIt(page: Page, backend: Backend) {
  await page.route('**/graphql', (route, request) =>
    request.postData()?.includes('GetPaymentStatusQuery') ? route.abort() : route.fallback(),
  )
  await payOnPayPalAndCancel(page, backend)
  await expect(completeBookingButton(page)).toBeEnabled()
}

/** What was charged for each booking that exists. An e-payment shares that of its main payment. */
function chargesOf(ledger: LedgerEntry[]) {
  const booked = ledger.filter(({ state }) => state === 'BOOKING_CREATED')
  return [...new Set(booked.map(({ bookingNumber }) => bookingNumber))].map((number) =>
    booked
      .flatMap(({ bookingNumber, charged }) => (bookingNumber === number && charged) || [])
      .join(' and '),
  )
}
