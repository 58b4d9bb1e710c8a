import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'

/** Closes the screens of the authentication, back to where the route's `referer` says it began. */
export function useReturnAfterAuthentication(after: 'login' | 'connection' | 'registration') {
  const { referer = 'none' } = useRouteParams<'LoginConfirmation'>()
  const { navigate, returnTo } = useNavigate()

  const goHome = () => {
    if (after === 'registration') return navigate('Home')
    // The account tab is first brought back to its start. The timer has to outlive the screen.
    navigate('Account')
    setTimeout(() => navigate('Home'), 1)
  }

  return () => {
    switch (referer) {
      case 'transportSearch':
        return navigate('TransportSearch', { performSearch: true })
      case 'hotelDetailsScreen':
        return returnTo('HotelDetails')
      case 'bookings':
        return navigate('Bookings')
      case 'contactOptions':
        return returnTo('ContactOptions')
      case 'aurelisAccommodations':
        return after === 'connection' ? navigate('AurelisAccommodations') : goHome()
      case 'verifyAvailability':
        return after === 'connection' ? returnTo('VerifyAvailability') : goHome()
      case 'none':
        return goHome()
    }
  }
}
