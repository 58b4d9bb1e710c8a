import {
  getRoomsGuestsDetailsSortedByIndex,
  type RoomGuestsDetails,
} from '#/rooms/form/roomsGuestsDetails'
import { Sizes } from '#/ui/theme'
import {
  type CheckoutValidators,
  contactFields,
  guestsOf,
  lacksName,
} from './checkoutFormValidators'

/** A `NamedField`, and the room to leave above it. */
export interface FieldPlace {
  name: string
  distance: number
}

/** Where a check with errors leads the person. */
export function findFirstInvalidField(
  validators: CheckoutValidators,
  rooms: RoomGuestsDetails[],
): FieldPlace | undefined {
  const name = contactFields.find((field) => validators[field].hasError)
  if (name) return { name, distance: Sizes.gutter * (withoutTextInput.includes(name) ? 0.5 : 3) }
  for (const room of getRoomsGuestsDetailsSortedByIndex(rooms)) {
    const place = guestsOf(room).findIndex(lacksName)
    if (place >= 0) return { name: fieldOfGuest(room.index, place), distance: Sizes.gutter * 3 }
  }
  return undefined
}

/** `place` counts the room's adults, and then its children. */
export const fieldOfGuest = (roomIndex: number, place: number) => `room${roomIndex}.guest${place}`

const withoutTextInput = ['gender', 'country', 'phone', 'aurelisGuestsNumber']
