import { getOneNightStay } from '#/display/searchDates'
import { createLocation, type SearchLocation } from '#/display/searchLocation'
import { useNavigate } from '#/navigation/useNavigate'
import { useSearchFilters } from '#/search/searchFilters'

/** How many days ahead the night lies that the home page proposes. */
export const proposedDaysAhead = 14

/** Opens the results for one night at a place. The guests and the meal plan stay as they were. */
export function useStartSearch() {
  const { navigate } = useNavigate()
  const { setDates, setLocation } = useSearchFilters()
  return (location: Partial<SearchLocation>, daysAhead = proposedDaysAhead) => {
    setDates(getOneNightStay(daysAhead))
    setLocation(createLocation(location))
    navigate('SearchListView')
  }
}
