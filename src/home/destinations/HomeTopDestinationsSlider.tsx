/*
 * Shows often searched cities on the home page, in four columns of up to four tiles that share a
 * horizontal row. The query result goes through `BlockQueryView`, which gets bones for the time of
 * loading and a function that draws the cities. Bones and tiles use the same column width,
 * computed from the window, so the layout holds when the data arrives. A press on a tile starts a
 * hotel search for that city.
 */
import { useDeferredValue } from 'react'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Price } from '#/display/price/Price'
import { HotelStars } from '#/display/property/HotelStars'
import { CustomText } from '#/ui/CustomText'
import { Bone } from '#/ui/pictures/Bone'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { BlockQueryView } from '../BlockQueryView'
import { getCardWidth } from '../cardWidth'
import { Row } from '../Row'
import { useStartSearch } from '../useStartSearch'
import {
  type RecommendedCity,
  useHomeTopDestinationsSliderQuery,
} from './HomeTopDestinationsSliderQuery'

const defaultColumnWidth = 252
/**
 * The number of columns is fixed, so at most 4 * 4 = 16 cities are shown and further ones are
 * dropped.
 */
const columns = [0, 1, 2, 3]
const citiesPerColumn = 4

/** The cities that are searched most, in columns; a press searches the hotels of one. */
export function HomeTopDestinationsSlider() {
  // They are many and lie far down: the blocks in sight are drawn first.
  const result = useDeferredValue(useHomeTopDestinationsSliderQuery())
  // Follows the window, so the columns adapt when it is resized or turned. With a gap of 16, a
  // window of 1200 gives columns of 280, while one of 1008 keeps the default of 252;
  // `rules.test.ts` holds these cases.
  const columnWidth = getCardWidth(useWindowDimensions().width, {
    count: columns.length,
    defaultWidth: defaultColumnWidth,
    gap: gutter,
  })

  // Cities fill a column from top to bottom before the next begins: column 1 takes the indexes 4
  // to 7. With 10 cities, column 2 holds two, and column 3 is empty but still takes its width.
  return (
    <BlockQueryView
      result={result}
      loading={<HomeTopDestinationsSliderLoading columnWidth={columnWidth} />}
      noticeStyle={styles.notice}
    >
      {({ homePageTopRecommendedCities: cities }) => (
        <Row style={styles.row}>
          {columns.map((column) => (
            <View key={column} style={[styles.column, { width: columnWidth }]}>
              {cities
                .slice(column * citiesPerColumn, (column + 1) * citiesPerColumn)
                .map((city, index) => (
                  <City key={index} city={city} />
                ))}
            </View>
          ))}
        </Row>
      )}
    </BlockQueryView>
  )
}

/**
 * The search wants the id as a string, hence the conversion. The name goes along as the text of
 * the location.
 */
function City({ city: { cityId, name, image, stars, price } }: { city: RecommendedCity }) {
  const startSearch = useStartSearch()
  return (
    <Pressable
      role="button"
      onPress={() => startSearch({ itemType: 'city', id: String(cityId), text: name })}
      style={({ pressed }) => [styles.city, pressed && styles.pressed]}
    >
      <CustomImage source={image} resizeMode="cover" style={styles.picture} />
      <View style={styles.facts}>
        <CustomText text={name} size="small" numberOfLines={1} />
        <HotelStars stars={stars} />
        <Price
          priceDisplay={price.priceDisplay}
          textSize="small"
          fontType="semiBold"
          textColor={Colors.greenyBlue}
        />
      </View>
    </Pressable>
  )
}

/**
 * Has the same number of columns and rows as the loaded block. It is a plain view that can't be
 * scrolled, so it sets the row direction itself and cuts off what doesn't fit.
 */
function HomeTopDestinationsSliderLoading({ columnWidth }: { columnWidth: number }) {
  return (
    <View style={[styles.row, styles.loading]}>
      {columns.map((column) => (
        <View key={column} style={[styles.column, { width: columnWidth }]}>
          {Array.from({ length: citiesPerColumn }, (_, index) => (
            <Bone key={index} style={styles.bone} />
          ))}
        </View>
      ))}
    </View>
  )
}

const { gutter, blockBorderRadius: borderRadius } = Sizes
/**
 * Sets both the picture of a tile and the height of a bone; they have to stay equal, or the block
 * may change its height when the cities arrive.
 */
const pictureSize = 68

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: gutter,
    paddingTop: gutter / 2,
    paddingBottom: gutter * 1.5,
    gap: gutter,
  },
  column: { gap: gutter },
  city: { flexDirection: 'row', alignItems: 'center', gap: gutter, borderRadius },
  pressed: { opacity: 0.5 },
  picture: { width: pictureSize, height: pictureSize, borderRadius },
  facts: { flex: 1, gap: 4 },
  loading: { flexDirection: 'row', overflow: 'hidden' },
  bone: { height: pictureSize, borderRadius },
  notice: { marginBottom: gutter * 1.5 },
})
