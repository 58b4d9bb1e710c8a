import { type Page } from '@playwright/test'
import { expect } from '../journey'

export const bookingCards = (page: Page) => page.getByTestId('BookingsListItem.viewDetailsButton')

/** From the list of bookings, opens the first that has this in its name, place or state. */
export async function openBooking(page: Page, text: string | RegExp) {
  const list = page.getByTestId('BookingsList.flatList')
  const card = bookingCards(page).locator('..').filter({ hasText: text }).first()
  await expect(bookingCards(page).first()).toBeVisible()
  // Only the cards near the screen are drawn.
  await expect(async () => {
    if (!(await card.count())) await list.evaluate((list) => list.scrollBy(0, 500))
    await expect(card).toBeAttached({ timeout: 200 })
  }).toPass({ intervals: [0] })
  await card.getByTestId('BookingsListItem.viewDetailsButton').click()
  await expect(
    page.getByTestId('BookingDetails.container').getByText('Booking Number'),
  ).toBeVisible()
}
