import { type RefObject } from 'react'
import { type ScrollView } from 'react-native'

interface DayKeysOptions {
  /** Where the keyboard enters the calendar for the first time. */
  startDay: string
  /** The keys lead no further than these. */
  firstDay: string
  lastDay: string
}

interface DayKeys {
  /** The one day that the Tab key leads to. */
  tabStop?: string
  /** The day that was reached last. Its month cannot wait for its turn to be drawn. */
  focusedDay?: string
}

/** A phone moves the focus from day to day by itself. */
export function useDayKeys(_list: RefObject<ScrollView | null>, _options: DayKeysOptions): DayKeys {
  return {}
}
