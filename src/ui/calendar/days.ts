import { dayjs } from '#/i18n/dates'

/** Days are local calendar days, written so that they compare as texts: 2030-02-03. */
export const dayFormat = 'YYYY-MM-DD'

/** A day as the calendar hands it out. A month is told by its first day. */
export interface DayRecord {
  dateString: string
  /** Of the month. */
  day: number
}

/** A month, counted from January of the year 0: neighbours differ by one. */
export type Month = number

/** How far a calendar reaches from the current month on, unless it is told otherwise. */
export const monthsAhead = 24

/** For rules and presses. A component asks `useToday`: the compiler would keep this answer for it. */
export const getToday = () => dayjs().format(dayFormat)

export const addDays = (day: string, count: number) =>
  dayjs(day).add(count, 'day').format(dayFormat)

/** Without the two themselves. */
export function daysBetween(first: string, last: string) {
  const days = []
  for (let day = addDays(first, 1); day < last; day = addDays(day, 1)) days.push(day)
  return days
}

/** From 0 for Monday to 6 for Sunday. */
export const weekdayOf = (day: string) => (dayjs(day).day() + 6) % 7

export const isWeekend = (day: string) => weekdayOf(day) >= 5

export const monthOf = (day: string): Month =>
  Number(day.slice(0, 4)) * 12 + Number(day.slice(5, 7)) - 1

export const yearOf = (month: Month) => Math.floor(month / 12)

export const firstDayOf = (month: Month) => dayIn(month, 1).dateString

export const lastDayOf = (month: Month) => dayIn(month, lengthOf(month)).dateString

export const daysOf = (month: Month): DayRecord[] =>
  Array.from({ length: lengthOf(month) }, (_, index) => dayIn(month, index + 1))

/** Seven places each, from Monday on. Those of the neighbouring months are empty. */
export function weeksOf(month: Month): (DayRecord | undefined)[][] {
  const days = daysOf(month)
  const emptyPlaces = weekdayOf(firstDayOf(month))
  return Array.from({ length: Math.ceil((emptyPlaces + days.length) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => days[week * 7 + weekday - emptyPlaces]),
  )
}

export function dayIn(month: Month, day: number): DayRecord {
  return { dateString: `${yearOf(month)}-${twoDigits((month % 12) + 1)}-${twoDigits(day)}`, day }
}

const lengthOf = (month: Month) => new Date(yearOf(month), (month % 12) + 1, 0, 12).getDate()

const twoDigits = (number: number) => String(number).padStart(2, '0')
