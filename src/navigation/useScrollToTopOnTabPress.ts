import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useNavigate } from './useNavigate'

/**
 * For the first screen of a tab. While it is covered, a browser would ignore the scrolling: then it is
 * done when the screen shows again.
 */
export function useScrollToTopOnTabPress(scrollToTop: () => void) {
  const { setParams } = useNavigate()
  const isFocused = useIsFocused()
  const [presses, setPresses] = useState(0)
  const followedPresses = useRef(0)
  const scroll = useEffectEvent(scrollToTop)

  useEffect(() => setParams({ scrollToTop: () => setPresses((count) => count + 1) }), [setParams])
  useEffect(() => {
    if (!isFocused || followedPresses.current === presses) return
    followedPresses.current = presses
    scroll()
  }, [isFocused, presses])
}
