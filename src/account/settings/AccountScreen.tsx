/*
 * Shows the account tab: an entry to the profile, the language and currency, and in some builds a
 * section for testers. The kind of user decides the upper part, which holds either the account
 * rows or an invitation to log in. Both variants use the same guarded `press`, whose action
 * follows the login state.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { config } from '#/config'
import { getLanguageCodeFromLanguage, valueToEnum } from '#/i18n/languages'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useUser } from '#/session/userSession'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { tabTitlePosY } from '#/ui/frames/frameSizes'
import { MenuRow, MenuSection } from '#/ui/MenuRows'
import { Sizes } from '#/ui/theme'
import { usePressGuard } from '#/ui/usePressGuard'
import { messages } from './messages'
import { SettingsPage } from './SettingsPage'
import { TestingSection } from './TestingSection'
import { useLogout } from './useLogout'

export default function AccountScreen() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  // There is no page frame with a header here, so the screen itself keeps its title clear of the
  // status bar by adding the safe-area inset to the tab title's offset.
  const { top } = useSafeAreaInsets()
  const [user] = useUser()
  const logOut = useLogout()
  // Decides both what is drawn and what `press` does, so the two cannot disagree within one
  // render.
  const isLoggedIn = user.kind === 'LoggedIn'
  // The login takes the place of the log-out, where the second of two taps must not open it.
  const { press } = usePressGuard(isLoggedIn ? logOut : () => navigate('LoginOrRegister'))

  // The log-out row and the login button must keep sharing `press`. With a guard each, the second
  // of two quick taps on the log-out could reach the fresh login button. Language and currency
  // stand outside the condition, as guests have them too. The testers' section appears only if
  // `ENV` is 'dev' or 'beta'.
  return (
    <View testID="Account.container" style={[styles.screen, { paddingTop: top + tabTitlePosY }]}>
      <SettingsPage title={localize(messages.title)}>
        {isLoggedIn ? (
          <MenuSection title={localize(messages.accountNamePlaceHolder)}>
            <MenuRow
              label={localize(messages.account)}
              onPress={() => navigate('AccountSettings')}
              testID="Account.accountButton"
            />
            <MenuRow
              label={localize(messages.logout)}
              onPress={press}
              testID="Account.logoutButton"
            />
          </MenuSection>
        ) : (
          <View style={styles.invitation}>
            <CustomText text={localize(messages.loginOrRegisterText)} size="small" />
            <CustomButton
              text={localize(messages.loginOrRegister)}
              onPress={press}
              testID="Account.loginOrRegisterButton"
            />
          </View>
        )}
        <MenuSection title={localize(messages.settings)} isDivided>
          <MenuRow
            label={localize(messages.language)}
            value={getLanguageCodeFromLanguage(valueToEnum(user.language), false).toUpperCase()}
            onPress={() => navigate('AppLanguage')}
            testID="Account.changeLangugeButton"
          />
          <MenuRow
            label={localize(messages.currency)}
            value={user.currency}
            onPress={() => navigate('AppCurrency')}
            testID="Account.changeCurrencyButton"
          />
        </MenuSection>
        {(config.ENV === 'dev' || config.ENV === 'beta') && <TestingSection />}
      </SettingsPage>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  invitation: { gap: Sizes.gutter, paddingBottom: Sizes.gutter },
})
