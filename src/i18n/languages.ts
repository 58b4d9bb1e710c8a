import { preferredLanguages } from '#/platform/device'

/** The languages of the interface, in the order in which the device's own is looked for. */
export const availableLanguages = [
  'EN_US',
  'DE_DE',
  'IT_IT',
  'BE_BY',
  'CS_CZ',
  'ES_ES',
  'FI_FI',
  'MK_MK',
  'NO_NO',
  'PL_PL',
  'PT_PT',
  'SV_SE',
  'SL_SI',
  'RU_RU',
  'PT_BR',
] as const

export type Language = (typeof availableLanguages)[number]

const defaultAppLanguageCode: Language = 'EN_US'

export function isWrittenInCyrillic(language: Language) {
  return language === 'RU_RU' || language === 'MK_MK' || language === 'BE_BY'
}

/**
 * The language that a stored or device text means: a `Language` itself or a two-letter code. The
 * session holds both forms, so every reader passes its language through here.
 */
export function valueToEnum(text: string): Language {
  return languagesOfShortCodes.get(text) ?? enumToValue(text)
}

export function enumToValue(text: string): Language {
  return availableLanguages.find((language) => language === text) ?? defaultAppLanguageCode
}

/**
 * "de" for DE_DE. Catalogs, plural rules and dates know Norwegian as "nb", and ask for it with
 * `mapNo`; people know it as "no".
 */
export function getLanguageCodeFromLanguage(language: string, mapNo: boolean): string {
  const code = language.replace(/_.*/, '').toLowerCase()
  return mapNo && code === 'no' ? 'nb' : code
}

/** The form in which the backend reads a language: "de-DE". */
export function getLocaleString(language: Language): string {
  return `${getLanguageCodeFromLanguage(language, false)}-${language.slice(-2)}`
}

/** The code of the first language that the user prefers and the app speaks. */
export function getCurrentLocale(): string {
  const spokenCodes = availableLanguages.map((language) =>
    getLanguageCodeFromLanguage(language, true),
  )
  return (
    preferredLanguages()
      .map((tag) => getLanguageCodeFromLanguage(tag.replace('-', '_'), true))
      .find((code) => spokenCodes.includes(code)) ?? defaultAppLanguageCode
  )
}

const languagesOfShortCodes = new Map<string, Language>([
  ['de', 'DE_DE'],
  ['it', 'IT_IT'],
  ['be', 'BE_BY'],
  ['cs', 'CS_CZ'],
  ['es', 'ES_ES'],
  ['fi', 'FI_FI'],
  ['mk', 'MK_MK'],
  ['nb', 'NO_NO'],
  ['no', 'NO_NO'],
  ['pl', 'PL_PL'],
  ['pt', 'PT_PT'],
  ['sv', 'SV_SE'],
  ['sl', 'SL_SI'],
  ['ru', 'RU_RU'],
  ['br', 'PT_BR'],
])
