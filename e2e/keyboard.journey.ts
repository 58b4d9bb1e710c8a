/*
 * Uses the app by keyboard and checks where the focus is after each change: a new tab or screen, a
 * mistake, a dialog, a failed request. Two helpers carry this. One presses Tab until a target has
 * the focus and fails beyond a limit, so a small limit proves that the focus was already close by.
 * The other tells whether something lies over the focused element. Presses of Tab start from
 * wherever the step before has left the focus, so the order of the lines matters.
 */
import { type Locator, type Page } from '@playwright/test'
import { expect, test } from './journey'
import { openBooking } from './steps/bookings'
import { acceptTerms, completeButton, proceedToPayment } from './steps/checkout'
import { bottomButton, openHotel } from './steps/details'
import { completeBookingButton, declinedCard, enterCard } from './steps/payment'
import { searchFor } from './steps/results'

/**
 * The whole name has to match here, so "Map" doesn't find a button called "View on Map".
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true })

test.slow()

test('the focus comes into sight in a row of cards, and follows into another tab', async ({
  page,
  person,
}) => {
  await person.returnsWith({ skipOnboarding: '1', token: 'session-of-anna' })
  await expect(page.getByTestId('PropertyThumbnailItem.1')).toBeVisible()
  await tabTo(page, page.getByTestId('PropertyThumbnailItem.1'))
  await expect(page.getByTestId('PropertyThumbnailItem.1')).toBeInViewport({ ratio: 0.95 })

  // The second time the tab is drawn already, and only uncovered.
  for (const tab of ['Bookings', 'Home', 'Bookings']) {
    // Pressing a key on a locator focuses it first, so the focus is on the tab itself when Enter
    // arrives. That it has left the tab afterwards shows that it moved on.
    await page.getByTestId(`Tabs.${tab}`).press('Enter')
    await expect(page.getByTestId(`Tabs.${tab}`)).not.toBeFocused()
  }
  for (const choice of [
    page.getByRole('tab', { name: 'Past' }),
    page.getByRole('radio', { name: 'Hotels' }),
  ]) {
    await expect(choice).toBeVisible()
    // Starts from where the tab change has put the focus; with at most 3 presses, the way can't
    // lead through the whole page.
    await tabTo(page, choice, { within: 3 })
    await page.keyboard.press('Space')
  }
  await expect(page.getByRole('tab', { name: 'Past', selected: true })).toBeVisible()
  await expect(page.getByRole('radio', { name: 'Hotels' })).toBeChecked()
  // In a group of radio buttons one arrow key moves the choice and the focus together, so both are
  // checked.
  await page.keyboard.press('ArrowRight')
  await expect(page.getByRole('radio', { name: 'Transports' })).toBeChecked()
  await expect(page.getByRole('radio', { name: 'Transports' })).toBeFocused()
})

test('the focus goes from the list to the map and back', async ({ page, person }) => {
  await person.returnsWith({ skipOnboarding: '1' })
  await searchFor(page, 'cologne', 'Cologne Germany')
  await button(page, 'Map').press('Enter')
  await button(page, 'List').press('Enter')
  // After two changes of view, "Filter" must be the very next stop.
  await tabTo(page, button(page, 'Filter'), { within: 1 })
})

test('"Select rooms" leads the focus to the offers, where no bar hides it', async ({ page }) => {
  await openHotel(page, 'ZT:221692', { token: 'session-of-anna' })
  const offers = page.getByTestId('OfferPriceZantor.bookNowButton0')
  await expect(offers.first()).toBeVisible()
  await bottomButton(page).press('Enter')
  // Its bar slides away as well, sooner or later than the focus.
  await expect(bottomButton(page).and(page.locator(':focus'))).toHaveCount(0)
  const filter = page.getByRole('checkbox', { name: 'Free cancellation' })
  await tabTo(page, filter, { within: 1 })
  // Ticked and unticked again, so the walk below goes through the unfiltered offers.
  await page.keyboard.press('Space')
  await expect(filter).toBeChecked()
  await page.keyboard.press('Space')

  await tabTo(page, offers.nth(5), { within: 40 })
  // Going backwards moves the focus towards the upper edge, where a bar could cover it. The check
  // is repeated because the page may still be scrolling after a press.
  for (let stop = 0; stop < 20; stop++) {
    await page.keyboard.press('Shift+Tab')
    await expect.poll(() => isFocusUncovered(page)).toBe(true)
  }
})

test('the focus goes to a new screen, and to the first mistake of its form', async ({ page }) => {
  await openHotel(page, 'ZT:221692', { token: 'session-of-anna' })
  await page.getByTestId('OfferPriceZantor.bookNowButton0').first().press('Enter')
  // Looks for the title inside the focused element, so it isn't enough that the new screen is
  // visible.
  await expect(page.locator('#root :focus').getByText('Complete your details')).toBeVisible()
  await completeButton(page).press('Enter')
  await expect(page.getByTestId('RoomsGuestsDetailsFormZantor.firstName1')).toBeFocused()
})

test('the focus goes to a card that was declined', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 })
  await openHotel(page, 'ZT:221692', { token: 'session-of-anna' })
  await page.getByTestId('OfferPriceZantor.bookNowButton0').first().click()
  await proceedToPayment(page)
  await enterCard(page, declinedCard)
  await acceptTerms(page)
  await completeBookingButton(page).press('Enter')
  await expect(page.getByText(/or it was declined/)).toBeInViewport()
  // One press to the holder's name means that the focus was right in front of it, within the
  // card's fields.
  await tabTo(page, page.getByTestId('StripePaymentBlock.billingName'), { within: 1 })
})

test('the focus goes to a price that has changed, not back to the button', async ({ page }) => {
  await openHotel(page, 'ZT:221692', { token: 'session-of-anna' })
  await page.getByTestId('OfferPriceZantor.bookNowButton0').first().click()
  await page.getByTestId('CheckoutForm.street').fill('UPDATED_OFFER_AVAILABLE')
  await proceedToPayment(page)
  await page.getByRole('radio', { name: 'Pay with PayPal' }).click()
  await acceptTerms(page)
  await completeBookingButton(page).press('Enter')
  await expect(button(page, 'Close')).toBeFocused()
  await page.keyboard.press('Enter')
  await expect(button(page, 'Close')).toBeHidden()
  // The button can take the focus again from here on, so the next check shows that the focus is on
  // the total by choice and not because the button was disabled.
  await expect(button(page, 'Complete booking')).toBeEnabled()
  await expect(page.locator('#root :focus').getByText(/^Total incl\. VAT/)).toBeInViewport()
})

test('the focus returns to the button once an order has failed', async ({ page, person }) => {
  await person.returnsWith({ skipOnboarding: '1', token: 'session-of-anna' })
  // Loads the app a second time. The kept session is there again, since the script that stores it
  // runs on each load.
  await page.goto('/registrationConfirmation')
  const confirm = button(page, 'Confirm')
  // Lets the test decide when the request fails, so the state in between can be looked at.
  let fail = () => {}
  const failed = new Promise<void>((resolve) => (fail = resolve))
  await confirm.waitFor()
  // Set only once the button is there, as the screen might otherwise never get its data. From now
  // on requests hang until fail is called, and then break off.
  await page.route('**/graphql', (route) => failed.then(() => route.abort()))
  await confirm.press('Enter')
  await expect(confirm).toBeDisabled()
  // A press while the order is under way must neither upset it nor keep the focus from coming
  // back.
  await page.keyboard.press('Space')
  fail()
  await expect(confirm).toBeFocused()
})

