/*
 * Opens the app in the states it can start in: for the first time, without a backend, with an
 * ended session and as an outdated version. Each test sets up its condition before the page loads,
 * because the app decides on its first screen while starting. The screens reached are also checked
 * for being usable by all.
 */
import { atOnce, expect, expectToBeUsableByAll, test } from './journey'

test('the first start introduces the app, the next one goes straight to the tabs', async ({
  page,
}) => {
  await page.goto('/', atOnce)
  await expect(page.getByTestId('InitialScreen.container')).toBeVisible()
  await expectToBeUsableByAll(page)

  await expect(page.getByRole('heading', { name: 'A great choice of hotels' })).toBeInViewport()
  await expectToBeUsableByAll(page)
  await page.getByRole('button', { name: 'Continue' }).click()
  // A ratio of 1 waits until the heading is wholly on the screen, not still sliding in.
  await expect(page.getByRole('heading', { name: 'Get cashback' })).toBeInViewport({ ratio: 1 })
  await page.getByRole('button', { name: 'Skip' }).click()

  // SEARCH comes last, so each press changes the tab and the reload below starts from that one.
  for (const name of ['BOOKINGS', 'ACCOUNT', 'MORE', 'SEARCH']) {
    await page.getByRole('tab', { name }).click()
    await expect(page.getByRole('tab', { name, selected: true })).toBeVisible()
    await expectToBeUsableByAll(page)
  }

  await page.reload(atOnce)
  await expect(page.getByTestId('InitialScreen.container')).toBeVisible()
  await expect(page.getByRole('tab', { name: 'SEARCH', selected: true })).toBeVisible()
})

test('without a connection the bookings open', async ({ page, backend }) => {
  await backend.stop()
  await page.goto('/')
  await expect(page.getByText('It seems you are offline')).toBeVisible()
  await expect(page.getByRole('tab', { name: 'BOOKINGS', selected: true })).toBeVisible()
  await expectToBeUsableByAll(page)

  // The notice is wider than the phone: it moves until its end has been seen.
  const end = () =>
    page
      .getByText('It seems you are offline')
      .evaluate((text) => text.getBoundingClientRect().left + text.scrollWidth)
  // The left edge plus the full text width is where the text ends, even beyond its box. On a
  // screen 390 wide, a text of 440 has to move to below -50.
  await expect.poll(end).toBeLessThan(390)
})

test('a session that has ended leads to the login', async ({ page, person, backend }) => {
  // Ended before the app opens with it, so the stored token is already refused when first used.
  await backend.endSession('session-of-anna')
  await person.returnsWith({ skipOnboarding: '1', token: 'session-of-anna' })
  await expect(page.getByTestId('LoginOrRegisterScreen.container')).toBeVisible()
  await expectToBeUsableByAll(page)
})

test('a version that is too old has to be replaced', async ({ page }) => {
  // Makes the app look older to the backend by changing the first "1.0.0" in each request body. A
  // request without a body goes on unchanged.
  await page.route('**/graphql', (route, request) =>
    route.continue({ postData: request.postData()?.replace('"1.0.0"', '"0.8.0"') }),
  )
  await page.goto('/')
  await expect(page.getByText('Upgrade to latest version is required')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Upgrade' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Skip' })).toBeHidden()
  await expectToBeUsableByAll(page)
})
