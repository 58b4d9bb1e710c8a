import { screen, userEvent } from '@testing-library/react-native'
import { Text } from 'react-native'
import { renderScreen } from '../../../testing/renderScreen'
import { screenLayout } from './ScreenFailure'

test('a fault while drawing costs only its screen, which can be tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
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
