import type { GroupedRoomMealTypeOffers } from '../HotelDetailPricedRoomsQuery'
import type { ZantorRoom } from '../pricedRoomsFields'
import { mealMessages } from './messages'

export interface OfferFilters {
  freeCancellation: boolean
  /** Any of these will do; none stands for all. */
  mealTypes: readonly string[]
}

/** A meal plan without offers is left out, and so is a group without meal plans. */
export function getFilteredOffers(
  groups: readonly GroupedRoomMealTypeOffers[],
  { freeCancellation, mealTypes }: OfferFilters,
): GroupedRoomMealTypeOffers[] {
  return groups
    .map((group) => ({
      ...group,
      roomMealTypeOffers: group.roomMealTypeOffers
        .filter(({ mealType }) => !mealTypes.length || mealTypes.includes(mealType))
        .map((card) => ({
          ...card,
          offers: card.offers.filter(
            ({ refundType }) => !freeCancellation || refundType === 'FULLY_REFUNDABLE',
          ),
        }))
        .filter(({ offers }) => offers.length > 0),
    }))
    .filter(({ roomMealTypeOffers }) => roomMealTypeOffers.length > 0)
}

/** Each code that has a name once, in the order of first appearance. */
export function getMealTypes(groups: readonly GroupedRoomMealTypeOffers[]): string[] {
  const codes = groups.flatMap((group) => group.roomMealTypeOffers.map(({ mealType }) => mealType))
  return [...new Set(codes)].filter((code) => code in mealMessages)
}

export interface GroupedRoom {
  room: ZantorRoom
  count: number
}

/** Rooms of the same name are counted together, in the order of first appearance. */
export function groupRooms(rooms: readonly ZantorRoom[], by: 'name' | 'nativeName'): GroupedRoom[] {
  return rooms
    .filter((room, index) => rooms.findIndex((other) => other[by] === room[by]) === index)
    .map((room) => ({ room, count: rooms.filter((other) => other[by] === room[by]).length }))
}
