import {
  AsYouType,
  type CountryCode,
  getCountryCallingCode,
  isSupportedCountry,
  parseIncompletePhoneNumber,
} from 'libphonenumber-js/core'
import metadata from 'libphonenumber-js/min/metadata'

/**
 * The number that somebody has typed or pasted: "+", calling code and digits. Without a calling code
 * it is a number of the given country.
 */
export function readPhoneNumber(text: string, country?: string): string {
  const characters = parseIncompletePhoneNumber(text).replace(/^00/, '+')
  // More is to come: a first zero can begin "00" as well as a number within the country.
  if (characters === '' || characters === '0') return characters
  return read(characters, country).getNumberValue() ?? characters
}

/** The first characters stay as typed, so that they can be deleted one by one. */
export function formatPhoneNumber(number: string): string {
  return (
    (number.length > 4 && new AsYouType(undefined, metadata).input(readPhoneNumber(number))) ||
    number
  )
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

/** The same number within another country. */
export function movePhoneNumber(number: string, country: string): string {
  if (!isNumbered(country)) return number
  const fullNumber = readPhoneNumber(number, country)
  const callingCode = read(fullNumber).getCallingCode()
  const numberWithin = callingCode ? fullNumber.slice(1 + callingCode.length) : ''
  return `+${getCountryCallingCode(country, metadata)}${numberWithin}`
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
