import { type Coordinate } from '#/platform/map/mapTypes'
import { Sizes } from '#/ui/theme'

const { gutter } = Sizes

/** The buttons and a card lie over the lower part of the map. */
export const edgePadding = {
  top: gutter * 2,
  right: gutter * 4,
  bottom: gutter * 16,
  left: gutter * 4,
}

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
