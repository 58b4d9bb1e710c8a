import type { Navigation } from './screenChanges'

/**
 * A browser swaps two screens at once. The second click of a double click would press whatever lies
 * there on the next screen, and whoever comes back would find the keyboard's focus gone.
 */
export function smoothScreenChanges(navigation: Navigation) {
  const shownScreen = () => navigation.getCurrentRoute()?.key
  const listeners = new AbortController()
  const first = { capture: true, signal: listeners.signal }

  let screenOfFirstClick: string | undefined
  const onClick = (event: MouseEvent) => {
    if (event.detail <= 1) screenOfFirstClick = shownScreen()
    else if (shownScreen() !== screenOfFirstClick) {
      event.stopPropagation()
      event.preventDefault()
    }
  }
  window.addEventListener('click', onClick, first)

  // Only a key gives a place to return to: a finger has none, and a focused input brings up a keyboard.
  const focusByScreen = new Map<string | undefined, HTMLElement>()
  const onKey = ({ target }: KeyboardEvent) =>
    focusByScreen.set(shownScreen(), target as HTMLElement)
  window.addEventListener('keydown', onKey, first)
  window.addEventListener('pointerdown', () => focusByScreen.clear(), first)

  let formerScreen = shownScreen()
  const stopListening = navigation.addListener('state', () => {
    if (shownScreen() === formerScreen) return
    formerScreen = shownScreen()
    if (document.activeElement === document.body) focusByScreen.get(formerScreen)?.focus()
  })

  return () => {
    listeners.abort()
    stopListening()
  }
}
