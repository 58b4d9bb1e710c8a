import { useState } from 'react'
import { Animated, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/i18n/localization'
import { Colors, Elements } from '../theme'
import { type ArrowColor, BackArrow } from './BackArrow'
import { backButtonWidth, headerHeight } from './frameSizes'
import { messages } from './messages'

interface Props {
  onBackPress: () => void
  arrowColor?: ArrowColor
  /** `Absolute` floats over the top of the page, without a bar of its own. */
  position?: 'Absolute' | 'Relative'
  wrapperStyle?: StyleProp<ViewStyle>
  /** The look of the second layer. It is invisible until the page gives it an opacity. */
  wrapperSecondaryStyle?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>
  /** Adds a second layer, a solid bar that the page fades in while it scrolls. */
  animated?: boolean
  /** Whether the arrow of the second layer has the colour of the first. */
  keepSameArrowColor?: boolean
}

/** The way back on pages that open with a large picture. */
export function NavigationHeader({
  onBackPress,
  arrowColor = 'grey',
  position = 'Relative',
  wrapperStyle,
  wrapperSecondaryStyle,
  animated = false,
  keepSameArrowColor = false,
}: Props) {
  const localize = useLocalize()
  const insets = useSafeAreaInsets()
  const [isPressed, setIsPressed] = useState(false)
  const row = [styles.row, isPressed && styles.pressed]

  return (
    <View style={[{ paddingTop: insets.top }, position === 'Absolute' ? styles.over : styles.bar]}>
      <View style={[row, wrapperStyle]}>
        {arrowColor === 'white' && <BackArrow color="black" isShadow />}
        <BackArrow color={arrowColor} />
      </View>
      {animated && (
        <Animated.View
          style={[styles.secondLayer, { paddingTop: insets.top }, wrapperSecondaryStyle]}
        >
          <View style={row}>
            <BackArrow color={keepSameArrowColor ? arrowColor : secondColors[arrowColor]} />
          </View>
        </Animated.View>
      )}
      {/* One button for both layers, or a screen reader would find two. */}
      <Pressable
        role="button"
        aria-label={localize(messages.back)}
        onPress={onBackPress}
        onPressIn={() => setIsPressed(true)}
        onPressOut={() => setIsPressed(false)}
        style={[styles.button, { top: insets.top }]}
      />
    </View>
  )
}

const secondColors = { white: 'grey', black: 'white', grey: 'white' } as const

const styles = StyleSheet.create({
  bar: {
    backgroundColor: Colors.white,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGrey,
  },
  // What lies beside the arrow stays within reach.
  over: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'box-none' },
  row: { height: headerHeight, justifyContent: 'center', pointerEvents: 'none' },
  pressed: { opacity: 0.5 },
  secondLayer: {
    ...StyleSheet.absoluteFill,
    ...Elements.barWithShadow,
    opacity: 0,
    pointerEvents: 'none',
  },
  button: { position: 'absolute', left: 0, width: backButtonWidth, height: headerHeight },
})
