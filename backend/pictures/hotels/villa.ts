/*
 * Paints a house with a lower wing above the sea as one SVG string, back to front. The main
 * function picks the plaster and the shutters once and hands them on, so that house and wing
 * match. Both parts use the same arcade helper for their ground floor. Their coordinates are fixed
 * and fit together, so moving one part means moving the other.
 */
import { darken, lighten } from '../shared/color'
import { groundLines } from '../shared/forecourt'
import { ground, hills, water } from '../shared/land'
import { lounger, parasol, pool } from '../shared/leisure'
import { bushes, greens } from '../shared/plants'
import { hipRoof, roofColors } from '../shared/roofs'
import { groundShadow } from '../shared/shadows'
import { sky } from '../shared/sky'
import { type Stage } from '../shared/stage'
import { arch, box, path, stroke } from '../shared/svg'
import { cypress, roundTree } from '../shared/trees'
import { glassPaint, lampGlow, lampPaint, wall, windows } from '../shared/windows'

/** A house above the sea, with arcades and a terrace on their roof. */
export function villa(stage: Stage): string {
  const { random } = stage
  const horizon = -70
  const plaster = random.pick(['#fffaf0', '#f6dcc2', '#fbeed8', '#f3d3c3'])
  const shutters = random.pick(['#4f9a94', '#5f8fa8', '#8f9f6f'])
  // The wing runs from -212 to -62, just where the house begins. The house follows it and so
  // covers whatever meets at that edge.
  return (
    sky(stage, horizon) +
    hills(stage, {
      foot: horizon + 2,
      height: random.between(60, 120),
      color: '#6f9fa5',
      distance: 0.6,
    }) +
    water(stage, horizon, 10, '#2f9fb0') +
    [-330, -296, 292, 326]
      .map((x) => cypress(stage, x, 6, random.between(150, 230), 0.06))
      .join('') +
    bushes(stage, -900, 900, 8, 26, greens.olive, 0.06) +
    ground(stage, 0, '#f0e0c6') +
    groundLines(stage, 2, '#ffffff', 0.2) +
    groundShadow(stage, -200, 215) +
    wing(stage, -212, 150, plaster) +
    house(stage, plaster, shutters) +
    roundTree(stage, -252, 22, random.between(100, 130), greens.olive) +
    bushes(stage, 196, 250, 12, 30, '#dd7f9a') +
    bushes(stage, -70, -52, 8, 22, '#dd7f9a') +
    pool(stage, 20, 46, random.between(380, 460), 58, 0.08) +
    lounger(stage, -262, 74, 66, '#fffaf0') +
    parasol(stage, -232, 66, 96, '#fbe3bd')
  )
}

function house(stage: Stage, plaster: string, shutters: string): string {
  // The windows fill the strip from -130 to -68 and the arches rise to 58 above the ground, so the
  // two rows never touch.
  return (
    wall(stage, -62, -138, 258, 140, plaster) +
    hipRoof(stage, -62, -138, 258, 34, roofColors.tile, 30) +
    windows(stage, {
      x: -52,
      y: -130,
      width: 238,
      height: 62,
      columns: 4,
      rows: 1,
      size: [0.4, 0.68],
      frame: '#fffaf0',
      shutters,
      railing: '#5f7d88',
    }) +
    arcade(stage, -54, 242, 4, plaster) +
    lampGlow(stage, 66, -28, 120)
  )
}

function wing(stage: Stage, x: number, width: number, plaster: string): string {
  const white = lighten(stage.tone(plaster), 0.35)
  // The dashed line is 17 thick around -81 and thus fills the space between the two rails, from
  // about -90 to -72, as balusters.
  return (
    wall(stage, x, -70, width, 72, plaster) +
    arcade(stage, x + 5, width - 8, 3, plaster) +
    path(box(x - 5, -73, width + 5, 6) + box(x - 3, -92, width + 3, 4), white) +
    stroke(`M${x} -81h${width}`, white, 17, { 'stroke-dasharray': '4 6' }) +
    lampGlow(stage, x + width / 2, -28, 90)
  )
}

/** Glass doors lie in the shade behind the arches. */
function arcade(stage: Stage, x: number, width: number, count: number, plaster: string): string {
  // A step must be wider than 26, since the inner openings lose 12 and twice 7. The house has 242
  // / 4 = 60.5, which leaves 48.5 for an arch and 34.5 for its door.
  const step = width / count
  const openings = (inset: number, top: number) =>
    Array.from({ length: count }, (_, index) =>
      arch(x + index * step + 6 + inset, -top, step - 12 - 2 * inset, top + 1),
    ).join('')
  // The second set is narrower by 7 on both sides and 12 lower, so a dark rim of the first stays
  // visible around it.
  return (
    path(openings(0, 58), darken(stage.tone(plaster), 0.35)) +
    path(openings(7, 46), stage.dark ? lampPaint(stage) : glassPaint(stage))
  )
}
