/** The guests of one room. */
export interface RoomGuests {
  adults: number
  children: number
  /** The age of each child, in the order in which they were added. */
  childrenAge: number[]
}

export function getNewRoomGuestsItem(): RoomGuests {
  return { adults: 2, children: 0, childrenAge: [] }
}

/** Whether these are the guests that every search starts with. */
export function areDefaultGuests(rooms: Rooms): boolean {
  return (
    rooms.length === 1 &&
    getAdultsCount(rooms) === getNewRoomGuestsItem().adults &&
    getChildrenCount(rooms) === 0
  )
}

type Rooms = readonly RoomGuests[]

export const getRoomsCount = (rooms: Rooms) => rooms.length
export const getAdultsCount = (rooms: Rooms) => rooms.reduce((sum, room) => sum + room.adults, 0)
export const getChildrenCount = (rooms: Rooms) =>
  rooms.reduce((sum, room) => sum + room.children, 0)
export const getGuestsCount = (rooms: Rooms) => getAdultsCount(rooms) + getChildrenCount(rooms)
export const getChildrenAge = (rooms: Rooms) => rooms.flatMap((room) => room.childrenAge)

/** The other way round. */
export const toRoomGuests = (
  rooms: readonly { adultsCount: number; childrenAges?: readonly number[] | null }[],
): RoomGuests[] =>
  rooms.map(({ adultsCount, childrenAges }) => ({
    adults: adultsCount,
    children: childrenAges?.length ?? 0,
    childrenAge: [...(childrenAges ?? [])],
  }))

/** The guests as the backend takes them: a `RoomInput` for each room. */
export const toRoomInputs = (rooms: Rooms) =>
  rooms.map(({ adults, childrenAge }) => ({ adultsCount: adults, childrenAges: childrenAge }))
