import { useSyncExternalStore } from 'react'
import { AppState } from 'react-native'
import { dayjs } from '#/i18n/dates'
import { getToday } from './days'

/** The current day. What shows it is drawn anew at midnight, also in an app that was away then. */
export const useToday = () => useSyncExternalStore(followToday, getToday)

/** Calls at once, at every midnight and whenever the app comes back. Gives back how to stop. */
export function followToday(onChange: () => void) {
  let midnight: ReturnType<typeof setTimeout>
  const look = () => {
    // A sleeping phone stops its timers too, so each return sets a new one.
    clearTimeout(midnight)
    // Where the clocks go back at midnight, the last hour of the day comes twice.
    midnight = setTimeout(look, dayjs().add(1, 'day').startOf('day').diff())
    onChange()
  }
  look()
  const returning = AppState.addEventListener('change', look)
  return () => {
    clearTimeout(midnight)
    returning.remove()
  }
}
