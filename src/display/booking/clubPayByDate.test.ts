/*
 * Tries the due date on both sides of its limits, with the clock held at ten in the morning of 1
 * February 2025.
 */
import { dayjs } from '#/i18n/dates'
import { getClubPayByDate } from './clubPayByDate'

beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 1, 1, 10) }))
afterEach(() => jest.useRealTimers())

// The 17th is 15 days and 14 hours away, rounded up to 16, so no date; the 8th rounds up to 7, so
// today.
test.each([
  ['2025-02-17', undefined],
  ['2025-02-16', '2025-02-09'],
  ['2025-02-09', '2025-02-02'],
  ['2025-02-08', '2025-02-01'],
  ['2025-01-20', '2025-02-01'],
])('for an arrival on %s the full amount is due on %s', (arrival, date) => {
  expect(getClubPayByDate(dayjs(arrival))?.format('YYYY-MM-DD')).toBe(date)
})
