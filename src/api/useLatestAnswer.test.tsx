import { act, screen, userEvent } from '@testing-library/react-native'
import { useState } from 'react'
import { Button, Text } from 'react-native'
import { comeBack, leaveApp } from '../../testing/appState'
import { letAnswersArrive } from '../../testing/network'
import { renderScreen } from '../../testing/renderScreen'
import { useHeldForm } from '#/ui/forms/heldForm'
import { checkConnectivity, monitorConnectivity } from './connectivity'
import { combine, useLatestAnswer } from './useLatestAnswer'

afterEach(() => jest.restoreAllMocks())

const night = 9 * 3_600_000
let timesAsked = 0
const ask = async () => `answer ${++timesAsked}`

function Page() {
  const price = useLatestAnswer('price', ask)
  const [isSending, setIsSending] = useState(false)
  useHeldForm(isSending)
  return (
    <>
      <Text>{`${price.answer}, ${combine([price]).status}`}</Text>
      <Button title="Send or end" onPress={() => setIsSending(!isSending)} />
    </>
  )
}

async function open() {
  timesAsked = 0
  const app = await renderScreen('EmailSettings', Page)
  await screen.findByText('answer 1, current')
  return app
}

test('after a night an answer stays on view, but counts no longer, until there is a connection to ask anew', async () => {
  const stop = monitorConnectivity()
  const { network } = await open()
  await leaveApp()
  network.isUp = false
  const check = holdSignOfLife()
  await comeBack(night)
  screen.getByText('answer 1, pending')
  await act(async () => check())
  await screen.findByText('answer 1, failed')
  expect(timesAsked).toBe(1)

  network.isUp = true
  await act(checkConnectivity)
  await screen.findByText('answer 2, current')
  await letAnswersArrive()
  expect(timesAsked).toBe(2)
  stop()
})

test('a check of the connection that is lost with an absence says nothing of the present one', async () => {
  const stop = monitorConnectivity()
  await open()
  const { fetch } = global
  let lose = () => {}
  global.fetch = () =>
    new Promise((_, reject) => (lose = () => reject(new TypeError('Network request failed'))))
  const formerCheck = checkConnectivity()
  global.fetch = fetch
  await leaveApp()
  await comeBack(night)
  lose()
  await act(() => formerCheck)
  await screen.findByText('answer 2, current')
  stop()
})

test('nothing is asked, nor told to have failed, while an order holds the form', async () => {
  const { network } = await open()
  await userEvent.press(screen.getByText('Send or end'))
  await leaveApp()
  network.isUp = false
  await comeBack(night)
  await act(checkConnectivity)
  screen.getByText('answer 1, pending')
  network.isUp = true
  await act(checkConnectivity)
  await letAnswersArrive()
  screen.getByText('answer 1, pending')
  await userEvent.press(screen.getByText('Send or end'))
  await screen.findByText('answer 2, current')
})

/** The web site's answer to the next check of the connection waits until the result is called. */
function holdSignOfLife() {
  const { fetch } = global
  let release = () => {}
  const released = new Promise<void>((resolve) => (release = resolve))
  global.fetch = async (...request) => {
    await released
    return fetch(...request)
  }
  return release
}
