import { type Coordinate } from '#/platform/map/mapTypes'

/** Of the searched place's pin, which stands on its tip. */
export const pinSize = { width: 32, height: 40 }

/** Half of a cluster's circle with three digits. */
const reach = { x: 19, y: 16 }

/**
 * Where to draw a cluster so that the pin does not hide its count. Hotels crowd around the searched
 * place, and a cluster stands for an area: it can step aside, by the shortest way.
 */
export function getClearOfPin(cluster: Coordinate, place: Coordinate, zoom: number): Coordinate {
  const { longitudePerPoint, latitudePerPoint } = getScale(place, zoom)
  // In points from the middle of the pin, to the east and to the north.
  const x = (cluster.longitude - place.longitude) / longitudePerPoint
  const y = (cluster.latitude - place.latitude) / latitudePerPoint - pinSize.height / 2
  const wayX = pinSize.width / 2 + reach.x - Math.abs(x)
  const wayY = pinSize.height / 2 + reach.y - Math.abs(y)

  if (wayX <= 0 || wayY <= 0) return cluster
  return wayX < wayY
    ? { ...cluster, longitude: cluster.longitude + (x < 0 ? -wayX : wayX) * longitudePerPoint }
    : { ...cluster, latitude: cluster.latitude + (y < 0 ? -wayY : wayY) * latitudePerPoint }
}

/** How many degrees a point of the screen covers there. */
export function getScale({ latitude }: Coordinate, zoom: number) {
  const longitudePerPoint = 360 / (256 * 2 ** zoom)
  return {
    longitudePerPoint,
    latitudePerPoint: longitudePerPoint * Math.cos((latitude * Math.PI) / 180),
  }
}
