import { type Price } from '#/display/priceFields'
import { type PricedGenericProperty } from '#/results/SearchResultsQuery'

type Rate = PricedGenericProperty['cheapestRates'][number]

export function euros(value: number, fields: Partial<Price> = {}): Price {
  return {
    value,
    currency: 'EUR',
    priceDisplay: `€${value}`,
    priceBeforeDiscountDisplay: `€${value}`,
    campaignDiscountPercent: 0,
    cashbackPriceDisplay: '€5',
    nivolets: 2,
    ...fields,
  }
}

export function rateOf(value: number, fields: Partial<Rate> = {}): Rate {
  return {
    pricePerStay: euros(value),
    dealPricePerStay: null,
    dealPriceDifferencePerStay: euros(0),
    pricePerStayExchanged: { exchangedValue: value },
    dealPricePerStayExchanged: null,
    cheapestCancelPolicy: '',
    mealType: '',
    refundType: 'NONE',
    refundTypeUnknown: true,
    ...fields,
  }
}

/** A result for cases that the embedded backend does not have. */
export function resultOf(
  name: string,
  cheapestRates: Rate[],
  property: Partial<PricedGenericProperty['property']> = {},
): PricedGenericProperty {
  return {
    requestId: `request-${name}`,
    defaultOrder: 0,
    cheapestRates,
    property: {
      id: name,
      name,
      address: { city: null, country: null, location: null },
      images: { items: [] },
      amenities: { basic: [] },
      stars: null,
      propertyType: 'ZANTOR',
      reviewsCount: null,
      reviewScore: null,
      reviewScoreDescription: null,
      dealTypes: null,
      voyaroProperty: null,
      ...property,
    },
  }
}
