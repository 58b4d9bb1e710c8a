import { getOneNightStay } from '#/display/searchDates'
import { createLocation, type SearchLocation } from '#/display/searchLocation'
import { useNavigate } from '#/navigation/useNavigate'
import { useSearchFilters } from '#/search/searchFilters'

/** How many days ahead the night lies that the home page proposes. */
export const proposedDaysAhead = 14

/**
 * Opens the results for one night at a place. The guests stay as they were, but not the meal plan: what
 * the home page promises is there with any, and with a rare one nothing might be found.
 */
export function useStartSearch() {
  const { navigate } = useNavigate()
  const { setDates, setLocation, setMealType } = useSearchFilters()
  return (location: Partial<SearchLocation>, daysAhead = proposedDaysAhead) => {
    setDates(getOneNightStay(daysAhead))
    setLocation(createLocation(location))
    setMealType('')
    navigate('SearchListView')
  }
}
