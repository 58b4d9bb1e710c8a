/*
 * Presses the buttons of the travellers screen and checks the record that Save hands to
 * setTravellers.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { renderScreen } from '../../../testing/renderScreen'
import TravellersSelectorScreen from './TravellersSelectorScreen'

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
/**
 * Eight travellers, one short of the limit of nine.
 */
const travellers = { adultsCount: 7, childrenCount: 1, childrenAge: [4] }

async function saveAfter(...presses: string[]) {
  const setTravellers = jest.fn()
  await renderScreen('TravellersSelector', TravellersSelectorScreen, {
    params: { travellers, setTravellers },
  })
  // Pressed one after another, since a later press must see the counts left by the earlier one.
  for (const name of [...presses, 'Save']) await press(name)
  return setTravellers.mock.calls[0][0]
}

test('hands back the very record that came in when nothing was touched', async () => {
  // Checks identity, not equality, because the search form recognises untouched default travellers
  // by their record.
  expect(await saveAfter()).toBe(travellers)
})

test('takes nine travellers at most', async () => {
  // The first press makes nine and adds a child aged 12; the other two change nothing.
  expect(await saveAfter('Children: one more', 'Children: one more', 'Adults: one more')).toEqual({
    adultsCount: 7,
    childrenCount: 2,
    childrenAge: [4, 12],
  })
})

test('clears to two adults', async () => {
  expect(await saveAfter('Clear')).toEqual({ adultsCount: 2, childrenCount: 0, childrenAge: [] })
})
