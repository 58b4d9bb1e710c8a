import { Assets } from '@react-navigation/elements'
import { useState } from 'react'
import {
  Animated,
  Image,
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/i18n/localization'
import { Colors, Elements } from '../theme'
import { messages } from './messages'

type ArrowColor = 'grey' | 'white' | 'black'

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
        {arrowColor === 'white' && <Arrow color="black" isShadow />}
        <Arrow color={arrowColor} />
      </View>
      {animated && (
        <Animated.View
          style={[styles.secondLayer, { paddingTop: insets.top }, wrapperSecondaryStyle]}
        >
          <View style={row}>
            <Arrow color={keepSameArrowColor ? arrowColor : secondColors[arrowColor]} />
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

/** The arrow of the other headers. */
const backIcon = Assets[0] as ImageSourcePropType

const secondColors = { white: 'grey', black: 'white', grey: 'white' } as const

const tints = { grey: Colors.textGreyLight, white: Colors.white, black: Colors.black }

function Arrow({ color, isShadow = false }: { color: ArrowColor; isShadow?: boolean }) {
  return (
    <Image
      source={backIcon}
      tintColor={tints[color]}
      resizeMode="contain"
      alt=""
      style={[styles.arrow, isShadow && styles.shadow]}
    />
  )
}

const styles = StyleSheet.create({
  bar: {
    backgroundColor: Colors.white,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGrey,
  },
  // What lies beside the arrow stays within reach.
  over: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'box-none' },
  row: { height: 48, justifyContent: 'center', pointerEvents: 'none' },
  pressed: { opacity: 0.5 },
  arrow: { width: 24, height: 24, marginStart: 14 },
  shadow: { position: 'absolute', opacity: 0.3, transform: [{ translateX: 1 }, { translateY: 1 }] },
  secondLayer: {
    ...StyleSheet.absoluteFill,
    ...Elements.barWithShadow,
    opacity: 0,
    pointerEvents: 'none',
  },
  button: { position: 'absolute', left: 0, width: 52, height: 48 },
})
