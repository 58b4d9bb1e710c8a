import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { ImagePlaceholder, type PlaceholderImageType } from '#/ui/pictures/ImagePlaceholder'
import { Sizes } from '#/ui/theme'
import { ImagesSwiper } from './ImagesSwiper'

interface Props {
  photos: readonly string[]
  height?: number
  placeholderImageType?: PlaceholderImageType
  /** Says what the photos show, such as the hotel's name. */
  alt?: string
  /** Called when the first photo cannot be loaded, and when there is none. */
  onFirstImageUnavailable?: () => void
}

/** The photos of a hotel or a room. Without any, a drawing takes exactly their place. */
export function HotelSwiper({
  photos,
  height = 200,
  placeholderImageType = 'Hotel',
  alt,
  onFirstImageUnavailable,
}: Props) {
  const isEmpty = photos.length === 0
  const reportIfEmpty = useEffectEvent(() => isEmpty && onFirstImageUnavailable?.())
  useEffect(() => void reportIfEmpty(), [])

  const placeholder = (
    <View testID="HotelSwiper.placeholder" style={styles.frame}>
      <ImagePlaceholder
        width="100%"
        height={height - 2 * Sizes.gutter}
        imageType={placeholderImageType}
      />
    </View>
  )
  if (isEmpty) return placeholder
  return (
    <ImagesSwiper
      // Other photos begin with their first one, whatever became of the former ones.
      key={photos[0]}
      images={photos}
      height={height}
      placeholder={placeholder}
      fullWidth={false}
      alt={alt}
      onFirstImageUnavailable={onFirstImageUnavailable}
    />
  )
}

const styles = StyleSheet.create({
  frame: { margin: Sizes.gutter, borderRadius: Sizes.blockBorderRadius, overflow: 'hidden' },
})
