import { useIsFocused, useRoute } from '@react-navigation/native'
import { act, render, screen, userEvent } from '@testing-library/react-native'
import { useEffect, type ComponentProps } from 'react'
import { config } from '#/config'
import { LanguageProvider } from '#/i18n/localization'
import { useNavigate, type Navigate } from '#/navigation/useNavigate'
import { beginCheckout } from '#/rooms/form/checkout'
import { UserProvider, type UserState } from '#/session/userSession'
import { MainStack } from './MainStack'

/** What a phone knows of links; `report` hands one to the running app. */
const mockLinks = { waiting: null as string | null, report: (_link: string) => {} }

jest.mock('expo-linking', () => ({
  getLinkingURL: () => mockLinks.waiting,
  clearInitialURL: () => (mockLinks.waiting = null),
  addEventListener: (_type: string, listener: (event: { url: string }) => void) => {
    mockLinks.report = (url) => listener({ url })
    return { remove: () => {} }
  },
}))

jest.mock('./screen', () => ({
  screen: (_load: unknown, options: unknown) => ({ screen: MockScreen, options }),
}))

jest.mock('#/home/HomeScreen', () => ({ __esModule: true, default: MockScreen }))
jest.mock('#/payment/complete/FormerPayments', () => ({ FormerPayments: () => null }))

/** Stands on every route and hands out what its screen would have. */
function MockScreen() {
  const { name, params } = useRoute()
  const navigate = useNavigate()
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused) shown = { ...navigate, name, params }
  })
  return null
}

let shown: Navigate & { name: string; params?: object }
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime })

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const start = (firstScreen?: 'Home' | 'Bookings' | 'LoginOrRegister') =>
  render(app({ firstScreen }))

const app = (props: ComponentProps<typeof MainStack>) => (
  <LanguageProvider language="EN_US">
    <MainStack {...props} />
  </LanguageProvider>
)

/** Does what a screen would do, and tells which one shows then. */
async function go(way: (from: Navigate) => void) {
  await act(async () => way(shown))
  await letTabsChange()
  return shown.name
}
const back = () => go(({ goBack }) => goBack())

async function pressTab(name: string) {
  await user.press(screen.getByTestId(`Tabs.${name}`))
  await letTabsChange()
}

const letTabsChange = () => act(async () => jest.advanceTimersByTime(100))

test('the confirmation of a purchase closes at a logout', async () => {
  const settings = { language: 'EN_US', currency: 'EUR' }
  const appOf = (person: UserState) => (
    <UserProvider value={[person, () => {}]}>
      <LanguageProvider language="EN_US">
        <MainStack />
      </LanguageProvider>
    </UserProvider>
  )
  await render(appOf({ kind: 'LoggedIn', token: 'anna', ...settings }))
  await go(({ navigate }) => navigate('BookingConfirmation', { bookingNumber: 'V-1' }))
  await pressTab('Account')
  await screen.rerender(appOf({ kind: 'Anonymous', sessionExpired: false, ...settings }))
  expect(shown.name).toBe('Account')
  await pressTab('Bookings')
  expect(shown.name).toBe('Bookings')
})

describe('the first screen', () => {
  test('is Home by default', async () => {
    await start()
    expect(shown.name).toBe('Home')
  })

  test('can be Bookings, within its tab', async () => {
    await start('Bookings')
    expect(shown.name).toBe('Bookings')
    expect(screen.getByTestId('Tabs.Bookings')).toBeSelected()
    await pressTab('Home')
    expect(shown.name).toBe('Home')
  })

  test('can be the login, above Home', async () => {
    await start('LoginOrRegister')
    expect(shown.name).toBe('LoginOrRegister')
    expect(await back()).toBe('Home')
  })
})

