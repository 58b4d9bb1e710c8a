import { type Page } from '@playwright/test'
import { expect, test } from './journey'

test.slow()

test('the fonts of a language are fetched only when it is chosen', async ({ page }) => {
  const fonts: string[] = []
  page.on('response', (response) => {
    if (response.url().includes('/Mulish_')) fonts.push(response.url())
  })
  await page.addInitScript(() => localStorage.setItem('skipOnboarding', '1'))
  await page.goto('/')
  await page.getByRole('tab', { name: 'ACCOUNT' }).click()
  expect(fonts).toEqual([])

  await page.getByRole('button', { name: 'Language' }).click()
  await page.getByText('Македонски').click()
  await expect(page.getByRole('tab', { name: 'Резервации' })).toBeVisible()
  await expect.poll(() => fonts).not.toEqual([])
  expect(await fontsOfTexts(page)).toEqual(['Mulish'])
})

test('a language shows although its fonts never arrive', async ({ page, person }) => {
  await page.route('**/Mulish_700*', (route) => route.abort())
  await page.route('**/Mulish_500*', () => {})
  await person.returnsWith({ skipOnboarding: '1', language: 'RU_RU' })
  await expect(page.getByRole('tab', { name: 'Поиск' })).toBeVisible({ timeout: 60_000 })
})

/** The faces of all texts but those in the club's serif. */
async function fontsOfTexts(page: Page) {
  const families = await page
    .locator('#root *')
    .evaluateAll((elements) =>
      elements
        .filter(({ firstChild }) => firstChild?.nodeType === Node.TEXT_NODE)
        .map((element) => getComputedStyle(element).fontFamily.split('-')[0]),
    )
  return [...new Set(families)].filter((family) => family !== 'Lora')
}
