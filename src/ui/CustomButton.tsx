/*
 * Draws the app's button, with an optional icon and a loading state, on top of Pressable. Presses
 * go through usePressGuard before they reach onPress, so a quick second tap does not start an
 * action twice. The colours follow from the state in a fixed order: disabled first, then pressed,
 * then at rest.
 */
import { type ReactElement } from 'react'
import {
  ActivityIndicator,
  type GestureResponderEvent,
  Pressable,
  StyleSheet,
  View,
} from 'react-native'
import { CustomText } from './CustomText'
import { Colors, Sizes } from './theme'
import { useIsNarrow } from './useIsNarrow'
import { usePressGuard } from './usePressGuard'

interface Props {
  text?: string
  backgroundColor?: string
  /** The background while pressed. */
  underlayColor?: string
  textColor?: string
  /**
   * Not called while the button is disabled or loading, nor for a press that the guard drops.
   */
  onPress?: (event: GestureResponderEvent) => void
  fullWidth?: boolean
  size?: 'small' | 'regular' | 'medium'
  disabled?: boolean
  icon?: ReactElement
  testID?: string
  /** The look of the club: black. */
  isAurelis?: boolean
  /**
   * Blocks presses like disabled does, but keeps the normal colours instead of turning grey.
   */
  showLoadingIndicator?: boolean
}

export function CustomButton({
  text = '',
  backgroundColor = Colors.greenyBlue,
  underlayColor = Colors.lightGreen,
  textColor = Colors.white,
  onPress,
  fullWidth = false,
  size = 'regular',
  disabled = false,
  icon,
  testID,
  isAurelis = false,
  showLoadingIndicator = false,
}: Props) {
  // The handler given to Pressable must be press, not onPress, or double taps would count twice.
  // While isGuarded holds, the pressed colour is left out, so a tap without effect does not look
  // as if it was taken.
  const { press, isGuarded } = usePressGuard(onPress)
  const isNarrow = useIsNarrow()
  const restColor = isAurelis ? Colors.black : backgroundColor
  const pressedColor = isAurelis ? Colors.blackSemiTransparent : underlayColor

  // During loading the content becomes transparent instead of being removed, so the button keeps
  // its size under the spinner laid over it. An empty text gives no aria-label at all rather than
  // an empty one.
  return (
    <Pressable
      role="button"
      aria-label={text || undefined}
      aria-busy={showLoadingIndicator}
      disabled={disabled || showLoadingIndicator}
      hitSlop={hitSlops[size]}
      onPress={press}
      testID={testID}
      style={({ pressed }) => [
        styles.button,
        styles[size],
        fullWidth && styles.fullWidth,
        {
          backgroundColor: disabled
            ? Colors.lightGrey
            : pressed && !isGuarded
              ? pressedColor
              : restColor,
        },
      ]}
    >
      <View
        style={[
          styles.content,
          size === 'medium' && styles.mediumContent,
          isNarrow && styles.narrowContent,
          showLoadingIndicator && styles.hidden,
        ]}
      >
        {icon}
        <View style={styles.label}>
          <CustomText
            text={text}
            color={disabled ? Colors.textGreyLight : textColor}
            fontType="semiBold"
            size="small"
            align="center"
            numberOfLines={2}
          />
        </View>
      </View>
      {showLoadingIndicator && (
        <View style={styles.loading} aria-hidden>
          <ActivityIndicator color={textColor} />
        </View>
      )}
    </Pressable>
  )
}

/** The small sizes are drawn lower than a finger needs. */
const hitSlops = {
  small: { top: 4, bottom: 4 },
  regular: undefined,
  medium: { top: 2, bottom: 2 },
}

/**
 * Entries named small, regular and medium are looked up by the size prop. Where several paddings
 * apply to the content, the later style in the list wins: a medium button on a narrow screen gets
 * a quarter of the gutter at each side, not half.
 */
const styles = StyleSheet.create({
  button: {
    borderRadius: Sizes.buttonBorderRadius,
    alignItems: 'center',
    justifyContent: 'center',
  },
  small: { paddingVertical: Sizes.gutter / 2, paddingHorizontal: Sizes.gutter },
  regular: { padding: Sizes.gutter },
  medium: { paddingVertical: (Sizes.gutter * 2) / 3, paddingHorizontal: Sizes.gutter / 2 },
  fullWidth: {
    width: '100%',
    maxWidth: Sizes.fullWidthButtonMaxWidth,
    alignSelf: 'center',
  },
  content: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.gutter / 2,
    paddingHorizontal: Sizes.gutter,
  },
  mediumContent: { paddingHorizontal: Sizes.gutter / 2 },
  narrowContent: { paddingHorizontal: Sizes.gutter / 4 },
  label: { flexShrink: 1 },
  hidden: { opacity: 0 },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
