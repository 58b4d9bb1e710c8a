import { type Coordinate, type Sight } from '#/platform/map/mapTypes'
import { getScale, pinSize } from './clearOfPin'

/** Points at an edge of the map that lie under a card. */
interface Covered {
  left: number
  bottom: number
}

/** Where to centre the map so that its card does not hide what was chosen, unless it is in sight. */
export function getCentreClearOfCard(
  chosen: Coordinate,
  { west, south, east, north, zoom }: Sight,
  covered: Covered,
): Coordinate | undefined {
  const { longitudePerPoint, latitudePerPoint } = getScale(chosen, zoom)
  const fromBottom = (chosen.latitude - south) / latitudePerPoint
  const fromLeft = (chosen.longitude - west) / longitudePerPoint
  const wayUp = covered.bottom && covered.bottom + pinSize.height - fromBottom
  const wayRight = covered.left && covered.left + pinSize.height - fromLeft
  if (wayUp <= 0 && wayRight <= 0) return undefined
  return {
    latitude: (south + north) / 2 - Math.max(0, wayUp) * latitudePerPoint,
    longitude: (west + east) / 2 - Math.max(0, wayRight) * longitudePerPoint,
  }
}
