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
    midnight = setTimeout(look, dayjs().endOf('day').diff() + 1)
    onChange()
  }
  look()
  const returning = AppState.addEventListener('change', look)
  return () => {
    clearTimeout(midnight)
    returning.remove()
  }
}
