import { setImmediate as nextTurn } from 'node:timers/promises'
import AsyncStorage from '@react-native-async-storage/async-storage'
import { act, render, screen, userEvent } from '@testing-library/react-native'
import * as SecureStore from 'expo-secure-store'
import { GraphQLError } from 'graphql'
import { comeBack, leaveApp } from '../../testing/appState'
import { createNetwork } from '../../testing/network'
import { config } from '#/config'
import * as device from '#/platform/device'
import * as analyticsService from '#/platform/reports/analyticsService'
import { keyValueStore } from '#/platform/storage/keyValueStore'
import { initialConfiguration, localConfiguration } from '#/session/localConfiguration'
import { AppRoot } from './AppRoot'

jest.mock('#/platform/device', () => ({
  __esModule: true,
  ...jest.requireActual('#/platform/device'),
}))

jest.mock('#/platform/reports/analyticsService')

const mockRemoveFile = jest.fn()
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'cache' },
  File: class {
    exists = true
    delete: () => void
    constructor(folder: string, name: string) {
      this.delete = () => mockRemoveFile(`${folder}/${name}`)
    }
  },
}))

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime })
let network: ReturnType<typeof createNetwork>

beforeEach(async () => {
  jest.useFakeTimers()
  mockRemoveFile.mockClear()
  await AsyncStorage.clear()
  network = createNetwork()
  localConfiguration(initialConfiguration)
  Object.assign(device, { appVersion: '1.0.0' })
})

afterEach(() => jest.useRealTimers())

async function start(stored: Record<string, string> = {}) {
  for (const [key, value] of Object.entries(stored)) await AsyncStorage.setItem(key, value)
  await render(<AppRoot />)
}

/** Lets time pass in small steps, between which answers arrive. */
async function wait(time: number) {
  for (let left = time; left > 0; left -= 100) {
    await act(async () => {
      jest.advanceTimersByTime(Math.min(left, 100))
      await nextTurn()
    })
  }
}

test('the first start leads through the onboarding to the tabs, the next one goes there at once', async () => {
  await start()
  await wait(3400)
  expect(screen.queryByTestId('Onboarding.container')).toBeNull()
  await wait(200)
  await user.press(screen.getByTestId('Onboarding.skipButton'))
  await wait(100)
  screen.getByText('SEARCH')

  await screen.unmount()
  await start()
  await wait(3600)
  screen.getByText('SEARCH')
})

test('the home is drawn behind the gate, and opens complete when it goes', async () => {
  config.AMPLITUDE_ENABLED = 'true'
  const logEvent = jest.mocked(analyticsService.logEvent)
  const timesAsked = (field: string) =>
    network.operations.filter(({ query }) => String(query).includes(field)).length
  // What fails there is asked for once more.
  const { execute } = network.backend
  network.backend.execute = (operation) =>
    execute({ ...operation, query: String(operation.query).replace('TopRecommendedC', 'No') })

  await start({ skipOnboarding: '1', token: 'session-of-ben' })
  await wait(3000)
  screen.getByText('Aurelis Luxury Voyaro', { includeHiddenElements: true })
  expect(screen.queryByText('Aurelis Luxury Voyaro')).toBeNull()
  expect(screen.queryByTestId('Tabs.Home')).toBeNull()
  expect(logEvent).not.toHaveBeenCalled()
  network.backend.execute = execute

  await wait(500)
  screen.getByText('Aurelis Luxury Voyaro')
  expect(logEvent.mock.calls).toEqual([['home_opened']])
  await wait(500)
  screen.getByText('Rome')
  expect(timesAsked('homePageBanners')).toBe(1)
  expect(timesAsked('isBetaTester')).toBe(1)
  expect(timesAsked('homePageTopRecommendedProperties')).toBe(1)
})

test('the language, currency and session of the last run are restored', async () => {
  await start({ skipOnboarding: '1', token: 'session-of-anna', language: 'de', currency: 'CHF' })
  await wait(3600)
  screen.getByText('SUCHE')
  expect(await AsyncStorage.getItem('language')).toBe('DE_DE')
  expect(network.operations.at(-1)?.headers).toMatchObject({
    authorization: 'Bearer session-of-anna',
    'x-api-locale': 'de-DE',
    'x-api-currency': 'CHF',
  })
})

