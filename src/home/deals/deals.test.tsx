/*
 * Covers the way from the deals on the home page to the page of a deal and on to the search. The
 * tests render a block or a screen, press what a user would press, and then look at the route and
 * at the shared search filters. Those filters are started anew before each test.
 */
import { act, renderHook, screen, userEvent, waitFor, within } from '@testing-library/react-native'
import { renderScreen } from '../../../testing/renderScreen'
import { getOneNightStay } from '#/display/searchDates'
import { createLocation } from '#/display/searchLocation'
import { startNewSearch, useSearchFilters } from '#/search/searchFilters'
import { DealPropertiesSlider } from './DealPropertiesSlider'
import { DealsBlock } from './DealsBlock'
import { useDealsPropertiesQuery } from './DealsPropertiesQuery'
import DealsSearchScreen from './page/DealsSearchScreen'

/**
 * Gives a snapshot of the filters, so it has to be called again after a press to see what has
 * changed.
 */
const readSearch = async () => (await renderHook(useSearchFilters)).result.current
const points = { dealId: 71, dealType: 'PRICE_DEAL' } as const
const vouchers = { dealId: 72, dealType: 'BENEFIT_DEAL' } as const

beforeEach(startNewSearch)

// Rome is set first, since an empty location at the end would prove nothing if it had been empty
// from the start. The dates expected are one night, 14 days ahead.
test.each([
  ['Show PJ deals', points, /Nivolets/],
  ['Show VJ deals', vouchers, /Direvodiz/],
])('%s opens the deal for a night in two weeks, anywhere', async (link, deal, title) => {
  const { setLocation } = await readSearch()
  await act(async () => setLocation(createLocation({ text: 'Rome' })))
  const { getRoute } = await renderScreen('Home', DealsBlock, { token: 'session-of-ben' })
  await userEvent.press(await screen.findByText(link))

  expect(getRoute()).toMatchObject({
    name: 'DealsSearch',
    params: { ...deal, banner: { title: expect.stringMatching(title) } },
  })
  expect(await readSearch()).toMatchObject({
    location: createLocation(),
    dates: getOneNightStay(14),
  })
})

// One and the same property is passed as both deals, so two cards must appear. React reports
// repeated keys through console.error, which is why the calls are joined into one text and
// searched for that complaint. The spy still lets messages through and is removed at the end.
test('a property in both deals has two cards, without prices', async () => {
  function SameInBoth() {
    const result = useDealsPropertiesQuery()
    if (result.state !== 'data') return null
    const deal = { properties: result.data.dealsRecommendedProperties[0]!.properties.slice(0, 1) }
    return (
      <DealPropertiesSlider priceDeal={deal} benefitDeal={deal} navigateToHotelDetails={() => {}} />
    )
  }
  const complaints = jest.spyOn(console, 'error')
  await renderScreen('Home', SameInBoth)
  expect(await screen.findAllByText(/^Save up to/)).toHaveLength(2)
  expect(screen.queryByText(/€/)).toBeNull()
  expect(complaints.mock.calls.join()).not.toContain('same key')
  complaints.mockRestore()
})

// Choosing a country replaces the cities on show, and pressing a city stores it as the location
// while the deal goes into the route. The id is matched by its form, digits alone, so the test
// does not hang on a particular value.
test('a country shows its cities, and a city opens the search with the deal', async () => {
  const { getRoute } = await renderScreen('DealsSearch', DealsSearchScreen, { params: points })
  await screen.findByText('Cities in Australia')
  expect(within(screen.getByTestId('DealTopCitiesSlider')).getAllByRole('button')).toHaveLength(10)

  await userEvent.press(screen.getByText('Austria'))
  screen.getByText('4 cities to explore')
  await userEvent.press(screen.getByRole('button', { name: /^Vienna \d+ properties/ }))

  expect(getRoute()).toMatchObject({ name: 'HotelSearch', params: points })
  expect((await readSearch()).location).toEqual(
    createLocation({ itemType: 'city', text: 'Vienna', ids: [expect.stringMatching(/^\d+$/)] }),
  )
})

// No token is passed here, unlike in the test of the links, so the screen opens without a session.
test('a visitor is sent back from a voucher deal', async () => {
  const { getRoute } = await renderScreen('DealsSearch', DealsSearchScreen, { params: vouchers })
  await waitFor(() => expect(getRoute()?.name).toBe('TabNavigator'))
})

// With a dealId of 1 the countries end in an error. The checkbox belongs to the search form, so
// finding it shows that the failure is confined to its own part of the screen.
test('when the countries fail, the search of the deal stays', async () => {
  await renderScreen('DealsSearch', DealsSearchScreen, { params: { ...points, dealId: 1 } })
  await screen.findByText('Something went wrong...')
  screen.getByRole('checkbox', { name: 'Show only PJ Deals' })
})
