import { type ReactNode } from 'react'

/** Parameters that a screen sets on its own route to drive the "Clean" button of its header. */
export interface CleanButtonParameters {
  onHeaderRightPress?: () => void
  /** Whether there is something to clean; without it the button cannot be pressed. */
  isHeaderRightActive?: boolean
  headerRightActiveColor?: string
}

/** Parameter that a screen sets on its own route to fill the right end of its header. */
export interface HeaderRightParameters {
  headerRight?: () => ReactNode
}

/** Parameter that the first screen of a tab sets on its own route: a press on the tab calls it. */
export interface ScrollToTopParameters {
  scrollToTop?: () => void
}
