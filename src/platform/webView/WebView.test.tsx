import { act, render, screen } from '@testing-library/react-native'
import { Linking, Text } from 'react-native'
import { webView } from '../../../testing/webView'
import { WebView } from './WebView'
import { type WebViewProps } from './webViewProps'

const first = 'https://pay.example/1'
const onNavigate = jest.fn((address: string) => (address.includes('stop') ? 'stop' : undefined))
const onLoadEnd = jest.fn()

const show = (props?: Partial<WebViewProps>) =>
  render(
    <WebView
      address={first}
      title="Payment"
      failure={<Text>Sorry</Text>}
      onNavigate={onNavigate}
      onLoadEnd={onLoadEnd}
      {...props}
    />,
  )

beforeEach(() => jest.clearAllMocks())

test.each([
  ['https://pay.example/2', { loads: true, asks: true }],
  ['https://pay.example/stop', { asks: true }],
  ['https://bank.example/stop', { isTopFrame: false, loads: true }],
  ['about:srcdoc', { isTopFrame: false, loads: true }],
  ['blob:https://captcha.example/1', { loads: true }],
  ['data:text/html,check', { loads: true }],
  ['bank-app://confirm?payment=1', { opens: true }],
  ['intent://confirm#Intent;scheme=bank-app;end', {}],
  ['file:///data/user/0/com.voyaro.app/', {}],
  ['content://contacts', {}],
  ['javascript://%0Aalert(1)', {}],
  ['tel:0900123', {}],
  ['tel://0900123', {}],
  ['SMS://0900123', {}],
  ['Market://details?id=com.other.app', {}],
  ['itms-apps://apps.apple.com/app/id1', {}],
  ['itms-services://?action=download-manifest&url=https://other.example/app.plist', {}],
  ['voyaro://safepay', {}],
  ['com.voyaro.app://safepay', {}],
])(
  '%s: %j',
  async (url, { isTopFrame = true, loads = false, asks = false, opens = false }: Way) => {
    const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
    await show({ opensApps: true })
    expect(await webView.goTo(url, isTopFrame)).toBe(loads)
    expect(onNavigate).toHaveBeenCalledTimes(asks ? 1 : 0)
    expect(openURL.mock.calls).toEqual(opens ? [[url]] : [])

    await show()
    await webView.goTo(url, isTopFrame)
    expect(openURL).toHaveBeenCalledTimes(opens ? 1 : 0)
  },
)

interface Way {
  isTopFrame?: boolean
  loads?: boolean
  asks?: boolean
  opens?: boolean
}

test.each([
  [500, true],
  [404, true],
  // A captcha, and a form that has to be corrected.
  [403, false],
  [422, false],
])('a page that comes with the code %i has failed: %s', async (statusCode, hasFailed) => {
  const onLoadFailure = jest.fn()
  await show({ onLoadFailure })
  const { props } = await webView.find()
  await act(async () => props.onHttpError({ nativeEvent: { statusCode } }))
  await webView.endLoading(first)
  expect(screen.queryByText('Sorry') !== null).toBe(hasFailed)
  expect(onLoadFailure).toHaveBeenCalledTimes(hasFailed ? 1 : 0)
  expect(onLoadEnd).toHaveBeenCalledTimes(hasFailed ? 0 : 1)

  await webView.endLoading('https://pay.example/2')
  expect(screen.queryByText('Sorry')).toBeNull()
})

test('only the page itself tells of its forms, and no frame in it', async () => {
  const onSending = jest.fn()
  await show({ onSending })
  const { props } = await webView.find()
  await act(async () => props.onMessage({ nativeEvent: { data: first } }))
  expect(onSending).not.toHaveBeenCalled()
  await webView.sendForm(first)
  await webView.arrive()
  expect(onSending.mock.calls).toEqual([[first], [undefined]])
})

test('a page whose process Android has ended begins anew where it was, with its cookies', async () => {
  await show({ isPrivate: true })
  await webView.endLoading('https://pay.example/2')
  const { props } = await webView.find()
  expect(props).toMatchObject({ source: { uri: first }, incognito: true })
  await act(async () => props.onRenderProcessGone())
  const { props: next } = await webView.find()
  expect(next).toMatchObject({ source: { uri: 'https://pay.example/2' }, incognito: false })
})
