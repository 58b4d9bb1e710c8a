/*
 * Checks the order of countries, the split of cities into columns and the size of the random draw.
 * Two small builders make the data, so that each case can be written as a few names.
 */
import { drawTopCities, getCityColumns, sortCountries } from './arrangePlaces'

const city = (name: string, propertiesCount = 1) => ({
  ids: [1],
  name,
  propertiesCount,
  imageLink: '',
})
/**
 * Each character of `cities` becomes a city of that name: 'AB' gives two cities, the default none.
 */
const country = (name: string | null, cities = '') => ({
  country: { id: 1, name, imageLink: null },
  cities: [...cities].map((name) => city(name)),
})

test('countries go by character codes, those without a name first', () => {
  const sorted = sortCountries(
    ['Österreich', 'eSwatini', null, 'Zypern'].map((name) => country(name)),
  )
  // A missing name counts as an empty text and so leads. Then the codes decide: Z is 90, e is 101
  // and Ö is 214, so capitals precede small letters and Ö comes last.
  expect(sorted.map(({ country }) => country.name)).toEqual([
    null,
    'Zypern',
    'eSwatini',
    'Österreich',
  ])
})

test('cities stand in columns of three, by their properties and then by name', () => {
  // Z wins by its 2 properties although its name is last; the others tie at 1 and fall back to
  // their names. Seven cities make columns of 3, 3 and 1.
  const columns = getCityColumns([...country('', 'FEDCBA').cities, city('Z', 2)])
  expect(columns.map((column) => column.map(({ name }) => name).join(''))).toEqual([
    'ZAB',
    'CDE',
    'F',
  ])
})

// Three cities are fewer than the limit, so all are returned; of twelve, ten remain.
test.each([
  ['AB', 'C', 3],
  ['ABCDEF', 'GHIJKL', 10],
])('the top cities of %s and %s are %i different ones', (one, other, count) => {
  // The draw is random, so only the number is checked. The set compares objects by identity, and a
  // city drawn twice would make it smaller.
  expect(new Set(drawTopCities([country('', one), country('', other)])).size).toBe(count)
})
