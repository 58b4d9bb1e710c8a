import { Pressable, StyleSheet } from 'react-native'
import { CustomText } from '../CustomText'
import { Colors, Sizes } from '../theme'

interface Props {
  text: string
  onPress: () => void
  color?: string
  testID?: string
}

/** A button without a frame, for the last row of a `CustomModal`. */
export function ModalButton({ text, onPress, color = Colors.greenyBlue, testID }: Props) {
  return (
    <Pressable
      testID={testID}
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <CustomText text={text} color={color} fontType="semiBold" size="small" />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  // As high as a finger needs, while the text keeps the dialog's edges.
  button: {
    paddingVertical: 12,
    paddingHorizontal: Sizes.gutter / 2,
    marginTop: 4,
    marginBottom: -12,
    marginHorizontal: -Sizes.gutter / 2,
  },
  pressed: { opacity: 0.5 },
})
