import { SetContextLink } from '@apollo/client/link/context'
import { getCurrentLocale, getLocaleString, valueToEnum } from '#/i18n/languages'
import { appVersion, pixelRatio } from '#/platform/device'
import { reportError } from '#/reporting/reportError'
import { getCurrency, getLanguage, getToken } from '#/session/storageItems'
import { defaultAppCurrency } from '#/session/userSession'

/** For whom a request is made. Its answer is good for nobody else. */
export interface Asker {
  token?: string
  locale: string
  currency: string
}

/**
 * For whom an answer would be good now. Read from the device, not from the session's state, which follows
 * a little later.
 */
export async function readAsker(): Promise<Asker> {
  const settings = await readSettings()
  // Last: a log-out while the device is asked for the others counts.
  return { ...settings, token: await getToken() }
}

async function readSettings() {
  const [language, currency] = await Promise.all([getLanguage(), getCurrency()])
  return {
    locale: getLocaleString(valueToEnum(language ?? getCurrentLocale())),
    currency: currency ?? defaultAppCurrency,
  }
}

/** What the backend must know of every request. */
export const requestHeaders = new SetContextLink(async () => {
  try {
    // First: who logs out meanwhile has still asked as a user.
    const token = await getToken()
    const asker: Asker = { token, ...(await readSettings()) }
    return {
      asker,
      headers: {
        'x-native-app-version': appVersion,
        'x-native-app-target-api-version': '1.0.0',
        'x-api-locale': asker.locale,
        'x-api-currency': asker.currency,
        'x-pixel-ratio': String(pixelRatio),
        Authorization: asker.token ? `Bearer ${asker.token}` : '',
      },
    }
  } catch (error) {
    reportError(String(error), 'Main - reading stored items failed')
    return {}
  }
})
