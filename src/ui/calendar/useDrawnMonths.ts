import { type RefObject, startTransition, useEffect, useState } from 'react'
import { type Month } from './days'
import { type MonthSpan, monthsIn } from './monthLayout'

/**
 * The months to draw now. They join one by one in the time left between frames, the visible ones
 * first, and they stay: on a slow phone, months that are drawn only when they come near make the
 * scrolling stumble. So does every change while the list moves, however small: steps of a week drop
 * more frames than steps of a month.
 */
export function useDrawnMonths(
  { first, last }: MonthSpan,
  visible: RefObject<MonthSpan | undefined>,
): Month[] {
  const [drawn, setDrawn] = useState<Month[]>([])

  useEffect(() => {
    const seen = visible.current ?? { first, last }
    const distanceOf = (month: Month) => Math.max(0, seen.first - month, month - seen.last)
    const [next] = monthsIn({ first, last })
      .filter((month) => !drawn.includes(month))
      .sort((one, other) => distanceOf(one) - distanceOf(other))
    if (next === undefined) return
    const draw = () => startTransition(() => setDrawn([...drawn, next]))
    if (distanceOf(next) === 0) return draw()
    // The coming frame lays out and paints the month before, and has no time for this one as well.
    let frame = requestAnimationFrame(() => (frame = requestAnimationFrame(draw)))
    return () => cancelAnimationFrame(frame)
  }, [drawn, first, last, visible])

  return drawn
}
