import type { Price } from '../priceFields'

/** Stands in wherever a price is missing. */
export const defaultPrice: Price = {
  value: 0,
  currency: 'EUR',
  priceDisplay: '-',
  priceBeforeDiscountDisplay: '-',
  campaignDiscountPercent: 0,
  cashbackPriceDisplay: '-',
  nivolets: 0,
}
