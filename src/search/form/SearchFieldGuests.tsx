import { useLocalize } from '#/i18n/localization'
import { messages } from '../messages'
import {
  getAdultsCount,
  getChildrenCount,
  getGuestsCount,
  getRoomsCount,
  type RoomGuests,
} from '../roomGuests'
import { useSearchFilters } from '../searchFilters'
import { SearchField, type SearchFieldProps } from './SearchField'

interface Props extends SearchFieldProps {
  /** Those of the current search when absent. */
  guests?: RoomGuests[]
}

export function SearchFieldGuests({ guests, ...field }: Props) {
  const localize = useLocalize()
  const search = useSearchFilters()
  const rooms = guests ?? search.guests
  const allCount = getGuestsCount(rooms)
  return (
    <SearchField {...field} icon={require('../../../assets/images/avatar.webp')}>
      {field.isSmall
        ? String(allCount)
        : localize(messages.guestsNumber, {
            allCount,
            adultsCount: getAdultsCount(rooms),
            childrenCount: getChildrenCount(rooms),
            roomsCount: getRoomsCount(rooms),
          })}
    </SearchField>
  )
}
