/*
 * Books stays from the hotel page to the confirmation while something changes on the way: the
 * date, the link's stay, the guests, or the rooms left. The tests go through the shared steps for
 * details, overview and payment, then compare the backend's ledger with the dates or guests chosen
 * last. Days are given as counts from the real today, and the helpers at the end turn them into
 * calendar names, header text and ISO dates, so that all three mean the same day.
 */
import { type Page } from '@playwright/test'
import { type Backend, expect, test } from './journey'
import { acceptTerms, leaveOverview, proceedToPayment } from './steps/checkout'
import { bottomButton, chooseRooms, openHotel } from './steps/details'
import { amountOf, completeBookingButton, enterCard, expectConfirmation } from './steps/payment'
import { openResult } from './steps/results'

/** Whatever happens on the way, the stay that was last shown is the one that is booked. */

const zirnelwang = 'QZ:227575'
/**
 * Names match in part here. Screens left open beneath can hold buttons of the same name, hence the
 * filter and the many uses of last().
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true })

test.slow()
test.use({ actionTimeout: 30_000 })

test('midnight changes no stay, and one that has begun is said to have passed', async ({
  page,
  backend,
}) => {
  // Three minutes before midnight of the real today, so a stay that begins today is still valid.
  // The page's clock runs on from here, so the steps up to "Book Now" have to fit into those
  // minutes.
  const lateEvening = new Date()
  lateEvening.setHours(23, 57, 0, 0)
  await page.clock.install({ time: lateEvening })
  await openHotel(page, zirnelwang, { token: 'session-of-anna', daysAhead: 0, nights: 3 })
  await chooseRooms(page, '0.0.1')
  await page.getByTestId('QuendalModal.closeButton').click()
  await bottomButton(page).click()
  await expect(button(page, 'Book Now')).toBeEnabled()

  // Five minutes, given as minutes and seconds: past midnight, which makes the arrival yesterday.
  await page.clock.fastForward('05:00')
  await expect(page.getByText('The check-in date has passed.').last()).toBeVisible()
  await expect(button(page, 'Book Now')).toHaveCount(0)
  await button(page, 'Choose new dates').last().click()
  await expect(bottomButton(page)).toHaveCount(0)
  await button(page, 'Choose new dates').last().click()
  // Counted from the real today, while the page is already a day further. Day 8 lies well ahead
  // for both.
  await pickStay(page, 8, 10)
  await expect(page.getByTestId('HeaderFiltersButton')).toContainText(inWords(8))
  await bottomButton(page).click()
  await leaveOverview(page)
  await proceedToPayment(page)

  // The night after, the stay still lies ahead.
  await expect(completeBookingButton(page)).toBeEnabled()
  // The page's clock now stands two days after the real date, still before the arrival on day 8.
  await page.clock.fastForward('24:00:00')
  await payByCard(page)
  await expectToHaveBooked(backend, 8, 10)
})

test('a hotel that is open from a link opens again for the stay of its card', async ({
  page,
  backend,
}) => {
  await openHotel(page, zirnelwang, {
    token: 'session-of-anna',
    nights: 4,
    rooms: [{ adultsCount: 3, childrenAges: [] }],
  })
  await page.getByTestId('HeaderFiltersButton').click()
  await expect(page.getByTestId('HotelSearchScreen.searchSuggestionsField')).toContainText(
    'Stadthotel Zirnelwang',
  )
  // The form has to take over the hotel and the 3 adults from the link, not its defaults.
  await expect(button(page, /3 Adults/).last()).toBeVisible()
  await button(page, /^Check-In/)
    .last()
    .click()
  await pickStay(page, 40, 41)
  await page.getByTestId('HotelSearchScreen.searchButton').click()
  await openResult(page, 'Stadthotel Zirnelwang')
  // The hotel opened by the link may still lie beneath, so the last header is the one in front.
  await expect(page.getByTestId('HeaderFiltersButton').last()).toContainText(inWords(40))

  await page.goBack()
  await expect(page.getByTestId('SearchListView.container')).toBeVisible()
  await openResult(page, 'Stadthotel Zirnelwang')
  await chooseRooms(page, '0.0.2')
  await page.getByTestId('QuendalModal.closeButton').click()
  await bottomButton(page).click()
  await leaveOverview(page)
  await proceedToPayment(page)
  await payByCard(page)
  await expectToHaveBooked(backend, 40, 41)
})

test("a supplier's offers make way for other dates, and are booked for those", async ({
  page,
  backend,
}) => {
  await openHotel(page, 'ZT:221692', { token: 'session-of-anna' })
  const offers = page.getByTestId('OfferPriceZantor.bookNowButton0')
  await expect(offers.first()).toBeAttached()
  await button(page, /^Check-In/).click()
  await pickStay(page, 40, 42)
  await expect(button(page, 'Check Availability').first()).toBeInViewport()
  // The old offers must be gone before asking again. Otherwise the press on the first offer below
  // could hit one for the former dates.
  await expect(offers).toHaveCount(0)

  await bottomButton(page).click()
  await offers.first().click()
  await proceedToPayment(page)
  await payByCard(page)
  await expectToHaveBooked(backend, 40, 42)
})

test('a child that no longer travels is neither booked nor paid for', async ({ page, backend }) => {
  await openHotel(page, zirnelwang, {
    token: 'session-of-anna',
    rooms: [{ adultsCount: 2, childrenAges: [9] }],
  })
  await chooseRooms(page, '3.0.1')
  await page.getByTestId('QuendalModal.closeButton').click()
  await chooseRooms(page, 'addChild.3.0.1.0', 9)
  await bottomButton(page).click()
  // Kept as a number to compare with the total once the child has been removed.
  const withChild = await totalOfOverview(page)
  await page.goBack()

  await button(page, /^Guests & Rooms/).click()
  await button(page, 'Children: one less').click()
  await button(page, 'Save').click()
  await button(page, 'Check Availability').first().click()
  await button(page, 'Review').click()
  expect(await totalOfOverview(page)).toBeLessThan(withChild)
  await leaveOverview(page)
  await proceedToPayment(page)
  await payByCard(page)
  const [payment] = await backend.ledger()
  // Lists must agree in length, so this means exactly two adults, with any details, and no child.
  expect(payment!.parties).toMatchObject([{ adults: [{}, {}], children: [] }])
})

test('a room that was sold meanwhile is gone from the page that leads back to it', async ({
  page,
  browser,
  backend,
  baseURL,
}) => {
  const apartment = 'QZ:228167'
  // Takes a guest up to the payment page with one room of the same apartment, without paying.
  const choose = async (guest: Page, name: string) => {
    await openHotel(guest, apartment, { token: `session-of-${name}` })
    await guest
      .getByTestId(/^FormSelect\.\d+\.0\.1$/)
      .last()
      .click()
    await guest.getByTestId('FormSelect.option.1').click()
    await guest.getByTestId('QuendalModal.closeButton').click()
    await bottomButton(guest).click()
    await leaveOverview(guest)
    await proceedToPayment(guest)
  }
  await choose(page, 'anna')
  // Opens in a browser context of its own, so that Clara's session does not replace Anna's.
  const other = await browser.newPage({ baseURL, viewport: page.viewportSize(), locale: 'en-US' })
  await choose(other, 'clara')
  // Anna reached the payment first, but Clara pays first. Anna's page therefore still offers a
  // room that is sold by the time she presses.
  await payByCard(other)
  await other.close()

  await enterCard(page)
  await acceptTerms(page)
  await completeBookingButton(page).click()
  await button(page, 'Go back to hotel details').click()
  await expect(bottomButton(page)).toHaveText('Select rooms')
  // Only Clara's booking is in the ledger; the refused one has left no entry.
  expect(await backend.ledger()).toHaveLength(1)
})

async function payByCard(page: Page) {
  await enterCard(page)
  await acceptTerms(page)
  // Read before the press, as the confirmation replaces this page and has to name the same amount.
  const total = await amountOf(page)
  await completeBookingButton(page).click()
  await expectConfirmation(page)
  expect(await amountOf(page)).toBe(total)
}

/**
 * Expects exactly one entry in the ledger, so a second booking fails as well as a wrong date.
 * Fields not named here may hold anything.
 */
