import { type Browser, type Locator, type Page } from '@playwright/test'
import { openSearchForm, phone, withBuiltApp } from './builtApp'
import { compare } from './compare'
import { framesOfSlowPhone } from './frames'

const title = 'From a key to its letter on the screen, with the processor slowed four times'

void withBuiltApp(bench)

async function bench(browser: Browser, address: string) {
  const plainPage = await browser.newPage({ viewport: phone })
  await plainPage.setContent('<input>')
  const plainInput = plainPage.locator('input')
  const page = await openSearchForm(browser, address)
  await page.getByTestId('HotelSearchScreen.searchSuggestionsField').click()
  const input = page.getByTestId('SearchSuggestionsScreen.textInput')

  await compare({
    title: `${title}: the slowest of a word`,
    baseline: ['a page with one input', () => slowestLetter(plainInput, 'a', 'msterdam')],
    app: ['while suggestions arrive', () => slowestLetter(input, 'a', 'msterdam')],
    runs: 9,
    target: 3,
  })
  await compare({
    title: `${title}: one letter`,
    baseline: ['a page with one input', () => slowestLetter(plainInput, 'a', 'm')],
    app: ['above the longest list', () => slowestLetter(input, 'a', 'm', () => showMore(page))],
    runs: 9,
    target: 3,
  })
}

/** Nearly 300 rows, with the person far down among them. */
async function showMore(page: Page) {
  await page.getByRole('button', { name: 'Show more' }).click()
  await page.getByTestId('SearchSuggestionsScreen.item20').waitFor()
  await page.mouse.wheel(0, 3000)
}

async function slowestLetter(
  input: Locator,
  start: string,
  letters: string,
  prepare?: () => Promise<void>,
) {
  const page = input.page()
  await input.fill(start)
  await page.waitForTimeout(300)
  await prepare?.()
  await input.press('End')
  await page.waitForTimeout(700)

  const times = await input.evaluateHandle(noteTimesOfLetters)
  await framesOfSlowPhone(page, async () => {
    // As fast as thumbs can type.
    await page.keyboard.type(letters, { delay: 120 })
    await page.waitForTimeout(300)
  })
  return Math.max(...(await times.jsonValue()))
}

/** Runs in the page. The frame is painted when the first task after its animation frame runs. */
function noteTimesOfLetters(input: HTMLElement) {
  const times: number[] = []
  input.onkeypress = ({ timeStamp }) =>
    requestAnimationFrame(() =>
      scheduler.postTask(() => times.push(performance.now() - timeStamp), {
        priority: 'user-blocking',
      }),
    )
  return times
}
