import { screen, userEvent, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { renderScreen } from '../../testing/renderScreen'
import { useReturnAfterAuthentication } from './useReturnAfterAuthentication'

const targets = [
  // After a login, a connection, a registration
  ['none', 'Home', 'Home', 'Home'],
  ['transportSearch', 'TransportSearch', 'TransportSearch', 'TransportSearch'],
  ['aurelisAccommodations', 'Home', 'AurelisAccommodations', 'Home'],
  ['bookings', 'Bookings', 'Bookings', 'Bookings'],
] as const

describe.each(targets)('begun at %s', (referer, login, connection, registration) => {
  test.each([
    ['login', login],
    ['connection', connection],
    ['registration', registration],
  ] as const)('a %s ends at %s', async (after, name) => {
    const Confirmation = () => <Text onPress={useReturnAfterAuthentication(after)}>Go on</Text>
    const { getRoute } = await renderScreen('LoginConfirmation', Confirmation, {
      params: { referer },
    })
    await userEvent.press(screen.getByText('Go on'))
    await waitFor(() => expect(getRoute()?.name).toBe(name))
    expect(getRoute()?.params).toEqual(
      name === 'TransportSearch' ? { performSearch: true } : undefined,
    )
  })
})

test.each([
  ['HotelDetails', 'hotelDetailsScreen', 'login'],
  ['ContactOptions', 'contactOptions', 'registration'],
  ['VerifyAvailability', 'verifyAvailability', 'connection'],
  // A link has opened it above the log-in, whose answer came late.
  ['HotelDetails', 'none', 'login'],
] as const)(
  'above %s one begun at %s ends there, and leaves no log-in open',
  async (name, referer, after) => {
    const Confirmation = () => <Text onPress={useReturnAfterAuthentication(after)}>Go on</Text>
    const page = { name, params: { propertyId: 'QZ:227575' } }
    const { getRoute, goBack } = await renderScreen('LoginConfirmation', Confirmation, {
      params: { referer },
      below: [{ name: 'ImagesSwiper' }, { name: 'LoginOrRegister' }, page, { name: 'Login' }],
    })
    await userEvent.press(screen.getByText('Go on'))
    expect(getRoute()).toMatchObject(page)
    await goBack()
    expect(getRoute()?.name).toBe('ImagesSwiper')
  },
)
