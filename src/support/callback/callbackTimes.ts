import { useSyncExternalStore } from 'react'
import { dayjs } from '#/i18n/dates'
import { addDays, dayFormat, getToday, isWeekend, weekdayOf } from '#/ui/calendar/days'
import { followToday } from '#/ui/calendar/today'

/** Support calls on weekdays, from tomorrow on. `maxDate` is the first day that is too far away. */
export function callbackDays(today: string) {
  const minDate = addDays(today, 1)
  return {
    minDate,
    maxDate: dayjs(today).add(3, 'month').format(dayFormat),
    firstWeekday: isWeekend(minDate) ? addDays(minDate, 7 - weekdayOf(minDate)) : minDate,
  }
}

/** The half hours from 09:00 to 17:00. */
export const callbackTimeSlots = Array.from({ length: 16 }, (_, index) => ({
  hourFrom: timeOf(9 + index / 2),
  hourTo: timeOf(9.5 + index / 2),
}))

/** Support counts days and hours as Vienna does. West of it, its day may have begun before ours. */
export function getSupportDay() {
  const [today, dayInVienna] = [getToday(), dayInViennaOf.format(new Date())]
  return dayInVienna > today ? dayInVienna : today
}

export const useSupportDay = () => useSyncExternalStore(followToday, getSupportDay)

// Swedes write a day as we do: 2030-02-03.
const dayInViennaOf = new Intl.DateTimeFormat('sv-SE', { timeZone: 'Europe/Vienna' })

function timeOf(hours: number) {
  return `${String(Math.floor(hours)).padStart(2, '0')}:${hours % 1 ? '30' : '00'}`
}
