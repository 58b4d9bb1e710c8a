/*
 * Draws a high-rise scene as one SVG string. Each helper returns markup, and the pieces are joined
 * back to front, so whatever comes later in a sum is painted over what came earlier. Two skylines
 * stand behind the tower, while the street and its trees lie in front. Sizes and colours come from
 * the stage's random source; y is 0 at the building's foot and grows downward, so heights appear
 * as negative numbers.
 */
import { darken, lighten } from '../shared/color'
import { sky } from '../shared/sky'
import { skyline } from '../shared/skyline'
import { type Stage } from '../shared/stage'
import { box, path } from '../shared/svg'
import { roundTree } from '../shared/trees'
import { street } from '../shared/street'
import { block, sideWindows } from '../shared/volume'
import { lampGlow, lampPaint, windows } from '../shared/windows'

/** A slim tower above a city street. */
export function cityTower(stage: Stage): string {
  const { random } = stage
  return (
    sky(stage, 0) +
    skyline(stage, 0.72, 190) +
    skyline(stage, 0.45, 130) +
    tower(stage) +
    street(stage) +
    [-290, -215, 215, 300]
      .map((x) => roundTree(stage, x + random.between(-12, 12), 16, random.between(70, 95)))
      .join('')
  )
}

function tower(stage: Stage): string {
  const { random } = stage
  const width = random.between(130, 180)
  const x = -width / 2 - random.between(10, 50)
  const top = -random.between(262, 318)
  const color = random.pick(['#f3e7d6', '#dfe9e8', '#e9c9b2', '#cfdcd9', '#f6efe6'])
  // Counts storeys of 26 over the full height, so a top of -286 gives 11. The podium covers the
  // lowest part, which is why the tower's windows use rows - 3, here 8, and stop at y -70, just
  // above the podium's top at -62.
  const rows = Math.round(-top / 26)
  const columns = random.whole(5, 8)
  const main = block(stage, x, top, width, 0, color, 0.2)
  const podium = block(
    stage,
    x - 40,
    -62,
    width + 110,
    2,
    random.pick(['#f8f1e6', '#d9b79a', '#e9eeea']),
    0.16,
  )
  const size = random.pick<[number, number]>([
    [0.5, 0.62],
    [0.78, 0.7],
    [0.9, 0.5],
    [0.36, 0.74],
  ])
  return (
    main.drawing +
    windows(stage, {
      x: x + 6,
      y: top + 14,
      width: width - 12,
      height: -top - 84,
      columns,
      rows: rows - 3,
      size,
    }) +
    sideWindows(stage, main.side, 3, rows - 3, size, 0.04, 0.8) +
    path(box(x - 3, top - 6, width + 6, 8), lighten(stage.tone(color), 0.25)) +
    podium.drawing +
    windows(stage, {
      x: x - 34,
      y: -50,
      width: width + 98,
      height: 52,
      columns: 8,
      rows: 1,
      size: [0.86, 0.86],
      frame: '#ffffff',
    }) +
    path(box(x + width / 2 - 46, -46, 92, 48), darken(stage.tone('#7d5a48'), 0.2)) +
    path(box(x + width / 2 - 38, -40, 76, 42), lampPaint(stage)) +
    path(box(x + width / 2 - 62, -52, 124, 9), stage.tone('#40b5a8')) +
    lampGlow(stage, x + width / 2, -24, 90)
  )
}
