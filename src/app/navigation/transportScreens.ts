import { loadBookingConfirmation } from './paymentScreens'
import { prepareScreens } from './screen'

export const loadTransportPlaces = () => import('#/transport/places/DestinationSuggestionsScreen')
export const loadTransportDatePicker = () => import('#/transport/dates/TransportDatePickerScreen')
export const loadTravellersSelector = () =>
  import('#/transport/travellers/TravellersSelectorScreen')
export const loadTransportWebView = () => import('#/transport/engine/TransportWebViewScreen')

/** Its pickers, the engine's screen and the confirmation follow the form, and are fetched with it. */
export async function loadTransportSearch() {
  const form = await import('#/transport/form/TransportSearchScreen')
  prepareScreens([
    loadTransportPlaces,
    loadTransportDatePicker,
    loadTravellersSelector,
    loadTransportWebView,
    loadBookingConfirmation,
  ])
  return form
}
