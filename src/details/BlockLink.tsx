import { Pressable, StyleSheet } from 'react-native'
import { CustomText } from '#/ui/CustomText'
import { type FontType } from '#/ui/fonts'
import { Colors, Sizes } from '#/ui/theme'

interface Props {
  text: string
  onPress: () => void
  /** The club's links are black and underlined. */
  isAurelis?: boolean
  color?: string
  fontType?: FontType
}

/** A text to press, on a line of its own. It is as high as a finger needs without taking that room. */
export function BlockLink({
  text,
  onPress,
  isAurelis = false,
  color = isAurelis ? Colors.black : Colors.greenyBlue,
  fontType,
}: Props) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <CustomText
        text={text}
        size="small"
        color={color}
        fontType={fontType}
        textDecorationLine={isAurelis ? 'underline' : 'none'}
      />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  link: {
    alignSelf: 'flex-start',
    marginHorizontal: Sizes.gutter,
    marginVertical: -12,
    paddingVertical: 12,
  },
  pressed: { opacity: 0.6 },
})
