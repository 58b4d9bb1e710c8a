import { screen, userEvent } from '@testing-library/react-native'
import { fillIn, pressEnterIn, sentTo } from '../../../testing/account'
import { loseAnswers } from '../../../testing/bookings'
import { holdAnswers, letAnswersArrive } from '../../../testing/network'
import { renderScreen } from '../../../testing/renderScreen'
import { config } from '#/config'
import { getToken } from '#/session/storageItems'
import AccountScreen from './AccountScreen'
import AccountSettingsScreen from './AccountSettingsScreen'
import CashbackSettingsScreen from './CashbackSettingsScreen'
import PasswordSettingsScreen from './PasswordSettingsScreen'

const token = 'session-of-anna'
afterEach(() => jest.restoreAllMocks())

test('logging out removes the token and keeps the language', async () => {
  await renderScreen('Account', AccountScreen, { token, language: 'nb' })
  await userEvent.press(screen.getByTestId('Account.logoutButton'))
  screen.getByTestId('Account.loginOrRegisterButton')
  screen.getByText('NO')
  expect(await getToken()).toBeUndefined()
  expect(screen.queryByText('Testing')).toBeNull()
})

test('the second of two taps on "Log out" does not open the login, which takes that place', async () => {
  const { getRoute } = await renderScreen('Account', AccountScreen, { token })
  await userEvent.press(screen.getByTestId('Account.logoutButton'))
  await userEvent.press(screen.getByTestId('Account.loginOrRegisterButton'))
  expect(getRoute()?.name).toBe('Account')
})

test('a tester changes to a test account', async () => {
  const testersBuild = { ENV: 'beta', TEST_TOKEN_AURELIS_VIP: 'session-of-emil' }
  const before = { ...config, TEST_TOKEN_AURELIS_VIP: undefined }
  Object.assign(config, testersBuild)
  try {
    await renderScreen('Account', AccountScreen, { token })
    await userEvent.press(screen.getByText("Impersonate Aurelis's VIP"))
    await screen.findByText('Success!', {}, { timeout: 10_000 })
    expect(await getToken()).toBe('session-of-emil')
  } finally {
    Object.assign(config, before)
  }
})

test.each([
  ['anna', 'Rebatica Registration', true],
  ['ben', 'Cashback Information', false],
])('the settings of %s lead to the %s', async (name, cashbackRow, hasPassword) => {
  await renderScreen('AccountSettings', AccountSettingsScreen, { token: `session-of-${name}` })
  await screen.findByText(cashbackRow)
  expect(!!screen.queryByText('Password')).toBe(hasPassword)
})

test.each([
  ['ben', 'Kelmora Account', ['€12.40', '2400.50']],
  ['anna', 'Rebatica Registration', []],
])('the cashback page of %s is the %s', async (name, title, figures) => {
  await renderScreen('CashbackSettings', CashbackSettingsScreen, { token: `session-of-${name}` })
  await screen.findByText(title)
  expect(screen.queryAllByText(/\d/).map(({ children }) => children[0])).toEqual(figures)
})

describe('a new password', () => {
  const open = () => renderScreen('PasswordSettings', PasswordSettingsScreen, { token })
  const save = async (current: string, next: string, confirmation = next) => {
    await fillIn({
      'Current Password': current,
      'New Password': next,
      'Confirm New Password': confirmation,
    })
    await userEvent.press(screen.getByText('Save'))
  }

  test.each([
    [' ', 'new-one-1', 'new-one-1', 'This field is required.', 0],
    ['anna-travels', 'new-one-1', 'new-one-2', 'Passwords do not match.', 0],
    ['anna-travels', 'new-one-1 ', 'new-one-1', 'Passwords do not match.', 0],
    ['guessed', 'new-one-1', 'new-one-1', 'Invalid current password', 1],
    ['anna-travels', 'short', 'short', 'Invalid new password', 1],
  ])('is refused for %j, %j, %j: %s', async (current, next, confirmation, reason, requests) => {
    const { network, getRoute } = await open()
    await save(current, next, confirmation)
    await screen.findByText(reason)
    expect(sentTo('changePassword', network)).toHaveLength(requests)
    expect(getRoute()?.name).toBe('PasswordSettings')
  })

  test('that was set below the page of a link is not asked for again', async () => {
    const { network, cover, goBack, getRoute } = await open()
    const release = holdAnswers(network)
    await save('anna-travels', 'new-one-1')
    await cover('HotelDetails')
    release()
    await letAnswersArrive()
    expect(getRoute()?.name).toBe('HotelDetails')
    await goBack()
    expect(getRoute()?.name).toBe('TabNavigator')
  })

  test('is sent once, as it was typed', async () => {
    const { network } = await open()
    const release = holdAnswers(network)
    await save('anna-travels', ' new-one-1')
    await pressEnterIn('Confirm New Password')
    release()
    await screen.findByText('TabNavigator')
    expect(sentTo('changePassword', network)).toEqual([
      { currentPassword: 'anna-travels', newPassword: ' new-one-1' },
    ])
  })

  test.each([
    ['anna-travels', 'TabNavigator'],
    ['guessed', 'Something went wrong.'],
  ])(
    'whose answer is lost counts as set if the login works with it: after %s',
    async (current, outcome) => {
      const { network } = await open()
      loseAnswers(network)
      await save(current, 'new-one-1')
      await screen.findByText(outcome, {}, { timeout: 15_000 })
      expect(sentTo('changePassword', network)).toHaveLength(1)
      expect(sentTo('login', network)).toContainEqual({
        email: 'anna@voyaro.example',
        password: 'new-one-1',
      })
      expect(await getToken()).toBe(token)
    },
    20_000,
  )

  test('is refused for a wrong one also where the login does not answer', async () => {
    const { network } = await open()
    const { execute } = network.backend
    network.backend.execute = async (operation) => {
      if (String(operation.query).includes('login(')) throw new TypeError('Network request failed')
      return execute(operation)
    }
    await save('guessed', 'new-one-1')
    await screen.findByText('Invalid current password')
    expect(sentTo('login', network)).toHaveLength(1)
  })

  test('that an earlier try has set unnoticed is not refused for the former one', async () => {
    const { network } = await open()
    await network.backend.execute({
      query: `mutation {
        user { auth { changePassword(currentPassword: "anna-travels", newPassword: "new-one-1") } }
      }`,
      headers: { Authorization: `Bearer ${token}` },
    })
    await save('anna-travels', 'new-one-1')
    await screen.findByText('TabNavigator')
  })
})
