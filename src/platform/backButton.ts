/** A phone's back button is known to the navigation by itself. */
export function followBackButton(_navigation: Navigation) {
  return () => {}
}

export interface Navigation {
  canGoBack: () => boolean
  goBack: () => void
  addListener: (event: 'state', listener: () => void) => () => void
}
