import { HttpLink, type ApolloClient } from '@apollo/client'
import { ApolloProvider } from '@apollo/client/react'
import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppCache } from '#/api/client/appCache'
import { createClient } from '#/api/client/createClient'
import { monitorConnectivity } from '#/api/connectivity'
import type { ErrorCode } from '#/api/errorCode'
import { cachePrefix, persistCache, type PersistedCache } from '#/api/offline/persistedCache'
import { StorageMirror } from '#/api/offline/storageMirror'
import { config } from '#/config'
import { LanguageProvider } from '#/i18n/localization'
import { hideSplash } from '#/platform/splash'
import * as Analytics from '#/reporting/analytics'
import { reportError } from '#/reporting/reportError'
import { getToken, setToken } from '#/session/storageItems'
import { useUser } from '#/session/userSession'
import { Colors } from '#/ui/theme'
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

  useEffect(() => {
    const onRefusal = (code: Exclude<ErrorCode, 'UNKNOWN'>) => {
      if (code === 'NATIVE_APP_NEEDS_UPGRADE') {
        hideSplash()
        setAppNeedsUpgrade(true)
      } else {
        setToken()
        dispatch({ type: 'SessionExpired' })
        // A new navigator starts at the gate, which leads to the login.
        setNavigatorNumber((number) => number + 1)
      }
    }
    void Analytics.init()
    void connectBackend(onRefusal).then(setBackend)
    return monitorConnectivity()
  }, [dispatch])

  useForgetFormerUser(user.kind === 'LoggedIn' ? user.token : undefined, backend?.persistedCache)

  if (!backend) return <StartFrame />
  return (
    <ApolloProvider client={backend.client}>
      <LanguageProvider language={user.language}>
        <View style={styles.container}>
          {appNeedsUpgrade ? <UpgradeNeededBlock /> : <AppNavigator key={navigatorNumber} />}
          <UserPropertiesTracker />
          <OfflineModeHandler persistedCache={backend.persistedCache} />
        </View>
        <ToastHost />
      </LanguageProvider>
    </ApolloProvider>
  )
}

async function connectBackend(
  onRefusal: (code: Exclude<ErrorCode, 'UNKNOWN'>) => void,
): Promise<Backend> {
  const [storage, token] = await Promise.all([
    StorageMirror.open(cachePrefix).catch((error: unknown) => {
      reportError(String(error), "Main - couldn't init storage")
      return new StorageMirror()
    }),
    getToken(),
  ])
  const cache = new AppCache()
  const persistedCache = persistCache(cache, storage)
  if (!token) persistedCache.forgetUser()
  return {
    client: createClient({ cache, transport: new HttpLink({ uri: config.API_URL }), onRefusal }),
    persistedCache,
  }
}

/** What belongs to a person goes with the session: after logout, its end or another sign-in. */
function useForgetFormerUser(token?: string, persistedCache?: PersistedCache) {
  const formerToken = useRef(token)
  useLayoutEffect(() => {
    if (formerToken.current && formerToken.current !== token) persistedCache?.forgetUser()
    formerToken.current = token
  }, [token, persistedCache])
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: Colors.white },
})
