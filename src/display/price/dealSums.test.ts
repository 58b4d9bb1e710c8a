import { getDealDiscountPercentage, getPriceDealValueTotal } from './dealSums'

test.each([
  [300, 100, 33],
  [300, 299.9, 99],
  // Divided first, it would be 28.999999999999996.
  [200, 58, 29],
  [0, 50, 0],
  [200, 0, undefined],
  [undefined, 50, undefined],
  [200, undefined, undefined],
])('of a price of %p a deal of %p saves %p %%', (total, discount, percentage) => {
  const priceOf = (value?: number) => (value === undefined ? undefined : { value })
  expect(getDealDiscountPercentage(priceOf(total), priceOf(discount))).toBe(percentage)
})

test.each([
  [500, '2025-05-01', '2025-05-04', 2, 3000],
  // The clocks change in between.
  [500, '2025-03-29', '2025-03-31', 1, 1000],
  // A day that begins an hour late, as where the clocks go forward at midnight.
  [500, '2025-09-07T01:00', '2025-09-08', 1, 500],
  [900_000_000, '2025-05-01', '2025-05-04', 2, 5_400_000_000],
  [500, '', '', 2, 0],
  [undefined, '2025-05-01', '2025-05-04', 2, undefined],
])(
  'a deal of %p from %p to %p in %p rooms takes %p',
  (dealValue, checkIn, checkOut, rooms, sum) => {
    expect(getPriceDealValueTotal(dealValue, { checkIn, checkOut }, rooms)).toBe(sum)
  },
)
