import { getBenefitDeal, getPriceDeal } from '#/display/property/deals'
import type { RecommendedProperty } from '#/display/property/recommendedProperty'
import { getOneNightStay } from '#/display/searchDates'
import { useNavigate } from '#/navigation/useNavigate'
import { logHomeElementClickedEvent } from '#/reporting/analytics'
import { proposedDaysAhead } from '../useStartSearch'

/**
 * Opens a recommended property with dates of its own: the person's search stays as it is.
 * `section` names the block for analytics.
 */
export function useNavigateToHotelDetails(section: string) {
  const { push } = useNavigate()
  return ({ id, propertyType, dealTypes, address }: RecommendedProperty['property']) => {
    logHomeElementClickedEvent(
      section,
      getBenefitDeal(dealTypes) !== undefined,
      getPriceDeal(dealTypes) !== undefined,
      address.country,
      address.city,
    )
    push('HotelDetails', {
      propertyId: id,
      propertyType,
      customDates: getOneNightStay(proposedDaysAhead),
    })
  }
}
