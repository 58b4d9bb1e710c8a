import { getPersonsEntries } from '#/rooms/selection/personsEntries'
import { type RoomSelection } from '#/rooms/selection/roomsSelections'
import { type ZantorOfferSelection } from '#/rooms/selection/zantorOfferSelection'
import { askPricedRooms, party, type PricedRooms, stayOf } from './pricedRooms'

/** Three nights, so far ahead that the sample guests have booked little. */
export const dates = stayOf(3, 200)

export const couple = [party(2)]

/** Each room of a property of the own inventory at each rate, chosen once for two persons. */
export async function roomsForTwo(propertyId: string, customer = 'anna') {
  const headers = { authorization: `Bearer session-of-${customer}` }
  return selectionsForTwo(await askPricedRooms(propertyId, couple, dates, headers))
}

/** The first offer of a supplier's hotel. */
export async function chooseOffer(propertyId: string, guests = couple) {
  return firstOffer(await askPricedRooms(propertyId, guests, dates))!
}

export function selectionsForTwo({ rooms }: PricedRooms) {
  const entries = rooms.flatMap(({ roomId, rates }) =>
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

export function firstOffer({ groups, requestId }: PricedRooms): ZantorOfferSelection | undefined {
  const offer = groups[0]?.roomMealTypeOffers[0]?.offers[0]
  return offer && { offer, requestId }
}
