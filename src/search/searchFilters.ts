import { makeVar } from '@apollo/client'
import { useReactiveVar } from '@apollo/client/react'
import { getInitialDates, renewIfPast, type SearchDates } from '#/display/searchDates'
import { createLocation, type SearchLocation } from '#/display/searchLocation'
import { followToday } from '#/ui/calendar/today'
import { getNewRoomGuestsItem, type RoomGuests } from './roomGuests'

/** What the person searches for. */
export interface Search {
  location: SearchLocation
  dates: SearchDates
  guests: RoomGuests[]
  /** Code of the meal plan; the empty text for any. */
  mealType: string
}

/** The current search. Pickers write it; results, hotel details and checkout read it. */
interface SearchFilters extends Search {
  /** A change marker in milliseconds; only `setGuests` and `refresh` renew it. */
  updateTimestamp: number
}

export const initialSearchFilters: SearchFilters = {
  location: createLocation(),
  dates: { checkIn: '', checkOut: '' },
  guests: [getNewRoomGuestsItem()],
  mealType: '',
  updateTimestamp: Date.now(),
}

export const searchFilters = makeVar(initialSearchFilters)

/** Each setter changes its part of the newest record, so several calls in a row all count. */
const setters = {
  setLocation: (location: SearchLocation) => change({ location }),
  setDates: (dates: SearchDates) => change({ dates }),
  setGuests: (guests: RoomGuests[]) => change({ guests, updateTimestamp: Date.now() }),
  setMealType: (mealType: string) => change({ mealType }),
  resetFilters: () => change(initialSearchFilters),
  refresh: () => change({ updateTimestamp: Date.now() }),
}

export const useSearchFilters = () => ({ ...useReactiveVar(searchFilters), ...setters })

/** The search that the app starts with: no destination, tomorrow for one night, two adults. */
export function startNewSearch() {
  setters.setLocation(createLocation())
  setters.setDates(getInitialDates())
  setters.setGuests([getNewRoomGuestsItem()])
}

/** The app can stay open for days: dates that pass meanwhile are renewed. Gives back how to stop. */
export function keepDatesAhead() {
  return followToday(() => {
    const { dates } = searchFilters()
    if (renewIfPast(dates) !== dates) change({})
  })
}

function change(part: Partial<SearchFilters>) {
  const changed = { ...searchFilters(), ...part }
  searchFilters({ ...changed, dates: renewIfPast(changed.dates) })
}
