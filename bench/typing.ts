/*
 * Compares the wait for a typed letter in the app's search field with that in a page that holds
 * nothing but an input, first over a word, then for a single letter above a long list. Both fields
 * stay open through all runs, and slowestLetter refills them with 'a' each time.
 */
import { type Browser, type Page } from '@playwright/test'
import { openSearchForm, phone, withBuiltApp } from './builtApp'
import { compare } from './compare'
import { slowestLetter, title } from './letters'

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
  // The added rows have to be there first, or the wheel would turn over the short list.
  await page.getByTestId('SearchSuggestionsScreen.item20').waitFor()
  await page.mouse.wheel(0, 3000)
}
