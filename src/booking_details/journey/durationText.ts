import type { IntlShape } from 'react-intl'
import { localizeWithValues } from '#/i18n/localization'
import { messages } from './messages'

/** "2h 5m", "1h", "45m"; empty where no time passes. */
export function getDurationText(formatter: IntlShape, minutes: number) {
  const parts = [
    { message: messages.durationHours, value: Math.floor(minutes / 60) },
    { message: messages.durationMinutes, value: minutes % 60 },
  ]
  return parts
    .filter(({ value }) => value > 0)
    .map(({ message, value }) => localizeWithValues(formatter, message, { value }))
    .join(' ')
}
