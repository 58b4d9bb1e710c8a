import { CommonActions, useNavigation } from '@react-navigation/native'
import { type RouteName } from '#/navigation/routes'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'

/** Closes the screens of the authentication, back to where it began. */
export function useReturnAfterAuthentication(after: 'login' | 'connection' | 'registration') {
  const { referer = 'none' } = useRouteParams<'LoginConfirmation'>()
  const navigation = useNavigation()
  const { navigate } = useNavigate()

  /** Closes also those that lie below the page of a link. Tells whether a page above the tabs stays open. */
  const returnToPageBelow = () => {
    const state = navigation.getState()
    const routes =
      state?.routes.filter(({ name }) => !authenticationScreens.includes(name as RouteName)) ?? []
    if (!state || routes.length < 2) return false
    navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }))
    return true
  }

  const goHome = () => {
    if (after === 'registration') return navigate('Home')
    // The account tab is first brought back to its start. The timer has to outlive the screen.
    navigate('Account')
    setTimeout(() => navigate('Home'), 1)
  }

  return () => {
    if (returnToPageBelow()) return
    switch (referer) {
      case 'transportSearch':
        return navigate('TransportSearch', { performSearch: true })
      case 'bookings':
        return navigate('Bookings')
      case 'aurelisAccommodations':
        return after === 'connection' ? navigate('AurelisAccommodations') : goHome()
      default:
        return goHome()
    }
  }
}

const authenticationScreens: RouteName[] = [
  'LoginOrRegister',
  'Login',
  'LoginCashback',
  'LoginAurelis',
  'LoginConfirmation',
  'Register',
  'RegisterCashback',
  'RegistrationConfirmationScreen',
  'ResetPassword',
  'ResetPasswordConfirmation',
  'CashbackAuth',
  'CashbackConnected',
]
