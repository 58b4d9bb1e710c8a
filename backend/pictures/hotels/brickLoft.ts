/*
 * Draws a brick warehouse with a water tank and a glass house on its roof, standing in a street.
 * The number of floors and columns sets the outline, and the piers, windows and roof pieces are
 * worked out from it. What stands on the roof is drawn before the front wall and the trees on the
 * pavement after the street, so that each covers the feet or edges behind it.
 */
import { darken, lighten } from '../shared/color'
import { bushes, greens } from '../shared/plants'
import { sky } from '../shared/sky'
import { skyline } from '../shared/skyline'
import { type Stage } from '../shared/stage'
import { street } from '../shared/street'
import { box, group, path, short, stroke } from '../shared/svg'
import { roundTree } from '../shared/trees'
import { glassPaint, lampGlow, lampPaint, wall, windows } from '../shared/windows'

/** A warehouse of old that became a hotel, with a garden on its roof. */
export function brickLoft(stage: Stage): string {
  const { random } = stage
  const brick = random.pick(['#c77a5f', '#b5654f', '#d59a78', '#a8766a', '#e0d3c1'])
  const floors = random.whole(3, 4)
  const floor = 54
  // Three floors of 54 and a parapet of 14 put the roof line at -176.
  const top = -floors * floor - 14
  // An odd number, so that no pier stands in the middle, where the door is.
  const columns = random.pick([5, 7])
  // Each column takes 62 of the front: five columns make it 310 wide, seven 434.
  const half = columns * 31
  const lit = stage.tone(brick)
  const pale = stage.tone('#f3e6d3')
  // One pier more than there are columns. Their own width of 9 is taken off before dividing, so
  // the last ends flush with the wall: with five columns it starts at 146 and ends at 155.
  const piers = Array.from({ length: columns + 1 }, (_, index) =>
    box(-half + (index * (2 * half - 9)) / columns, top + 8, 9, -top - 8),
  )
  // The upper floors have arched windows in `floors - 1` rows; the ground floor gets a row of its
  // own, with larger panes and bars, and the door is painted over its middle.
  return (
    sky(stage, 0) +
    skyline(stage, 0.7, 200) +
    skyline(stage, 0.5, 130) +
    waterTank(stage, -half + random.between(40, 70), top) +
    roofGarden(stage, half, top) +
    wall(stage, -half, top, 2 * half, 2 - top, brick) +
    path(piers.join(''), lighten(lit, 0.12)) +
    path(box(-half - 6, top - 4, 2 * half + 12, 8) + box(-half, -floor - 2, 2 * half, 5), pale) +
    path(box(-half, top + 4, 2 * half, 5), stage.light.shadow, { opacity: 0.25 }) +
    windows(stage, {
      x: -half + 4,
      y: top + 12,
      width: 2 * half - 8,
      height: (floors - 1) * floor,
      columns,
      rows: floors - 1,
      size: [0.62, 0.74],
      shape: 'arched',
      frame: '#41565c',
    }) +
    windows(stage, {
      x: -half + 4,
      y: -floor + 4,
      width: 2 * half - 8,
      height: floor - 4,
      columns,
      rows: 1,
      size: [0.68, 0.8],
      frame: '#41565c',
      bars: true,
    }) +
    path(box(-34, -44, 68, 46), darken(lit, 0.5)) +
    path(box(-28, -39, 56, 41), stage.dark ? lampPaint(stage) : stage.tone('#f2cf96')) +
    stroke('M0-39v41', stage.tone('#41565c'), 3) +
    path(box(-52, -52, 104, 8), stage.tone('#41565c')) +
    lampGlow(stage, 0, -24, 95) +
    street(stage) +
    [-285, 280].map((x) => roundTree(stage, x, 22, random.between(90, 120))).join('')
  )
}

/**
 * The glass house takes the right part of the roof and stops 26 short of the edge, which leaves
 * the left to the water tank.
 */
function roofGarden(stage: Stage, half: number, top: number): string {
  const { random } = stage
  const left = random.between(-20, 10)
  const width = half - left - 26
  // The glazing bars are one line, 36 thick, cut into dashes of 2. The gap is worked out so that a
  // bar falls on both ends: a width of 129 repeats every 31.75 and gives five bars, the last from
  // 127 to 129.
  return (
    path(box(left, top - 36, width, 36), stage.dark ? lampPaint(stage) : glassPaint(stage)) +
    stroke(`M${short(left)} ${top - 18}h${short(width)}`, stage.tone('#41565c'), 36, {
      'stroke-dasharray': `2 ${short((width - 2) / 4 - 2)}`,
    }) +
    path(box(left - 8, top - 41, width + 16, 6), stage.tone('#fbf5ea')) +
    roundTree(stage, left - 26, top, 52) +
    bushes(stage, -half + 8, half - 8, top + 1, 11, greens.leaf)
  )
}

/**
 * Drawn around its own foot at zero and then moved, so `x` is the middle of the legs and `foot`
 * the roof they stand on.
 */
function waterTank(stage: Stage, x: number, foot: number): string {
  const wood = stage.tone('#9a6d4e')
  return group(
    stroke('M-17 0v-30M17 0v-30M-17-4L17-26M17-4L-17-26', stage.tone('#41565c'), 2.6) +
      path(box(-22, -66, 44, 36), stage.across(lighten(wood, 0.12), darken(wood, 0.2))) +
      stroke('M-22-56h44M-22-40h44', darken(wood, 0.4), 1.6) +
      path('M-26-66L0-86L26-66z', stage.tone('#5f7d88')),
    { transform: `translate(${short(x)} ${foot})` },
  )
}
