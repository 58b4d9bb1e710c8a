import { screen, userEvent } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { sentTo } from '../../../testing/account'
import { holdAnswers, letAnswersArrive } from '../../../testing/network'
import { renderScreen } from '../../../testing/renderScreen'
import { webView } from '../../../testing/webView'
import { config } from '#/config'
import { reportError } from '#/reporting/reportError'
import { getToken, setToken } from '#/session/storageItems'
import CashbackAuthScreen from './CashbackAuthScreen'
import { readFinishAddress } from './readFinishAddress'

jest.mock('#/reporting/reportError')

const marker = 'finish-cashback-registration?code='
const finish = `${config.WEB_URL}/${marker}`
const open = () =>
  renderScreen('CashbackAuth', CashbackAuthScreen, { params: { referer: 'bookings' } })

test.each([
  [`${finish}a%2Fb+c&state=1`, { code: 'a%2Fb+c' }],
  [`${config.WEB_URL}/de/zipcode=1/${marker}own`, { code: 'own' }],
  [`${finish}&code=later`, { code: '' }],
  [`https://evil.example/${marker}x`, undefined],
  [`https://evil.example/?next=${finish}x`, undefined],
  [`${config.WEB_URL}@evil.example/${marker}x`, undefined],
  [`${config.WEB_URL}/login?code=x`, undefined],
])('the address %s ends the sign-on with %j', (address, end) => {
  expect(readFinishAddress(address)).toEqual(end)
})

test('the code of the programme is exchanged for a session, once', async () => {
  const { network, getRoute } = await open()
  const start = await webView.firstAddress()
  expect(await webView.goTo(start)).toBe(true)
  expect(await webView.goTo(finish)).toBe(false)

  const form = { email: 'ben@voyaro.example', password: 'ben-travels' }
  const { redirect } = network.backend.openPage(start, form) as { redirect: string }
  expect(await webView.goTo(redirect)).toBe(false)
  await screen.findByText('CashbackConnected')
  expect(getRoute()?.params).toEqual({ referer: 'bookings' })
  expect(sentTo('processCashbackSSO', network)).toHaveLength(1)
  expect(await getToken()).toBeDefined()
  expect(await network.backend.execute(network.operations.at(-1)!)).toMatchObject({
    data: { user: { processCashbackSSO: { status: 'CB_UNKNOWN_ERROR' } } },
  })
})

test.each([
  ['expired', 'Empty token', []],
  ['login-needed', 'NEED_TO_REDIRECT_TO_REBATICA_LOGIN', [[config.REBATICA_LOGIN_URL]]],
])('the code %s signs nobody in, and one can try again', async (code, report, opened) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true)
  const { network } = await open()
  await webView.goTo(finish + code)
  await screen.findByText('Something went wrong.')
  expect(reportError).toHaveBeenLastCalledWith(report, 'CashbackAuthScreen')
  expect(openURL.mock.calls).toEqual(opened)
  expect(await getToken()).toBeUndefined()

  expect(screen.queryByRole('progressbar')).toBeNull()
  await userEvent.press(screen.getByRole('button', { name: 'Try again' }))
  await webView.goTo(finish + code)
  await screen.findByRole('button', { name: 'Try again' })
  expect(sentTo('processCashbackSSO', network)).toHaveLength(2)
})

test('a code that fails below the page of a link can be followed by another one', async () => {
  const { network, cover, goBack } = await open()
  await webView.firstAddress()
  network.backend.execute = () => Promise.reject(new TypeError('Network request failed'))
  const release = holdAnswers(network)
  await webView.goTo(`${finish}lost`)
  await cover('HotelDetails')
  release()
  await screen.findByText('Something went wrong.')
  await goBack()
  expect(screen.queryByRole('progressbar')).toBeNull()
  expect(screen.getByRole('button', { name: 'Try again' })).toBeOnTheScreen()
})

test('a code that is exchanged late takes no session from whoever has logged in above', async () => {
  const { network, cover } = await open()
  const start = await webView.firstAddress()
  const form = { email: 'ben@voyaro.example', password: 'ben-travels' }
  const { redirect } = network.backend.openPage(start, form) as { redirect: string }
  const release = holdAnswers(network)
  await webView.goTo(redirect)
  await cover('LoginConfirmation')
  setToken('session-of-anna')
  release()
  await letAnswersArrive()
  expect(await getToken()).toBe('session-of-anna')
})
