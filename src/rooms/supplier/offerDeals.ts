/** The deals of the property. Where it has both, the offers show the one for Nivolets. */
export interface OfferDeals {
  priceDealPercent?: number | null
  benefitDealPercent?: number | null
  /** The price deal is the club's. */
  isAurelisDeal: boolean
  /** The Nivolets that the price deal takes for this stay. */
  priceDealValueTotal?: number
}

export function getShownDeal({ priceDealPercent, benefitDealPercent }: OfferDeals) {
  if (priceDealPercent != null) return { kind: 'price', percent: priceDealPercent } as const
  if (benefitDealPercent != null) return { kind: 'benefit', percent: benefitDealPercent } as const
  return undefined
}
