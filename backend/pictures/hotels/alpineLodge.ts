/*
 * Draws a mountain lodge as one string of SVG, from the sky forward to the two pines in front, so
 * later parts cover earlier ones. One draw decides between winter and summer, and the answer is
 * handed on to the forest, the lodge and its balconies so that they agree. Zero is the ground line
 * and y grows downwards, so heights in the house are negative. The sizes come from the stage's
 * random numbers, and a draw added in the middle changes what follows it.
 */
import { darken, lighten } from '../shared/color'
import { flowers, way } from '../shared/forecourt'
import { ground, hills, mountains } from '../shared/land'
import { groundShadow } from '../shared/shadows'
import { sky } from '../shared/sky'
import { type Stage, widestReach } from '../shared/stage'
import { box, path, polygon, stroke } from '../shared/svg'
import { pine } from '../shared/trees'
import { lampGlow, wall, windows } from '../shared/windows'

/** A broad timber house under a wide roof, with peaks behind it: in deep snow or in green meadows. */
export function alpineLodge(stage: Stage): string {
  const { random } = stage
  const winter = random.chance(0.5)
  const meadow = winter ? '#f4f8f8' : '#8fbb78'
  return (
    sky(stage, -60) +
    mountains(stage, { foot: -30, height: 330, color: '#7fa3ab', distance: 0.45, snow: true }) +
    mountains(stage, { foot: -10, height: 170, color: '#5c8a8a', distance: 0.25, snow: winter }) +
    hills(stage, { foot: 10, height: 60, color: winter ? '#e3eeee' : '#6fa273', distance: 0.15 }) +
    forest(stage, winter) +
    ground(stage, 0, meadow) +
    way(stage, 0, 0, 34, winter ? '#dfe9ec' : '#ecdcbc', random.between(-80, 80)) +
    groundShadow(stage, -180, 190) +
    lodge(stage, winter) +
    pine(stage, -random.between(270, 300), 22, random.between(130, 190), 0, winter) +
    pine(stage, random.between(270, 310), 26, random.between(120, 210), 0, winter)
  )
}

/**
 * Walks across the widest reach in uneven steps and leaves the middle 380 free for the lodge.
 * Skipped places still take a step, so the row goes on behind the house to the other side.
 */
function forest(stage: Stage, winter: boolean): string {
  const { random } = stage
  let trees = ''
  for (let x = -widestReach; x < widestReach; x += random.between(34, 90)) {
    if (Math.abs(x) < 190) continue
    trees += stage.near(x, 40, pine(stage, x, 4, random.between(60, 120), 0.18, winter))
  }
  return trees
}

