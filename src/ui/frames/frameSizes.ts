/**
 * The way that a screen's title moves into the header. What scrolls below a title has this much
 * padding at its top, so that at rest nothing of it lies under the title.
 */
export const defaultTitleOutputPosY = 39

/** How far the content reaches up where the header has content of its own. */
export const defaultCustomContentOutputPosY = 24
