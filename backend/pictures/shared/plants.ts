/*
 * Draws greenery as SVG paths, from distant rows of bushes to leaves close to the eye. Each
 * drawing tones one green and lays lighter foliage over darker, which gives depth without
 * outlines. Bushes and near leaves also draw from the random numbers of the stage, so one draw
 * more or less there changes whatever follows on the same stage.
 */
import { darken, lighten } from './color'
import { type Stage } from './stage'
import { box, circle, path, polygon, roundBox, short, stroke } from './svg'

export const greens = {
  leaf: '#5b9a6b',
  olive: '#8ba473',
  dark: '#2f7263',
  fresh: '#7fb36a',
  pine: '#2f6b62',
  autumn: '#d98f4e',
} as const

/** A low, soft row of bushes: dotted lines of different steps, so that no two bushes look alike. */
export function bushes(
  stage: Stage,
  from: number,
  to: number,
  foot: number,
  height: number,
  color: string = greens.leaf,
  distance = 0,
): string {
  const { frame, random } = stage
  // Drawn before the early return, so that a row beside the frame takes as many random numbers as
  // a visible one.
  const shift = random.between(0, height * 0.4)
  const left = Math.max(from, frame.left - height)
  const right = Math.min(to, frame.right + height)
  if (left >= right) return ''
  const leaves = stage.tone(color, distance)
  // Tiny dashes with round caps become discs, size * height across. The dash offset makes up for a
  // clipped start: from -905, left -400 and a spacing of 20 give 5, so discs fall near -405 and
  // -385, as in the unclipped row.
  const row = (paint: string, size: number, lift: number, step: number, offset: number) =>
    stroke(
      `M${short(left + offset)} ${short(foot - lift * height)}H${short(right)}`,
      paint,
      size * height,
      {
        'stroke-linecap': 'round',
        'stroke-dasharray': `.1 ${short(step * height)}`,
        'stroke-dashoffset': short(-((from - left) % (step * height))),
      },
    )
  // The strip closes the gaps that the round discs leave near the ground.
  return (
    path(box(left, foot - height * 0.35, right - left, height * 0.35), darken(leaves, 0.18)) +
    row(darken(leaves, 0.18), 1, 0.5, 0.83, shift) +
    row(darken(leaves, 0.18), 0.76, 0.56, 0.59, 0) +
    row(leaves, 0.66, 0.38, 0.83, shift - height * 0.08) +
    row(leaves, 0.44, 0.34, 0.71, height * 0.2)
  )
}

export function hedge(
  stage: Stage,
  x: number,
  foot: number,
  width: number,
  height: number,
): string {
  const leaves = stage.tone(greens.leaf)
  return (
    path(roundBox(x, foot - height, width, height, height * 0.25), darken(leaves, 0.16)) +
    path(roundBox(x, foot - height, width, height * 0.45, height * 0.22), leaves)
  )
}

/** Broad leaves that frame the picture from a lower corner, close to the eye. */
export function nearLeaves(stage: Stage, side: -1 | 1): string {
  const { frame, random } = stage
  const x = (side < 0 ? frame.left : frame.right) + side * 12
  const foot = frame.bottom + 14
  const size = Math.min(150, (frame.right - frame.left) * 0.17)
  const leaves = stage.tone(greens.dark)
  const layers: [string, string] = ['', '']
  let ribs = ''
  for (let index = 0; index < 7; index++) {
    // The leaves fan out from nearly flat, 0.06 radians, to nearly upright, 1.47. Odd ones are
    // shorter and go into the lighter layer in front.
    const angle = 0.06 + index * 0.235 + random.between(-0.05, 0.05)
    const reach = size * random.between(0.72, 1.05) * (index % 2 ? 0.8 : 1)
    const [dx, dy] = [-side * Math.cos(angle) * reach, -Math.sin(angle) * reach]
    // The direction of the leaf, turned by a right angle: added on the way to the tip and
    // subtracted on the way back, it makes the leaf broad.
    const [wx, wy] = [dy * 0.24, -dx * 0.24]
    layers[index % 2 ? 1 : 0] +=
      `M${short(x)} ${short(foot)}c${short(dx * 0.35 + wx)} ${short(dy * 0.35 + wy)} ${short(dx * 0.75 + wx)} ${short(dy * 0.75 + wy)} ${short(dx)} ${short(dy)}` +
      `c${short(-dx * 0.25 - wx)} ${short(-dy * 0.25 - wy)} ${short(-dx * 0.65 - wx)} ${short(-dy * 0.65 - wy)} ${short(-dx)} ${short(-dy)}z`
    ribs += `M${short(x)} ${short(foot)}l${short(dx * 0.9)} ${short(dy * 0.9)}`
  }
  return (
    path(layers[0], darken(leaves, 0.32)) +
    path(layers[1], darken(leaves, 0.14)) +
    stroke(ribs, lighten(leaves, 0.2), 1.2, { opacity: 0.3 })
  )
}

export function pottedPlant(stage: Stage, x: number, foot: number, height: number): string {
  const pot = height * 0.34
  const leaves = stage.tone(greens.leaf)
  // The crown reaches down to 0.32 of the height and the pot up to 0.34, so the pot comes last to
  // cover the overlap.
  return (
    path(circle(x, foot - height * 0.66, height * 0.34), darken(leaves, 0.14)) +
    path(circle(x - height * 0.06, foot - height * 0.7, height * 0.25), leaves) +
    path(
      polygon([
        [x - pot / 2, foot - pot],
        [x + pot / 2, foot - pot],
        [x + pot * 0.36, foot],
        [x - pot * 0.36, foot],
      ]),
      stage.tone('#c98663'),
    )
  )
}
