import { Platform } from 'react-native'

/**
 * The `accessibilityLabel` of a text with a picture in it. A phone reads the text alone, "300 € + 200",
 * and leaves out 200 of what; a browser reads the picture's name by itself.
 */
export function spokenOnPhones(text: string) {
  return Platform.OS === 'web' ? undefined : text
}
