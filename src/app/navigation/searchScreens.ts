import { prepareScreens } from './screen'

export const loadSuggestions = () => import('#/search/suggestions/SearchSuggestionsScreen')
export const loadDateRangePicker = () => import('#/search/dates/DateRangePickerScreen')
export const loadGuestsSelector = () => import('#/search/guests/GuestsSelectorScreen')
export const loadMealTypeSelector = () => import('#/search/MealTypeSelectorScreen')

/** Its pickers follow the form: they open at once, also when the connection has gone meanwhile. */
export async function loadHotelSearch() {
  const form = await import('#/search/HotelSearchScreen')
  prepareScreens([loadSuggestions, loadDateRangePicker, loadGuestsSelector, loadMealTypeSelector])
  return form
}
