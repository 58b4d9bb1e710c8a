import { StyleSheet, View } from 'react-native'
import { leadFocusToElement } from './focus.web'
import type { Navigation, ScreenGroundProps } from './screenChanges'

/**
 * A browser swaps two screens at once. The second click of a double click would press whatever lies
 * there on the next screen, and the keyboard's focus would be left nowhere.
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
  const onKey = (event: KeyboardEvent) => {
    const target = event.target as HTMLElement
    // The tabs belong to no screen.
    if (target.role === 'tab') focusByScreen.delete(shownScreen())
    else if (target !== document.body) focusByScreen.set(shownScreen(), target)
  }
  window.addEventListener('keydown', onKey, first)
  window.addEventListener('pointerdown', () => focusByScreen.clear(), first)

  const settleFocus = () => {
    const ground = document.getElementById(groundId(shownScreen()))
    const focused = document.activeElement
    if (ground?.contains(focused) || focused?.closest('[aria-modal]')) return
    const remembered = focusByScreen.get(shownScreen())
    remembered?.focus()
    if (document.activeElement !== remembered) leadFocusToElement(ground)
  }
  let formerScreen = shownScreen()
  const stopListening = navigation.addListener('state', () => {
    if (shownScreen() === formerScreen) return
    formerScreen = shownScreen()
    settleFocus()
    // A tab is uncovered a moment later.
    requestAnimationFrame(settleFocus)
  })

  return () => {
    listeners.abort()
    stopListening()
  }
}

/** Where the keyboard's focus goes when the screen opens. */
export function ScreenGround({ routeKey, children }: ScreenGroundProps) {
  return (
    <View id={groundId(routeKey)} style={styles.ground}>
      {children}
    </View>
  )
}

const groundId = (routeKey?: string) => `screen-${routeKey}`

const styles = StyleSheet.create({ ground: { flex: 1 } })
