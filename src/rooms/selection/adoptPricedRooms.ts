import { getChildrenAge, type RoomGuests } from '#/search/roomGuests'
import type { PricedRoom } from '../pricedRoomsFields'
import { getPersonsEntries } from './personsEntries'
import { countChosenRooms, type RoomSelection, type RoomsSelections } from './roomsSelections'

/**
 * The selection under a new priced result, so that nobody reviews the total of another stay: what is
 * gone leaves it, no more rooms stay than are free, only children who still travel keep their place,
 * and every price is the new one.
 */
export function adoptPricedRooms(
  selections: RoomsSelections,
  pricedRooms: readonly PricedRoom[],
  guests: readonly RoomGuests[],
): RoomsSelections {
  const adopted: RoomSelection[] = []
  const travelling = getChildrenAge(guests)
  const takePlace = (age: number) => {
    const child = travelling.indexOf(age)
    return child >= 0 && travelling.splice(child, 1).length > 0
  }
  for (const { key, roomsCount: wanted, roomsWithChildren } of selections) {
    const room = pricedRooms.find(({ roomId }) => roomId === key.roomId)
    const rate = room?.rates.find(({ rate }) => rate.id === key.rateId)
    const entry = rate && getPersonsEntries(rate).find(({ persons }) => persons === key.persons)
    const stillFree = (room?.quantity ?? 0) - countChosenRooms(adopted, key.roomId)
    const roomsCount = Math.min(wanted, stillFree)
    if (!entry || roomsCount < 1) continue

    adopted.push({
      key,
      price: { state: 'known', price: entry.price },
      netPrice: entry.netPrice,
      fee: entry.fee,
      roomsCount,
      roomsWithChildren: roomsWithChildren
        .slice(0, roomsCount)
        .map(({ childrenAges }) => childrenAges.filter(takePlace))
        .filter((childrenAges) => childrenAges.length > 0)
        .map((childrenAges) => ({ childrenAges, price: { state: 'notCalculated' } })),
    })
  }
  return adopted
}
