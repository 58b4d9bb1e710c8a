/*
 * Keeps the rules for a room's guests, both for steps in the picker and for rooms named by a link.
 * Each `update` function returns a change that the screen applies to a room later. `canBeChosen`
 * uses the same constants, so a limit altered here holds for both.
 */
import { localConfiguration } from '#/session/localConfiguration'
import { getGuestsCount, type RoomGuests } from '../roomGuests'

export const maxRooms = 5
/**
 * Adults and children together.
 */
const maxGuestsInRoom = 9
const defaultChildAge = 12

/** A change gives a new room: the one handed in may still be that of the caller's search. */
export type RoomChange = (room: RoomGuests) => RoomGuests

export function updateAdults(direction: 'up' | 'down'): RoomChange {
  return (room) => {
    if (direction === 'down') return { ...room, adults: Math.max(1, room.adults - 1) }
    return isFull(room) ? room : { ...room, adults: room.adults + 1 }
  }
}

export function updateChildren(direction: 'up' | 'down'): RoomChange {
  return (room) => {
    // The last child goes; with no children the slice is empty and the count stays 0.
    if (direction === 'down') return withChildren(room, room.childrenAge.slice(0, -1))
    return isFull(room) ? room : withChildren(room, [...room.childrenAge, defaultChildAge])
  }
}

export function updateChildAge(child: number, newAge: number): RoomChange {
  return (room) =>
    withChildren(
      room,
      room.childrenAge.map((age, index) => (index === child ? newAge : age)),
    )
}

/** Whether the picker can produce these rooms. A link can name any. */
export function canBeChosen(rooms: readonly RoomGuests[]) {
  // Added children start at 12 even where the configured maximum is lower, so with a maximum of 2
  // a child of 12 must still pass.
  const oldestChild = Math.max(localConfiguration().maxChildrenAge, defaultChildAge)
  return (
    rooms.length <= maxRooms &&
    rooms.every(
      (room) =>
        room.adults >= 1 &&
        getGuestsCount([room]) <= maxGuestsInRoom &&
        room.childrenAge.every((age) => age >= 0 && age <= oldestChild),
    )
  )
}

function isFull(room: RoomGuests) {
  return getGuestsCount([room]) >= maxGuestsInRoom
}

/**
 * Sets the count from the list, so that the two cannot disagree.
 */
function withChildren(room: RoomGuests, childrenAge: number[]): RoomGuests {
  return { ...room, children: childrenAge.length, childrenAge }
}
