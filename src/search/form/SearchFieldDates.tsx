/*
 * Shows a stay as check-in, check-out or both, with a placeholder for a day that is empty. The
 * days come from the caller or else from the current search. `SearchField` draws them beside a
 * calendar.
 */
import { formatSearchDate, type SearchDates } from '#/display/searchDates'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { Colors } from '#/ui/theme'
import { messages } from '../messages'
import { useSearchFilters } from '../searchFilters'
import { SearchField, type SearchFieldProps } from './SearchField'

interface Props extends SearchFieldProps {
  /** Those of the current search when absent. */
  dates?: SearchDates
  showCheckIn?: boolean
  showCheckOut?: boolean
}

export function SearchFieldDates({
  dates,
  showCheckIn = true,
  showCheckOut = true,
  ...field
}: Props) {
  const search = useSearchFilters()
  // The two days are replaced together: an empty `checkIn` in `dates` shows the placeholder, not
  // the day of the current search.
  const { checkIn, checkOut } = dates ?? search.dates
  return (
    <SearchField
      {...field}
      icon={require('../../../assets/images/calendar.webp')}
      iconColor={checkIn || checkOut ? Colors.textGreyDark : Colors.textGreyLight}
    >
      {showCheckIn && <Day day={checkIn} placeholder={messages.startDate} />}
      {showCheckIn && showCheckOut && '\u00A0· '}
      {showCheckOut && <Day day={checkOut} placeholder={messages.endDate} />}
    </SearchField>
  )
}

function Day({ day, placeholder }: { day: string; placeholder: MessageDescriptor }) {
  // Called before the early return because React needs the same hooks in each render, also after a
  // day is set or cleared.
  const localize = useLocalize()
  // Where two days take two lines, each keeps to its own.
  if (day) return formatSearchDate(day).replaceAll(' ', '\u00A0')
  return <CustomText text={localize(placeholder)} size="small" color={Colors.textGreyLight} />
}
