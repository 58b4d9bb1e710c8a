/*
 * Paints a hotel pool as one SVG string, joined from back to front because later shapes cover
 * earlier ones. The land goes in first, then palms, hedge and paving, then parasols with loungers,
 * the water, the ring and the near leaves. Random draws vary the palms, the ring and the leaves.
 */
import { type Decor } from '../shared/decor'
import { groundLines } from '../shared/forecourt'
import { ground } from '../shared/land'
import { lounger, parasol, pool } from '../shared/leisure'
import { bushes, greens, nearLeaves } from '../shared/plants'
import { castShadow } from '../shared/shadows'
import { type Stage } from '../shared/stage'
import { circle, group, path, stroke } from '../shared/svg'
import { palm } from '../shared/trees'
import { type View, view } from '../shared/views'

/** The pool of a hotel, with the land behind its hedge. */
export function poolside(stage: Stage, decor: Decor, outside: View): string {
  const { frame, random } = stage
  const horizon = -70
  // The land is drawn in its own coordinates and then moved up by 70, so its top is lowered by 70
  // beforehand: -300 becomes -230 and lands on -300 again. Its bottom of 90 lands at 20, behind
  // the paving that starts at 0.
  const land = stage.part({ frame: { ...frame, top: frame.top - horizon, bottom: 90 } })
  return (
    group(view(land, outside), { transform: `translate(0 ${horizon})` }) +
    palm(stage, -285, 4, random.between(230, 270)) +
    palm(stage, random.between(255, 300), 4, random.between(190, 250)) +
    bushes(stage, -900, 900, 6, 34, greens.leaf) +
    ground(stage, 0, '#eee0c8') +
    groundLines(stage, 0, '#ffffff', 0.22) +
    [-190, 0, 190]
      .map(
        (x) =>
          castShadow(stage, x, 32, 110, 6) +
          parasol(stage, x, 32, 128, decor.accent) +
          lounger(stage, x - 88, 36, 78, '#fffaf0') +
          lounger(stage, x + 10, 36, 78, '#fffaf0'),
      )
      .join('') +
    pool(stage, 0, 56, 590, 66, 0.06) +
    swimRing(stage, random.between(-170, 170), 88) +
    nearLeaves(stage, random.pick([-1, 1]))
  )
}

function swimRing(stage: Stage, x: number, y: number): string {
  // The scale flattens the ring to 0.42 of its height but leaves x and y alone, since the
  // translation stands first.
  const ring = { transform: `translate(${Math.round(x)} ${y})scale(1 .42)` }
  // At radius 20 the ring is about 125.7 round, so dashes of 15.7 give four coloured parts and
  // four pale gaps.
  return group(
    path(circle(4, 12, 27), stage.light.shadow, { opacity: 0.2 }) +
      stroke(circle(0, 0, 20), stage.tone('#fffaf0'), 13) +
      stroke(circle(0, 0, 20), stage.tone('#ef8f7c'), 13, { 'stroke-dasharray': '15.7 15.7' }),
    ring,
  )
}
