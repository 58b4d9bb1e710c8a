import { print } from 'graphql'
import { createBackend } from '../backend/schema'
import { type ResultOf } from '#/api/graphql'
import { PricedRoomsQuery } from '#/rooms/HotelDetailPricedRoomsQuery'
import { getPersonsEntries } from '#/rooms/selection/personsEntries'
import { type RoomSelection } from '#/rooms/selection/roomsSelections'
import { type ZantorOfferSelection } from '#/rooms/selection/zantorOfferSelection'
import { type RoomGuests, toRoomInputs } from '#/search/roomGuests'
import { addDays, getToday } from '#/ui/calendar/days'

/** Three nights, so far ahead that the sample guests have booked little. */
export const dates = { checkIn: addDays(getToday(), 200), checkOut: addDays(getToday(), 203) }

export const couple: RoomGuests[] = [{ adults: 2, children: 0, childrenAge: [] }]

/** Each room of a property of the own inventory at each rate, chosen once for two persons. */
export async function roomsForTwo(propertyId: string, token = 'session-of-anna') {
  const { pricedRoomsVoyaro } = await findRooms(propertyId, couple, token)
  const entries = pricedRoomsVoyaro!.rooms.flatMap(({ roomId, rates }) =>
    rates.flatMap((rate) =>
      getPersonsEntries(rate).map(({ persons, price, netPrice, fee }): RoomSelection => ({
        key: { roomId, rateId: rate.rate.id, rateName: rate.rate.name, persons },
        price: { state: 'known', price },
        roomsCount: 1,
        roomsWithChildren: [],
        netPrice,
        fee,
      })),
    ),
  )
  return entries.filter(({ key }) => key.persons === 2)
}

/** The first offer of a supplier's hotel. */
export async function chooseOffer(
  propertyId: string,
  guests = couple,
): Promise<ZantorOfferSelection> {
  const { pricedRoomsZantor } = await findRooms(propertyId, guests, 'session-of-anna')
  const { requestId, groupedRoomMealTypeOffers } = pricedRoomsZantor!
  return { requestId, offer: groupedRoomMealTypeOffers[0]!.roomMealTypeOffers[0]!.offers[0]! }
}

async function findRooms(id: string, guests: RoomGuests[], token: string) {
  const { data, errors } = await createBackend().execute({
    query: print(PricedRoomsQuery),
    variables: {
      id,
      arrival: dates.checkIn,
      departure: dates.checkOut,
      requestId: '',
      rooms: toRoomInputs(guests),
      isZantor: id.startsWith('ZT:'),
    },
    headers: { authorization: `Bearer ${token}`, 'x-native-app-version': '1.0.0' },
  })
  if (errors) throw errors[0]
  return (data as ResultOf<typeof PricedRoomsQuery>).searchPropertyAvailabilities.data!
}
