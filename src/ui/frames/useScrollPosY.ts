import { useState } from 'react'
import { Animated, Platform } from 'react-native'

/**
 * How far a screen's content is scrolled, for the screen's frame. The list of the screen, one of the
 * `Animated` ones, gets `scrollProps`.
 */
export function useScrollPosY() {
  const [{ scrollPosY, scrollProps }] = useState(() => {
    const scrollPosY = new Animated.Value(0)
    const onScroll = Animated.event([{ nativeEvent: { contentOffset: { y: scrollPosY } } }], {
      useNativeDriver: Platform.OS !== 'web',
    })
    return { scrollPosY, scrollProps: { onScroll, scrollEventThrottle: 16 } }
  })
  return { scrollPosY, scrollProps }
}
