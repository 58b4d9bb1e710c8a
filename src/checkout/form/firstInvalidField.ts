import {
  getRoomsGuestsDetailsSortedByIndex,
  type RoomGuestsDetails,
} from '#/rooms/form/roomsGuestsDetails'
import { Sizes } from '#/ui/theme'
import { type CheckoutValidators, contactFields, lacksName } from './checkoutFormValidators'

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
  const room = getRoomsGuestsDetailsSortedByIndex(rooms).find(lacksName)
  return room && { name: fieldOfRoom(room), distance: Sizes.gutter / 2 }
}

export const fieldOfRoom = ({ index }: RoomGuestsDetails) => `room${index}`

const withoutTextInput = ['gender', 'country', 'phone', 'aurelisGuestsNumber']
