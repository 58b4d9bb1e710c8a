import { createBackend } from '../backend/schema'
import type { ResultOf } from '#/api/graphql'
import type { SearchDates } from '#/display/searchDates'
import { PricedRoomsQuery } from '#/rooms/HotelDetailPricedRoomsQuery'
import { type RoomGuests, toRoomInputs } from '#/search/roomGuests'
import { addDays, getToday } from '#/ui/calendar/days'

/** So many nights; from tomorrow on no villa is taken yet. */
export const stayOf = (nights: number, daysAhead = 1): SearchDates => ({
  checkIn: addDays(getToday(), daysAhead),
  checkOut: addDays(getToday(), daysAhead + nights),
})

export const party = (adults: number, ...childrenAge: number[]): RoomGuests => ({
  adults,
  children: childrenAge.length,
  childrenAge,
})

/** What the embedded backend has free at a property, as the app receives it. */
export async function askPricedRooms(
  id: string,
  guests = [party(2)],
  dates = stayOf(2),
  headers = {},
  backend = createBackend(),
) {
  const { data } = await backend.execute({
    query: PricedRoomsQuery,
    variables: {
      id,
      arrival: dates.checkIn,
      departure: dates.checkOut,
      requestId: 'search-1',
      rooms: toRoomInputs(guests),
      isZantor: id.startsWith('ZT'),
    },
    headers,
  })
  const answer: ResultOf<typeof PricedRoomsQuery> = JSON.parse(JSON.stringify(data))
  const { pricedRoomsVoyaro, pricedRoomsZantor } = answer.searchPropertyAvailabilities.data!
  return {
    rooms: pricedRoomsVoyaro?.rooms ?? [],
    groups: pricedRoomsZantor?.groupedRoomMealTypeOffers ?? [],
    requestId: pricedRoomsZantor?.requestId,
  }
}

export type PricedRooms = Awaited<ReturnType<typeof askPricedRooms>>
