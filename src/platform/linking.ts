import { addEventListener, clearInitialURL, getLinkingURL } from 'expo-linking'

/**
 * Hands over each link that is to open in the app: at once the one that the app was started with or
 * that came before anyone listened, then every one that comes. No link is handed over twice.
 */
export function listenToLinks(open: (link: string) => void) {
  const takeLink = (link: string) => {
    clearInitialURL()
    open(link)
  }
  const waitingLink = getLinkingURL()
  if (waitingLink) takeLink(waitingLink)
  const subscription = addEventListener('url', ({ url }) => takeLink(url))
  return () => subscription.remove()
}
