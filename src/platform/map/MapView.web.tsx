/*
 * Draws the map in a browser with Leaflet, while React keeps drawing what is in the markers.
 * `MapView` opens the map on its `div` once that is in the page, then hands it down through a
 * context, so markers are rendered only when there is a map to add them to. Each marker gives
 * Leaflet an element to place and fills it through a portal.
 */
import type * as Leaflet from 'leaflet'
import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import { createPortal } from 'react-dom'
import { StyleSheet, Text, View } from 'react-native'
import { config } from '#/config'
import { openMap, type OpenMap } from './leafletMap.web'
import { groundColor, type MapMarkerProps, type MapViewProps } from './mapTypes'
import { PinPicture } from './PinPicture'

export const hasMaps = () => true

const MapContext = createContext<OpenMap | undefined>(undefined)

export function MapView({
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
  const ground = useRef<HTMLDivElement>(null)
  const [map, setMap] = useState<OpenMap>()
  // Kept from the first render: a new `initialRegion` object would otherwise close the map and
  // open another.
  const [firstRegion] = useState(initialRegion)
  // The map gets its listeners once, when it opens. Effect events let them still call the
  // callbacks of the latest render.
  const reportSight = useEffectEvent<NonNullable<typeof onSightChange>>((sight) =>
    onSightChange?.(sight),
  )
  const reportPress = useEffectEvent(() => onPress?.())

  // Setting the first view already reports a sight, so `onSightChange` can run before `onReady`.
  useEffect(() => {
    const opened = openMap(ground.current!, firstRegion, {
      onSightChange: (sight) => reportSight(sight),
      onPress: () => reportPress(),
    })
    setMap(opened)
    return () => opened.close()
  }, [firstRegion])

  useEffect(() => map?.allow({ scrollEnabled, zoomEnabled }), [map, scrollEnabled, zoomEnabled])

  // Made anew at each render, so the handle sees the current map. Until one is open, both calls do
  // nothing.
  useImperativeHandle(ref, () => ({
    fitToCoordinates: (coordinates, options) => map?.fitToCoordinates(coordinates, options),
    zoomTo: (centre, zoom) => map?.zoomTo(centre, zoom),
  }))

  const reportReady = useEffectEvent(() => onReady?.())
  useEffect(() => {
    if (map) reportReady()
  }, [map])

  return (
    <View testID={testID} style={[styles.ground, style]}>
      <div
        ref={ground}
        role="group"
        aria-label={label}
        style={{ position: 'absolute', inset: 0 }}
      />
      {map && <MapContext value={map}>{children}</MapContext>}
      <Text style={styles.credit}>{config.MAP_TILES_CREDIT}</Text>
    </View>
  )
}

export function MapMarker({
  coordinate: { latitude, longitude },
  label,
  zIndex = 0,
  onPress,
  pin,
  children,
}: MapMarkerProps) {
  const map = use(MapContext)
  // One element for the marker's whole life: Leaflet moves it about, and the portal's content
  // outlives a change of coordinate.
  const [holder] = useState(() => document.createElement('div'))
  const marker = useRef<Leaflet.Marker>(undefined)

  useEffect(() => {
    const added = map?.addMarker(holder, { latitude, longitude })
    marker.current = added
    return () => void added?.remove()
  }, [map, holder, latitude, longitude])

  // A new coordinate makes a new marker without an offset, so this runs again then. It must stay
  // below the effect that sets `marker.current`.
  useEffect(() => {
    marker.current?.setZIndexOffset(zIndex)
  }, [zIndex, latitude, longitude])

  // The icon has no size, so the content is shifted from the coordinate itself: a pin 30 wide and
  // 40 high goes 15 left and 40 up, which puts its tip there.
  const look = { translate: `-50% ${pin ? '-100%' : '-50%'}` }
  const content = pin ? <PinPicture {...pin} /> : children
  // The map looks for the class `map-marker` to tell a press on a marker from one beside it.
  return createPortal(
    onPress ? (
      <button type="button" className="map-marker" title={label} style={look} onClick={onPress}>
        <div aria-hidden>{content}</div>
      </button>
    ) : (
      <div role="img" className="map-marker" aria-label={label} aria-hidden={!label} style={look}>
        {content}
      </div>
    ),
    holder,
  )
}

const styles = StyleSheet.create({
  ground: { overflow: 'hidden', backgroundColor: groundColor },
  credit: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingHorizontal: 6,
    fontSize: 10,
    lineHeight: 14,
    color: '#424346',
    backgroundColor: '#FFFFFFCC',
  },
})
