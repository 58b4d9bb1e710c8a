/** Who sleeps in a room of a supplier's offer. The offer itself tells what room that is. */
export interface RoomGuestsDetails {
  /** The room's place in the offer, from 0. */
  index: number
  adultGuests: AdultGuest[]
  childrenGuests: ChildGuest[]
}

export interface GuestName {
  firstName: string
  isFirstNameValid: boolean
  firstNameErrorMessage: string
  lastName: string
  isLastNameValid: boolean
  lastNameErrorMessage: string
}

export interface AdultGuest extends GuestName {
  title: 'MR' | 'MRS'
}

export interface ChildGuest extends GuestName {
  age: number
}

/** A name that nobody has found fault with yet. */
export function newGuestName(firstName = '', lastName = ''): GuestName {
  return {
    firstName,
    isFirstNameValid: true,
    firstNameErrorMessage: '',
    lastName,
    isLastNameValid: true,
    lastNameErrorMessage: '',
  }
}

/** For guests of whom nothing is known yet. */
export function withoutNames(rooms: readonly RoomGuestsDetails[]): RoomGuestsDetails[] {
  return rooms.map((room) => ({
    ...room,
    adultGuests: room.adultGuests.map(() => ({ ...newGuestName(), title: 'MR' })),
    childrenGuests: room.childrenGuests.map(({ age }) => ({ ...newGuestName(), age })),
  }))
}

/** The order in which rooms are shown and sent. */
export function getRoomsGuestsDetailsSortedByIndex(rooms: readonly RoomGuestsDetails[]) {
  return [...rooms].sort((one, other) => one.index - other.index)
}
