import { type Coordinate } from '#/platform/map/mapTypes'

/** All hotels, and the streets around the searched place or else around the first hotel. */
export function getPointsOfAll(hotels: Coordinate[], place?: Coordinate): Coordinate[] {
  const centre = place ?? hotels[0]
  return centre ? [...hotels, ...cornersAround(centre, 0.01)] : []
}

export function getPointsOfOne(hotel: Coordinate): Coordinate[] {
  return cornersAround(hotel, 0.005)
}

function cornersAround({ latitude, longitude }: Coordinate, degrees: number) {
  return [degrees, -degrees].map((offset) => ({
    latitude: latitude + offset,
    longitude: longitude + offset,
  }))
}