test('without a connection the bookings open, and the onboarding is left for the next time', async () => {
  network.isUp = false
  await start()
  await wait(3600)
  screen.getByText('It seems you are offline, however you can still see your bookings.')
  expect(screen.getByTestId('Tabs.Bookings')).toBeSelected()
  expect(await AsyncStorage.getItem('skipOnboarding')).toBeNull()
})

test('the configuration is fetched when the connection is back, and again if that fails', async () => {
  const { backend } = network
  network.isUp = false
  await start()
  await wait(3600)
  network.backend = { ...backend, execute: async () => ({ data: null }) }
  network.isUp = true
  await wait(18_000)
  expect(localConfiguration().availableMealTypes).toEqual([])

  network.backend = backend
  await wait(5500)
  expect(localConfiguration().availableMealTypes).toContain('BB')
  expect(screen.getByTestId('Tabs.Bookings')).toBeSelected()
})

test('after a long absence the configuration is taken over, and nothing else of its answer', async () => {
  await start({ skipOnboarding: '1' })
  await wait(3600)
  const { backend, operations } = network
  const beAway = async (minutes: number) => {
    await leaveApp()
    await comeBack(minutes * 60_000)
    await wait(2000)
  }
  const timesAsked = () =>
    operations.filter(({ query }) => String(query).includes('campaignIsActive')).length
  backend.switchCampaign(true)
  Object.assign(device, { appVersion: '0.8.0' })
  await beAway(14)
  expect([timesAsked(), localConfiguration().campaignIsActive]).toEqual([1, false])

  network.backend = { ...backend, execute: async () => ({ data: null }) }
  await beAway(15)
  expect([timesAsked(), localConfiguration().campaignIsActive]).toEqual([2, false])

  network.backend = backend
  await beAway(1)
  expect([timesAsked(), localConfiguration().campaignIsActive]).toEqual([3, true])
  screen.getByText('SEARCH')
  jest.restoreAllMocks()
})

test('a session that the backend refuses ends at the login', async () => {
  network.backend.endSession('session-of-anna')
  const settings = { language: 'EN_US', currency: 'CHF' }
  await start({ skipOnboarding: '1', token: 'session-of-anna', ...settings })
  await wait(4200)
  await screen.findByTestId('LoginOrRegisterScreen.container')
  expect(localConfiguration().availableMealTypes).not.toEqual([])
  await wait(5000)
  await screen.findByTestId('LoginOrRegisterScreen.container')
  screen.getByText('Your session has ended. Please log in again.')

  await screen.unmount()
  await start()
  await wait(3600)
  screen.getByTestId('Home.container')
})

test('bookings are kept for reading offline, until the session ends', async () => {
  const storedBookings = async () =>
    (await AsyncStorage.getAllKeys()).filter((key) => key.includes('booking('))
  await start({ skipOnboarding: '1', token: 'session-of-anna' })
  await wait(8000)
  expect(await storedBookings()).toHaveLength(27)

  network.isUp = false
  await wait(20_000)
  screen.getByText('It seems you are offline, however you can still see your bookings.')
  network.backend.endSession('session-of-anna')
  network.isUp = true
  await wait(21_000)
  await screen.findByTestId('LoginOrRegisterScreen.container')
  expect(await storedBookings()).toEqual([])
})

test('while the device withholds the session, the bookings stay unseen, and come back with it', async () => {
  const storedBookings = async () =>
    (await AsyncStorage.getAllKeys()).filter((key) => key.includes('booking('))
  await start({ skipOnboarding: '1', token: 'session-of-anna' })
  await wait(8000)
  await screen.unmount()

  const withheld = jest.spyOn(SecureStore, 'getItemAsync').mockRejectedValue(new Error('busy'))
  // What is refused now is no request of the session that the device holds.
  const errors = [new GraphQLError('no', { extensions: { code: 'NOT_AUTHORIZED' } })]
  const { execute } = network.backend
  network.backend.execute = async (operation) =>
    String(operation.query).includes('nativeAppVersion') ? execute(operation) : { errors }
  await start()
  await wait(5000)
  screen.getByTestId('LoginOrRegisterScreen.container')
  expect(await storedBookings()).toHaveLength(27)
  await screen.unmount()

  withheld.mockRestore()
  network.isUp = false
  await start()
  await wait(3600)
  expect(screen.getAllByTestId('BookingsListItem.viewDetailsButton')).not.toEqual([])
})

