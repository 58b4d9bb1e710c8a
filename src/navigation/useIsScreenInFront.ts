import { NavigationContext } from '@react-navigation/native'
import { use, useSyncExternalStore } from 'react'

/** As `useIsFocused`, and true for what stands outside all screens. */
export function useIsScreenInFront() {
  const screen = use(NavigationContext)
  const follow = (onChange: () => void) => {
    const stops = (['focus', 'blur'] as const).map((event) => screen?.addListener(event, onChange))
    return () => stops.forEach((stop) => stop?.())
  }
  return useSyncExternalStore(follow, () => screen?.isFocused() ?? true)
}
