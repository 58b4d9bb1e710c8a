/*
 * Tries what people do with bookings once they have them: reading them offline, cancelling,
 * accepting an offer, opening a voucher. The connection is cut in the browser, by aborting
 * requests to the backend's name, so the backend itself keeps its data and the app's own files
 * still load. Amounts are read from the screen at one step and compared at a later one, so no
 * price is written down here.
 */
import { type Page } from '@playwright/test'
import { backendName } from './buildApp'
import { expect, expectToBeUsableByAll, test } from './journey'
import { bookingCards, openBooking } from './steps/bookings'
import { acceptTerms, proceedToPayment } from './steps/checkout'
import { openHotel } from './steps/details'
import { amountOf, completeBookingButton, enterCard, expectConfirmation } from './steps/payment'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const details = (page: Page) => page.getByTestId('BookingDetails.container')

// Outside a test this holds for the whole file: every journey gets three times the usual time.
test.slow()

test('one books, reads the booking offline after a restart, asks for an invoice and cancels', async ({
  page,
}) => {
  await openHotel(page, 'ZT:221692', { token: 'session-of-karla' })
  await page.getByTestId('OfferPriceZantor.bookNowButton0').first().click()
  await proceedToPayment(page)
  await enterCard(page)
  await acceptTerms(page)
  await completeBookingButton(page).click()
  await expectConfirmation(page)
  const total = await amountOf(page)
  await expectToBeUsableByAll(page)
  // The device is told a moment after the screen: of the booking, and that the person has read of it.
  await page.waitForFunction(
    () =>
      localStorage.getItem('unsettledPayments') === '{}' &&
      Object.keys(localStorage).some((key) => key.includes('auth.booking(')),
  )

  // The backend keeps running, and so keeps the booking.
  const backend = `http://${backendName}/**`
  await page.route(backend, (route) => route.abort())
  // A full load throws away what the app held in memory, so the booking can now come from the
  // device's storage alone.
  await page.goto('/')
  await expect(page.getByText('It seems you are offline')).toBeVisible()
  await expect(page.getByRole('tab', { name: 'Past' })).toBeDisabled()
  await openBooking(page, total)
  expect(await amountOf(page)).toBe(total)
  await expect(details(page).getByText('karla@voyaro.example')).toBeVisible()
  await expect(button(page, 'Cancel booking')).toBeHidden()

  await page.unroute(backend)
  // Nobody touches the page after the connection is back. The app has to notice by itself, which
  // may take it longer than the usual wait.
  await expect(button(page, 'Cancel booking')).toBeVisible({ timeout: 40_000 })
  await expectToBeUsableByAll(page)
  await button(page, 'Request Invoice').click()
  await page.getByLabel('Company Name').fill('Karla Consulting')
  await page.keyboard.press('Enter')
  await page.keyboard.type('DE123456789')
  await expectToBeUsableByAll(page)
  await button(page, 'Request Invoice').click()
  await expect(details(page).getByText('Invoice requested')).toBeVisible()

  await button(page, 'Cancel booking').click()
  const refund = await amountOf(page, 'Refund')
  await button(page, 'Yes, cancel this booking').click()
  await expect(page.getByText('Your booking has been successfully cancelled!')).toBeVisible()
  await page.getByTestId('BookingCancellationConfirmation.container').getByText('Close').click()
  await expect(page.getByRole('heading', { name: 'Cancelled Booking' })).toBeVisible()
  expect(await amountOf(page, 'Refund')).toBe(refund)

  await button(page, 'Go back to home screen').click()
  await expect(page.getByRole('tab', { name: 'SEARCH', selected: true })).toBeVisible()
  await page.getByTestId('Tabs.Bookings').click()
  await expect(page.getByText('You have no upcoming trips.')).toBeVisible()
  await page.getByRole('tab', { name: 'Cancelled' }).click()
  // Given a list, the check also counts: there must be exactly one card.
  await expect(bookingCards(page)).toHaveText(['Cancelled'])
  await expectToBeUsableByAll(page)
})

