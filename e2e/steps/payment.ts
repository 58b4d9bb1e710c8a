import { expect, type Page } from '@playwright/test'

const acceptedCard = '4242424242424242'
export const declinedCard = '4000000000000002'

export function completeBookingButton(page: Page) {
  return page.getByTestId('CheckoutDetailsPaymentScreen.completeButton')
}

/** The billing address is the contact person's already, its country once the countries are there. */
export async function enterCard(page: Page, number = acceptedCard) {
  await expect(page.getByTestId('FormSelect.country').filter({ visible: true })).toBeVisible()
  await page.getByTestId('StripePaymentBlock.billingName').fill('Kim Berg')
  await page.getByTestId('CardField.number').fill(number)
  await page.getByTestId('CardField.expiry').fill('12/49')
  await page.getByTestId('CardField.cvc').fill('123')
}

/** The amount in a line of the price breakdown, on the payment step or the confirmation. */
export async function amountOf(page: Page, label: string | RegExp = /^Total incl\. VAT/) {
  const line = page.getByText(label, { exact: true }).filter({ visible: true })
  const text = await line.locator('xpath=ancestor::*[contains(., "€")][1]').innerText()
  return /€[\d,.]+/.exec(text)![0]
}

/** Longer than the backend takes for a booking, also when a question has to be repeated. */
export async function expectConfirmation(page: Page) {
  await expect(page.getByRole('button', { name: 'Go to your booking' })).toBeVisible({
    timeout: 40_000,
  })
}
