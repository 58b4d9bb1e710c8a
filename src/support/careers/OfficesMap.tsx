/*
 * Draws a map with a marker for each configured office and frames them together. The locations are
 * parsed once, when the module loads, and serve both the markers and the framing. The region at
 * 0,0 only gives the map something to start with; onReady replaces it without animation, and has
 * to wait until then because the framing goes through the map's ref.
 */
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { config } from '#/config'
import { HotelMarker } from '#/display/map/HotelMarker'
import { useLocalize } from '#/i18n/localization'
import { type MapHandle } from '#/platform/map/mapTypes'
import { MapView } from '#/platform/map/MapView'
import { Sizes } from '#/ui/theme'
import { messages } from './messages'

/** A still picture of where the offices are. */
export function OfficesMap() {
  const localize = useLocalize()
  const map = useRef<MapHandle>(null)
  return (
    <MapView
      ref={map}
      label={localize(messages.offices)}
      initialRegion={{ latitude: 0, longitude: 0, latitudeDelta: 0.1, longitudeDelta: 0.1 }}
      scrollEnabled={false}
      zoomEnabled={false}
      onReady={() => map.current?.fitToCoordinates(offices, { edgePadding, animated: false })}
      style={styles.map}
    >
      {offices.map((office) => (
        <HotelMarker key={`${office.latitude},${office.longitude}`} coordinate={office} />
      ))}
    </MapView>
  )
}

/**
 * '10.5,20.25 11,21' gives two points. A missing longitude becomes 0, but a part that is no number
 * becomes NaN, since the defaults only replace undefined.
 */
const offices = config.CAREERS_OFFICE_LOCATIONS.split(' ').map((location) => {
  const [latitude = 0, longitude = 0] = location.split(',').map(Number)
  return { latitude, longitude }
})

/**
 * Keeps markers at the outermost offices away from the map's edge.
 */
const room = Sizes.gutter * 3
const edgePadding = { top: room, right: room, bottom: room, left: room }

const styles = StyleSheet.create({
  map: { height: 250, marginHorizontal: Sizes.gutter, borderRadius: Sizes.blockBorderRadius },
})
