import { Pressable, StyleSheet, View } from 'react-native'
import { type SearchLocation } from '#/display/searchLocation'
import { dayjs } from '#/i18n/dates'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { useHasLargeText } from '#/ui/useHasLargeText'
import { dealOfResults } from './dealOfResults'
import { messages } from './messages'
import { type Stay } from './stay'
import { useGuestsText } from './useGuestsText'

interface Props extends Stay {
  location: SearchLocation
}

/** Sums a search up in a header, and opens the search form with it above the screen. */
export function HeaderFiltersButton({ location, dates, guests }: Props) {
  const { push } = useNavigate()
  const days = [dates.checkIn, dates.checkOut].filter(Boolean)
  const stay = days.map((day) => dayjs(day).format('D MMM')).join(' - ')
  const roomsAndGuests = useGuestsText(messages.roomsAndGuests, guests)
  // Large text gives the days a line of their own, which no space may begin.
  const hasLargeText = useHasLargeText()
  const [spaceAfterPlace, spaceBeforeDays] = hasLargeText ? ['\u00A0', ''] : ['', '\u00A0']

  return (
    <Pressable
      testID="HeaderFiltersButton"
      role="button"
      onPress={() =>
        push('HotelSearchGlobal', { ...dealOfResults(), start: { location, dates, guests } })
      }
      hitSlop={4}
      style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
    >
      <View style={[styles.placeAndTime, hasLargeText && styles.ownLines]}>
        {location.text !== '' && (
          <View style={styles.destination}>
            <CustomText {...look} numberOfLines={1} text={`${location.text},${spaceAfterPlace}`} />
          </View>
        )}
        <View>
          <CustomText
            {...look}
            numberOfLines={1}
            text={`${location.text && spaceBeforeDays}${stay && `${stay},\u00A0`}`}
          />
        </View>
      </View>
      <View style={styles.guests}>
        <CustomText {...look} text={roomsAndGuests} />
      </View>
    </Pressable>
  )
}

const look = {
  size: 'smaller',
  color: Colors.textGreyDarkCb,
  lineHeight: 15,
} as const

const styles = StyleSheet.create({
  pill: {
    minHeight: 38,
    flexDirection: 'row',
    // Where one line is too short, the guests go to the next. Only the destination is ever cut.
    flexWrap: 'wrap',
    alignContent: 'center',
    // A phone's engine lets `alignContent` rest while there is one line.
    alignItems: 'center',
    marginRight: Sizes.gutter,
    paddingVertical: 4,
    paddingHorizontal: Sizes.gutter * 0.75,
    borderRadius: 20,
    backgroundColor: Colors.white,
    boxShadow: '0 1px 5px #00000029',
  },
  pressed: { opacity: 0.7 },
  placeAndTime: { flexDirection: 'row', maxWidth: '100%' },
  ownLines: { flexWrap: 'wrap' },
  destination: { flexShrink: 1 },
  guests: { maxWidth: '100%' },
})
