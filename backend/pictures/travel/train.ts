/*
 * Builds the scene as one string of SVG markup, from the back to the front: sky, mountains, hills,
 * water, bushes, bridge, train and finally four pines. Later parts cover earlier ones, so the
 * order of the sum is the order of depth. The train is placed by the height of its rail and
 * reaches to the left edge of the stage's frame.
 */
import { archBridge } from '../shared/bridges'
import { darken, lighten } from '../shared/color'
import { hills, mountains, water } from '../shared/land'
import { bushes, greens } from '../shared/plants'
import { sky } from '../shared/sky'
import { type Stage } from '../shared/stage'
import { box, path, short, stroke } from '../shared/svg'
import { pine } from '../shared/trees'
import { glassPaint, lampGlow, lampPaint } from '../shared/windows'

/** An express on a viaduct through the mountains. */
export function train(stage: Stage): string {
  const { random } = stage
  return (
    sky(stage, -60) +
    mountains(stage, { foot: 0, height: 330, color: '#7fa3ab', distance: 0.42, snow: true }) +
    hills(stage, { foot: 10, height: 150, color: '#6a9f8a', distance: 0.3 }) +
    hills(stage, { foot: 60, height: 90, color: greens.leaf, distance: 0.12 }) +
    water(stage, 56) +
    bushes(stage, -900, 900, 62, 20, greens.dark, 0.08) +
    archBridge(stage, 112, 130, 150) +
    express(stage, -20) +
    [-310, -265, 255, 300].map((x) => pine(stage, x, 150, random.between(110, 160))).join('')
  )
}

function express(stage: Stage, rail: number): string {
  const { frame } = stage
  const white = stage.tone('#fffdf8')
  const teal = stage.tone('#2f9d95')
  // A dark stage gets lit windows instead of reflecting glass; windscreen and side windows share
  // this paint.
  const glass = stage.dark ? lampPaint(stage) : glassPaint(stage)
  // The body runs out of the picture on this side. The window dashes start at x = 144 and run
  // towards this edge, so a wider frame adds windows at the tail without moving the others.
  const left = short(frame.left)
  // Turns a height above the rail into a y coordinate, which grows downwards in SVG: with the rail
  // at -20, a height of 62 gives -82.
  const at = (height: number) => rail - height
  return (
    path(
      `M${left} ${at(62)}H150Q206 ${at(58)} 244 ${at(22)}Q252 ${at(8)} 232 ${at(6)}H${left}z`,
      stage.down(lighten(white, 0.5), darken(white, 0.1)),
    ) +
    path(`M${left} ${at(20)}H245Q252 ${at(8)} 232 ${at(6)}H${left}z`, teal) +
    path(`M176 ${at(54)}Q204 ${at(48)} 224 ${at(32)}H190Q180 ${at(36)} 176 ${at(54)}z`, glass) +
    stroke(`M144 ${at(40)}H${left}`, glass, 17, { 'stroke-dasharray': '27 9' }) +
    stroke(
      [-74, -290, -506, -722].map((x) => `M${x} ${at(62)}V${at(6)}`).join(''),
      darken(white, 0.5),
      5,
    ) +
    path(box(frame.left, at(7), 222 - frame.left, 7), stage.tone('#4a5f66')) +
    lampGlow(stage, 244, at(18), 46)
  )
}
