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
