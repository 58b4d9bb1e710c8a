import { Animated, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Colors } from '../theme'

/** Keeps the clock and the symbols of the status bar apart from what scrolls beneath them. */
export function StatusBarBackdrop({ scrollPosY }: { scrollPosY: Animated.Value }) {
  const height = useSafeAreaInsets().top
  const opacity = scrollPosY.interpolate({
    inputRange: [10, 30],
    outputRange: [0, 0.4],
    extrapolate: 'clamp',
  })
  return <Animated.View testID="StatusBarBackdrop" style={[styles.backdrop, { height, opacity }]} />
}

const styles = StyleSheet.create({
  backdrop: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: Colors.black,
    pointerEvents: 'none',
  },
})
