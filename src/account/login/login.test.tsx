import { screen, userEvent, waitFor } from '@testing-library/react-native'
import { answerWith, fillIn, pressEnterIn, sentTo } from '../../../testing/account'
import { holdAnswers, letAnswersArrive } from '../../../testing/network'
import { renderScreen } from '../../../testing/renderScreen'
import { config } from '#/config'
import { reportError } from '#/reporting/reportError'
import { getCurrency, getToken, setCurrency } from '#/session/storageItems'
import LoginConfirmationScreen from './LoginConfirmationScreen'
import LoginOrRegisterScreen from './LoginOrRegisterScreen'
import LoginScreen from './LoginScreen'

jest.mock('#/reporting/reportError')
beforeEach(() => {
  jest.mocked(reportError).mockClear()
  jest.replaceProperty(config, 'ENV', 'beta')
  setCurrency('CHF')
})
afterEach(() => jest.restoreAllMocks())

describe('the e-mail address', () => {
  test.each([
    [' Anna@voyaro.example ', 'Login'],
    ['new@voyaro.example', 'Register'],
  ])('%j leads to %s, as it was typed', async (email, name) => {
    const { getRoute } = await renderScreen('LoginOrRegister', LoginOrRegisterScreen, {
      params: { referer: 'bookings' },
    })
    await fillIn({ Email: email })
    await userEvent.press(screen.getByText('Continue with email'))
    await waitFor(() =>
      expect(getRoute()).toMatchObject({ name, params: { email, referer: 'bookings' } }),
    )
  })

  test('opens nothing above the sign-on that somebody has turned to meanwhile', async () => {
    const { network, cover, getRoute } = await renderScreen(
      'LoginOrRegister',
      LoginOrRegisterScreen,
    )
    const release = holdAnswers(network)
    await fillIn({ Email: 'anna@voyaro.example' })
    await pressEnterIn('Email')
    await cover('CashbackAuth')
    release()
    await waitFor(() =>
      expect(
        screen.getByTestId('LoginOrRegisterScreen.continueButton', { includeHiddenElements: true }),
      ).toBeEnabled(),
    )
    expect(getRoute()?.name).toBe('CashbackAuth')
  })

  test.each([
    ['  ', 'This field is required.'],
    ['anna@voyaro', 'Please enter a valid email address!'],
  ])('%j is not sent', async (email, error) => {
    const { network } = await renderScreen('LoginOrRegister', LoginOrRegisterScreen)
    await fillIn({ Email: email })
    await pressEnterIn('Email')
    screen.getByText(error)
    await fillIn({ Email: 'a' })
    expect(screen.queryByText(error)).toBeNull()
    expect(network.operations).toEqual([])
  })
})

