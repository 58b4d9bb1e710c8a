/*
 * Shows connected members their cashback balances and invites everybody else to register. One
 * query supplies both the connection and the figures, and the connection picks the texts. The
 * button below opens the programme's website in either case.
 */
import { StyleSheet, View } from 'react-native'
import { QueryView } from '#/api/QueryView'
import { config } from '#/config'
import { useLocalize } from '#/i18n/localization'
import { openAddress } from '#/platform/otherApps/openAddress'
import { RebaticaButton } from '../signOn/RebaticaButton'
import { useCashbackSettingsQuery } from './CashbackSettingsQuery'
import { messages } from './messages'
import { SettingsPage } from './SettingsPage'
import { UserCashbackInfo } from './UserCashbackInfo'

export default function CashbackSettingsScreen() {
  const localize = useLocalize()
  // `void` drops the promise, as nothing here waits for the address to open.
  const goToRebatica = () => void openAddress(config.REBATICA_WEB_URL)

  return (
    <View testID="CashbackSettingsScreen.container" style={styles.fill}>
      <QueryView result={useCashbackSettingsQuery()}>
        {({ user: { auth } }) => {
          // Picks the texts and decides whether the balances are drawn. The container around them
          // stays even when empty, since its `flexGrow` pushes the button to the bottom of the
          // page.
          const isConnected = auth.current.hasCashbackConnection
          const { title, subtitle } = isConnected ? memberTexts : invitationTexts
          // The balances may be missing as a whole or in part, and a missing figure becomes an
          // empty string. Zero is not missing: 0 points show as '0.00', and 12.5 as '12.50'.
          const balances = auth.userCashbackStatus.directCashbacknfo
          return (
            <SettingsPage title={localize(title)} subtitle={localize(subtitle)}>
              <View style={styles.figures}>
                {isConnected && (
                  <UserCashbackInfo
                    shoppingCredits={balances?.cashbackTotalPrice?.priceDisplay ?? ''}
                    nivolets={balances?.cashbackTotalPoints?.toFixed(2) ?? ''}
                  />
                )}
              </View>
              <RebaticaButton text={localize(messages.goToRebatica)} onPress={goToRebatica} />
            </SettingsPage>
          )
        }}
      </QueryView>
    </View>
  )
}

const memberTexts = {
  title: messages.cashbackSectionRegisteredUserTitle,
  subtitle: messages.cashbackSectionRegisteredUserSubtitle,
}
const invitationTexts = {
  title: messages.cashbackRegistrationSectionTitle,
  subtitle: messages.cashbackRegistrationSectionSubtitle,
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  figures: { flexGrow: 1 },
})
