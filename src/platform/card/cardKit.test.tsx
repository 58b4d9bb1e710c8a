import { handleURLCallback, StripeProvider } from '@stripe/stripe-react-native'
import { render } from '@testing-library/react-native'
import { addEventListener } from 'expo-linking'
import { View } from 'react-native'

jest.mock('@stripe/stripe-react-native', () => ({
  StripeProvider: jest.fn(() => null),
  handleURLCallback: jest.fn(),
}))
jest.mock('expo-linking', () => ({ addEventListener: jest.fn(() => ({ remove() {} })) }))

// All other tests get the browser's twin.
const { CardKit } = jest.requireActual<typeof import('./cardKit')>('./cardKit')

test("a bank's own check can return to the app, and its link reaches the kit", async () => {
  await render(
    <CardKit publishableKey="key">
      <View />
    </CardKit>,
  )
  expect(jest.mocked(StripeProvider).mock.lastCall?.[0].urlScheme).toBe('voyaro')

  const [, onLink] = jest.mocked(addEventListener).mock.lastCall!
  onLink({ url: 'voyaro://safepay' })
  expect(handleURLCallback).toHaveBeenCalledWith('voyaro://safepay')
})
