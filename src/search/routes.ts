import { type DealParameters } from '#/display/property/deals'
import { type SearchDates } from '#/display/searchDates'
import { type SearchLocation } from '#/display/searchLocation'
import { type CleanButtonParameters } from '#/navigation/headerParameters'
import { type CalendarTheme } from '#/ui/calendar/calendarThemes'
import { type RoomGuests } from './roomGuests'
import { type Search } from './searchFilters'

interface HotelSearchParameters extends CleanButtonParameters, DealParameters {
  /** What the form shows in place of the current search. One that comes later takes the place of what was entered. */
  start?: Partial<Search>
}

interface SearchSuggestionsParameters extends CleanButtonParameters, DealParameters {
  location?: SearchLocation
  /** Whether a choice opens the results; otherwise it leads back. */
  showSearchResultsOnSelect?: boolean
  setLocationExt?: (location: SearchLocation) => void
}

/** A picker that is given no function for the new value changes the search itself. */
declare module '#/navigation/routes' {
  interface Routes {
    HotelSearch: HotelSearchParameters
    HotelSearchGlobal: HotelSearchParameters
    SearchSuggestions: SearchSuggestionsParameters
    SearchSuggestionsGlobal: SearchSuggestionsParameters
    GuestsSelector: { guests?: RoomGuests[]; setGuests?: (guests: RoomGuests[]) => void }
    MealTypeSelector: { setMealType?: (mealType: string) => void }
    DateRangePicker: CleanButtonParameters & {
      dates?: SearchDates
      setDates?: (dates: SearchDates) => void
      /**
       * Receives the day of the stay that borders on another booking, if there is one. Without the
       * room's days nothing is known of it, and the function is not called.
       */
      setLinkableDate?: (date?: string) => void
      /** The room whose availability limits the choice. */
      roomId?: number
      theme?: CalendarTheme
    }
  }
}
