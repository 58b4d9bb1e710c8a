/*
 * Checks amounts just inside and outside the tolerance, in both orders, since neither side may
 * matter.
 */
import { isSameAmount } from './isSameAmount'

it.each([
  [100.02, 100, true],
  [10.03, 10, false],
  [5000, 5004.9, true],
  [5000, 5005.1, false],
  [0, 0.02, true],
  [0, 0.03, false],
  [0.03, -0.01, false],
])('takes %d and %d for the same: %s', (one, other, isSame) => {
  expect(isSameAmount(one, other)).toBe(isSame)
  expect(isSameAmount(other, one)).toBe(isSame)
})
