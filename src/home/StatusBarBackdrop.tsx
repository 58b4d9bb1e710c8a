import { Animated, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Colors } from '#/ui/theme'

/** Keeps the white clock and symbols of the status bar readable once the banner scrolls away. */
export function StatusBarBackdrop({ scrollPosY }: { scrollPosY: Animated.Value }) {
  const height = useSafeAreaInsets().top
  const opacity = scrollPosY.interpolate({
    inputRange: [10, 30],
    outputRange: [0, 0.4],
    extrapolate: 'clamp',
  })
  return <Animated.View testID="Home.backdrop" style={[styles.backdrop, { height, opacity }]} />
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
