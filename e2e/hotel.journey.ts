/*
 * Takes visitors through the page of a hotel: choosing rooms, filtering offers, sharing a link and
 * picking dates. The journeys are independent, and each opens its hotel with the stay it needs.
 * Most of what they check is what survives a change, such as the children's places after new
 * dates, the reading position after a policy, or the stay inside a shared link. Prices are
 * compared by ratio or looked for by label, so no amounts are fixed here.
 */
import { type Page } from '@playwright/test'
import { expect, expectToBeUsableByAll, test } from './journey'
import { logIn } from './steps/account'
import { bottomButton, chooseRooms, openHotel } from './steps/details'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })

/**
 * Takes the unawaited text of an element. "Total €1,234.50" gives 1234.5, as commas only group the
 * thousands; a text without an amount gives 0.
 */
async function readAmount(text: Promise<string>) {
  const [, amount = ''] = /€([\d,.]+)/.exec(await text) ?? []
  return Number(amount.replaceAll(',', ''))
}

test('a family logs in from the teaser, chooses two rooms, and changes the dates', async ({
  page,
}) => {
  const rooms = [
    { adultsCount: 1, childrenAges: [4] },
    { adultsCount: 1, childrenAges: [9] },
  ]
  await openHotel(page, 'QZ:227575', { nights: 2, rooms })
  await bottomButton(page).click()
  // Without a session, the bar at the bottom leads to the teaser instead of the offers.
  await expect(button(page, 'Login/Register')).toBeInViewport()
  await expectToBeUsableByAll(page)
  await button(page, 'Login/Register').click()
  await logIn(page, 'anna')
  await expect(page.getByRole('heading', { name: 'You searched for' })).toBeInViewport()

  await chooseRooms(page, '0.0.0', 2)
  await page.getByTestId('QuendalModal.closeButton').click()
  await bottomButton(page).click()
  // The search was for 2 adults and 2 children. Two rooms are chosen, but neither child has a
  // place yet, hence the other 2 guests.
  await expect(page.getByText('You need space for another 2 guests.')).toBeVisible()
  await button(page, 'Cancel').click()
  // The last digit tells the two rooms apart; the second argument is the age of the child placed
  // there.
  await chooseRooms(page, 'addChild.0.0.0.0', 4)
  await chooseRooms(page, 'addChild.0.0.0.1', 9)

  // Goes on to the overview, comes back and returns the total read on the way. It ends where it
  // began, so it can be called again after the dates have changed.
  const review = async () => {
    // The button takes no second press within a second.
    await page.waitForTimeout(1000)
    await bottomButton(page).click()
    const total = page.locator('[aria-live="polite"]', { hasText: /^Total.*€/ }).last()
    const amount = await readAmount(total.innerText())
    await page.getByTestId('CheckoutOverviewSummary.bookButton').waitFor()
    await page.goBack()
    return amount
  }
  const forTwoNights = await review()

  // One week more: the same weekdays again, and five other nights.
  await button(page, /^Check-In & Check-Out/).click()
  // Enter on the first selected day starts a new stay at the same check-in. One row down is 7 days
  // and two steps right are 2 more, so the second Enter ends it after 9 nights.
  await page.getByRole('gridcell', { selected: true }).first().press('Enter')
  for (const key of ['ArrowDown', 'ArrowRight', 'ArrowRight', 'Enter'])
    await page.keyboard.press(key)
  await button(page, 'Save').click()
  await button(page, 'Check Availability').first().click()
  // The child of 9 must still have its place in the second room, as the next review chooses no
  // rooms.
  await expect(page.getByTestId('FormSelect.child.0.0.0.1.0')).toContainText('9')
  const forNineNights = await review()
  // At an even price, nine nights cost 4.5 times as much as two. The lower bound leaves room for
  // cheaper nights, while a price that had not been renewed would give 1.
  expect(forNineNights / forTwoNights).toBeGreaterThan(3.5)
})

