import { type ReactElement, type ReactNode, useEffect, useRef, useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { type DiscountDealsType } from '#/display/property/deals'
import { type SearchLocation } from '#/display/searchLocation'
import { useNavigate } from '#/navigation/useNavigate'
import { leadFocusTo } from '#/platform/focus'
import { hasMaps } from '#/platform/map/MapView'
import { type useScrollPosY } from '#/ui/frames/useScrollPosY'
import { Sizes } from '#/ui/theme'
import { useAdvancedSearchFilters } from './advancedSearchFilters'
import { useStaySummary } from './card/staySummary'
import { filterProperties } from './filterProperties'
import { PropertiesList } from './list/PropertiesList'
import { type MapRequest, SearchMap } from './map/SearchMap'
import { SearchBottomActions } from './SearchBottomActions'
import { type Results, type SearchVariables } from './SearchResultsQuery'

export type ViewType = 'list' | 'map'

interface Props {
  results: Results
  /** What was asked to get them. */
  variables: SearchVariables
  location: SearchLocation
  dealType?: DiscountDealsType
  viewType: ViewType
  setViewType: (viewType: ViewType) => void
  scroll: ReturnType<typeof useScrollPosY>
  /** Stands above the list. */
  header?: ReactElement
  /** In place of the number of results; the empty text for no title. */
  customTitle?: string
}

/** One answer as a list and, from when it is first wanted, as a map. Both then keep their place. */
export function ResultsView({
  results,
  variables,
  location,
  dealType,
  viewType,
  setViewType,
  scroll,
  header,
  customTitle,
}: Props) {
  const { navigate } = useNavigate()
  const insets = useSafeAreaInsets()
  const filters = useAdvancedSearchFilters()
  const stay = useStaySummary(variables)
  const { nightsCount } = stay
  const shown = filterProperties(results, filters, nightsCount)
  const [mapRequest, setMapRequest] = useState<MapRequest>()
  const [hasMap, setHasMap] = useState(false)
  if (viewType === 'map' && !hasMap) setHasMap(true)

  const showInMap = (propertyId: string) => {
    setMapRequest({ propertyId })
    setViewType('map')
  }
  const openFilters = () =>
    navigate('SearchFilters', { properties: results, nightsCount, dealType })

  return (
    <View style={styles.view}>
      <Layer isShown={viewType === 'list'} takesFocus={hasMap}>
        <View style={[styles.actions, { bottom: insets.bottom || Sizes.gutter }]}>
          <SearchBottomActions
            viewType="list"
            onFilterPress={openFilters}
            onViewTypeButtonPress={hasMaps() ? () => setViewType('map') : undefined}
            viewTypeButtonDisabled={shown.length === 0}
          />
        </View>
        <PropertiesList
          // Other filters make another list, which begins at its top.
          key={JSON.stringify(filters)}
          results={shown}
          searchedHotelId={variables.includePropertyId ?? undefined}
          customTitle={customTitle}
          header={header}
          stay={stay}
          scroll={scroll}
          onShowInMapPress={hasMaps() ? showInMap : undefined}
        />
      </Layer>
      {hasMap && (
        <Layer isShown={viewType === 'map'} takesFocus>
          <SearchMap
            results={shown}
            filters={filters}
            location={location}
            stay={stay}
            request={mapRequest}
            actions={
              <SearchBottomActions
                viewType="map"
                onFilterPress={openFilters}
                onViewTypeButtonPress={() => setViewType('list')}
              />
            }
          />
        </Layer>
      )}
    </View>
  )
}

interface LayerProps {
  isShown: boolean
  /** The button that led here has gone with the other layer. */
  takesFocus: boolean
  children: ReactNode
}

function Layer({ isShown, takesFocus, children }: LayerProps) {
  const layer = useRef<View>(null)
  useEffect(() => {
    if (isShown && takesFocus) leadFocusTo(layer.current)
  }, [isShown, takesFocus])
  return (
    <View
      ref={layer}
      aria-hidden={!isShown}
      style={[StyleSheet.absoluteFill, !isShown && styles.hidden]}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  hidden: {
    opacity: 0,
    pointerEvents: 'none',
    // Takes it out of the keyboard's way.
    ...Platform.select<object>({ web: { visibility: 'hidden' } }),
  },
  // Drawn above the list but before it, since the Tab key would have to pass every card.
  actions: { position: 'absolute', left: 0, right: 0, zIndex: 1, pointerEvents: 'box-none' },
})
