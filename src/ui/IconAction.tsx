/*
 * Draws a row to press, made of an icon and a text beside it, that fades to half its opacity while
 * a finger is on it.
 */
import { type ImageRequireSource, Pressable, StyleSheet, View } from 'react-native'
import { CustomText } from './CustomText'
import { CustomImage } from './pictures/CustomImage'
import { Colors, Sizes } from './theme'

interface Props {
  icon: ImageRequireSource
  text: string
  onPress: () => void
}

/** A small action in a list, such as adding a room or taking one away. */
export function IconAction({ icon, text, onPress }: Props) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <CustomImage source={icon} style={styles.icon} />
      <View style={styles.text}>
        <CustomText text={text} color={Colors.greenyBlue} size="small" />
      </View>
    </Pressable>
  )
}

/**
 * `minHeight` lets the row grow with large text. Without `flexShrink` a long text would run out of
 * the row instead of wrapping beside the icon.
 */
const styles = StyleSheet.create({
  button: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: Sizes.gutter / 2 },
  icon: { width: 20, height: 20 },
  text: { flexShrink: 1 },
  pressed: { opacity: 0.5 },
})
