import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import {
  getAdultsCount,
  getChildrenCount,
  getGuestsCount,
  getRoomsCount,
  type RoomGuests,
} from './roomGuests'

/** Rooms and guests in words. Where these take two lines, each number stays with what it counts. */
export function useGuestsText(message: MessageDescriptor, rooms: RoomGuests[]) {
  const localize = useLocalize()
  const text = localize(message, {
    roomsCount: getRoomsCount(rooms),
    childrenCount: getChildrenCount(rooms),
    adultsCount: getAdultsCount(rooms),
    allCount: getGuestsCount(rooms),
  })
  return text.replaceAll(/(\d) /g, '$1\u00A0')
}
