import { screen, userEvent, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { renderScreen } from '../../testing/renderScreen'
import { useReturnAfterAuthentication } from './useReturnAfterAuthentication'

const targets = [
  // After a login, a connection, a registration
  ['none', 'Home', 'Home', 'Home'],
  ['transportSearch', 'TransportSearch', 'TransportSearch', 'TransportSearch'],
  ['hotelDetailsScreen', 'HotelDetails', 'HotelDetails', 'HotelDetails'],
  ['aurelisAccommodations', 'Home', 'AurelisAccommodations', 'Home'],
  ['bookings', 'Bookings', 'Bookings', 'Bookings'],
  ['contactOptions', 'ContactOptions', 'ContactOptions', 'ContactOptions'],
  ['verifyAvailability', 'Home', 'VerifyAvailability', 'Home'],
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
