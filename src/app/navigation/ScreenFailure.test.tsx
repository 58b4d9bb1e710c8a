import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { createStaticNavigation } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { render, screen, userEvent } from '@testing-library/react-native'
import { Text } from 'react-native'
import { renderScreen } from '../../../testing/renderScreen'
import { LanguageProvider } from '#/i18n/localization'
import { screenLayout } from './ScreenFailure'

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}))

test('a fault while drawing costs only its screen, which can be tried again', async () => {
  const Faulty = jest
    .fn(() => <Text>Drawn</Text>)
    .mockImplementation(() => {
      throw new Error('broken')
    })
  await renderScreen('Careers', () =>
    screenLayout({ route: { key: 'careers', name: 'Careers' }, children: <Faulty /> }),
  )
  screen.getByText('Something went wrong...')
  Faulty.mockImplementation(() => <Text>Drawn</Text>)
  await userEvent.press(screen.getByText('Try again'))
  screen.getByText('Drawn')
})

test.each([
  ['the first screen of a tab offers no way back', ['First'], false],
  ['one above it does', ['First', 'Second'], true],
])('%s when it fails', async (_, open, hasWayBack) => {
  const Faulty = () => {
    throw new Error('broken')
  }
  const stack = createNativeStackNavigator({
    screenLayout,
    screens: { First: () => null, Second: () => null, [open.at(-1)!]: Faulty },
  })
  const Navigation = createStaticNavigation(
    createBottomTabNavigator({ screens: { Home: () => null, Other: stack } }),
  )
  const routes = open.map((name) => ({ name }))
  await render(
    <LanguageProvider language="EN_US">
      <Navigation initialState={{ routes: [{ name: 'Other', state: { routes } }] }} />
    </LanguageProvider>,
  )
  screen.getByText('Something went wrong...')
  expect(!!screen.queryByText('Back')).toBe(hasWayBack)
})
