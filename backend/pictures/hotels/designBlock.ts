/*
 * Paints a modern hotel of stacked slabs as one SVG string, with hills and trees behind it and a
 * pool and leaves in front. The building grows from the ground up: a fixed base comes first, then
 * a loop appends two or three upper storeys, each placed relative to the one below. Base and
 * storeys share one routine for their glass fronts, which adds lit rooms, curtains and bars at
 * random.
 */
import { darken, lighten, mix } from '../shared/color'
import { groundLines } from '../shared/forecourt'
import { ground, hills } from '../shared/land'
import { pool } from '../shared/leisure'
import { bushes, greens, nearLeaves } from '../shared/plants'
import { groundShadow } from '../shared/shadows'
import { sky } from '../shared/sky'
import { type Stage } from '../shared/stage'
import { box, path, short, stroke } from '../shared/svg'
import { roundTree } from '../shared/trees'
import { block, panel, sideWindows } from '../shared/volume'
import { glassPaint, lampGlow, lampPaint } from '../shared/windows'

/** Plain blocks that rest on each other, with wide panes, timber and a still pool. */
export function designBlock(stage: Stage): string {
  const { random } = stage
  return (
    sky(stage, -30) +
    hills(stage, { foot: -5, height: 150, color: '#7fa79b', distance: 0.55 }) +
    hills(stage, { foot: 5, height: 80, color: '#7a9f7d', distance: 0.3 }) +
    [-330, -270, 300, 345]
      .map((x) => roundTree(stage, x, 4, random.between(100, 160), greens.olive, 0.08))
      .join('') +
    bushes(stage, -900, 900, 6, 22, greens.olive, 0.12) +
    ground(stage, 0, '#e6dfd0') +
    groundLines(stage, 2, '#ffffff', 0.22) +
    groundShadow(stage, -190, 190) +
    blocks(stage) +
    pool(stage, random.between(-70, 20), 34, random.between(360, 470), 52, 0.09) +
    nearLeaves(stage, 1)
  )
}

function blocks(stage: Stage): string {
  const { random } = stage
  const [pale, warm] = random.pick<[string, string]>([
    ['#f7f3ea', '#b98a63'],
    ['#e4e6e1', '#a5714f'],
    ['#f3e5d3', '#6f8f8a'],
    ['#dcd3c5', '#8a6450'],
  ])
  const floor = 58
  const storeys = random.whole(2, 3)
  let drawing = ''
  const base = block(stage, -190, -floor, 330, 2, darken(pale, 0.08), 0.2)
  drawing +=
    base.drawing +
    panes(stage, -182, -floor + 7, 314, floor - 7, 9) +
    sideWindows(stage, base.side, 2, 1, [0.8, 0.8]) +
    lampGlow(stage, -20, -26, 130)
  // Carried from one storey to the next, so each block is shifted from the position of the one
  // beneath it.
  let left = -235
  for (let storey = 1; storey <= storeys; storey++) {
    const width = random.between(250, 370) - storey * 20
    // Keeps the block between x -250 and 200. With a width of 300, a proposed left of 130 is
    // pulled back to -100. The widest storey is 350, less than the 450 available, so the two
    // limits cannot conflict.
    left = Math.max(-250, Math.min(200 - width, left + random.between(-20, 90)))
    const foot = -storey * floor
    const top = foot - floor
    const timber = storey % 2 === 0
    const shell = block(stage, left, top, width, foot + 1, timber ? warm : pale, 0.22)
    // The glass takes about half of the front and sits 9 from the left or right edge, leaving the
    // rest as plain wall.
    const open = random.between(0.45, 0.62) * width
    const openLeft = random.chance(0.5) ? left + 9 : left + width - open - 9
    // The shadow strip lies below this storey's foot, on the block already drawn underneath. The
    // timber is one horizontal line at half height, as thick as the storey; its dashes of 1.4 with
    // gaps of 5.6 therefore show as upright boards, one every 7 units.
    drawing +=
      path(box(left + 4, foot, width - 8, 10), stage.light.shadow, { opacity: 0.25 }) +
      shell.drawing +
      (timber
        ? stroke(
            `M${short(left)} ${short(top + floor / 2)}h${short(width)}`,
            darken(stage.tone(warm), 0.22),
            floor,
            { 'stroke-dasharray': '1.4 5.6', opacity: 0.7 },
          )
        : '') +
      panes(stage, openLeft, top + 9, open, floor - 17, Math.round(open / 36)) +
      path(panel(shell.side, [0.2, 0.2], [0.75, 0.8]), glassPaint(stage), { opacity: 0.75 }) +
      path(box(left - 2, top - 3, width + 4, 5), lighten(stage.tone(pale), 0.3))
  }
  return drawing
}

/** A wide front of glass: rooms with curtains behind it, and the light of lamps in the evening. */
function panes(
  stage: Stage,
  x: number,
  y: number,
  width: number,
  height: number,
  count: number,
): string {
  const { random } = stage
  const step = width / count
  let [lit, curtains, bars] = ['', '', '']
  for (let index = 0; index < count; index++) {
    if (random.chance(stage.light.lamps * 1.2)) lit += box(x + index * step, y, step, height)
    if (random.chance(0.35)) curtains += box(x + index * step + 2, y, step * 0.34, height)
    // Index 0 is skipped because a bar there would lie on the outer edge: 9 panes get 8 bars.
    if (index) bars += `M${short(x + index * step)} ${short(y)}v${short(height)}`
  }
  // Curtains go over the lit rooms so that lamplight shows through them, and the bars follow so
  // that neither covers them.
  return (
    path(box(x, y, width, height), glassPaint(stage)) +
    path(lit, lampPaint(stage)) +
    path(curtains, mix(stage.tone('#fff8ea'), '#ffe9bb', stage.dark ? 0.6 : 0), { opacity: 0.55 }) +
    stroke(bars, stage.tone('#47595c'), 1.8) +
    path(box(x, y, width, 5), stage.light.shadow, { opacity: 0.25 })
  )
}
