import { makeVar } from '@apollo/client'
import { useReactiveVar } from '@apollo/client/react'
import { type DiscountDealsType } from '#/display/property/deals'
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

/** The filter that keeps a search within a deal of this kind. */
export function getDealFlag(dealType?: DiscountDealsType) {
  if (dealType === 'PRICE_DEAL') return 'priceDealsOnly'
  if (dealType === 'BENEFIT_DEAL') return 'benefitDealsOnly'
}
