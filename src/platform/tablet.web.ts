const { userAgent, maxTouchPoints } = navigator

/** Android's phones say "Mobile". An iPad passes itself off as a Mac, but no Mac can be touched. */
export const isTablet =
  /iPad|Android(?!.*Mobile)/.test(userAgent) || (/Macintosh/.test(userAgent) && maxTouchPoints > 1)
