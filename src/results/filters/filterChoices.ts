import { initialAdvancedSearchFilters } from '../advancedSearchFilters'
import {
  getSelectedFiltersCount,
  type PricedProperty,
  priceOf,
  type Range,
  type ResultFilters,
} from '../filterProperties'

export const priceStep = 50

/** The ends of the price slider: whole steps around the prices per night and around the stored range. */
export function getPriceBounds(
  results: readonly PricedProperty[],
  nightsCount: number,
  stored: Range,
): Range {
  let lowest = Infinity
  let highest = -Infinity
  for (const result of results) {
    const price = priceOf(result)
    if (price === undefined) continue
    lowest = Math.min(lowest, price / nightsCount)
    highest = Math.max(highest, price / nightsCount)
  }
  const min = Math.min(
    Math.floor(lowest / priceStep) * priceStep,
    stored.min === -1 ? Infinity : stored.min,
  )
  const max = Math.max(Math.ceil(highest / priceStep) * priceStep, stored.max)
  return min <= max ? { min: Math.max(0, min), max } : { min: 0, max: 0 }
}

/** What is chosen already is offered too, even if no result has it. */
export function getAmenityNames(results: readonly PricedProperty[], chosen: readonly string[]) {
  const names = new Set(chosen)
  for (const { property } of results) {
    for (const { name } of property.amenities.basic) if (name) names.add(name)
  }
  return [...names].sort()
}

/** The form holds a real price range where the record has none. */
export function toForm(filters: ResultFilters, bounds: Range): ResultFilters {
  const { min, max } = filters.priceRange
  return {
    ...filters,
    priceRange: { min: min === -1 ? bounds.min : min, max: max === -1 ? bounds.max : max },
  }
}

/** Who narrows the results down wants hotels that can be booked; sorting alone hides none. */
export function toRecord(form: ResultFilters, bounds: Range): ResultFilters {
  const isWhole = form.priceRange.min === bounds.min && form.priceRange.max === bounds.max
  const record = {
    ...form,
    priceRange: isWhole ? initialAdvancedSearchFilters.priceRange : form.priceRange,
  }
  return { ...record, pricedOnly: getSelectedFiltersCount({ ...record, sorting: '' }) > 0 }
}
