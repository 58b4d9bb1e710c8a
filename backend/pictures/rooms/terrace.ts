/*
 * Paints a terrace with a view as one SVG string, from the far land through railing and deck to
 * the furniture. The parasol and the table share the centre line, with an armchair at 128 on
 * either side. The table comes last and so lies over the parasol's pole and the chairs wherever
 * they meet.
 */
import { darken } from '../shared/color'
import { type Decor } from '../shared/decor'
import { groundLines } from '../shared/forecourt'
import { armchair, housePlant } from '../shared/furniture'
import { parasol } from '../shared/leisure'
import { type Stage } from '../shared/stage'
import { box, ellipse, group, path, stroke } from '../shared/svg'
import { type View, view } from '../shared/views'

/** Two chairs outside, with breakfast on the table and the land before them. */
export function terrace(stage: Stage, decor: Decor, outside: View): string {
  const { frame } = stage
  const horizon = -110
  const deck = stage.tone('#d9b48c')
  const white = stage.tone('#fbf6ec')
  const width = frame.right - frame.left
  // The frame top is lowered by 110 because the finished view is moved up by 110, which brings it
  // back to the top of the picture. The bottom lands at 10, behind the deck that starts at -6.
  const land = stage.part({ frame: { ...frame, top: frame.top - horizon, bottom: 120 } })
  return (
    group(view(land, outside), { transform: `translate(0 ${horizon})` }) +
    path(box(frame.left, -84, width, 80), stage.tone('#d7f0ee'), { opacity: 0.3 }) +
    stroke('M-960-42h1920', white, 84, { 'stroke-dasharray': '4 116' }) +
    path(box(frame.left, -88, width, 7), white) +
    path(box(frame.left, -6, width, frame.bottom + 7), stage.down(darken(deck, 0.08), deck)) +
    groundLines(stage, -6, '#8a5f47', 0.13) +
    parasol(stage, 0, 44, 270, decor.accent) +
    housePlant(stage, -262, 40, 150) +
    housePlant(stage, 262, 40, 130) +
    armchair(stage, -128, 82, decor.accent, 118) +
    armchair(stage, 128, 82, decor.accent, 118) +
    breakfast(stage)
  )
}

function breakfast(stage: Stage): string {
  const wood = stage.tone('#a5714f')
  // Two equal ellipses 4 units apart give the table top its visible edge. The glass and the cup
  // both end at 54, the centre height of the upper one.
  return (
    path(ellipse(5, 98, 46, 7), stage.light.shadow, { opacity: 0.22 }) +
    stroke('M0 56v36M-22 96l22-10l22 10', wood, 5, { 'stroke-linecap': 'round' }) +
    path(ellipse(0, 58, 54, 10), darken(wood, 0.15)) +
    path(ellipse(0, 54, 54, 10), stage.tone('#fffaf0')) +
    path('M-34 30h15l-3 24h-9z', stage.tone('#f2a65e')) +
    path('M12 36h20v10q0 8-8 8h-4q-8 0-8-8z', stage.tone('#40b5a8')) +
    stroke('M32 40q8 0 7 5t-8 4', stage.tone('#40b5a8'), 3) +
    path(ellipse(-4, 57, 14, 3), stage.tone('#e5d8c4'))
  )
}
