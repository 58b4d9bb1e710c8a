/*
 * Paints a bathroom as one SVG string, from the walls forward to the plant. Colours come from the
 * decor and are adapted to the indoor light before use. The layers depend on their order: tiles
 * before the tub, the tub before its tap and foam, the cabinet before the basin.
 */
import { darken, lighten } from '../shared/color'
import { type Decor } from '../shared/decor'
import { glow, housePlant, rug } from '../shared/furniture'
import { indoors, outlook, shell } from '../shared/interior'
import { type Stage } from '../shared/stage'
import { box, ellipse, path, roundBox, stroke } from '../shared/svg'
import { type View } from '../shared/views'

export function bathroom(stage: Stage, decor: Decor, outside: View): string {
  const { frame } = stage
  // The room gets its own light, while the view through the window is still given the light of the
  // original stage.
  const room = stage.part({ light: indoors(stage.light) })
  const white = room.tone('#fffdf8')
  // Already toned, so the joints and the ledge are shaded from it directly and not toned again.
  const tile = room.tone(lighten(decor.wall, 0.2))
  const brass = room.tone('#d9ad6b')
  const width = frame.right - frame.left
  // The upright joints are one thick dashed line: 142 wide around -79, it covers the tiles from
  // -150 to -8, and dashes of 1.2 with gaps of 34.8 give a joint every 36. The level joints lie 35
  // apart.
  return (
    shell(room, decor) +
    path(box(frame.left, -150, width, 142), tile) +
    stroke(`M-900-79h1800`, darken(tile, 0.14), 142, { 'stroke-dasharray': '1.2 34.8' }) +
    stroke('M-900-115h1800M-900-80h1800M-900-45h1800', darken(tile, 0.14), 1.2) +
    path(box(frame.left, -154, width, 5), lighten(tile, 0.5)) +
    outlook(room, stage.light, outside, -232, -262, 190, 150, 2) +
    rug(room, -110, 46, 270, 52, lighten(decor.accent, 0.5)) +
    path(ellipse(-130, 50, 128, 9), room.light.shadow, { opacity: 0.2 }) +
    path('M-262-40h264q-2 88-58 88h-148q-56 0-58-88z', room.across(white, darken(white, 0.1))) +
    path(roundBox(-270, -48, 280, 11, 5), white) +
    stroke('M-30-44v-46q0-13 13-13h0q13 0 13 13v5', brass, 5, {
      transform: 'translate(-14 0)',
      'stroke-linecap': 'round',
    }) +
    path(`M-228-42q20-16 44-6q20-14 42-2q22-10 40 8z`, '#ffffff', { opacity: 0.8 }) +
    path(roundBox(58, -46, 160, 62, 4), room.tone(decor.wood)) +
    stroke('M138-42v54M74-30h48M154-30h48', darken(room.tone(decor.wood), 0.3), 2) +
    path(box(52, -56, 172, 11), white) +
    path('M104-76h68q0 20-20 20h-28q-20 0-20-20z', white) +
    stroke('M186-56v-32q0-8-8-8h-14', brass, 4, { 'stroke-linecap': 'round' }) +
    path(ellipse(138, -168, 52, 62), room.down(room.tone('#d9ecec'), room.tone('#a9cfd2')), {
      stroke: brass,
      'stroke-width': 5,
    }) +
    path('M112-130l38-82h16l-42 94z', '#ffffff', { opacity: 0.28 }) +
    glow(room, 138, -168, 150) +
    path(roundBox(238, -120, 38, 74, 4), room.tone(decor.accent)) +
    path(box(238, -62, 38, 6), lighten(room.tone(decor.accent), 0.5)) +
    stroke('M232-120h50', brass, 4, { 'stroke-linecap': 'round' }) +
    housePlant(room, 276, 38, 110)
  )
}
