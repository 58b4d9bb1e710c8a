import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Platform, StyleSheet } from 'react-native'

interface Props {
  isVisible: boolean
  edge: 'top' | 'bottom'
  /** How far it has to move to be out of sight. */
  distance: number
  children: ReactNode
}

/** Lies over an edge of the page and slides beyond it. Once there, no key or screen reader finds it. */
export function SlidingBar({ isVisible, edge, distance, children }: Props) {
  const [away] = useState(() => new Animated.Value(isVisible ? 0 : 1))
  const [rest, setRest] = useState<'shown' | 'gone' | undefined>(isVisible ? 'shown' : 'gone')
  const goal = isVisible ? 'shown' : 'gone'
  if (rest !== undefined && rest !== goal) setRest(undefined)

  useEffect(() => {
    if (rest !== undefined) return
    const slide = Animated.timing(away, {
      toValue: goal === 'shown' ? 0 : 1,
      duration: 200,
      useNativeDriver: Platform.OS !== 'web',
    })
    slide.start(({ finished }) => finished && setRest(goal))
    return () => slide.stop()
  }, [away, goal, rest])

  const translateY = away.interpolate({
    inputRange: [0, 1],
    outputRange: [0, edge === 'top' ? -distance : distance],
  })
  return (
    <Animated.View
      style={[
        styles.bar,
        { [edge]: 0, transform: [{ translateY }] },
        rest === 'gone' && styles.gone,
      ]}
    >
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
  gone: { display: 'none' },
})
