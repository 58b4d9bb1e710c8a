import { createBackend } from '../backend/schema'
import { PricedRoomsQuery } from '#/rooms/HotelDetailPricedRoomsQuery'
import { getPersonsEntries } from '#/rooms/selection/personsEntries'
import { type RoomSelection } from '#/rooms/selection/roomsSelections'
import { type ZantorOfferSelection } from '#/rooms/selection/zantorOfferSelection'
import { type RoomGuests, toRoomInputs } from '#/search/roomGuests'
import { customerOf, stayOf } from './checkout'

/** Three nights, so far ahead that the sample guests have booked little. */
export const dates = stayOf(3, 200)

export const couple: RoomGuests[] = [{ adults: 2, children: 0, childrenAge: [] }]

/** Each room of a property of the own inventory at each rate, chosen once for two persons. */
export async function roomsForTwo(propertyId: string, customer = 'anna') {
  const { pricedRoomsVoyaro } = await findRooms(propertyId, couple, customer)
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
  const { pricedRoomsZantor } = await findRooms(propertyId, guests, 'anna')
  const { requestId, groupedRoomMealTypeOffers } = pricedRoomsZantor!
  return { requestId, offer: groupedRoomMealTypeOffers[0]!.roomMealTypeOffers[0]!.offers[0]! }
}

async function findRooms(id: string, guests: RoomGuests[], customer: string) {
  const { ask } = customerOf(createBackend(), customer)
  const { searchPropertyAvailabilities } = await ask(PricedRoomsQuery, {
    id,
    arrival: dates.checkIn,
    departure: dates.checkOut,
    requestId: '',
    rooms: toRoomInputs(guests),
    isZantor: id.startsWith('ZT:'),
  })
  return searchPropertyAvailabilities.data!
}
