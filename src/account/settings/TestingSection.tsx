/*
 * Offers a red row for each test account that has a token in the config. A press logs out the
 * present user and then starts a session with the chosen token.
 */
import { config } from '#/config'
import { useLocalize } from '#/i18n/localization'
import { setToken } from '#/session/storageItems'
import { useUser } from '#/session/userSession'
import { MenuRow, MenuSection } from '#/ui/MenuRows'
import { Toast } from '#/ui/notices/Toast'
import { Colors } from '#/ui/theme'
import { messages } from '../login/messages'
import { useLogout } from './useLogout'

/** For testers, who read English: signs in as one of the test accounts of the build settings. */
export function TestingSection() {
  const localize = useLocalize()
  const [, dispatch] = useUser()
  const logOut = useLogout()

  // The log-out comes first, and the new session follows half a second later, so that the two do
  // not run in the same step. The token is stored before 'SignIn' is dispatched, so whatever
  // reacts to the sign-in can already read it.
  const impersonateUser = (token: string) => {
    logOut()
    setTimeout(() => {
      Toast.showSuccess(localize(messages.confirmationTitle), localize(messages.confirmationText))
      setToken(token)
      dispatch({ type: 'SignIn', token })
    }, 500)
  }

  // The keys serve as labels and as React keys, so they must differ.
  const tokens = {
    'Impersonate Cashback User': config.TEST_TOKEN_CASHBACK_USER,
    "Impersonate Aurelis's VIP": config.TEST_TOKEN_AURELIS_VIP,
    'Impersonate Cashback Marketer (AT)': config.TEST_TOKEN_MARKETER_AT,
    'Impersonate Cashback Marketer (GB)': config.TEST_TOKEN_MARKETER_GB,
  }
  // A token that is not set gives no row.
  return (
    <MenuSection title="Testing" color={Colors.red} isDivided>
      {Object.entries(tokens).map(
        ([label, token]) =>
          token && (
            <MenuRow
              key={label}
              label={label}
              color={Colors.red}
              onPress={() => impersonateUser(token)}
            />
          ),
      )}
    </MenuSection>
  )
}
