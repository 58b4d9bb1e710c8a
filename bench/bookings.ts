/*
 * Times how soon stored bookings show after a press on their tab, and how evenly their list
 * scrolls beside an empty page. Both benchmarks share one page, which first has to gather 100
 * bookings in its localStorage; a reload then drops what is in memory and keeps what is stored.
 * The scrolling is compared twice: with the requests for details held back, and with them let go
 * just before the scroll.
 */
import { type Browser, type Page } from '@playwright/test'
import { phone, withBuiltApp } from './builtApp'
import { compare, median, print } from './compare'
import { framesWhileScrolling } from './frames'

const runs = 5
const distance = 8000

void withBuiltApp(async (browser, address) => {
  const page = await storeBookings(browser, address)
  await benchOpening(page)
  await benchScrolling(browser, page)
})

/** A device on which Jonas's 100 open bookings are stored. */
async function storeBookings(browser: Browser, address: string) {
  const page = await browser.newPage({ viewport: phone, locale: 'en-US' })
  await page.addInitScript(() =>
    Object.assign(localStorage, { skipOnboarding: '1', token: 'session-of-jonas' }),
  )
  // tsx has this helper name the functions within a function, also in what is sent to the page.
  await page.addInitScript('window.__name = (named) => named')
  await page.goto(address)
  await page.waitForFunction(
    () => Object.keys(localStorage).filter((key) => key.includes('auth.booking(')).length >= 100,
    undefined,
    { timeout: 120_000, polling: 500 },
  )
  return page
}

async function restart(page: Page) {
  // A page in the background may get no animation frames, and the timing that follows waits for
  // them.
  await page.bringToFront()
  await page.reload()
  await page.getByTestId('Tabs.Bookings').waitFor()
  await page.waitForTimeout(1000)
}

async function benchOpening(page: Page) {
  const times: number[] = []
  for (let run = 0; run < runs; run++) {
    await restart(page)
    times.push(await page.evaluate(timeToFirstCards))
  }
  console.log(`\nFrom the press on the tab to the first stored bookings (median of ${runs} runs)`)
  print('100 open bookings', median(times))
  console.log('  the target is at most 200 ms')
}

async function benchScrolling(browser: Browser, page: Page) {
  const emptyList = await browser.newPage({ viewport: phone })
  await emptyList.setContent(`<body style="height: calc(100vh + ${distance}px)">`)
  const scroll = async (page: Page) => {
    await page.bringToFront()
    return (await framesWhileScrolling(page, { x: 200, y: 400, yDistance: -distance })).between
  }
  const scrollEmptyList = async () => {
    // The run before left this page scrolled down, where the next gesture would find nothing left
    // to scroll.
    await emptyList.evaluate(() => scrollTo(0, 0))
    return scroll(emptyList)
  }

  // At every start the details are fetched anew. They wait until the scrolling begins, or for good.
  let letDetailsCome = () => {}
  let detailsMayCome = Promise.resolve()
  await page.route('**/graphql', async (route, request) => {
    // The promise is looked up when the request comes in, so a request stays tied to the start of
    // the page that it belongs to.
    if (request.postDataJSON().variables?.bookingNumber) await detailsMayCome
    await route.continue()
  })

  for (const isFetching of [false, true]) {
    const scrollBookings = async () => {
      // Has to come before the restart. Otherwise the requests of the new start would wait on the
      // promise of the run before, which may be resolved already.
      detailsMayCome = new Promise((resolve) => (letDetailsCome = resolve))
      await restart(page)
      await page.evaluate(timeToFirstCards)
      await page.waitForTimeout(1000)
      if (isFetching) letDetailsCome()
      return scroll(page)
    }
    await compare({
      title: 'Time between two frames of the bookings, with the processor slowed four times',
      baseline: ['an empty list', scrollEmptyList],
      app: [isFetching ? 'while their details are fetched' : '100 open bookings', scrollBookings],
      runs: 3,
      target: 1.2,
    })
  }
}

/** Runs in the page. A frame is painted when a task after its animation frame runs. */
async function timeToFirstCards() {
  const find = (testId: string) => document.querySelector<HTMLElement>(`[data-testid="${testId}"]`)
  const start = performance.now()
  find('Tabs.Bookings')!.click()
  // Looks again after each animation frame. A card that is in the document but still at opacity 0
  // does not count.
  do await new Promise(requestAnimationFrame)
  while (!find('BookingsListItem.viewDetailsButton')?.checkVisibility({ opacityProperty: true }))
  await new Promise((resolve) => setTimeout(resolve))
  return performance.now() - start
}
