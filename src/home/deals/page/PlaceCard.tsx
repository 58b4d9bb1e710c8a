/*
 * Draws a place as a card of fixed size: picture at the bottom, a veil over it, and white text on
 * top. The order of the children makes these layers, as later siblings are painted over earlier
 * ones. The caller chooses the veil and thereby how dark the picture gets, which is how a selected
 * country stands out.
 */
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'

/**
 * Only these two button props are let through; they reach the `Pressable` by way of `...button`.
 */
interface Props extends Pick<PressableProps, 'onPress' | 'aria-expanded'> {
  name: string
  /**
   * Left out when undefined; an empty string would still take up a line.
   */
  secondLine?: string
  /**
   * With null, undefined or an empty string no picture is drawn, and the dark grey of the card
   * keeps the white text readable.
   */
  imageLink?: string | null
  /** Lies between the picture and the white texts. */
  veilStyle: StyleProp<ViewStyle>
}

/** A country or a city: its name in the middle of its picture. */
export function PlaceCard({ name, secondLine, imageLink, veilStyle, ...button }: Props) {
  return (
    <Pressable
      role="button"
      {...button}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      {!!imageLink && (
        <CustomImage
          source={imageLink}
          resizeMode="cover"
          showPlaceholder={false}
          style={StyleSheet.absoluteFill}
        />
      )}
      <View style={[StyleSheet.absoluteFill, veilStyle]} />
      <View>
        <CustomText
          text={name}
          color={Colors.white}
          fontType="semiBold"
          size="bigger"
          align="center"
        />
        {secondLine !== undefined && (
          <CustomText text={secondLine} color={Colors.white} align="center" />
        )}
      </View>
    </Pressable>
  )
}

/**
 * Shared with the loading bones of `CountryDeals`, so a change here resizes both. The card adds a
 * hidden overflow, which clips the picture and the veil to the rounded corners.
 */
export const placeCardShape = { width: 242, height: 196, borderRadius: Sizes.blockBorderRadius }

const styles = StyleSheet.create({
  card: {
    ...placeCardShape,
    marginTop: Sizes.gutter / 2,
    padding: Sizes.gutter,
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Colors.darkGrey,
  },
  pressed: { opacity: 0.9 },
})
