import { type Page } from '@playwright/test'
import { expect } from '../journey'

interface Visit {
  /** The session of a user of the embedded backend. */
  token?: string
  daysAhead?: number
  nights?: number
  rooms?: { adultsCount: number; childrenAges: number[] }[]
}

/** Opens a hotel by its link, as one who has used the app before. backend/README.md lists ids. */
export async function openHotel(page: Page, id: string, visit: Visit = {}) {
  const { token, daysAhead = 30, nights = 2, rooms } = visit
  const kept = { skipOnboarding: '1', ...(token && { token }) }
  await page.addInitScript((entries) => Object.assign(localStorage, entries), kept)
  const link = new URLSearchParams({ id, in: dayIn(daysAhead), out: dayIn(daysAhead + nights) })
  if (rooms) link.set('rg', btoa(JSON.stringify(rooms)))
  await page.goto(`/detail?${link}`)
  await expect(page.getByTestId('HotelDetailsScreen.flatList')).toBeVisible({ timeout: 45_000 })
}

/** "Select rooms" at first, "Review" once rooms are chosen. */
export const bottomButton = (page: Page) =>
  page.getByTestId('HotelDetailsScreen.bottomButton').filter({ visible: true })

function dayIn(days: number) {
  const day = new Date()
  day.setDate(day.getDate() + days)
  return day.toLocaleDateString('sv')
}

/** `row` counts the room, its rate and its persons, each from 0, as in "1.0.1". */
export async function chooseRooms(page: Page, row: string, count = 1) {
  await page.getByTestId(`FormSelect.${row}`).filter({ visible: true }).click()
  await page.getByTestId(`FormSelect.option.${count}`).click()
  // The list fades out, and the next one may have the same options.
  await expect(page.getByTestId('FormSelect.backdrop')).toHaveCount(0)
}
