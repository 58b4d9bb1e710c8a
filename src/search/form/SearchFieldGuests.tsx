/*
 * Shows the guests of the caller, or else of the current search, as a bare head count when small
 * and as a phrase otherwise.
 */
import { messages } from '../messages'
import { getGuestsCount, type RoomGuests } from '../roomGuests'
import { useSearchFilters } from '../searchFilters'
import { useGuestsText } from '../useGuestsText'
import { SearchField, type SearchFieldProps } from './SearchField'

interface Props extends SearchFieldProps {
  /** Those of the current search when absent. */
  guests?: RoomGuests[]
}

export function SearchFieldGuests({ guests, ...field }: Props) {
  const search = useSearchFilters()
  const rooms = guests ?? search.guests
  // Worked out for a small field too, since a hook cannot be called conditionally.
  const text = useGuestsText(messages.guestsNumber, rooms)
  return (
    <SearchField {...field} icon={require('../../../assets/images/avatar.webp')}>
      {field.isSmall ? String(getGuestsCount(rooms)) : text}
    </SearchField>
  )
}
