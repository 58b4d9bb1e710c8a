/*
 * Builds city views as strings of SVG by joining what the shared drawing helpers return. Later
 * parts are painted over earlier ones, so each sum starts with the sky. Random values come from
 * the stage, so adding or reordering draws changes the picture that a seed gives.
 */
import { riverBoat, sailboat } from '../shared/boats'
import { hangingBridge } from '../shared/bridges'
import { lighten } from '../shared/color'
import { highRise } from '../shared/highRise'
import { ground, hills, water } from '../shared/land'
import { ferrisWheel, minarets } from '../shared/landmarks'
import { cheerful, parasol } from '../shared/leisure'
import { bushes, greens } from '../shared/plants'
import { sky } from '../shared/sky'
import { skyline } from '../shared/skyline'
import { type Stage, widestReach } from '../shared/stage'
import { mirrored, roofs } from '../shared/streets'
import { path, short } from '../shared/svg'
import { palm } from '../shared/trees'

export function modernCity(stage: Stage): string {
  const { random } = stage
  // Kept in a constant because two parts depend on it: either the bridge, or a river boat together
  // with a sailboat.
  const bridge = random.chance(0.5)
  let towers = ''
  // The body moves x by a width of 38 to 66 plus a gap of 2 to 16, so at least 40 a round, and the
  // loop ends.
  for (let x = -widestReach; x < widestReach;) {
    const width = random.between(38, 66)
    // A bell curve puts the tallest towers in the middle: the base is 290 at x = 0, about 176 at x
    // = 210 and near 110 far out, before the random factor.
    const height = (110 + 180 * Math.exp(-((x / 210) ** 2))) * random.between(0.65, 1.05)
    towers += stage.near(x + width / 2, width / 2, highRise(stage, x, 4, width, height, 0.08))
    x += width + random.between(2, 16)
  }
  return (
    sky(stage, -10) +
    skyline(stage, 0.7, 230) +
    skyline(stage, 0.5, 160) +
    mirrored(stage, towers + bushes(stage, -900, 900, 8, 24), 18) +
    (bridge ? hangingBridge(stage, 62, 150) : riverBoat(stage, random.between(-160, 160), 84)) +
    (bridge ? '' : sailboat(stage, random.pick([-240, 230]), 66, 90))
  )
}

export function beachTown(stage: Stage): string {
  const { random, frame } = stage
  let towers = ''
  // Stopping at 160 leaves the right side to the sailboat at 245 or more: a tower that starts just
  // below 160 and is 78 wide ends near 238.
  for (let x = -widestReach; x < 160;) {
    const width = random.between(46, 78)
    towers += stage.near(
      x + width / 2,
      width / 2,
      highRise(stage, x, -40, width, random.between(70, 170), 0.12),
    )
    x += width + random.between(4, 22)
  }
  const sand = stage.tone('#f6e3bf')
  const cloth = random.pick(cheerful)
  // The shore outline is painted twice, first in white and shifted by 9 and 3, so that a pale edge
  // shows beside the sand. Both path strings must stay the same.
  return (
    sky(stage, -60) +
    hills(stage, { foot: -50, height: 170, color: '#7fa99a', distance: 0.5 }) +
    water(stage, -60, undefined, '#35b3b5') +
    (random.chance(0.5) ? ferrisWheel(stage, 70, -36, 190, 0.05) : '') +
    towers +
    bushes(stage, -900, 170, -34, 22, greens.leaf, 0.08) +
    path(
      `M${short(frame.left)}-38H180Q250-34 190-10T40 50T120 ${short(frame.bottom + 1)}H${short(frame.left)}z`,
      '#ffffff',
      { opacity: 0.75, transform: 'translate(9 3)' },
    ) +
    path(
      `M${short(frame.left)}-38H180Q250-34 190-10T40 50T120 ${short(frame.bottom + 1)}H${short(frame.left)}z`,
      stage.down(sand, lighten(sand, 0.15)),
    ) +
    [
      [-60, 0, 30],
      [10, -8, 26],
      [80, -16, 22],
      [-150, 14, 38],
      [-60, 34, 44],
      [-190, 60, 58],
    ]
      .map(([x = 0, y = 0, size = 0], index) =>
        parasol(stage, x, y, size, index % 2 ? cloth : '#fbf5ea'),
      )
      .join('') +
    palm(stage, -262, 66, 230, 0, 0.12) +
    palm(stage, -215, 34, 160, 0, -0.08) +
    sailboat(stage, random.between(245, 285), 34, 84)
  )
}

export function desertCity(stage: Stage): string {
  const { random } = stage
  // The four towers keep the middle clear for the minarets: the left pair ends at -159 at most,
  // and the right pair starts at 175.
  return (
    sky(stage, -20) +
    skyline(stage, 0.65, 210) +
    hills(stage, { foot: 0, height: 60, color: '#e3b98c', distance: 0.4 }) +
    [-250, -205, 175, 232]
      .map((x) => highRise(stage, x, 0, random.between(34, 46), random.between(170, 280), 0.3))
      .join('') +
    roofs(stage, 2, 66, ['#efd9b8', '#e8c59c', '#f6e7cf'], true) +
    minarets(stage, random.between(-30, 20), 12, 240) +
    ground(stage, 8, '#ecd3aa') +
    bushes(stage, -900, 900, 20, 20, greens.olive) +
    [-300, -262, -175, 165, 215, 290]
      .map((x) => palm(stage, x, random.between(20, 44), random.between(110, 170)))
      .join('') +
    water(stage, 56, undefined, '#35a9ad')
  )
}
