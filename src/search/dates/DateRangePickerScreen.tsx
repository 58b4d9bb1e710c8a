/*
 * Lets a person choose a check-in and a check-out on a calendar and hands the stay to the caller,
 * or to the search filters when the route brings no `setDates`. The selection lives in this
 * component's state; taps pass through `updateDates`, which also weighs the room's days when there
 * is a `roomId`. Scrolling reports the months in sight to `useRoomAvailability`, whose answers
 * flow back into the calendar's marks. Nothing leaves the screen before `save` has checked the
 * stay, and a refusal opens the modal instead of going back.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { ErrorHandler } from '#/api/ErrorHandler'
import { formatSearchDate, getInitialDates, getNightsCount } from '#/display/searchDates'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { useCleanButton } from '#/navigation/useCleanButton'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import * as Analytics from '#/reporting/analytics'
import { useLocalConfiguration } from '#/session/localConfiguration'
import { AlertBlock } from '#/ui/AlertBlock'
import { CalendarList } from '#/ui/calendar/CalendarList'
import { getToday } from '#/ui/calendar/days'
import { RangeLabels } from '#/ui/calendar/RangeLabels'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { BottomBar } from '#/ui/frames/BottomBar'
import { useStatusBar } from '#/ui/statusBar'
import { Colors, Sizes } from '#/ui/theme'
import { useSearchFilters } from '../searchFilters'
import { IncorrectDateRangeModal } from './IncorrectDateRangeModal'
import { messages } from './messages'
import { getAllDates, getLinkableDate, noSelection, selectStay, updateDates } from './staySelection'
import { useRoomAvailability } from './useRoomAvailability'

export default function DateRangePickerScreen() {
  const localize = useLocalize()
  const { goBack } = useNavigate()
  const searchFilters = useSearchFilters()
  const { maxBookableDays } = useLocalConfiguration()
  const { dates, setDates, setLinkableDate, roomId, theme } = useRouteParams<'DateRangePicker'>()
  const isAurelis = theme === 'aurelis'

  // Computed once and kept while the selection changes, as it sets where the calendar opens and
  // which months are asked for first. Ends that have passed are already gone from it.
  const [opening] = useState(() => selectStay(dates ?? getInitialDates(), getToday()))
  const [selection, setSelection] = useState(opening)
  // The text is kept apart from the visibility, so hiding the modal does not take its message
  // away. This first value is not seen, since `refuse` sets a reason whenever it shows the modal.
  const [warning, setWarning] = useState(messages.warningTooManyDays)
  const [isRefused, setIsRefused] = useState(false)
  const { availability, failure, followVisibleMonths } = useRoomAvailability(roomId, opening)

  const { checkIn, checkOut } = selection
  const nights = getNightsCount(selection)
  // From 1 to 2 March is one night: enough in general, too short for Aurelis. Without a night
  // count neither limit applies.
  const longerStayRequired = nights !== undefined && nights < (isAurelis ? 2 : 1)
  const isTooLong = nights !== undefined && nights > maxBookableDays

  useStatusBar('DarkContentWhite')
  useCleanButton({
    onPress: () => setSelection(noSelection),
    isActive: !!checkIn || !!checkOut,
    activeColor: isAurelis ? Colors.black : Colors.greenyBlue,
  })

  function refuse(reason: MessageDescriptor) {
    setWarning(reason)
    setIsRefused(true)
  }

  // "Save" is disabled until both ends are set, so `checkIn` is not empty here. Days are written
  // as year, month and day with leading zeros, which lets plain string comparison order them.
  function save() {
    // The screen may have been left open overnight.
    if (checkIn < getToday()) {
      // On the 11th, a stay from the 10th to the 14th keeps only its check-out, so "Save" is off
      // until a new check-in is tapped.
      setSelection(selectStay(selection, getToday()))
      return refuse(messages.checkInPassed)
    }
    if (longerStayRequired) return refuse(messages.warningLongerStayRequired)
    if (isTooLong) {
      Analytics.logEvent('error_more_than_30_days')
      return refuse(messages.warningTooManyDays)
    }
    const handOver = setDates ?? searchFilters.setDates
    handOver({ checkIn, checkOut })
    // A stay that is saved again before its days are known borders on what it did.
    if (availability?.[checkIn] && availability[checkOut]) {
      // `undefined` is passed on as well, when neither end is an edge day. That differs from no
      // call, which leaves the caller without any statement.
      setLinkableDate?.(getLinkableDate(selection, availability))
    }
    goBack()
  }

  return (
    <SafeAreaView edges={['left', 'right']} style={styles.screen}>
      <RangeLabels
        ends={(['checkIn', 'checkOut'] as const).map((end) => ({
          name: localize(messages[end]),
          date: selection[end] && formatSearchDate(selection[end]),
          hasFocus: selection.focus === end,
          // The focus lasts until a day is accepted; `updateDates` then resets it to `none`.
          onPress: () => setSelection((current) => ({ ...current, focus: end })),
        }))}
      />
      <CalendarList
        currentDate={opening.checkIn}
        markedDates={getAllDates(selection, availability)}
        markedMeaning={localize(messages.availableDatesInfo)}
        onDayPress={({ dateString }) =>
          setSelection((current) => updateDates(current, dateString, availability))
        }
        theme={theme}
        datesDisabledByDefault={!!availability}
        onVisibleMonthsChange={followVisibleMonths}
      />
      <BottomBar>
        {failure ? (
          <ErrorHandler
            error={failure.error}
            isConnected={failure.connectivity !== 'notConnected'}
            refetch={failure.refetch}
            text={localize(messages.freeDaysFailed)}
          />
        ) : (
          availability && <EdgeDaysLegend />
        )}
        <CustomButton
          text={localize(messages.save)}
          isAurelis={isAurelis}
          disabled={!checkIn || !checkOut}
          onPress={save}
        />
      </BottomBar>
      <IncorrectDateRangeModal
        isVisible={isRefused}
        hide={() => setIsRefused(false)}
        warning={warning}
      />
    </SafeAreaView>
  )
}

/**
 * Shown with a room even before its first answer, since the empty record of days is truthy; a
 * failure takes its place.
 */
function EdgeDaysLegend() {
  const localize = useLocalize()
  const content = (
    <View style={styles.legendLine}>
      <View style={styles.dot} />
      <CustomText
        text={localize(messages.availableDatesInfo)}
        color={Colors.darkGold}
        size="smaller"
      />
    </View>
  )
  return (
    <View style={styles.legend}>
      <AlertBlock alertType="warning" size="badge" content={content} />
    </View>
  )
}

/**
 * The left padding of the legend is the dot's width of 6 plus a gap, so both have to change
 * together.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  legend: { alignSelf: 'center', maxWidth: '100%' },
  // The dot stands beside the text without being in its row, so that a long text can wrap.
  legendLine: { justifyContent: 'center', paddingLeft: 6 + Sizes.gutter / 2 },
  dot: {
    position: 'absolute',
    left: 0,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: Colors.darkGold,
  },
})
