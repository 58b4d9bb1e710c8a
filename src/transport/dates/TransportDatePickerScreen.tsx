import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { formatSearchDate } from '#/display/searchDates'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { CalendarList } from '#/ui/calendar/CalendarList'
import { markRange } from '#/ui/calendar/markedDates'
import { RangeLabels } from '#/ui/calendar/RangeLabels'
import { CustomButton } from '#/ui/CustomButton'
import { BottomBar } from '#/ui/frames/BottomBar'
import { useStatusBar } from '#/ui/statusBar'
import { Colors } from '#/ui/theme'
import { messages } from './messages'
import { placeDay, type TripSelection } from './tripSelection'

/** The days of a round trip, or the one day of a leg. Nothing is handed back before Save. */
export default function TransportDatePickerScreen() {
  const localize = useLocalize()
  const { goBack } = useNavigate()
  const { isSingleDateSelection, dateFrom, dateTo, minDate, maxDate, useDarkTheme, updateDates } =
    useRouteParams<'TransportDatePicker'>()
  const [opening] = useState((): TripSelection => {
    if (isSingleDateSelection) return { departure: dateFrom }
    return dateTo ? { departure: dateFrom, returning: dateTo } : {}
  })
  const [selection, setSelection] = useState(opening)
  useStatusBar(useDarkTheme ? 'LightContentTransparent' : 'DarkContentWhite')

  const { departure, returning } = selection
  const theme = useDarkTheme ? 'dark' : 'light'

  const labelOf = (end: 'departure' | 'returning', name: MessageDescriptor) => ({
    name: localize(name),
    date: selection[end] && formatSearchDate(selection[end]),
    hasFocus: selection.focus === end,
    onPress: () => setSelection((current) => ({ ...current, focus: end })),
  })

  const chooseDay = (day: string) =>
    setSelection((current) =>
      isSingleDateSelection ? { ...current, departure: day } : placeDay(current, day),
    )

  const save = () => {
    if (departure) updateDates?.(departure, returning)
    goBack()
  }

  return (
    <SafeAreaView edges={['left', 'right']} style={styles.screen}>
      <RangeLabels
        theme={theme}
        ends={
          isSingleDateSelection
            ? [labelOf('departure', messages.date)]
            : [
                labelOf('departure', messages.departureDate),
                labelOf('returning', messages.returnDate),
              ]
        }
      />
      <CalendarList
        currentDate={opening.departure || minDate || ''}
        markedDates={markRange(departure, returning)}
        onDayPress={({ dateString }) => chooseDay(dateString)}
        theme={theme}
        minDate={minDate}
        maxDate={maxDate}
      />
      <BottomBar isDark={useDarkTheme}>
        <CustomButton
          text={localize(messages.save)}
          disabled={!departure || (!isSingleDateSelection && !returning)}
          onPress={save}
          {...(useDarkTheme && buttonOnDark)}
        />
      </BottomBar>
    </SafeAreaView>
  )
}

const buttonOnDark = {
  backgroundColor: Colors.white,
  underlayColor: Colors.white,
  textColor: Colors.black,
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
})
