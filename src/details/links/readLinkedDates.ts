import { areDatesValid, getNightsBetween, type SearchDates } from '#/display/searchDates'
import { readDay } from '#/i18n/dates'
import { localConfiguration } from '#/session/localConfiguration'
import { dayFormat, getToday, lastDayOf, monthOf, monthsAhead } from '#/ui/calendar/days'

/** The dates of a link, however it writes them; none if they cannot be chosen in the app any more. */
export function readLinkedDates(first: string, last: string): SearchDates | undefined {
  const [arrival, departure] = [readDay(first), readDay(last)]
  if (!areDatesValid(arrival, departure)) return undefined
  const lastDay = lastDayOf(monthOf(getToday()) + monthsAhead)
  const canBeChosen =
    !departure.isAfter(lastDay, 'day') &&
    getNightsBetween(arrival, departure) <= localConfiguration().maxBookableDays
  if (!canBeChosen) return undefined
  return { checkIn: arrival.format(dayFormat), checkOut: departure.format(dayFormat) }
}
