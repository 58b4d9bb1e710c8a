/*
 * Paints a walled desert court as one SVG string, from the dunes at the back to the pool, plants
 * and lanterns in front. One routine makes both the long central wall and the two towers, which
 * differ in size, colour and number of window columns. The towers and then the gate are painted
 * over the central wall. A single earth colour is picked for the scene and lightened a little for
 * the wall and more for the gate.
 */
import { darken, lighten } from '../shared/color'
import { lantern } from '../shared/forecourt'
import { ground, hills } from '../shared/land'
import { pool } from '../shared/leisure'
import { bushes, greens } from '../shared/plants'
import { groundShadow } from '../shared/shadows'
import { sky } from '../shared/sky'
import { type Stage } from '../shared/stage'
import { box, path, polygon, short, stroke } from '../shared/svg'
import { palm } from '../shared/trees'
import { lampGlow, lampPaint, wall, windows } from '../shared/windows'

/** Earth-coloured walls and towers around a garden, with dunes behind. */
export function desertCourt(stage: Stage): string {
  const { random } = stage
  const earth = random.pick(['#dd9f72', '#e5b687', '#cf8664', '#ecc9a0'])
  const towers = [
    { x: -random.between(215, 235), width: 76, height: random.between(170, 225) },
    { x: random.between(120, 150), width: 84, height: random.between(190, 250) },
  ]
  return (
    sky(stage, -20) +
    hills(stage, { foot: -5, height: 120, color: '#e3b384', distance: 0.5 }) +
    hills(stage, { foot: 5, height: 70, color: '#dfa877', distance: 0.25 }) +
    [-330, -285, 262, 312, 350]
      .map((x) => palm(stage, x, 4, random.between(150, 230), 0.05))
      .join('') +
    ground(stage, 0, '#ecd0a6') +
    groundShadow(stage, -220, 220) +
    walls(stage, -150, 300, random.between(118, 140), lighten(earth, 0.06), 4) +
    towers.map(({ x, width, height }) => walls(stage, x, width, height, earth, 1)).join('') +
    gate(stage, -30, lighten(earth, 0.2)) +
    bushes(stage, -250, -110, 8, 18, greens.olive) +
    bushes(stage, 80, 245, 8, 18, greens.olive) +
    pool(stage, 0, 40, random.between(260, 340), 56) +
    palm(stage, -232, 66, 200, 0, -0.1) +
    bushes(stage, -262, -206, 72, 15, greens.olive) +
    lantern(stage, -140, 22, 40) +
    lantern(stage, 128, 22, 40)
  )
}

function walls(
  stage: Stage,
  x: number,
  width: number,
  height: number,
  color: string,
  columns: number,
): string {
  const clay = stage.tone(color)
  const rows = Math.round(height / 62)
  // Beam ends are wanted about 17 apart; the count is rounded and the step stretched to fit. A
  // width of 76 gives 4 beams at a step of 19, each starting 0.4 of a step in, so the row stays
  // inside the wall.
  const beams = Math.round(width / 17)
  const beamStep = width / beams
  const shadows = Array.from({ length: beams }, (_, index) =>
    box(x + (index + 0.4) * beamStep, -height + 15, 3.5, 9),
  )
  // The raised corners are at most 15 wide and shrink on narrow walls: 76 gives 12.16. Their feet
  // reach 1 below the wall's top edge, so no gap shows where they join.
  const horn = Math.min(15, width * 0.16)
  const horns = [x, x + width - horn].map((left) =>
    polygon([
      [left, -height + 1],
      [left, -height - horn * 0.7],
      [left + horn / 2, -height - horn * 1.3],
      [left + horn, -height - horn * 0.7],
      [left + horn, -height + 1],
    ]),
  )
  return (
    path(horns.join(''), clay) +
    wall(stage, x, -height, width, height + 3, color) +
    path(box(x, -height + 7, width, 4), lighten(clay, 0.3), { opacity: 0.6 }) +
    path(shadows.join(''), darken(clay, 0.4)) +
    windows(stage, {
      x: x + width * 0.06,
      y: -height + 26,
      width: width * 0.88,
      height: height - 34,
      columns,
      rows,
      size: [columns === 1 ? 0.3 : 0.26, 0.56],
      shape: 'arched',
      frame: lighten(color, 0.35),
    })
  )
}

/** The gate has the pointed arch of the region, inside a decorated frame. */
function gate(stage: Stage, x: number, color: string): string {
  const frame = stage.tone(color)
  // The inset narrows the arch by that much on each side and lowers its point equally, while the
  // foot stays at y 4. The point is at -92 for 0 and at -86 for 6, so the second shape leaves a
  // rim of the first visible.
  const opening = (inset: number) =>
    `M${-34 + inset} 4v-52q0-26 ${34 - inset}-${44 - inset}q${34 - inset} ${18 - inset / 2} ${34 - inset} ${44 - inset}v52z`
  // The parts are laid out around x 0 and the group moves them together, glow included, so nothing
  // inside may add x again.
  return `<g transform="translate(${short(x)} 0)">${
    wall(stage, -56, -124, 112, 127, color) +
    path(box(-62, -130, 124, 8), lighten(frame, 0.25)) +
    stroke('M-48-112h96', stage.tone('#40b5a8'), 7, { 'stroke-dasharray': '7 4' }) +
    path(opening(0), stage.tone('#2f8f88')) +
    path(
      opening(6),
      stage.dark ? lampPaint(stage) : stage.down(darken(frame, 0.6), darken(frame, 0.4)),
    ) +
    lampGlow(stage, 0, -30, 95)
  }</g>`
}
