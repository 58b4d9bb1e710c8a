import { useState } from 'react'
import { getInitialDates, renewIfPast, type SearchDates } from '#/display/searchDates'
import { type Routes } from '#/navigation/routes'
import { type ClubDates, useClubDates } from '#/rooms/club/useClubDates'
import { encodedStringToGuests } from '#/search/encodedGuests'
import { searchFilters, useSearchFilters } from '#/search/searchFilters'
import { isSameStay, type Stay } from '#/search/stay'
import { readLinkedDates } from './links/readLinkedDates'

export interface StayControls {
  /** What the page shows prices for, and hands to the checkout with what is chosen. */
  stay: Stay
  /** Also makes it the current search. */
  changeStay: (stay: Stay) => void
  /** What is asked for now. Another than `stay` waits for `changeStay` to be priced. */
  chosenStay: Stay
  setChosenStay: (stay: Stay) => void
  isChangeWaiting: boolean
  clubDates: ClubDates
}

/** The page's own stay. It begins with that of the card or link, or with a copy of the search. */
export function useStay(params: Routes['HotelDetails']): StayControls {
  const search = useSearchFilters()
  const [stay, setStay] = useState(() => getFirstStay(params))
  const [chosenStay, setChosenStay] = useState(stay)
  const clubDates = useClubDates()
  const { aurelisDates } = clubDates

  return {
    stay: isChosen(aurelisDates) ? { ...stay, dates: aurelisDates } : stay,
    changeStay(changed) {
      search.setGuests(changed.guests)
      search.setDates(changed.dates)
      setStay(changed)
      setChosenStay(changed)
    },
    chosenStay,
    setChosenStay,
    isChangeWaiting: !isSameStay(chosenStay, stay),
    clubDates,
  }
}

export const isChosen = (dates?: SearchDates): dates is SearchDates =>
  Boolean(dates?.checkIn && dates.checkOut)

function getFirstStay(params: Routes['HotelDetails']): Stay {
  const { dates, guests } = searchFilters()
  const searched = isChosen(dates) ? renewIfPast(dates) : getInitialDates()
  return applyLinkedStay({ dates: searched, guests }, params)
}

/** What a card or a link says of the stay, and for the rest what there was. */
export function applyLinkedStay(stay: Stay, params: Routes['HotelDetails']): Stay {
  const dates = readDates(params)
  return {
    ...stay,
    dates: isChosen(dates) ? dates : stay.dates,
    guests: readGuests(params) ?? stay.guests,
  }
}

function readDates({ in: checkIn, out: checkOut, customDates }: Routes['HotelDetails']) {
  if (checkIn === undefined || checkOut === undefined) return customDates
  return readLinkedDates(checkIn, checkOut)
}

function readGuests({ rg, customGuests }: Routes['HotelDetails']) {
  const guests = rg === undefined ? customGuests : encodedStringToGuests(rg)
  return guests?.length ? guests : undefined
}
