import { BackHandler } from 'react-native'

/** A phone's back button is known to the navigation by itself. */
export function followBackButton(_navigation: Navigation) {
  return () => {}
}

/**
 * Hands back presses to `take` in place of the navigation, until the returned function is called. The
 * latest taker comes first; one that answers false passes the press on.
 */
export function takeBackPress(take: () => boolean | void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => take() !== false)
  return () => subscription.remove()
}

/** A phone gives the press to an open dialog by itself. */
export function takeBackPressForDialog(_take: () => void) {
  return () => {}
}

export interface Navigation {
  canGoBack: () => boolean
  goBack: () => void
  addListener: (event: 'state', listener: () => void) => () => void
}
