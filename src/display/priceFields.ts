import { graphql, type ResultOf } from '#/api/graphql'

/** What every operation selects of an amount of money. */
export const PriceFields = graphql(`
  fragment PriceFields on Price {
    value
    currency
    priceDisplay
    priceBeforeDiscountDisplay
    campaignDiscountPercent
    cashbackPriceDisplay
    nivolets
  }
`)

export type Price = ResultOf<typeof PriceFields>
