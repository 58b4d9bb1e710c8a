/*
 * Draws two kinds of boat as SVG groups. Each is laid out around its own origin near the waterline
 * and then scaled and moved to the given point, so the position is in picture units whatever the
 * size. Stroke widths and the pale ripples scale along with the boat.
 */
import { darken, lighten } from './color'
import { type Stage } from './stage'
import { group, path, short, stroke } from './svg'
import { lampGlow } from './windows'

/** A boat under sail, 100 high. */
export function sailboat(
  stage: Stage,
  x: number,
  y: number,
  height: number,
  color = '#fffaf0',
): string {
  // The given colour is used for the sails alone, darkened a little for the smaller one; hull and
  // mast keep fixed colours.
  const cloth = stage.tone(color)
  const hull = stage.tone('#c9705a')
  // The drawing rises to -98, so height divided by 100 serves as the scale: 74 gives 0.74. The
  // hull dips 4 below the origin before scaling.
  return group(
    path('M-30-10h62q-5 14-16 14h-34q-9 0-12-14z', hull) +
      path('M-30-10h62l-1.500 4h-59.500z', lighten(hull, 0.6)) +
      stroke('M2-10v-88', stage.tone('#7d6152'), 2) +
      path('M5-94q26 38 30 76h-30z', cloth) +
      path('M-1-88q-22 34-27 70h27z', darken(cloth, 0.1)) +
      stroke('M-40 6h88M-22 11h50', '#ffffff', 2, { opacity: 0.5, 'stroke-linecap': 'round' }),
    { transform: `translate(${short(x)} ${short(y)})scale(${Math.round(height) / 100})` },
  )
}

/** A river boat with a row of windows, 140 long. */
export function riverBoat(stage: Stage, x: number, y: number, scale = 1): string {
  const hull = stage.tone('#2f8f88')
  const white = stage.tone('#fffaf0')
  return group(
    path('M-72-16h146q-6 20-22 20h-106q-13 0-18-20z', hull) +
      path('M-72-16h146l-2 5h-143z', white) +
      path('M-52-38h96l10 22h-106z', white) +
      stroke('M-46-27h94', stage.dark ? '#ffdf9b' : stage.tone('#4f8a96'), 10, {
        'stroke-dasharray': '11 4',
      }) +
      path('M-56-42h106v4h-106z', stage.tone('#e98b76')) +
      lampGlow(stage, 0, -26, 60) +
      stroke('M-90 5h176M-50 11h96', '#ffffff', 2, { opacity: 0.5, 'stroke-linecap': 'round' }),
    { transform: `translate(${short(x)} ${short(y)})scale(${scale})` },
  )
}
