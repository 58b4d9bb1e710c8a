import { HttpLink, type ApolloClient } from '@apollo/client'
import { ApolloProvider } from '@apollo/client/react'
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppCache } from '#/api/client/appCache'
import { createClient } from '#/api/client/createClient'
import { monitorConnectivity } from '#/api/connectivity'
import type { ErrorCode } from '#/api/errorCode'
import { cachePrefix, persistCache, type PersistedCache } from '#/api/offline/persistedCache'
import { StorageMirror } from '#/api/offline/storageMirror'
import { config } from '#/config'
import { LanguageProvider } from '#/i18n/localization'
import { isOutcomeOpen } from '#/payment/complete/openOutcome'
import { SessionEndedModal } from '#/payment/complete/SessionEndedModal'
import { restoreUnsettledPayments } from '#/payment/complete/unsettledPayment'
import { forgetPrintedDocument } from '#/platform/otherApps/printing'
import { hideSplash } from '#/platform/start/splash'
import { patiently } from '#/platform/storage/patiently'
import * as Analytics from '#/reporting/analytics'
import { reportError } from '#/reporting/reportError'
import { keepDatesAhead } from '#/search/searchFilters'
import { rescueDrafts } from '#/session/drafts'
import { mayHoldToken, restoreToken, setToken } from '#/session/storageItems'
import { useUser } from '#/session/userSession'
import { Colors } from '#/ui/theme'
import { DialogShield } from '#/ui/notices/DialogShield'
import { ToastHost } from '#/ui/notices/ToastHost'
import { AppNavigator } from './AppNavigator'
import { OfflineModeHandler } from './offline/OfflineModeHandler'
import { StartFrame } from './start/StartFrame'
import { UpgradeNeededBlock } from './start/UpgradeNeededBlock'
import { UserPropertiesTracker } from './UserPropertiesTracker'

interface Backend {
  client: ApolloClient
  persistedCache: PersistedCache
}

/** The frame around all screens: the way to the backend, the language, and what runs beside them. */
export function Main() {
  const [user, dispatch] = useUser()
  const [backend, setBackend] = useState<Backend>()
  const [appNeedsUpgrade, setAppNeedsUpgrade] = useState(false)
  const [navigatorNumber, setNavigatorNumber] = useState(1)
  const [isPaymentCutOff, setIsPaymentCutOff] = useState(false)
  const [hasPassedGate, setHasPassedGate] = useState(false)

  // Until somebody logs in, more refusals would only build the same screens again, which ask again.
  const hasExpired = useRef(false)
  useEffect(() => {
    if (user.kind === 'LoggedIn') hasExpired.current = false
  }, [user])

  const onRefusal = useEffectEvent((code: Exclude<ErrorCode, 'UNKNOWN'>) => {
    if (code === 'NATIVE_APP_NEEDS_UPGRADE') {
      hideSplash()
      setAppNeedsUpgrade(true)
    } else if (!hasExpired.current) {
      hasExpired.current = true
      if (isOutcomeOpen()) setIsPaymentCutOff(true)
      rescueDrafts()
      // A request without a token was refused, which says nothing of one that the device withholds.
      if (!mayHoldToken()) setToken()
      dispatch({ type: 'SessionExpired' })
      // A new navigator leads to the login.
      setNavigatorNumber((number) => number + 1)
    }
  })

  useEffect(() => {
    Analytics.init()
    void connectBackend((code) => onRefusal(code)).then(setBackend)
    const stops = [monitorConnectivity(), keepDatesAhead()]
    return () => stops.forEach((stop) => stop())
  }, [])

  useCacheOfPresentUser(backend?.persistedCache)

  if (!backend) return <StartFrame />
  return (
    <ApolloProvider client={backend.client}>
      <LanguageProvider language={user.language}>
        <View style={styles.container}>
          <OfflineModeHandler persistedCache={backend.persistedCache}>
            {appNeedsUpgrade ? (
              <UpgradeNeededBlock />
            ) : (
              <AppNavigator
                key={navigatorNumber}
                hasPassedGate={hasPassedGate}
                onGatePassed={() => setHasPassedGate(true)}
                onUpgradeNeeded={() => setAppNeedsUpgrade(true)}
              />
            )}
          </OfflineModeHandler>
          <UserPropertiesTracker />
          <DialogShield />
        </View>
        <SessionEndedModal isVisible={isPaymentCutOff} onClose={() => setIsPaymentCutOff(false)} />
        <ToastHost />
      </LanguageProvider>
    </ApolloProvider>
  )
}

async function connectBackend(
  onRefusal: (code: Exclude<ErrorCode, 'UNKNOWN'>) => void,
): Promise<Backend> {
  const [storage, token] = await Promise.all([
    // What is refused here is missing for the whole run, so the device gets more time than for other reads.
    patiently(() => StorageMirror.open(cachePrefix)).catch((error: unknown) => {
      reportError(String(error), "Main - couldn't init storage")
      return new StorageMirror(cachePrefix)
    }),
    restoreToken(),
    restoreUnsettledPayments(),
  ])
  const cache = new AppCache()
  const persistedCache = persistCache(cache, storage)
  if (!mayHoldToken()) persistedCache.restoreFor(token)
  const transport = new HttpLink({ uri: config.API_URL, includeExtensions: false })
  return { client: createClient({ cache, transport, onRefusal }), persistedCache }
}

/** What was fetched for one user, language or currency is not shown for the next. */
function useCacheOfPresentUser(persistedCache?: PersistedCache) {
  const [user] = useUser()
  const token = user.kind === 'LoggedIn' ? user.token : undefined
  const settings = `${user.language} ${user.currency}`
  const former = useRef({ token, settings })
  useLayoutEffect(() => {
    if (former.current.token !== token) {
      persistedCache?.belongTo(token)
      if (former.current.token) forgetPrintedDocument()
    }
    if (former.current.settings !== settings) persistedCache?.forgetTextsAndPrices()
    former.current = { token, settings }
  }, [token, settings, persistedCache])
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: Colors.white },
})
