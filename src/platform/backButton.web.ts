import type { Navigation } from './backButton'

/**
 * Lets the browser's back button close the shown screen, and leave the app from the first one. While
 * a screen can be closed, the browser's history holds one more entry, which the button uses up.
 */
export function followBackButton(navigation: Navigation) {
  const addEntry = () => {
    if (navigation.canGoBack() && !history.state?.canGoBack) {
      history.pushState({ canGoBack: true }, '')
    }
  }
  const onMove = () => {
    const isForward = history.state?.canGoBack
    if (isForward) return
    if (navigation.canGoBack()) navigation.goBack()
    else history.back()
    addEntry()
  }
  window.addEventListener('popstate', onMove)
  const stopListening = navigation.addListener('state', addEntry)
  return () => {
    window.removeEventListener('popstate', onMove)
    stopListening()
  }
}
