import { expect, type Page } from '@playwright/test'

/** From the overview of own-inventory rooms to the form. A supplier's offer leads there by itself. */
export async function leaveOverview(page: Page) {
  await page.getByTestId('CheckoutOverviewSummary.bookButton').click()
  await expect(completeButton(page)).toBeVisible()
}

/** From the form, which the profile has filled, to the payment step. */
export async function proceedToPayment(page: Page) {
  await nameAllGuests(page)
  await completeButton(page).click()
  await expect(completeButton(page)).toBeHidden()
}

/** Fills the names that a supplier's rooms still lack. */
async function nameAllGuests(page: Page) {
  await expect(completeButton(page)).toBeVisible()
  for (const [label, name] of Object.entries({ 'First Name': 'Kim', 'Last Name': 'Berg' })) {
    for (const input of await page.getByRole('textbox', { name: label }).all()) {
      if ((await input.inputValue()) === '') await input.fill(name)
    }
  }
}

/** A property of the club asks for it, for a booking as for an inquiry. */
export async function chooseClubGuests(page: Page, count: number) {
  await page.getByRole('combobox', { name: 'How many guests will arrive?' }).click()
  await page.getByTestId(`FormSelect.option.${count}`).click()
}

export async function chooseBonus(page: Page, name: string) {
  await page.getByRole('checkbox', { name }).click()
}

/** On the payment step. */
export async function acceptTerms(page: Page) {
  await page.getByRole('checkbox', { name: /general terms and conditions/ }).click()
}

/** "Proceed to payment", or "Complete inquiry". */
export function completeButton(page: Page) {
  return page.getByTestId('CheckoutDetailsScreen.completeButton')
}
