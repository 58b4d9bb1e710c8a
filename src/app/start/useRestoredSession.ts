import { useEffect, useState } from 'react'
import { checkConnectivity } from '#/api/connectivity'
import { enumToValue, valueToEnum } from '#/i18n/languages'
import { reportError } from '#/reporting/reportError'
import {
  getCurrency,
  getLanguage,
  getSkipOnboarding,
  getToken,
  setLanguage,
} from '#/session/storageItems'
import { useUser } from '#/session/userSession'

interface RestoredSession {
  isOnline: boolean
  skipOnboarding: boolean
}

/**
 * Brings the session of the last run back, and finds out meanwhile whether there is a connection. After one
 * that has expired, the settings are known already: dispatched again, they would hide why it has ended.
 */
export function useRestoredSession(hasExpired: boolean): RestoredSession | undefined {
  const [, dispatch] = useUser()
  const [restored, setRestored] = useState<RestoredSession>()

  useEffect(() => {
    let isShown = true
    const restore = async () => {
      const [isOnline, skipOnboarding, language, currency] = await Promise.all([
        checkConnectivity(),
        getSkipOnboarding(),
        getLanguage(),
        getCurrency(),
      ])
      const token = await getToken()
      if (!isShown) return
      if (language && !hasExpired) {
        const known = enumToValue(valueToEnum(language))
        // Older versions of the app stored a two-letter code.
        if (language.length === 2) setLanguage(known)
        dispatch({ type: 'ChangeLanguage', language: known })
      }
      if (currency && !hasExpired) dispatch({ type: 'ChangeCurrency', currency })
      if (token) dispatch({ type: 'SignIn', token })
      setRestored({ isOnline, skipOnboarding })
    }
    restore().catch((error: unknown) => {
      reportError(String(error), 'InitialScreen')
      setRestored({ isOnline: true, skipOnboarding: false })
    })
    return () => {
      isShown = false
    }
  }, [dispatch, hasExpired])

  return restored
}
