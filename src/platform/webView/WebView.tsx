import Constants from 'expo-constants'
import { useRef, useState } from 'react'
import { Linking, StyleSheet, View } from 'react-native'
import { WebView as NativeWebView } from 'react-native-webview'
import { formScript } from './formScript'
import { isWebAddress, type WebViewProps } from './webViewProps'

/** Pages of other makers inside a screen. It fills its parent. */
export function WebView({
  address,
  title,
  onNavigate,
  onLoadEnd,
  onLoadFailure,
  onSending,
  isPrivate = false,
  opensApps = false,
  script,
  loading,
  failure,
  showsScrollIndicator = true,
}: WebViewProps) {
  const view = useRef<NativeWebView<object>>(null)
  const lastTold = useRef<string>(undefined)
  const lastLoaded = useRef<string>(undefined)
  const isErrorPage = useRef(false)
  const [hasFailed, setHasFailed] = useState(false)
  const [sign] = useState(() => `${Math.random()} `)
  const [restart, setRestart] = useState({ count: 0, address })
  if (!isWebAddress(address)) return null

  const mayLoad = (next: string) => {
    lastTold.current = next
    return onNavigate?.(next) !== 'stop'
  }

  const judge = (next: string, isTopFrame?: boolean) => {
    if (isWebAddress(next)) return isTopFrame === false || mayLoad(next)
    // Frames inside a page, such as those of a captcha or of a bank's check.
    if (/^(about|blob|data):/i.test(next)) return true
    if (opensApps && isAppLink(next)) Linking.openURL(next).catch(() => {})
    return false
  }

  const endLoading = (next: string, isLoaded: boolean) => {
    setHasFailed(!isLoaded)
    if (!isLoaded) return onLoadFailure?.()
    lastLoaded.current = next
    onLoadEnd?.(next)
  }

  const ownScript = onSending ? formScript(sign) : ''
  const hear = (message: string) => {
    if (message.startsWith(sign)) onSending?.(message.slice(sign.length) || undefined)
  }

  return (
    <>
      <NativeWebView<object>
        key={restart.count}
        ref={view}
        testID="WebView"
        aria-label={title}
        source={{ uri: restart.count ? restart.address : address }}
        // On Android this empties what all pages share. The same visit goes on after a restart.
        incognito={isPrivate && !restart.count}
        // On Android this can come too early, and reach the page before.
        injectedJavaScriptBeforeContentLoaded={ownScript}
        injectedJavaScript={ownScript + (script ?? '')}
        // Without a listener iOS runs no script.
        onMessage={script || onSending ? ({ nativeEvent }) => hear(nativeEvent.data) : undefined}
        showsVerticalScrollIndicator={showsScrollIndicator}
        startInLoadingState={!!loading}
        renderLoading={() => <View style={styles.cover}>{loading}</View>}
        renderError={() => <View />}
        // Anything narrower would be judged before `judge` is asked.
        originWhitelist={['*']}
        // Otherwise Android opens new windows where nobody sees them.
        setSupportMultipleWindows={false}
        onShouldStartLoadWithRequest={({ url, isTopFrame }) => judge(url, isTopFrame)}
        // Android asks nothing before a form is sent, nor does any phone when a script changes the address.
        onNavigationStateChange={({ url }) => {
          if (url !== lastTold.current && isWebAddress(url) && !mayLoad(url)) {
            view.current?.stopLoading()
          }
        }}
        // With other codes come pages that a person can use: a captcha, a form to correct.
        onHttpError={({ nativeEvent: { statusCode } }) => {
          isErrorPage.current = statusCode === 404 || statusCode >= 500
        }}
        onLoadEnd={({ nativeEvent }) => {
          endLoading(nativeEvent.url, !('description' in nativeEvent) && !isErrorPage.current)
          isErrorPage.current = false
        }}
        // The phone ends a page's process when it needs the memory: on iOS the view can load again, on
        // Android it takes a new one.
        onContentProcessDidTerminate={() => view.current?.reload()}
        onRenderProcessGone={() =>
          setRestart({ count: restart.count + 1, address: lastLoaded.current ?? address })
        }
      />
      {hasFailed && <View style={styles.cover}>{failure}</View>}
    </>
  )
}

/** Such as "bank-app://…". Any frame in a page can ask for it, without a touch. */
function isAppLink(address: string) {
  const [, scheme] = /^([a-z][a-z\d+.-]*):\/\//i.exec(address) ?? []
  return !!scheme && !closedSchemes.test(scheme)
}

const closedSchemes = new RegExp(
  `^(${[
    // Scripts, files, and any app at all.
    'javascript|file|content|intent',
    // This app: the card kit takes it for the end of a bank's check. iOS also opens it by its identifier.
    Constants.expoConfig?.scheme,
    Constants.expoConfig?.ios?.bundleIdentifier,
    // Stores and installations.
    'itms.*|(app|mi)?market|samsungapps',
    // Calls and messages.
    'tel(prompt)?|facetime.*|(sms|mms)(to)?|mailto',
  ].join('|')})$`,
  'i',
)

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
})