describe('the login', () => {
  const liam = { Email: 'liam@voyaro.example', Password: 'liam-travels' }
  const logIn = async (entries: Record<string, string>) => {
    await fillIn(entries)
    await pressEnterIn('Password')
  }
  const loginAnswer = (token: string | null) => ({
    data: { user: { login: { status: 'OK', token } } },
  })

  test.each([
    [{}, 'Sign in', true, true],
    [{ referer: 'bookings' }, 'Sign in to see your bookings', false, true],
    [{ referer: 'bookings', email: 'a@b.at' }, 'Enter your password', false, false],
    [{ email: 'a@b.at' }, 'Enter your password', true, false],
  ] as const)('with %j is titled %s', async (params, title, offersReset, offersOtherWays) => {
    await renderScreen('Login', LoginScreen, { params })
    screen.getByRole('heading', { name: title })
    expect(!!screen.queryByText('Forgot your password?')).toBe(offersReset)
    expect(!!screen.queryByText('Login with Cashback')).toBe(offersOtherWays)
    expect(!!screen.queryByLabelText('Email')).toBe(offersOtherWays)
  })

  test('is sent once, and stores the token with its currency', async () => {
    const { network, getRoute } = await renderScreen('Login', LoginScreen, {
      params: { referer: 'contactOptions' },
    })
    const release = holdAnswers(network)
    await logIn(liam)
    await logIn({ Password: 'another' })
    release()
    await screen.findByText('LoginConfirmation')
    expect(getRoute()?.params).toEqual({ referer: 'contactOptions' })
    expect(sentTo('login', network)).toHaveLength(1)
    expect(await getToken()).toMatch(/^ey/)
    expect(await getCurrency()).toBe('GBP')
  })

  test('keeps the currency when the token names none', async () => {
    const { network } = await renderScreen('Login', LoginScreen)
    answerWith(network, loginAnswer('e30.e30.x'))
    await logIn(liam)
    await screen.findByText('LoginConfirmation')
    expect(await getCurrency()).toBe('CHF')
  })

  test('with a wrong password can be tried again', async () => {
    await renderScreen('Login', LoginScreen)
    await logIn({ ...liam, Password: 'liam-travels ' })
    await screen.findByText('Wrong Credentials!')
    expect(reportError).not.toHaveBeenCalled()
    await logIn({ Password: liam.Password })
    await screen.findByText('LoginConfirmation')
  })

  test.each([
    [loginAnswer(null), 'Empty token', 'LoginScreen 2'],
    [loginAnswer('no-payload'), 'The token is unreadable', 'LoginScreen 2'],
    [
      { errors: [{ message: 'Bad value "liam-travels"' }] },
      'Bad value "(secret)"',
      'LoginScreen 1',
    ],
  ])('that is answered with %j fails and leaves no token', async (answer, message, context) => {
    const { network } = await renderScreen('Login', LoginScreen)
    answerWith(network, answer)
    await logIn(liam)
    await screen.findByText('Something went wrong.')
    expect(reportError).toHaveBeenCalledWith(message, context)
    expect(await getToken()).toBeUndefined()
    expect(screen.getByLabelText('Password')).toHaveDisplayValue(liam.Password)
  })

  test('that was given up signs nobody in when its answer comes', async () => {
    const { network, goBack, getRoute } = await renderScreen('Login', LoginScreen)
    const release = holdAnswers(network)
    await logIn(liam)
    await waitFor(() => expect(network.operations).toHaveLength(1))
    await goBack()
    release()
    await letAnswersArrive()
    expect(await getToken()).toBeUndefined()
    expect(getRoute()?.name).toBe('TabNavigator')
  })

  test.each([
    ['first', 'last'],
    ['last', 'first'],
  ])('that was sent last counts, with the answers to the %s and then the %s', async (earlier) => {
    const { network, cover, getRoute } = await renderScreen('Login', LoginScreen)
    const releaseFirst = holdAnswers(network, liam.Email)
    const releaseLast = holdAnswers(network, 'anna@voyaro.example')
    const releases = earlier === 'first' ? [releaseFirst, releaseLast] : [releaseLast, releaseFirst]
    await logIn(liam)
    await waitFor(() => expect(network.operations).toHaveLength(1))
    // A link opens a hotel above, which asks for a login as well.
    await cover('Login')
    await logIn({ Email: 'anna@voyaro.example', Password: 'anna-travels' })
    await waitFor(() => expect(network.operations).toHaveLength(2))
    for (const release of releases) {
      release()
      await letAnswersArrive()
    }
    expect(getRoute()?.name).toBe('LoginConfirmation')
    // Liam's would be GBP.
    expect(await getCurrency()).toBe('EUR')
  })

  test('that a link has covered goes on when it is seen again', async () => {
    const { network, cover, goBack, getRoute } = await renderScreen('Login', LoginScreen)
    const release = holdAnswers(network)
    await logIn(liam)
    await cover('HotelDetails')
    release()
    await letAnswersArrive()
    expect(getRoute()?.name).toBe('HotelDetails')
    await goBack()
    await screen.findByText('LoginConfirmation')
    expect(await getToken()).toBeDefined()
  })
})

test('the confirmation of a login that a link has covered leads on when it is seen again', async () => {
  const { cover, getRoute, goBack } = await renderScreen(
    'LoginConfirmation',
    LoginConfirmationScreen,
    { params: { referer: 'bookings' } },
  )
  await cover('HotelDetails')
  expect(getRoute()?.name).toBe('HotelDetails')
  await goBack()
  await waitFor(() => expect(getRoute()?.name).toBe('Bookings'))
})
