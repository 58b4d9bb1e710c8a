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

  // Test by test: a phone's engine runs a list's own methods much faster than a loop of ours.
  const kept = tests.reduce(
    (left, passes) => left.filter(passes as (result: Result) => boolean),
    tests.length ? results.filter((result) => result !== null) : results,
  )
  return keyOf ? sortedBy(keyOf, kept) : kept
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
function getRateExchangedValue(rate: ExchangedRate): number {
  return (rate.dealPricePerStayExchanged ?? rate.pricePerStayExchanged).exchangedValue
}

type Test = (result: PricedProperty) => boolean

/** Each key is worked out once, not again at every comparison. */
function sortedBy<Result>(keyOf: (result: Result) => number, results: readonly Result[]) {
  const keys = results.map(keyOf)
  return keys
    .map((_, index) => index)
    .sort((one, other) => keys[one]! - keys[other]!)
    .map((index) => results[index]!)
}

/** The tests that the filters ask for. */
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
  for (const wanted of amenities) tests.push((result) => hasAmenity(result, wanted))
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

function hasAmenity({ property }: PricedProperty, wanted: string) {
  const { basic } = property.amenities
  for (let index = 0; index < basic.length; index++) if (basic[index]!.name === wanted) return true
  return false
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
