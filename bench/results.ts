/*
 * Measures the results screen of the built app in three benches and prints the numbers beside
 * their targets. The first two share one page: the first leaves it on Rome's results, which the
 * second scrolls, so their order matters. Memory gets a fresh page, since its start value would
 * otherwise hold what earlier searches left. There the backend's answer to the search is replaced
 * by one of 5000 hotels.
 */
import { type Browser, type Page } from '@playwright/test'
import { print as textOf } from 'graphql'
import { SearchResultsQuery } from '#/results/SearchResultsQuery'
import { createBackend } from '../backend/schema'
import { dayOf, isoDate } from '../backend/world/days'
import { findCity } from '../backend/world/places/cities'
import { chooseDestination, resultCards } from '../e2e/steps/results'
import { phone, withBuiltApp } from './builtApp'
import { compare, median, print } from './compare'
import { framesWhileScrolling } from './frames'

void withBuiltApp(async (browser, address) => {
  const page = await openHome(browser, address)
  await benchFirstCards(page)
  await benchScrolling(browser, page)
  await benchMemory(await openHome(browser, address))
})

async function benchFirstCards(page: Page) {
  const times: number[] = []
  for (let run = 0; run < 5; run++) {
    // From the second run on the page stands on the results, and has to go back to the form. Five
    // searches need four returns, and the last leaves the list open.
    if (run > 0) await page.goBack()
    await chooseDestination(page, 'rome', 'Rome Italy')
    // Whatever the choice of the city sets going can settle first, so that it is not counted in
    // the time from the press.
    await page.waitForTimeout(1000)
    const start = performance.now()
    await search(page)
    await page.waitForFunction(() => document.querySelector('[data-testid=SearchResultCard]'))
    times.push(performance.now() - start)
  }
  console.log("\nFrom Search to the first of Rome's cards; the target is under 1000 ms")
  print('the first search', times[0]!)
  print('the median of five', median(times))
}

async function benchScrolling(browser: Browser, page: Page) {
  const emptyList = await browser.newPage({ viewport: phone })
  await emptyList.setContent('<div style="height: 900000px"></div>')
  const scroll = async (page: Page) =>
    (await framesWhileScrolling(page, { x: 200, y: 500, yDistance: -4000 })).between
  await compare({
    title: 'Time between two frames of the results, with the processor slowed four times',
    baseline: ['an empty list', () => scroll(emptyList)],
    app: ['2000 cards', () => scroll(page)],
    runs: 5,
    target: 1.2,
  })
}

async function benchMemory(page: Page) {
  const answer = await answerWithResults(5000)
  // Other GraphQL requests go on to the backend; the search is known by its query's name in the
  // body.
  await page.route('**/graphql', (route) =>
    route.request().postData()?.includes('SearchResultsQuery')
      ? route.fulfill({ contentType: 'application/json', body: answer })
      : route.continue(),
  )
  const devTools = await page.context().newCDPSession(page)
  const megabytes = async () => {
    // Garbage is collected first, so that the figure counts what is still held, not what merely
    // waits to be freed. The size is in bytes: 52,400,000 gives 52.
    await devTools.send('HeapProfiler.collectGarbage')
    return ((await devTools.send('Runtime.getHeapUsage')).usedSize / 1e6).toFixed(0)
  }
  const before = await megabytes()
  for (const city of 'Vienna Salzburg Graz Berlin Munich Hamburg Basel Venice Milan Naples'.split(
    ' ',
  )) {
    await chooseDestination(page, city, new RegExp(`^${city} `))
    await search(page)
    await resultCards(page).first().waitFor()
    await page.goBack()
  }
  console.log(
    `\nThe app's memory: ${before} MB at its start, ${await megabytes()} MB after ten searches`,
  )
  console.log('  of 5000 results each; the target is under 60 MB')
}

/** The text of an answer with Rome's hotels, over and over. */
async function answerWithResults(count: number) {
  const tomorrow = dayOf(new Date()) + 1
  const variables = {
    from: isoDate(tomorrow),
    to: isoDate(tomorrow + 1),
    rooms: [{ adultsCount: 2, childrenAges: [] }],
    cityIds: [findCity('Rome').id],
    propertyIds: [],
  }
  const answer = JSON.parse(
    JSON.stringify(await createBackend().execute({ query: textOf(SearchResultsQuery), variables })),
  )
  const found = answer.data.searchBookableProperties
  const results: { property: object }[] = found.pricedProperties
  found.pricedProperties = Array.from({ length: count }, (_, index) => {
    // The hotels found repeat in turn, each copy with an id of its own: index 0 gives ZT:0, index
    // 4999 gives ZT:4999.
    const result = results[index % results.length]!
    return { ...result, property: { ...result.property, id: `ZT:${index}` } }
  })
  return JSON.stringify(answer)
}

async function openHome(browser: Browser, address: string) {
  const page = await browser.newPage({ viewport: phone, locale: 'en-US' })
  await page.addInitScript(() => localStorage.setItem('skipOnboarding', '1'))
  await page.goto(address)
  return page
}

const search = (page: Page) => page.getByRole('button', { name: 'Search', exact: true }).click()
