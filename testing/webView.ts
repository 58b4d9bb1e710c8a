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

  /** The page has loaded or, with a `failure`, has not. */
  async endLoading(url: string, failure?: string) {
    const { props } = await webView.find()
    const nativeEvent = failure ? { url, description: failure } : { url }
    await act(async () => props.onLoadEnd({ nativeEvent }))
  },
}
