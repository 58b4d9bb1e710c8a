import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { logHomeElementClickedEvent } from '#/reporting/analytics'
import { CustomText } from '#/ui/CustomText'
import { Bone } from '#/ui/pictures/Bone'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { BlockQueryView } from '../BlockQueryView'
import { cardGap, getCardWidth } from '../cardWidth'
import { Row } from '../Row'
import { useStartSearch } from '../useStartSearch'
import { type AccommodationTypeItem, groupByType } from './groupByType'
import { useHomeAccommodationTypesPropertiesQuery } from './HomeAccommodationTypesPropertiesQuery'
import { messages } from './messages'

const defaultItemWidth = 166
const tilesWhileLoading = 6

/** A tile for each type of accommodation; a press searches among those recommended of that type. */
export function HomeAccommodationTypesSlider() {
  const localize = useLocalize()
  const result = useHomeAccommodationTypesPropertiesQuery()
  const { width, fontScale } = useWindowDimensions()
  const getItemWidth = (count: number) =>
    getCardWidth(width, { count, defaultWidth: defaultItemWidth * Math.max(1, fontScale) })

  return (
    <BlockQueryView
      result={result}
      loading={<HomeAccommodationTypesSliderLoading itemWidth={getItemWidth(tilesWhileLoading)} />}
    >
      {({ homePageTopRecommendedAccommodationTypes: recommendations }) => {
        const tiles = groupByType(recommendations, (type) => localize(messages[type]))
        return (
          <Row style={styles.row}>
            {tiles.map((tile) => (
              <Tile key={tile.accommodationType} {...tile} width={getItemWidth(tiles.length)} />
            ))}
          </Row>
        )
      }}
    </BlockQueryView>
  )
}

function Tile({
  accommodationType,
  name,
  image,
  properties,
  width,
}: AccommodationTypeItem & { width: number }) {
  const startSearch = useStartSearch()
  const search = () => {
    logHomeElementClickedEvent('accommodation_world', false, false, null, null, accommodationType)
    const daysAhead = accommodationType === 'VILLA' ? 60 : 30
    startSearch({ itemType: 'properties', text: name, properties }, daysAhead)
  }
  return (
    <Pressable
      role="button"
      onPress={search}
      style={({ pressed }) => [styles.tile, { width }, pressed && styles.pressed]}
    >
      <CustomImage source={image} resizeMode="cover" style={styles.picture} />
      <View style={styles.label}>
        <CustomText text={name} fontType="semiBold" size="small" numberOfLines={1} />
      </View>
    </Pressable>
  )
}

function HomeAccommodationTypesSliderLoading({ itemWidth }: { itemWidth: number }) {
  return (
    <View style={[styles.row, styles.loading]}>
      {Array.from({ length: tilesWhileLoading }, (_, index) => (
        <Bone key={index} style={[styles.tile, { width: itemWidth }]} />
      ))}
    </View>
  )
}

const { gutter } = Sizes

const styles = StyleSheet.create({
  row: { paddingHorizontal: gutter, paddingVertical: gutter / 2, gap: cardGap },
  loading: { flexDirection: 'row', overflow: 'hidden' },
  tile: { height: 122, borderRadius: Sizes.blockBorderRadius, overflow: 'hidden' },
  pressed: { opacity: 0.5 },
  picture: { height: 84 },
  label: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 12,
    backgroundColor: Colors.lighterGrey,
  },
})
