/*
 * Finds the hotels that a search destination describes. Each filter present is turned into one or
 * more tests, and a hotel must pass them all, so filters narrow one another. Lists, outlines and
 * deals are prepared once before the hotels are walked through, which also means that bad input is
 * refused even if no hotel would match. A centre and a distance are provided as well, for ranking
 * by nearness.
 */
import { refusal } from '../../refusal'
import { deals, dealsOf } from '../../world/hotels/deals'
import { type Hotel, hotels, hotelsIn } from '../../world/hotels/hotels'
import { recommendedHotels } from '../../world/hotels/recommendations'
import { kilometresPerDegree } from '../../world/places/degrees'
import { liesIn, type Region } from '../../world/places/regions'

interface Corner {
  lat: number
  lng: number
}

interface Point {
  latitude: number
  longitude: number
}

/**
 * All fields are optional, and those given are combined with "and".
 */
export interface Destination {
  cityIds?: unknown[]
  includePropertyId?: string
  advancedFilter?: { propertyIds: string[] }
  geo?: { lat: number; long: number; distance: number }
  viewport?: { northeast: Corner; southwest: Corner }
  countryCode?: string
  multiPolygon?: string
  dealId?: unknown
}

/**
 * Neighbours only; the hotel itself comes on top, which makes 41 at most.
 */
const mostAroundHotel = 40

/** The hotels that meet all that is asked. Without a destination they are the recommended ones. */
export function hotelsOf(destination: Destination): readonly Hotel[] {
  const tests = testsOf(destination)
  // Needed because `every` is true for an empty list, which would let all hotels through.
  if (tests.length === 0) return recommendedHotels()
  return hotels().filter((hotel) => tests.every((passes) => passes(hotel)))
}

/** Where nearness counts more than anything else. */
export function centreOf({ includePropertyId, geo }: Destination): Point | undefined {
  // `geo` wins where both are given. An unknown property id leaves no centre.
  if (geo) return { latitude: geo.lat, longitude: geo.long }
  return includePropertyId ? hotels().find(({ id }) => id === includePropertyId) : undefined
}

export function kilometresBetween(one: Point, other: Point) {
  // A degree of longitude shrinks towards the poles: at latitude 60 the cosine is 0.5, so one
  // degree east counts as half a degree. This treats the surface as flat, which suits short
  // distances.
  const east = (one.longitude - other.longitude) * Math.cos((one.latitude * Math.PI) / 180)
  return Math.hypot(one.latitude - other.latitude, east) * kilometresPerDegree
}

function testsOf(destination: Destination) {
  const { cityIds, includePropertyId, geo, viewport, countryCode, multiPolygon, dealId } =
    destination
  const tests: ((hotel: Hotel) => boolean)[] = []
  const propertyIds = destination.advancedFilter?.propertyIds ?? []

  // An empty `cityIds` still adds a test, one that no hotel passes, while an empty `propertyIds`
  // adds none.
  if (cityIds) tests.push(({ city }) => cityIds.includes(city.id))
  if (propertyIds.length > 0) tests.push(({ id }) => propertyIds.includes(id))
  if (countryCode) tests.push(({ city }) => city.land.iso2 === countryCode)
  if (includePropertyId) {
    const around = hotelsAround(includePropertyId)
    // Compares objects, not ids, so `hotels` and `hotelsIn` have to hand out the same hotel
    // objects.
    tests.push((hotel) => around.includes(hotel))
  }
  if (geo) {
    const centre = { latitude: geo.lat, longitude: geo.long }
    tests.push((hotel) => kilometresBetween(centre, hotel) <= geo.distance)
  }
  if (viewport) {
    const { northeast, southwest } = viewport
    // The borders belong to the viewport.
    tests.push(({ latitude }) => latitude >= southwest.lat && latitude <= northeast.lat)
    tests.push(({ longitude }) => longitude >= southwest.lng && longitude <= northeast.lng)
  }
  if (multiPolygon) {
    const outlines = readOutlines(multiPolygon)
    // Lying in one of the outlines is enough.
    tests.push((hotel) => outlines.some((outline) => liesIn({ outline }, hotel)))
  }
  // Checked against undefined, so null or 0 is looked up too and refused if no deal has that id.
  // The match is strict: the text "71" does not find deal 71.
  if (dealId !== undefined) {
    const wanted = deals.find(({ id }) => id === dealId)
    if (!wanted) throw refusal('BAD_USER_INPUT', `There is no deal ${JSON.stringify(dealId)}.`)
    tests.push((hotel) => dealsOf(hotel).some(({ deal }) => deal === wanted))
  }
  return tests
}

function hotelsAround(propertyId: string) {
  const hotel = hotels().find(({ id }) => id === propertyId)
  // An unknown hotel has no surroundings, so the search finds nothing.
  if (!hotel) return []
  // Sorts a copy, because `sort` would reorder the list that `hotelsIn` returned. The hotel is at
  // distance 0 from itself and so comes first.
  return [...hotelsIn(hotel.city)]
    .sort((one, other) => kilometresBetween(hotel, one) - kilometresBetween(hotel, other))
    .slice(0, 1 + mostAroundHotel)
}

function readOutlines(multiPolygon: string) {
  // Takes what stands between innermost brackets: `MULTIPOLYGON(((9 47, 10 47, 9 48, 9 47)))` has
  // one ring of four corners, the first being [9, 47]. A text with another start or without a ring
  // is refused.
  const rings = multiPolygon.startsWith('MULTIPOLYGON') && multiPolygon.match(/(?<=\()[^()]+/g)
  if (!rings) throw refusal('BAD_USER_INPUT', 'multiPolygon must be well-known text.')
  return rings.map(
    (ring) =>
      ring.split(',').map((corner) => corner.trim().split(' ').map(Number)) as Region['outline'],
  )
}
