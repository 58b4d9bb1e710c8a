import { Platform, type ViewStyle } from 'react-native'

export const Colors = {
  white: '#FFFFFF',
  whiteTransparent: '#FFFFFF00',
  black: '#000000',
  blackSemiTransparent: '#00000066',
  blackBarelyTransparent: '#000000CC',
  blackMostlyTransparent: '#00000022',
  lightGreenyBlue: '#ECF7F6',
  greenyBlue: '#40B5A8',
  lightestGreen: '#E3FCEC',
  lightGreen: '#76CFC5',
  lightGreenCb: '#D8EBEA',
  greenWhite: '#C4EAE6',
  darkGreen: '#005551',
  darkGreenSemiTransparent: '#005551CF',
  darkerGrey: '#272727',
  darkGrey: '#707070',
  darkGreyCb: '#333333',
  grey: '#C4C4C4',
  lightGrey: '#EBEBEB',
  lighterGrey: '#F2F2F2',
  lightestGrey: '#F8F8F8',
  gold: '#FFC400',
  lightGold: '#FDF2D7',
  darkGold: '#C9A53D',
  darkGoldSemiTransparent: '#C9A53D66',
  darkGoldBarelyTransparent: '#C9A53DCC',
  darkGoldMostlyTransparent: '#C9A53D22',
  red: '#DB3434',
  lightRed: '#FAE5E7',
  lighterRed: '#EE8B8C',
  lightestRed: '#FBEDED',
  textGreyDark: '#424346',
  textGreyDarkCb: '#909090',
  textGreyLight: '#999999',
  textGreyLightCb: '#B6B6B6',
  textGold: '#C9A53D',
  transparent: '#0000',
  alertSuccessText: '#24B478',
  alertSuccessBg: '#E3FDEC',
  lightGreenQn: '#EBF6F0',
  greenQn: '#40B5A8',
} as const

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

export const Fonts = {
  light: fontFamily('Poppins-Light'),
  regular: fontFamily('Poppins-Regular'),
  medium: fontFamily('Poppins-Medium'),
  semiBold: fontFamily('Poppins-SemiBold'),
  bold: fontFamily('Poppins-Bold'),
  italic: fontFamily('Poppins-Italic'),
  lora: fontFamily('Lora-Regular', 'Georgia, serif'),
}

/** A browser shows the substitute until the font has arrived, and for Cyrillic, which Poppins lacks. */
function fontFamily(name: string, substitute = 'System') {
  return Platform.OS === 'web' ? `${name}, ${substitute}` : name
}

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
} satisfies Record<string, ViewStyle>