test('a member of the club accepts an offer, and learns what to transfer', async ({
  page,
  person,
}) => {
  const orders: string[] = []
  page.on('request', (request) => {
    // Queries are left out; the names of operations that change something are kept in the order
    // they are sent.
    if (request.postData()?.includes('mutation')) orders.push(request.postDataJSON().operationName)
  })
  await person.returnsWith({ skipOnboarding: '1', token: 'session-of-dora' })
  await page.getByTestId('Tabs.Bookings').click()
  await openBooking(page, 'Your booking inquiry is waiting for your answer')
  const deposit = await amountOf(page, '30% deposit*')

  // The second half of a double tap hits the answer of the dialog that the first has opened.
  const accept = button(page, 'Accept offer')
  const confirm = button(page, 'Yes, data is confirmed')
  await accept.click()
  // The dialog is opened once to learn where its answer appears, and closed again before anything
  // is sent.
  const { x, y } = (await confirm.boundingBox())!
  await button(page, 'Go back').click()
  await expect(confirm).toHaveCount(0)
  // Moves the offer's button to the height at which the dialog's answer appeared. With the button
  // at 700 and the answer at 500, the list scrolls by 200.
  await page
    .getByTestId('BookingDetails.scrollView')
    .evaluate((list, distance) => list.scrollBy(0, distance), (await accept.boundingBox())!.y - y)
  // The button takes no second press within a second.
  await page.waitForTimeout(1000)
  // Twenty pixels in from the corner, the first click meets the offer's button and the second the
  // answer that has come up in its place.
  await page.mouse.dblclick(x + 20, y + 20)
  await confirm.dblclick()
  await expect(page.getByRole('heading', { name: 'Your booking details' })).toBeVisible()
  await expect(page.getByText(`Please transfer ${deposit} to the following account:`)).toBeVisible()
  // Two double clicks, and one order. A second name in this list would mean that a double tap was
  // taken twice.
  expect(orders).toEqual(['FinishInquiryQuery'])

  await button(page, 'Back').click()
  await expect(bookingCards(page).filter({ hasText: 'Confirmed' }).first()).toBeVisible()
  await expect(page.getByText('Your booking inquiry is waiting for your answer')).toHaveCount(0)
})

test("a journey's voucher opens as a document of its own", async ({ page, person, context }) => {
  await person.returnsWith({ skipOnboarding: '1', token: 'session-of-anna' })
  await page.getByTestId('Tabs.Bookings').click()
  await page.getByRole('radio', { name: 'Transports' }).click()
  await openBooking(page, 'LHR')
  // Listens before the click, or a quick answer would be missed, and on the context, since the
  // voucher opens in a page of its own.
  const voucher = context.waitForEvent('response', (response) =>
    response.url().endsWith('/voucher.pdf'),
  )
  await button(page, 'Print voucher').click()
  expect((await voucher).headers()['content-type']).toBe('application/pdf')
})

test('the keyboard does not get into a tab that lies under the chosen one', async ({
  page,
  person,
}) => {
  await person.returnsWith({ skipOnboarding: '1' })
  const search = page.getByTestId('SearchWithBanner.hotelSearchButton')
  await expect(search).toBeVisible()
  await page.getByTestId('Tabs.Bookings').click()
  await expect(page.getByTestId('Bookings.container')).toBeVisible()
  await search.focus()
  await expect(search).not.toBeFocused()

  await page.getByTestId('Tabs.Home').click()
  await search.focus()
  await expect(search).toBeFocused()
})

test('the pictures of the bookings stay when the connection goes', async ({ page, person }) => {
  await person.returnsWith({ skipOnboarding: '1', token: 'session-of-anna' })
  await page.getByTestId('Tabs.Bookings').click()
  const picture = page.locator(`[data-testid="BookingsList.flatList"] img[src*="${backendName}"]`)
  // The natural width is 0 until a picture has loaded, so the journey goes on with one that is
  // really there.
  await expect(picture.first()).not.toHaveJSProperty('naturalWidth', 0)
  // A handle stays with this very element. A locator would also accept a new one put in its place.
  const shown = await picture.first().elementHandle()

  await page.route(`http://${backendName}/**`, (route) => route.abort())
  // A person who comes back to the page makes the app look for the connection at once.
  await page.evaluate(() => {
    for (const visibilityState of ['hidden', 'visible']) {
      // Writable, because the second round defines the property again with another value, which
      // would otherwise throw.
      Object.defineProperty(document, 'visibilityState', { value: visibilityState, writable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }
  })
  await expect(page.getByRole('tab', { name: 'Past' })).toBeDisabled()
  expect(await shown!.isVisible()).toBe(true)
})
