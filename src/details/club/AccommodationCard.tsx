/*
 * Draws one property of the club as a touchable card with picture, name, place and up to two
 * facts. The same card serves a sideways slider and a plain column, and isInSlider changes only
 * its width and the shape of its picture. What a press does is left to the caller.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { type HomePageAurelisProperty } from './AurelisAccommodationsQuery'
import { messages } from './messages'

interface Props {
  property: HomePageAurelisProperty
  isInSlider: boolean
  onPress: () => void
}

export function AccommodationCard({ property, isInSlider, onPress }: Props) {
  const localize = useLocalize()
  const { imageUrl, name, location, country, maxPersons, roomCount, propertyType } = property
  // The kind of property picks the noun and the number fills it in. A jet for 8 uses the
  // passengers text with a count of 8, a yacht with 4 rooms the cabins text with a count of 4.
  const persons = propertyType === 'AURELIS_JET' ? messages.passengers : messages.guests
  const rooms = propertyType === 'AURELIS_YACHT' ? messages.cabins : messages.rooms

  // In the slider a width of 300 at ratio 1.5 gives a picture 200 high; elsewhere the height is
  // 0.6 of the width. Empty parts of the place are dropped first, so no separator is left
  // dangling. The facts test against null, so a count of 0 is still shown.
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [isInSlider && styles.narrow, pressed && styles.pressed]}
    >
      <CustomImage
        source={imageUrl}
        resizeMode="cover"
        style={[styles.picture, { aspectRatio: isInSlider ? 1.5 : 1 / 0.6 }]}
      />
      <CustomText
        text={name ?? ''}
        color={Colors.black}
        fontType="lora"
        size="header"
        numberOfLines={1}
      />
      <CustomText text={[location, country].filter(Boolean).join(' · ')} size="small" />
      <View style={styles.facts}>
        {maxPersons != null && (
          <Fact
            icon={require('../../../assets/images/aurelis/user.webp')}
            text={localize(persons, { count: maxPersons })}
          />
        )}
        {roomCount != null && (
          <Fact
            icon={require('../../../assets/images/aurelis/door.webp')}
            text={localize(rooms, { count: roomCount })}
          />
        )}
      </View>
    </Pressable>
  )
}

/**
 * The icon is a number because that is what require returns for a bundled image in React Native.
 */
function Fact({ icon, text }: { icon: number; text: string }) {
  return (
    <View style={styles.fact}>
      <CustomImage source={icon} tintColor={Colors.black} style={styles.icon} />
      <CustomText text={text} color={Colors.black} fontType="lora" size="small" />
    </View>
  )
}

const { gutter } = Sizes

/**
 * A horizontal list gives its items no width to fill, so the card needs a fixed one for the
 * picture's 100% to refer to.
 */
const styles = StyleSheet.create({
  narrow: { width: 300 },
  pressed: { opacity: 0.8 },
  picture: { width: '100%', marginBottom: gutter * 0.75 },
  facts: { flexDirection: 'row', gap: gutter, marginTop: gutter / 2 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 16, height: 16 },
})
