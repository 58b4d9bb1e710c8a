import { StyleSheet, View } from 'react-native'
import { type ImageProps } from './Image'

/**
 * The browser's own element in a box. The phones' library would draw each picture three times and
 * measure it each time, which makes the browser lay out the page in the middle of a list's new row.
 */
export function Image({
  source,
  accessibilityLabel,
  contentFit = 'cover',
  contentPosition = 'center',
  tintColor,
  loading = 'lazy',
  style,
  testID,
  onLoad,
  onError,
  onLoadEnd,
}: ImageProps) {
  const address = typeof source === 'string' ? source : (source as unknown as { uri: string }).uri
  return (
    <View testID={testID} {...marked} style={[styles.box, style]}>
      {tintColor ? (
        <div
          {...(accessibilityLabel && { role: 'img', 'aria-label': accessibilityLabel })}
          style={{
            ...whole,
            backgroundColor: tintColor,
            forcedColorAdjust: 'none',
            WebkitMask: `url("${address}") ${contentPosition} / ${maskSizes[contentFit]} no-repeat`,
          }}
        />
      ) : (
        <img
          // A list reuses its rows: the picture before must not stand under the new name.
          key={address}
          src={address}
          alt={accessibilityLabel}
          loading={loading}
          style={{ ...whole, objectFit: contentFit, objectPosition: contentPosition }}
          onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) => {
            onLoad?.({ source: { width, height } })
            onLoadEnd?.()
          }}
          onError={({ currentTarget }) => {
            currentTarget.hidden = true
            onError?.()
            onLoadEnd?.()
          }}
        />
      )}
    </View>
  )
}

export function prefetchImage(address: string) {
  document.createElement('img').src = address
}

/** By this public/index.html knows a picture within a text. */
const marked = { dataSet: { image: '' } }
const whole = { position: 'absolute', left: 0, top: 0, width: '100%', height: '100%' } as const
const maskSizes = { cover: 'cover', contain: 'contain', fill: '100% 100%' }

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
})
