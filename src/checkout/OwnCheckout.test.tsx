import { act, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { dates } from '../../testing/chosenRooms'
import { renderScreen } from '../../testing/renderScreen'
import { beginCheckout } from '#/rooms/form/checkout'
import { updateCheckoutFormFields } from '#/rooms/form/updateCheckoutFormFields'
import { setToken } from '#/session/storageItems'
import { useUser } from '#/session/userSession'
import { OwnCheckout } from './OwnCheckout'

interface Login {
  user: { login: { token: string } }
}

test.each([
  ['anna', 'CheckoutDetails'],
  ['ben', 'HotelDetails'],
])("when %s logs in above anna's checkout, the way back leads to %s", async (name, route) => {
  const checkout = beginCheckout()
  updateCheckoutFormFields(checkout, { email: 'anna@voyaro.example' })
  let begin = (_token: string) => {}
  function Step() {
    const [, dispatch] = useUser()
    begin = (token) => {
      setToken(token)
      dispatch({ type: 'SignIn', token })
    }
    return (
      <OwnCheckout>
        <Text>Anna</Text>
      </OwnCheckout>
    )
  }
  const { network, cover, goBack, getRoute } = await renderScreen('CheckoutDetails', Step, {
    token: 'session-of-anna',
    params: { checkout, dates, guests: [] },
  })
  screen.getByText('Anna')
  await cover('ContactOptions')
  const { data } = await network.backend.execute({
    query: `{ user { login(input: { email: "${name}@voyaro.example", password: "${name}-travels" }) { token } } }`,
    headers: {},
  })
  await act(async () => begin((data as unknown as Login).user.login.token))
  await goBack()
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())
  expect(getRoute()?.name).toBe(route)
  expect(screen.queryAllByText('Anna')).toHaveLength(route === 'CheckoutDetails' ? 1 : 0)
})
