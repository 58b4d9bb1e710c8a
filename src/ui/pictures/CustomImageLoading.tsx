import { useEffect, useState } from 'react'
import { Animated, Platform, StyleSheet, View } from 'react-native'
import { Colors } from '../theme'

const fadeTime = 600

/** A softly pulsing area that fills its parent while a picture loads. */
export function CustomImageLoading({ isLoading }: { isLoading: boolean }) {
  return isLoading ? <Skeleton /> : null
}

function Skeleton() {
  return (
    <View testID="CustomImageLoading" style={styles.highlight}>
      {Platform.OS === 'web' ? <View style={[styles.bone, styles.pulse]} /> : <PulsingBone />}
    </View>
  )
}

function PulsingBone() {
  const [pulse] = useState(() => new Animated.Value(1))

  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(pulse, { toValue, duration: fadeTime, useNativeDriver: true })
    const animation = Animated.loop(Animated.sequence([fade(0), fade(1)]))
    animation.start()
    return () => animation.stop()
  }, [pulse])

  return <Animated.View style={[styles.bone, { opacity: pulse }]} />
}

const styles = StyleSheet.create({
  highlight: { ...StyleSheet.absoluteFill, backgroundColor: Colors.lighterGrey },
  bone: { flex: 1, backgroundColor: Colors.lightGrey },
  // A browser does this by itself. `Animated` would draw every bone anew for every frame.
  pulse: {
    animationKeyframes: [{ from: { opacity: 1 }, to: { opacity: 0 } }],
    animationDuration: `${fadeTime}ms`,
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
  } as object,
})
