import { act, fireEvent, screen, userEvent, waitFor, within } from '@testing-library/react-native'
import { AccessibilityInfo, Platform } from 'react-native'
import { hotelsIn } from '../../backend/world/hotels/hotels'
import { findCity } from '../../backend/world/places/cities'
import { comeBack, leaveApp } from '../../testing/appState'
import { type Network } from '../../testing/network'
import { renderScreen } from '../../testing/renderScreen'
import { beginNewEra } from '#/api/client/cacheEra'
import { checkConnectivity } from '#/api/connectivity'
import { getOneNightStay } from '#/display/searchDates'
import { createLocation, type SearchLocation } from '#/display/searchLocation'
import { type Routes } from '#/navigation/routes'
import { initialSearchFilters, type Search, searchFilters } from '#/search/searchFilters'
import {
  advancedSearchFilters,
  initialAdvancedSearchFilters,
  setFilters,
} from './advancedSearchFilters'
import SearchListViewScreen from './SearchListViewScreen'

const city = (text: string, more: Partial<SearchLocation> = {}) =>
  createLocation({ itemType: 'city', text, id: String(findCity(text).id), ...more })
const resultsOf = (name: string) => `${hotelsIn(findCity(name)).length} results`

function open(search: Partial<Search>, params?: Routes['SearchListView']) {
  searchFilters({ ...initialSearchFilters, dates: getOneNightStay(10), ...search })
  return renderScreen('SearchListView', SearchListViewScreen, { params })
}

const change = (search: Partial<Search>) =>
  act(() => void searchFilters({ ...searchFilters(), ...search }))
const press = (name: string | RegExp) =>
  userEvent.press(screen.getAllByRole('button', { name })[0]!)
const names = () =>
  screen.getAllByTestId('SearchResultCard.name').map(({ children }) => children[0])
const dealsAsked = ({ operations }: Network) => operations.map(({ variables }) => variables?.dealId)
const patiently = { timeout: 20_000 }
const see = (text: string | RegExp) => screen.findByText(text, {}, patiently)

async function layOutMap() {
  await fireEvent(screen.getByTestId('SearchMap'), 'layout', {
    nativeEvent: { layout: { width: 4000 } },
  })
}

async function setConnection(network: Network, isUp: boolean) {
  network.isUp = isUp
  await act(checkConnectivity)
}

beforeEach(beginNewEra)

test('lists the hotels of a city for the stay, and opens one', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility')
  const guests = [
    { adults: 2, children: 1, childrenAge: [4] },
    { adults: 1, children: 0, childrenAge: [] },
  ]
  const { getRoute } = await open({ location: city('Vienna'), guests })
  await see(resultsOf('Vienna'))
  expect(announce).toHaveBeenCalledWith(resultsOf('Vienna'))
  expect(screen.getByTestId('HeaderFiltersButton')).toHaveTextContent(
    /^Vienna, .*, 2 Rooms, 4 Guests$/,
  )
  expect(screen.getAllByText('1 Night, 4 Guests')).toHaveLength(names().length)

  const { id, name, source } = hotelsIn(findCity('Vienna'))[0]!
  await userEvent.press(screen.getByText(name))
  expect(getRoute()).toMatchObject({
    name: 'HotelDetails',
    params: { propertyId: id, propertyType: source, requestId: expect.stringContaining(id) },
  })
})

test('keeps the searched hotel first however one sorts, and says when a filter hides it', async () => {
  const { id, name, stars } = hotelsIn(findCity('Vienna')).find(({ stars }) => stars === 3)!
  await open({ location: createLocation({ itemType: 'hotel', text: name, id }) })
  await see('You searched for')
  await act(() => setFilters({ sorting: 'starsDesc' }))
  expect(names()[0]).toBe(name)
  expect(screen.getByText('More Hotels in the Surrounding Area')).toBeTruthy()

  await act(() => setFilters({ stars: [stars + 1] }))
  expect(screen.getByText('Oops...')).toBeTruthy()
  expect(names()).not.toContain(name)
  expect(screen.getByRole('button', { name: /Filter/ })).toHaveTextContent('Filter2')
})

test('applies the filters to the next search too, and forgets them with the screen', async () => {
  const { goBack } = await open({ location: city('Vienna') })
  await see(resultsOf('Vienna'))
  await act(() => setFilters({ amenities: ['Moon view'] }))
  await change({ location: city('Graz') })
  await see('0 results')
  expect(screen.getByRole('button', { name: 'Map' })).toBeDisabled()
  await goBack()
  expect(advancedSearchFilters()).toEqual(initialAdvancedSearchFilters)
})

test('offers ideas for tonight where nothing is found', async () => {
  const guests = [{ adults: 1, children: 0, childrenAge: [] }]
  await open({ location: city('Vienna'), mealType: 'AI', guests })
  await see('Your Next Destination')
  expect(screen.getByText('Oops...')).toBeTruthy()
  expect(screen.getAllByText('1 Night, 2 Adults')).toHaveLength(names().length)
})

test('ideas do not pass for the answer on the map: the list comes first', async () => {
  await open({ location: city('Vienna') })
  await see(resultsOf('Vienna'))
  await press('Map')
  await change({ mealType: 'AI' })
  await see('Oops...')
  await press('Map')
  expect(screen.queryByText('Oops...')).toBeNull()
})

