import { SetContextLink } from '@apollo/client/link/context'
import { getCurrentLocale, getLocaleString, valueToEnum } from '#/i18n/languages'
import { appVersion, pixelRatio } from '#/platform/device'
import { reportError } from '#/reporting/reportError'
import { getCurrency, getLanguage, getToken } from '#/session/storageItems'
import { defaultAppCurrency } from '#/session/userSession'

/**
 * What the backend must know of every request. The values are read from the device at each request,
 * not from the session's state, which follows a little later.
 */
export const requestHeaders = new SetContextLink(async () => {
  try {
    const [token, language, currency] = await Promise.all([
      getToken(),
      getLanguage(),
      getCurrency(),
    ])
    return {
      token,
      headers: {
        'x-native-app-version': appVersion,
        'x-native-app-target-api-version': '1.0.0',
        'x-api-locale': getLocaleString(valueToEnum(language ?? getCurrentLocale())),
        'x-api-currency': currency ?? defaultAppCurrency,
        'x-pixel-ratio': String(pixelRatio),
        Authorization: token ? `Bearer ${token}` : '',
      },
    }
  } catch (error) {
    reportError(String(error), 'Main - reading stored items failed')
    return {}
  }
})
