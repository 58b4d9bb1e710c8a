/*
 * Times how soon a hotel's header shows after a press on its card, and how evenly the page of a
 * hotel with many offers scrolls beside an empty page of the same length. A hook placed before the
 * app loads counts React's commits, so the scrolling can also tell how often React drew during the
 * last run.
 */
import { type Browser, type Page } from '@playwright/test'
import { phone, withBuiltApp } from './builtApp'
import { compare, median, print } from './compare'
import { framesWhileScrolling } from './frames'

const runs = 5

void withBuiltApp(async (browser, address) => {
  await benchOpening(browser, address)
  await benchScrolling(browser, address)
})

async function benchOpening(browser: Browser, address: string) {
  const page = await openApp(browser, address, { width: 1180, height: 820 })
  const times: number[] = []
  for (let run = 0; run <= runs; run++) {
    // The six runs take the cards 0, 1, 2, 0, 1, 2, so the last three open hotels that were opened
    // before.
    const card = page.getByTestId(`PropertyThumbnailItem.${run % 3}`).first()
    await card.waitFor()
    // Lets the home page come to rest, so that its own work does not fall into the measured time.
    await page.waitForTimeout(1500)
    times.push(await card.evaluate(timeToHeader))
    await page.goBack()
  }
  console.log("\nFrom a card's press to the hotel's header with its answer")
  print('the first time', times[0]!)
  print(`later (median of ${runs} runs)`, median(times.slice(1)))
  console.log('  the target is at most 300 ms')
  await page.close()
}

async function benchScrolling(browser: Browser, address: string) {
  const emptyPage = await browser.newPage({ viewport: phone })
  // Every room of a house takes one guest, who therefore gets the most offers.
  const rooms = [{ adultsCount: 1, childrenAges: [] }]
  const hotel = await openApp(
    browser,
    `${address}/detail?id=ZT:216586&rg=${btoa(JSON.stringify(rooms))}`,
    phone,
  )
  await hotel.getByRole('button', { name: 'Show All' }).click()
  await hotel.waitForTimeout(2000)
  const offers = await hotel.getByRole('button', { name: 'Book now' }).count()
  const list = hotel.getByTestId('HotelDetailsScreen.flatList')
  // The way from the top to the very end. The empty page gets the same distance on top of the
  // window's height, so both scroll equally far.
  const distance = await list.evaluate((list) => list.scrollHeight - list.clientHeight)
  await emptyPage.setContent(`<body style="height: calc(100vh + ${distance}px)">`)

  let frames = 0
  const scroll = async (page: Page) => {
    await page.bringToFront()
    const { between, drawn } = await framesWhileScrolling(page, {
      x: 8,
      y: 400,
      yDistance: -distance,
    })
    // Overwritten by each scroll. The hotel comes second in each round, so after the comparison
    // this holds the frames of its last run.
    frames = drawn
    return between
  }
  await compare({
    title: "Time between two frames of a hotel's whole page, with the processor slowed four times",
    baseline: [
      'an empty page as long',
      () => emptyPage.evaluate(() => scrollTo(0, 0)).then(() => scroll(emptyPage)),
    ],
    app: [
      `a hotel with ${offers} offers`,
      async () => {
        await list.evaluate((list) => (list.scrollTop = 0))
        // Starts the count anew for each run, so that it fits the frames of that same run.
        await hotel.evaluate('window.commits = 0')
        return scroll(hotel)
      },
    ],
    runs: 3,
    target: 1.2,
  })
  console.log(
    `  React drew ${await hotel.evaluate('window.commits')} times in the last ${frames} frames`,
  )
}

async function openApp(browser: Browser, address: string, viewport: typeof phone) {
  const page = await browser.newPage({ viewport, locale: 'en-US' })
  // React looks for this hook once, while it loads, so it has to be there before the app's
  // scripts. React calls onCommitFiberRoot for each commit.
  await page.addInitScript(`
    Object.assign(localStorage, { skipOnboarding: '1', token: 'session-of-anna' })
    window.commits = 0
    window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = { supportsFiber: true, inject: () => 1, onCommitFiberRoot: () => window.commits++ }
  `)
  await page.goto(address)
  return page
}

/** Runs in the page. A frame is painted when a task after its animation frame runs. */
async function timeToHeader(card: HTMLElement) {
  const start = performance.now()
  card.click()
  // The header comes with the answer, so this may go through many frames before it ends.
  do await new Promise(requestAnimationFrame)
  while (!document.querySelector('[data-testid="HotelDetailsScreen.flatList"] h1'))
  await new Promise((resolve) => setTimeout(resolve))
  return performance.now() - start
}
