import { Platform, StyleSheet } from 'react-native'
import { useIsCyrillic } from '#/i18n/localization'

export type FontType = keyof typeof latinFonts

/** The fonts of the language that is shown, as styles. */
export function useFonts() {
  return useIsCyrillic() ? cyrillicFonts : latinFonts
}

const lora = font('Lora-Regular', '400', 'Georgia, serif')

const latinFonts = StyleSheet.create({
  light: font('Poppins-Light', '300'),
  regular: font('Poppins-Regular', '400'),
  medium: font('Poppins-Medium', '500'),
  semiBold: font('Poppins-SemiBold', '600'),
  bold: font('Poppins-Bold', '700'),
  italic: font('Poppins-Italic', '400'),
  lora,
})

/** Poppins has no Cyrillic. Mulish is drawn with a finer pen: one weight up, it looks as dark. */
const cyrillicFonts: typeof latinFonts = StyleSheet.create({
  light: font('Mulish-Regular', '400'),
  regular: font('Mulish-Medium', '500'),
  medium: font('Mulish-SemiBold', '600'),
  semiBold: font('Mulish-Bold', '700'),
  bold: font('Mulish-ExtraBold', '800'),
  italic: font('Mulish-MediumItalic', '500'),
  lora,
})

/**
 * Each file of a font holds one weight. It is named all the same: for text within text, which takes
 * on what is around it, and for the substitute, which a browser shows until the font has arrived.
 */
function font(name: string, fontWeight: `${3 | 4 | 5 | 6 | 7 | 8}00`, substitute = 'System') {
  return {
    fontFamily: Platform.OS === 'web' ? `${name}, ${substitute}` : name,
    fontWeight,
    fontStyle: name.endsWith('Italic') ? 'italic' : 'normal',
    // Android would leave room for accents above each text, which so stands off the middle.
    ...(Platform.OS !== 'web' && { includeFontPadding: false }),
  } as const
}
