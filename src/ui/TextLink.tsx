/*
 * Draws a text to press that stands at the start of its line.
 */
import { Pressable, StyleSheet } from 'react-native'
import { CustomText } from './CustomText'
import { Colors } from './theme'

/** A small action on a line of its own. */
export function TextLink({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      hitSlop={12}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <CustomText text={text} color={Colors.greenyBlue} fontType="semiBold" size="small" />
    </Pressable>
  )
}

/**
 * Without `alignSelf` the link would stretch across a column, and a press far beside the text
 * would count.
 */
const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  pressed: { opacity: 0.5 },
})
