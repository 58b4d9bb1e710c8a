/*
 * Compares the calendar with simpler things under a slowed processor: its opening with that of the
 * guest picker, its scrolling with that of an empty list. Each measurement leaves the search form
 * as it found it, because the next one starts from there on the same page. The average time
 * between frames goes to the comparison, while the dropped frames are gathered on the side and
 * printed after it.
 */
import { expect, type Browser, type Page } from '@playwright/test'
import { openSearchForm, withBuiltApp } from './builtApp'
import { compare } from './compare'
import { type Frames, framesOfSlowPhone, framesWhileScrolling } from './frames'

const throughTwoYears = { x: 195, y: 400, yDistance: -6600 }

void withBuiltApp(bench)

async function bench(browser: Browser, address: string) {
  const page = await openSearchForm(browser, address)
  await compareFrames(
    'a picker opens',
    ['the guests', () => framesWhileOpening(page, /Guests/)],
    ['the calendar', () => framesWhileOpening(page, /Check-In/)],
  )
  await compareFrames(
    'a list scrolls',
    ['an empty list', () => framesOfEmptyList(page)],
    ['24 months', () => framesOfMonths(page, 1500)],
  )
  await compareFrames(
    'a list scrolls that has only just opened',
    ['an empty list', () => framesOfEmptyList(page)],
    ['24 months, still being drawn', () => framesOfMonths(page, 0)],
  )
}

type Measurement = [name: string, measure: () => Promise<Frames>]

/** An average hides a single stumble, so the dropped frames of each run are told as well. */
async function compareFrames(occasion: string, baseline: Measurement, app: Measurement) {
  const dropped = new Map<string, number[]>()
  const timeBetween = ([name, measure]: Measurement): [string, () => Promise<number>] => [
    name,
    async () => {
      const frames = await measure()
      // Counts the warm-up too, which the comparison leaves out: with 5 runs a name gets 6
      // numbers, the first of which is printed apart.
      dropped.set(name, [...(dropped.get(name) ?? []), frames.dropped])
      return frames.between
    },
  ]
  await compare({
    title: `Time between two frames while ${occasion}, with the processor slowed four times`,
    baseline: timeBetween(baseline),
    app: timeBetween(app),
    runs: 5,
    target: 1.05,
  })
  for (const [name, [first, ...later]] of dropped) {
    console.log(`  frames dropped by ${name}: ${first} the first time, then ${later.join(', ')}`)
  }
}

/** From the tap on a field of the form until a second later. */
async function framesWhileOpening(page: Page, field: RegExp) {
  // The place is looked up before the recording starts, so that within it there is just the click
  // and what follows from it.
  const { x, y } = (await page.getByRole('button', { name: field }).boundingBox())!
  const frames = await framesOfSlowPhone(page, async () => {
    await page.mouse.click(x + 20, y + 20)
    await page.waitForTimeout(1000)
  })
  await goBack(page)
  return frames
}

async function framesOfMonths(page: Page, pause: number) {
  await page.getByRole('button', { name: /Check-In/ }).click()
  await page.waitForTimeout(pause)
  const frames = await framesWhileScrolling(page, throughTwoYears)
  // The first day of this month two years on: in March 2030 the heading looked for is March 2032.
  const inTwoYears = new Date(new Date().getFullYear() + 2, new Date().getMonth())
  const title = inTwoYears.toLocaleDateString('en-US', { month: 'long', year: 'numeric' })
  // Proves that the gesture went all the way. A list that stopped early would otherwise pass with
  // the frames of a shorter scroll.
  await expect(page.getByRole('heading', { name: title })).toBeInViewport()
  await goBack(page)
  return frames
}

async function framesOfEmptyList(page: Page) {
  const list = await page.evaluateHandle(() => {
    const list = document.body.appendChild(document.createElement('div'))
    // Covers the form, so the gesture lands on this list. Its 8000 px leave the 6600 of the
    // gesture to scroll in a window up to 1400 px high.
    list.style.cssText = 'position: fixed; inset: 0; overflow: auto; background: white'
    list.innerHTML = '<div style="height: 8000px"></div>'
    return list
  })
  const frames = await framesWhileScrolling(page, throughTwoYears)
  await list.evaluate((list) => list.remove())
  return frames
}

async function goBack(page: Page) {
  // A click fails when several elements match, so back buttons that are in the document but hidden
  // are left out.
  await page.getByLabel(/back/i).filter({ visible: true }).click()
  await page.waitForTimeout(300)
}
