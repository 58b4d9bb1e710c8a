/*
 * Draws a pressable text that stands at the start or in the middle of its parent, and turns grey
 * when disabled, whatever `color` says.
 */
import { Pressable, StyleSheet } from 'react-native'
import { CustomText } from './CustomText'
import { Colors } from './theme'

interface Props {
  text: string
  onPress: () => void
  color?: string
  underlined?: boolean
  disabled?: boolean
  align?: 'flex-start' | 'center'
  testID?: string
}

/** A button that is only its text, and still as high as a finger needs. */
export function TextButton({
  text,
  onPress,
  color = Colors.greenyBlue,
  underlined = false,
  disabled = false,
  align = 'center',
  testID,
}: Props) {
  // `align` places the button in its parent, and centres the lines of a wrapped text as well. An
  // undefined decoration falls back to "none" in `CustomText`.
  return (
    <Pressable
      role="button"
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.button, { alignSelf: align }, pressed && styles.pressed]}
    >
      <CustomText
        text={text}
        color={disabled ? Colors.textGreyLight : color}
        fontType="semiBold"
        textDecorationLine={underlined ? 'underline' : undefined}
        align={align === 'center' ? 'center' : undefined}
        size="small"
      />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: { minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.5 },
})
