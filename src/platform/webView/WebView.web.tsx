import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { readPageMessage } from './pageMessage'
import { isWebAddress, type WebViewProps } from './webViewProps'

/** A frame keeps its address to itself: only pages that tell it can be followed. */
export function WebView({
  address,
  title,
  onNavigate,
  onLoadEnd,
  onSending,
  isPrivate = false,
  loading,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const shown = useRef<string>(undefined)
  const allowed = useRef<string>(undefined)
  const [hasLoaded, setHasLoaded] = useState(false)

  const listen = useEffectEvent((event: MessageEvent) => {
    const page = frame.current?.contentWindow
    const message = page && readPageMessage(event, page)
    if (!message) return
    if (message.kind === 'sending') return onSending?.(message.address)
    if (message.kind === 'arrived') onSending?.()
    const mayLoad =
      (message.kind === 'arrived' && message.address === allowed.current) ||
      onNavigate?.(message.address) !== 'stop'

    if (message.kind === 'leaving') {
      if (!mayLoad) return page.postMessage({ kind: 'stay' }, event.origin)
      allowed.current = message.address
      page.location.replace(message.address)
    } else if (mayLoad) {
      shown.current = message.address
    } else if (shown.current && shown.current !== message.address) {
      // It came without asking, from another site: the page before it has to be fetched again.
      allowed.current = shown.current
      page.location.replace(shown.current)
    }
  })
  useEffect(() => {
    const onMessage = (event: MessageEvent) => listen(event)
    window.addEventListener('message', onMessage)
    return () => window.removeEventListener('message', onMessage)
  }, [])

  if (!isWebAddress(address)) return null
  return (
    <View style={styles.container}>
      <iframe
        ref={frame}
        data-testid="WebView"
        title={title}
        {...(isPrivate && { credentialless: 'true' })}
        sandbox="allow-forms allow-popups allow-same-origin allow-scripts"
        src={address}
        onLoad={() => {
          setHasLoaded(true)
          onLoadEnd?.(shown.current ?? address)
        }}
        style={{ flex: 1, width: '100%', border: 0 }}
      />
      {!hasLoaded && loading && <View style={styles.cover}>{loading}</View>}
    </View>
  )
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
})
