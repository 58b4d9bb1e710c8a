import { cities, type City, findCity } from './cities'
import { namesOf } from './cityNames'
import { kilometresPerDegree, toFiveDigits } from './degrees'
import { liesIn, multiPolygonOf, type Region, regions } from './regions'
import { airports, districts, landmarks, type Spot, streets, trainStations } from './spots'

/** What a map knows by name, beside our own cities and hotels. */
export interface Place {
  id: string
  type: string
  /** The first is shown. A country has none: it is named in the language of who asks. */
  names: string[]
  iso2?: string
  /** The city that it belongs to. */
  city?: City
  /** The cities whose hotels are in or near it. */
  cities: readonly City[]
  multiPolygon?: string
  extent?: Extent
}

interface Point {
  lat: number
  lng: number
}

export type Extent =
  { coordinates: Point } | { northeast: Point; southwest: Point } | { countryCode: string }

const countryCodes = [...new Set(cities.map(({ land }) => land.iso2))]

/** Of two places that match a text equally well, the earlier one is more likely meant. */
export const places: readonly Place[] = [
  ...countryCodes.map(country),
  ...regions.map(region),
  ...cities.map(centre),
  ...airports.map(airport),
  ...trainStations.map((each) => spot('GOOGLE_TRAIN_STATION', each)),
  ...landmarks.map((each) => spot('GOOGLE_LANDMARK', each)),
  ...districts.map((each) => spot('GOOGLE_CITY', each, 1)),
  ...streets.map((each) => spot('GOOGLE_STREET', each, 0.5)),
  // Shows what happens when the map knows a name but not where it is.
  { type: 'GOOGLE_LANDMARK', names: ['Atlantis'], cities: [] },
].map((place, index) => ({ ...place, id: `place-${4001 + index}` }))

type PlaceFacts = Omit<Place, 'id'>

function country(iso2: string): PlaceFacts {
  return {
    type: 'GOOGLE_COUNTRY',
    names: [],
    iso2,
    cities: cities.filter(({ land }) => land.iso2 === iso2),
    extent: { countryCode: iso2 },
  }
}

function region(region: Region): PlaceFacts {
  const lngs = region.outline.map(([longitude]) => longitude)
  const lats = region.outline.map(([, latitude]) => latitude)
  return {
    type: 'REGION',
    names: region.names,
    iso2: region.iso2,
    cities: cities.filter((city) => liesIn(region, city)),
    multiPolygon: multiPolygonOf(region),
    extent: {
      northeast: { lat: Math.max(...lats), lng: Math.max(...lngs) },
      southwest: { lat: Math.min(...lats), lng: Math.min(...lngs) },
    },
  }
}

function centre(city: City): PlaceFacts {
  return {
    ...spot('GOOGLE_CITY', [city.name, city.name, city.latitude, city.longitude], 1.5),
    names: namesOf(city).map((name) => `${name} City Centre`),
  }
}

function airport([city, name, ...rest]: Spot): PlaceFacts {
  return spot('GOOGLE_AIRPORT', [city, `${name} (${findCity(city).airport})`, ...rest])
}

/** With a reach in kilometres it is an area, without one a point. */
function spot(type: string, [cityName, name, lat, lng, also]: Spot, reach?: number): PlaceFacts {
  const city = findCity(cityName)
  return {
    type,
    names: also ? [name, also] : [name],
    iso2: city.land.iso2,
    city,
    cities: [city],
    extent: reach ? areaAround({ lat, lng }, reach) : { coordinates: { lat, lng } },
  }
}

function areaAround({ lat, lng }: Point, kilometres: number): Extent {
  const north = kilometres / kilometresPerDegree
  const east = north / Math.cos((lat * Math.PI) / 180)
  return {
    northeast: { lat: toFiveDigits(lat + north), lng: toFiveDigits(lng + east) },
    southwest: { lat: toFiveDigits(lat - north), lng: toFiveDigits(lng - east) },
  }
}
