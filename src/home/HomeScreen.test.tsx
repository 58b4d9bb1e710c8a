import { useApolloClient } from '@apollo/client/react'
import { useNavigation } from '@react-navigation/native'
import { act, screen, userEvent, waitFor } from '@testing-library/react-native'
import { useEffect } from 'react'
import { ScrollView } from 'react-native'
import { comeBack, leaveApp } from '../../testing/appState'
import { renderScreen } from '../../testing/renderScreen'
import { checkConnectivity } from '#/api/connectivity'
import { config } from '#/config'
import { createLocation } from '#/display/searchLocation'
import { type ScrollToTopParameters } from '#/navigation/headerParameters'
import * as analyticsService from '#/platform/reports/analyticsService'
import { startNewSearch, useSearchFilters } from '#/search/searchFilters'
import { initialConfiguration, setConfiguration } from '#/session/localConfiguration'
import { setCurrency } from '#/session/storageItems'
import { useUser, type UserAction } from '#/session/userSession'
import { Colors } from '#/ui/theme'
import HomeScreen from './HomeScreen'

jest.mock('#/platform/reports/analyticsService')
const logEvent = jest.mocked(analyticsService.logEvent)

/** What the rest of the app sees and does while the home page is open. */
let app: {
  search: ReturnType<typeof useSearchFilters>
  dispatch: (action: UserAction) => void
  goBack: () => void
  forgetAnswers: () => Promise<unknown>
}

function WatchedHome() {
  const search = useSearchFilters()
  const [, dispatch] = useUser()
  const { goBack } = useNavigation()
  const client = useApolloClient()
  useEffect(() => {
    app = { search, dispatch, goBack, forgetAnswers: () => client.clearStore() }
  })
  return <HomeScreen />
}

async function openHome(options?: { token?: string; language?: string }) {
  const { network, getRoute } = await renderScreen('Home', WatchedHome, options)
  await screen.findByText('Rome')
  await screen.findByTestId('PropertyThumbnailItem.0')
  const timesAsked = (field: string) =>
    network.operations.filter(({ query }) => String(query).includes(field)).length
  const setConnected = (isUp: boolean) => {
    network.isUp = isUp
    return act(checkConnectivity)
  }
  return { network, getRoute, timesAsked, setConnected }
}

const headings = () => screen.getAllByRole('heading').map(({ props }) => props.children)
const setToday = (today: Date) => jest.setSystemTime(today)

beforeEach(() => {
  jest.useFakeTimers({ advanceTimers: true })
  config.AMPLITUDE_ENABLED = 'true'
  logEvent.mockClear()
  startNewSearch()
  setCurrency('EUR')
  setConfiguration(initialConfiguration)
})
afterEach(() => jest.useRealTimers())

test.each([
  ['a visitor', undefined, []],
  ['a user without cashback', 'session-of-anna', []],
  ['a member of the cashback programme', 'session-of-ben', ['Aurelis Luxury Voyaro']],
])('the blocks of %s', async (_, token, club) => {
  const { timesAsked } = await openHome({ token })
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(headings()).toEqual([
    'Your journey,\nNow with train & bus',
    'Your Voyaro',
    token ? 'PJ Benefit & VJ Benefit' : 'PJ Benefit',
    'Our Accommodation World',
    ...club,
    'Frequently Searched Destinations',
  ])
  expect(timesAsked('hasCashbackConnection')).toBe(token ? 1 : 0)
})

