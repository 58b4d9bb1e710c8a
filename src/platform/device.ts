import * as Application from 'expo-application'
import Constants from 'expo-constants'
import { getLocales } from 'expo-localization'
import { PixelRatio } from 'react-native'

/** The version of the installed package; a browser has none installed and runs the built one. */
export const appVersion =
  Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? ''

export const pixelRatio = PixelRatio.get()

/** The languages that the user prefers, best first, as tags such as "pt-BR". */
export function preferredLanguages(): string[] {
  return getLocales().map((locale) => locale.languageTag)
}

/** The upper-case code of the country that the device is set to. A browser may not tell. */
export function homeCountry(): string | undefined {
  return getLocales()[0]?.regionCode ?? undefined
}
