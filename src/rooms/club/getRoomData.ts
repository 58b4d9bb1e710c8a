import type { AurelisRole } from '#/account/AurelisRoleQuery'
import type { PricedRoom } from '../pricedRoomsFields'
import { getPersonsEntries, type PersonsEntry } from '../selection/personsEntries'
import type { RoomsSelections } from '../selection/roomsSelections'
import { messages } from './messages'

/** What a member pays for the whole property. */
export interface RoomData extends Omit<PersonsEntry, 'persons'> {
  roomId: number
  rateId: number
}

/** The first room, the last rate of the role and its first price. Without a price there is nothing to book. */
export function getRoomData(
  [room]: readonly PricedRoom[],
  role: AurelisRole,
): RoomData | undefined {
  const rate = room?.rates.filter(({ aurelisRole }) => aurelisRole === role).at(-1)
  const [entry] = rate ? getPersonsEntries(rate) : []
  if (!room || !rate || !entry) return undefined
  const { price, netPrice, fee } = entry
  return { roomId: room.roomId, rateId: rate.rate.id, price, netPrice, fee }
}

/** One stay and no other. The true number of guests is asked for in the checkout. */
export function toClubSelections(
  roomData: RoomData | undefined,
  rateName: string,
): RoomsSelections {
  if (!roomData) return []
  const { roomId, rateId, price, netPrice, fee } = roomData
  return [
    {
      key: { roomId, rateId, rateName, persons: 2 },
      price: { state: 'known', price },
      roomsCount: 1,
      roomsWithChildren: [],
      netPrice,
      fee,
    },
  ]
}

export function getRoleLabel(role: AurelisRole) {
  if (role === 'QO2_VIP' || role === 'QO_VIP') return messages.vip
  return role === 'QO_EXECUTIVE' ? messages.executive : messages.risingStar
}
