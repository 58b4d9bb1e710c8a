/*
 * Turns the queried countries into the flat airport choices that the legs and pickers pass around,
 * and finds the home airport among them. Each choice carries its country's id, so it can be used
 * without its country.
 */
import { type AurelisCountry } from '../AurelisFlightInputDataQuery'

/** Where the club's jets are at home: every trip begins and ends there. */
const defaultAirportCountryCode = 'AT'
const defaultAirportCode = 'GRZ'

export interface AurelisAirportChoice {
  countryId: AurelisCountry['country']['id']
  airportId: AurelisCountry['airports'][number]['id']
  name: string
  iataCode: string
}

export interface CountryAirports {
  country: AurelisCountry['country']
  airports: AurelisAirportChoice[]
}

export function prepareAirports(countries: readonly AurelisCountry[]): CountryAirports[] {
  // "Nice Airport" becomes "Nice".
  return countries.map(({ country, airports }) => ({
    country,
    airports: airports.map(({ id, name, iataCode }) => ({
      countryId: country.id,
      airportId: id,
      name: name.replace(/ ?Airport/, '').trim(),
      iataCode,
    })),
  }))
}

export function findHomeAirport(list: CountryAirports[]) {
  // Countries without a matching airport add nothing; the last match wins, and no match gives
  // undefined.
  return list
    .filter(({ country }) => country.iso2 === defaultAirportCountryCode)
    .flatMap(
      ({ airports }) => airports.find(({ iataCode }) => iataCode === defaultAirportCode) ?? [],
    )
    .at(-1)
}
