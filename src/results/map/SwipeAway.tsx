import { type ReactNode, useRef } from 'react'
import { type GestureResponderEvent, Platform, StyleSheet, View } from 'react-native'
import { Elements } from '#/ui/theme'

const swipeLength = 30

interface Props {
  /** Without it, that of the page's column. */
  width?: number
  onSwipe: () => void
  children: ReactNode
}

/** Tells when what it holds is pushed downwards. */
export function SwipeAway({ width, onSwipe, children }: Props) {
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
      style={[styles.holder, width ? { width } : Elements.column]}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  holder: { ...Platform.select<object>({ web: { touchAction: 'none', userSelect: 'none' } }) },
})
