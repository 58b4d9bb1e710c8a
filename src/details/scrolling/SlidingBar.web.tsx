import { StyleSheet, View } from 'react-native'
import { type SlidingBar as SlidingBarOnPhone } from './SlidingBar'

/** A browser slides the bar by itself. `Animated` would draw it anew for every frame. */
export const SlidingBar: typeof SlidingBarOnPhone = ({ isVisible, edge, distance, children }) => {
  const translateY = isVisible ? 0 : edge === 'top' ? -distance : distance
  return (
    <View
      style={[styles.bar, { [edge]: 0, transform: [{ translateY }] }, !isVisible && styles.gone]}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    pointerEvents: 'box-none',
    transitionProperty: 'transform, visibility',
    transitionDuration: '200ms',
  } as object,
  gone: { visibility: 'hidden' } as object,
})
