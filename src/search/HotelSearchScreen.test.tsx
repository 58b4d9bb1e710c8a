import { act, screen, userEvent } from '@testing-library/react-native'
import { renderScreen } from '../../testing/renderScreen'
import { getInitialDates } from '#/display/searchDates'
import { createLocation } from '#/display/searchLocation'
import { type Routes } from '#/navigation/routes'
import HotelSearchScreen from './HotelSearchScreen'
import { initialSearchFilters, searchFilters, startNewSearch } from './searchFilters'

const rome = createLocation({ itemType: 'city', id: '812', text: 'Rome' })
const dates = { checkIn: '2040-05-03', checkOut: '2040-05-10' }
const guests = [{ adults: 2, children: 1, childrenAge: [0] }]

const choices = [
  { field: /Hotel or Destination/, setter: 'setLocationExt', value: rome, shown: 'Rome' },
  { field: /Check-Out/, setter: 'setDates', value: dates, shown: '10 May 40' },
  { field: /Guests & Rooms/, setter: 'setGuests', value: guests, shown: '3 Guests · 1 Room' },
  { field: /Meal Plan/, setter: 'setMealType', value: 'HB', shown: 'Half Board' },
] as const

const button = (name: string | RegExp) => screen.getByRole('button', { name })
const clean = () => screen.getByTestId('NavBarTextButton')

async function open(params?: Routes['HotelSearch']) {
  const { getRoute, goBack } = await renderScreen('HotelSearch', HotelSearchScreen, { params })
  /** Does what the picker behind a field does, and tells how it was opened. */
  async function pick({ field, setter, value }: (typeof choices)[number]) {
    await userEvent.press(button(field))
    const picker = getRoute() as { name: string; params: Record<string, (value: unknown) => void> }
    await act(() => picker.params[setter]!(value))
    await goBack()
    return picker
  }
  return { getRoute, pick }
}

beforeEach(() => {
  searchFilters(initialSearchFilters)
  startNewSearch()
})

test('the pickers change copies, and only Search makes them the current search', async () => {
  const before = searchFilters()
  const { pick, getRoute } = await open()
  expect(button('Search')).toBeDisabled()

  const pickers = []
  for (const choice of choices) pickers.push(await pick(choice))
  expect(pickers).toMatchObject([
    {
      name: 'SearchSuggestionsGlobal',
      params: { location: before.location, showSearchResultsOnSelect: false },
    },
    { name: 'DateRangePicker', params: { dates: getInitialDates() } },
    { name: 'GuestsSelector', params: { guests: before.guests } },
    { name: 'MealTypeSelector' },
  ])
  expect(searchFilters()).toBe(before)

  await userEvent.press(button('Search'))
  expect(searchFilters()).toMatchObject({ location: rome, dates, guests, mealType: 'HB' })
  expect(getRoute()?.name).toBe('SearchListView')
  expect(getRoute()?.params).toEqual({ referer: 'hotelSearch' })
})

test.each(choices)('"Clean" takes back $shown', async (choice) => {
  const { pick } = await open()
  expect(clean()).toBeDisabled()
  await pick(choice)
  screen.getByText(choice.shown)

  await userEvent.press(clean())
  expect(screen.queryByText(choice.shown)).toBeNull()
  expect(clean()).toBeDisabled()
})

describe('opened for a deal', () => {
  const deal = { dealId: 71, dealType: 'PRICE_DEAL' } as const

  test('destination and results are limited to it', async () => {
    const { pick, getRoute } = await open(deal)
    expect(screen.getByRole('checkbox', { name: 'Show only PJ Deals' })).toBeChecked()
    expect((await pick(choices[0])).params).toMatchObject(deal)
    await userEvent.press(button('Search'))
    expect(getRoute()?.params).toEqual({ ...deal, referer: 'hotelSearch' })
  })

  test('unticking it asks for the destination again, and the search is free of it', async () => {
    searchFilters({ ...searchFilters(), location: rome })
    const { pick, getRoute } = await open(deal)
    screen.getByText('Rome')
    await userEvent.press(screen.getByRole('checkbox'))
    screen.getByText('Where are you going?')
    expect(searchFilters().location).toBe(rome)

    expect((await pick(choices[0])).params.dealId).toBeUndefined()
    await userEvent.press(button('Search'))
    expect(getRoute()?.params).toEqual({ referer: 'hotelSearch' })
  })

  test('without its id the box starts unticked', async () => {
    await open({ dealType: 'FIXED_PRICE_DEAL' })
    expect(screen.getByRole('checkbox', { name: 'Show only VJ Deals' })).not.toBeChecked()
  })
})
