/*
 * Checks the reducer with a table of states, then its side effect on the language of dates, and
 * last what `useUser` gives without a provider.
 */
import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { dayjs, setDateLocale } from '#/i18n/dates'
import { reducer, useUser, type UserAction, type UserState } from './userSession'

/**
 * Neither is a default of the app, so a reducer that fell back to the defaults would be noticed.
 */
const settings = { language: 'PL_PL', currency: 'PLN' }
const anonymous: UserState = { kind: 'Anonymous', ...settings, sessionExpired: false }
const expired: UserState = { ...anonymous, sessionExpired: true }
const loggedIn: UserState = { kind: 'LoggedIn', token: 'old', ...settings }

// Each row holds the action, the state before and the state after. A changed setting also clears
// `sessionExpired`, while a logged-in user keeps the token.
it.each<[UserAction, UserState, UserState]>([
  [{ type: 'Logout' }, expired, anonymous],
  [{ type: 'Logout' }, loggedIn, anonymous],
  [{ type: 'SessionExpired' }, anonymous, expired],
  [{ type: 'SessionExpired' }, loggedIn, expired],
  [{ type: 'SignIn', token: 'new' }, expired, { ...loggedIn, token: 'new' }],
  [{ type: 'SignIn', token: 'new' }, loggedIn, { ...loggedIn, token: 'new' }],
  [{ type: 'ChangeLanguage', language: 'de' }, expired, { ...anonymous, language: 'de' }],
  [{ type: 'ChangeLanguage', language: 'de' }, loggedIn, { ...loggedIn, language: 'de' }],
  [{ type: 'ChangeCurrency', currency: 'EUR' }, expired, { ...anonymous, currency: 'EUR' }],
  [{ type: 'ChangeCurrency', currency: 'EUR' }, loggedIn, { ...loggedIn, currency: 'EUR' }],
])('%j turns %j into %j', (action, before, after) => {
  expect(reducer(before, action)).toEqual(after)
})

it.each([
  ['NO_NO', 'mars'],
  ['no', 'mars'],
  ['it', 'marzo'],
  ['EN_US', 'March'],
  ['??', 'March'],
])('shows the dates of the language %s', (language, month) => {
  // Starts from German, where the month is 'März': a reducer that left the locale alone would fail
  // in every row.
  setDateLocale('de')
  reducer(anonymous, { type: 'ChangeLanguage', language })
  expect(dayjs('2030-03-01').format('MMMM')).toBe(month)
})

it('is anonymous, English and in euros outside the provider', async () => {
  function WhoIsIt() {
    const [user, dispatch] = useUser()
    // The default dispatch does nothing, so calling it while drawing neither signs in nor draws
    // again.
    dispatch({ type: 'SignIn', token: 'token' })
    return <Text>{JSON.stringify(user)}</Text>
  }
  await render(<WhoIsIt />)
  expect(
    screen.getByText(
      '{"kind":"Anonymous","language":"EN_US","currency":"EUR","sessionExpired":false}',
    ),
  ).toBeOnTheScreen()
})
