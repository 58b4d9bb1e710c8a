import { prepareScreens } from './screen'

export const loadSuggestions = () => import('#/search/suggestions/SearchSuggestionsScreen')
export const loadDateRangePicker = () => import('#/search/dates/DateRangePickerScreen')
export const loadGuestsSelector = () => import('#/search/guests/GuestsSelectorScreen')
export const loadMealTypeSelector = () => import('#/search/MealTypeSelectorScreen')
export const loadResultFilters = () => import('#/results/filters/SearchFiltersScreen')

/** Its pickers and results follow the form: they open at once, also when the connection has gone meanwhile. */
export async function loadHotelSearch() {
  const form = await import('#/search/HotelSearchScreen')
  prepareScreens([
    loadSuggestions,
    loadDateRangePicker,
    loadGuestsSelector,
    loadMealTypeSelector,
    loadResults,
  ])
  return form
}

export async function loadResults() {
  const results = await import('#/results/SearchListViewScreen')
  prepareScreens([loadResultFilters])
  return results
}
