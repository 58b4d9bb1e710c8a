import { useReactiveVar } from '@apollo/client/react'
import { type ReactNode } from 'react'
import { Animated } from 'react-native'
import { SlidingBar } from './SlidingBar'
import { type PageScroll } from './usePageScroll'

interface Props {
  scroll: PageScroll
  /** The club's cover stays free: the bar comes in with the first points of scrolling. */
  waitsForScrolling: boolean
  height: number
  onHeightChange: (height: number) => void
  children: ReactNode
}

/** Holds the price bar at the foot of the page, except over a block that has buttons of its own. */
export function PriceBarMotion({
  scroll,
  waitsForScrolling,
  height,
  onHeightChange,
  children,
}: Props) {
  const isVisible = useReactiveVar(scroll.isPriceBarVisible)
  const translateY = waitsForScrolling
    ? scroll.scrollPosY.interpolate({
        inputRange: [0, height],
        outputRange: [height + 1, 0],
        extrapolate: 'clamp',
      })
    : 0
  return (
    <SlidingBar isVisible={isVisible} edge="bottom" distance={height}>
      <Animated.View
        onLayout={({ nativeEvent }) => onHeightChange(nativeEvent.layout.height)}
        style={{ transform: [{ translateY }] }}
      >
        {children}
      </Animated.View>
    </SlidingBar>
  )
}
