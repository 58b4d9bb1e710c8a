/*
 * Checks which controls appear under a banner and which route each of them opens, with which
 * parameters. A helper renders the component on a test screen and hands back two actions: setting
 * a destination, and pressing a text and reading the route. The destination is set through a
 * separately rendered hook, which works because the search filters are shared and not tied to one
 * component.
 */
import { act, renderHook, screen, userEvent } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { renderScreen } from '../../../testing/renderScreen'
import { getInitialDates } from '#/display/searchDates'
import { createLocation } from '#/display/searchLocation'
import { getNewRoomGuestsItem } from '#/search/roomGuests'
import { startNewSearch, useSearchFilters } from '#/search/searchFilters'
import { SearchWithBanner } from './SearchWithBanner'

const banner = { title: 'Deals', subtitle: '' }
const deal = { dealId: 7, dealType: 'PRICE_DEAL' } as const
const vienna = createLocation({ itemType: 'city', text: 'Vienna', id: '1' })

async function show(props: Partial<ComponentProps<typeof SearchWithBanner>>) {
  const { setLocation } = (await renderHook(useSearchFilters)).result.current
  const { getRoute } = await renderScreen('DealsSearch', () => (
    <SearchWithBanner banner={banner} {...props} />
  ))
  // A destination chosen this way redraws the screen that is already shown, hence the act. The
  // route is read after the press has finished, so it is the one the press has led to.
  return {
    chooseVienna: () => act(async () => setLocation(vienna)),
    /** Tells which route opens. */
    async press(text: string) {
      await userEvent.press(screen.getByText(text))
      return [getRoute()?.name, getRoute()?.params]
    },
  }
}

// The filters outlive a rendered screen. Without this reset Vienna would stay chosen in later
// tests, and the expectations of an empty location would depend on the order of the tests.
beforeEach(startNewSearch)

// The banner has an empty subtitle and a dealId without a dealType, so the second subtitle stays
// hidden and the entry buttons take the place of the form.
test('a second subtitle needs a first, and half a deal brings no form', async () => {
  await show({ banner: { ...banner, subtitle2: 'Second', asteriskText: '* Terms' }, dealId: 7 })
  screen.getByText('* Terms')
  expect(screen.queryByText(/Second/)).toBeNull()
  screen.getByText('Hotels')
  expect(screen.queryByText('Search')).toBeNull()
})

test.each([
  [
    'Hotel or Destination',
    'SearchSuggestionsGlobal',
    { location: createLocation(), showSearchResultsOnSelect: false, ...deal },
  ],
  ['Check-Out', 'DateRangePicker', { dates: getInitialDates() }],
  ['Guests & Rooms', 'GuestsSelector', { guests: [getNewRoomGuestsItem()] }],
  ['Meal Plan', 'MealTypeSelector', undefined],
  [
    'Search',
    'SearchSuggestions',
    { location: createLocation(), showSearchResultsOnSelect: true, ...deal },
  ],
])('in the form of a deal, %s opens %s', async (text, route, parameters) => {
  const { press } = await show(deal)
  expect(await press(text)).toEqual([route, parameters])
})

test('with a destination, Search opens the results of the deal', async () => {
  const { press, chooseVienna } = await show(deal)
  await chooseVienna()
  expect(await press('Search')).toEqual(['SearchListView', deal])
})

// Vienna is chosen twice: unticking clears the first choice, which the placeholder proves, and the
// second shows that Search then passes an empty object.
test('without its tick the deal is left out, and the destination has to be chosen anew', async () => {
  const { press, chooseVienna } = await show({ dealId: 7, dealType: 'FIXED_PRICE_DEAL' })
  await chooseVienna()
  await press('Show only VJ Deals')
  expect(screen.getByRole('checkbox')).not.toBeChecked()
  screen.getByText('Where are you going?')

  await chooseVienna()
  expect(await press('Search')).toEqual(['SearchListView', {}])
})
