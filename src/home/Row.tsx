import { type ReactNode, type RefObject, useRef } from 'react'
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native'
import { useMouseDrag } from '#/ui/rows/useMouseDrag'

interface Props {
  children: ReactNode
  style: StyleProp<ViewStyle>
  ref?: RefObject<ScrollView | null>
}

/** A few cards side by side, which scroll sideways where they do not fit. */
export function Row({ children, style, ref }: Props) {
  const ownRef = useRef<ScrollView>(null)
  const row = ref ?? ownRef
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
