/** What a stay costs and whether the money comes back when it is cancelled. */
export interface Rate {
  pricePerStay: { value: number }
  refundType: RefundType
}

export type RefundType = 'FULLY_REFUNDABLE' | 'PARTIALLY_REFUNDABLE' | 'NONE'

/** Among equals the first one. */
export function getRateWithCheapestPrice<T extends Rate>(rates: readonly T[]): T | undefined {
  let cheapest = rates[0]
  // Filters call this for thousands of results, where a phone feels the cost of an iterator.
  for (let index = 1; index < rates.length; index++) {
    const rate = rates[index]!
    if (rate.pricePerStay.value < cheapest!.pricePerStay.value) cheapest = rate
  }
  return cheapest
}

/**
 * What one gets for paying more than the least: a rate that costs as much as the cheapest one is
 * never picked, however well it can be cancelled.
 */
export function getRateWithBestCancellationPolicy<T extends Rate>(
  rates: readonly T[],
  cheapest?: Rate,
): T | undefined {
  let best: T | undefined
  for (const rate of rates) {
    if (rate.pricePerStay.value === cheapest?.pricePerStay.value) continue
    if (!best || refundRanks[rate.refundType] > refundRanks[best.refundType]) best = rate
  }
  return best
}

/** Whether one of the two rates that a property is shown with gives money back. */
export function isRefundable(rates: readonly Rate[]): boolean {
  const cheapest = getRateWithCheapestPrice(rates)
  return givesBack(cheapest) || givesBack(getRateWithBestCancellationPolicy(rates, cheapest))
}

function givesBack(rate?: Rate) {
  return rate !== undefined && rate.refundType !== 'NONE'
}

const refundRanks = { FULLY_REFUNDABLE: 2, PARTIALLY_REFUNDABLE: 1, NONE: 0 }
