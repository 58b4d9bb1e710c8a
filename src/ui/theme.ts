import { type ViewStyle } from 'react-native'
import { Colors } from './colors'

export { Colors }

export const Sizes = {
  gutter: 16,
  buttonBorderRadius: 4,
  badgeBorderRadius: 4,
  inputBorderRadius: 4,
  infoBlockBorderRadius: 4,
  blockBorderRadius: 10,
  fontTiniest: 7,
  fontTiny: 8,
  fontSmaller: 12,
  fontSmaller13: 13,
  fontSmall: 14,
  fontRegular: 16,
  fontBigger: 18,
  fontTitle: 30,
  fontTitleSmaller: 28,
  fontTitleBigger: 40,
  fontHuge49: 49,
  fontHuge: 63,
  fontHeader: 20,
  fontHeaderBigger: 24,
  tabBarLabel: 10,
  badgeText: 12,
  badgeSmallText: 10,
  priceRegularText: 21,
  numberSelectorButtonText: 20,
  /** A factor, not a size. */
  homeSearchBlockMultiplier: 0.78,
  fullWidthButtonMaxWidth: 500,
} as const

export const Elements = {
  blockWithShadow: {
    backgroundColor: Colors.white,
    borderRadius: Sizes.blockBorderRadius,
    boxShadow: '0 0 14px #0000001A',
  },
  /** At the top of a screen, above what scrolls. */
  barWithShadow: { backgroundColor: Colors.white, boxShadow: '0 1px 6px #0000001F' },
  /** All the width of a phone, and the middle of a tablet. */
  column: { width: '100%', maxWidth: 600, alignSelf: 'center' },
  /** For pages of large pictures: only a tablet on its side is wider. */
  wideColumn: { width: '100%', maxWidth: 952, alignSelf: 'center' },
} satisfies Record<string, ViewStyle>
