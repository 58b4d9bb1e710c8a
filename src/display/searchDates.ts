import { dayjs, type Dayjs } from '#/i18n/dates'
import { addDays, getToday } from '#/ui/calendar/days'

/** Local calendar days as "YYYY-MM-DD"; the empty text when not chosen. */
export interface SearchDates {
  checkIn: string
  checkOut: string
}

let initialDates = getOneNightStay(1)

/**
 * Tomorrow and the day after, the dates of a search that has none yet. They stay the same while the
 * app runs, so that screens can compare with them, until their check-in has come.
 */
export function getInitialDates(): SearchDates {
  if (initialDates.checkIn <= getToday()) initialDates = getOneNightStay(1)
  return initialDates
}

/** The same dates, unless their check-in has passed: then as many nights from tomorrow on. */
export function renewIfPast(dates: SearchDates, today = getToday()): SearchDates {
  if (!dates.checkIn || dates.checkIn >= today) return dates
  const checkIn = addDays(today, 1)
  return { checkIn, checkOut: addDays(checkIn, getNightsCount(dates) ?? 1) }
}

/** One night that begins so many days from today. */
export function getOneNightStay(daysAhead: number, today = getToday()): SearchDates {
  const checkIn = addDays(today, daysAhead)
  return { checkIn, checkOut: addDays(checkIn, 1) }
}

/** None while an end of the stay is not chosen. */
export function getNightsCount({ checkIn, checkOut }: SearchDates): number | undefined {
  return checkIn && checkOut ? getNightsBetween(dayjs(checkIn), dayjs(checkOut)) : undefined
}

export function getNightsBetween(arrival: Dayjs, departure: Dayjs): number {
  // Where the clocks go forward at midnight, that day begins an hour late.
  return Math.round(departure.diff(arrival, 'day', true))
}

/** Whether a stay can be searched: from today on, for at least one night. */
export function areDatesValid(checkIn: Dayjs, checkOut: Dayjs): boolean {
  return !checkIn.isBefore(dayjs(), 'day') && checkIn.isBefore(checkOut, 'day')
}

/** As in "3 May 24". */
export function formatSearchDate(day: string): string {
  return dayjs(day).format('D MMM YY')
}
