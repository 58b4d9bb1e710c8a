import { type RefObject, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { type ScrollView, type ScrollViewProps, useWindowDimensions } from 'react-native'
import { type Month } from './days'
import { layOutMonths, type MonthSpan } from './monthLayout'
import { monthHeight } from './monthSizes'

/** Opens a list at a month and follows what it shows from then on. Scrolling draws nothing anew. */
export function useVisibleMonths(
  list: RefObject<ScrollView | null>,
  listed: MonthSpan,
  openingMonth: Month,
  onChange: (visible: MonthSpan) => void,
) {
  const window = useWindowDimensions()
  const [measured, setMeasured] = useState<{ width: number; height: number }>()
  const { width, height } = measured ?? window
  const layout = layOutMonths(listed, width)
  const openingOffset = layout.topOf(openingMonth)

  const offset = useRef<number>(undefined)
  const visible = useRef<MonthSpan>(undefined)
  function noteVisibleMonths() {
    const now = layout.monthsAt(offset.current ?? openingOffset, height)
    if (now.first === visible.current?.first && now.last === visible.current.last) return
    visible.current = now
    onChange(now)
  }
  useLayoutEffect(noteVisibleMonths)

  // A browser's list knows no `contentOffset`. When the device is turned, the months change places.
  const topMonth = useRef(openingMonth)
  const keepTopMonth = useEffectEvent(() => {
    const y = layout.topOf(topMonth.current)
    if (y === (offset.current ?? 0)) return
    offset.current = y
    list.current?.scrollTo({ y, animated: false })
    noteVisibleMonths()
  })
  useLayoutEffect(() => keepTopMonth(), [layout.height])
  const [firstOffset] = useState({ x: 0, y: openingOffset })

  const listProps: ScrollViewProps = {
    contentOffset: firstOffset,
    contentContainerStyle: { height: layout.height },
    // Which months show need not be known for every frame.
    scrollEventThrottle: 100,
    onScroll({ nativeEvent: { contentOffset } }) {
      offset.current = contentOffset.y
      topMonth.current = layout.monthsAt(contentOffset.y + monthHeight / 2, 0).first
      noteVisibleMonths()
    },
    onLayout({ nativeEvent }) {
      // Below another screen, a browser's list has no size.
      if (nativeEvent.layout.width > 0) setMeasured(nativeEvent.layout)
    },
  }
  return { visible, placeOf: layout.placeOf, listProps }
}
