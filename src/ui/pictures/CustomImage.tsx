import { useState } from 'react'
import {
  type ImageRequireSource,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native'
import { Image, type ImageProps } from '#/platform/Image'
import { animateLayout } from '../animateLayout'
import { CustomImageLoading } from './CustomImageLoading'
import { ImagePlaceholder, type PlaceholderImageType } from './ImagePlaceholder'

/** The address of a picture on the web, or a picture of the app: `require('…/name.webp')`. */
type ImageSource = string | ImageRequireSource

interface Props extends WebPictureOptions {
  source: ImageSource
  /** Says what the picture shows. Without it the picture is decoration, which screen readers skip. */
  alt?: string
  resizeMode?: ImageProps['contentFit']
  style?: StyleProp<ImageStyle>
  /** For a picture of the app. */
  testID?: string
  /** For a picture of the app, which is then drawn in this one colour. */
  tintColor?: string
  onLoadEnd?: () => void
}

/** These have no effect on the app's own pictures, which are there at once. */
interface WebPictureOptions {
  showPlaceholder?: boolean
  showLoadingIndicator?: boolean
  placeholderImageType?: PlaceholderImageType
  onLoadError?: () => void
  /** As wide as the screen, and as high as the picture's shape asks. */
  useScreenWidth?: boolean
}

export function CustomImage({ source, ...props }: Props) {
  if (typeof source === 'string') return <WebPicture address={source} {...props} />

  const { alt, resizeMode = 'contain', style, testID, tintColor, onLoadEnd } = props
  return (
    <Image
      source={source}
      contentFit={resizeMode}
      style={style}
      testID={testID}
      tintColor={tintColor}
      onLoadEnd={onLoadEnd}
      accessible={alt !== undefined}
      accessibilityLabel={alt ?? ''}
    />
  )
}

function WebPicture({
  address,
  alt,
  resizeMode = 'contain',
  style,
  showPlaceholder = true,
  showLoadingIndicator = true,
  placeholderImageType,
  useScreenWidth = false,
  onLoadEnd,
  onLoadError,
}: Omit<Props, 'source'> & { address: string }) {
  const screenWidth = useWindowDimensions().width
  const [ratio, setRatio] = useState(9 / 16)
  const [ended, setEnded] = useState<{ address: string; state: 'loaded' | 'failed' }>()
  const state = !address.includes('http')
    ? 'failed'
    : ended?.address === address
      ? ended.state
      : 'loading'

  const showsSkeleton = showLoadingIndicator && state === 'loading'
  // A picture that is contained leaves margins.
  const isCovered = showsSkeleton || (state === 'loaded' && resizeMode !== 'contain')

  const showLoaded: ImageProps['onLoad'] = ({ source }) => {
    setEnded({ address, state: 'loaded' })
    if (useScreenWidth && source.width > 0) {
      animateLayout()
      setRatio(source.height / source.width)
    }
  }

  return (
    <View
      accessible={alt !== undefined}
      role={alt === undefined ? undefined : 'img'}
      aria-label={alt}
      style={[
        styles.box,
        useScreenWidth && { width: screenWidth, height: screenWidth * ratio },
        style,
      ]}
    >
      {showPlaceholder && !isCovered && (
        <View style={StyleSheet.absoluteFill}>
          <ImagePlaceholder width="100%" height="100%" imageType={placeholderImageType} />
        </View>
      )}
      <CustomImageLoading isLoading={showsSkeleton} />
      {state !== 'failed' && (
        <Image
          source={address}
          // Lists draw only what is near. A browser would wait until it is in sight.
          loading="eager"
          contentFit={resizeMode}
          style={StyleSheet.absoluteFill}
          accessibilityLabel=""
          onLoad={showLoaded}
          onLoadEnd={onLoadEnd}
          onError={() => {
            setEnded({ address, state: 'failed' })
            onLoadError?.()
          }}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
})
