/*
 * Draws a tower as one silhouette of body and head, lays a grid of windows over it and shades the
 * right-hand third last, so that the shadow falls on the windows too. Colour, head and window
 * shape are picked at random, while the counts of rows and columns follow from the size.
 */
import { mix } from './color'
import { type Stage } from './stage'
import { box, path, polygon, short } from './svg'
import { windows } from './windows'

/** A tower of our own time, with one of several plain heads. */
export function highRise(
  stage: Stage,
  x: number,
  foot: number,
  width: number,
  height: number,
  distance = 0,
): string {
  const { random } = stage
  const color = random.pick(['#8fc0c4', '#f0dfc8', '#b9d5d3', '#e7c3ab', '#7fa9b5', '#dfe8e4'])
  const face = stage.tone(color, distance)
  const top = foot - height
  const head = random.pick(['flat', 'slant', 'round', 'steps', 'needle'])
  // Heads sit on top of the given height: a needle adds 54. They reach one unit into the body, so
  // no gap shows. A name added to the list above needs an entry here, or the word undefined would
  // end up in the path.
  const heads: Record<string, string> = {
    flat: '',
    slant: polygon([
      [x, top + 1],
      [x + width, top - width * 0.4],
      [x + width, top + 1],
    ]),
    round: `M${short(x)} ${short(top + 1)}q0-${short(width * 0.5)} ${short(width / 2)}-${short(width * 0.5)}t${short(width / 2)} ${short(width * 0.5)}z`,
    steps:
      box(x + width * 0.14, top - 14, width * 0.72, 15) +
      box(x + width * 0.3, top - 26, width * 0.4, 13),
    needle: polygon([
      [x + width * 0.2, top + 1],
      [x + width * 0.42, top - 18],
      [x + width / 2, top - 54],
      [x + width * 0.58, top - 18],
      [x + width * 0.8, top + 1],
    ]),
  }
  // About one row per 14 units and never fewer than two: a height of 100 gives 7.
  const rows = Math.max(2, Math.round(height / 14))
  return (
    path(
      box(x, top, width, height) + heads[head],
      stage.down(face, mix(face, stage.light.haze, 0.25)),
    ) +
    windows(stage, {
      x: x + 3,
      y: top + 6,
      width: width - 6,
      height: height - 8,
      columns: Math.max(2, Math.round(width / 11)),
      rows,
      size: random.pick([
        [0.56, 0.56],
        [0.9, 0.42],
        [0.4, 0.8],
      ]),
    }) +
    path(box(x + width * 0.68, top, width * 0.32, height), stage.light.shadow, { opacity: 0.16 })
  )
}
