import { type Page } from '@playwright/test'
import { type Backend, expect } from '../journey'

/**
 * Logs in on the screen "Login or create an account", and waits until the app has gone back to where
 * that was opened. `name` is one of backend/README.md, such as "anna".
 */
export async function logIn(page: Page, name: string, password = `${name}-travels`) {
  await enterEmail(page, `${name}@voyaro.example`)
  await page.getByTestId('LoginScreen.passwordInput').fill(password)
  await page.keyboard.press('Enter')
  await expect(page.getByTestId('LoginScreen.container')).toHaveCount(0, { timeout: 30_000 })
}

export async function enterEmail(page: Page, email: string) {
  await page.getByTestId('LoginOrRegisterScreen.emailInput').fill(email)
  await page.keyboard.press('Enter')
}

/** Signs on at the cashback programme's page, which has to be open, and goes on from the confirmation. */
export async function signOn(page: Page, name: string) {
  const programme = page.getByTestId('WebView').contentFrame()
  await programme.getByLabel('E-mail').fill(`${name}@voyaro.example`)
  await programme.getByLabel('Password').fill(`${name}-travels`)
  await programme.getByRole('button', { name: 'Continue' }).click()
  await page.getByRole('button', { name: 'Start booking!' }).click()
}

/**
 * Ends Anna's session as this order is sent. If it ended before, the login would come with the refusal of
 * whatever else is being asked, and the press too late.
 */
export async function endSessionWith(order: string, page: Page, backend: Backend) {
  let hasEnded = false
  await page.route('**/graphql', async (route, request) => {
    if (!hasEnded && request.postData()?.includes(order)) {
      hasEnded = true
      await backend.endSession('session-of-anna')
    }
    await route.continue()
  })
}

/** From any tab. */
export async function openLogin(page: Page) {
  await page.getByRole('tab', { name: 'ACCOUNT' }).click()
  await page.getByTestId('Account.loginOrRegisterButton').click()
}

/** From any tab, while that of the account is at its first screen. */
export async function logOut(page: Page) {
  await page.getByRole('tab', { name: 'ACCOUNT' }).click()
  await page.getByTestId('Account.logoutButton').click()
  await expect(page.getByTestId('Account.loginOrRegisterButton')).toBeVisible()
  // It takes no press within a second.
  await page.waitForTimeout(1000)
}
