import { makeVar } from '@apollo/client'
import { useReactiveVar } from '@apollo/client/react'
import { reviewScoreMax, reviewScoreMin } from '#/display/property/reviewScore'
import { type ResultFilters } from './filterProperties'

export const initialAdvancedSearchFilters: ResultFilters = {
  priceRange: { min: -1, max: -1 },
  stars: [],
  ratingRange: { min: reviewScoreMin, max: reviewScoreMax },
  amenities: [],
  sorting: '',
  priceDealsOnly: false,
  benefitDealsOnly: false,
  refundableOnly: false,
}

/** How the results that are open are narrowed down and ordered. It never reaches the server. */
export const advancedSearchFilters = makeVar(initialAdvancedSearchFilters)

export const useAdvancedSearchFilters = () => useReactiveVar(advancedSearchFilters)

/** Changes these fields of the newest record, so several calls in a row all count. */
export function setFilters(fields: Partial<ResultFilters>) {
  advancedSearchFilters({ ...advancedSearchFilters(), ...fields })
}

export function resetFilters() {
  advancedSearchFilters(initialAdvancedSearchFilters)
}
