/*
 * Shows the name of the chosen place, or a placeholder, in a `SearchField`, taking the place from
 * the caller or else from the current search.
 */
import { type SearchLocation } from '#/display/searchLocation'
import { useLocalize } from '#/i18n/localization'
import { Colors } from '#/ui/theme'
import { messages } from '../messages'
import { useSearchFilters } from '../searchFilters'
import { SearchField, type SearchFieldProps } from './SearchField'

interface Props extends SearchFieldProps {
  /** That of the current search when absent. */
  location?: SearchLocation
  customPlaceholder?: string
}

export function SearchFieldLocation({ location, customPlaceholder, ...field }: Props) {
  const localize = useLocalize()
  const search = useSearchFilters()
  const { text } = location ?? search.location
  // `||` lets an empty text fall through to the placeholder. With no text but a custom placeholder
  // the words are dark while the icon stays light.
  const shownText = text || customPlaceholder
  return (
    <SearchField
      {...field}
      icon={require('../../../assets/images/location_pin.webp')}
      iconColor={text ? Colors.textGreyDark : Colors.textGreyLight}
      color={shownText ? Colors.textGreyDark : Colors.textGreyLight}
    >
      {shownText || localize(messages.hotelOrDestination)}
    </SearchField>
  )
}