test('a recommended hotel opens for a night two weeks after the press, and leaves the search alone', async () => {
  jest.spyOn(Math, 'random').mockReturnValue(0.999)
  const { getRoute, network } = await openHome()
  jest.mocked(Math.random).mockRestore()
  const { data } = await network.backend.execute({
    query: `{ homePageTopRecommendedProperties { property {
      id propertyType name address { city country } dealTypes { type }
    } } }`,
  })
  const recommended: { property: Recommended }[] = JSON.parse(
    JSON.stringify(data),
  ).homePageTopRecommendedProperties
  const { id, propertyType, name, address } = recommended.find(
    ({ property }) => property.dealTypes[0]?.type === 'PRICE_DEAL',
  )!.property
  const { dates, location } = app.search

  setToday(new Date(2030, 11, 31, 23, 30))
  await userEvent.press(await screen.findByText(name))

  expect(getRoute()).toMatchObject({
    name: 'HotelDetails',
    params: {
      propertyId: id,
      propertyType,
      customDates: { checkIn: '2031-01-14', checkOut: '2031-01-15' },
    },
  })
  expect(app.search).toMatchObject({ dates, location })
  expect(logEvent).toHaveBeenLastCalledWith('home_element_clicked', {
    section: 'your_voyaro',
    pj_deal: true,
    vj_deal: false,
    category: '-',
    ...address,
  })
})

interface Recommended {
  id: string
  propertyType: string
  name: string
  address: object
  dealTypes: { type: string }[]
}

const someHotels = {
  itemType: 'properties',
  properties: expect.arrayContaining([expect.any(String)]),
} as const

test.each([
  ['Rome', '07-04', '07-05', { itemType: 'city', id: expect.stringMatching(/^\d+$/) }, []],
  ['Luxury Hotels', '07-04', '07-05', someHotels, [{ section: 'aurelis', category: 'luxury' }]],
  [
    'Apartments',
    '07-20',
    '07-21',
    someHotels,
    [{ section: 'accommodation_world', category: 'appartament' }],
  ],
  ['Villas', '08-19', '08-20', someHotels, [{ section: 'accommodation_world', category: 'villa' }]],
] as const)('on 20 June, %s searches from %s to %s', async (text, from, to, place, events) => {
  const { getRoute } = await openHome({ token: 'session-of-ben' })
  await act(async () => app.search.setMealType('HB'))
  const card = await screen.findByText(text)
  logEvent.mockClear()

  setToday(new Date(2030, 5, 20, 0, 30))
  await userEvent.press(card)

  expect(getRoute()?.name).toBe('SearchListView')
  expect(app.search.location).toEqual(createLocation({ ...place, text }))
  expect(app.search).toMatchObject({
    dates: { checkIn: `2030-${from}`, checkOut: `2030-${to}` },
    mealType: '',
  })
  expect(logEvent.mock.calls.map(([, properties]) => properties)).toMatchObject(events)
})

test.each([
  ['Hotels', 'HotelSearch', undefined],
  ['Transport', 'TransportSearch', undefined],
  ['Aurelis', 'Aurelis', 'aurelis'],
  ['Private Aurelis Villas', 'AurelisAccommodations', 'villas_yachts_jets'],
])('%s opens %s', async (text, route, category) => {
  const { getRoute } = await openHome({ token: 'session-of-ben' })
  await userEvent.press(await screen.findByText(text))
  expect(getRoute()?.name).toBe(route)
  expect(logEvent.mock.lastCall?.[1]?.category).toBe(category)
})

test('the opening is logged once, and once more for each return', async () => {
  const timesOpened = () => logEvent.mock.calls.filter(([event]) => event === 'home_opened').length
  await openHome()
  await act(async () => app.dispatch({ type: 'ChangeCurrency', currency: 'CHF' }))
  expect(timesOpened()).toBe(1)
  await userEvent.press(await screen.findByText('Rome'))
  await act(async () => app.goBack())
  expect(timesOpened()).toBe(2)
})

test('another currency brings all prices anew, and the tab still scrolls to the top', async () => {
  const { getRoute } = await openHome()
  await act(async () => {
    setCurrency('CHF')
    app.dispatch({ type: 'ChangeCurrency', currency: 'CHF' })
  })
  await screen.findAllByText(/^From CHF/)
  await screen.findByText('Rome')
  expect(screen.queryAllByText(/€/)).toEqual([])

  const { scrollToTop } = getRoute()?.params as ScrollToTopParameters
  await act(() => scrollToTop?.())
  expect(ScrollView.prototype.scrollTo).toHaveBeenLastCalledWith({ y: 0, animated: true })
})

