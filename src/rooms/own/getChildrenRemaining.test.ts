import { getChildrenRemaining } from './getChildrenRemaining'

test.each([
  { searched: [5, 5, 7], placed: [5], remaining: [7, 5] },
  { searched: [1, 2, 3], placed: [], remaining: [3, 2, 1] },
  { searched: [4, 9], placed: [9, 4, 4], remaining: [] },
])('of $searched with $placed placed, $remaining remain', ({ searched, placed, remaining }) => {
  expect(getChildrenRemaining(searched, placed)).toEqual(remaining)
})
