/*
 * Turns the variables of a search into the stay and the short texts that describe it, counting
 * nights and guests first and then localizing those counts.
 */
import { getNightsCount } from '#/display/searchDates'
import { useLocalize } from '#/i18n/localization'
import { getChildrenCount, getGuestsCount, toRoomGuests } from '#/search/roomGuests'
import { type Stay } from '#/search/stay'
import { type SearchVariables } from '../SearchResultsQuery'
import { messages } from './messages'

/** The stay that the prices of all cards are for. */
export interface StaySummary extends Stay {
  nightsCount: number
  roomsCount: number
  /** "2 Nights, 2 Adults" */
  nightsAndGuests: string
  /** "1 Room" */
  rooms: string
}

export function useStaySummary({ from, to, rooms }: SearchVariables): StaySummary {
  const localize = useLocalize()
  const dates = { checkIn: from, checkOut: to }
  // A count of 0 becomes 1, so the stay has at least one night.
  const nightsCount = getNightsCount(dates) || 1
  const stayGuests = toRoomGuests(rooms)
  const children = getChildrenCount(stayGuests)
  const count = getGuestsCount(stayGuests)
  // This text ends in a space, which is trimmed below before exactly one is put back.
  const nights = localize(messages.nights, { count: nightsCount })
  // Children only decide the noun; the number is the same `count` either way.
  const guests = localize(children > 0 ? messages.guests : messages.adults, { count })
  return {
    dates,
    guests: stayGuests,
    nightsCount,
    roomsCount: rooms.length,
    nightsAndGuests: `${nights.trimEnd()} ${guests}`,
    rooms: localize(messages.rooms, { count: rooms.length }),
  }
}
