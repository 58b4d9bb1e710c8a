import { act, screen, userEvent } from '@testing-library/react-native'
import { Button } from 'react-native'
import { renderScreen } from '../../testing/renderScreen'
import { Toast } from '#/ui/notices/Toast'
import { reportError } from '#/reporting/reportError'
import { setToken } from '#/session/storageItems'
import { checkConnectivity } from './connectivity'
import { RefusedOrder, useOrder } from './useOrder'

jest.mock('#/reporting/reportError')

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime })
beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
})
afterEach(() => jest.useRealTimers())

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
const lost = () => Promise.reject(new Error('Network request failed'))
const nothing = () => Promise.resolve(undefined)
const found = () => Promise.resolve('found')

const press = () => user.press(screen.getByText(/^Send/))

async function open(
  run: () => Promise<string>,
  lookUp?: () => Promise<string | undefined>,
  looksByLogin = false,
) {
  const outcomes: string[] = []
  const sent = jest.fn(run)
  const looks = jest.fn(lookUp)
  function Form() {
    const { send, isSending } = useOrder('the order')
    const order = () =>
      send({
        context: 'Form',
        run: sent,
        lookUp: lookUp && looks,
        looksByLogin,
        onDone: (answer, place) => outcomes.push(`${answer} ${place}`),
        onFailure: () => outcomes.push('refused'),
      })
    return <Button title={isSending ? 'Sending' : 'Send'} onPress={order} />
  }
  const shown = await renderScreen('EmailSettings', Form, { token: 'session-of-anna' })
  return { ...shown, outcomes, sent, looks }
}

test.each([
  ['an answer', async () => 'done', found, ['done inFront'], 0],
  ['a refusal', () => Promise.reject(new RefusedOrder('no')), found, ['refused'], 0],
  ['a lost answer to what was done', lost, found, ['found inFront'], 1],
  ['a lost order', lost, nothing, ['refused'], 3],
  ['a lost answer that cannot be looked up', lost, undefined, ['refused'], 0],
])('%s ends the order', async (_, run, lookUp, ending, looksTaken) => {
  const { outcomes, looks } = await open(run, lookUp)
  await press()
  await wait(20_000)
  expect(outcomes).toEqual(ending)
  expect(looks).toHaveBeenCalledTimes(looksTaken)
  screen.getByText('Send')
})

test.each([
  [false, 'found inFront', 5],
  [true, 'refused', 3],
])('looks without an answer go on; by login: %s', async (looksByLogin, ending, looksTaken) => {
  let unanswered = 4
  const lookUp = () => (unanswered-- > 0 ? lost() : found())
  const { outcomes, looks } = await open(lost, lookUp, looksByLogin)
  await press()
  await wait(60_000)
  expect(outcomes).toEqual([ending])
  expect(looks).toHaveBeenCalledTimes(looksTaken)
})

test.each([
  ['without an outage', 0, false, [0, 3, 9]],
  ['after an outage', 7, false, [0, 3, 9, 21, 45, 75, 105, 135, 138, 144]],
  ['by login', 7, true, [0, 3, 9]],
])('%s it is looked up at certain seconds', async (_, unanswered, looksByLogin, seconds) => {
  const { looks } = await open(lost, () => (unanswered-- > 0 ? lost() : nothing()), looksByLogin)
  const times: number[] = []
  const look = looks.getMockImplementation()
  looks.mockImplementation(() => {
    times.push(Date.now())
    return look!()
  })
  await press()
  await wait(600_000)
  expect(times.map((time) => (time - times[0]!) / 1000)).toEqual(seconds)
  screen.getByText('Send')
})

test('the word on a former order does not stand over the next one', async () => {
  await open(found)
  await act(async () => Toast.showError('Something went wrong.', ''))
  screen.getByText('Something went wrong.')
  await press()
  expect(screen.queryByText('Something went wrong.')).toBeNull()
})

test('what became of an order is asked again once the connection is back', async () => {
  const { network, outcomes, looks } = await open(
    async () => {
      network.isUp = false
      await checkConnectivity()
      return lost()
    },
    () => (network.isUp ? found() : lost()),
  )
  await press()
  await wait(600_000)
  expect(outcomes).toEqual([])
  expect(looks).toHaveBeenCalledTimes(1)
  screen.getByText('Sending')

  network.isUp = true
  await act(checkConnectivity)
  await wait(0)
  expect(outcomes).toEqual(['found inFront'])
})

test('without a connection nothing is sent that could be lost', async () => {
  const { network, outcomes, sent } = await open(async () => 'done', found)
  network.isUp = false
  await press()
  await wait(0)
  expect(outcomes).toEqual(['refused'])
  expect(sent).not.toHaveBeenCalled()
})

test('nothing is sent for somebody else who has logged in while the connection was checked', async () => {
  const { outcomes, sent } = await open(async () => 'done', found)
  const { fetch } = global
  global.fetch = (...request) => {
    setToken('session-of-ben')
    return fetch(...request)
  }
  await press()
  await wait(0)
  expect(outcomes).toEqual([])
  expect(sent).not.toHaveBeenCalled()
})

test('its outcome is told also to who has left, and a second one waits for it', async () => {
  const { outcomes, sent, goBack } = await open(
    () => new Promise((resolve) => setTimeout(resolve, 5000, 'done')),
  )
  await press()
  await press()
  await goBack()
  await wait(5000)
  expect(outcomes).toEqual(['done closed'])
  expect(sent).toHaveBeenCalledTimes(1)
})

test.each([
  ['done', async () => 'done'],
  ['lost', lost],
])('nobody who has taken over the device is told that it was %s', async (_, end) => {
  const { outcomes } = await open(async () => {
    setToken('session-of-ben')
    return end()
  }, found)
  await press()
  await wait(20_000)
  expect(outcomes).toEqual([])
  expect(reportError).not.toHaveBeenCalled()
  screen.getByText('Send')
})
