import { useState } from 'react'
import { useIntl } from 'react-intl'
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
import { showDefaultErrorToastMessage } from '#/ui/notices/errorToast'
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
  const finishAuth = useFinishAuth()
  const [phase, setPhase] = useState<'browsing' | 'exchanging' | 'failed'>('browsing')
  useStatusBar('DarkContentWhite')

  const captureCode = (address: string) => {
    const finish = readFinishAddress(address)
    if (!finish) return
    if (finish.code) {
      setPhase('exchanging')
      void finishAuth(finish.code, () => setPhase('failed'))
    }
    return 'stop'
  }

  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      {phase === 'exchanging' && <LoadingIndicator />}
      {/* A code is good for one try: the next begins at the programme's page again. */}
      {phase === 'failed' && (
        <View style={styles.failure}>
          <ErrorMessage onTryAgain={() => setPhase('browsing')} />
        </View>
      )}
      {phase === 'browsing' && (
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
  const intl = useIntl()
  const { send } = useOrder()

  return (code: string, onFailure: () => void) =>
    send({
      context: 'CashbackAuthScreen',
      run: () => exchange({ code }),
      secrets: [code],
      endsInFront: true,
      onFailure() {
        showDefaultErrorToastMessage(intl)
        onFailure()
      },
      onDone({ user }) {
        const { status, token } = user.processCashbackSSO
        if (status === 'NEED_TO_REDIRECT_TO_REBATICA_LOGIN') {
          void openAddress(config.REBATICA_LOGIN_URL)
          throw new Error(status)
        }
        if (status !== 'OK' || !token) throw new Error('Empty token')
        signIn(token)
        navigate('CashbackConnected', { referer })
      },
    })
}

const styles = StyleSheet.create({
  page: { flex: 1, borderTopWidth: 1, borderTopColor: Colors.lightGrey },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
