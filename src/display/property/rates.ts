/** What a stay costs and whether the money comes back when it is cancelled. */
export interface Rate {
  pricePerStay: { value: number }
  refundType: RefundType
}

export type RefundType = 'FULLY_REFUNDABLE' | 'PARTIALLY_REFUNDABLE' | 'NONE'

/** Among equals the first one. */
export function getRateWithCheapestPrice<T extends Rate>(rates: readonly T[]): T | undefined {
  return pickFirst(rates, (rate, pick) => rate.pricePerStay.value < pick.pricePerStay.value)
}

/**
 * What one gets for paying more than the least: a rate that costs as much as the cheapest one is
 * never picked, however well it can be cancelled.
 */
export function getRateWithBestCancellationPolicy<T extends Rate>(
  rates: readonly T[],
  cheapest?: Rate,
): T | undefined {
  return pickFirst(
    rates.filter(({ pricePerStay }) => pricePerStay.value !== cheapest?.pricePerStay.value),
    (rate, pick) => refundRanks[rate.refundType] > refundRanks[pick.refundType],
  )
}

/** Whether one of the two rates that a property is shown with gives money back. */
export function isRefundable(rates: readonly Rate[]): boolean {
  const cheapest = getRateWithCheapestPrice(rates)
  const best = getRateWithBestCancellationPolicy(rates, cheapest)
  return [cheapest, best].some((rate) => rate && rate.refundType !== 'NONE')
}

const refundRanks = { FULLY_REFUNDABLE: 2, PARTIALLY_REFUNDABLE: 1, NONE: 0 }

function pickFirst<T>(items: readonly T[], isBetter: (item: T, pick: T) => boolean): T | undefined {
  return items.reduce<T | undefined>(
    (pick, item) => (pick === undefined || isBetter(item, pick) ? item : pick),
    undefined,
  )
}
