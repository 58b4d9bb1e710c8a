import { type ImageStyle, Platform } from 'react-native'

/**
 * For a picture within a text. Phones stand it on the line, where it looks too high beside the words, and
 * heed no margin there; for a browser public/index.html sees to it.
 */
export const loweredInText = Platform.select<ImageStyle>({
  web: {},
  default: { transform: [{ translateY: 2 }] },
})
