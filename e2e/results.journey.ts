/*
 * Drives the hotel results in a browser: filters, sorting, list and map, keyboard focus, an empty
 * search and a lost connection. The tests start as a returning person who skips the onboarding,
 * search through the shared steps and then compare what the screen shows. A snapshot of the names
 * in sight tells scrollFarDown that new cards have come, and later proves that going back restored
 * the same view. Counts and scroll positions are read before the step that could change them, so
 * the order of reading and acting matters.
 */
import { type Page } from '@playwright/test'
import { expect, expectToBeUsableByAll, test } from './journey'
import { chooseDestination, resultCards, searchFor } from './steps/results'

/**
 * `exact` counts for strings only: "Search" must be the whole name, while a pattern such as /^Meal
 * Plan/ matches as it is written.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true })
const heading = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name, exact: true })

/** The hotels whose names are on the screen, with how far down they stand. */
function namesInSight(page: Page) {
  // Runs inside the page, so innerHeight is that of the phone. Links whose top is at 50 pixels or
  // less, or below the screen, are left out; the rest keep the order of the document.
  return resultCards(page)
    .getByRole('link')
    .evaluateAll((links) =>
      links
        .map((link) => ({
          name: link.textContent,
          top: Math.round(link.getBoundingClientRect().top),
        }))
        .filter(({ top }) => top > 50 && top < innerHeight),
    )
}

/**
 * One turn of the wheel, then a wait until another hotel comes first. While no card is in sight
 * the old name stands in, so a blank list keeps the poll going instead of passing for a change.
 * The list must show a hotel beforehand.
 */
async function scrollFarDown(page: Page) {
  const before = await namesInSight(page)
  // The wheel scrolls whatever lies under the pointer, so the pointer has to be over the list
  // first.
  await page.mouse.move(200, 400)
  await page.mouse.wheel(0, 9000)
  await expect
    .poll(async () => (await namesInSight(page))[0]?.name ?? before[0]!.name)
    .not.toBe(before[0]!.name)
}

// Triples the time limit for the tests of this file: the 90 seconds of the config become 270.
test.slow()
test.beforeEach(({ person }) => person.returnsWith({ skipOnboarding: '1' }))

test('one narrows Rome down, sorts it, picks a hotel on the map and goes back twice', async ({
  page,
}) => {
  await searchFor(page, 'rome', 'Rome Italy')
  await expect(heading(page, '2,000 results')).toBeVisible()
  await expectToBeUsableByAll(page)

  await button(page, 'Filter').click()
  await page.getByRole('radio', { name: 'Price high to low' }).click()
  await page.getByRole('checkbox', { name: '4 stars' }).click()
  // The drag needs real mouse moves: it starts 15 pixels inside the handle's box and reaches x =
  // 220 in five steps.
  const maximum = (await page.getByRole('slider', { name: 'Maximum' }).boundingBox())!
  await page.mouse.move(maximum.x + 15, maximum.y + 15)
  await page.mouse.down()
  await page.mouse.move(220, maximum.y + 20, { steps: 5 })
  await page.mouse.up()
  await expect(page.getByRole('textbox', { name: 'Maximum' })).toHaveValue('€150')
  await page.getByRole('slider', { name: 'Minimum' }).press('ArrowRight')
  await expect(page.getByRole('textbox', { name: 'Minimum' })).toHaveValue('€50')
  await expectToBeUsableByAll(page)
  // "Show 123 results" becomes "123 results", which serves both to find the button again and as
  // the heading expected after it.
  const count = (await button(page, /^Show \d+ results$/).innerText()).slice('Show '.length)
  await button(page, `Show ${count}`).click()
  await expect(heading(page, count)).toBeVisible()
  // Sorted from the highest price under a maximum of €150, the first card has to lie just at that
  // limit.
  await expect(resultCards(page).first()).toContainText(/From €(149\.\d\d|150\.00)/)

  await scrollFarDown(page)
  await button(page, 'Map').click()
  // The list stays in the document behind the map, so its position can still be read here and
  // compared after going back.
  const spot = await page.getByTestId('PropertiesList').evaluate((list) => list.scrollTop)
  const map = page.getByTestId('SearchMap')
  const hotels = map.getByRole('button', { name: /€/ })
  await map
    .getByRole('button', { name: /^\d\d results$/ })
    .first()
    .click()
  await expect(hotels.first()).toBeAttached()
  await expectToBeUsableByAll(page)
  // The title begins with the hotel's name and a comma. Keeping ", " in the next lookup ends the
  // name there, so a longer name that starts alike does not match.
  const [name] = (await hotels.first().getAttribute('title'))!.split(', ')
  await map.getByRole('button', { name: `${name}, ` }).press('Enter')
  await expect(page.getByRole('link', { name })).toBeVisible()

  await page.goBack()
  await expect(map).toBeHidden()
  expect(spot).toBeGreaterThan(8000)
  expect(await page.getByTestId('PropertiesList').evaluate((list) => list.scrollTop)).toBe(spot)
  await page.goBack()
  await expect(button(page, 'Hotels')).toBeVisible()
})

