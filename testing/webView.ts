import { act, screen } from '@testing-library/react-native'

/** Plays the pages in the web view of the shown screen. */
export const webView = {
  /** Also while something covers it. */
  find: () => screen.findByTestId('WebView', { includeHiddenElements: true }),

  /** Waits for the web view, and gives the address with which it starts. */
  async firstAddress(): Promise<string> {
    return (await webView.find()).props.source.uri
  },

  /** The page wants to go to this address. Tells whether it was let. */
  async goTo(url: string, isTopFrame = true): Promise<boolean> {
    const { props } = await webView.find()
    return act(async () => props.onShouldStartLoadWithRequest({ url, isTopFrame }))
  },

  /** The page at this address has sent a form. */
  sendForm: (sender: string) => tell(sender),

  /** The next page begins. */
  arrive: () => tell(''),

  /** The page has loaded or, with a `failure`, has not. */
  async endLoading(url: string, failure?: string) {
    const { props } = await webView.find()
    const nativeEvent = failure ? { url, description: failure } : { url }
    await act(async () => props.onLoadEnd({ nativeEvent }))
  },
}

/** In the way of the script that the app runs in its pages. */
async function tell(message: string) {
  const { props } = await webView.find()
  const [, sign] = /postMessage\('(.*?)'/.exec(props.injectedJavaScriptBeforeContentLoaded)!
  await act(async () => props.onMessage({ nativeEvent: { data: sign + message } }))
}