test('what is shown stays while the connection goes and comes; only the banners are asked again', async () => {
  const { setConnected, timesAsked } = await openHome()
  const firstCard = screen.getByTestId('PropertyThumbnailItem.0')
  expect(timesAsked('homePageBanners')).toBe(1)

  await setConnected(false)
  await act(async () => app.dispatch({ type: 'Logout' }))
  await setConnected(true)

  await waitFor(() => expect(timesAsked('homePageBanners')).toBe(2))
  expect(timesAsked('homePageTop')).toBe(3)
  expect(firstCard).toBeOnTheScreen()
})

test('blocks that failed without a connection fill when it is back', async () => {
  const { setConnected } = await openHome({ token: 'session-of-ben' })
  await screen.findByText('Luxury Hotels')
  await setConnected(false)
  await act(app.forgetAnswers)
  await act(async () => app.dispatch({ type: 'ChangeCurrency', currency: 'CHF' }))
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(screen.getAllByText(/only with active internet connection/)).toHaveLength(4)

  await setConnected(true)
  for (const text of ['Rome', 'Villas', 'Luxury Hotels']) await screen.findByText(text)
  await screen.findByTestId('PropertyThumbnailItem.0')
})

test('an answer that is refused costs only its own place, and only until the next visit', async () => {
  const { network } = await openHome({ token: 'session-of-ben' })
  const { execute } = network.backend
  network.backend.execute = (operation) =>
    execute({ ...operation, query: String(operation.query).replace('LuxuryHotels', 'Nonsense') })
  await screen.findByText('Luxury Hotels')
  await act(app.forgetAnswers)
  await act(async () => app.dispatch({ type: 'ChangeCurrency', currency: 'CHF' }))

  await screen.findByText('Something went wrong...')
  expect(screen.queryByText('Luxury Hotels')).toBeNull()
  screen.getByText('Private Aurelis Villas')
  await screen.findByText('Rome')

  await act(() => jest.advanceTimersByTimeAsync(100))
  network.backend.execute = execute
  await userEvent.press(screen.getByText('Rome'))
  await act(async () => app.goBack())
  await screen.findByText('Luxury Hotels')
})

test('after a night all blocks ask anew, once, and no card changes its place', async () => {
  const { network, timesAsked } = await openHome({ token: 'session-of-ben' })
  await screen.findByText('Luxury Hotels')
  const cards = () =>
    screen
      .getAllByTestId(/^PropertyThumbnailItem/)
      .map((card) =>
        card
          .queryAll(({ type }) => type === 'Text')
          .flatMap(({ children }) => children.filter((child) => typeof child === 'string')),
      )
  const former = cards()
  network.backend.switchCampaign(true)
  await leaveApp()
  await comeBack(9 * 3_600_000)
  await waitFor(() => expect(cards()).not.toEqual(former))
  expect(cards().map(([name]) => name)).toEqual(former.map(([name]) => name))
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(
    ['Properties', 'AccommodationTypes', 'LuxuryHotels', 'Cities']
      .map((block) => `homePageTopRecommended${block}`)
      .concat('dealsRecommendedProperties', 'hasCashbackConnection')
      .map(timesAsked),
  ).toEqual([2, 2, 2, 2, 2, 2])
  jest.restoreAllMocks()
})

test('a campaign takes the place of logo and banner texts, and the first title turns white', async () => {
  setConfiguration({ ...initialConfiguration, campaignIsActive: true })
  await openHome()
  expect(screen.queryByLabelText('Voyaro')).toBeNull()
  expect(headings()[0]).toBe('Your Voyaro')
  expect(screen.getByText('Your Voyaro')).toHaveStyle({ color: Colors.white })
})
