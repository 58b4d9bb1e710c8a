/*
 * Draws the top of a house as SVG paths: the roof, its dormers and its chimneys. Colours come in
 * raw and are toned here before they are lightened or darkened; roof and chimneys grow darker to
 * the right, since light falls from the left.
 */
import { darken, lighten } from './color'
import { type Stage } from './stage'
import { box, line, path, polygon, stroke } from './svg'
import { glassPaint, lampPaint } from './windows'

export const roofColors = {
  tile: '#cf7f5f',
  slate: '#5f7d88',
  copper: '#6fb3a4',
  shingle: '#8b6a5c',
} as const

/** A roof whose four sides lean inwards, seen from the front: low and wide over houses, steep over grand ones. */
export function hipRoof(
  stage: Stage,
  x: number,
  eaves: number,
  width: number,
  height: number,
  color: string,
  lean = height * 1.1,
): string {
  const lit = stage.tone(color)
  // The eaves stand out 7 units on both sides. Twice the lean must fit into width + 14, or the
  // upper corners cross.
  const left = x - 7
  const right = x + width + 7
  const top = eaves - height
  const courses = Math.max(2, Math.round(height / 9))
  let lines = ''
  for (let index = 1; index < courses; index++) {
    // Each line loses the same share of the lean at both ends and so stops at the sloping edges. A
    // height of 45 gives 5 courses, hence 4 lines.
    const share = index / courses
    lines += line(
      left + lean * share,
      eaves - height * share,
      right - lean * share,
      eaves - height * share,
    )
  }
  // The last box is a shadow on the wall below the eaves, so the wall has to be drawn before the
  // roof.
  return (
    path(
      polygon([
        [left, eaves],
        [left + lean, top],
        [right - lean, top],
        [right, eaves],
      ]),
      stage.across(lighten(lit, 0.08), darken(lit, 0.1)),
    ) +
    stroke(lines, darken(lit, 0.3), 1, { opacity: 0.35 }) +
    path(box(left, eaves - 1, right - left, 4), lighten(lit, 0.25)) +
    path(box(x, eaves + 3, width, 6), stage.light.shadow, { opacity: 0.2 })
  )
}

/** Small windows that look out of a steep roof. */
export function dormers(
  stage: Stage,
  x: number,
  foot: number,
  width: number,
  count: number,
  size: number,
  roof: string,
): string {
  const step = width / count
  let [faces, caps, glass, lit] = ['', '', '', '']
  for (let index = 0; index < count; index++) {
    const middle = x + (index + 0.5) * step
    faces += box(middle - size * 0.5, foot - size * 1.1, size, size * 1.1)
    caps += polygon([
      [middle - size * 0.68, foot - size * 1.05],
      [middle, foot - size * 1.6],
      [middle + size * 0.68, foot - size * 1.05],
    ])
    const pane = box(middle - size * 0.3, foot - size * 0.95, size * 0.6, size * 0.8)
    // Lit and dark panes are collected apart because each kind is filled with its own paint.
    if (stage.random.chance(stage.light.lamps)) lit += pane
    else glass += pane
  }
  return (
    path(faces, stage.tone('#fbf5ea')) +
    path(caps, darken(stage.tone(roof), 0.12)) +
    path(glass, glassPaint(stage)) +
    path(lit, lampPaint(stage))
  )
}

export function chimneys(
  stage: Stage,
  tops: readonly (readonly [number, number])[],
  color: string,
): string {
  const lit = stage.tone(color)
  // Each pair holds the middle and the top of a chimney; the shaft runs 34 units down from there,
  // whatever the slope of the roof.
  return (
    path(tops.map(([x, y]) => box(x - 6, y, 12, 34)).join(''), lit) +
    path(tops.map(([x, y]) => box(x + 1, y, 5, 34)).join(''), darken(lit, 0.15)) +
    path(tops.map(([x, y]) => box(x - 8, y - 3, 16, 4)).join(''), darken(lit, 0.25))
  )
}
