import { screen as shown, userEvent } from '@testing-library/react-native'
import { Text } from 'react-native'
import { renderScreen } from '../../../testing/renderScreen'
import { useNavigate } from '#/navigation/useNavigate'
import { screen } from './screen'
import { screenLayout } from './ScreenFailure'

function Careers() {
  const { navigate } = useNavigate()
  return <Text onPress={() => navigate('StaticContent', { contentName: 'jobs' })}>All jobs</Text>
}

test('a screen whose code does not arrive can be asked for again', async () => {
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('Network request failed'))
    .mockResolvedValue({ default: Careers })
  const { getRoute } = await renderScreen('Careers', screen(load).screen)
  await userEvent.press(await shown.findByText('Try again'))
  await userEvent.press(await shown.findByText('All jobs'))
  expect(getRoute()).toEqual({ name: 'StaticContent', params: { contentName: 'jobs' } })
})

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
  shown.getByText('Something went wrong...')
  Faulty.mockImplementation(() => <Text>Drawn</Text>)
  await userEvent.press(shown.getByText('Try again'))
  shown.getByText('Drawn')
})
