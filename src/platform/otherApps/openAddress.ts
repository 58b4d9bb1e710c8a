import { Linking } from 'react-native'

/**
 * Opens a web page, a phone call or a new mail outside the app, and tells whether that worked. Any
 * other kind of address could start any app, and is refused. Tests watch `Linking.openURL`; in a
 * browser it is `window.open`.
 */
export async function openAddress(address: string): Promise<boolean> {
  if (!/^(https?:\/\/|mailto:|tel:)/i.test(address)) return false
  try {
    await Linking.openURL(address)
    return true
  } catch {
    return false
  }
}
