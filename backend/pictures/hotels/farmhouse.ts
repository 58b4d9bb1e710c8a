/*
 * Paints a country house among fields as one SVG string, layered from far hills to near trees. One
 * field colour is picked for both the nearest hill and the ground, so they read as the same land.
 * The distant avenue is painted before that nearest hill, which can cover the feet of its trees.
 * The house itself is assembled from overlapping walls and roofs, so the order of its parts
 * matters.
 */
import { darken, lighten } from '../shared/color'
import { way } from '../shared/forecourt'
import { ground, hills } from '../shared/land'
import { bushes, greens } from '../shared/plants'
import { hipRoof, roofColors } from '../shared/roofs'
import { groundShadow } from '../shared/shadows'
import { sky } from '../shared/sky'
import { type Stage } from '../shared/stage'
import { arch, box, circle, path, short, stroke } from '../shared/svg'
import { cypress, roundTree } from '../shared/trees'
import { lampGlow, lampPaint, wall, windows } from '../shared/windows'

/** A stone house among vines and cypresses on a gentle hill. */
export function farmhouse(stage: Stage): string {
  const { random } = stage
  const field = random.pick(['#b9bf78', '#a9c07c', '#d3bd7d'])
  return (
    sky(stage, -40) +
    hills(stage, { foot: -20, height: 150, color: '#86a98d', distance: 0.6 }) +
    hills(stage, { foot: -5, height: 100, color: '#98b07c', distance: 0.4 }) +
    avenue(stage) +
    hills(stage, { foot: 10, height: 46, color: field, distance: 0.15 }) +
    ground(stage, 0, field) +
    vines(stage) +
    way(stage, -20, 2, 26, '#f0dfbd', random.between(-90, 90)) +
    [-262, -232, 236].map((x) => cypress(stage, x, 4, random.between(170, 225))).join('') +
    groundShadow(stage, -176, 210) +
    house(stage) +
    cypress(stage, 268, 12, random.between(150, 190)) +
    roundTree(stage, -205, 20, random.between(92, 120), greens.olive)
  )
}

/** Cypresses in the distance, along a road over the hill. */
function avenue(stage: Stage): string {
  let trees = ''
  for (let x = -880; x < 880; x += 26) {
    // Two sine waves shape the avenue. This one moves the feet between -74 and -22, like a road
    // over a hill; the next decides where trees stand at all. With steps of 26 from -880, trees
    // appear from -880 to -568 and from 30 to 498, with a gap between.
    const foot = -48 - 26 * Math.sin(x / 130)
    if (Math.sin(x / 170) > 0.1) trees += stage.near(x, 8, cypress(stage, x, foot + 12, 44, 0.4))
  }
  return trees
}

function vines(stage: Stage): string {
  const { frame } = stage
  let [rows, lights] = ['', '']
  for (let row = 0; row < 7; row++) {
    // The spacing grows towards the viewer to suggest depth: the first rows lie at 22, 38.4, 61.6
    // and 91.6. Since y rises with each row, the loop can stop at the first one well below the
    // frame.
    const y = 22 + row * (13 + row * 3.4)
    if (y > frame.bottom + 20) break
    rows += `M${short(frame.left)} ${short(y)}H${short(frame.right)}`
    lights += `M${short(frame.left + row * 7)} ${short(y - 3)}H${short(frame.right)}`
  }
  // Round caps turn each dash of 1 into a blob about 9 long, repeated every 14. The lighter set is
  // drawn last and 3 higher, so the dark one remains as shade beneath the leaves.
  return (
    stroke(rows, stage.tone(greens.dark), 8, {
      'stroke-dasharray': '1 13',
      'stroke-linecap': 'round',
      opacity: 0.55,
    }) +
    stroke(lights, stage.tone(greens.leaf), 8, {
      'stroke-dasharray': '1 13',
      'stroke-linecap': 'round',
    })
  )
}

function house(stage: Stage): string {
  const { random } = stage
  const stone = random.pick(['#e9cfa4', '#f0dcc0', '#dfb88f', '#f3e6d0'])
  const shutters = random.pick(['#5f9a8c', '#8f6a52', '#7f9a6f'])
  const height = random.between(112, 128)
  // Measured from the main house, so the tower stands clear of it whatever height was drawn.
  const tall = height + random.between(48, 66)
  const wingHeight = random.between(66, 76)
  const wing = random.between(86, 108)
  // Three equal bays fill the wing less 8. A wing of 98 has bays of 30, with arches 24 wide at x
  // 118, 148 and 178.
  const arches = [0, 1, 2]
    .map((index) => arch(112 + 6 + (index * (wing - 8)) / 3, -44, (wing - 8) / 3 - 6, 44))
    .join('')
  let stones = ''
  for (let index = 0; index < 26; index++) {
    // The ranges keep the stones on the main wall: the rightmost ends at 111 at most, inside the
    // edge at 112, and the highest stays 8 below the eaves.
    stones += box(
      random.between(-170, 98),
      -random.between(6, height - 8),
      random.between(7, 13),
      4,
    )
  }
  // The side wing and the tower come before the main wall. The tower's wall ends at y -24, above
  // the ground, and the main wall hides that end; it also overlaps the wing by 2 to close the
  // joint.
  return (
    wall(stage, 110, -wingHeight, wing, wingHeight + 2, darken(stone, 0.05)) +
    hipRoof(stage, 110, -wingHeight, wing, 24, roofColors.tile, 8) +
    path(arches, stage.dark ? lampPaint(stage) : darken(stage.tone(stone), 0.5)) +
    wall(stage, -150, -tall - 24, 82, tall, lighten(stone, 0.08)) +
    windows(stage, {
      x: -144,
      y: -tall - 16,
      width: 70,
      height: 42,
      columns: 2,
      rows: 1,
      size: [0.36, 0.66],
      shape: 'arched',
      frame: '#fbf1df',
    }) +
    hipRoof(stage, -150, -tall - 24, 82, 24, roofColors.tile, 32) +
    wall(stage, -176, -height, 288, height + 2, stone) +
    path(stones, darken(stage.tone(stone), 0.2), { opacity: 0.35 }) +
    hipRoof(stage, -176, -height, 288, 36, roofColors.tile, 26) +
    windows(stage, {
      x: -166,
      y: -height + 10,
      width: 268,
      height: height - 12,
      columns: 6,
      rows: 2,
      size: [0.3, 0.56],
      frame: '#fbf1df',
      shutters,
    }) +
    path(box(-34, -40, 28, 42), stage.tone(shutters)) +
    path(
      arch(-31, -38, 22, 40),
      stage.dark ? lampPaint(stage) : darken(stage.tone(shutters), 0.3),
    ) +
    bushes(stage, -168, -52, 5, 14, greens.leaf) +
    path(
      [-160, -142, -120, -98, -74].map((x) => circle(x, -9, 2.6)).join(''),
      stage.tone('#e78f86'),
    ) +
    lampGlow(stage, -20, -24, 80)
  )
}
