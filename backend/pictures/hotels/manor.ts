/*
 * Paints a symmetrical country house with its garden as one SVG string, back to front. Symmetry
 * comes from placing things at equal distances on both sides of x 0, either with a side of -1 or 1
 * or with paired coordinates. The house is centred on a projecting middle bay, and its height and
 * half width are drawn once and used for roofs, windows and walls alike. A fountain is added in
 * about half of the pictures.
 */
import { darken, lighten } from '../shared/color'
import { cone, fountain, groundLines, way } from '../shared/forecourt'
import { ground, hills } from '../shared/land'
import { bushes, greens, hedge } from '../shared/plants'
import { chimneys, dormers, hipRoof, roofColors } from '../shared/roofs'
import { groundShadow } from '../shared/shadows'
import { sky } from '../shared/sky'
import { type Stage } from '../shared/stage'
import { box, path, polygon } from '../shared/svg'
import { roundTree } from '../shared/trees'
import { lampGlow, lampPaint, wall, windows } from '../shared/windows'

/** A country house at the end of its drive, the same on the left as on the right. */
export function manor(stage: Stage): string {
  const { random } = stage
  // The plain leaf colour is listed twice, so an even pick takes it two times in four.
  const leaves = random.pick([greens.leaf, greens.leaf, greens.olive, greens.autumn])
  return (
    sky(stage, -20) +
    hills(stage, { foot: -10, height: 130, color: '#86ab86', distance: 0.5 }) +
    hills(stage, { foot: 5, height: 70, color: '#6f9f78', distance: 0.25 }) +
    [-345, -270, 280, 350]
      .map((x) => roundTree(stage, x, 4, random.between(150, 205), leaves, 0.1))
      .join('') +
    bushes(stage, -900, 900, 8, 26, greens.dark, 0.12) +
    ground(stage, 0, '#93bd78') +
    groundLines(stage, 8, '#ffffff', 0.1) +
    groundShadow(stage, -215, 220) +
    house(stage) +
    way(stage, 0, 4, 62, '#efe2c8', 0) +
    (random.chance(0.5) ? fountain(stage, 0, 62, 92) : '') +
    [-1, 1].map((side) => hedge(stage, side * 125 - 62, 26, 124, 14)).join('') +
    [-1, 1].map((side) => cone(stage, side * 60, 34, 44) + cone(stage, side * 196, 34, 44)).join('')
  )
}

function house(stage: Stage): string {
  const { random } = stage
  const color = random.pick(['#e9d8be', '#d99f80', '#f4ecdf', '#c9b79c', '#dfe4dc'])
  const roof = random.pick([roofColors.slate, roofColors.slate, roofColors.shingle])
  const floorHeight = random.between(50, 58)
  // Two floors plus 14 for the margins: a floor height of 54 puts the eaves at -122.
  const eaves = -floorHeight * 2 - 14
  const half = random.between(205, 232)
  const bay = 66
  const trim = stage.tone('#fdf8ee')
  // Takes the left edge of a window field that is half - 76 wide. With a half of 220, the calls
  // below cover -215 to -71 and 71 to 215, which keeps both fields clear of the middle bay, whose
  // wall ends at 66.
  const wing = (x: number) =>
    windows(stage, {
      x,
      y: eaves + 8,
      width: half - bay - 10,
      height: -eaves - 16,
      columns: 4,
      rows: 2,
      size: [0.48, 0.66],
      frame: '#fdf8ee',
      bars: true,
    })
  // Chimneys precede the roof so that it hides their lower ends. The bay's wall follows the main
  // wall and the side windows because it stands forward of them, and its gable is a pale triangle
  // with a smaller one in the wall colour on top, leaving a rim. The porch is built up the same
  // way: beam, shade, door, then columns. With a floor height of 54 the columns run from -50 to 0,
  // overlapping the beam by 1, and the steps cover their feet.
  return (
    chimneys(
      stage,
      [
        [-half + 44, eaves - 74],
        [half - 44, eaves - 74],
        [-bay - 14, eaves - 80],
        [bay + 14, eaves - 80],
      ],
      color,
    ) +
    hipRoof(stage, -half, eaves, 2 * half, 58, roof, 48) +
    dormers(stage, -half + 40, eaves - 8, half - bay - 46, 2, 20, roof) +
    dormers(stage, bay + 6, eaves - 8, half - bay - 46, 2, 20, roof) +
    wall(stage, -half, eaves, 2 * half, -eaves, color) +
    path(box(-half, eaves, 2 * half, 7), stage.light.shadow, { opacity: 0.2 }) +
    path(box(-half, -6, 2 * half, 7), darken(stage.tone(color), 0.2)) +
    wing(-half + 5) +
    wing(bay + 5) +
    wall(stage, -bay, eaves - 6, 2 * bay, 6 - eaves, lighten(color, 0.15)) +
    path(
      polygon([
        [-bay - 8, eaves - 6],
        [0, eaves - 48],
        [bay + 8, eaves - 6],
      ]),
      trim,
    ) +
    path(
      polygon([
        [-bay + 10, eaves - 11],
        [0, eaves - 41],
        [bay - 10, eaves - 11],
      ]),
      stage.tone(lighten(color, 0.05)),
    ) +
    windows(stage, {
      x: -bay + 4,
      y: eaves + 2,
      width: 2 * bay - 8,
      height: floorHeight,
      columns: 3,
      rows: 1,
      size: [0.5, 0.7],
      frame: '#fdf8ee',
      bars: true,
    }) +
    path(box(-44, -floorHeight - 2, 88, 7), trim) +
    path(box(-40, -floorHeight + 5, 80, floorHeight - 5), stage.light.shadow, { opacity: 0.22 }) +
    path(box(-15, -38, 30, 38), stage.dark ? lampPaint(stage) : stage.tone('#2f7263')) +
    path(
      [-42, -24, 18, 36].map((x) => box(x, -floorHeight + 4, 6, floorHeight - 4)).join(''),
      trim,
    ) +
    path(box(-52, -3, 104, 5) + box(-60, 2, 120, 5), stage.tone('#e9dfce')) +
    lampGlow(stage, 0, -26, 70)
  )
}