describe('a screen', () => {
  beforeEach(() => start())

  test('opens a route in any tab by its name, above the first one there', async () => {
    await go(({ navigate }) => navigate('HotelDetails', { propertyId: '7' }))
    await go(({ navigate }) => navigate('BookingConfirmation', { bookingNumber: 'A1' }))
    expect(shown).toMatchObject({ name: 'BookingConfirmation', params: { bookingNumber: 'A1' } })
    expect(screen.getByTestId('Tabs.Bookings')).toBeSelected()
    expect(await back()).toBe('Bookings')
  })

  test('closes the search when it goes home and on to another tab in one go', async () => {
    await go(({ navigate }) => navigate('HotelSearch'))
    await go(({ navigate }) => navigate('HotelDetails', { propertyId: '7' }))
    await go(({ navigate }) => {
      navigate('Home')
      navigate('BookingConfirmation', { bookingNumber: 'A1' })
    })
    expect(shown.name).toBe('BookingConfirmation')
    await pressTab('Home')
    expect(shown.name).toBe('Home')
  })

  test('opens a route above an open one of that name, or returns to that', async () => {
    await go(({ navigate }) => navigate('Login', { email: 'anna@voyaro.example' }))
    await go(({ navigate }) => navigate('HotelDetails', { id: '7' }))
    await go(({ navigate }) => navigate('Login'))
    expect(shown.params).toBeUndefined()
    expect(await back()).toBe('HotelDetails')

    await go(({ returnTo }) => returnTo('Login', { referer: 'bookings' }))
    expect(shown).toMatchObject({
      name: 'Login',
      params: { email: 'anna@voyaro.example', referer: 'bookings' },
    })
    expect(await back()).toBe('Home')
  })

  test('returns to an open route of a tab instead of opening a copy', async () => {
    await go(({ navigate }) => navigate('HotelSearch', { dealId: 3 }))
    await go(({ navigate }) => navigate('DealsSearch'))
    await go(({ navigate }) => navigate('SearchListView'))
    await go(({ navigate }) => navigate('HotelSearch'))
    expect(shown).toMatchObject({ name: 'HotelSearch', params: { dealId: 3 } })
    expect(await back()).toBe('Home')
  })

  test('opens the club in the tab that is selected, else in the search', async () => {
    await pressTab('More')
    await go(({ navigate }) => navigate('Aurelis'))
    expect(screen.getByTestId('Tabs.More')).toBeSelected()
    expect(await back()).toBe('More')

    await pressTab('Account')
    await go(({ navigate }) => navigate('Aurelis'))
    expect(screen.getByTestId('Tabs.Home')).toBeSelected()
    expect(await back()).toBe('Home')
  })

  test('can open another hotel above a hotel, a copy, and a route in its own place', async () => {
    await go(({ navigate }) => navigate('HotelDetails', { id: '7' }))
    await go(({ push }) => push('HotelDetails', { propertyId: '7' }))
    await go(({ navigate }) => navigate('HotelSearchGlobal'))
    await go(({ push }) => push('HotelSearchGlobal'))
    await go(({ replace }) => replace('ContactOptions'))
    expect(shown.name).toBe('ContactOptions')
    expect(await back()).toBe('HotelSearchGlobal')
    await back()
    expect(shown.params).toEqual({ propertyId: '7' })
    await back()
    expect(shown.params).toEqual({ id: '7' })
  })

  test('closes itself alone, also by two quick taps and when it is covered', async () => {
    await go(({ navigate }) => navigate('HotelDetails', { id: '7' }))
    await go(({ navigate }) => navigate('HotelSearchGlobal'))
    const covered = shown
    await go(({ navigate }) => navigate('ContactOptions'))
    expect(await go(() => covered.goBack())).toBe('ContactOptions')
    const twice = await go(({ goBack }) => {
      goBack()
      goBack()
    })
    expect(twice).toBe('HotelDetails')
  })

  test('gives up its own place when it is covered, not that of the route above', async () => {
    await go(({ navigate }) => navigate('HotelSearchGlobal'))
    const covered = shown
    await go(({ navigate }) => navigate('HotelDetails', { id: '7' }))
    expect(await go(() => covered.replace('ContactOptions'))).toBe('HotelDetails')
    expect(await back()).toBe('ContactOptions')
    expect(await back()).toBe('Home')
  })

  test('gets the answer of a picker that it opens', async () => {
    const setMealType = jest.fn()
    await go(({ navigate }) => navigate('MealTypeSelector', { setMealType }))
    const picker = shown.params as { setMealType: (mealType: string) => void }
    await go(({ goBack }) => {
      picker.setMealType('HB')
      goBack()
    })
    expect(setMealType).toHaveBeenCalledWith('HB')
    expect(shown.name).toBe('Home')
  })

  test('offers "Clean" while there is something to clean', async () => {
    const onHeaderRightPress = jest.fn()
    await go(({ navigate }) => navigate('DateRangePicker'))
    await go(({ setParams }) => setParams({ onHeaderRightPress }))
    await user.press(screen.getByText('Clean'))
    expect(onHeaderRightPress).not.toHaveBeenCalled()
    await go(({ setParams }) => setParams({ isHeaderRightActive: true }))
    await user.press(screen.getByText('Clean'))
    expect(onHeaderRightPress).toHaveBeenCalledTimes(1)
  })
})

