import { useState } from 'react'
import { getInitialDates, type SearchDates } from '#/display/searchDates'
import { type Routes } from '#/navigation/routes'
import { encodedStringToGuests } from '#/search/encodedGuests'
import { type RoomGuests } from '#/search/roomGuests'
import { useSearchFilters } from '#/search/searchFilters'
import { readLinkedDates } from './links/readLinkedDates'

/** The dates and guests for which the page shows prices, and which it hands to the checkout. */
export interface Stay {
  dates: SearchDates
  guests: RoomGuests[]
}

export interface StayControls {
  stay: Stay
  /** Makes it the current search, which the page follows from then on. */
  changeStay: (stay: Stay) => void
  /** Empty until a member of the club has chosen them. */
  aurelisDates: SearchDates
  setAurelisDates: (dates: SearchDates) => void
}

/** A link or a card may bring dates and guests of its own. Otherwise those of the search count. */
export function useStay(params: Routes['HotelDetails']): StayControls {
  const search = useSearchFilters()
  const [aurelisDates, setAurelisDates] = useState<SearchDates>({ checkIn: '', checkOut: '' })
  const brought = { dates: readDates(params), guests: readGuests(params) }
  // A further link to this hotel brings new ones, and these count again.
  const [givenUp, setGivenUp] = useState<string>()
  const own = givenUp === JSON.stringify(brought) ? undefined : brought

  return {
    stay: {
      dates: [aurelisDates, own?.dates, search.dates].find(isChosen) ?? getInitialDates(),
      guests: own?.guests ?? search.guests,
    },
    changeStay({ dates, guests }) {
      search.setGuests(guests)
      search.setDates(dates)
      setGivenUp(JSON.stringify(brought))
    },
    aurelisDates,
    setAurelisDates,
  }
}

export function isChosen(dates?: SearchDates) {
  return Boolean(dates?.checkIn && dates.checkOut)
}

function readDates({ in: checkIn, out: checkOut, customDates }: Routes['HotelDetails']) {
  if (checkIn === undefined || checkOut === undefined) return customDates
  return readLinkedDates(checkIn, checkOut)
}

function readGuests({ rg, customGuests }: Routes['HotelDetails']) {
  const guests = rg === undefined ? customGuests : encodedStringToGuests(rg)
  return guests?.length ? guests : undefined
}
