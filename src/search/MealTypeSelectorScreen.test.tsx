import { screen, userEvent } from '@testing-library/react-native'
import { renderScreen } from '../../testing/renderScreen'
import { initialConfiguration, setConfiguration } from '#/session/localConfiguration'
import MealTypeSelectorScreen from './MealTypeSelectorScreen'
import { searchFilters } from './searchFilters'

beforeAll(() =>
  setConfiguration({ ...initialConfiguration, availableMealTypes: ['HB', 'XY', 'BB'] }),
)

test('the plans of the server that have a name follow "Show All", and each hands over its code', async () => {
  const setMealType = jest.fn()
  const { getRoute } = await renderScreen('MealTypeSelector', MealTypeSelectorScreen, {
    params: { setMealType },
  })
  const rows = screen.getAllByText(/Show All|Board|Breakfast/)
  expect(rows.map(({ children }) => children.join(''))).toEqual([
    'Show All',
    'Half Board',
    'Breakfast',
  ])

  await userEvent.press(rows[1]!)
  expect(setMealType.mock.calls).toEqual([['HB']])
  expect(searchFilters().mealType).toBe('')
  expect(getRoute()?.name).toBe('TabNavigator')
})

test('without a caller to hand it to, the plan becomes that of the search', async () => {
  await renderScreen('MealTypeSelector', MealTypeSelectorScreen)
  await userEvent.press(screen.getByText('Breakfast'))
  expect(searchFilters().mealType).toBe('BB')
})
