/*
 * Draws one day of a month from its marking: the number, and behind it a band, a circle or a dot.
 * A range is made of neighbouring days, a circle at either end and a band through the days
 * between, so the pieces have to meet at the edges. The component is memoized with a comparison of
 * its own, because a calendar holds many days and few change at once.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Colors } from '../theme'
import { type CalendarTheme, calendarThemes } from './calendarThemes'
import { DayButton } from './DayButton'
import { type DayRecord } from './days'
import { isSameMarking, type Marking } from './markedDates'
import { weekHeight } from './monthSizes'

interface Props {
  date: DayRecord
  /** "disabled" outside the bounds of the calendar, whatever the marking says. */
  state?: 'disabled'
  markedDate?: Marking
  onDayPress: (date: DayRecord) => void
  theme: CalendarTheme
  datesDisabledByDefault: boolean
  label: string
  isTabStop: boolean
}

export const CalendarDay = memo(function CalendarDay({
  date,
  state,
  markedDate,
  onDayPress,
  theme,
  datesDisabledByDefault,
  label,
  isTabStop,
}: Props) {
  const colors = calendarThemes[theme]
  const { selected = false, startingDay = false, endingDay = false, marked } = markedDate ?? {}
  // The bounds come first, then the marking's own `disabled`, and the default only for a day
  // without a marking.
  const isDisabled = state === 'disabled' || (markedDate?.disabled ?? datesDisabledByDefault)
  const hasCircle = startingDay || endingDay
  // An end of a range has half a band, towards the other end. A range of a single day both starts
  // and ends there, so it gets the circle alone.
  const hasBand = hasCircle ? startingDay !== endingDay : selected
  // Used only for an enabled day without a gold mark: disabled comes before `marked`, and `marked`
  // before this.
  const plainColor = hasCircle ? colors.textInCircle : colors.text

  return (
    <DayButton
      date={date}
      label={label}
      color={isDisabled ? colors.disabledText : marked ? Colors.darkGold : plainColor}
      isSelected={selected || hasCircle}
      isDisabled={isDisabled}
      isTabStop={isTabStop}
      onPress={() => onDayPress(date)}
    >
      {hasBand && (
        <View
          testID="CalendarDay.band"
          style={[
            styles.band,
            startingDay && styles.rightHalf,
            endingDay && styles.leftHalf,
            { backgroundColor: colors.band },
          ]}
        />
      )}
      {hasCircle && (
        <View
          testID="CalendarDay.circle"
          style={[styles.circle, { backgroundColor: colors.circle }]}
        />
      )}
      {marked && <View testID="CalendarDay.dot" style={styles.dot} />}
    </DayButton>
  )
}, looksTheSame)

/** Dates and markings are made anew with each drawing of the month: what they say counts. */
function looksTheSame(before: Props, now: Props) {
  // The other props are compared by identity, so an `onDayPress` made anew with each drawing would
  // defeat the memo.
  return (Object.keys(now) as (keyof Props)[]).every((name) => {
    if (name === 'date') return before.date.dateString === now.date.dateString
    if (name === 'markedDate') return isSameMarking(before.markedDate, now.markedDate)
    return before[name] === now[name]
  })
}

const size = 32
/**
 * Centres a band of this size in the height of a week.
 */
const top = (weekHeight - size) / 2

/**
 * Half a band starts under the middle of the circle and reaches one unit beyond the day, so that
 * no gap shows between neighbours.
 */
const styles = StyleSheet.create({
  band: { position: 'absolute', top, left: 0, right: 0, height: size },
  rightHalf: { left: '50%', right: -1 },
  leftHalf: { left: -1, right: '50%' },
  circle: { ...disc(size), top },
  dot: { ...disc(6), bottom: top + 2, backgroundColor: Colors.darkGold },
})

/** Halfway between the sides of the day. */
function disc(width: number) {
  // A width of 32 starts at the middle and is pulled back by 16, so its centre lies on the middle.
  return {
    position: 'absolute',
    left: '50%',
    marginLeft: -width / 2,
    width,
    height: width,
    borderRadius: width / 2,
  } as const
}
