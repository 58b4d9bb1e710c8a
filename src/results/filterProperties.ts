import { type DealType, getBenefitDeal, getPriceDeal } from '#/display/property/deals'
import { getRateWithCheapestPrice, isRefundable, type Rate } from '#/display/property/rates'
import {
  getScaledReviewScore,
  reviewScoreMax,
  reviewScoreMin,
} from '#/display/property/reviewScore'

export const starsMin = 1
export const starsMax = 5

/** How a person narrows down and orders the results of a search, without asking the server again. */
export interface ResultFilters {
  /** Per night. -1 stands for no bound. */
  priceRange: Range
  /** The star classes to keep; none keeps all. */
  stars: readonly number[]
  /** On the scale from 0 to 10. */
  ratingRange: Range
  /** The names of amenities, all of which a property must have. */
  amenities: readonly string[]
  /** The empty text keeps the server's order. */
  sorting: '' | keyof typeof sortKeys
  priceDealsOnly: boolean
  benefitDealsOnly: boolean
  refundableOnly: boolean
  /** Leaves out hotels without a free room. It goes with other filters and does not count as one. */
  pricedOnly?: boolean
}

export interface Range {
  min: number
  max: number
}

/** What filtering and sorting read of a result. */
export interface PricedProperty {
  cheapestRates: readonly ExchangedRate[]
  property: {
    stars?: number | null
    reviewScore?: number | null
    amenities: { basic: readonly { name?: string | null }[] }
    dealTypes?: readonly DealType[] | null
  }
}

/** A rate with its prices in the person's currency. */
interface ExchangedRate extends Rate {
  pricePerStayExchanged: { exchangedValue: number }
  dealPricePerStayExchanged?: { exchangedValue: number } | null
}

/**
 * The results that pass all filters, in the chosen order. The server may send empty entries: any
 * filter drops them, sorting alone drops nothing. The list handed in stays as it is.
 */
export function filterProperties<Result extends PricedProperty | null>(
  results: readonly Result[],
  filters: ResultFilters,
  nightsCount: number,
): readonly Result[] {
  const chosen = chosenFilters(filters)
  const keyOf = filters.sorting && sortKeys[filters.sorting]
  if (!chosen.length && !filters.pricedOnly && !keyOf) return results

  const kept =
    chosen.length || filters.pricedOnly
      ? results.filter(
          (result) =>
            result !== null &&
            (!filters.pricedOnly || result.cheapestRates.length > 0) &&
            chosen.every(({ keeps }) => keeps(result, filters, nightsCount)),
        )
      : results
  return keyOf ? sortedBy(keyOf, kept) : kept
}

export function getSelectedFiltersCount(filters: ResultFilters): number {
  const counts = chosenFilters(filters).map(({ count }) => count(filters))
  return counts.reduce((sum, count) => sum + count, filters.sorting === '' ? 0 : 1)
}

/** What the stay costs with this rate: with its deal, if it has one. */
function getRateExchangedValue(rate: ExchangedRate): number {
  return (rate.dealPricePerStayExchanged ?? rate.pricePerStayExchanged).exchangedValue
}

/** Each key is worked out once, not again at every comparison. */
function sortedBy<Result>(keyOf: (result: Result) => number, results: readonly Result[]) {
  const keys = results.map(keyOf)
  return keys
    .map((_, index) => index)
    .sort((one, other) => keys[one]! - keys[other]!)
    .map((index) => results[index]!)
}

interface Filter {
  /** How many choices it counts as. Without one it leaves nothing out. */
  count: (filters: ResultFilters) => number
  keeps: (result: PricedProperty, filters: ResultFilters, nightsCount: number) => boolean
}

const filterKinds: Record<Exclude<keyof ResultFilters, 'sorting' | 'pricedOnly'>, Filter> = {
  priceRange: {
    count: ({ priceRange: { min, max } }) => Number(min !== -1 || max !== -1),
    keeps: (result, { priceRange: { min, max } }, nightsCount) => {
      const price = priceOf(result)
      if (price === undefined) return false
      return isWithin(price / nightsCount, { min, max: max === -1 ? Infinity : max })
    },
  },
  stars: {
    count: ({ stars }) => stars.length,
    keeps: (result, { stars }) => stars.includes(Math.floor(starsOf(result))),
  },
  ratingRange: {
    count: ({ ratingRange: { min, max } }) =>
      Number(min !== reviewScoreMin || max !== reviewScoreMax),
    keeps: (result, { ratingRange }) => isWithin(ratingOf(result), ratingRange),
  },
  amenities: {
    count: ({ amenities }) => amenities.length,
    keeps: ({ property }, { amenities }) =>
      amenities.every((wanted) => property.amenities.basic.some(({ name }) => name === wanted)),
  },
  priceDealsOnly: { count: ({ priceDealsOnly }) => Number(priceDealsOnly), keeps: hasChosenDeal },
  benefitDealsOnly: {
    count: ({ benefitDealsOnly }) => Number(benefitDealsOnly),
    keeps: hasChosenDeal,
  },
  refundableOnly: {
    count: ({ refundableOnly }) => Number(refundableOnly),
    keeps: ({ cheapestRates }) => isRefundable(cheapestRates),
  },
}

function chosenFilters(filters: ResultFilters) {
  return Object.values(filterKinds).filter(({ count }) => count(filters) > 0)
}

/** Who wants both kinds of deals gets the hotels that have either. */
function hasChosenDeal(
  { property: { dealTypes } }: PricedProperty,
  { priceDealsOnly, benefitDealsOnly }: ResultFilters,
) {
  return (
    (priceDealsOnly && getPriceDeal(dealTypes) !== undefined) ||
    (benefitDealsOnly && getBenefitDeal(dealTypes) !== undefined)
  )
}

function isWithin(value: number, { min, max }: Range) {
  return value >= min && value <= max
}

type SortKey = (result: PricedProperty | null) => number

/** Higher than a price in any currency. */
const last = Number.MAX_VALUE

/** The lowest key comes first; equals keep their order. */
const sortKeys = {
  priceAsc: (result) => priceOf(result) ?? last,
  priceDesc: (result) => -(priceOf(result) ?? -last),
  starsAsc: (result) => starsOf(result),
  starsDesc: (result) => -starsOf(result),
  reviewScoreAsc: (result) => ratingOf(result),
  reviewScoreDesc: (result) => -ratingOf(result),
} satisfies Record<string, SortKey>

/** For the whole stay. */
export function priceOf(result: PricedProperty | null) {
  const rate = result && getRateWithCheapestPrice(result.cheapestRates)
  return rate ? getRateExchangedValue(rate) : undefined
}

function starsOf(result: PricedProperty | null) {
  return result?.property.stars ?? 0
}

function ratingOf(result: PricedProperty | null) {
  return getScaledReviewScore(result?.property.reviewScore ?? 0)
}
