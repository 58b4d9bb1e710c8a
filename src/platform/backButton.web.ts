import type { Navigation } from './backButton'

type Taker = () => boolean | void

/** The latest first. */
const dialogs: Taker[] = []
const screens: Taker[] = []
let onNewTaker = () => {}

/**
 * Lets the browser's back button close the open dialog or the shown screen, and leave the app from the
 * first one. While something can be closed, the browser's history holds one more entry, which the
 * button leaves and the app returns to. It is not added anew: a browser skips the entries of a page
 * that adds one without a touch or key since the last press, and the next press would leave the app.
 */
export function followBackButton(navigation: Navigation) {
  let isReturning = false
  const isPressWanted = () => dialogs.length > 0 || screens.length > 0 || navigation.canGoBack()
  const addEntry = () => {
    if (isReturning || history.state?.canGoBack || !isPressWanted()) return
    history.pushState({ canGoBack: true }, '')
  }
  const handlePress = () => {
    if ([...dialogs, ...screens].some((take) => take() !== false)) return
    if (navigation.canGoBack()) navigation.goBack()
    else history.go(-2)
  }
  const onMove = () => {
    if (history.state?.canGoBack) {
      // Only now, so that whoever sees the screen change can press again.
      if (isReturning) handlePress()
      isReturning = false
    } else if (isPressWanted()) {
      isReturning = true
      history.forward()
    } else history.back()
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
