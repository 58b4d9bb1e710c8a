/*
 * Draws the icons of the premium club, the vouchers and the loyalty points. Each icon picks its
 * picture, spoken name, tint and size table, and hands them to `UnitIcon`, which does the drawing.
 * Sizes and the plain tints are shared tables; green is resolved by the icons that offer it.
 */
import {
  type ImageRequireSource,
  type ImageStyle,
  Platform,
  type StyleProp,
  StyleSheet,
} from 'react-native'
import { Image } from '#/platform/Image'
import { Colors } from '#/ui/theme'

/**
 * `Theme` adds the colours that an icon takes besides "default" and "white", so that a wrong one
 * fails in the type check.
 */
interface Props<Theme> {
  size?: 'small' | 'regular' | 'medium'
  /** "default" leaves the picture its own colours. */
  theme?: Theme | 'default' | 'white'
  style?: StyleProp<ImageStyle>
}

/** The premium club. */
export function AurelisIcon({ size = 'regular', theme = 'default', style }: Props<'green'>) {
  // Green is tested first, as `tints` has no entry for it: here it means `greenyBlue`, for the
  // Nivolets `greenQn`.
  return (
    <UnitIcon
      source={require('../../../assets/images/qz-icon-crown-aurelis.webp')}
      name="Aurelis"
      tint={theme === 'green' ? Colors.greenyBlue : tints[theme]}
      style={[sizes[size], style]}
    />
  )
}

/** The vouchers, which people know as Direvodiz. */
export function TessarinIcon({ size = 'regular', theme = 'default', style }: Props<'black'>) {
  return (
    <UnitIcon
      source={require('../../../assets/images/qz-icon-tessarin.webp')}
      name="Direvodiz"
      tint={tints[theme]}
      style={[voucherSizes[size], style]}
    />
  )
}

/** The loyalty points. */
export function NivoletsIcon({
  size = 'regular',
  theme = 'default',
  style,
}: Props<'green' | 'black'>) {
  return (
    <UnitIcon
      source={require('../../../assets/images/qz-icon-nivolets.webp')}
      name="Nivolets"
      tint={theme === 'green' ? Colors.greenQn : tints[theme]}
      style={[sizes[size], style]}
    />
  )
}

interface UnitIconProps {
  source: ImageRequireSource
  /** Read out with the number beside it. */
  name: string
  tint?: string
  style: StyleProp<ImageStyle>
}

/**
 * The caller's style comes after `inText` and so wins over it, as `loweredInText` may need to.
 */
function UnitIcon({ source, name, tint, style }: UnitIconProps) {
  return (
    <Image
      source={source}
      contentFit="contain"
      tintColor={tint}
      style={[inText, style]}
      accessibilityLabel={name}
    />
  )
}

/** A browser would hang a picture among words below their line. */
const inText = Platform.OS === 'web' ? ({ verticalAlign: 'middle' } as ImageStyle) : undefined

/**
 * An undefined tint leaves the picture as it is.
 */
const tints = { default: undefined, black: Colors.black, white: Colors.white }

const sizes = StyleSheet.create({
  small: { width: 14, height: 14 },
  regular: { width: 16, height: 16 },
  medium: { width: 20, height: 20 },
})

/**
 * The vouchers are one point larger than the other icons at "small" and "regular", and equal at
 * "medium".
 */
const voucherSizes = StyleSheet.create({
  small: { width: 15, height: 15 },
  regular: { width: 17, height: 17 },
  medium: { width: 20, height: 20 },
})
