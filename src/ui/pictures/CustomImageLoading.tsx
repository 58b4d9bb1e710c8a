import { useEffect, useState } from 'react'
import { Animated, Platform, StyleSheet, View } from 'react-native'
import { Colors } from '../theme'

/** A softly pulsing area that fills its parent while a picture loads. */
export function CustomImageLoading({ isLoading }: { isLoading: boolean }) {
  return isLoading ? <Skeleton /> : null
}

function Skeleton() {
  const [pulse] = useState(() => new Animated.Value(1))

  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(pulse, { toValue, duration: 600, useNativeDriver: Platform.OS !== 'web' })
    const animation = Animated.loop(Animated.sequence([fade(0), fade(1)]))
    animation.start()
    return () => animation.stop()
  }, [pulse])

  return (
    <View testID="CustomImageLoading" style={styles.highlight}>
      <Animated.View style={[styles.bone, { opacity: pulse }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  highlight: { ...StyleSheet.absoluteFill, backgroundColor: Colors.lighterGrey },
  bone: { flex: 1, backgroundColor: Colors.lightGrey },
})
