/*
 * Builds a street-corner scene as one SVG string, painted back to front. Stone, roof, awning
 * cloth, number of floors and corner position are drawn once at the start and handed down, so both
 * wings and the tower match. The wings meet at the corner's x, and the tower is painted after them
 * to cover that seam.
 */
import { darken, lighten } from '../shared/color'
import { awning, cheerful } from '../shared/leisure'
import { dormers, hipRoof, roofColors } from '../shared/roofs'
import { sky } from '../shared/sky'
import { skyline } from '../shared/skyline'
import { type Stage } from '../shared/stage'
import { street } from '../shared/street'
import { box, circle, path } from '../shared/svg'
import { roundTree } from '../shared/trees'
import { glassPaint, lampGlow, lampPaint, wall, windows } from '../shared/windows'

/**
 * Storey height and ground-floor height. Wings and tower both measure from these two, so changing
 * one moves the window rows and the stone band in step on both sides of the corner.
 */
const floor = 43
const ground = 46

/** A stone house where two boulevards meet, with a round tower on its corner. */
export function cornerHouse(stage: Stage): string {
  const { random } = stage
  const stone = random.pick(['#f3e6cf', '#eed7bb', '#f6eee2', '#e6d9c6', '#f0cdb6'])
  const cloth = random.pick(cheerful)
  const roof = random.pick([roofColors.slate, roofColors.slate, roofColors.copper])
  const floors = random.whole(3, 4)
  const corner = random.between(-70, 70)
  // Three floors give -46 - 129 - 6 = -181. The window rows start 4 below this line and end at
  // -48, so the extra 6 is the margin above and below them.
  const eaves = -ground - floors * floor - 6
  // The translucent box dims just the right wing, so the two fronts seem to face different ways.
  // It has to come before the tower, or half of the tower would be dimmed too.
  return (
    sky(stage, 0) +
    skyline(stage, 0.7, 190) +
    skyline(stage, 0.5, 120) +
    wing(stage, -232, corner + 232, eaves, floors, stone, roof, cloth) +
    wing(stage, corner, 232 - corner, eaves, floors, stone, roof, cloth) +
    path(box(corner, eaves, 232 - corner, -eaves), stage.light.shadow, { opacity: 0.13 }) +
    tower(stage, corner, eaves, floors, stone, roof) +
    street(stage) +
    [-290, -190, 190, 285].map((x) => roundTree(stage, x, 22, random.between(80, 110))).join('')
  )
}

function wing(
  stage: Stage,
  x: number,
  width: number,
  eaves: number,
  floors: number,
  stone: string,
  roof: string,
  cloth: string,
): string {
  const columns = Math.round(width / 36)
  const shops = Math.round(width / 62)
  // Shops share the wing evenly: a width of 240 gives 4 shops at a step of 60. Each front starts 7
  // in and is step - 14 wide, which leaves 14 between neighbours.
  const step = width / shops
  const fronts = Array.from({ length: shops }, (_, index) => x + index * step + 7)
  return (
    hipRoof(stage, x, eaves, width, 44, roof, 9) +
    dormers(stage, x + 6, eaves - 6, width - 12, Math.round(columns / 1.5), 18, roof) +
    wall(stage, x, eaves, width, 2 - eaves, stone) +
    windows(stage, {
      x: x + 4,
      y: eaves + 4,
      width: width - 8,
      height: floors * floor,
      columns,
      rows: floors,
      size: [0.42, 0.7],
      frame: '#fffaf0',
      railing: '#4a5f66',
    }) +
    path(box(x, -ground, width, 4), lighten(stage.tone(stone), 0.5)) +
    path(
      fronts.map((left) => box(left, -34, step - 14, 36)).join(''),
      stage.dark ? lampPaint(stage) : glassPaint(stage),
    ) +
    fronts.map((left) => awning(stage, left - 3, -38, step - 8, 11, cloth)).join('')
  )
}

function tower(
  stage: Stage,
  x: number,
  eaves: number,
  floors: number,
  stone: string,
  roof: string,
): string {
  const lit = stage.tone(stone)
  const slate = stage.tone(roof)
  // The tower's wall rises 16 above the wings' eaves, but its windows are still placed from eaves,
  // so its floors stay level with theirs.
  const top = eaves - 16
  const half = 42
  return (
    path(
      `M${x - half - 4} ${top}q4-46 ${half - 4}-62l8-16l8 16q${half - 8} 16 ${half - 4} 62z`,
      stage.across(lighten(slate, 0.16), darken(slate, 0.16)),
    ) +
    path(box(x - 1.5, top - 96, 3, 22) + circle(x, top - 97, 4), stage.tone('#e3bb6c')) +
    path(
      box(x - half, top, 2 * half, 2 - top),
      stage.across(lighten(lit, 0.3), lit, darken(lit, 0.2)),
    ) +
    path(box(x - half - 5, top - 3, 2 * half + 10, 7), lighten(lit, 0.45)) +
    windows(stage, {
      x: x - half + 5,
      y: eaves + 4,
      width: 2 * half - 10,
      height: floors * floor,
      columns: 2,
      rows: floors,
      size: [0.5, 0.72],
      shape: 'arched',
      frame: '#fffaf0',
      railing: '#4a5f66',
    }) +
    path(box(x - half - 2, -ground, 2 * half + 4, 5), lighten(lit, 0.5)) +
    path(box(x - 20, -36, 40, 38), stage.tone('#2f7263')) +
    path(box(x - 15, -31, 30, 33), stage.dark ? lampPaint(stage) : glassPaint(stage)) +
    lampGlow(stage, x, -24, 90)
  )
}
