import { expect, type Page } from '@playwright/test'

/** From the home page to the results. `suggestion` names the row to choose, as in "Rome Italy". */
export async function searchFor(page: Page, text: string, suggestion: string | RegExp) {
  await chooseDestination(page, text, suggestion)
  await page.getByTestId('HotelSearchScreen.searchButton').click()
  // A busy machine takes its time to price all of Rome.
  await expect(resultCards(page).first()).toBeVisible({ timeout: 60_000 })
}

/** From the home page to a search form that is ready to be sent. */
export async function chooseDestination(page: Page, text: string, suggestion: string | RegExp) {
  await page.getByTestId('SearchWithBanner.hotelSearchButton').click()
  await page.getByTestId('HotelSearchScreen.searchSuggestionsField').click()
  await page.getByTestId('SearchSuggestionsScreen.textInput').fill(text)
  await page.getByRole('button', { name: suggestion, exact: true }).first().click()
}

/** From the results to a hotel that is among the first of them. */
export async function openResult(page: Page, name: string) {
  await page.getByRole('link', { name, exact: true }).click()
}

export function resultCards(page: Page) {
  return page.getByTestId('PropertiesList').getByTestId('SearchResultCard')
}
