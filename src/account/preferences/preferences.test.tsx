import { screen, userEvent, waitFor } from '@testing-library/react-native'
import { answerWith, sentTo } from '../../../testing/account'
import { holdAnswers, letAnswersArrive } from '../../../testing/network'
import { renderScreen } from '../../../testing/renderScreen'
import { restartApp } from '#/platform/start/restart'
import { getCurrency, getLanguage, setCurrency } from '#/session/storageItems'
import AppCurrencyScreen from './AppCurrencyScreen'
import AppLanguageScreen from './AppLanguageScreen'
import CurrencySettingsScreen from './CurrencySettingsScreen'
import LanguageSettingsScreen from './LanguageSettingsScreen'

jest.mock('#/platform/start/restart')
beforeEach(() => {
  jest.mocked(restartApp).mockClear()
  setCurrency()
})

const token = 'session-of-anna'
const expectRestart = () => waitFor(() => expect(restartApp).toHaveBeenCalledTimes(1))

async function chooseAndSave(field: string, option: string) {
  await userEvent.press(await screen.findByTestId(`FormSelect.${field}`))
  await userEvent.press(await screen.findByText(option))
  await userEvent.press(screen.getByText('Save'))
}

test("the device's own language stands first, and the others by their code units", async () => {
  await renderScreen('AppLanguage', AppLanguageScreen, { language: 'sv' })
  await screen.findByRole('button', { name: 'Svenska', selected: true })
  const names = screen.getAllByText(/Svenska|Suomi|Deutsch|Čeština|Русский/)
  expect(names.map(({ children }) => children[0])).toEqual([
    'Svenska',
    'Deutsch',
    'Suomi',
    'Čeština',
    'Русский',
  ])

  await userEvent.press(screen.getByText('Deutsch'))
  await expectRestart()
  expect(await getLanguage()).toBe('DE_DE')
})

test("the device's currency is stored without a word to the backend", async () => {
  const { network } = await renderScreen('AppCurrency', AppCurrencyScreen, { token })
  await userEvent.press(await screen.findByText('British Pound'))
  await expectRestart()
  expect(await getCurrency()).toBe('GBP')
  expect(network.operations).toHaveLength(1)
})

test("the profile's language is saved, then stored", async () => {
  const { network } = await renderScreen('LanguageSettings', LanguageSettingsScreen, { token })
  await chooseAndSave('language', 'Italiano')
  await expectRestart()
  expect(sentTo('setLocale', network)).toEqual([{ locale: 'IT_IT' }])
  expect(await getLanguage()).toBe('IT_IT')
})

test("the profile's currency is saved, then stored", async () => {
  const { network } = await renderScreen('CurrencySettings', CurrencySettingsScreen, { token })
  await screen.findByText('Euro - EUR')
  const release = holdAnswers(network)
  await chooseAndSave('currency', 'Danish Krone - DKK')
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled()
  release()
  await screen.findByText('AccountSettings')
  await expectRestart()
  expect(await getCurrency()).toBe('DKK')
})

test.each([
  { data: { user: { auth: { setPreferredCurrency: { success: false, message: null } } } } },
  { errors: [{ message: 'Down' }] },
  { data: null },
])('after the answer %j nothing is stored, and the choice stays', async (answer) => {
  const { network } = await renderScreen('CurrencySettings', CurrencySettingsScreen, { token })
  await screen.findByText('Euro - EUR')
  answerWith(network, answer)
  await chooseAndSave('currency', 'Danish Krone - DKK')
  await screen.findByText('Something went wrong.')
  screen.getByText('Danish Krone - DKK')
  expect(await getCurrency()).toBeUndefined()
  expect(restartApp).not.toHaveBeenCalled()
})

describe.each([
  {
    page: 'CurrencySettings',
    Screen: CurrencySettingsScreen,
    field: 'currency',
    choice: 'Danish Krone - DKK',
    readStored: getCurrency,
    former: undefined,
    chosen: 'DKK',
  },
  {
    page: 'LanguageSettings',
    Screen: LanguageSettingsScreen,
    field: 'language',
    choice: 'Italiano',
    readStored: getLanguage,
    former: 'EN_US',
    chosen: 'IT_IT',
  },
] as const)('what is saved late on $page', (preference) => {
  const { page, Screen, field, choice, readStored, former, chosen } = preference

  async function saveAndLeave(leave: (app: Awaited<ReturnType<typeof renderScreen>>) => unknown) {
    const app = await renderScreen(page, Screen, { token })
    await screen.findByTestId(`FormSelect.${field}`)
    const release = holdAnswers(app.network)
    await chooseAndSave(field, choice)
    await leave(app)
    release()
    await letAnswersArrive()
    expect(restartApp).not.toHaveBeenCalled()
    // Every request sends what is stored.
    expect(await readStored()).toBe(former)
    return app
  }

  test('waits until the page of a link above it is closed', async () => {
    const { getRoute, goBack } = await saveAndLeave(({ cover }) => cover('HotelDetails'))
    expect(getRoute()?.name).toBe('HotelDetails')
    await goBack()
    await expectRestart()
    expect(await readStored()).toBe(chosen)
  })

  test('restarts nothing once the page is closed', async () => {
    const { getRoute } = await saveAndLeave(({ goBack }) => goBack())
    expect(getRoute()?.name).toBe('TabNavigator')
  })
})
