import { useApolloClient } from '@apollo/client/react'
import { type ReactNode, useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context'
import { useIsConnected } from '#/api/connectivity'
import type { PersistedCache } from '#/api/offline/persistedCache'
import { refreshCache } from '#/bookings/refreshCache'
import { followUpcomingBookings } from '#/bookings/storeDetails'
import { useLocalize } from '#/i18n/localization'
import { useUser } from '#/session/userSession'
import { importKeptFlights } from '#/transport/engine/flightImport'
import { animateLayout } from '#/ui/animateLayout'
import { Colors } from '#/ui/theme'
import { useAnnouncement } from '#/ui/useAnnouncement'
import { MarqueeText } from './MarqueeText'
import { offlineMessage } from './messages'

interface Props {
  persistedCache: PersistedCache
  /** The screens, which end above the notice. */
  children: ReactNode
}

/**
 * Keeps the bookings of a logged-in person fresh for offline reading, and tells at the bottom of
 * the screen when there is no connection.
 */
export function OfflineModeHandler({ persistedCache, children }: Props) {
  const client = useApolloClient()
  const isConnected = useIsConnected()
  const [user] = useUser()
  const localize = useLocalize()
  const insets = useSafeAreaInsets()

  useAnnouncement(isConnected ? undefined : localize(offlineMessage))

  const hasShown = useRef(false)
  useEffect(() => {
    if (hasShown.current) animateLayout()
    hasShown.current = true
  }, [isConnected])

  useEffect(() => {
    if (user.kind !== 'LoggedIn' || !isConnected) return
    refreshCache(client, persistedCache)
    void importKeptFlights(client)
    return followUpcomingBookings(client)
  }, [user, isConnected, client, persistedCache])

  return (
    <>
      <SafeAreaInsetsContext value={isConnected ? insets : { ...insets, bottom: 0 }}>
        {children}
      </SafeAreaInsetsContext>
      {!isConnected && (
        <View style={[styles.bar, { paddingBottom: insets.bottom }]} role="status">
          <View style={styles.line}>
            <MarqueeText text={localize(offlineMessage)} />
          </View>
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  bar: { backgroundColor: Colors.textGreyDark },
  line: { height: 40, justifyContent: 'center' },
})
