/*
 * Draws one suggested destination as a pressable row: an icon and the name, with a greyer second
 * line below if there is a subtext. The icon follows from the kind of the item, and a press hands
 * the whole item back to the caller.
 */
import { type ImageRequireSource, Pressable, StyleSheet, View } from 'react-native'
import { type SearchLocation } from '#/display/searchLocation'
import { type ItemType } from '#/reporting/analytics'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Elements, Sizes } from '#/ui/theme'

interface Props {
  item: SearchLocation
  onSuggestionPress: (item: SearchLocation) => void
  testID: string
}

export function SearchSuggestion({ item, onSuggestionPress, testID }: Props) {
  return (
    <Pressable
      role="button"
      testID={testID}
      onPress={() => onSuggestionPress(item)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.firstLine}>
        <CustomImage source={iconOf(item)} tintColor={Colors.greenyBlue} style={styles.icon} />
        <View style={styles.text}>
          <CustomText text={item.text} fontType="semiBold" numberOfLines={1} />
        </View>
      </View>
      {item.subtext !== undefined && (
        <View style={styles.secondLine}>
          <CustomText
            text={item.subtext}
            color={Colors.textGreyLight}
            size="small"
            numberOfLines={1}
          />
        </View>
      )}
    </Pressable>
  )
}

/**
 * Google suggestions are told apart by their finer `type`, others by `itemType`: a Google
 * suggestion of type GOOGLE_AIRPORT gets the airport icon, a city the location icon. Whatever
 * neither table knows ends as the landmark, so a new kind still has a picture.
 */
function iconOf({ itemType, type = '' }: SearchLocation) {
  return (itemType === 'google_suggestion' ? placeIcons.get(type) : icons[itemType]) ?? landmark
}

const hotel = require('../../../assets/images/qz_icon_search_hotel.webp')
const location = require('../../../assets/images/qz_icon_search_location.webp')
const landmark: ImageRequireSource = require('../../../assets/images/qz_icon_search_landmark.webp')

const icons: Partial<Record<ItemType, ImageRequireSource>> = {
  hotel,
  city: location,
  show_more: require('../../../assets/images/qz_icon_searchmagnifier.webp'),
}

/**
 * A `Map`, since `type` can be any text: an unknown one gives undefined, while a plain object
 * would also find inherited names such as "constructor".
 */
const placeIcons = new Map<string, ImageRequireSource>([
  ['GOOGLE_AIRPORT', require('../../../assets/images/qz_icon_search_airport.webp')],
  ['GOOGLE_TRAIN_STATION', require('../../../assets/images/qz_icon_search_train.webp')],
  ['GOOGLE_HOTEL', hotel],
  ['GOOGLE_CITY', location],
  ['GOOGLE_STREET', location],
])

/**
 * Both the icon and the indent of the second line use this size, which keeps the subtext aligned
 * under the name.
 */
const iconSize = 18
const gap = Sizes.gutter / 2

const styles = StyleSheet.create({
  row: {
    ...Elements.column,
    paddingHorizontal: Sizes.gutter,
    minHeight: 48,
    justifyContent: 'center',
    paddingVertical: gap,
    outlineOffset: -2,
  },
  pressed: { opacity: 0.5 },
  firstLine: { flexDirection: 'row', alignItems: 'center', gap },
  icon: { width: iconSize, height: iconSize },
  text: { flex: 1 },
  secondLine: { paddingStart: iconSize + gap },
})
