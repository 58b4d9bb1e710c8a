import type { ItemType } from '#/reporting/analytics'

export interface Coordinates {
  lat: number
  lng: number
}

/** The destination of a hotel search. Without a text no destination is chosen. */
export interface SearchLocation {
  itemType: ItemType
  text: string
  /** Second line of a suggestion. */
  subtext?: string
  /** The property of a hotel; the city of a city without `ids`. */
  id?: string
  /** All ids of a city. */
  ids: string[]
  /** The properties to search among, when the destination is a named set of them. */
  properties: string[]
  dealId?: number
  /** The type that the server gives a suggestion; "REGION" has its outline in `multiPolygon`. */
  type?: string
  multiPolygon?: string
  /** Where a place lies, how much of the map it takes, and the country that it is, as far as known. */
  poi?: Coordinates
  viewport?: { northeast: Coordinates; southwest: Coordinates }
  countryCode?: string
  placeProvider?: string
}

export function createLocation(fields: Partial<SearchLocation> = {}): SearchLocation {
  return { itemType: 'hotel', text: '', ids: [], properties: [], ...fields }
}
