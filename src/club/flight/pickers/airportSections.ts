import { type CountryAirports } from '../legs/airports'

/** The airports that have the text in their name or code, or in the name of their country. */
export function airportSections(list: CountryAirports[], searchText: string) {
  const wanted = searchText.trim().toLowerCase()
  return list
    .map(({ country, airports }) => {
      const title = country.name ?? ''
      const data = airports.filter(({ name, iataCode }) =>
        [title, name, iataCode].some((text) => text.toLowerCase().includes(wanted)),
      )
      return { key: String(country.id), title, data }
    })
    .filter(({ data }) => wanted === '' || data.length > 0)
}
