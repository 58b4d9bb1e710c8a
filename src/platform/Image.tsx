import { Image as DeviceImage } from 'expo-image'
import { type ImageRequireSource, type ImageStyle, type StyleProp } from 'react-native'

export interface ImageProps {
  /** The address of a picture on the web, or a picture of the app: `require('…/name.webp')`. */
  source: string | ImageRequireSource
  /** Empty for decoration. */
  accessibilityLabel: string
  accessible?: boolean
  /** "cover", unless it is given. */
  contentFit?: 'cover' | 'contain' | 'fill'
  contentPosition?: 'center' | 'left'
  /** Draws a picture of the app in this one colour. A browser then tells nothing of its loading. */
  tintColor?: string
  /** Unless it is "eager", a browser fetches the picture when it comes near the screen. */
  loading?: 'lazy' | 'eager'
  style?: StyleProp<ImageStyle>
  testID?: string
  onLoad?: (event: { source: { width: number; height: number } }) => void
  onError?: () => void
  /** After either of the two. */
  onLoadEnd?: () => void
}

/** A bare picture, as large as its style says. */
export function Image(props: ImageProps) {
  // A list reuses its rows: the picture before must not stand under the new name.
  const recyclingKey = typeof props.source === 'string' ? props.source : undefined
  return <DeviceImage {...props} recyclingKey={recyclingKey} />
}

/** Fetches a picture that will be shown soon. */
export function prefetchImage(address: string) {
  void DeviceImage.prefetch(address).catch(() => {})
}
