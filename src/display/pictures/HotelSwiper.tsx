import { StyleSheet, View } from 'react-native'
import { ImagePlaceholder, type PlaceholderImageType } from '#/ui/pictures/ImagePlaceholder'
import { Sizes } from '#/ui/theme'
import { ImagesSwiper } from './ImagesSwiper'

interface Props {
  photos: readonly string[]
  /** Without it, the swiper is as wide as its place. */
  width?: number
  height?: number
  placeholderImageType?: PlaceholderImageType
  /** Says what the photos show, such as the hotel's name. */
  alt?: string
}

/** The photos of a hotel or a room. Without any, a drawing takes exactly their place. */
export function HotelSwiper({
  photos,
  width,
  height = 200,
  placeholderImageType = 'Hotel',
  alt,
}: Props) {
  const placeholder = (
    <View testID="HotelSwiper.placeholder" style={styles.frame}>
      <ImagePlaceholder
        width="100%"
        height={height - 2 * Sizes.gutter}
        imageType={placeholderImageType}
      />
    </View>
  )
  if (photos.length === 0) return placeholder
  return (
    <ImagesSwiper
      // Other photos begin with their first one, whatever became of the former ones.
      key={photos[0]}
      images={photos}
      width={width}
      height={height}
      placeholder={placeholder}
      fullWidth={false}
      alt={alt}
    />
  )
}

const styles = StyleSheet.create({
  frame: { margin: Sizes.gutter, borderRadius: Sizes.blockBorderRadius, overflow: 'hidden' },
})
