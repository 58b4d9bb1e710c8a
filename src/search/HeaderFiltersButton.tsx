import { Pressable, StyleSheet, View } from 'react-native'
import { type SearchLocation } from '#/display/searchLocation'
import { dayjs } from '#/i18n/dates'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { dealOfResults } from './dealOfResults'
import { messages } from './messages'
import { getAdultsCount, getChildrenCount, getGuestsCount, getRoomsCount } from './roomGuests'
import { type Stay } from './stay'

interface Props extends Stay {
  location: SearchLocation
}

/** Sums a search up in a header, and opens the search form with it above the screen. */
export function HeaderFiltersButton({ location, dates, guests }: Props) {
  const localize = useLocalize()
  const { push } = useNavigate()
  const days = [dates.checkIn, dates.checkOut].filter(Boolean)
  const stay = days.map((day) => dayjs(day).format('D MMM')).join(' - ')
  const roomsAndGuests = localize(messages.roomsAndGuests, {
    roomsCount: getRoomsCount(guests),
    childrenCount: getChildrenCount(guests),
    adultsCount: getAdultsCount(guests),
    allCount: getGuestsCount(guests),
  })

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
      <View style={styles.placeAndTime}>
        {location.text !== '' && (
          <View style={styles.destination}>
            <CustomText {...oneLine} text={`${location.text},`} />
          </View>
        )}
        <View>
          <CustomText
            {...oneLine}
            text={`${location.text && '\u00A0'}${stay && `${stay},\u00A0`}`}
          />
        </View>
      </View>
      <View>
        <CustomText {...oneLine} text={roomsAndGuests} />
      </View>
    </Pressable>
  )
}

const oneLine = {
  size: 'smaller',
  color: Colors.textGreyDarkCb,
  lineHeight: 15,
  numberOfLines: 1,
} as const

const styles = StyleSheet.create({
  pill: {
    minHeight: 38,
    flexDirection: 'row',
    // Where one line is too short, the guests go to a second. Only the destination is ever cut.
    flexWrap: 'wrap',
    alignContent: 'center',
    // A phone's engine lets `alignContent` rest while there is one line.
    alignItems: 'center',
    marginRight: Sizes.gutter,
    paddingHorizontal: Sizes.gutter * 0.75,
    borderRadius: 20,
    backgroundColor: Colors.white,
    boxShadow: '0 1px 5px #00000029',
  },
  pressed: { opacity: 0.7 },
  placeAndTime: { flexDirection: 'row', maxWidth: '100%' },
  destination: { flexShrink: 1 },
})
