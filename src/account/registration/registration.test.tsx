/*
 * Runs the two registration screens on the test network and checks what the user sees, what is
 * sent and what session is left behind. Most tests go through `register`, which fills in the form,
 * ticks the consent and submits from the last field. Where timing matters, a test holds the
 * answers, acts while the request is under way and then releases them. The address chooses the
 * outcome: `new@` is accepted, `anna@` is already in use and `outage@` fails.
 */
import { useApolloClient } from '@apollo/client/react'
import { screen, userEvent, waitFor } from '@testing-library/react-native'
import { fillIn, pressEnterIn, sentTo } from '../../../testing/account'
import { loseAnswers } from '../../../testing/bookings'
import { holdAnswers, letAnswersArrive } from '../../../testing/network'
import { renderScreen } from '../../../testing/renderScreen'
import { reportError } from '#/reporting/reportError'
import { getToken, setToken } from '#/session/storageItems'
import RegisterCashbackScreen from './RegisterCashbackScreen'
import RegisterScreen from './RegisterScreen'

// Jest lifts this call above the imports, so the screens get the mocked `reportError` as well. The
// test of the refusals reads its calls.
jest.mock('#/reporting/reportError')

/**
 * A press toggles the single checkbox, so a second call in the same test would take the consent
 * back.
 */
const acceptTerms = () => userEvent.press(screen.getByRole('checkbox'))
const pleaseAccept = /^Please accept our Terms/

/**
 * The entries are spread last and win over the defaults. Passing only `Password: 'secret-1 '`
 * leaves the confirmation at 'secret-1', which is how the first test gets its mismatch. There is
 * no default for the email, as some tests hand it over as a route parameter.
 */
async function register(entries: Record<string, string> = {}) {
  await fillIn({ Password: 'secret-1', 'Confirm Password': 'secret-1', ...entries })
  await acceptTerms()
  await pressEnterIn('Confirm Password')
}

test('a new account is asked for once, and its confirmation takes the place of the form', async () => {
  const { network, getRoute, goBack } = await renderScreen('Register', RegisterScreen, {
    params: { referer: 'transportSearch' },
  })
  // Holding the answers keeps the first request open, so that the second Enter below falls into
  // the time when it is still under way.
  const release = holdAnswers(network)
  await register({ Email: 'new@voyaro.example ', Password: 'secret-1 ' })
  // The trailing space counts: 'secret-1 ' and 'secret-1' are different passwords. `getByText`
  // throws if the message is missing, so this line is a check in itself.
  screen.getByText('Passwords do not match.')
  await fillIn({ 'Confirm Password': 'secret-1 ' })
  await pressEnterIn('Confirm Password')
  await pressEnterIn('Confirm Password')
  release()

  await screen.findByText('RegistrationConfirmationScreen')
  expect(getRoute()?.params).toEqual({ referer: 'transportSearch' })
  // One entry in spite of two submissions, and with its spaces, because email and password are
  // sent as typed.
  expect(sentTo('registerUser', network)).toEqual([
    { email: 'new@voyaro.example ', password: 'secret-1 ' },
  ])
  expect(await getToken()).toBeDefined()
  // Going back lands on the tabs and not on the form, which shows that the confirmation replaced
  // the form instead of being put on top of it.
  await goBack()
  expect(getRoute()?.name).toBe('TabNavigator')
})

test('who has followed a link meanwhile is led to the confirmation on the way back', async () => {
  const { network, getRoute, cover, goBack } = await renderScreen('Register', RegisterScreen)
  const release = holdAnswers(network)
  await register({ Email: 'new@voyaro.example' })
  // The form stays mounted under the other screen, so the answer reaches it while it is out of
  // sight. It must not navigate then, but only once the user is back.
  await cover('HotelDetails')
  release()
  await letAnswersArrive()
  expect(getRoute()?.name).toBe('HotelDetails')
  await goBack()
  await screen.findByText('RegistrationConfirmationScreen')
  expect(getRoute()?.name).toBe('RegistrationConfirmationScreen')
})

