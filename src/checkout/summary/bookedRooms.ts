import type { Price } from '#/display/priceFields'
import type { BookingFee } from '#/rooms/pricedRoomsFields'
import {
  type PriceState,
  type RoomSelection,
  type RoomsSelections,
  withoutSelection,
  withSelection,
} from '#/rooms/selection/roomsSelections'

export interface BookedRoom {
  guestsCount: number
  price: PriceState
  /** The price without the fees in it, which `fees` lists. With children only the whole price is known. */
  netPrice?: Price
  fees: readonly BookingFee[]
  /** What is left of its entry when this room is taken out. */
  rest: RoomSelection
}

/** The rooms that an entry stands for, those with children first. */
export function getBookedRooms(entry: RoomSelection): BookedRoom[] {
  return Array.from({ length: entry.roomsCount }, (_, position) => {
    const room = entry.roomsWithChildren[position]
    const { netPrice, fee: fees = [] } = entry
    return {
      guestsCount: entry.key.persons + (room?.childrenAges.length ?? 0),
      price: (room ?? entry).price,
      netPrice: room ? undefined : netPrice,
      fees: room ? fees.filter(({ includedInPrice }) => !includedInPrice) : fees,
      rest: {
        ...entry,
        roomsCount: entry.roomsCount - 1,
        roomsWithChildren: entry.roomsWithChildren.filter((_, other) => other !== position),
      },
    }
  })
}

export function removeSelection(selections: RoomsSelections, { rest }: BookedRoom) {
  return rest.roomsCount > 0
    ? withSelection(selections, rest)
    : withoutSelection(selections, rest.key)
}
