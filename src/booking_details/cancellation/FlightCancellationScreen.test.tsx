import { act, fireEvent, screen, userEvent } from '@testing-library/react-native'
import { ofAnna, ordersSent } from '../../../testing/bookings'
import { holdAnswers } from '../../../testing/network'
import { renderScreen } from '../../../testing/renderScreen'
import FlightCancellationScreen from './FlightCancellationScreen'

const input = () => screen.getByLabelText(/^Please describe/)
const sendButton = () => screen.getByRole('button', { name: 'Send request' })

async function show() {
  const onMessageSent = jest.fn()
  const params = { bookingNumber: ofAnna.flight, onMessageSent }
  return {
    onMessageSent,
    ...(await renderScreen('FlightCancellation', FlightCancellationScreen, {
      params,
      token: ofAnna.token,
    })),
  }
}

test('a message of 2 to 2000 characters is sent as typed', async () => {
  const { network, onMessageSent, getRoute } = await show()
  await fireEvent.changeText(input(), 'x')
  expect(sendButton()).toBeDisabled()
  const userMessage = ' '.padEnd(2000, 'x')
  await fireEvent.changeText(input(), userMessage)
  await fireEvent.changeText(input(), 'y'.repeat(2001))
  await userEvent.press(sendButton())

  expect(await screen.findByText('We will contact you soon.')).toBeOnTheScreen()
  expect(ordersSent(network).map(({ variables }) => variables)).toEqual([
    { input: { userMessage, bookingNumber: ofAnna.flight } },
  ])
  expect(onMessageSent).toHaveBeenCalledTimes(1)
  expect(getRoute()?.name).toBe('TabNavigator')
})

test('a refused request keeps the message', async () => {
  const { onMessageSent } = await show()
  await fireEvent.changeText(input(), 'outage')
  await userEvent.press(sendButton())
  expect(await screen.findByText('Please try again.')).toBeOnTheScreen()
  expect(input()).toHaveDisplayValue('outage')
  expect(sendButton()).toBeEnabled()
  expect(onMessageSent).not.toHaveBeenCalled()
})

test('a message that fails after its page was closed is found there again', async () => {
  const { network, goBack, cover } = await show()
  await fireEvent.changeText(input(), 'outage')
  const release = holdAnswers(network)
  await userEvent.press(sendButton())
  await goBack()
  await act(async () => release())
  expect(await screen.findByText('Please try again.')).toBeOnTheScreen()
  await cover('FlightCancellation', { bookingNumber: ofAnna.flight })
  expect(input()).toHaveDisplayValue('outage')
})