describe('a registration whose answer is lost', () => {
  // The wait for the outcome may take 15 seconds, so each case gets a limit of 20 seconds to let
  // the wait fail first with its own message.
  const patience = { timeout: 15_000 }

  test.each([
    ['new@voyaro.example', 'secret-1', 'RegistrationConfirmationScreen'],
    ['anna@voyaro.example', 'secret-1', 'Something went wrong.'],
  ])(
    'counts as done if the login works: %s',
    async (email, password, outcome) => {
      const { network } = await renderScreen('Register', RegisterScreen)
      loseAnswers(network)
      // Only the login is held. That leaves time to change the password field between the lost
      // registration and the login that checks on it.
      const release = holdAnswers(network, 'LoginQuery')
      await register({ Email: email, Password: password })
      // What is typed meanwhile was not sent.
      await fillIn({ Password: 'another' })
      release()
      await screen.findByText(outcome, {}, patience)
      // The registration is not sent a second time; the login alone decides. It must carry the
      // password that was submitted, not the 'another' typed since.
      expect(sentTo('registerUser', network)).toHaveLength(1)
      expect(sentTo('login', network)).toContainEqual({ email, password })
      expect(!!(await getToken())).toBe(outcome === 'RegistrationConfirmationScreen')
    },
    20_000,
  )

  test('takes no session from whoever has logged in meanwhile', async () => {
    const { network, getRoute } = await renderScreen('Register', RegisterScreen)
    loseAnswers(network)
    const release = holdAnswers(network, 'LoginQuery')
    await register({ Email: 'new@voyaro.example' })
    // The foreign token may be set only once the login is on its way, otherwise the test would not
    // cover a session that changes during the check.
    await waitFor(() => expect(sentTo('login', network)).toHaveLength(1))
    setToken('session-of-ben')
    release()
    // The button being enabled again is the sign that the attempt has ended. Checking the token
    // earlier could pass before the login's answer had any effect.
    await waitFor(() => expect(screen.getByText('Create account')).toBeEnabled())
    expect(await getToken()).toBe('session-of-ben')
    expect(getRoute()?.name).toBe('Register')
  })
})

test('neither the password nor the token stays in the cache', async () => {
  // `Watched` stands inside the providers of the rendered screen and hands out the Apollo client
  // in use there. Its `extract()` returns the whole cache as plain data, which is then searched as
  // one string.
  const seen = jest.fn()
  function Watched() {
    seen(useApolloClient())
    return <RegisterScreen />
  }
  await renderScreen('Register', Watched)
  await register({ Email: 'new@voyaro.example' })
  await screen.findByText('RegistrationConfirmationScreen')
  const cached = JSON.stringify(seen.mock.lastCall[0].extract())
  expect(cached).not.toContain('secret-1')
  expect(cached).not.toContain(await getToken())
})

test('all faults show at once, and each goes when its own entry changes', async () => {
  const { network } = await renderScreen('Register', RegisterScreen)
  // A single space counts as no entry, so both password fields report that they are required,
  // while 'new' fails as an address. Ticking the box removes only the message about the terms, and
  // nothing has been sent.
  await fillIn({ Email: 'new', Password: ' ', 'Confirm Password': ' ' })
  await userEvent.press(screen.getByText('Create account'))
  expect(screen.getAllByText('This field is required.')).toHaveLength(2)
  screen.getByText(pleaseAccept)
  await acceptTerms()
  expect(screen.queryByText(pleaseAccept)).toBeNull()
  screen.getByText('Please enter a valid email address!')
  expect(network.operations).toEqual([])
})

test('an address in use is told under its field', async () => {
  await renderScreen('Register', RegisterScreen)
  await register({ Email: 'anna@voyaro.example' })
  expect(await screen.findByTestId('RegisterScreen.emailInput.error')).toHaveTextContent(
    'Email address already in use!',
  )
})

// With the email given as a parameter there is no field to put an error under, hence the toast. An
// address in use is an ordinary refusal and is not reported; an outage is reported once with its
// code and screen.
test.each([
  ['anna@voyaro.example', 'Email address already in use!', []],
  ['outage@voyaro.example', 'Something went wrong.', [['UNKNOWN_ERROR', 'RegisterScreen']]],
])('without a field, %s is refused with a toast', async (email, toast, reports) => {
  // The mock is shared by the tests of this file, and the check below compares its full list of
  // calls.
  jest.mocked(reportError).mockClear()
  await renderScreen('Register', RegisterScreen, { params: { email } })
  await register()
  await screen.findByText(toast)
  expect(jest.mocked(reportError).mock.calls).toEqual(reports)
  expect(await getToken()).toBeUndefined()
})

// The link lies within the consent text, so its press must not also toggle the checkbox.
test('a link of the consent opens its document and ticks nothing', async () => {
  const { getRoute, goBack } = await renderScreen('Register', RegisterScreen)
  await userEvent.press(screen.getByText('Privacy Policy'))
  expect(getRoute()).toMatchObject({
    name: 'StaticContentGlobal',
    params: { contentName: 'dataPrivacy' },
  })
  await goBack()
  expect(screen.getByRole('checkbox')).not.toBeChecked()
})

test.each([
  [false, 'RegisterCashback'],
  [true, 'CashbackAuth'],
])('with consent %s, registering with the programme leads to %s', async (consents, name) => {
  // `as const` keeps the literal type; a plain string would not fit the union of referers.
  const params = { referer: 'verifyAvailability' } as const
  const { getRoute } = await renderScreen('RegisterCashback', RegisterCashbackScreen, { params })
  if (consents) await acceptTerms()
  await userEvent.press(screen.getByRole('button', { name: 'Register with Rebatica' }))
  expect(getRoute()).toMatchObject({ name, params })
  // The request to accept the terms shows exactly when consent is missing: `false` stays on the
  // screen with the message, `true` moves on without it and keeps the referer.
  expect(!screen.queryByText(pleaseAccept)).toBe(consents)
})
