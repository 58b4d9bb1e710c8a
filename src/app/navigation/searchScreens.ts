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

/** A deal's page leads to the search form and to all that follows it. */
export async function loadDealsSearch() {
  const page = await import('#/home/deals/page/DealsSearchScreen')
  prepareScreens([loadHotelSearch])
  return page
}

export async function loadResults() {
  const results = await import('#/results/SearchListViewScreen')
  prepareScreens([loadResultFilters])
  return results
}