test("one filters a supplier's offers and reads a policy", async ({ page }) => {
  await openHotel(page, 'ZT:221692', { token: 'session-of-anna' })
  await button(page, 'View on Map').click()
  await expect(page.getByTestId('HotelDetailsLocation.map')).toBeInViewport({ ratio: 1 })
  // The map has moved the list down; the next steps begin from the top again.
  await page.getByTestId('HotelDetailsScreen.flatList').evaluate((list) => list.scrollTo(0, 0))
  await bottomButton(page).click()
  await expect(bottomButton(page)).toBeHidden()

  await page.getByRole('checkbox', { name: 'Free cancellation' }).click()
  await expect(page.getByText('Non-Refundable')).toHaveCount(0)
  await expectToBeUsableByAll(page)

  // Once the room's own title has left the screen, a bar names it.
  const group = page.getByTestId('GroupedOffersDetailsZantor.1')
  const name = await group.getByRole('heading').first().innerText()
  // scrollIntoView puts the link at the upper edge even if it is visible already. That pushes the
  // title out of sight, which a scroll done only when needed might not.
  await group
    .getByRole('button', { name: /Free cancellation/ })
    .first()
    .evaluate((link) => link.scrollIntoView())
  await expect(page.getByTestId('HotelDetailsScreen.activeRoom')).toContainText(name)

  await group
    .getByRole('button', { name: /Free cancellation/ })
    .first()
    .click()
  await expect(page.getByText('Cancellation policies:')).toBeVisible()
  await page.goBack()
  // Reading a policy must not lose the place in the list, nor the room that the bar names.
  await expect(group).toBeInViewport()
  await expect(page.getByTestId('HotelDetailsScreen.activeRoom')).toContainText(name)
})

test('one shares a hotel, and another opens the link on a fresh device', async ({
  page,
  browser,
  baseURL,
}) => {
  // Needed before the link is shared, because the test reads the clipboard itself.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  const rooms = [{ adultsCount: 3, childrenAges: [] }]
  await openHotel(page, 'QZ:227575', { token: 'session-of-anna', nights: 4, rooms })
  await expect(page.getByText('4 Nights, 3 Adults')).toBeVisible()
  const stay = await page.getByTestId('HeaderFiltersButton').innerText()
  await button(page, 'Share hotel').click()
  await expect(page.getByText('The link has been copied.')).toBeVisible()
  const link = new URL(await page.evaluate(() => navigator.clipboard.readText()))

  // A page opened from the browser gets a context of its own, without the storage or session of
  // the first. The same window size keeps the two headers comparable.
  const other = await browser.newPage({ baseURL, viewport: page.viewportSize(), locale: 'en-US' })
  // Only the path is used, on the address of the test's own server. Dates and guests must
  // therefore be part of the path, as nothing else is handed over.
  await other.goto(link.pathname)
  await other.getByRole('button', { name: /skip/i }).click()
  await expect(
    other.getByRole('heading', { name: 'Stadthotel Zirnelwang', exact: true }),
  ).toBeVisible()
  // The text was read with innerText, which depends on the layout, so it has to be compared in the
  // same way.
  await expect(other.getByTestId('HeaderFiltersButton')).toHaveText(stay, { useInnerText: true })
  // A long name is cut rather than wrapped.
  const name = other.getByTestId('HeaderFiltersButton').getByText('Stadthotel Zirnelwang,')
  await expect(name).toHaveCSS('text-wrap-mode', 'nowrap')
  await expect(other.getByText('4 Nights, 3 Adults')).toBeVisible()
  await other.close()
})

test('a member picks dates from the price bar, and comes back to the price of the villa', async ({
  page,
}) => {
  await openHotel(page, 'QZ:462701', { token: 'session-of-emil' })
  await button(page, 'See details').click()
  await expect(page.getByRole('heading', { name: 'Villa Serravento' })).toBeInViewport()
  await expectToBeUsableByAll(page)
  await bottomButton(page).click()

  // The first days are free in every house of the club.
  await expect(page.getByText('These dates may be available for you')).toBeVisible()
  // Leaves out cells without a label and days that can't be chosen. Positions 0 and 2 are the
  // first and the third of what remains.
  const free = page.locator('[role="gridcell"][aria-label]:not([aria-disabled="true"])')
  await free.nth(0).click()
  await free.nth(2).click()
  await button(page, 'Save').click()
  await expect(page.getByText('Total incl. VAT')).toBeInViewport()
  // With dates chosen, the price takes the place of the button that asked for them.
  await expect(bottomButton(page)).toBeHidden()
})
