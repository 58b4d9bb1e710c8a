import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { HotelMarker } from '#/display/map/HotelMarker'
import { getRateWithCheapestPrice } from '#/display/property/rates'
import { type SearchLocation } from '#/display/searchLocation'
import { useLocalize } from '#/i18n/localization'
import { groundColor, type MapHandle, type Sight } from '#/platform/map/mapTypes'
import { MapView } from '#/platform/map/MapView'
import { animateLayout } from '#/ui/animateLayout'
import { CustomText } from '#/ui/CustomText'
import { LoadingIndicator } from '#/ui/LoadingIndicator'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { SearchResultCard } from '../card/SearchResultCard'
import { type StaySummary } from '../card/staySummary'
import { type ResultFilters } from '../filterProperties'
import { messages } from '../messages'
import { type Results } from '../SearchResultsQuery'
import { getCentreClearOfCard } from './clearOfCard'
import { getClearOfPin } from './clearOfPin'
import { ClusterMarker } from './ClusterMarker'
import { type Cluster, createClusters, type Single } from './clusters'
import { getPointsOfAll, getPointsOfOne } from './fitPoints'
import { getEdgePadding, getSideWidth } from './mapLayout'
import { PoiMarker } from './PoiMarker'
import { SwipeAway } from './SwipeAway'

/** Each new one makes the map go to that hotel and select it. */
export interface MapRequest {
  propertyId: string
}

interface Props {
  results: Results
  /** Through which they have passed. Other ones make the map begin anew. */
  filters: ResultFilters
  location: SearchLocation
  stay: StaySummary
  request?: MapRequest
  /** The buttons at the bottom. */
  actions: ReactNode
}

type Selection = { propertyId: string } | 'place' | undefined

export function SearchMap({ results, filters, location, stay, request, actions }: Props) {
  const localize = useLocalize()
  const insets = useSafeAreaInsets()
  const windowSize = useWindowDimensions()
  const sideWidth = getSideWidth(windowSize)
  const map = useRef<MapHandle>(null)
  const [isReady, setIsReady] = useState(false)
  const [sight, setSight] = useState<Sight>()
  const [chosen, setSelection] = useSelection(filters, request)

  const clusters = createClusters(results)
  const selected = clusters.singles.find(
    ({ result }) => typeof chosen === 'object' && result.property.id === chosen.propertyId,
  )
  // The hotel may have left the results.
  const selection = selected || chosen === 'place' ? chosen : undefined
  const place = location.poi && { latitude: location.poi.lat, longitude: location.poi.lng }
  const placeName =
    location.itemType === 'city'
      ? localize(messages.centerOfLocation, { location: location.text })
      : location.text
  const centre = place ?? clusters.singles[0]?.coordinate

  const hasBeenFitted = useRef(false)
  const fit = useEffectEvent(() => {
    const hotels = clusters.singles.map(({ coordinate }) => coordinate)
    const points = selected ? getPointsOfOne(selected.coordinate) : getPointsOfAll(hotels, place)
    const edgePadding = getEdgePadding(windowSize, selected !== undefined)
    map.current?.fitToCoordinates(points, { edgePadding, animated: hasBeenFitted.current })
    hasBeenFitted.current = true
  })
  useEffect(() => {
    if (isReady) fit()
  }, [isReady, filters, request])
  if (isReady && !centre) setIsReady(false)

  const bottom = useRef<View>(null)
  const moveClearOfCard = useEffectEvent((height: number) => {
    const chosen = selected?.coordinate ?? place
    if (!chosen || !sight) return
    const covered = sideWidth ? { left: sideWidth, bottom: 0 } : { left: 0, bottom: height }
    const clearCentre = getCentreClearOfCard(chosen, sight, covered)
    if (clearCentre) map.current?.zoomTo(clearCentre, sight.zoom)
  })
  useEffect(() => {
    // A request is fitted as it is.
    if (!selection || selection === request) return
    bottom.current?.measure((_x, _y, _width, height) => moveClearOfCard(height))
  }, [selection, request])

  const select = (next: Selection) => {
    // The card slides in and out; one takes the place of another at once.
    if (!selection !== !next) animateLayout()
    setSelection(next)
  }

  const showSingle = (single: Single) => {
    const { property, cheapestRates } = single.result
    const rate = getRateWithCheapestPrice(cheapestRates)
    return (
      <HotelMarker
        key={property.id}
        coordinate={single.coordinate}
        name={property.name}
        active={single === selected}
        price={rate?.dealPricePerStay ?? rate?.pricePerStay}
        stars={property.stars}
        onPress={() => select({ propertyId: property.id })}
      />
    )
  }

  const showCluster = (cluster: Cluster, zoom: number) => {
    const active = selected !== undefined && clusters.holds(cluster, selected)
    return (
      <ClusterMarker
        key={`${cluster.id} ${cluster.count} ${active}`}
        coordinate={place ? getClearOfPin(cluster.coordinate, place, zoom) : cluster.coordinate}
        count={cluster.count}
        active={active}
        onPress={() => map.current?.zoomTo(cluster.coordinate, clusters.getZoomInto(cluster, zoom))}
      />
    )
  }

  return (
    <View style={styles.page}>
      {centre && (
        <MapView
          ref={map}
          testID="SearchMap"
          label={localize(messages.map)}
          initialRegion={{ ...centre, latitudeDelta: 0.1, longitudeDelta: 0.1 }}
          onReady={() => setIsReady(true)}
          onSightChange={setSight}
          onPress={() => select(undefined)}
          style={StyleSheet.absoluteFill}
        >
          {sight &&
            clusters
              .getMarkersIn(sight)
              .map((marker) =>
                'result' in marker ? showSingle(marker) : showCluster(marker, sight.zoom),
              )}
          {place && (
            <PoiMarker coordinate={place} name={placeName} onPress={() => select('place')} />
          )}
        </MapView>
      )}
      {centre && !isReady && (
        <View style={styles.cover}>
          <LoadingIndicator />
        </View>
      )}
      <View
        ref={bottom}
        style={[styles.bottom, !!sideWidth && styles.sideBySide, { paddingBottom: insets.bottom }]}
      >
        <View style={[styles.bottom, !!sideWidth && styles.rest]}>{actions}</View>
        {selection ? (
          <SwipeAway width={sideWidth} onSwipe={() => select(undefined)}>
            {selected ? (
              <SearchResultCard result={selected.result} stay={stay} compactView />
            ) : (
              <View style={styles.place}>
                <CustomText text={placeName} fontType="semiBold" align="center" />
              </View>
            )}
          </SwipeAway>
        ) : (
          insets.bottom === 0 && !sideWidth && <View style={styles.gap} />
        )}
      </View>
    </View>
  )
}

/** The list's request selects its hotel, and other filters select nothing. */
function useSelection(filters: ResultFilters, request?: MapRequest) {
  const [selection, setSelection] = useState<Selection>(request)
  const [known, setKnown] = useState({ filters, request })
  if (known.filters !== filters || known.request !== request) {
    setKnown({ filters, request })
    setSelection(known.request === request ? undefined : request)
  }
  return [selection, setSelection] as const
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', backgroundColor: groundColor },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.white },
  bottom: { pointerEvents: 'box-none' },
  sideBySide: { flexDirection: 'row-reverse', alignItems: 'flex-end' },
  rest: { flex: 1, marginBottom: Sizes.gutter },
  gap: { height: Sizes.gutter, pointerEvents: 'none' },
  place: { margin: Sizes.gutter, padding: Sizes.gutter, ...Elements.blockWithShadow },
})
