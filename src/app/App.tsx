import { useReducer } from 'react'
import { LogBox } from 'react-native'
import { config } from '#/config'
import { setDateLocale } from '#/i18n/dates'
import { getCurrentLocale, getLanguageCodeFromLanguage, valueToEnum } from '#/i18n/languages'
import { isTablet } from '#/platform/tablet'
import { loadFonts } from '#/platform/fonts'
import { KeyboardWatcher } from '#/platform/keyboard'
import { fixOrientation } from '#/platform/start/orientation'
import { defaultAppCurrency, reducer, UserProvider, type UserState } from '#/session/userSession'
import { Main } from './Main'

loadFonts()
if (config.ENV === 'test') LogBox.ignoreAllLogs()
fixOrientation(isTablet)

const locale = getCurrentLocale()
setDateLocale(getLanguageCodeFromLanguage(valueToEnum(locale), true))

const anonymous: UserState = {
  kind: 'Anonymous',
  language: locale,
  currency: defaultAppCurrency,
  sessionExpired: false,
}

export function App() {
  const session = useReducer(reducer, anonymous)
  return (
    <UserProvider value={session}>
      <KeyboardWatcher>
        <Main />
      </KeyboardWatcher>
    </UserProvider>
  )
}
