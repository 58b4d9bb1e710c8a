/*
 * Drives the guests screen by its labels and buttons, and checks the rooms it hands over on
 * saving. `open` starts it with given rooms and a mock in place of the caller's `setGuests`. The
 * list of rooms is frozen like the rooms themselves, so a change that wrote into them would throw
 * instead of passing unnoticed. The search and the configuration are shared state, which is why
 * both are put back before each test.
 */
import { screen, userEvent, within } from '@testing-library/react-native'
import { renderScreen } from '../../../testing/renderScreen'
import { initialConfiguration, setConfiguration } from '#/session/localConfiguration'
import { type RoomGuests } from '../roomGuests'
import { searchFilters, startNewSearch } from '../searchFilters'
import GuestsSelectorScreen from './GuestsSelectorScreen'

/** Frozen, since what is handed in still belongs to the caller. */
const room = (adults: number, ...ages: number[]) =>
  Object.freeze({ adults, children: ages.length, childrenAge: Object.freeze(ages) }) as RoomGuests

async function open(...guests: RoomGuests[]) {
  const setGuests = jest.fn()
  const params = { guests: Object.freeze(guests) as RoomGuests[], setGuests }
  return { setGuests, ...(await renderScreen('GuestsSelector', GuestsSelectorScreen, { params })) }
}

/**
 * A room is found by the label of its group, so equal buttons in different rooms are told apart.
 */
const inRoom = (number: number) => within(screen.getByLabelText(`People in Room ${number}`))
const press = (name: string, place: ReturnType<typeof within> = screen) =>
  userEvent.press(place.getByRole('button', { name }))

beforeEach(() => {
  startNewSearch()
  setConfiguration(initialConfiguration)
})

// Full means nine people: 7 adults and 2 children take neither another adult nor another child,
// while 8 adults still get one child, who starts at 12. At the lower end one adult stays, and no
// children stay none.
test.each([
  ['Adults: one more', room(2), room(3)],
  ['Adults: one less', room(2, 4), room(1, 4)],
  ['Adults: one less', room(1), room(1)],
  ['Children: one more', room(2, 4), room(2, 4, 12)],
  ['Children: one less', room(2, 4, 9), room(2, 4)],
  ['Children: one less', room(2), room(2)],
  ['Adults: one more', room(7, 4, 9), room(7, 4, 9)],
  ['Children: one more', room(7, 4, 9), room(7, 4, 9)],
  ['Children: one more', room(8), room(8, 12)],
])('"%s" turns %j into %j, and leaves the other room alone', async (button, before, after) => {
  const { setGuests } = await open(room(3), before)
  await press(button, inRoom(2))
  await press('Save')
  // Comparing the whole list of calls also proves that saving hands over just once.
  expect(setGuests.mock.calls).toEqual([[[room(3), after]]])
})

test('an age is chosen among those that the server allows', async () => {
  setConfiguration({ ...initialConfiguration, maxChildrenAge: 2 })
  const { setGuests } = await open(room(2, 1, 2))
  await press('Child 2')
  const options = screen.getAllByTestId(/^FormSelect\.option/)
  // A maximum of 2 includes both itself and 0, hence three options.
  expect(options).toHaveLength(3)
  for (const [age, text] of ['Under 1 year old', '1 year old', '2 years old'].entries()) {
    expect(options[age]).toHaveTextContent(text)
  }
  await userEvent.press(options[0]!)
  await press('Save')
  expect(setGuests).toHaveBeenCalledWith([room(2, 1, 0)])
})

test('there are five rooms at most, and those after a deleted one move up', async () => {
  const { setGuests } = await open(room(1), room(3), room(4), room(5))
  expect(inRoom(1).queryByText('Delete Room')).toBeNull()
  await press('Add another room')
  expect(screen.queryByText('Add another room')).toBeNull()

  await press('Delete Room', inRoom(2))
  inRoom(2).getByText('4')
  screen.getByText('Add another room')
  await press('Save')
  // The room for 3 is gone, 4 and 5 have moved up, and the last is the added one with its two
  // adults.
  expect(setGuests).toHaveBeenCalledWith([room(1), room(4), room(5), room(2)])
})

test('"Clear" leaves one room for two, and going back hands nothing over', async () => {
  const { setGuests, getRoute } = await open(room(2), room(1, 5))
  await press('Clear')
  expect(screen.getByRole('button', { name: 'Clear' })).toBeDisabled()
  expect(screen.queryByText('People in Room 2')).toBeNull()

  await press('Back')
  expect(getRoute()?.name).toBe('TabNavigator')
  expect(setGuests).not.toHaveBeenCalled()
})

test('without a caller to hand them to, the guests become those of the search', async () => {
  const { getRoute } = await renderScreen('GuestsSelector', GuestsSelectorScreen)
  // With no `guests` in the params the screen starts from one room for two.
  await press('Children: one more')
  await press('Save')
  expect(searchFilters().guests).toEqual([room(2, 12)])
  expect(getRoute()?.name).toBe('TabNavigator')
})
