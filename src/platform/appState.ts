import { useSyncExternalStore } from 'react'
import { AppState } from 'react-native'

/** Under a dialog of the system iOS calls it "inactive", and the person still sees it. */
export const isAppInFront = () => AppState.currentState !== 'background'

/** Calls whenever the person leaves the app or comes back. Gives back how to stop. */
export function followAppState(onChange: (isInFront: boolean) => void) {
  let wasInFront = isAppInFront()
  const listener = AppState.addEventListener('change', () => {
    if (isAppInFront() === wasInFront) return
    wasInFront = !wasInFront
    onChange(wasInFront)
  })
  return () => listener.remove()
}

/** So long a page or a notice takes to open and to be read, in milliseconds. */
const timeToRead = 2000

/** Acts once what has just come can have been read: the app was in front for that time without a break. */
export function onceRead(act: () => void) {
  const begin = () =>
    setTimeout(() => {
      stopFollowing()
      act()
    }, timeToRead)
  let timer = begin()
  const stopFollowing = followAppState((isInFront) => {
    clearTimeout(timer)
    if (isInFront) timer = begin()
  })
}

export const useIsAppInFront = () => useSyncExternalStore(followAppState, isAppInFront)
