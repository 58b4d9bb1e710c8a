import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react'
import { Pressable, View } from 'react-native'
import type { Coordinate, MapViewProps, Region } from '#/platform/map/mapTypes'

interface Props extends Pick<MapViewProps, 'initialRegion'> {
  ref: Ref<{
    fitToCoordinates: (coordinates: Coordinate[]) => void
    animateToRegion: (region: Region) => void
  }>
  onMapReady: () => void
  onRegionChangeComplete: (region: Region) => void
  children: ReactNode
}

/** Stands for the phones' map: it shows its markers, and tells where a fit has brought it. */
export default function FakeMap({ ref, onMapReady, onRegionChangeComplete, ...props }: Props) {
  useImperativeHandle(ref, () => ({
    fitToCoordinates: (coordinates) => onRegionChangeComplete(regionAround(coordinates)),
    animateToRegion: (region) =>
      onRegionChangeComplete({ ...region, latitudeDelta: region.longitudeDelta }),
  }))
  const start = useEffectEvent(onMapReady)
  useEffect(() => start(), [])
  return <View testID="FakeMap" {...props} />
}

export const Marker = Pressable

function regionAround(coordinates: Coordinate[]): Region {
  const latitudes = coordinates.map(({ latitude }) => latitude)
  const longitudes = coordinates.map(({ longitude }) => longitude)
  const middle = (values: number[]) => (Math.min(...values) + Math.max(...values)) / 2
  const span = (values: number[]) => (Math.max(...values) - Math.min(...values)) * 1.5
  return {
    latitude: middle(latitudes),
    longitude: middle(longitudes),
    latitudeDelta: span(latitudes),
    longitudeDelta: span(longitudes),
  }
}
