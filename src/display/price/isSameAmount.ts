/**
 * Whether nobody could call it another amount: a converted currency is never quite still from one answer to
 * the next. Up to two cents or a thousandth, whichever is more, counts as the same. So beyond two cents,
 * something is never nothing.
 */
export function isSameAmount(one: number, other: number) {
  const tolerance = Math.max(0.02, Math.abs(one) / 1000, Math.abs(other) / 1000)
  return Math.abs(one - other) < tolerance + floatError
}

/** 100.02 - 100 is a little more than 0.02. */
const floatError = 1e-6
