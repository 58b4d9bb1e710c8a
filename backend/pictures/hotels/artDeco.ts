/*
 * Draws a pastel hotel in a street, from the sky and two rows of skyline forward to the nearest
 * trees. `artDeco` settles the kind of tree and the order of the layers, and `house` picks its own
 * colours and height from the same random numbers. The house is even around x = 0, with zero as
 * the ground and heights going negative.
 */
import { darken, lighten } from '../shared/color'
import { roundTree, palm } from '../shared/trees'
import { sky } from '../shared/sky'
import { skyline } from '../shared/skyline'
import { type Stage } from '../shared/stage'
import { street } from '../shared/street'
import { box, circle, path, roundBox, stroke } from '../shared/svg'
import { glassPaint, lampGlow, lampPaint, windows } from '../shared/windows'

/** Round corners, long ledges and a stepped tower over the door, in the colours of ice cream. */
export function artDeco(stage: Stage): string {
  const { random } = stage
  const isWarm = random.chance(0.6)
  // The kind is settled once for the picture, but each call draws a new height, so the four trees
  // match without being copies.
  const tree = (x: number, foot: number) =>
    isWarm
      ? palm(stage, x, foot, random.between(160, 215))
      : roundTree(stage, x, foot, random.between(85, 120))
  return (
    sky(stage, 0) +
    skyline(stage, 0.7, 170) +
    skyline(stage, 0.5, 90) +
    [-320, 318].map((x) => tree(x, 4)).join('') +
    house(stage) +
    street(stage) +
    [-238, 240].map((x) => tree(x, 26)).join('')
  )
}

function house(stage: Stage): string {
  const { random } = stage
  // Wall and trim are picked as a pair, so that a trim never lands on a wall it was not chosen
  // for.
  const [color, trim] = random.pick<[string, string]>([
    ['#f9d9cf', '#3fa79f'],
    ['#d3ebe2', '#ec8f7d'],
    ['#fbeccb', '#4f93ab'],
    ['#f7f1e6', '#e0a04f'],
    ['#cfe2ec', '#ea9a86'],
  ])
  const floors = random.whole(3, 4)
  const floor = 46
  // Four floors of 46 and a parapet of 22 put the top at -206.
  const top = -floors * floor - 22
  const wall = stage.tone(color)
  const accent = stage.tone(trim)
  // In the dark the ledges, the tower's bars and its disc take a lighter trim and seem to shine.
  const glow = stage.dark ? lighten(accent, 0.45) : accent
  // Each ledge is broken between -52 and 52 to leave room for the tower, which reaches 46 to
  // either side.
  const ledges = Array.from({ length: floors }, (_, index) => {
    const y = -index * floor - 42
    return `M-214 ${y}H-52M52 ${y}H214`
  }).join('')
  // Called for x = -196 and x = 54: at 142 wide, both blocks end 54 from the middle and 196 out.
  const rooms = (x: number) =>
    windows(stage, {
      x,
      y: -floors * floor,
      width: 142,
      height: floors * floor,
      columns: 3,
      rows: floors,
      size: [0.62, 0.56],
      frame: '#fffaf0',
    })
  // The tower is painted after the wall and its ledges, and the door after the tower, since each
  // lies on top of the one before.
  return (
    path(
      `M-206 2V${top + 26}q0-26 26-26H180q26 0 26 26V2z`,
      stage.across(lighten(wall, 0.18), wall, darken(wall, 0.08)),
    ) +
    path(roundBox(-200, top - 5, 400, 9, 4), lighten(wall, 0.5)) +
    rooms(-196) +
    rooms(54) +
    stroke(ledges, glow, 5, { 'stroke-linecap': 'round' }) +
    path(box(-30, top - 66, 60, 70) + box(-18, top - 80, 36, 16), darken(wall, 0.05)) +
    path(box(-46, top - 46, 92, 50 - top), stage.across(lighten(wall, 0.4), wall)) +
    stroke(`M-20 ${top - 34}V-62M0 ${top - 34}V-62M20 ${top - 34}V-62`, glow, 6, {
      'stroke-linecap': 'round',
    }) +
    path(circle(0, top - 56, 8), glow) +
    path(box(-34, -40, 68, 42), stage.dark ? lampPaint(stage) : glassPaint(stage)) +
    stroke('M-34-40v42M-11-40v42M11-40v42M34-40v42', lighten(wall, 0.5), 3) +
    path(roundBox(-66, -52, 132, 12, 6), accent) +
    lampGlow(stage, 0, -24, 100) +
    lampGlow(stage, 0, top - 20, 90)
  )
}
