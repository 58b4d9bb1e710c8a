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
  const tests = testsOf(filters, nightsCount)
  const keyOf = filters.sorting && sortKeys[filters.sorting]
  if (!tests.length && !keyOf) return results

  // Each result is looked at once, and its key is not worked out again at every comparison.
  const kept: { result: Result; key: number }[] = []
  for (const result of results) {
    if (passesAll(result, tests)) kept.push({ result, key: keyOf ? keyOf(result) : 0 })
  }
  if (keyOf) kept.sort((one, other) => one.key - other.key)
  return kept.map(({ result }) => result)
}

export function getSelectedFiltersCount(filters: ResultFilters): number {
  const { stars, amenities, sorting, priceDealsOnly, benefitDealsOnly, refundableOnly } = filters
  const switches = [
    hasPriceRange(filters),
    hasRatingRange(filters),
    sorting !== '',
    priceDealsOnly,
    benefitDealsOnly,
    refundableOnly,
  ]
  return switches.filter(Boolean).length + stars.length + amenities.length
}

/** What the stay costs with this rate: with its deal, if it has one. */
export function getRateExchangedValue(rate: ExchangedRate): number {
  return (rate.dealPricePerStayExchanged ?? rate.pricePerStayExchanged).exchangedValue
}

type Test = (result: PricedProperty) => boolean

function passesAll(result: PricedProperty | null, tests: Test[]) {
  for (const passes of tests) if (!result || !passes(result)) return false
  return true
}

/** One test for each filter that is set. */
function testsOf(filters: ResultFilters, nightsCount: number): Test[] {
  const { priceRange, stars, ratingRange, amenities, priceDealsOnly, benefitDealsOnly } = filters
  const tests: Test[] = []
  if (hasPriceRange(filters)) {
    const perNight = { min: priceRange.min, max: priceRange.max === -1 ? Infinity : priceRange.max }
    tests.push((result) => {
      const price = priceOf(result)
      return price !== undefined && isWithin(price / nightsCount, perNight)
    })
  }
  if (filters.pricedOnly) tests.push(({ cheapestRates }) => cheapestRates.length > 0)
  if (stars.length) tests.push((result) => stars.includes(Math.floor(starsOf(result))))
  if (hasRatingRange(filters)) tests.push((result) => isWithin(ratingOf(result), ratingRange))
  if (amenities.length) {
    tests.push(({ property }) =>
      amenities.every((wanted) => property.amenities.basic.some(({ name }) => name === wanted)),
    )
  }
  if (priceDealsOnly || benefitDealsOnly) {
    tests.push(
      ({ property: { dealTypes } }) =>
        (priceDealsOnly && getPriceDeal(dealTypes) !== undefined) ||
        (benefitDealsOnly && getBenefitDeal(dealTypes) !== undefined),
    )
  }
  if (filters.refundableOnly) tests.push(({ cheapestRates }) => isRefundable(cheapestRates))
  return tests
}

function hasPriceRange({ priceRange: { min, max } }: ResultFilters) {
  return min !== -1 || max !== -1
}

function hasRatingRange({ ratingRange: { min, max } }: ResultFilters) {
  return min !== reviewScoreMin || max !== reviewScoreMax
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
