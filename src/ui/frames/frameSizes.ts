import { Sizes } from '../theme'

/** Of the bar with the way back, below the status bar. */
export const headerHeight = 48
export const backButtonWidth = 52

/** From the status bar to the title on the first screen of a tab, which has no header. */
export const tabTitlePosY = Sizes.gutter * 1.5

/**
 * The way that a screen's title moves into the header. What scrolls below a title has this much
 * padding at its top, so that at rest nothing of it lies under the title.
 */
export const defaultTitleOutputPosY = 39

/** How far the content reaches up where the header has content of its own. */
export const defaultCustomContentOutputPosY = 24
