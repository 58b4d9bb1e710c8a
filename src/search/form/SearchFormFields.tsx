import { type ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { mealTypeToMessage } from '../mealTypes'
import { messages } from '../messages'
import { type Search } from '../searchFilters'
import { SearchFieldDates } from './SearchFieldDates'
import { SearchFieldGuests } from './SearchFieldGuests'
import { SearchFieldLocation } from './SearchFieldLocation'

interface Props {
  search: Search
  onLocationPress: () => void
  onDatesPress: () => void
  onGuestsPress: () => void
  onMealTypePress: () => void
  /** Side by side, where there is room for it. */
  isRow?: boolean
  locationTestID?: string
}

/** The four values of a hotel search, each in a box that opens its picker. */
export function SearchFormFields({
  search: { location, dates, guests, mealType },
  onLocationPress,
  onDatesPress,
  onGuestsPress,
  onMealTypePress,
  isRow = false,
  locationTestID,
}: Props) {
  const localize = useLocalize()
  const box = (share: number) => [styles.box, isRow && { flex: share }]
  return (
    <View style={[styles.fields, isRow && styles.row]}>
      <View style={box(5)}>
        <Labelled
          label={messages.hotelOrDestination}
          onPress={onLocationPress}
          testID={locationTestID}
        >
          <SearchFieldLocation
            location={location}
            customPlaceholder={localize(messages.whereAreYouGoing)}
            showIcon={false}
          />
        </Labelled>
      </View>
      <View style={box(6)}>
        <Labelled label={messages.checkin} onPress={onDatesPress}>
          <SearchFieldDates dates={dates} showCheckOut={false} showIcon={false} />
        </Labelled>
        <Labelled label={messages.checkout} onPress={onDatesPress} style={styles.secondHalf}>
          <SearchFieldDates dates={dates} showCheckIn={false} showIcon={false} />
        </Labelled>
      </View>
      <View style={box(5)}>
        <Labelled label={messages.guestsAndRooms} onPress={onGuestsPress}>
          <SearchFieldGuests guests={guests} showIcon={false} />
        </Labelled>
      </View>
      <View style={box(4)}>
        <Labelled label={messages.mealType} onPress={onMealTypePress}>
          <CustomText text={localize(mealTypeToMessage(mealType))} size="small" numberOfLines={1} />
        </Labelled>
      </View>
    </View>
  )
}

interface LabelledProps {
  label: MessageDescriptor
  onPress: () => void
  style?: StyleProp<ViewStyle>
  testID?: string
  children: ReactNode
}

/** Label and value are one button, which a screen reader reads in one go. */
function Labelled({ label, onPress, style, testID, children }: LabelledProps) {
  const localize = useLocalize()
  return (
    <Pressable
      role="button"
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [styles.labelled, style, pressed && styles.pressed]}
    >
      <CustomText
        text={localize(label)}
        color={Colors.textGreyLightCb}
        size="smaller"
        numberOfLines={1}
      />
      {children}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  fields: { gap: Sizes.gutter * 0.75 },
  row: { flexDirection: 'row', gap: Sizes.gutter / 2 },
  box: {
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: Colors.lightGrey,
    borderRadius: Sizes.inputBorderRadius,
  },
  labelled: { flex: 1, gap: 2, paddingVertical: 10, paddingHorizontal: Sizes.gutter },
  secondHalf: { borderLeftWidth: 1, borderLeftColor: Colors.lightGrey },
  pressed: { opacity: 0.5 },
})
