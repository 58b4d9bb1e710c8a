import { type ReactNode, useRef } from 'react'
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native'
import { useMouseDrag } from '#/ui/useMouseDrag'

/** A few cards side by side, which scroll sideways where they do not fit. */
export function Row({ children, style }: { children: ReactNode; style: StyleProp<ViewStyle> }) {
  const row = useRef<ScrollView>(null)
  useMouseDrag(row)
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      removeClippedSubviews
      contentContainerStyle={style}
    >
      {children}
    </ScrollView>
  )
}
