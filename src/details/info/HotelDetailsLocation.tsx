import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { config } from '#/config'
import { HotelMarker } from '#/display/map/HotelMarker'
import { type Coordinate } from '#/platform/map/mapTypes'
import { MapView } from '#/platform/map/MapView'
import { Sizes } from '#/ui/theme'

interface Props {
  name: string
  location: Coordinate
  isAurelis: boolean
}

/** A small map. One finger scrolls the page over it; two move the map. */
export function HotelDetailsLocation({ name, location, isAurelis }: Props) {
  const { width, height } = useWindowDimensions()
  const [isPanningAllowed, setIsPanningAllowed] = useState(false)
  if (config.ENV === 'test') return null

  const coordinate = { latitude: location.latitude, longitude: location.longitude }
  return (
    <View
      onTouchStart={({ nativeEvent }) => setIsPanningAllowed(nativeEvent.touches.length === 2)}
      style={styles.frame}
    >
      <MapView
        testID="HotelDetailsLocation.map"
        label={name}
        initialRegion={{ ...coordinate, latitudeDelta: 0.05, longitudeDelta: 0.05 }}
        scrollEnabled={isPanningAllowed}
        style={{ height: Math.min(width * 0.7, height * 0.5) }}
      >
        <HotelMarker coordinate={coordinate} active={isAurelis} />
      </MapView>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {
    marginHorizontal: Sizes.gutter,
    borderRadius: Sizes.blockBorderRadius,
    overflow: 'hidden',
  },
})
