import { areDatesValid, type SearchDates } from '#/display/searchDates'
import { dayjs } from '#/i18n/dates'

/** The dates of a link, however it writes them; none if they cannot be booked any more. */
export function readLinkedDates(first: string, last: string): SearchDates | undefined {
  const [checkIn, checkOut] = [dayjs(first), dayjs(last)]
  if (!areDatesValid(checkIn, checkOut)) return undefined
  return { checkIn: checkIn.format('YYYY-MM-DD'), checkOut: checkOut.format('YYYY-MM-DD') }
}
