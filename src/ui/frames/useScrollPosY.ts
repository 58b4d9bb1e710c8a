import { useState } from 'react'
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, Platform } from 'react-native'
import { defaultTitleOutputPosY } from './frameSizes'

/**
 * How far a screen's content is scrolled, for the screen's frame. The list of the screen, one of the
 * `Animated` ones, gets `scrollProps`. A browser draws the frame anew for every position, so it follows
 * only as far as the title moves. A frame that changes further down says how far positions matter.
 */
export function useScrollPosY(mattersUpTo = defaultTitleOutputPosY) {
  const [{ scrollPosY, scrollProps }] = useState(() => {
    const scrollPosY = new Animated.Value(0)
    const onScroll =
      Platform.OS === 'web'
        ? followInBrowser(scrollPosY, mattersUpTo)
        : Animated.event([{ nativeEvent: { contentOffset: { y: scrollPosY } } }], {
            useNativeDriver: true,
          })
    return { scrollPosY, scrollProps: { onScroll, scrollEventThrottle: 16 } }
  })
  return { scrollPosY, scrollProps }
}

function followInBrowser(scrollPosY: Animated.Value, mattersUpTo: number) {
  let known = 0
  scrollPosY.addListener(({ value }) => (known = value))
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = Math.min(nativeEvent.contentOffset.y, mattersUpTo)
    if (position === known) return
    // The end of a scroll is told late, and a screen that has been covered meanwhile reads as 0.
    if (nativeEvent.layoutMeasurement.height > 0) scrollPosY.setValue(position)
  }
}
