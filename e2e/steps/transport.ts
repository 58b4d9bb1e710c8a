import { type Page } from '@playwright/test'
import { expect } from '../journey'

export const enginePages = (page: Page) => page.getByTestId('WebView').contentFrame()

/** From the home page. Each place is the first that its text finds. */
export async function fillTrip(page: Page, origin: string, destination: string) {
  await page.getByTestId('SearchWithBanner.transportSearchButton').click()
  await choosePlace(page, 'Leaving from', origin)
  await choosePlace(page, 'Going to', destination)
}

/** `shown` is what the field says now. */
export async function choosePlace(page: Page, shown: string, text: string) {
  const input = page.getByTestId('DestinationSuggestionsScreen.textInput')
  await page.getByRole('button', { name: shown }).click()
  await input.fill(text)
  await input.press('Enter')
  await expect(input).toHaveCount(0)
}
