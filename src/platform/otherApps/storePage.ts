import { applicationId } from 'expo-application'
import { Linking, Platform } from 'react-native'
import { config } from '#/config'

/** Opens the app's page in the device's store, or the web site where there is no store. */
export async function openStorePage() {
  const storePage = Platform.select({
    android: `market://details?id=${applicationId}`,
    ios: config.APP_STORE_URL,
  })
  try {
    await Linking.openURL(storePage ?? config.WEB_URL)
  } catch {
    await Linking.openURL(config.WEB_URL)
  }
}
