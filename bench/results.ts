import { ApolloClient, ApolloLink, HttpLink } from '@apollo/client'
import { type Browser, type Locator, type Page } from '@playwright/test'
import { AppCache } from '#/api/client/appCache'
import { decodeAnswers } from '#/api/decode/decodeAnswers'
import { getResults, SearchResultsQuery } from '#/results/SearchResultsQuery'
import { chooseDestination, resultCards } from '../e2e/steps/results'
import { phone, withBuiltApp } from './builtApp'
import { compare, median, print, time } from './compare'
import { framesOfSlowPhone, framesWhileScrolling } from './frames'
import { answerWithResults, searchInRome } from './resultAnswers'

const slowed = 'with the processor slowed four times'

void bench()

async function bench() {
  const longAnswer = await answerWithResults(5000)
  await benchReading(longAnswer)
  await withBuiltApp(async (browser, address) => {
    const page = await openHome(browser, address)
    await benchFirstCards(page)
    const plainPage = await browser.newPage({ viewport: phone })
    await plainPage.setContent('<input><div style="height: 900000px"></div>')
    await benchFrames(page, plainPage)
    await benchFilters(page, plainPage)
    await benchMemory(await openHome(browser, address), longAnswer)
  })
}

async function benchReading(text: string) {
  const response = { status: 200, headers: new Headers(), text: async () => text } as Response
  const link = ApolloLink.from([decodeAnswers, new HttpLink({ fetch: async () => response })])
  const client = new ApolloClient({ cache: new AppCache(), link })
  const read = async () => {
    const start = performance.now()
    const query = client.watchQuery({
      query: SearchResultsQuery,
      variables: searchInRome,
      fetchPolicy: 'no-cache',
    })
    getResults((await query.refetch()).data!)
    return performance.now() - start
  }
  await compare({
    title: `From the text of 5000 results, ${(text.length / 1e6).toFixed(0)} MB, to data for the screen`,
    baseline: ['JSON.parse', () => time(() => JSON.parse(text))],
    app: ['client, decoder and order', read],
    runs: 9,
    target: 2,
  })
}

async function benchFirstCards(page: Page) {
  const times: number[] = []
  for (let run = 0; run < 5; run++) {
    if (run > 0) await page.goBack()
    await chooseDestination(page, 'rome', 'Rome Italy')
    await page.waitForTimeout(1000)
    const start = performance.now()
    await button(page, 'Search').click()
    await page.waitForFunction(() => document.querySelector('[data-testid=SearchResultCard]'))
    times.push(performance.now() - start)
  }
  console.log("\nFrom Search to the first of Rome's cards; the target is under 1000 ms")
  print('the first search', times[0]!)
  print('the median of five', median(times))
}

async function benchFrames(page: Page, plainPage: Page) {
  const scroll = async (page: Page) =>
    (await framesWhileScrolling(page, { x: 200, y: 500, yDistance: -4000 })).between
  const baseline: [string, () => Promise<number>] = ['an empty list', () => scroll(plainPage)]
  await compare({
    title: `Time between two frames of the results, ${slowed}`,
    baseline,
    app: ['2000 cards', () => scroll(page)],
    runs: 5,
    target: 1.2,
  })

  await button(page, 'Map').click()
  await button(page, /^\d{3,}.* results$|^1,\d+ results$/)
    .first()
    .click()
  await page.waitForTimeout(1000)
  const dragMap = async () => {
    const frames = await framesOfSlowPhone(page, async () => {
      for (const [from, to] of [
        [200, 600],
        [600, 200],
      ] as const) {
        await page.mouse.move(200, from)
        await page.mouse.down()
        await page.mouse.move(200, to, { steps: 40 })
        await page.mouse.up()
        await page.waitForTimeout(400)
      }
    })
    return frames.between
  }
  await compare({
    title: `Time between two frames of the map, ${slowed}`,
    baseline,
    app: ['a map of 2000 hotels', dragMap],
    runs: 5,
    target: 1.2,
  })
}

async function benchFilters(page: Page, plainPage: Page) {
  await button(page, 'Filter').click()
  const controls = [
    ['a tick', page.getByRole('checkbox', { name: '4 stars' }), [' ', ' ']],
    [
      "the slider's move",
      page.getByRole('slider', { name: 'Maximum' }),
      ['ArrowLeft', 'ArrowRight'],
    ],
  ] as const
  for (const [name, control, keys] of controls) {
    await compare({
      title: `From a key in the filters to the new count, ${slowed}`,
      baseline: [
        'a letter on a page with one input',
        () => slowestKey(plainPage.locator('input'), ['a', 'b']),
      ],
      app: [name, () => slowestKey(control, keys)],
      runs: 7,
      target: 3,
    })
  }
}

/** The frame is painted when the first task after its animation frame runs. */
async function slowestKey(control: Locator, keys: readonly string[]) {
  const page = control.page()
  await control.focus()
  const times = await control.evaluateHandle((element) => {
    const times: number[] = []
    element.onkeydown = ({ timeStamp }) =>
      requestAnimationFrame(() =>
        scheduler.postTask(() => times.push(performance.now() - timeStamp), {
          priority: 'user-blocking',
        }),
      )
    return times
  })
  await framesOfSlowPhone(page, async () => {
    for (const key of keys) await page.keyboard.press(key, { delay: 200 })
  })
  return Math.max(...(await times.jsonValue()))
}

async function benchMemory(page: Page, answer: string) {
  await page.route('**/graphql', (route) =>
    route.request().postData()?.includes('SearchResultsQuery')
      ? route.fulfill({ contentType: 'application/json', body: answer })
      : route.continue(),
  )
  const devTools = await page.context().newCDPSession(page)
  const megabytes = async () => {
    await devTools.send('HeapProfiler.collectGarbage')
    return ((await devTools.send('Runtime.getHeapUsage')).usedSize / 1e6).toFixed(0)
  }
  const before = await megabytes()
  for (const city of 'Vienna Salzburg Graz Berlin Munich Hamburg Basel Venice Milan Naples'.split(
    ' ',
  )) {
    await chooseDestination(page, city, new RegExp(`^${city} `))
    await button(page, 'Search').click()
    await resultCards(page).first().waitFor()
    await page.goBack()
  }
  console.log(
    `\nThe app's memory: ${before} MB at its start, ${await megabytes()} MB after ten searches`,
  )
  console.log('  of 5000 results each; the target is under 60 MB')
}

async function openHome(browser: Browser, address: string) {
  const page = await browser.newPage({ viewport: phone, locale: 'en-US' })
  await page.addInitScript(() => localStorage.setItem('skipOnboarding', '1'))
  await page.goto(address)
  return page
}

function button(page: Page, name: string | RegExp) {
  return page.getByRole('button', { name, exact: true })
}
