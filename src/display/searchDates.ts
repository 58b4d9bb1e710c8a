import { dayjs } from '../i18n/dates'

/** Local calendar days as "YYYY-MM-DD"; the empty text when not chosen. */
export interface SearchDates {
  checkIn: string
  checkOut: string
}

let initialDates = tomorrow()

/**
 * Tomorrow and the day after, the dates of a search that has none yet. They stay the same while the
 * app runs, so that screens can compare with them, until their check-in has come.
 */
export function getInitialDates(): SearchDates {
  if (initialDates.checkIn <= dayjs().format('YYYY-MM-DD')) initialDates = tomorrow()
  return initialDates
}

function tomorrow(): SearchDates {
  const today = dayjs()
  return {
    checkIn: today.add(1, 'day').format('YYYY-MM-DD'),
    checkOut: today.add(2, 'day').format('YYYY-MM-DD'),
  }
}
