import { screen } from '@testing-library/react-native'
import { fillIn, pressEnterIn } from '../../../testing/account'
import { renderScreen } from '../../../testing/renderScreen'
import ResetPasswordScreen from './ResetPasswordScreen'

test('the link is sent once the address is known and the backend is reached', async () => {
  const { network, getRoute } = await renderScreen('ResetPassword', ResetPasswordScreen)
  await fillIn({ Email: 'nobody@voyaro.example' })
  await pressEnterIn('Email')
  await screen.findByText('No account found with that email address!')

  network.isUp = false
  await fillIn({ Email: ' anna@voyaro.example' })
  await pressEnterIn('Email')
  await screen.findByText('Something went wrong.')

  network.isUp = true
  await pressEnterIn('Email')
  await screen.findByText('ResetPasswordConfirmation')
  expect(getRoute()?.params).toEqual({ email: ' anna@voyaro.example' })
})
