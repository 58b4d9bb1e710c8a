/** 0.07 × 100 is 7.000000000000001 to the machine, and 7 to everybody else. */
export function withoutRoundingNoise(product: number) {
  return Number(product.toPrecision(12))
}