function lodge(stage: Stage, winter: boolean): string {
  const { random } = stage
  // The house is built evenly around x = 0, so this half width places both walls, the gable and
  // the roof.
  const half = random.between(165, 205)
  const storeys = random.whole(2, 3)
  // The plastered ground floor is 52 high and each timber storey 46: three storeys put the eaves
  // at -190.
  const eaves = -52 - storeys * 46
  // The roof's height follows the width, which keeps its pitch within bounds: with a half width of
  // 200 and a share of 0.5 the ridge lies 100 above the eaves.
  const ridge = eaves - half * random.between(0.46, 0.58)
  const timber = random.pick(['#b07a52', '#96684a', '#c08d62', '#7d5a48'])
  const plaster = '#f8f0e2'
  const overhang = 34
  // How far the roof falls for each unit outwards, 0.5 in that example.
  const slope = (eaves - ridge) / half
  const gable = polygon([
    [-half, eaves],
    [0, ridge],
    [half, eaves],
  ])
  const lit = stage.tone(timber)
  const roof = stage.tone(winter ? '#ffffff' : '#8b6a5c')
  // Snow makes the roof thicker as well as white.
  const thickness = winter ? 19 : 13
  // The overhang goes on at the gable's slope, so the roof's edge lies lower than the eaves: 34
  // units out at 0.5 is 17 down.
  const edge = eaves + overhang * slope
  const roofShape = polygon([
    [-half - overhang, edge],
    [0, ridge - 2],
    [half + overhang, edge],
    [half + overhang, edge - thickness],
    [0, ridge - thickness * 1.3],
    [-half - overhang, edge - thickness],
  ])
  // Three lines to a storey, 15 apart. With two storeys the last is 89 below the eaves, just
  // inside the 92 of timber; wider gaps would run down into the plaster.
  const planks = Array.from(
    { length: storeys * 3 },
    (_, row) => `M${-half} ${eaves + 14 + row * 15}h${2 * half}`,
  )
  // One balcony at the foot of each timber storey: -52, -98 and, with three storeys, -144.
  const balconies = Array.from({ length: storeys }, (_, storey) =>
    balcony(stage, half, -52 - storey * 46, lit, winter),
  )
  // The windows come before the balconies, whose railings and flowers cover their lower parts. The
  // roof comes after the gable and its shadow and hides their upper edges; its right half is then
  // darkened to give it a side away from the light.
  return (
    wall(stage, -half, -52, 2 * half, 54, plaster) +
    wall(stage, -half, eaves, 2 * half, -52 - eaves, timber) +
    path(gable, stage.down(darken(lit, 0.12), lit)) +
    stroke(planks.join(''), darken(lit, 0.25), 1, { opacity: 0.5 }) +
    windows(stage, {
      x: -half + 8,
      y: -46,
      width: 2 * half - 16,
      height: 44,
      columns: 7,
      rows: 1,
      size: [0.5, 0.72],
      frame: '#ffffff',
      bars: true,
      shutters: '#5b9a8b',
    }) +
    windows(stage, {
      x: -half + 8,
      y: eaves - 4,
      width: 2 * half - 16,
      height: -52 - eaves,
      columns: 7,
      rows: storeys,
      size: [0.44, 0.62],
      frame: '#fdf6ea',
      bars: true,
    }) +
    windows(stage, {
      x: -half * 0.42,
      y: ridge + (eaves - ridge) * 0.42,
      width: half * 0.84,
      height: (eaves - ridge) * 0.52,
      columns: 3,
      rows: 1,
      size: [0.46, 0.66],
      frame: '#fdf6ea',
      bars: true,
    }) +
    balconies.join('') +
    path(
      polygon([
        [-half, eaves],
        [0, ridge],
        [half, eaves],
        [half, eaves + 16],
        [0, ridge + 18],
        [-half, eaves + 16],
      ]),
      stage.light.shadow,
      { opacity: 0.25 },
    ) +
    path(roofShape, roof) +
    path(
      polygon([
        [0, ridge - 2],
        [half + overhang, edge],
        [half + overhang, edge - thickness],
        [0, ridge - thickness * 1.3],
      ]),
      stage.light.shadow,
      { opacity: 0.16 },
    ) +
    path(box(-17, -42, 34, 44), darken(lit, 0.2)) +
    path(box(-12, -36, 24, 38), lighten(lit, 0.12)) +
    lampGlow(stage, 0, -30, 60)
  )
}

/**
 * `y` is the balcony's floor. The railing is a single line, 16 thick and centred 8 above that
 * floor, and its dashes of 5 with gaps of 1.5 read as boards.
 */
function balcony(stage: Stage, half: number, y: number, timber: string, winter: boolean): string {
  const { random } = stage
  const width = half * 2 - 12
  return (
    stroke(`M${-width / 2} ${y - 8}h${width}`, darken(timber, 0.3), 16, {
      'stroke-dasharray': '5 1.5',
    }) +
    path(
      box(-width / 2 - 4, y - 18, width + 8, 3) + box(-width / 2 - 4, y, width + 8, 4),
      darken(timber, 0.1),
    ) +
    path(box(-width / 2, y + 4, width, 6), stage.light.shadow, { opacity: 0.22 }) +
    path(box(-width / 2 + 4, y - 19, width - 8, 4), stage.tone('#5b9a6b')) +
    flowers(
      stage,
      -width / 2 + 8,
      width / 2 - 6,
      y - 20,
      7,
      winter ? '#ffffff' : random.pick(['#e5736f', '#f0a6a0', '#f4c56c']),
    )
  )
}
