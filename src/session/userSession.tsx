import { createContext, useContext, type Dispatch, type ReactNode } from 'react'
import { setDateLocale } from '#/i18n/dates'
import { getLanguageCodeFromLanguage, valueToEnum } from '#/i18n/languages'

/** The language is a `Language` or a two-letter code; `valueToEnum` reads both. */
export type UserState =
  | {
      kind: 'Anonymous'
      language: string
      currency: string
      /** The server has refused the session that the user had. */
      sessionExpired: boolean
    }
  | { kind: 'LoggedIn'; token: string; language: string; currency: string }

export type UserAction =
  | { type: 'SignIn'; token: string }
  | { type: 'Logout' }
  | { type: 'SessionExpired' }
  | { type: 'ChangeLanguage'; language: string }
  | { type: 'ChangeCurrency'; currency: string }

type UserSession = readonly [user: UserState, dispatch: Dispatch<UserAction>]

export const defaultAppCurrency = 'EUR'

const UserContext = createContext<UserSession>([
  { kind: 'Anonymous', language: 'EN_US', currency: defaultAppCurrency, sessionExpired: false },
  () => {},
])

export function UserProvider({ value, children }: { value: UserSession; children: ReactNode }) {
  return <UserContext value={value}>{children}</UserContext>
}

export function useUser(): UserSession {
  return useContext(UserContext)
}

/** Changes the session in memory; callers store token, language and currency themselves. */
export function reducer(user: UserState, action: UserAction): UserState {
  const { language, currency } = user
  switch (action.type) {
    case 'SignIn':
      return { kind: 'LoggedIn', token: action.token, language, currency }
    case 'Logout':
      return { kind: 'Anonymous', language, currency, sessionExpired: false }
    case 'SessionExpired':
      return { kind: 'Anonymous', language, currency, sessionExpired: true }
    case 'ChangeLanguage':
      // Here and not in an effect: the screens drawn with the new language already show its dates.
      setDateLocale(getLanguageCodeFromLanguage(valueToEnum(action.language), true))
      return withSettings(user, { language: action.language })
    case 'ChangeCurrency':
      return withSettings(user, { currency: action.currency })
  }
}

function withSettings(user: UserState, settings: { language?: string; currency?: string }) {
  return user.kind === 'LoggedIn'
    ? { ...user, ...settings }
    : { ...user, ...settings, sessionExpired: false }
}
