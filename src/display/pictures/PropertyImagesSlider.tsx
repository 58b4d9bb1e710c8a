import { type GestureResponderEvent, Pressable } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { ImagePlaceholder, type PlaceholderImageType } from '#/ui/pictures/ImagePlaceholder'
import { ImagesSwiper } from './ImagesSwiper'
import { messages } from './messages'

interface Props {
  photos: readonly string[]
  /** Without it, the pictures are as wide as their place. */
  width?: number
  height?: number
  /** Without it, a press opens the pictures full screen. */
  onSlidePress?: (event: GestureResponderEvent) => void
  placeholderImageType?: PlaceholderImageType
  /** Says what the pictures show, such as the hotel's name. */
  alt?: string
}

/** The pictures of a hotel, room or journey, or the placeholder of their kind. */
export function PropertyImagesSlider({
  photos,
  width,
  height = 200,
  onSlidePress,
  placeholderImageType = 'Hotel',
  alt,
}: Props) {
  const localize = useLocalize()
  const picture = (
    <ImagePlaceholder width={width ?? '100%'} height={height} imageType={placeholderImageType} />
  )
  const placeholder = onSlidePress ? (
    <Pressable
      role="button"
      aria-label={alt ?? localize(messages.picture)}
      onPress={onSlidePress}
      style={({ pressed }) => pressed && { opacity: 0.8 }}
    >
      {picture}
    </Pressable>
  ) : (
    picture
  )
  if (photos.length === 0) return placeholder
  return (
    <ImagesSwiper
      images={photos}
      width={width}
      height={height}
      onSlidePress={onSlidePress}
      placeholder={placeholder}
      alt={alt}
    />
  )
}