describe('a deal', () => {
  const deal = { dealId: 71, dealType: 'PRICE_DEAL' } as const

  test('is searched from the first request on, and only while its filter is set', async () => {
    const { network, getRoute } = await open({ location: city('Salzburg') }, deal)
    await see(/^\d+ results?$/)
    await act(() => setFilters({ priceDealsOnly: false }))
    await see(resultsOf('Salzburg'))
    expect(dealsAsked(network)).toEqual([71, undefined])
    await press('Back')
    expect(getRoute()?.name).toBe('Home')
  })

  test.each([
    ['hotelSearch', 'HotelSearch'],
    [undefined, 'DealsSearch'],
  ] as const)('from %s leads back to %s', async (referer, route) => {
    const { getRoute } = await open({ location: city('Salzburg') }, { ...deal, referer })
    await see(/^\d+ results?$/)
    await press('Back')
    expect(getRoute()?.name).toBe(route)
  })

  test('without hotels is left, but not from under another screen', async () => {
    const { cover, goBack, getRoute } = await open({ location: city('Salzburg') }, deal)
    await see(/^\d+ results?$/)
    await cover('HotelDetails')
    await change({ mealType: 'AI' })
    const hidden = { includeHiddenElements: true }
    await waitFor(
      () => expect(screen.queryByText('Fetching the best prices', hidden)).toBeNull(),
      patiently,
    )
    expect(getRoute()?.name).toBe('HotelDetails')
    await goBack()
    await see('Sorry no hotels available.')
    expect(getRoute()?.name).toBe('DealsSearch')
  })
})

describe('the map', () => {
  test('selects the hotel that a card asks for, and the way back leads over the list', async () => {
    const { getRoute, network } = await open({ location: city('Vienna') })
    await see(resultsOf('Vienna'))
    const third = String(names()[2])
    await userEvent.press(screen.getAllByText('Show in map')[2]!)
    await layOutMap()
    expect(names()).toEqual([third])

    const map = screen.getByTestId('FakeMap')
    await fireEvent(map, 'press', { nativeEvent: {} })
    expect(screen.queryByTestId('SearchResultCard')).toBeNull()
    await press(new RegExp(`^${third}, €`))
    expect(names()).toEqual([third])
    await act(() => setFilters({ sorting: 'priceAsc' }))
    expect(screen.queryByTestId('SearchResultCard')).toBeNull()

    // The second tap of two must not close the results as well.
    await press('Back')
    await press('Back')
    expect(screen.getByText(resultsOf('Vienna'))).toBeTruthy()
    expect(getRoute()?.name).toBe('SearchListView')
    await act(() => new Promise((resolve) => setTimeout(resolve, 1000)))
    await press('Back')
    expect(getRoute()?.name).toBe('Home')
    expect(network.operations).toHaveLength(1)
  })

  test('stays with the hotels when one has no location, and names the searched place', async () => {
    const { latitude: lat, longitude: lng } = findCity('Hamburg')
    await open({ location: city('Hamburg', { poi: { lat, lng } }) })
    await see(resultsOf('Hamburg'))
    expect(screen.getAllByText('Show in map')).toHaveLength(names().length - 1)
    await press('Map')
    await layOutMap()
    // Fitted as far as the equator, the map would show them all as one cluster.
    expect(
      within(screen.getByTestId('FakeMap')).getAllByRole('button', { name: /€/ }).length,
    ).toBeGreaterThan(3)
    await press('Center of Hamburg')
    expect(screen.getByText('Center of Hamburg')).toBeTruthy()
  })

  test('shows the prices of the day after a night, and lies where it was left', async () => {
    const { network } = await open({ location: city('Vienna') })
    await see(resultsOf('Vienna'))
    const third = String(names()[2])
    await userEvent.press(screen.getAllByText('Show in map')[2]!)
    await layOutMap()
    const map = screen.getByTestId('FakeMap')
    await fireEvent(map, 'press', { nativeEvent: {} })
    const markers = () =>
      within(map)
        .getAllByRole('button')
        .map(({ props }) => String(props.accessibilityLabel).split(', €'))
    const places = () => markers().map(([name]) => name)
    const priceOf = (name: string) => markers().find(([each]) => each === name)![1]
    const [formerPlaces, formerPrice] = [places(), priceOf(third)]

    network.backend.switchCampaign(true)
    await leaveApp()
    await comeBack(9 * 3_600_000)
    await waitFor(() => expect(priceOf(third)).not.toBe(formerPrice), patiently)
    expect(places()).toEqual(formerPlaces)
    jest.restoreAllMocks()
  })

  test('is not offered on an Android phone without a key for maps', async () => {
    const system = jest.replaceProperty(Platform, 'OS', 'android')
    await open({ location: city('Vienna') })
    await see(resultsOf('Vienna'))
    expect(screen.queryByText(/map/i)).toBeNull()
    system.restore()
  })
})

test('repeats the last three searches without a connection, within the session', async () => {
  const offline = /only with active internet connection/
  const { network } = await open({ location: city('Vienna') })
  for (const name of ['Vienna', 'Graz', 'Basel', 'Milan']) {
    await change({ location: city(name) })
    await see(hotelsIn(findCity(name))[0]!.name)
  }
  await setConnection(network, false)
  await change({ location: city('Graz') })
  await see(resultsOf('Graz'))
  await change({ location: city('Vienna') })
  await see(offline)

  await act(beginNewEra)
  await change({ location: city('Graz') })
  await see(offline)
  await setConnection(network, true)
  await see(resultsOf('Graz'))
})
