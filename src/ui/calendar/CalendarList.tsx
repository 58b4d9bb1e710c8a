import { useCallback, useLayoutEffect, useRef } from 'react'
import { ScrollView } from 'react-native'
import { CalendarMonth } from './CalendarMonth'
import { type CalendarTheme, calendarThemes } from './calendarThemes'
import { dayIn, type DayRecord, firstDayOf, lastDayOf, monthOf, monthsAhead } from './days'
import { type MarkedDates } from './markedDates'
import { monthsIn } from './monthLayout'
import { useToday } from './today'
import { useDayKeys } from './useDayKeys'
import { useDrawnMonths } from './useDrawnMonths'
import { useVisibleMonths } from './useVisibleMonths'

interface Props {
  /** The list opens at the month of this day; at the current one when it is empty. */
  currentDate: string
  markedDates: MarkedDates
  /** What the gold dot of a `marked` day means, for those who cannot see it. */
  markedMeaning?: string
  onDayPress: (date: DayRecord) => void
  theme?: CalendarTheme
  /** Whether days without a marking are disabled. */
  datesDisabledByDefault?: boolean
  /** Today, unless it is given. */
  minDate?: string
  maxDate?: string
  onVisibleMonthsChange?: (months: DayRecord[]) => void
  /** Months before the one that the list opens at. Unless it is given: back to the current one. */
  pastScrollRange?: number
  /** Months after it. Unless it is given: up to two years from the current one. */
  futureScrollRange?: number
}

/** Months to scroll through, with the days in them to choose from. It fills the room it is given. */
export function CalendarList({
  currentDate,
  markedDates,
  markedMeaning,
  onDayPress,
  theme = 'light',
  datesDisabledByDefault = false,
  minDate,
  maxDate,
  onVisibleMonthsChange,
  pastScrollRange,
  futureScrollRange,
}: Props) {
  const list = useRef<ScrollView>(null)
  const today = useToday()
  const earliestDay = minDate || today
  const openingDay = currentDate || today
  const { openingMonth, listed } = listMonths(openingDay, today, pastScrollRange, futureScrollRange)

  const { visible, placeOf, listProps } = useVisibleMonths(list, listed, openingMonth, (months) =>
    onVisibleMonthsChange?.(monthsIn(months).map((month) => dayIn(month, 1))),
  )
  const { tabStop, focusedDay } = useDayKeys(list, {
    startDay: openingDay > earliestDay ? openingDay : earliestDay,
    firstDay: firstDayOf(listed.first),
    lastDay: lastDayOf(listed.last),
  })
  const tabStopMonth = tabStop ? monthOf(tabStop) : undefined
  const drawn = useDrawnMonths(listed, visible)
  const pressDay = useLatest(onDayPress)

  return (
    <ScrollView
      ref={list}
      testID="CalendarList"
      showsVerticalScrollIndicator={false}
      style={{ backgroundColor: calendarThemes[theme].background }}
      {...listProps}
    >
      {monthsIn(listed)
        .filter((month) => drawn.includes(month) || (focusedDay && month === tabStopMonth))
        .map((month) => (
          <CalendarMonth
            key={month}
            {...placeOf(month)}
            month={month}
            markedDates={markedDates}
            markedMeaning={markedMeaning}
            onDayPress={pressDay}
            theme={theme}
            datesDisabledByDefault={datesDisabledByDefault}
            today={today}
            minDate={earliestDay}
            maxDate={maxDate}
            tabStop={month === tabStopMonth ? tabStop : undefined}
          />
        ))}
    </ScrollView>
  )
}

function listMonths(openingDay: string, today: string, before?: number, after?: number) {
  const thisMonth = monthOf(today)
  // Months that are over are listed only for a caller who counts the months itself.
  const openingMonth = Math.max(monthOf(openingDay), before === undefined ? thisMonth : 0)
  const first = before === undefined ? thisMonth : openingMonth - before
  const last = after === undefined ? thisMonth + monthsAhead : openingMonth + after
  return { openingMonth, listed: { first, last: Math.max(last, openingMonth) } }
}

/** Always the same function, which calls the newest: a new one would draw every day again. */
function useLatest(onDayPress: Props['onDayPress']) {
  const latest = useRef(onDayPress)
  useLayoutEffect(() => {
    latest.current = onDayPress
  })
  return useCallback((date: DayRecord) => latest.current(date), [])
}
