/*
 * Tests the place search through the rendered screen and a mocked network. Answers can be held
 * back, which makes the moment between typing and answer testable.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { holdAnswers } from '../../../testing/network'
import { renderScreen } from '../../../testing/renderScreen'
import DestinationSuggestionsScreen from './DestinationSuggestionsScreen'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const input = () => screen.getByTestId('DestinationSuggestionsScreen.textInput')

async function open(name: string) {
  const setLocation = jest.fn()
  const shown = await renderScreen('DestinationSuggestionsGlobal', DestinationSuggestionsScreen, {
    params: { location: { name, code: '', typeExperimental: '' }, setLocation },
  })
  return { ...shown, setLocation }
}

test('the search key takes the first place of the present text, not of the one before', async () => {
  // The screen opens with a place already chosen, so its name is searched first and Vienna is the
  // answer on show when the text changes.
  const { network, setLocation, getRoute } = await open('Vienna Airport (VIE)')
  await screen.findByText('Vienna Airport (VIE)')
  // Held before the text changes, or the answer could arrive ahead of the search key.
  const release = holdAnswers(network, 'rome')
  await fireEvent.changeText(input(), 'rome')
  await fireEvent(input(), 'submitEditing')
  // Vienna must not be taken here, although its answer came last.
  expect(setLocation).not.toHaveBeenCalled()

  await act(async () => release())
  await waitFor(() => expect(getRoute()?.name).toBe('TabNavigator'))
  // The outer array also fixes the number of calls: one pick, with one place.
  expect(setLocation.mock.calls).toMatchObject([[{ name: 'Rome Airport (FCO)' }]])
})

test('says why there are no places', async () => {
  // Three letters are enough to be asked, so this is an empty answer. The two letters below stay
  // under the minimum and bring back the hint to type.
  await open('qqq')
  await screen.findByText('No results')
  await fireEvent.changeText(input(), 'qq')
  await screen.findByText('to search for destinations')
  await fireEvent.changeText(input(), 'outage')
  expect(await screen.findByText(/Something went wrong/)).toBeOnTheScreen()
})
