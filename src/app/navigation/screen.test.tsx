import { screen as shown, userEvent } from '@testing-library/react-native'
import { Text } from 'react-native'
import { renderScreen } from '../../../testing/renderScreen'
import { useNavigate } from '#/navigation/useNavigate'
import { screen } from './screen'

function Careers() {
  const { navigate } = useNavigate()
  return <Text onPress={() => navigate('StaticContent', { contentName: 'jobs' })}>All jobs</Text>
}

test('a screen whose code does not arrive can be asked for again', async () => {
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('Network request failed'))
    .mockResolvedValue({ default: Careers })
  const { getRoute } = await renderScreen('Careers', screen(load).screen, { language: 'DE_DE' })
  await userEvent.press(await shown.findByText('Bitte versuchen Sie es erneut.'))
  await userEvent.press(await shown.findByText('All jobs'))
  expect(getRoute()).toEqual({ name: 'StaticContent', params: { contentName: 'jobs' } })
})
