/*
 * Renders the landing page and checks where a guest's login leads and, for two logged-in users,
 * that the properties appear after the welcome and not with it.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { renderScreen } from '../../../testing/renderScreen'
import AurelisAccommodationsScreen from './AurelisAccommodationsScreen'

test('a guest is sent to the login, and finds the way back', async () => {
  const { getRoute } = await renderScreen('AurelisAccommodations', AurelisAccommodationsScreen)
  await fireEvent.press(screen.getByText('Login'))
  expect(getRoute()).toMatchObject({
    name: 'LoginAurelis',
    params: { referer: 'aurelisAccommodations' },
  })
})

test.each([
  ['hanna', true],
  ['emil', false],
])('the list follows the welcome; %s is invited to the club: %s', async (name, isInvited) => {
  await renderScreen('AurelisAccommodations', AurelisAccommodationsScreen, {
    token: `session-of-${name}`,
  })
  // The list mounts after the welcome's 2 seconds, so it must be absent here; the search then
  // waits up to 15 seconds.
  expect(screen.queryByText('Villa Thalissa')).toBeNull()
  await screen.findByText('Villa Thalissa', {}, { timeout: 15_000 })
  expect(!!screen.queryByText('Not an Aurelis member yet?')).toBe(isInvited)
})
