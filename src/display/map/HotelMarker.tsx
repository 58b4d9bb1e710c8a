import { useEffect, useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { type Coordinate } from '#/platform/map/mapTypes'
import { MapMarker } from '#/platform/map/MapView'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { Price } from '../price/Price'
import { HotelStars } from '../property/HotelStars'

interface Props {
  coordinate: Coordinate
  /** What screen readers say: the hotel's name. */
  name?: string
  active?: boolean
  onPress?: () => void
  /** With it the marker is a bubble, without it a pin. */
  price?: { priceDisplay: string }
  stars?: number | null
}

/** A property on a `MapView`. */
export function HotelMarker({ coordinate, name, active = false, onPress, price, stars }: Props) {
  const pin = active ? pins.active : pins.inactive
  const [loadedPin, setLoadedPin] = useState<number>()
  const isComplete = price !== undefined || loadedPin === pin
  const isRedrawn = useRedrawing(isComplete ? String(active) : undefined)

  return (
    <MapMarker
      coordinate={coordinate}
      label={name && (price ? `${name}, ${price.priceDisplay}` : name)}
      zIndex={active ? 1100 : 0}
      pinHeight={price ? undefined : styles.pin.height}
      tracksViewChanges={isRedrawn}
      onPress={onPress}
    >
      {price ? (
        <View style={[styles.bubble, active && styles.activeBubble]}>
          <HotelStars stars={stars} compactView />
          <Price priceDisplay={price.priceDisplay} textSize="smaller" />
        </View>
      ) : (
        <CustomImage source={pin} style={styles.pin} onLoadEnd={() => setLoadedPin(pin)} />
      )}
    </MapMarker>
  )
}

/** Redrawing is costly for a phone's map. It lasts until half a second after the look is complete. */
function useRedrawing(completeLook: string | undefined) {
  const [restingLook, setRestingLook] = useState<string>()
  if (restingLook !== undefined && restingLook !== completeLook) setRestingLook(undefined)
  useEffect(() => {
    // A browser shows the marker's view itself.
    if (Platform.OS === 'web') return
    const timer = setTimeout(() => setRestingLook(completeLook), 500)
    return () => clearTimeout(timer)
  }, [completeLook])
  return restingLook === undefined
}

const pins: Record<'active' | 'inactive', number> = {
  active: require('../../../assets/images/map/pin_active.webp'),
  inactive: require('../../../assets/images/map/pin_inactive.webp'),
}

const styles = StyleSheet.create({
  pin: { width: 32, height: 40 },
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    // Room for the shadow, which Android would cut off.
    margin: 3,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderWidth: 2,
    borderRadius: Sizes.badgeBorderRadius,
    borderColor: Colors.lightGrey,
    backgroundColor: Colors.white,
    boxShadow: '0 1px 3px #00000040',
  },
  activeBubble: { borderColor: Colors.greenyBlue },
})
