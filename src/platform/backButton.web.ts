import type { Navigation } from './backButton'

type Taker = () => boolean | void

/** The latest first. */
const dialogs: Taker[] = []
const screens: Taker[] = []
let onNewTaker = () => {}

/**
 * Lets the browser's back button close the open dialog or the shown screen, and leave the app from the
 * first one. While something can be closed, the browser's history holds one more entry, which the
 * button uses up.
 */
export function followBackButton(navigation: Navigation) {
  const addEntry = () => {
    const isPressWanted = dialogs.length > 0 || screens.length > 0 || navigation.canGoBack()
    if (isPressWanted && !history.state?.canGoBack) history.pushState({ canGoBack: true }, '')
  }
  const onMove = () => {
    const isForward = history.state?.canGoBack
    if (isForward) return
    const isTaken = [...dialogs, ...screens].some((take) => take() !== false)
    if (!isTaken && !navigation.canGoBack()) return history.back()
    if (!isTaken) navigation.goBack()
    addEntry()
  }
  window.addEventListener('popstate', onMove)
  const stopListening = navigation.addListener('state', addEntry)
  onNewTaker = addEntry
  addEntry()
  return () => {
    window.removeEventListener('popstate', onMove)
    stopListening()
    onNewTaker = () => {}
  }
}

export const takeBackPress = (take: Taker) => join(screens, take)
export const takeBackPressForDialog = (take: () => void) => join(dialogs, () => void take())

function join(takers: Taker[], take: Taker) {
  takers.unshift(take)
  onNewTaker()
  return () => {
    if (takers.includes(take)) takers.splice(takers.indexOf(take), 1)
  }
}
