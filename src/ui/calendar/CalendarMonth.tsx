/*
 * Draws one month of a calendar: a title, a row of short weekday names and the weeks below, placed
 * by the `top`, `left` and `width` it is given. `weeksOf` supplies the days, and where it has no
 * record an empty place keeps the columns in line. Each day gets its own marking, bounds state,
 * spoken label and tab stop from here. The month is memoised with its own comparison, so that a
 * new `markedDates` object draws anew only the months whose days are marked differently.
 */
import { memo } from 'react'
import { Platform, StyleSheet, Text, View } from 'react-native'
import { dayjs } from '#/i18n/dates'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '../CustomText'
import { useFonts } from '../fonts'
import { Colors, Sizes } from '../theme'
import { CalendarDay } from './CalendarDay'
import { type CalendarTheme, calendarThemes } from './calendarThemes'
import { type DayRecord, daysOf, firstDayOf, type Month, weeksOf, yearOf } from './days'
import { isSameMarking, type MarkedDates } from './markedDates'
import { messages, monthNames, shortWeekdayNames, weekdayNames } from './messages'
import { largestFontScale, monthHeadHeight, monthHeight } from './monthSizes'
import { EmptyPlace, Week } from './Week'

interface Props {
  month: Month
  top: number
  left: number
  width: number
  /** Those of the whole calendar. */
  markedDates: MarkedDates
  /**
   * Read out at the end of the label of each day whose marking has `marked` set.
   */
  markedMeaning?: string
  /**
   * Compared by identity, so a new function on each render of the parent would draw every month
   * anew.
   */
  onDayPress: (date: DayRecord) => void
  theme: CalendarTheme
  datesDisabledByDefault: boolean
  today: string
  /**
   * Both bounds can be chosen themselves, and they must be written like 2030-02-03 because they
   * are compared as texts.
   */
  minDate: string
  maxDate?: string
  /** The day that the Tab key leads to, if it is in this month. */
  tabStop?: string
}

/**
 * `looksTheSame` is handed over while the module loads, which works only because function
 * declarations are hoisted. The constants further down are read later, when a month renders.
 */
export const CalendarMonth = memo(function CalendarMonth({
  month,
  top,
  left,
  width,
  markedDates,
  markedMeaning,
  onDayPress,
  theme,
  datesDisabledByDefault,
  today,
  minDate,
  maxDate,
  tabStop,
}: Props) {
  const localize = useLocalize()
  // February 2030 is 2030 * 12 + 1 = 24361: the remainder by 12 is 1, the second name, and the
  // quotient gives the year.
  const title = `${localize(monthNames[month % 12]!)} ${yearOf(month)}`
  // Starts with Monday, so that the position of a day in its week is also the index of its name.
  const weekdays = weekdayNames.map((name) => localize(name))

  const isOutOfBounds = (day: string) => day < minDate || (!!maxDate && day > maxDate)
  // Only the number differs among the days, and writing a date is slow.
  const afterNumber = dayjs(firstDayOf(month)).format('D MMMM YYYY').slice(1)
  // "1 February 2030" without its first character is " February 2030", so the third becomes
  // "Sunday, 3 February 2030". Parts that do not apply are false or undefined and drop out before
  // the joining.
  const describe = ({ dateString, day }: DayRecord, weekday: number) =>
    [
      dateString === today && localize(messages.today),
      weekdays[weekday],
      day + afterNumber,
      markedDates[dateString]?.marked && markedMeaning,
    ]
      .filter(Boolean)
      .join(', ')

  return (
    <View style={[styles.month, { top, left, width }]}>
      <View style={styles.head}>
        <CustomText
          role="heading"
          aria-level={2}
          text={title}
          size="small"
          fontType="semiBold"
          align="center"
          color={calendarThemes[theme].text}
          maxFontSizeMultiplier={largestFontScale}
        />
        <Weekdays />
      </View>
      <View role={gridRole} aria-label={gridRole && title}>
        {weeksOf(month).map((week, index) => (
          <Week key={index}>
            {week.map((date, weekday) =>
              date ? (
                <CalendarDay
                  key={weekday}
                  date={date}
                  state={isOutOfBounds(date.dateString) ? 'disabled' : undefined}
                  markedDate={markedDates[date.dateString]}
                  onDayPress={onDayPress}
                  theme={theme}
                  datesDisabledByDefault={datesDisabledByDefault}
                  label={describe(date, weekday)}
                  isTabStop={date.dateString === tabStop}
                />
              ) : (
                <EmptyPlace key={weekday} />
              ),
            )}
          </Week>
        ))}
      </View>
    </View>
  )
}, looksTheSame)

/** For the eyes alone: each day tells a screen reader its weekday itself. */
const Weekdays = memo(function Weekdays() {
  // Takes no props, so a month that is drawn anew leaves this row alone unless one of these hooks
  // brings a change.
  const localize = useLocalize()
  const fonts = useFonts()
  return (
    <View aria-hidden style={styles.weekdays}>
      {shortWeekdayNames.map((name) => (
        <Text
          key={name.id}
          maxFontSizeMultiplier={largestFontScale}
          style={[styles.weekday, fonts.regular]}
        >
          {localize(name)}
        </Text>
      ))}
    </View>
  )
})

/** The markings of other months do not count. */
function looksTheSame(before: Props, now: Props) {
  // The days are walked only when `markedDates` is another object. A press that marks 2030-02-03
  // alone thus draws February anew and not March.
  return (Object.keys(now) as (keyof Props)[]).every(
    (name) =>
      before[name] === now[name] ||
      (name === 'markedDates' &&
        daysOf(now.month).every(({ dateString }) =>
          isSameMarking(before.markedDates[dateString], now.markedDates[dateString]),
        )),
  )
}

/** On a phone the days are plain buttons. */
const gridRole = Platform.OS === 'web' ? 'grid' : undefined

/**
 * Containing the size means that a browser takes none from the content, so the fixed height and
 * the given width must stay. Of the 280 the head takes 64, which leaves six weeks of 36.
 */
const styles = StyleSheet.create({
  month: {
    position: 'absolute',
    height: monthHeight,
    // A browser then works on this month alone when it joins or changes.
    ...Platform.select<object>({ web: { contain: 'size layout style' } }),
  },
  head: {
    height: monthHeadHeight,
    paddingTop: Sizes.gutter / 2,
    paddingBottom: Sizes.gutter / 4,
    justifyContent: 'space-between',
  },
  weekdays: { flexDirection: 'row' },
  weekday: {
    flex: 1,
    fontSize: Sizes.fontSmall,
    textAlign: 'center',
    color: Colors.textGreyLight,
  },
})
