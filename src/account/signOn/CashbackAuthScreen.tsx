import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { QueryView } from '#/api/QueryView'
import { useOrder } from '#/api/useOrder'
import { config } from '#/config'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { openAddress } from '#/platform/otherApps/openAddress'
import { LoadingIndicator } from '#/ui/LoadingIndicator'
import { ErrorMessage } from '#/ui/notices/ErrorMessage'
import { useStatusBar } from '#/ui/statusBar'
import { WebPage } from '#/ui/WebPage'
import { Colors } from '#/ui/theme'
import { useSignIn } from '../login/useSignIn'
import { useFinishCashbackRegistration } from './FinishCashbackRegistration'
import { useGetCashbackUrlQuery } from './GetCashbackUrlQuery'
import { messages } from './messages'
import { readFinishAddress } from './readFinishAddress'

/** The cashback programme's own login page, and the exchange of the code with which it ends. */
export default function CashbackAuthScreen() {
  const localize = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const startAddress = useGetCashbackUrlQuery()
  const { finishAuth, isFinishing } = useFinishAuth()
  const [hasCode, setHasCode] = useState(false)
  useStatusBar('DarkContentWhite')

  const captureCode = (address: string) => {
    const finish = readFinishAddress(address)
    if (!finish) return
    if (finish.code) {
      setHasCode(true)
      void finishAuth(finish.code)
    }
    return 'stop'
  }

  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      {isFinishing && <LoadingIndicator />}
      {/* A code is good for one try: the next begins at the programme's page again. */}
      {!isFinishing && hasCode && (
        <View style={styles.failure}>
          <ErrorMessage onTryAgain={() => setHasCode(false)} />
        </View>
      )}
      {!isFinishing && !hasCode && (
        <QueryView result={startAddress}>
          {({ configuration }) => (
            <WebPage
              address={configuration.ssoCashbackUrl}
              title={localize(messages.cashbackLogin)}
              isPrivate
              onNavigate={captureCode}
            />
          )}
        </QueryView>
      )}
    </View>
  )
}

function useFinishAuth() {
  const { navigate } = useNavigate()
  const { referer = 'none' } = useRouteParams<'CashbackAuth'>()
  const [exchange] = useFinishCashbackRegistration()
  const signIn = useSignIn()
  const { send, isSending } = useOrder()
  const [isLoggedIn, setIsLoggedIn] = useState(false)

  const finishAuth = (code: string) =>
    send({
      context: 'CashbackAuthScreen',
      run: () => exchange({ code }),
      secrets: [code],
      endsInFront: true,
      onDone({ user }) {
        const { status, token } = user.processCashbackSSO
        if (status === 'NEED_TO_REDIRECT_TO_REBATICA_LOGIN') {
          void openAddress(config.REBATICA_LOGIN_URL)
          throw new Error(status)
        }
        if (status !== 'OK' || !token) throw new Error('Empty token')
        signIn(token)
        setIsLoggedIn(true)
        navigate('CashbackConnected', { referer })
      },
    })
  // It stays so while the next screen opens.
  return { finishAuth, isFinishing: isSending || isLoggedIn }
}

const styles = StyleSheet.create({
  page: { flex: 1, borderTopWidth: 1, borderTopColor: Colors.lightGrey },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
