/*
 * Checks the home page as a whole: its rows, its campaign picture, and the ways that lead away
 * from it and back. What is measured before a step, such as the text of the first hotel or the
 * height of the list, is compared after it, so the page must have settled before the first
 * reading. Routes and backend switches are set before the app opens, since it may ask for its data
 * as soon as it starts.
 */
import { type Page } from '@playwright/test'
import { expect, expectToBeUsableByAll, test } from './journey'

const member = { skipOnboarding: '1', token: 'session-of-ben' }

/**
 * Positions count from 0, so the first card is number 0.
 */
const hotelCard = (page: Page, position: number) =>
  page.getByTestId(`PropertyThumbnailItem.${position}`)

test('a member looks through the home page, searches a city and comes back to the same page', async ({
  page,
  person,
}) => {
  await person.returnsWith(member)
  await expect(page.getByRole('heading', { name: 'Your journey,' })).toBeInViewport()
  // Waiting for a price makes sure that the text kept below is that of a loaded card.
  await expect(hotelCard(page, 0)).toContainText(/From €\d/)
  await expect(page.getByRole('button', { name: 'Luxury Hotels' })).toBeVisible()
  await expectToBeUsableByAll(page)
  const firstHotel = await hotelCard(page, 0).textContent()

  await page.getByRole('button', { name: /^Barcelona/ }).click()
  await expect(page.getByTestId('Home.container')).toBeHidden()
  await page.goBack()
  await expect(page.getByRole('button', { name: /^Barcelona/ })).toBeInViewport()
  await expect(hotelCard(page, 0)).toHaveText(firstHotel!)

  await page.getByRole('tab', { name: 'SEARCH' }).click()
  await expect(page.getByRole('img', { name: 'Voyaro' })).toBeInViewport()
  await page.getByRole('button', { name: 'Hotels', exact: true }).click()
  // The city opened from the home page must have become the one in the search form.
  await expect(page.getByTestId('HotelSearchScreen.container')).toContainText('Barcelona')
})

test('the rows follow a plain mouse and the keyboard', async ({ page, person }) => {
  await person.returnsWith({ skipOnboarding: '1' })
  await hotelCard(page, 0).hover({ position: { x: 240, y: 100 } })
  await page.mouse.down()
  // The pointer goes from 240 pixels inside the card to 5 pixels from the edge of the window. It
  // stays 100 pixels below the card's top, so the drag is level, and the five steps let the page
  // see a movement rather than a jump.
  await page.mouse.move(5, (await hotelCard(page, 0).boundingBox())!.y + 100, { steps: 5 })
  await page.mouse.up()
  await expect(hotelCard(page, 1)).toBeInViewport({ ratio: 0.9 })

  await page.getByRole('button', { name: 'Apartments' }).focus()
  // Six presses, for tile 1 to 6, lead from "Apartments" to "Villas"; a further stop between the
  // tiles would break the count.
  for (let tile = 1; tile < 7; tile++) await page.keyboard.press('Tab')
  await expect(page.getByRole('button', { name: 'Villas' })).toBeFocused()
  await expect(page.getByRole('button', { name: 'Villas' })).toBeInViewport({ ratio: 0.5 })
  await page.keyboard.press('Enter')
  await expect(page.getByTestId('Home.container')).toBeHidden()
})

test('nothing moves when slow answers arrive', async ({ page, person }) => {
  // The empty function is a placeholder. The promise replaces it at once with its own resolve,
  // before any request can come.
  let letThrough = () => {}
  const heldBack = new Promise<void>((resolve) => (letThrough = resolve))
  await page.route('**/graphql', async (route, request) => {
    // Just the requests that mention one of these two words wait; others pass straight on. Once
    // the promise is resolved, later requests aren't held either.
    if (/homePageTop|dealsRecommended/.test(request.postData() ?? '')) await heldBack
    await route.continue()
  })
  await person.returnsWith(member)
  await expect(page.getByRole('button', { name: 'Private Aurelis Villas' })).toBeVisible()
  const height = () => page.getByTestId('Home.container').evaluate((list) => list.scrollHeight)
  // Measured while the two answers are still held back, with the places for their rows already
  // counted in.
  const heightWhileLoading = await height()

  letThrough()
  for (const name of ['From €', 'Show PJ deals', 'Apartments', 'Luxury Hotels', 'Barcelona']) {
    await expect(page.getByRole('button', { name }).first()).toBeVisible()
  }
  // All five rows have to be visible before this, or the page might be measured while still
  // loading.
  expect(await height()).toBe(heightWhileLoading)
})

test('a campaign shows its picture for the language and the size of the screen', async ({
  page,
  person,
  backend,
}) => {
  await backend.switchCampaign(true)
  await person.returnsWith({ skipOnboarding: '1', language: 'CS_CZ' })
  const picture = page.locator('img[src*="/campaign/"]')
  await expect(picture).toHaveAttribute('src', /phone-cz\.png$/)
  // A picture that failed to load has a natural width of 0, even when its address is right.
  await expect(picture).not.toHaveJSProperty('naturalWidth', 0)
  await expect(hotelCard(page, 0)).toBeVisible()
  await expectToBeUsableByAll(page)

  await page.setViewportSize({ width: 1180, height: 820 })
  await expect(page.locator('img[src$="/campaign/tablet-cz.png"]')).toBeVisible()
})

test('the Search tab leads to the top of the home, also from a screen above it', async ({
  page,
  person,
}) => {
  await person.returnsWith({ skipOnboarding: '1' })
  const hotels = page.getByRole('button', { name: 'Hotels', exact: true })
  // The content has to be there first, as a list can't be scrolled further than it is long.
  await expect(page.getByText('Cashback +').first()).toBeAttached()
  await page.getByTestId('Home.container').evaluate((list) => (list.scrollTop = 600))
  // An ordinary click would first scroll the button into view and so undo the 600 pixels.
  await hotels.dispatchEvent('click')
  await expect(page.getByTestId('HotelSearchScreen.container')).toBeVisible()
  await page.getByRole('tab', { name: 'SEARCH' }).click()
  await expect(hotels).toBeInViewport()
})
