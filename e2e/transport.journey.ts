/*
 * Books transport through the engine, a web site that the app shows in a frame. The tests fill in
 * the app's own search form, go on inside the frame by way of one frame locator, and return to the
 * app to see what it made of the outcome: a booking with its voucher, a checkout that was left, a
 * search without offers, or a booking made while the app's own requests fail. Requests are held
 * back or aborted where a test needs a moment that would otherwise pass too quickly or not come at
 * all.
 */
import { getTransportWebViewJs } from '#/transport/engine/getTransportWebViewJs'
import { expect, expectToBeUsableByAll, test } from './journey'
import { bookingCards, openBooking } from './steps/bookings'
import { choosePlace, enginePages, fillTrip } from './steps/transport'

test('an anonymous person fills in a round trip, registers, books it and opens its voucher', async ({
  page,
  person,
}) => {
  test.slow()
  const button = (name: string | RegExp) => page.getByRole('button', { name })
  // The locator looks for the frame anew at each use, so it also serves for the voucher, which
  // opens long after the checkout.
  const engine = enginePages(page)
  await person.returnsWith({ skipOnboarding: '1' })
  await fillTrip(page, 'wien', 'london')
  await button(/^Travellers/).click()
  // One less has to give "1 Adult" below, so the form is expected to start with two.
  await button('Adults: one less').click()
  await button('Save').click()
  await expect(button(/Travellers\s*1 Adult/)).toBeVisible()
  await expectToBeUsableByAll(page)
  await page.getByTestId('HomeSearch.searchButton').click()

  await page.getByTestId('RegisterScreen.emailInput').fill('zoe@voyaro.example')
  await page.getByTestId('RegisterScreen.passwordInput').fill('first-try-1')
  await page.getByTestId('RegisterScreen.confirmPasswordInput').fill('first-try-1')
  await page.getByTestId('RegisterScreen.container').getByRole('checkbox').press('Space')
  await button('Create account').click()
  await button('Start booking').click()

  await expect(engine.getByText('London – Vienna')).toHaveCount(3)
  await engine.getByRole('link', { name: 'Select' }).first().click()
  await engine.getByLabel('First name').fill('Zoë')
  await engine.getByLabel('Last name').fill('Čermáková')
  const book = engine.getByRole('button', { name: 'Book for' })
  // Taken from the button before the booking, to be found again in the booking's details: "Book
  // for €120.50" would give "€120.50".
  const [price] = /€[\d.,]+/.exec(await book.innerText())!

  // A gate for the checkout request. The promise runs its function at once, so `release` is the
  // real one before the route can use it. The route must be in place before the click. While the
  // request waits, "Cancel" has to disappear; without the gate the next page could come first and
  // the check would prove nothing about the time between.
  let release = () => {}
  const released = new Promise<void>((resolve) => (release = resolve))
  await page.route('**/engine/checkout?*', (route) => released.then(() => route.continue()))
  await expect(button('Cancel')).toBeVisible()
  await book.click()
  await expect(button('Cancel')).toHaveCount(0)
  release()
  await expect(page.getByText(/VIE > L\w+ • L\w+ > VIE/).locator('visible=true')).toBeVisible()

  await page.getByRole('tab', { name: 'BOOKINGS' }).click()
  await openBooking(page, 'London')
  const details = page.getByTestId('BookingDetails.container')
  await expect(details.getByText(price).first()).toBeVisible()
  await details.getByRole('button', { name: 'Online voucher' }).click()
  await expect(engine.getByText('Zoë Čermáková')).toBeVisible()
  await expect(page.getByTestId('EnginePage.spinner')).toHaveCount(0)
})

test('a beta tester searches two legs, and leaves the checkout after a second thought', async ({
  page,
  person,
}) => {
  test.slow()
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const engine = enginePages(page)
  await person.returnsWith({ skipOnboarding: '1', token: 'session-of-ida' })
  await fillTrip(page, 'hamburg', 'paris')
  await page.getByRole('radio', { name: 'Multi-transport' }).click()
  // Fields are found by the text they show. The first destination shows Paris by now, so "Going
  // to" is the one of the second leg.
  await choosePlace(page, 'Going to', 'rome')
  await button('Search').click()
  await expect(engine.getByText('Paris – Rome')).toHaveCount(3)

  // On a phone the app runs this script itself.
  const webSite = engine.locator('#wendro-header, #wendro-footer, .c-breadcrumb, .c-mobile-header')
  // All four parts must be seen first. Otherwise the count of zero after the script would also
  // hold if the selectors matched nothing.
  await expect(webSite.locator('visible=true')).toHaveCount(4)
  // A script can be added to a frame but not to a frame locator. This lookup does not wait, so it
  // relies on the offers above having appeared.
  await page.frame({ url: /\/engine\// })!.addScriptTag({ content: getTransportWebViewJs() })
  await expect(webSite.locator('visible=true')).toHaveCount(0)

  await engine.getByRole('link', { name: 'Select' }).last().click()
  await expect(engine.getByText('Who is travelling?').last()).toBeVisible()

  await button('Cancel').click()
  await button('Stay').click()
  // After "Stay", going back in the browser must still leave a checkout with "Cancel" to click.
  // Only "Leave checkout" removes the web view, and the form then still holds Rome.
  await page.goBack()
  await button('Cancel').click()
  await button('Leave checkout').click()
  await expect(page.getByTestId('WebView')).toHaveCount(0)
  await expect(page.getByRole('button', { name: 'Rome Airport' })).toBeVisible()
})

test('a search that finds nothing leads back to the form', async ({ page, person }) => {
  await person.returnsWith({ skipOnboarding: '1', token: 'session-of-anna' })
  await fillTrip(page, 'lisbon central', 'vienna central')
  await page.getByTestId('HomeSearch.searchButton').click()
  await expect(page.getByText('Sorry, no offers available')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Lisbon Central Station' })).toBeVisible()
})

test('who loses the connection just after booking is told that the trip is booked, and finds it later', async ({
  page,
  person,
}) => {
  test.slow()
  const engine = enginePages(page)
  await person.returnsWith({ skipOnboarding: '1', token: 'session-of-karla' })
  await fillTrip(page, 'wien', 'london')
  await page.getByTestId('HomeSearch.searchButton').click()
  await engine.getByRole('link', { name: 'Select' }).first().click()
  await engine.getByLabel('First name').last().fill('Ben')
  await engine.getByLabel('Last name').last().fill('Lind')

  // Cuts off the app but not the engine: only paths under /engine/ get through. It is set before
  // the click, so the booking succeeds there while the app cannot load it and still has to confirm
  // it.
  await page.route(
    ({ pathname }) => !pathname.startsWith('/engine/'),
    (route) => route.abort(),
  )
  await engine.getByRole('button', { name: 'Book for' }).click()
  await expect(page.getByText('Your booking is confirmed')).toBeVisible()

  // The connection is back from here on, and the booking gets up to a minute to appear.
  await page.unrouteAll()
  await page.getByRole('button', { name: 'Go to Bookings' }).click()
  await expect(bookingCards(page)).toHaveCount(1, { timeout: 60_000 })
})
