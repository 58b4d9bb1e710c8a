import { canBeChosen } from './guests/roomChanges'
import { type RoomGuests, toRoomGuests } from './roomGuests'

/** A room in the `rg` of a link. The web site reads and writes the same, keys in this order. */
interface EncodedRoom {
  adultsCount: number
  childrenAges: number[]
}

export function guestsToEncodedString(rooms: readonly RoomGuests[]): string {
  const encoded = rooms.map(({ adults, childrenAge }): EncodedRoom => ({
    adultsCount: adults,
    childrenAges: childrenAge,
  }))
  return btoa(JSON.stringify(encoded))
}

/** All rooms, or none when anything is wrong with the text. */
export function encodedStringToGuests(rg: string): RoomGuests[] | undefined {
  const rooms = readJson(rg)
  return Array.isArray(rooms) && rooms.every(isEncodedRoom) ? readLinkedRooms(rooms) : undefined
}

/** The rooms that a link stands for; none if nobody could have chosen them in the app. */
export function readLinkedRooms(rooms: readonly EncodedRoom[]): RoomGuests[] | undefined {
  const guests = toRoomGuests(rooms)
  return canBeChosen(guests) ? guests : undefined
}

function readJson(base64: string): unknown {
  try {
    return JSON.parse(atob(base64))
  } catch {
    return undefined
  }
}

function isEncodedRoom(value: unknown): value is EncodedRoom {
  const { adultsCount, childrenAges } = (value ?? {}) as Record<string, unknown>
  return (
    Number.isInteger(adultsCount) &&
    Array.isArray(childrenAges) &&
    childrenAges.every(Number.isInteger)
  )
}
