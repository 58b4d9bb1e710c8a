import { makeVar } from '@apollo/client'
import { useReactiveVar } from '@apollo/client/react'
import { getInitialDates, renewIfPast, type SearchDates } from '#/display/searchDates'
import { createLocation, type SearchLocation } from '#/display/searchLocation'
import { followToday } from '#/ui/calendar/today'
import { getNewRoomGuestsItem, type RoomGuests } from './roomGuests'

/** What the person searches for. Pickers write it, results read it, and a hotel's page begins with a copy. */
export interface Search {
  location: SearchLocation
  dates: SearchDates
  guests: RoomGuests[]
  /** Code of the meal plan; the empty text for any. */
  mealType: string
}

export const initialSearchFilters: Search = {
  location: createLocation(),
  dates: { checkIn: '', checkOut: '' },
  guests: [getNewRoomGuestsItem()],
  mealType: '',
}

export const searchFilters = makeVar(initialSearchFilters)

/** Each setter changes its part of the newest record, so several calls in a row all count. */
const setters = {
  setLocation: (location: SearchLocation) => change({ location }),
  setDates: (dates: SearchDates) => change({ dates }),
  setGuests: (guests: RoomGuests[]) => change({ guests }),
  setMealType: (mealType: string) => change({ mealType }),
  resetFilters: () => change(initialSearchFilters),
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

function change(part: Partial<Search>) {
  const changed = { ...searchFilters(), ...part }
  searchFilters({ ...changed, dates: renewIfPast(changed.dates) })
}
