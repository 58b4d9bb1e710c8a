import { StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { dayjs } from '#/i18n/dates'
import { usePick } from '#/navigation/usePick'
import { useRouteParams } from '#/navigation/useRouteParams'
import { CalendarList } from '#/ui/calendar/CalendarList'
import { addDays, dayFormat, daysBetween, isWeekend } from '#/ui/calendar/days'
import { type MarkedDates, markRange, plainMarking } from '#/ui/calendar/markedDates'
import { useToday } from '#/ui/calendar/today'
import { useStatusBar } from '#/ui/statusBar'
import { Colors } from '#/ui/theme'

/** One day among those that are allowed. The tap on it closes the screen. */
export default function DatePickerScreen() {
  const parameters = useRouteParams<'DatePicker'>()
  const { disableWeekend, pastScrollRange = 0, futureScrollRange = 11, selectedDate } = parameters
  const today = useToday()
  const minDate = parameters.minDate ?? today
  const maxDate = parameters.maxDate ?? dayjs(minDate).add(1, 'year').format(dayFormat)
  const choose = usePick(parameters.setDate)
  useStatusBar('DarkContentWhite')

  const allowedDays = daysBetween(addDays(minDate, -1), maxDate).filter(
    (day) => !disableWeekend || !isWeekend(day),
  )

  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.screen}>
      <CalendarList
        currentDate={minDate}
        markedDates={markDays(allowedDays, selectedDate)}
        datesDisabledByDefault
        pastScrollRange={pastScrollRange}
        futureScrollRange={futureScrollRange}
        onDayPress={({ dateString }) => choose(dateString)}
      />
    </SafeAreaView>
  )
}

function markDays(days: string[], selectedDay?: string): MarkedDates {
  const selection = markRange(selectedDay)
  return Object.fromEntries(days.map((day) => [day, selection[day] ?? plainMarking]))
}

const styles = StyleSheet.create({
  screen: { flex: 1, borderTopWidth: 1, borderTopColor: Colors.lightGrey },
})