test('the focus returns to the button after the dialog on a failed cancellation', async ({
  page,
  person,
}) => {
  await person.returnsWith({ skipOnboarding: '1', token: 'session-of-anna' })
  await page.getByRole('tab', { name: 'Bookings' }).click()
  await openBooking(page, 'Palazzetto Alboresi')
  await button(page, 'Cancel booking').press('Enter')
  const cancel = button(page, 'Yes, cancel this booking')
  await cancel.waitFor()
  // Blocks requests only after the dialog's button has appeared, so the booking still loads and
  // just the cancellation fails.
  await page.route('**/graphql', (route) => route.abort())
  await cancel.press('Enter')
  await expect(button(page, 'Close')).toBeFocused()
  await page.keyboard.press('Enter')
  await expect(cancel).toBeFocused()
})

/**
 * Presses first and looks afterwards, so a target that has the focus already isn't accepted
 * without a press. With a limit of 1 it must be the next stop. Looking also waits for the target
 * to exist, and fails if several elements match.
 */
async function tabTo(page: Page, target: Locator, { within = 10 } = {}) {
  for (let presses = 0; presses < within; presses++) {
    await page.keyboard.press('Tab')
    if (await target.evaluate((element) => element === document.activeElement)) return
  }
  throw new Error(`${within} presses of Tab did not reach ${target}`)
}

/**
 * Asks which element is on top at the centre of the focused one. For a box at 20, 500 that is 100
 * wide and 40 high, this is the point 70, 520. A child of the focused element counts as uncovered
 * too. Outside the window there is no element at the point, and the answer is false.
 */
function isFocusUncovered(page: Page) {
  return page.evaluate(() => {
    const focused = document.activeElement!
    const { x, y, width, height } = focused.getBoundingClientRect()
    return focused.contains(document.elementFromPoint(x + width / 2, y + height / 2))
  })
}
