/*
 * Shows arrival and departure with optional times, as running text, as rows or as two blocks. The
 * dates are first brought into the current language and the times joined to their labels; these
 * values then feed all three forms. Running text shortens what both days share, while the rows and
 * blocks give each date in full.
 */
import { useIntl } from 'react-intl'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import type { Dayjs } from '#/i18n/dates'
import { useLocalize } from '#/i18n/localization'
import { CustomText, type TextSize } from '#/ui/CustomText'
import { TextCell } from '#/ui/TextCell'
import { Sizes } from '#/ui/theme'
import { messages } from './messages'

interface Props {
  fromDate: Dayjs
  toDate: Dayjs
  checkInTime?: string | null
  checkOutTime?: string | null
  /** Columns only: the two dates side by side, or one under the other. */
  displayInOneRow?: boolean
  /** As running text in place of the two blocks. */
  useSimpleText?: boolean
  textSize?: TextSize
  orientation?: 'columns' | 'rows'
}

export function BookingDatesDetails({
  fromDate,
  toDate,
  checkInTime,
  checkOutTime,
  displayInOneRow = true,
  useSimpleText = false,
  textSize = 'small',
  orientation = 'columns',
}: Props) {
  const localize = useLocalize()
  const { fontScale } = useWindowDimensions()
  // A date keeps the language in which it was made.
  const { locale } = useIntl()
  // `locale` returns a copy, so the caller's date stays as it was.
  const arrival = fromDate.locale(locale)
  const departure = toDate.locale(locale)
  // A missing time stays falsy and is dropped later, together with its label.
  const fromTime = checkInTime && `${localize(messages.from)}\u00A0${checkInTime}`
  const untilTime = checkOutTime && `${localize(messages.until)}\u00A0${checkOutTime}`

  if (useSimpleText) {
    // The year is left out of the arrival when the departure repeats it: "Mon 3 Feb - Wed 5 Feb
    // 2025", but "Tue 30 Dec 2025 - Fri 2 Jan 2026".
    const arrivalFormat = arrival.isSame(departure, 'year') ? dayAndMonth : longDate
    // For a single day the arrival would only repeat the departure, unless it has a time of its
    // own to tell.
    const showsArrival = fromTime || !arrival.isSame(departure, 'day')
    const days = [joinPresent(departure.format(longDate), untilTime)]
    if (showsArrival) days.unshift(joinPresent(arrival.format(arrivalFormat), fromTime))
    // Where the line is too short for both days, it breaks between them. Enlarged, one alone can be too long.
    const afterDate = fontScale > 1 ? ', ' : ',\u00A0'
    // All spaces in a day are made non-breaking first, then its first comma gets the separator
    // chosen above. The join leaves one plain space, after the dash, as the place to break.
    const text = days
      .map((day) => day.replaceAll(' ', '\u00A0').replace(',\u00A0', afterDate))
      .join('\u00A0- ')
    return <CustomText size={textSize} text={text} />
  }

  const blocks = [
    { title: localize(messages.arrival), date: arrival.format(longDate), time: fromTime },
    { title: localize(messages.departure), date: departure.format(longDate), time: untilTime },
  ]
  // The cells come back without a wrapper, so the parent lays them out.
  if (orientation === 'rows') {
    return blocks.map(({ title, date, time }) => (
      <TextCell
        key={title}
        orientation="row"
        title={title}
        text={joinPresent(date, time)}
        textSize={textSize}
      />
    ))
  }
  return (
    <View style={displayInOneRow && styles.row}>
      {blocks.map(({ title, date, time }) => (
        <View key={title} style={[styles.block, displayInOneRow && styles.column]}>
          <CustomText size={textSize} fontType="semiBold" text={title} />
          <CustomText size={textSize} text={date} />
          {time && <CustomText size={textSize} text={time} />}
        </View>
      ))}
    </View>
  )
}

const dayAndMonth = 'ddd\u00A0D\u00A0MMM'
const longDate = `${dayAndMonth}\u00A0YYYY`

/**
 * Empty parts are dropped before joining, so a date without a time gets no trailing comma.
 */
function joinPresent(...texts: (string | null | undefined)[]) {
  return texts.filter(Boolean).join(', ')
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  block: { padding: Sizes.gutter / 2 },
  column: { flex: 1 },
})
