export const monthHeight = 280

/** Of the title and the names of the weekdays. */
export const monthHeadHeight = 64

/** The six weeks that a month can touch share the rest. */
export const weekHeight = (monthHeight - monthHeadHeight) / 6

/** A month has no more room for the larger letters that a phone can be set to. */
export const largestFontScale = 1.3
