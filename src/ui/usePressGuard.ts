import { useEffect, useRef, useState } from 'react'
import { type GestureResponderEvent } from 'react-native'

/**
 * Lets a press through and then none for a second, so that a double tap does not book or pay twice.
 * The second tap can come before the next drawing, which is why the state alone is not enough. The
 * button is not disabled meanwhile: a browser would take the keyboard's focus away from it.
 */
export function usePressGuard(onPress?: (event: GestureResponderEvent) => void) {
  const guard = useRef(false)
  const [isGuarded, setIsGuarded] = useState(false)

  useEffect(() => {
    if (!isGuarded) return
    const timer = setTimeout(() => {
      guard.current = false
      setIsGuarded(false)
    }, 1000)
    return () => clearTimeout(timer)
  }, [isGuarded])

  const press = (event: GestureResponderEvent) => {
    if (guard.current) return
    guard.current = true
    setIsGuarded(true)
    onPress?.(event)
  }
  return { press, isGuarded }
}
