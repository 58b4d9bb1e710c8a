import Supercluster from 'supercluster'
import { type Coordinate, type Sight } from '#/platform/map/mapTypes'
import { type PricedGenericProperty, type Results } from '../SearchResultsQuery'

export interface Cluster {
  id: number
  coordinate: Coordinate
  count: number
}

export interface Single {
  result: PricedGenericProperty
  coordinate: Coordinate
}

/** Groups the results that would cover each other. Those without a location are left out. */
export function createClusters(results: Results) {
  const singles = results.flatMap((result) => {
    const coordinate = result.property.address.location
    return coordinate ? [{ result, coordinate }] : []
  })
  // With this extent the radius is in points: about the width of a price.
  const index = new Supercluster<Single, object>({
    extent: 256,
    radius: 64,
    maxZoom: nearestZoom - 1,
  })
  index.load(
    singles.map((single) => ({
      type: 'Feature',
      properties: single,
      geometry: {
        type: 'Point',
        coordinates: [single.coordinate.longitude, single.coordinate.latitude],
      },
    })),
  )

  return {
    singles,

    /** With a rim around the sight, so that markers do not appear before one's eyes. */
    getMarkersIn({ west, south, east, north, zoom }: Sight): (Cluster | Single)[] {
      const rim = (east - west) / 8
      return index
        .getClusters([west - rim, south - rim, east + rim, north + rim], Math.round(zoom))
        .map(({ properties, geometry }) => {
          if ('result' in properties) return properties
          const [longitude = 0, latitude = 0] = geometry.coordinates
          return {
            id: properties.cluster_id,
            count: properties.point_count,
            coordinate: { latitude, longitude },
          }
        })
    },

    holds: ({ id }: Cluster, single: Single) =>
      index.getLeaves(id, Infinity).some(({ properties }) => properties.result === single.result),

    /** Near enough for the cluster to fall apart, and a clear step from where the map is. */
    getZoomInto: ({ id }: Cluster, zoom: number) =>
      Math.min(Math.max(index.getClusterExpansionZoom(id), Math.round(zoom) + 2), nearestZoom),
  }
}

/** From here on every result has its own marker. */
const nearestZoom = 19
