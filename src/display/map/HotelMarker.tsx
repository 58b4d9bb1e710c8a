import { useEffect, useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { type Coordinate } from '#/platform/map/mapTypes'
import { MapMarker } from '#/platform/map/MapView'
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
  const isRedrawn = useRedrawing(active)

  return (
    <MapMarker
      coordinate={coordinate}
      label={name && (price ? `${name}, ${price.priceDisplay}` : name)}
      zIndex={active ? 1100 : 0}
      onPress={onPress}
      pin={price ? undefined : { ...pinSize, picture: active ? pins.active : pins.inactive }}
      tracksViewChanges={isRedrawn}
    >
      {price && (
        <View style={[styles.bubble, active && styles.activeBubble]}>
          <HotelStars stars={stars} compactView />
          <Price priceDisplay={price.priceDisplay} textSize="smaller" />
        </View>
      )}
    </MapMarker>
  )
}

/** Redrawing is costly for a phone's map. It lasts until half a second after the look has changed. */
function useRedrawing(look: boolean) {
  const [restingLook, setRestingLook] = useState<boolean>()
  if (restingLook !== undefined && restingLook !== look) setRestingLook(undefined)
  useEffect(() => {
    // A browser shows the marker's view itself.
    if (Platform.OS === 'web') return
    const timer = setTimeout(() => setRestingLook(look), 500)
    return () => clearTimeout(timer)
  }, [look])
  return restingLook === undefined
}

const pins: Record<'active' | 'inactive', number> = {
  active: require('../../../assets/images/map/pin_active.webp'),
  inactive: require('../../../assets/images/map/pin_inactive.webp'),
}

const pinSize = { width: 32, height: 40 }

const styles = StyleSheet.create({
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