test('a press on a tab scrolls its first screen to the top and leads there', async () => {
  await start()
  const shownAtScroll: string[] = []
  const scrollToTop = () => shownAtScroll.push(shown.name)
  await go(({ setParams }) => setParams({ scrollToTop }))

  await go(({ navigate }) => navigate('HotelSearch'))
  await go(({ navigate }) => navigate('DealsSearch'))
  await pressTab('Home')
  expect(shown.name).toBe('Home')

  await go(({ navigate }) => navigate('HotelSearch'))
  await pressTab('Bookings')
  await pressTab('Home')
  expect(shown.name).toBe('HotelSearch')
  expect(shownAtScroll).toEqual(['DealsSearch', 'Bookings'])
})

describe('a link', () => {
  const link = `https://${config.LINK_HOST}/detail?id=12`
  const stored = (id: string) => `https://${config.LINK_HOST}/dl/${id}`
  const arrive = (link: string) => act(async () => mockLinks.report(link))

  test('that came before the first screen opens above it, once', async () => {
    mockLinks.waiting = link
    await start()
    expect(shown).toMatchObject({ name: 'HotelDetails', params: { id: '12' } })
    expect(await back()).toBe('Home')

    await screen.unmount()
    await start()
    expect(shown.name).toBe('Home')
  })

  test('that came before the gate has gone waits for that', async () => {
    mockLinks.waiting = link
    await render(app({ isBehindGate: true }))
    expect(shown.name).toBe('Home')
    await screen.rerender(app({ isBehindGate: false }))
    expect(shown).toMatchObject({ name: 'HotelDetails', params: { id: '12' } })
    expect(await back()).toBe('Home')
  })

  test('opens above whatever shows, and one from elsewhere does not', async () => {
    await start()
    await go(({ navigate }) => navigate('HotelDetails', { propertyId: '7' }))
    await arrive(link)
    await arrive('https://evil.example/detail?id=13')
    expect(shown.params).toEqual({ id: '12' })
    await back()
    expect(shown.params).toEqual({ propertyId: '7' })
  })

  test('that is stored is asked after anew when it is opened once more', async () => {
    await start()
    for (const id of ['a', 'a', 'b']) {
      const former = shown.goBack
      await arrive(stored(id))
      expect(shown).toMatchObject({ name: 'DeepLink', params: { id } })
      expect(shown.goBack).not.toBe(former)
    }
    expect(await back()).toBe('Home')
  })

  test('leaves a page that shows what it asks for, and takes the place of one that has failed', async () => {
    await start()
    await go(({ navigate }) => navigate('HotelDetails', { propertyId: '12', requestId: 'r' }))
    await go(({ setParams }) => setParams({ answerLink: () => 'shown' }))
    await arrive(link)
    expect(shown.params).toMatchObject({ propertyId: '12' })
    expect(shown.params).not.toHaveProperty('id')

    await go(({ setParams }) => setParams({ answerLink: () => 'failed' }))
    await arrive(link)
    expect(shown.params).toMatchObject({ id: '12', requestId: 'r' })
    expect(await back()).toBe('Home')
  })

  const toHotel = ({ replace }: Navigate) => replace('HotelDetails', { propertyId: '12' })
  const onwards = ({ push }: Navigate) => push('ContactOptions')
  test.each([
    ['whose page is in front when the session ends is seen after the log-in', link, [], true],
    ['that is stored is so, too, once its hotel shows', stored('a'), [toHotel], true],
    ['whose page was left before the session ended is not', link, [onwards], false],
  ])('%s', async (_, link, ways, isInFront) => {
    await start()
    await arrive(link)
    for (const way of ways) await go(way)
    await screen.unmount()
    await start('LoginOrRegister')
    expect(shown.name).toBe('LoginOrRegister')
    expect(await back()).toBe(isInFront ? 'HotelDetails' : 'Home')
  })

  test('that comes during a checkout leads to a checkout of its own', async () => {
    const stayAt = (id: string) => {
      const dates = { checkIn: '2030-01-10', checkOut: '2030-01-12' }
      return { checkout: beginCheckout(), dates, guests: [], property: { id, aurelis: false } }
    }
    await start()
    const first = stayAt('7')
    await go(({ navigate }) => navigate('CheckoutOverview', first))
    await arrive(link)
    await go(({ navigate }) => navigate('CheckoutOverview', stayAt('12')))
    expect(await back()).toBe('HotelDetails')
    expect(await back()).toBe('CheckoutOverview')
    expect(shown.params).toEqual(first)
  })
})
