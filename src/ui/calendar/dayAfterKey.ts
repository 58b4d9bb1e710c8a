import { dayjs } from '#/i18n/dates'
import { addDays, dayFormat, weekdayOf } from './days'

/** Where a key leads from a day; nowhere if it is none of the calendar's. */
export function dayAfterKey(day: string, key: string): string | undefined {
  switch (key) {
    case 'ArrowLeft':
      return addDays(day, -1)
    case 'ArrowRight':
      return addDays(day, 1)
    case 'ArrowUp':
      return addDays(day, -7)
    case 'ArrowDown':
      return addDays(day, 7)
    case 'Home':
      return addDays(day, -weekdayOf(day))
    case 'End':
      return addDays(day, 6 - weekdayOf(day))
    case 'PageUp':
      return dayjs(day).subtract(1, 'month').format(dayFormat)
    case 'PageDown':
      return dayjs(day).add(1, 'month').format(dayFormat)
  }
}
