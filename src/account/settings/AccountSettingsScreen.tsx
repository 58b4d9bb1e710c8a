import { QueryView } from '#/api/QueryView'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useCurrentUserInfoQuery } from '../CurrentUserInfoQuery'
import { messages } from './messages'
import { SettingsPage } from './SettingsPage'
import { SettingsRow, SettingsSection } from './SettingsRows'

export default function AccountSettingsScreen() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const flags = useCurrentUserInfoQuery()

  return (
    <SettingsPage
      title={localize(messages.accountSettings)}
      testID="AccountSettingsScreen.container"
    >
      <SettingsSection title={localize(messages.userSettingsTitle)}>
        <SettingsRow
          label={localize(messages.personalInfo)}
          onPress={() => navigate('PersonalInfoSettings')}
          testID="AccountSettingsScreen.personalInfoSettingsButton"
        />
        <SettingsRow
          label={localize(messages.email)}
          onPress={() => navigate('EmailSettings')}
          testID="AccountSettingsScreen.emailButton"
        />
        <QueryView result={flags} loading={null}>
          {({ user }) => (
            <>
              {user.auth.current.source === 'INTERNAL' && (
                <SettingsRow
                  label={localize(messages.passwordSecurity)}
                  onPress={() => navigate('PasswordSettings')}
                  testID="AccountSettingsScreen.passwordSettingsButton"
                />
              )}
              <SettingsRow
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
      </SettingsSection>
      <SettingsSection title={localize(messages.otherSettingsTitle)} isDivided>
        <SettingsRow
          label={localize(messages.newsletter)}
          onPress={() => navigate('NewsletterSettings')}
          testID="AccountSettingsScreen.newsletterSettingsButton"
        />
        <SettingsRow
          label={localize(messages.currencyPreferences)}
          onPress={() => navigate('CurrencySettings')}
          testID="AccountSettingsScreen.currencySettingsButton"
        />
      </SettingsSection>
    </SettingsPage>
  )
}
