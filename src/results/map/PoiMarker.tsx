import { type Coordinate } from '#/platform/map/mapTypes'
import { MapMarker } from '#/platform/map/MapView'
import { pinSize } from './clearOfPin'

interface Props {
  coordinate: Coordinate
  name: string
  onPress: () => void
}

/** The place that was searched. It never goes into a cluster. */
export function PoiMarker({ coordinate, name, onPress }: Props) {
  return (
    <MapMarker
      coordinate={coordinate}
      label={name}
      zIndex={1000}
      onPress={onPress}
      pin={{ ...pinSize, picture: require('../../../assets/images/map/qz-icon-pinmap.webp') }}
    />
  )
}
