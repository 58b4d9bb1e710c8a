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

/** Acts once the app has been in front for so many milliseconds without a break. */
export function afterTimeInFront(time: number, act: () => void) {
  const begin = () =>
    setTimeout(() => {
      stopFollowing()
      act()
    }, time)
  let timer = begin()
  const stopFollowing = followAppState((isInFront) => {
    clearTimeout(timer)
    if (isInFront) timer = begin()
  })
}

export const useIsAppInFront = () => useSyncExternalStore(followAppState, isAppInFront)
