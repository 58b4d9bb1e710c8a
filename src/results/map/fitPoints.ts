import { type Coordinate } from '#/platform/map/mapTypes'
import { Sizes } from '#/ui/theme'

const { gutter } = Sizes

/** The buttons and a card lie over the lower part of the map. A phone on its side must keep some map. */
export function getEdgePadding(windowHeight: number) {
  const bottom = Math.min(gutter * 16, Math.round(windowHeight * 0.45))
  return { top: gutter * 2, right: gutter * 4, bottom, left: gutter * 4 }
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
