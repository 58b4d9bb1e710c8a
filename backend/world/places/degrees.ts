/** From north to south; from east to west this holds only at the equator. */
export const kilometresPerDegree = 111.2

/** Exact to a metre. */
export function toFiveDigits(degrees: number) {
  return Math.round(degrees * 1e5) / 1e5
}
