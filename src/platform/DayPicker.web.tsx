import dayjs from 'dayjs'
import type { DayPickerProps } from './DayPicker'

export const isDayPickerADialog = false

export function DayPicker({ day, earliest, latest, label, fontFamily, onChange }: DayPickerProps) {
  return (
    <input
      type="date"
      required
      aria-label={label}
      // The browser keeps what is half typed only in a field that is left to it.
      defaultValue={textOf(day)}
      min={textOf(earliest)}
      max={textOf(latest)}
      onChange={({ target }) =>
        onChange(target.validity.valid ? dayjs(target.value).toDate() : undefined)
      }
      style={{ ...style, fontFamily: `${fontFamily}, sans-serif` }}
    />
  )
}

const textOf = (day: Date) => dayjs(day).format('YYYY-MM-DD')

const style = {
  margin: 2,
  padding: 14,
  border: '1px solid #C4C4C4',
  borderRadius: 4,
  color: '#424346',
  fontSize: 16,
}
