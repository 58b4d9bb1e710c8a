import { type ReactNode, useRef } from 'react'
import { type GestureResponderEvent, Platform, StyleSheet, View } from 'react-native'
import { Elements } from '#/ui/theme'

const swipeLength = 30

/** Tells when what it holds is pushed downwards. */
export function SwipeAway({ onSwipe, children }: { onSwipe: () => void; children: ReactNode }) {
  const startY = useRef(0)
  const noteStart = ({ nativeEvent }: GestureResponderEvent) => {
    startY.current = nativeEvent.pageY
    return false
  }
  return (
    <View
      onStartShouldSetResponderCapture={noteStart}
      onMoveShouldSetResponderCapture={({ nativeEvent }) =>
        nativeEvent.pageY - startY.current > swipeLength
      }
      onResponderGrant={onSwipe}
      style={styles.holder}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  holder: {
    ...Elements.column,
    ...Platform.select<object>({ web: { touchAction: 'none', userSelect: 'none' } }),
  },
})
