import { Pressable, StyleSheet } from 'react-native'
import { useLocalize, type MessageDescriptor } from '#/i18n/localization'
import { CustomText } from './CustomText'
import { Colors } from './theme'

interface Props {
  intlText: MessageDescriptor
  onPress?: () => void
  isActive?: boolean
  activeColor?: string
}

/** A text to press at the end of a header bar. */
export function NavBarTextButton({
  intlText,
  onPress,
  isActive = true,
  activeColor = Colors.greenyBlue,
}: Props) {
  const localize = useLocalize()
  return (
    <Pressable
      testID="NavBarTextButton"
      role="button"
      disabled={!isActive}
      onPress={onPress}
      hitSlop={8}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <CustomText
        text={localize(intlText)}
        fontType="semiBold"
        color={isActive ? activeColor : Colors.textGreyLight}
      />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: { minHeight: 32, justifyContent: 'center' },
  pressed: { opacity: 0.5 },
})
