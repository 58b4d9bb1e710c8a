/*
 * Checks where keys lead from a day, also across months, years and a leap February.
 */
import { dayAfterKey } from './dayAfterKey'

// 2030-03-10 is a Sunday, so Home goes back six days.
test.each([
  ['2030-03-01', 'ArrowLeft', '2030-02-28'],
  ['2030-10-27', 'ArrowRight', '2030-10-28'],
  ['2030-04-03', 'ArrowUp', '2030-03-27'],
  ['2030-12-28', 'ArrowDown', '2031-01-04'],
  ['2030-03-10', 'Home', '2030-03-04'],
  ['2030-03-04', 'End', '2030-03-10'],
  ['2030-03-31', 'PageUp', '2030-02-28'],
  ['2032-01-31', 'PageDown', '2032-02-29'],
  ['2030-03-01', 'Tab', undefined],
])('from %s, %s leads to %s', (day, key, reached) => {
  expect(dayAfterKey(day, key)).toBe(reached)
})
