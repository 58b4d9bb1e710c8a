/*
 * Tries the calendar of the hotel search with the keyboard, on a turned device and on a night when
 * the clocks change. The date is fixed in each journey while timers go on running, so the names of
 * days can be written out.
 */
import { expect, test } from './journey'

test('one chooses a stay with the keyboard alone', async ({ page, person }) => {
  await page.clock.setFixedTime(new Date(2030, 0, 10, 12))
  await person.returnsWith({ skipOnboarding: '1' })
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key)
  }
  const day = (name: string) => page.getByRole('gridcell', { name })

  await page.getByRole('button', { name: 'Hotels', exact: true }).press('Enter')
  await page.getByRole('button', { name: /^Check-In/ }).press('Enter')
  await expect(day('Friday, 11 January 2030')).toBeVisible()
  await page.getByRole('button', { name: 'Check-out: 12 Jan 30' }).press('Tab')
  await expect(day('Friday, 11 January 2030')).toBeFocused()

  // A day that is over can be passed, but not chosen.
  await press('ArrowUp', 'Enter')
  await expect(day('Friday, 4 January 2030')).toBeFocused()
  await expect(page.getByRole('button', { name: 'Check-in: 11 Jan 30' })).toBeVisible()

  // Four pages lead from 4 January to 4 May, where Enter sets the check-in. ArrowDown goes to 11
  // May, End to Sunday the 12th, and Space sets the check-out.
  await press('PageDown', 'PageDown', 'PageDown', 'PageDown', 'Enter', 'ArrowDown', 'End', 'Space')
  await expect(day('Sunday, 12 May 2030')).toBeInViewport()
  // Both ends count: 4 to 12 May makes nine days.
  await expect(page.getByRole('gridcell', { selected: true })).toHaveCount(9)

  await press('Tab')
  await expect(page.getByRole('button', { name: 'Save' })).toBeFocused()
  await press('Enter')
  await expect(page.getByRole('button', { name: 'Check-In 4 May 30' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Check-Out 12 May 30' })).toBeVisible()
})

test('the calendar keeps its month when the device is turned', async ({ page, person }) => {
  await page.clock.setFixedTime(new Date(2030, 0, 10, 12))
  await person.returnsWith({ skipOnboarding: '1' })
  await page.getByRole('button', { name: 'Hotels', exact: true }).click()
  await page.getByRole('button', { name: /^Check-In/ }).click()
  // The comma keeps out 13 and 23 July, whose names also end in these words.
  const day = page.getByRole('gridcell', { name: ', 3 July 2031' })
  await day.evaluate((cell) => cell.scrollIntoView())
  await page.waitForTimeout(300)
  for (const [width, height] of [
    [844, 600],
    [390, 844],
  ] as const) {
    await page.setViewportSize({ width, height })
    await page.waitForTimeout(300)
    await expect(day).toBeInViewport()
  }
})

test.describe('where the clocks go back at midnight', () => {
  test.use({ timezoneId: 'Asia/Beirut' })

  test('the hour that comes twice passes without a timer for each moment', async ({
    page,
    person,
  }) => {
    // In Beirut the hour from 23:00 to midnight comes twice on this night. The offset +02:00 names
    // the second 23:30, an hour after the one at +03:00.
    await page.clock.setFixedTime('2027-10-30T23:30:00+02:00')
    await page.addInitScript(() => {
      const { setTimeout } = window
      window.setTimeout = ((act: () => void, delay = 0) => {
        // The title serves as a flag that the test can read: it changes if the app asks for a
        // timer with a negative delay.
        if (delay < 0) document.title = 'A timer for the past'
        return setTimeout(act, delay)
      }) as typeof window.setTimeout
    })
    await person.returnsWith({ skipOnboarding: '1' })
    await page.getByRole('button', { name: 'Hotels', exact: true }).click()
    await expect(page).not.toHaveTitle('A timer for the past')
  })
})
