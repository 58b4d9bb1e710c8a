/** A calendar day, counted from 1 January 1970: days of a stay are plain arithmetic. */
export type Day = number

const millisecondsPerDay = 24 * 60 * 60 * 1000

/** The day that the calendar on the wall shows at that moment. */
export function dayOf(moment: Date): Day {
  return Date.UTC(moment.getFullYear(), moment.getMonth(), moment.getDate()) / millisecondsPerDay
}

/** As in 2025-02-03. */
export function isoDate(day: Day): string {
  return midnight(day).toISOString().slice(0, 10)
}

/** The day of a text such as 2025-02-03 or 2025-02-03T10:30:00. */
export function dayOfIsoDate(text: string): Day {
  return Date.parse(text.slice(0, 10)) / millisecondsPerDay
}

/** As in 3 February 2025. */
export function dateInWords(day: Day): string {
  return inWords.format(midnight(day))
}

/** Midnight of that day in universal time. */
export function midnight(day: Day): Date {
  return new Date(day * millisecondsPerDay)
}

/** For what happened on that day at no particular time. */
export function morningOf(day: Day): Date {
  return new Date(`${isoDate(day)}T09:15:00Z`)
}

const inWords = new Intl.DateTimeFormat('en-GB', { dateStyle: 'long', timeZone: 'UTC' })
