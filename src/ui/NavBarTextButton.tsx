/*
 * Draws a header button whose label gives way to a spinner while something is under way. The
 * caller holds both states, active and loading, and either can block the press.
 */
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { useLocalize, type MessageDescriptor } from '#/i18n/localization'
import { CustomText } from './CustomText'
import { Colors } from './theme'

interface Props {
  intlText: MessageDescriptor
  onPress?: () => void
  /**
   * When false, the label is grey and presses are ignored.
   */
  isActive?: boolean
  activeColor?: string
  /**
   * Blocks presses too, so a second tap cannot start the same work twice.
   */
  showLoadingIndicator?: boolean
}

/** A text to press at the end of a header bar. */
export function NavBarTextButton({
  intlText,
  onPress,
  isActive = true,
  activeColor = Colors.greenyBlue,
  showLoadingIndicator = false,
}: Props) {
  const localize = useLocalize()
  return (
    <Pressable
      testID="NavBarTextButton"
      role="button"
      aria-busy={showLoadingIndicator}
      disabled={!isActive || showLoadingIndicator}
      onPress={onPress}
      hitSlop={8}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <View style={showLoadingIndicator && styles.hidden}>
        <CustomText
          text={localize(intlText)}
          fontType="semiBold"
          color={isActive ? activeColor : Colors.textGreyLight}
        />
      </View>
      {showLoadingIndicator && (
        <View style={styles.loading} aria-hidden>
          <ActivityIndicator color={activeColor} />
        </View>
      )}
    </Pressable>
  )
}

/**
 * The hidden label is only transparent and still takes its room, so the button keeps its width
 * while the spinner lies over it, at the end.
 */
const styles = StyleSheet.create({
  button: { minHeight: 32, justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  hidden: { opacity: 0 },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'flex-end', justifyContent: 'center' },
})
