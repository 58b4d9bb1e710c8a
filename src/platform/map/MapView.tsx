import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import NativeMap, { Marker } from 'react-native-maps'
import { config } from '#/config'
import { groundColor, type MapMarkerProps, type MapViewProps, type Region } from './mapTypes'
import { PinPicture } from './PinPicture'

/** On Android a map without a key closes the app. */
export const hasMaps = () =>
  Platform.OS !== 'android' || config.GOOGLE_MAPS_API_KEY_ANDROID !== undefined

/** A flat map with the north at its top, or its plain ground where there are no maps. */
export function MapView(props: MapViewProps) {
  if (hasMaps()) return <DeviceMap {...props} />
  return <View testID={props.testID} style={[styles.ground, props.style]} />
}

function DeviceMap({
  ref,
  initialRegion,
  label,
  scrollEnabled = true,
  zoomEnabled = true,
  onReady,
  onSightChange,
  onPress,
  style,
  testID,
  children,
}: MapViewProps) {
  const map = useRef<NativeMap>(null)
  const [width, setWidth] = useState(0)
  const [hasStarted, setHasStarted] = useState(false)
  const [region, setRegion] = useState(initialRegion)
  // Android cannot fit a map that has no size yet.
  const isReady = hasStarted && width > 0

  useImperativeHandle(ref, () => ({
    fitToCoordinates(coordinates, options) {
      if (isReady) map.current?.fitToCoordinates(coordinates, options)
    },
    zoomTo(centre, zoom) {
      // The map keeps its own shape: the wider of the two spans decides.
      const longitudeDelta = (360 * width) / (256 * 2 ** zoom)
      map.current?.animateToRegion({
        ...centre,
        longitudeDelta,
        latitudeDelta: longitudeDelta / 10,
      })
    },
  }))

  const reportSight = useEffectEvent(() => onSightChange?.(sightOf(region, width)))
  useEffect(() => {
    if (isReady) reportSight()
  }, [isReady, region, width])

  const reportReady = useEffectEvent(() => onReady?.())
  useEffect(() => {
    if (isReady) reportReady()
  }, [isReady])

  return (
    <View
      testID={testID}
      style={[styles.ground, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <NativeMap
        ref={map}
        accessibilityLabel={label}
        initialRegion={initialRegion}
        scrollEnabled={scrollEnabled}
        zoomEnabled={zoomEnabled}
        rotateEnabled={false}
        pitchEnabled={false}
        toolbarEnabled={false}
        moveOnMarkerPress={false}
        userInterfaceStyle="light"
        onMapReady={() => setHasStarted(true)}
        onRegionChangeComplete={setRegion}
        onPress={({ nativeEvent }) => {
          if (nativeEvent.action !== 'marker-press') onPress?.()
        }}
        style={StyleSheet.absoluteFill}
      >
        {children}
      </NativeMap>
    </View>
  )
}

export function MapMarker({ label, pin, onPress, children, ...marker }: MapMarkerProps) {
  const isAndroid = Platform.OS === 'android'
  return (
    <Marker
      // Android lets only a new marker rise above the others.
      key={isAndroid ? marker.zIndex : undefined}
      {...marker}
      accessible={label !== undefined}
      accessibilityLabel={label}
      accessibilityRole={onPress ? 'button' : 'image'}
      onPress={() => onPress?.()}
      stopPropagation
      // The first is for Android, the second for iOS.
      anchor={{ x: 0.5, y: pin ? 1 : 0.5 }}
      centerOffset={{ x: 0, y: -(pin?.height ?? 0) / 2 }}
      // Android draws a picture only as the marker's own, iOS only inside the marker.
      image={isAndroid ? pin?.picture : undefined}
    >
      {pin ? !isAndroid && <PinPicture {...pin} /> : children}
    </Marker>
  )
}

function sightOf({ latitude, longitude, latitudeDelta, longitudeDelta }: Region, width: number) {
  // Across the date line Android counts the span backwards.
  const span = longitudeDelta < 0 ? longitudeDelta + 360 : longitudeDelta
  return {
    west: longitude - span / 2,
    south: latitude - latitudeDelta / 2,
    east: longitude + span / 2,
    north: latitude + latitudeDelta / 2,
    zoom: Math.log2((360 * width) / (256 * span)),
  }
}

const styles = StyleSheet.create({
  ground: { overflow: 'hidden', backgroundColor: groundColor },
})
