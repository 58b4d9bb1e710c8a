import { type SearchDates } from '#/display/searchDates'
import { useToday } from '#/ui/calendar/today'
import { type RoomGuests, toRoomInputs } from './roomGuests'

/**
 * The dates and guests that a hotel is priced for. What was chosen for a stay is handed on together with
 * it, from the hotel's page to the payment: the search goes its own way meanwhile.
 */
export interface Stay {
  dates: SearchDates
  guests: RoomGuests[]
}

export function isSameStay(one: Stay, other: Stay) {
  const [first, second] = [one, other].map(({ dates: { checkIn, checkOut }, guests }) =>
    JSON.stringify([checkIn, checkOut, toRoomInputs(guests)]),
  )
  return first === second
}

/** Whether the stay can no longer be booked. Only the person chooses another. */
export function useHasCheckInPassed({ checkIn }: SearchDates) {
  const today = useToday()
  return checkIn !== '' && checkIn < today
}
