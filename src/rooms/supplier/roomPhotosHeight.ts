/** Of the photos above a group of offers. A screen on its side keeps room for the group's name. */
export function getRoomPhotosHeight(screen: { width: number; height: number }) {
  return 0.6 * Math.min(screen.width, screen.height)
}
