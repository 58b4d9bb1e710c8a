/*
 * Builds a town house that stands on y = 0 and grows upwards into negative y, with x as its left
 * edge. The roof is drawn first, so that the wall covers its lower edge; windows, shop front and
 * awning follow on top. The roof helper either hands over to hipRoof or draws a gable in the
 * colour of the wall. The number of window columns is worked out once and also sets the number of
 * dormers.
 */
import { darken, lighten } from './color'
import { awning } from './leisure'
import { dormers, hipRoof, roofColors } from './roofs'
import { type Stage } from './stage'
import { box, path, type Point, polygon, short } from './svg'
import { glassPaint, lampPaint, wall, windows } from './windows'

/**
 * These are plain daylight colours; the drawing code tones them to the stage, so they should not
 * be toned beforehand.
 */
export const houseColors = [
  '#f3d9b1',
  '#eab79b',
  '#f7ead6',
  '#b9d3c6',
  '#dd9f86',
  '#c5d5dc',
  '#f1c9b9',
  '#e8d39b',
] as const

/**
 * When no gable is passed, mansard is listed twice in the default pick and so comes up in two of
 * five draws on average.
 */
type Gable = 'mansard' | 'steps' | 'triangle' | 'cornice'

/** A narrow house of an old town: shops below, homes above, and one of its many gables. */
export function townHouse(
  stage: Stage,
  x: number,
  width: number,
  height: number,
  color: string,
  accent: string,
  gable: Gable = stage.random.pick(['mansard', 'steps', 'triangle', 'cornice', 'mansard']),
): string {
  const { random } = stage
  const shop = 46
  const eaves = -height
  const columns = Math.max(2, Math.round(width / 30))
  // The shop takes 46 and so does each storey above it: a height of 184 gives three rows. The
  // window area below also loses 12, so a house has to be taller than 58 to have any.
  const rows = Math.max(1, Math.round((height - shop) / 46))
  return (
    roof(stage, gable, x, eaves, width, color, columns) +
    wall(stage, x, eaves, width, height + 2, color) +
    windows(stage, {
      x: x + 5,
      y: eaves + 7,
      width: width - 10,
      height: height - shop - 12,
      columns,
      rows,
      size: [0.46, 0.66],
      frame: '#fffaf0',
      bars: true,
      shutters: random.chance(0.35) ? accent : undefined,
    }) +
    path(box(x, -shop, width, shop + 2), darken(stage.tone(color), 0.16)) +
    path(
      box(x + 7, -shop + 12, width - 14, shop - 12),
      stage.dark ? lampPaint(stage) : glassPaint(stage),
    ) +
    path(box(x + width / 2 - 8, -shop + 12, 16, shop - 10), stage.tone(accent)) +
    awning(stage, x + 4, -shop + 4, width - 8, 11, accent) +
    path(box(x, eaves + 1, width, 5), stage.light.shadow, { opacity: 0.15 })
  )
}

function roof(
  stage: Stage,
  kind: Gable,
  x: number,
  eaves: number,
  width: number,
  color: string,
  columns: number,
): string {
  const face = stage.tone(color)
  if (kind === 'mansard') {
    return (
      hipRoof(stage, x + 3, eaves, width - 6, 40, roofColors.slate, 10) +
      dormers(stage, x + 6, eaves - 6, width - 12, Math.max(1, columns - 1), 17, roofColors.slate)
    )
  }
  if (kind === 'cornice') {
    return hipRoof(stage, x + 4, eaves, width - 8, 17, roofColors.tile, 12)
  }
  // Only the triangle uses this peak; the stepped gable ends lower, at half the width above the
  // eaves.
  const peak = eaves - width * 0.55
  const steps: Point[] = []
  const count = 4
  // The loop runs five times, up to and including count. For a width of 100 it makes steps 10 wide
  // and 10 high, and the last one ends at the middle of the house.
  for (let index = 0; index <= count; index++) {
    const share = index / (count + 1)
    const y = eaves - (width * 0.5 * (index + 1)) / (count + 1)
    steps.push([x + (width / 2) * share, y], [x + (width / 2) * (share + 1 / (count + 1)), y])
  }
  // Mirrored about the middle of the house and reversed, so the outline goes on down the right
  // side without crossing itself.
  const mirrored = [...steps].reverse().map(([px, py]): Point => [2 * x + width - px, py])
  const outline =
    kind === 'steps'
      ? [[x, eaves + 1] as Point, ...steps, ...mirrored, [x + width, eaves + 1] as Point]
      : ([
          [x, eaves + 1],
          [x + width / 2, peak],
          [x + width, eaves + 1],
        ] as Point[])
  // A fixed size whatever the width: in a triangle gable its upper corners stay inside the face
  // from a width of about 58.
  const window = box(x + width / 2 - 7, eaves - 24, 14, 19)
  return (
    path(polygon(outline), stage.across(lighten(face, 0.1), darken(face, 0.07)), {
      stroke: kind === 'triangle' ? stage.tone(roofColors.tile) : stage.tone('#fffaf0'),
      'stroke-width': kind === 'triangle' ? 5 : 2.5,
    }) +
    path(window, stage.dark ? lampPaint(stage) : glassPaint(stage), {
      stroke: stage.tone('#fffaf0'),
      'stroke-width': short(2),
    })
  )
}
