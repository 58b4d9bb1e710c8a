import { useRef, useState } from 'react'
import { FlatList, type GestureResponderEvent, StyleSheet } from 'react-native'
import { Sizes } from '#/ui/theme'
import { useMouseDrag } from '#/ui/rows/useMouseDrag'
import { defaultPrice } from '../price/defaultPrice'
import type { Price } from '../priceFields'
import { shuffle } from '../shuffle'
import { PropertyThumbnail, thumbnailCellWidth, type ThumbnailProperty } from './PropertyThumbnail'

interface SliderItem<Property> {
  property: Property
  price?: Price | null
}

interface Props<Property> {
  properties: readonly SliderItem<Property>[]
  navigateToHotelDetails: (property: Property, event: GestureResponderEvent) => void
  /** The cards show neither a price nor its cashback. */
  hidePrices?: boolean
}

/**
 * A row of properties in a random order, so that none is always the first. Cards must not change places
 * under the finger when the list is loaded again: those that are still in it stay where they are.
 */
export function PropertiesSlider<Property extends ThumbnailProperty>({
  properties,
  navigateToHotelDetails,
  hidePrices = false,
}: Props<Property>) {
  const [shown, setShown] = useState(() => ({ properties, items: shuffle(properties) }))
  if (shown.properties !== properties) {
    setShown({ properties, items: inFormerOrder(shown.items, properties) })
  }
  // Only the cards nearby are drawn. The row stays as high as the highest so far, lest the page jump.
  const [height, setHeight] = useState(0)
  const list = useRef<FlatList>(null)
  useMouseDrag(list)
  return (
    <FlatList
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      data={shown.items}
      // Two at a time: more would hold up a frame on a slow phone.
      maxToRenderPerBatch={2}
      initialNumToRender={5}
      windowSize={11}
      // A property can stand in the row twice.
      keyExtractor={({ property }, index) => `${property.id} ${index}`}
      getItemLayout={(_, index) => ({
        length: thumbnailCellWidth,
        offset: ends + index * thumbnailCellWidth,
        index,
      })}
      renderItem={({ item: { property, price }, index }) => (
        <PropertyThumbnail
          property={property}
          navigateToHotelDetails={navigateToHotelDetails}
          price={price ?? defaultPrice}
          hidePrice={hidePrices}
          hideCashbackInfo={hidePrices}
          testID={hidePrices ? undefined : `PropertyThumbnailItem.${index}`}
        />
      )}
      onContentSizeChange={(_, newHeight) => setHeight((height) => Math.max(height, newHeight))}
      style={styles.list}
      contentContainerStyle={[styles.content, { minHeight: height }]}
    />
  )
}

function inFormerOrder<Item extends SliderItem<ThumbnailProperty>>(
  former: readonly Item[],
  items: readonly Item[],
) {
  const left = new Set(items)
  const kept = former.flatMap(({ property }) => {
    const item = [...left].find((each) => each.property.id === property.id)
    return item && left.delete(item) ? [item] : []
  })
  return [...kept, ...shuffle([...left])]
}

const ends = Sizes.gutter / 2
/** The list clips what the deal badges and the shadows need above and below the cells. */
const overhang = 6

const styles = StyleSheet.create({
  list: { flexGrow: 0, marginVertical: -overhang },
  content: { paddingHorizontal: ends, paddingVertical: overhang },
})