test('far down the list the Tab key goes from card to card, and a hotel leads back there', async ({
  page,
}) => {
  await searchFor(page, 'rome', 'Rome Italy')
  await scrollFarDown(page)
  const [first] = await namesInSight(page)
  await page.getByRole('link', { name: first!.name, exact: true }).focus()

  // Five stops to a card at most, and each lower than the one before.
  const depths: number[] = []
  for (let stop = 0; stop < 40; stop++) {
    await page.keyboard.press('Tab')
    // The top on the screen plus the scrolled distance gives a depth within the list that does not
    // change when focus scrolls it. A card at 300 with 9000 scrolled stands at 9300.
    depths.push(
      await page.getByTestId('PropertiesList').evaluate(async (list) => {
        // Waits for a frame and 50 milliseconds more, so that scrolling and drawing set off by the
        // focus can settle before measuring.
        await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve, 50)))
        const card = document.activeElement!.closest('[data-testid=SearchResultCard]')!
        return Math.round(card.getBoundingClientRect().top + list.scrollTop)
      }),
    )
  }
  // Differences between neighbours: depths 9300, 9300, 9600 give 0 and 300. Below 0 the focus
  // jumped back, above 600 it passed over cards.
  const steps = depths.slice(1).map((depth, index) => depth - depths[index]!)
  expect(steps.filter((step) => step < 0 || step > 600)).toEqual([])
  // Forty presses at five stops a card reach at least eight cards.
  expect(new Set(depths).size).toBeGreaterThanOrEqual(8)

  const link = page.getByRole('link', { name: (await namesInSight(page))[0]!.name, exact: true })
  await link.focus()
  // Read after focusing, since focus itself may scroll the list.
  const inSight = await namesInSight(page)
  await link.press('Enter')
  await expect(page.getByTestId('PropertiesList')).toBeHidden()
  await page.goBack()
  await expect(link).toBeFocused()
  expect(await namesInSight(page)).toEqual(inSight)
  // The list draws only part of its cards; coming back must not leave all those passed on the way
  // in the document.
  expect(await resultCards(page).count()).toBeLessThan(15)
})

test('on a phone on its side, the card of a hotel leaves room for the map', async ({ page }) => {
  await searchFor(page, 'cologne', 'Cologne Germany')
  await page.setViewportSize({ width: 568, height: 320 })
  await button(page, 'Show in map').first().click()
  const card = page.getByTestId('SearchResultCard').filter({ visible: true })
  await expect(card).toBeInViewport({ ratio: 0.99 })
  await expect(button(page, 'List')).toBeInViewport({ ratio: 0.99 })
  const { x, width } = (await card.boundingBox())!
  // What remains to the right of the card: a card at x = 8 that is 300 wide leaves 260.
  expect(568 - x - width).toBeGreaterThan(200)
})

test('one finds nothing, gets ideas, and searches anew', async ({ page }) => {
  await chooseDestination(page, 'vienna', 'Vienna Austria')
  await button(page, /^Meal Plan/).click()
  await button(page, 'All Inclusive').click()
  await button(page, 'Search').click()
  await expect(heading(page, 'Oops...')).toBeVisible()
  await expect(heading(page, 'Your Next Destination')).toBeVisible()
  await expectToBeUsableByAll(page)

  await button(page, /^Vienna,/).click()
  await button(page, /^Meal Plan/).click()
  await button(page, 'Breakfast').click()
  await button(page, 'Search').click()
  await expect(resultCards(page).first()).toContainText('1 Room • Breakfast included')
  await expect(heading(page, /^\d+ results$/)).toBeVisible()
})

test('one repeats a search after the connection has dropped', async ({ page, backend }) => {
  await searchFor(page, 'cologne', 'Cologne Germany')
  // Kept as text from the time with a backend; offline, the same search must give the same count.
  const count = await heading(page, /^\d+ results$/).innerText()
  await page.goBack()
  await backend.stop()

  await button(page, 'Hotels').click()
  await button(page, 'Search').click()
  await expect(heading(page, count)).toBeVisible()
  await button(page, 'Map').click()
  await expect(page.getByTestId('SearchMap').getByRole('button').first()).toBeVisible()
  await button(page, 'Filter').click()
  await page.getByRole('radio', { name: 'Price low to high' }).click()
  await button(page, `Show ${count}`).click()
  await expect(button(page, 'List')).toBeVisible()
})
