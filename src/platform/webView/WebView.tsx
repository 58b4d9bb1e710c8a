import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { WebView as NativeWebView } from 'react-native-webview'
import { isWebAddress, type WebViewProps } from './webViewProps'

/** Pages of other makers inside a screen. It fills its parent. */
export function WebView({
  address,
  title,
  onNavigate,
  onLoadEnd,
  onLoadFailure,
  isPrivate = false,
  script,
  loading,
  failure,
  showsScrollIndicator = true,
}: WebViewProps) {
  const view = useRef<NativeWebView>(null)
  const lastTold = useRef<string>(undefined)
  if (!isWebAddress(address)) return null

  const mayLoad = (next: string) => {
    lastTold.current = next
    return onNavigate?.(next) !== 'stop'
  }

  return (
    <NativeWebView
      ref={view}
      testID="WebView"
      aria-label={title}
      source={{ uri: address }}
      incognito={isPrivate}
      injectedJavaScript={script}
      // Without a listener iOS runs no script.
      onMessage={script ? () => {} : undefined}
      showsVerticalScrollIndicator={showsScrollIndicator}
      startInLoadingState={!!loading}
      renderLoading={() => <View style={styles.cover}>{loading}</View>}
      renderError={failure ? () => <View style={styles.cover}>{failure}</View> : undefined}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => isTopFrame === false || mayLoad(url)}
      // Android asks nothing before a form is sent, nor does any phone when a script changes the address.
      onNavigationStateChange={({ url }) => {
        if (url !== lastTold.current && isWebAddress(url) && !mayLoad(url)) {
          view.current?.stopLoading()
        }
      }}
      onLoadEnd={({ nativeEvent }) => {
        if ('description' in nativeEvent) onLoadFailure?.()
        else onLoadEnd?.(nativeEvent.url)
      }}
    />
  )
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
})
