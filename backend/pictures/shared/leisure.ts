/*
 * Draws leisure props, from a swimming pool to awnings, as strings of SVG paths. Each function
 * takes its colours from the light of the stage, builds path data in scene units, where y grows
 * downwards, and joins the paths so that later ones cover earlier ones. Only the pool takes random
 * numbers; the others depend on their arguments and the light alone.
 */
import { darken, lighten, mix } from './color'
import { type Stage } from './stage'
import { box, path, polygon, short, stroke } from './svg'

export const cheerful = ['#f2a07b', '#40b5a8', '#f6cf7f', '#e98b8b', '#6fa8c9', '#f3ede1'] as const

/** A swimming pool on the ground before the eye, wider towards the viewer. */
export function pool(
  stage: Stage,
  x: number,
  top: number,
  width: number,
  depth: number,
  slant = 0.12,
): string {
  // By day six tenths of the raw colour stay in the mix, so the light tints the water less than
  // the rim; in the dark it takes no tint at all.
  const water = stage.dark ? '#3fc3c4' : mix(stage.tone('#45c1c4'), '#45c1c4', 0.6)
  const inset = width * slant
  const shape = polygon([
    [x - width / 2 + inset, top],
    [x + width / 2 - inset, top],
    [x + width / 2, top + depth],
    [x - width / 2, top + depth],
  ])
  let ripples = ''
  for (let row = 0; row < 4; row++) {
    const y = top + depth * (0.2 + row * 0.2)
    // The ripples spread further as the basin widens: a slant of 0.12 gives 0.24 of the width in
    // the first row and 0.33 in the last.
    const reach = width * (0.36 - slant * (1 - row / 4))
    for (let index = 0; index < 3; index++) {
      const start = x + stage.random.between(-reach, reach * 0.7)
      const length = stage.random.between(14, 40)
      ripples += `M${short(start)} ${short(y)}q${short(length / 4)} -3 ${short(length / 2)} 0t${short(length / 2)} 0`
    }
  }
  // The rim is a stroke around the same shape, so the water must follow it to cover its inner
  // half.
  return (
    path(shape, stage.tone('#fdf6e8'), {
      stroke: stage.tone('#fdf6e8'),
      'stroke-width': 11,
      'stroke-linejoin': 'round',
    }) +
    path(shape, stage.down(mix(water, stage.light.sky[2], 0.25), water), {
      stroke: mix(water, stage.light.shadow, 0.15),
      'stroke-width': 2,
      'stroke-linejoin': 'round',
    }) +
    stroke(ripples, lighten(water, 0.55), 2, { 'stroke-linecap': 'round', opacity: 0.7 })
  )
}

export function parasol(
  stage: Stage,
  x: number,
  foot: number,
  height: number,
  color: string,
): string {
  const half = height * 0.52
  const top = foot - height
  const rim = top + height * 0.3
  // One slice of cloth from the tip to the rim, its edges given as distances from the pole. The
  // narrow slices lie on the full one, the dark one at the right, away from the light.
  const canopy = (from: number, to: number) =>
    `M${short(x)} ${short(top)}Q${short(x + from * 0.75)} ${short(top + height * 0.06)} ${short(x + from)} ${short(rim)}` +
    `H${short(x + to)}Q${short(x + to * 0.75)} ${short(top + height * 0.06)} ${short(x)} ${short(top)}z`
  const cloth = stage.tone(color)
  return (
    stroke(`M${short(x)} ${short(foot)}V${short(top)}`, stage.tone('#b98f6d'), height * 0.035) +
    path(canopy(-half, half), cloth) +
    path(canopy(-half * 0.45, half * 0.15), lighten(cloth, 0.35)) +
    path(canopy(half * 0.55, half), darken(cloth, 0.12))
  )
}

export function lounger(
  stage: Stage,
  x: number,
  foot: number,
  length: number,
  color: string,
): string {
  // The raised back is at the left end: a length of 60 puts the seat 12 and the head 30 above the
  // foot.
  const seat = foot - length * 0.2
  return (
    stroke(
      `M${short(x + length * 0.1)} ${short(foot)}V${short(seat)}M${short(x + length * 0.85)} ${short(foot)}V${short(seat)}`,
      stage.tone('#b98f6d'),
      2,
    ) +
    path(
      polygon([
        [x, seat - length * 0.28],
        [x + length * 0.07, seat - length * 0.3],
        [x + length * 0.38, seat - length * 0.06],
        [x + length, seat - length * 0.06],
        [x + length, seat + length * 0.02],
        [x + length * 0.3, seat + length * 0.02],
      ]),
      stage.tone(color),
    )
  )
}

/** A striped awning over a door or a shop window. */
export function awning(
  stage: Stage,
  x: number,
  y: number,
  width: number,
  height: number,
  color: string,
): string {
  // The odd number lets both outer stripes show the cloth: a width of 72 gives 8, then 9 stripes
  // of 8 units, four of them bright.
  const stripes = Math.max(3, Math.round(width / 9)) | 1
  const step = width / stripes
  const cloth = stage.tone(color)
  let bright = ''
  for (let index = 1; index < stripes; index += 2) bright += box(x + index * step, y, step, height)
  return (
    path(box(x, y, width, height), cloth) +
    path(bright, stage.tone('#fbf5ea')) +
    path(box(x, y + height, width, height * 0.35), stage.light.shadow, { opacity: 0.2 })
  )
}

/** Small awnings over every window of a wall. */
export function awningRow(
  stage: Stage,
  x: number,
  y: number,
  width: number,
  columns: number,
  floorHeight: number,
  color: string,
): string {
  const step = width / columns
  let data = ''
  // Two floors are covered, whatever the wall, with y at the top of the upper one.
  for (let row = 0; row < 2; row++) {
    for (let column = 0; column < columns; column++) {
      const middle = x + (column + 0.5) * step
      const top = y + row * floorHeight + floorHeight * 0.13
      data += polygon([
        [middle - step * 0.24, top],
        [middle + step * 0.24, top],
        [middle + step * 0.34, top + floorHeight * 0.2],
        [middle - step * 0.34, top + floorHeight * 0.2],
      ])
    }
  }
  return path(data, stage.tone(color))
}
