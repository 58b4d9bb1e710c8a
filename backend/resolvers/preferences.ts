/*
 * Lists the languages to choose from and names a currency in the language of the request.
 */
import { type Request } from '../request'
import { type Currency } from '../world/prices'

/**
 * Each name is in its own language, so one list, built on loading, serves all requests. The tag
 * de-DE gives the locale DE_DE.
 */
export const availableLocales = Object.entries({
  'be-BY': 'Беларуская',
  'cs-CZ': 'Čeština',
  'de-DE': 'Deutsch',
  'en-US': 'English',
  'es-ES': 'Español',
  'fi-FI': 'Suomi',
  'it-IT': 'Italiano',
  'mk-MK': 'Македонски',
  'no-NO': 'Norsk',
  'pl-PL': 'Polski',
  'pt-BR': 'Português (Brasil)',
  'pt-PT': 'Português (Portugal)',
  'ru-RU': 'Русский',
  'sl-SI': 'Slovenščina',
  'sv-SE': 'Svenska',
}).map(([languageTag, name]) => ({
  name,
  languageTag,
  locale: languageTag.replace('-', '_').toUpperCase(),
}))

export function currencyAnswer(currency: Currency, { language }: Request) {
  return {
    code: currency,
    currency,
    displayName: () => new Intl.DisplayNames(language, { type: 'currency' }).of(currency),
    // Formats a 1 only to pick out the part with the sign. For a currency without one, that part
    // is its code, such as CHF.
    currencySign: () =>
      new Intl.NumberFormat(language, { style: 'currency', currency })
        .formatToParts(1)
        .find(({ type }) => type === 'currency')?.value,
  }
}
