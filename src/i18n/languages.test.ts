import { getLocales, type Locale } from 'expo-localization'
import {
  availableLanguages,
  enumToValue,
  getCurrentLocale,
  getLanguageCodeFromLanguage,
  getLocaleString,
  valueToEnum,
} from './languages'

jest.mock('expo-localization')

test.each([
  ['EN_US', 'en', 'en-US'],
  ['DE_DE', 'de', 'de-DE'],
  ['IT_IT', 'it', 'it-IT'],
  ['BE_BY', 'be', 'be-BY'],
  ['CS_CZ', 'cs', 'cs-CZ'],
  ['ES_ES', 'es', 'es-ES'],
  ['FI_FI', 'fi', 'fi-FI'],
  ['MK_MK', 'mk', 'mk-MK'],
  ['NO_NO', 'nb', 'no-NO'],
  ['PL_PL', 'pl', 'pl-PL'],
  ['PT_PT', 'pt', 'pt-PT'],
  ['SV_SE', 'sv', 'sv-SE'],
  ['SL_SI', 'sl', 'sl-SI'],
  ['RU_RU', 'ru', 'ru-RU'],
  ['PT_BR', 'pt', 'pt-BR'],
] as const)('%s has the catalog code %s and the request locale %s', (language, code, locale) => {
  expect(availableLanguages).toContain(language)
  expect(getLanguageCodeFromLanguage(language, true)).toBe(code)
  expect(getLocaleString(language)).toBe(locale)
  expect(valueToEnum(language)).toBe(language)
  expect(enumToValue(language)).toBe(language)
})

test('Norwegian is "no" where people read the code', () => {
  expect(getLanguageCodeFromLanguage('NO_NO', false)).toBe('no')
})

test.each([
  ['de', 'DE_DE'],
  ['nb', 'NO_NO'],
  ['no', 'NO_NO'],
  ['pt', 'PT_PT'],
  ['br', 'PT_BR'],
  ['en', 'EN_US'],
  ['EN', 'EN_US'],
  ['de_DE', 'EN_US'],
  ['fr', 'EN_US'],
  ['constructor', 'EN_US'],
  ['', 'EN_US'],
])('the stored language "%s" means %s', (stored, language) => {
  expect(valueToEnum(stored)).toBe(language)
})

test.each([
  [['de-AT', 'en-US'], 'de'],
  [['fr-FR', 'it-IT', 'de-DE'], 'it'],
  [['pt-BR'], 'pt'],
  [['nb-NO'], 'nb'],
  [['no-NO'], 'nb'],
  [['en-GB'], 'en'],
  [['fil-PH', 'fr-FR'], 'EN_US'],
  [[], 'EN_US'],
])('a device that prefers %j starts in "%s"', (tags, locale) => {
  jest
    .mocked(getLocales)
    .mockReturnValue(tags.map((languageTag) => ({ languageTag }) as Locale) as never)
  expect(getCurrentLocale()).toBe(locale)
})
