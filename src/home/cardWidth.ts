import { Sizes } from '#/ui/theme'

/** Between two cards of a row; at its ends there is a gutter. */
export const cardGap = Sizes.gutter / 2

interface Cards {
  count: number
  defaultWidth: number
  gap?: number
}

/** Cards that have room side by side share the window's width; otherwise their row scrolls. */
export function getCardWidth(windowWidth: number, { count, defaultWidth, gap = cardGap }: Cards) {
  if (count * defaultWidth >= windowWidth) return defaultWidth
  return (windowWidth - 2 * Sizes.gutter + gap) / count - gap
}