test('bookings that the device refuses to read at the start are there at the next one, also if that takes a moment', async () => {
  await start({ skipOnboarding: '1', token: 'session-of-anna' })
  await wait(8000)
  await screen.unmount()

  network.isUp = false
  const busy = jest.spyOn(keyValueStore, 'getAllKeys').mockRejectedValue(new Error('busy'))
  await start()
  await wait(8000)
  screen.getByTestId('Tabs.Bookings')
  expect(screen.queryByTestId('BookingsListItem.viewDetailsButton')).toBeNull()
  await screen.unmount()

  busy.mockRestore()
  const refusal = new Error('busy')
  jest.mocked(AsyncStorage.getAllKeys).mockRejectedValueOnce(refusal).mockRejectedValueOnce(refusal)
  await start()
  await wait(4600)
  expect(screen.getAllByTestId('BookingsListItem.viewDetailsButton')).not.toEqual([])
})

test('what one user has printed is gone before the next one can log in', async () => {
  await start({ skipOnboarding: '1', token: 'session-of-karla' })
  await wait(4200)
  await user.press(screen.getByTestId('Tabs.Account'))
  await wait(500)
  expect(mockRemoveFile).not.toHaveBeenCalled()

  await user.press(screen.getByTestId('Account.logoutButton'))
  await wait(1500)
  expect(mockRemoveFile.mock.calls).toEqual([['cache/Voyaro.pdf']])
})

test('a newer version is offered: whoever skips it gets on', async () => {
  localConfiguration({ ...localConfiguration(), maxBookableDays: 1 })
  Object.assign(device, { appVersion: '0.9.0' })
  await start({ skipOnboarding: '1' })
  await wait(3400)
  expect(screen.queryByText('Upgrade')).toBeNull()
  await wait(200)
  screen.getByText('Upgrade')
  expect(localConfiguration().maxBookableDays).toBe(1)
  await user.press(screen.getByText('Skip'))
  await wait(100)
  screen.getByText('SEARCH')
  expect(localConfiguration().maxBookableDays).toBe(30)
})

test.each(['0.8.0', '0.4.0'])('version %s has to be replaced', async (appVersion) => {
  Object.assign(device, { appVersion })
  await start({ skipOnboarding: '1' })
  await wait(10_000)
  screen.getByText('Upgrade to latest version is required to use application')
  expect(screen.queryByText('Skip')).toBeNull()
})

test('while the backend fails, the gate says so and asks again', async () => {
  const { backend } = network
  network.backend = { ...backend, execute: async () => ({ data: null }) }
  await start({ skipOnboarding: '1' })
  await wait(4000)
  screen.getByText('Something went wrong...')
  network.backend = backend
  await wait(6000)
  screen.getByText('SEARCH')
})

test.each([
  ['fails', 3600, async () => ({ data: null })],
  ['does not answer', 10_200, () => new Promise<never>(() => {})],
])('while the backend %s, the stored bookings are open all the same', async (_, time, execute) => {
  const { backend } = network
  network.backend = { ...backend, execute }
  await start({ skipOnboarding: '1', token: 'session-of-anna' })
  await wait(time)
  expect(screen.getByTestId('Tabs.Bookings')).toBeSelected()

  network.backend = backend
  await wait(66_000)
  expect(localConfiguration().availableMealTypes).toContain('BB')
})

test('an ended session does not lead past the demand for a newer version', async () => {
  Object.assign(device, { appVersion: '0.8.0' })
  await start({ skipOnboarding: '1', token: 'ended' })
  await wait(5000)
  screen.getByText('Upgrade to latest version is required to use application')
})

test.each(['ended', 'session-of-karla'])(
  'nor does a start without a connection (%s)',
  async (token) => {
    Object.assign(device, { appVersion: '0.8.0' })
    network.isUp = false
    await start({ skipOnboarding: '1', token })
    await wait(3600)
    network.isUp = true
    await wait(22_000)
    screen.getByText('Upgrade to latest version is required to use application')
  },
)

test('refusals of requests without a token cause no storm of requests', async () => {
  await start({ skipOnboarding: '1' })
  await wait(3000)
  const errors = [new GraphQLError('no', { extensions: { code: 'NOT_AUTHORIZED' } })]
  network.backend = { ...network.backend, execute: async () => ({ errors }) }
  await wait(3000)
  const asked = network.operations.length
  await wait(3000)
  expect(network.operations).toHaveLength(asked)
})
