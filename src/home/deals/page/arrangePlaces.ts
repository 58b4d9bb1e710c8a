/*
 * Decides the order and grouping of places for the deal sliders, apart from any drawing. Countries
 * are sorted by name, the cities of one country are ranked and cut into columns, and a random
 * sample is taken from the cities of all countries.
 */
import { shuffle } from '#/display/shuffle'
import { sortByText } from '#/ui/sortByText'
import type { CityDeal, CountryDeal } from './DealsSearchCountryDealsQuery'

/**
 * Also used by `DealCountriesSlider` to compute the delay of each city, so the two stay in step.
 */
export const citiesColumnSize = 3
const topCitiesCount = 10

/** Countries without a name come first. */
export function sortCountries(countries: readonly CountryDeal[]): CountryDeal[] {
  return sortByText(countries, ({ country }) => country.name ?? '')
}

/** The cities with the most properties come first. */
export function getCityColumns(cities: readonly CityDeal[]): CityDeal[][] {
  // The sort by name must come first: `sort` is stable, so cities with equally many properties
  // stay in that order.
  const sorted = sortByText(cities, ({ name }) => name).sort(
    (one, other) => other.propertiesCount - one.propertiesCount,
  )
  // The last column takes the rest: 7 cities give 3 columns, with the slices 0–3, 3–6 and 6–9, the
  // last holding one city. No cities give no columns.
  return Array.from({ length: Math.ceil(sorted.length / citiesColumnSize) }, (_, column) =>
    sorted.slice(column * citiesColumnSize, (column + 1) * citiesColumnSize),
  )
}

export function drawTopCities(countries: readonly CountryDeal[]): CityDeal[] {
  // Shuffles before cutting, so each country's cities have a chance. With fewer than ten cities
  // all are returned.
  return shuffle(countries.flatMap(({ cities }) => cities)).slice(0, topCitiesCount)
}
