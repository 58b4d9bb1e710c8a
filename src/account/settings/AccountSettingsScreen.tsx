/*
 * Lists the settings of a logged-in user, each row leading to its own screen. Most rows are fixed;
 * two depend on the account and wait for the user query. Those are the password row and the
 * cashback row, whose conditions come from the same answer.
 */
import { QueryView } from '#/api/QueryView'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { MenuRow, MenuSection } from '#/ui/MenuRows'
import { useCurrentUserInfoQuery } from '../CurrentUserInfoQuery'
import { messages } from './messages'
import { SettingsPage } from './SettingsPage'

export default function AccountSettingsScreen() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  // Fetched here once for both dependent rows. `QueryView` below passes the data on to its
  // function.
  const flags = useCurrentUserInfoQuery({ showsCachedData: true })

  // With `loading={null}` nothing stands in for the dependent rows while they load, and the fixed
  // rows can be used meanwhile. The password row needs the source 'INTERNAL'; for other sources it
  // is left out. The cashback row appears either way and opens the same screen, only its label
  // differs: information for connected accounts, registration for the rest.
  return (
    <SettingsPage
      title={localize(messages.accountSettings)}
      testID="AccountSettingsScreen.container"
    >
      <MenuSection title={localize(messages.userSettingsTitle)}>
        <MenuRow
          label={localize(messages.personalInfo)}
          onPress={() => navigate('PersonalInfoSettings')}
          testID="AccountSettingsScreen.personalInfoSettingsButton"
        />
        <MenuRow
          label={localize(messages.email)}
          onPress={() => navigate('EmailSettings')}
          testID="AccountSettingsScreen.emailButton"
        />
        <QueryView result={flags} loading={null}>
          {({ user }) => (
            <>
              {user.auth.current.source === 'INTERNAL' && (
                <MenuRow
                  label={localize(messages.passwordSecurity)}
                  onPress={() => navigate('PasswordSettings')}
                  testID="AccountSettingsScreen.passwordSettingsButton"
                />
              )}
              <MenuRow
                label={localize(
                  user.auth.current.hasCashbackConnection
                    ? messages.cashbackInformation
                    : messages.cashbackRegistration,
                )}
                onPress={() => navigate('CashbackSettings')}
                testID="AccountSettingsScreen.cashbackSettingsButton"
              />
            </>
          )}
        </QueryView>
      </MenuSection>
      <MenuSection title={localize(messages.otherSettingsTitle)} isDivided>
        <MenuRow
          label={localize(messages.newsletter)}
          onPress={() => navigate('NewsletterSettings')}
          testID="AccountSettingsScreen.newsletterSettingsButton"
        />
        <MenuRow
          label={localize(messages.currencyPreferences)}
          onPress={() => navigate('CurrencySettings')}
          testID="AccountSettingsScreen.currencySettingsButton"
        />
      </MenuSection>
    </SettingsPage>
  )
}
