import type { PricedRoom } from '../pricedRoomsFields'
import { getPersonsEntries } from './personsEntries'
import type { RoomSelection, RoomsSelections } from './roomsSelections'

/**
 * The selection under a new priced result, so that nobody reviews the total of other dates: what is
 * gone leaves it, no more rooms stay than are free, and every price is the new one.
 */
export function adoptPricedRooms(
  selections: RoomsSelections,
  pricedRooms: readonly PricedRoom[],
): RoomsSelections {
  return selections.flatMap(({ key, roomsCount: wanted, roomsWithChildren }): RoomSelection[] => {
    const room = pricedRooms.find(({ roomId }) => roomId === key.roomId)
    const rate = room?.rates.find(({ rate }) => rate.id === key.rateId)
    const entry = rate && getPersonsEntries(rate).find(({ persons }) => persons === key.persons)
    const roomsCount = Math.min(wanted, room?.quantity ?? 0)
    if (!entry || roomsCount < 1) return []

    return [
      {
        key,
        price: { state: 'known', price: entry.price },
        netPrice: entry.netPrice,
        fee: entry.fee,
        roomsCount,
        roomsWithChildren: roomsWithChildren
          .slice(0, roomsCount)
          .map(({ childrenAges }) => ({ childrenAges, price: { state: 'notCalculated' } })),
      },
    ]
  })
}
