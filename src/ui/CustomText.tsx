import {
  type GestureResponderEvent,
  Platform,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
} from 'react-native'
import { type FontType, useFonts } from './fonts'
import { Colors, Sizes } from './theme'

export const fontSizes = {
  tiniest: Sizes.fontTiniest,
  tiny: Sizes.fontTiny,
  smaller: Sizes.fontSmaller,
  smaller13: Sizes.fontSmaller13,
  small: Sizes.fontSmall,
  regular: Sizes.fontRegular,
  bigger: Sizes.fontBigger,
  header: Sizes.fontHeader,
  numberSelectorButton: Sizes.numberSelectorButtonText,
  priceRegular: Sizes.priceRegularText,
  headerBigger: Sizes.fontHeaderBigger,
  titleSmaller: Sizes.fontTitleSmaller,
  title: Sizes.fontTitle,
  titleBigger: Sizes.fontTitleBigger,
  huge49: Sizes.fontHuge49,
  huge: Sizes.fontHuge,
  badge: Sizes.badgeText,
  badgeSmall: Sizes.badgeSmallText,
  tabBarLabel: Sizes.tabBarLabel,
}

export type TextSize = keyof typeof fontSizes

interface Props extends Omit<TextProps, 'style'> {
  /** Shown when there are no children. */
  text?: string
  color?: string
  fontType?: FontType
  size?: TextSize
  align?: TextStyle['textAlign']
  letterSpacing?: number
  lineHeight?: number
  textDecorationLine?: 'none' | 'underline' | 'lineThrough' | 'underlineLineThrough'
}

/** Nearly every text of the app. A heading gets `role="heading"` and `aria-level` besides its size. */
export function CustomText({
  text = '',
  children,
  color = Colors.textGreyDark,
  fontType = 'regular',
  size = 'regular',
  align,
  letterSpacing,
  lineHeight,
  textDecorationLine = 'none',
  ...textProps
}: Props) {
  const fonts = useFonts()
  return (
    <Text
      {...(textProps.onPress && linkProps(textProps.onPress))}
      lineBreakStrategyIOS="push-out"
      {...textProps}
      style={[
        styles.text,
        fonts[fontType],
        {
          color,
          fontSize: fontSizes[size],
          textAlign: align,
          letterSpacing,
          lineHeight,
          textDecorationLine: decorationLines[textDecorationLine],
        },
        align === 'center' && evenLines,
      ]}
    >
      {children ?? text}
    </Text>
  )
}

const decorationLines = {
  none: 'none',
  underline: 'underline',
  lineThrough: 'line-through',
  underlineLineThrough: 'underline line-through',
} as const

/** In the middle, a browser would still leave a long word alone on the last line. */
const evenLines = Platform.select<object>({ web: { textWrapStyle: 'balance' } })

/** Phones take pressable text for a link by themselves; a browser has to be told, also what Enter does. */
function linkProps(onPress: NonNullable<TextProps['onPress']>) {
  if (Platform.OS !== 'web') return
  return {
    role: 'link' as const,
    onKeyDown: (event: KeyboardEvent & GestureResponderEvent) => {
      if (event.key === 'Enter') onPress(event)
    },
  }
}

const styles = StyleSheet.create({
  text: Platform.select<object>({
    // No word stands alone on the last line. iOS has a property for it, Android does so by itself.
    // The shorthand `textWrap` would also break what has to stay on one line.
    web: { textWrapStyle: 'pretty' },
    // A browser would move text within text off its line.
    default: { verticalAlign: 'middle' },
  }),
})
