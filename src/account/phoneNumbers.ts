import {
  AsYouType,
  type CountryCode,
  getCountryCallingCode,
  isSupportedCountry,
  parseIncompletePhoneNumber,
} from 'libphonenumber-js/core'
import metadata from 'libphonenumber-js/min/metadata'
import { homeCountry } from '#/platform/device'

/**
 * The number that somebody has typed or pasted: "+", calling code and digits. Without a calling code
 * it is a number of the given country.
 */
export function readPhoneNumber(text: string, country?: string): string {
  const characters = charactersOf(text)
  // More is to come: a first zero can begin "00" as well as a number within the country.
  if (characters === '' || characters === '0') return characters
  const number = read(characters, country).getNumberValue() ?? characters
  return number.replace(prefixAtHome, '')
}

/** The number as it was typed, with "+" in front if it has a calling code. */
export function charactersOf(text: string): string {
  const characters = lastNumberIn(text).replace(/^00/, '+')
  const code = `+${read(characters).getCallingCode() ?? ''}`
  return characters.startsWith(`${code}00`)
    ? charactersOf(characters.slice(code.length))
    : characters
}

/** Forms begin with a calling code, and many type or paste their whole number behind it. */
function lastNumberIn(text: string) {
  const numbers = text
    .split(/(?=[+＋])/)
    .map((part) => parseIncompletePhoneNumber(part.replace('＋', '+')))
    .filter((number) => number !== '')
  return numbers.findLast((number) => number.length > '+999'.length) ?? numbers[0] ?? ''
}

/**
 * At home, Russians and Kazakhs begin with 8, Belarusians with 80 and Uruguayans with 0. Some numbers
 * there have these digits themselves: only a whole number behind them tells.
 */
const prefixAtHome = /(?<=^\+7)8(?=[3-9]\d{9}$)|(?<=^\+375)80(?=\d{9}$)|(?<=^\+598)0(?=[1-9]\d{7}$)/

/**
 * The first characters stay as typed, so that they can be deleted one by one. A number that was saved
 * in any other form is shown as it is, as it would also be sent.
 */
export function formatPhoneNumber(number: string): string {
  return /^\+\d{4,}$/.test(number) ? new AsYouType(undefined, metadata).input(number) : number
}

/**
 * The upper-case code of the country that the number belongs to. Some share a calling code: until
 * the number tells them apart, it is the one known before, or the largest.
 */
export function countryOfPhoneNumber(number: string, knownCountry?: string): string | undefined {
  const fullNumber = readPhoneNumber(number)
  if (!fullNumber.startsWith('+')) return knownCountry
  const reader = read(fullNumber)
  const sharing: string[] = metadata.country_calling_codes[reader.getCallingCode() ?? ''] ?? []
  return (
    reader.getCountry() ??
    (knownCountry && sharing.includes(knownCountry) ? knownCountry : sharing[0])
  )
}

/** For a number that was saved as it is dialled at home, if it can be one of that country. */
export function withCallingCode(number: string, country = homeCountry()): string {
  const isComplete = number.startsWith('+')
  return !isComplete && read(number, country).isValid() ? readPhoneNumber(number, country) : number
}

/**
 * The same number within another country. How it was typed counts there: the first zero that Germany
 * leaves out is a part of the number in Italy.
 */
export function movePhoneNumber(number: string, country: string, typed = number): string {
  if (!isNumbered(country)) return number
  return readPhoneNumber(`+${getCountryCallingCode(country, metadata)}${withoutCallingCode(typed)}`)
}

/** Empty as long as no more than a calling code is there. */
export function withoutCallingCode(text: string): string {
  const characters = charactersOf(text)
  if (!characters.startsWith('+')) return characters
  const callingCode = read(characters).getCallingCode()
  return callingCode ? characters.slice(1 + callingCode.length) : ''
}

function read(number: string, country?: string) {
  const reader = new AsYouType(isNumbered(country) ? country : undefined, metadata)
  reader.input(number)
  return reader
}

/** Whether there are phone numbers in the country. */
function isNumbered(country?: string): country is CountryCode {
  return isSupportedCountry(country as CountryCode, metadata)
}
