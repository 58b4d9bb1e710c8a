/** Painted, with two pixels to a point: a list that scrolls has no time to draw them. */
export function paintedForList(path: string) {
  return path.replace('.svg', '.webp?w=720&h=480')
}
