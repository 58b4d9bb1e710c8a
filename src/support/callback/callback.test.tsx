/*
 * Tests the days on offer by themselves and then the whole screen against a test network, from the
 * filled form to the request and the confirmation. `open` draws the screen for a signed-in user,
 * and `holdAnswers` keeps a request under way until it is released. The tests that enter the last
 * name 'outage' expect a refusal.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native'
import { checkConnectivity } from '#/api/connectivity'
import { answerWith, fillIn, sentTo } from '../../../testing/account'
import { holdAnswers } from '../../../testing/network'
import { renderScreen } from '../../../testing/renderScreen'
import CallbackRequestScreen from './CallbackRequestScreen'
import { callbackDays, getSupportDay } from './callbackTimes'

const send = () => userEvent.press(screen.getByRole('button', { name: 'Send' }))

async function open() {
  const shown = await renderScreen('CallbackRequest', CallbackRequestScreen, {
    token: 'session-of-ida',
  })
  // The first name comes from the profile, so once it shows, the form is there and can be filled
  // in.
  await screen.findByDisplayValue('Ida')
  return shown
}

// The day of the request itself never counts: a Friday leads to the Monday three days later, as do
// the two days after it.
test.each([
  ['Thursday', '2030-03-14', '2030-03-15'],
  ['Friday', '2030-03-15', '2030-03-18'],
  ['Saturday', '2030-03-16', '2030-03-18'],
  ['Sunday', '2030-03-17', '2030-03-18'],
])('on %s, %s, the first call can be on %s', (_, today, day) => {
  expect(callbackDays(today).firstWeekday).toBe(day)
})

test('the day has begun once it has in Vienna', () => {
  // Months count from 0, so this is 14 March, 23:30 UTC. Vienna is an hour ahead in winter, where
  // it is already 00:30 on the 15th.
  jest.useFakeTimers({ now: Date.UTC(2030, 2, 14, 23, 30) })
  expect(getSupportDay()).toBe('2030-03-15')
  jest.useRealTimers()
})

test('the day and the last half hour are sent without seconds or zone', async () => {
  const { network, getRoute } = await open()
  await fillIn({ 'Last Name': 'Lind', 'Phone Number': '+4366412345' })
  // The first press opens the list at the slot chosen so far, the second picks the new one.
  await userEvent.press(screen.getByText('09:00 - 09:30'))
  await userEvent.press(screen.getByText('16:30 - 17:00'))
  await send()
  await waitFor(() => expect(getRoute()?.name).toBe('ContactConfirmation'))
  expect(sentTo('userRequestCallbackForm', network)).toEqual([
    {
      input: {
        country: 'AT',
        name: 'Ida Lind',
        phone: '+4366412345',
        date: `${callbackDays(getSupportDay()).firstWeekday}T16:30`,
        isConversationRecordForbidden: false,
      },
    },
  ])
})

test('what is changed after the press neither shows nor counts, until a refusal frees the form', async () => {
  const { network } = await open()
  // The answer is held back, so what follows happens while the request is under way.
  const release = holdAnswers(network, 'userRequestCallbackForm')
  const lastName = screen.getByLabelText('Last Name')
  await fillIn({ 'Last Name': 'outage' })
  await send()
  await userEvent.type(lastName, 's')
  await userEvent.press(screen.getByText('09:00 - 09:30'))
  // The list of times must not have opened.
  expect(screen.queryByText('10:30 - 11:00')).toBeNull()
  expect(lastName).toHaveDisplayValue('outage')

  await act(async () => release())
  await screen.findByText('Please try again.')
  await userEvent.type(lastName, 's')
  expect(lastName).toHaveDisplayValue('outages')
})

// The slot differs from the first one, so finding it after the return shows that the entries were
// kept. After the refusal the open form still has them; once it is left, the next one starts again
// at 09:00.
test('who comes back while it is sent sees the call that was asked for, also when that fails', async () => {
  const { network, goBack, cover } = await open()
  const release = holdAnswers(network, 'userRequestCallbackForm')
  await fillIn({ 'Last Name': 'outage' })
  await userEvent.press(screen.getByText('09:00 - 09:30'))
  await userEvent.press(screen.getByText('10:30 - 11:00'))
  await send()
  await goBack()
  await cover('CallbackRequest')
  await screen.findByText('10:30 - 11:00')

  await act(async () => release())
  await screen.findByText('Please try again.')
  expect(screen.getByLabelText('Last Name')).toHaveDisplayValue('outage')
  await goBack()
  await cover('CallbackRequest')
  await screen.findByText('09:00 - 09:30')
})

test('a callback that exists already is confirmed too', async () => {
  const { network, getRoute } = await open()
  answerWith(network, { data: { userRequestCallbackForm: 'CALLBACK_ALREADY_EXISTS' } })
  await send()
  await waitFor(() => expect(getRoute()?.name).toBe('ContactConfirmation'))
})

// The two messages belong to the first name and the phone number. The last name comes from the
// profile and passes, as the test above shows by sending it unchanged.
test('a blank name and a number of five characters are not sent', async () => {
  const { network } = await open()
  await fillIn({ 'First Name': ' ', 'Phone Number': '+4366' })
  await send()
  expect(screen.getAllByText('This field is required.')).toHaveLength(2)
  expect(sentTo('userRequestCallbackForm', network)).toEqual([])
})

test('the entries outlast a refusal and a lost connection', async () => {
  const { network } = await open()
  await fillIn({ 'Last Name': 'outage' })
  await send()
  expect(await screen.findByText('Please try again.')).toBeOnTheScreen()
  // Goes offline and back, and checks each time so that the app notices. A form that was taken
  // down meanwhile could lose its entries.
  for (const isUp of [false, true]) {
    network.isUp = isUp
    await act(checkConnectivity)
  }
  expect(screen.getByLabelText('Last Name')).toHaveDisplayValue('outage')
  expect(screen.getByRole('button', { name: 'Send' })).toBeEnabled()
})
