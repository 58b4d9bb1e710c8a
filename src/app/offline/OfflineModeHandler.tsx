import { useApolloClient } from '@apollo/client/react'
import { useEffect, useRef } from 'react'
import { LayoutAnimation, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useIsConnected } from '#/api/connectivity'
import type { PersistedCache } from '#/api/offline/persistedCache'
import { refreshCache } from '#/bookings/refreshCache'
import { useLocalize } from '#/i18n/localization'
import { useUser } from '#/session/userSession'
import { Colors } from '#/ui/theme'
import { MarqueeText } from './MarqueeText'
import { offlineMessage } from './messages'

/**
 * Keeps the bookings of a logged-in person fresh for offline reading, and tells at the bottom of
 * the screen when there is no connection.
 */
export function OfflineModeHandler({ persistedCache }: { persistedCache: PersistedCache }) {
  const client = useApolloClient()
  const isConnected = useIsConnected()
  const [user] = useUser()
  const localize = useLocalize()
  const bottomOffset = useSafeAreaInsets().bottom / 2

  const hasShown = useRef(false)
  useEffect(() => {
    if (hasShown.current) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    hasShown.current = true
  }, [isConnected])

  useEffect(() => {
    if (user.kind === 'LoggedIn' && isConnected) refreshCache(client, persistedCache)
  }, [user, isConnected, client, persistedCache])

  if (isConnected) return null
  return (
    <>
      <View style={{ height: barHeight - bottomOffset }} />
      <View style={[styles.bar, { bottom: bottomOffset }]} role="status" aria-live="polite">
        <MarqueeText text={localize(offlineMessage)} />
      </View>
    </>
  )
}

const barHeight = 40

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: barHeight,
    justifyContent: 'center',
    backgroundColor: Colors.textGreyDark,
  },
})