async function expectToHaveBooked(backend: Backend, arrival: number, departure: number) {
  expect(await backend.ledger()).toMatchObject([
    { state: 'BOOKING_CREATED', arrival: isoDay(arrival), departure: isoDay(departure) },
  ])
}

async function totalOfOverview(page: Page) {
  // Waits for the button to be enabled before the amount is read.
  await expect(button(page, 'Book Now')).toBeEnabled()
  const total = await page.getByText(/^€/).filter({ visible: true }).last().innerText()
  // Drops the sign and the thousands commas: "€1,234.50" becomes 1234.5.
  return Number(total.replace(/[€,]/g, ''))
}

/** In the calendar, which is open. Days are counted from the real today. */
async function pickStay(page: Page, arrival: number, departure: number) {
  // British dates read "3 January 2030". The ", " put before them keeps day 3 from matching 13 or
  // 23.
  for (const day of [arrival, departure]) {
    const name = dayAhead(day).toLocaleDateString('en-GB', {
      day: 'numeric',
      month: 'long',
      year: 'numeric',
    })
    await page.getByRole('gridcell', { name: `, ${name}` }).click()
  }
  await button(page, 'Save').click()
}

function dayAhead(count: number) {
  const day = new Date()
  // Counts past the end of a month roll over: 30 January plus 8 is 7 February.
  day.setDate(day.getDate() + count)
  return day
}

/**
 * Swedish dates are written as 2030-01-03, and in local time. An ISO string in UTC could name the
 * neighbouring day close to midnight.
 */
const isoDay = (count: number) => dayAhead(count).toLocaleDateString('sv')
/** As in "3 Jan". */
const inWords = (count: number) =>
  `${dayAhead(count).getDate()} ${dayAhead(count).toLocaleDateString('en-US', { month: 'short' })}`
