/*
 * Runs the filter screen through its visible controls and checks both the count on its button and
 * what ends up stored. The four hotels cost 120, 250 and 480 per night, with Bare having no price
 * at all. The stored filters are shared by all tests, so they are reset before each one; tests
 * that need a stored choice set it before they open the screen.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native'
import { renderScreen } from '../../../testing/renderScreen'
import { rateOf, resultOf } from '../../../testing/searchResult'
import {
  advancedSearchFilters,
  initialAdvancedSearchFilters,
  resetFilters,
  setFilters,
} from '../advancedSearchFilters'
import SearchFiltersScreen from './SearchFiltersScreen'

const has = (...names: string[]) => ({ basic: names.map((name) => ({ name, iconName: null })) })

// For two nights.
const properties = [
  resultOf('Alba', [rateOf(240)], { stars: 4.5, amenities: has('WiFi', 'Pool') }),
  resultOf('Bare', [], { stars: 4 }),
  resultOf('Cove', [rateOf(500)], { stars: 2, amenities: has('WiFi') }),
  resultOf('Dune', [rateOf(960)], { stars: 5 }),
]

/**
 * `params` override the defaults, and `token` opens the screen with a session.
 */
const open = (params = {}, token?: string) =>
  renderScreen('SearchFilters', SearchFiltersScreen, {
    params: { properties, nightsCount: 2, ...params },
    token,
  })
const press = (role: string, name: string) => userEvent.press(screen.getByRole(role, { name }))
const thumb = (name: string) => screen.getByRole('adjustable', { name })
/**
 * Takes the first match, as the slider's thumb goes by the same name as the input.
 */
const input = (name: string) => screen.getAllByLabelText(name)[0]!
const expectCount = (count: string) => expect(screen.getByText(`Show ${count}`)).toBeTruthy()

beforeEach(resetFilters)

test('counts at every tick, and stores the choice only with its button', async () => {
  const { getRoute } = await open()
  expectCount('4 results')
  await press('radio', 'Price low to high')
  expectCount('4 results')
  await press('checkbox', '4 stars')
  // Alba's 4.5 stars count as 4. Bare has four stars too but no rate, and is not counted once a
  // filter is on, whereas sorting alone kept all four.
  expectCount('1 result')
  await press('checkbox', '2 stars')
  await press('checkbox', 'WiFi')
  // Three kinds of choices are made by now, yet nothing may be stored before the button is
  // pressed.
  expect(advancedSearchFilters()).toEqual(initialAdvancedSearchFilters)

  await press('button', 'Show 2 results')
  // The untouched slider is stored as -1 on both ends, not as the 100 to 500 it shows. The stars
  // keep the order of the ticks.
  expect(advancedSearchFilters()).toMatchObject({
    priceRange: { min: -1, max: -1 },
    stars: [4, 2],
    amenities: ['WiFi'],
    sorting: 'priceAsc',
  })
  expect(getRoute()?.name).toBe('SearchListView')
})

test('takes digits alone as a price, and only what lies within the slider', async () => {
  await open()
  expect(input('Minimum')).toHaveDisplayValue('€100')
  expect(input('Maximum')).toHaveDisplayValue('€500')

  await fireEvent(input('Maximum'), 'focus')
  await fireEvent.changeText(input('Maximum'), '€ 2x60')
  expectCount('2 results')
  // 26 lies below the minimum of 100, so the range stays at 260: the count does not move, and
  // leaving the input brings €260 back.
  await fireEvent.changeText(input('Maximum'), '26')
  expectCount('2 results')
  await fireEvent(input('Maximum'), 'blur')
  expect(input('Maximum')).toHaveDisplayValue('€260')

  await fireEvent(thumb('Maximum'), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  })
  // One step up from 260 lands on 300, the next multiple of 50, not on 310.
  expect(input('Maximum')).toHaveDisplayValue('€300')
  await fireEvent.changeText(input('Maximum'), '9999')
  // Both amounts are cut, the maximum to 500 and the minimum one step lower to 450. Only Dune at
  // 480 is left.
  await fireEvent.changeText(input('Minimum'), '9999')
  await press('button', 'Show 1 result')
  expect(advancedSearchFilters().priceRange).toEqual({ min: 450, max: 500 })
})

test('offers what is stored although no result has it, and clears it', async () => {
  // These prices reach beyond the 100 to 500 of the results, so the slider has to widen to show
  // them.
  setFilters({ priceRange: { min: 20, max: 900 }, amenities: ['Sauna'] })
  await open()
  expect(thumb('Minimum')).toHaveAccessibilityValue({ min: 20, max: 900, now: 20 })
  expect(screen.getByRole('checkbox', { name: 'Sauna' })).toBeChecked()
  expect(screen.getByRole('button', { name: 'Show 0 results' })).toBeDisabled()

  await press('button', 'Clear')
  expect(screen.getByRole('button', { name: 'Clear' })).toBeDisabled()
  // Clearing touches the form alone; the stored amenity stays until the button is pressed.
  expect(advancedSearchFilters().amenities).toEqual(['Sauna'])
  await press('button', 'Show 4 results')
  expect(advancedSearchFilters()).toMatchObject(initialAdvancedSearchFilters)
})

// A single price, or none, leaves nothing to slide between. Bare is still counted, since no filter
// is on.
test.each([[[resultOf('Alba', [rateOf(300)])]], [[resultOf('Bare', [])]]])(
  'has no slider without a span of prices',
  async (properties) => {
    await open({ properties })
    expect(screen.queryByText('Price per night')).toBeNull()
    expectCount('1 result')
  },
)

test('promises no count for the search without its deal', async () => {
  // No hotel has one star, so the count is 0. Unticking the deal that the search was made with
  // still has to leave the button enabled, and without a number.
  setFilters({ priceDealsOnly: true, stars: [1] })
  await open({ dealType: 'PRICE_DEAL' })
  expect(screen.queryByText('Show only VJ Deals')).toBeNull()
  await press('checkbox', 'Show only PJ Deals')
  expect(screen.getByRole('button', { name: 'Show Results' })).toBeEnabled()
})

test('offers voucher deals to members of the cashback programme', async () => {
  await open({}, 'session-of-ben')
  // Waits for the row, which appears only after the user's details have arrived.
  expect(await screen.findByText('Show only VJ Deals')).toBeTruthy()
})
