import {
  CardField as KitField,
  confirmPayment,
  handleURLCallback,
  initStripe,
} from '@stripe/stripe-react-native'
import { act, render, screen, userEvent } from '@testing-library/react-native'
import { addEventListener } from 'expo-linking'
import { Text } from 'react-native'
import { type BillingDetails, type CardFieldProps } from './cardTypes'

jest.mock('@stripe/stripe-react-native', () => ({
  CardField: jest.fn(),
  confirmPayment: jest.fn(),
  handleURLCallback: jest.fn(),
  initStripe: jest.fn(async () => {}),
}))
jest.mock('expo-linking', () => ({ addEventListener: jest.fn(() => ({ remove() {} })) }))

// All other tests get the browser's twin.
const { CardField, CardKit, confirmCardPayment } =
  jest.requireActual<typeof import('./cardKit')>('./cardKit')

const renderKit = () =>
  render(
    <CardKit
      publishableKey="key"
      failure={({ message }, start) => <Text onPress={() => void start()}>{message}</Text>}
    >
      <Text>The card</Text>
    </CardKit>,
  )

test('the card field waits for the key of its kit', async () => {
  let takeKey = () => {}
  jest.mocked(initStripe).mockReturnValueOnce(new Promise((resolve) => (takeKey = resolve)))
  await renderKit()
  expect(screen.queryByText('The card')).toBeNull()

  await act(async () => takeKey())
  expect(screen.getByText('The card')).toBeOnTheScreen()
})

test('a kit that has not started can be started once more', async () => {
  jest.mocked(initStripe).mockRejectedValueOnce(new Error('No kit'))
  await renderKit()
  await userEvent.press(screen.getByText('No kit'))
  expect(screen.getByText('The card')).toBeOnTheScreen()
})

test("a bank's own check can return to the app, and its link reaches the kit", async () => {
  await renderKit()
  expect(jest.mocked(initStripe).mock.lastCall?.[0].urlScheme).toBe('voyaro')

  const [, onLink] = jest.mocked(addEventListener).mock.lastCall!
  onLink({ url: 'voyaro://safepay' })
  expect(handleURLCallback).toHaveBeenCalledWith('voyaro://safepay')
})

test('only the payment in front has a field, and the one below begins anew', async () => {
  jest.useFakeTimers()
  const drawField = ({ placeholders }: CardFieldProps) => <Text>{placeholders.number}</Text>
  jest.mocked(KitField as unknown as typeof drawField).mockImplementation(drawField)
  const onChange = jest.fn()
  const fieldsOf = (...payments: string[]) => (
    <>
      {payments.map((number) => (
        <CardField
          key={number}
          placeholders={{ number, expiration: '', cvc: '' }}
          look={{} as CardFieldProps['look']}
          onChange={(isComplete) => onChange(number, isComplete)}
          placeOfScreen={['below', 'above'].indexOf(number)}
        />
      ))}
    </>
  )
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
  const shown = () => screen.queryAllByText(/below|above/).map(({ children }) => children[0])
  await render(fieldsOf('below'))
  await pass(0)
  expect(shown()).toEqual(['below'])

  for (const [payments, inFront] of [
    [['below', 'above'], 'above'],
    [['below'], 'below'],
    [['above'], 'above'],
  ] as const) {
    await screen.rerender(fieldsOf(...payments))
    await pass(400)
    expect(shown()).toEqual([])
    await pass(100)
    expect(shown()).toEqual([inFront])
  }
  expect(onChange.mock.calls).toEqual([['below', false]])

  // A page below can load late.
  await screen.rerender(fieldsOf('below', 'above'))
  await pass(500)
  expect(shown()).toEqual(['above'])
  expect(onChange).toHaveBeenCalledTimes(1)
})

const intent = { id: 'pi_1', status: 'RequiresCapture' }
const lost = { error: { code: 'Failed', message: 'IOException', type: null } }
const declined = { error: { code: 'Failed', message: 'No money', type: 'card_error' } }

test.each([
  ['accepted', { paymentIntent: intent }, undefined, intent],
  ['declined', declined, undefined, { id: 'pi_1', status: 'RequiresPaymentMethod' }],
  ['accepted, but the answer was lost', lost, { status: 'requires_capture' }, intent],
  ['lost on its way', lost, { status: 'canceled' }, { id: 'pi_1', status: 'Canceled' }],
  ['without any word on its end', lost, new Error('offline'), 'offline'],
  ['of a key that the provider refuses', lost, 401, 'The card provider answered with 401'],
])('a payment %s', async (_, answer, lookUp, outcome) => {
  jest.useFakeTimers()
  await renderKit()
  jest.mocked(confirmPayment).mockResolvedValue(answer as never)
  global.fetch = jest.fn(async () => {
    if (lookUp instanceof Error) throw lookUp
    return typeof lookUp === 'number'
      ? new Response('', { status: lookUp })
      : new Response(JSON.stringify(lookUp))
  })

  const payment = confirmCardPayment('pi_1_secret_2', {} as BillingDetails).catch(
    (error: Error) => error.message,
  )
  await jest.advanceTimersByTimeAsync(5000)
  expect(await payment).toEqual(outcome)
  expect(jest.mocked(fetch).mock.calls).toEqual(
    lookUp
      ? [
          [
            'https://api.stripe.com/v1/payment_intents/pi_1?client_secret=pi_1_secret_2',
            { headers: { Authorization: 'Bearer key' } },
          ],
        ]
      : [],
  )
})
