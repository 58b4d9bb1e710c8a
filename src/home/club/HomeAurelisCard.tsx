/*
 * Draws one pressable card with a name over a picture, and a text and a button label beneath. The
 * whole card is the button; the label at its foot is plain text without a press handler of its
 * own. The parent decides the width and what a press does, and the card adds the analytics event.
 */
import { type ImageRequireSource, Pressable, StyleSheet, View } from 'react-native'
import { logHomeElementClickedEvent } from '#/reporting/analytics'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Elements, Sizes } from '#/ui/theme'

interface Props {
  /** Names the card for analytics. */
  category: 'AURELIS' | 'VILLAS_YACHTS_JETS' | 'LUXURY'
  image: ImageRequireSource
  name: string
  text: string
  button: string
  width: number
  onPress: () => void
}

export function HomeAurelisCard({ category, image, name, text, button, width, onPress }: Props) {
  // The click is logged before the parent's action runs, so the event is sent off first even when
  // that action leaves the page.
  const press = () => {
    logHomeElementClickedEvent('aurelis', false, false, null, null, category)
    onPress()
  }
  return (
    <Pressable
      role="button"
      onPress={press}
      style={({ pressed }) => [Elements.blockWithShadow, { width }, pressed && styles.pressed]}
    >
      <View style={styles.picture}>
        <CustomImage source={image} resizeMode="cover" style={StyleSheet.absoluteFill} />
        <CustomText
          text={name}
          color={Colors.white}
          fontType="semiBold"
          size="headerBigger"
          lineHeight={30}
          align="center"
        />
      </View>
      <View style={styles.texts}>
        <CustomText text={text} size="small" />
        <CustomText text={button} size="small" fontType="medium" color={Colors.greenyBlue} />
      </View>
    </Pressable>
  )
}

const { gutter, blockBorderRadius } = Sizes

/**
 * The picture fills its box absolutely and so takes no part in the layout; overflow hidden cuts it
 * to the rounded upper corners. With 204 for the picture and at least 103 for the texts, the two
 * parts are at least 307 high.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.5 },
  picture: {
    height: 204,
    justifyContent: 'center',
    paddingHorizontal: 70,
    borderTopLeftRadius: blockBorderRadius,
    borderTopRightRadius: blockBorderRadius,
    backgroundColor: Colors.darkerGrey,
    overflow: 'hidden',
  },
  // Room for two lines of text, so that the row does not grow when its last card arrives.
  texts: {
    flexGrow: 1,
    minHeight: 103,
    justifyContent: 'space-between',
    padding: gutter,
    gap: gutter / 2,
  },
})
