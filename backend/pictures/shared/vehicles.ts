/*
 * Draws a car as a stack of flat paths around its own origin, with the shadow below and the lamp's
 * glow on top.
 */
import { darken, lighten } from './color'
import { castShadow } from './shadows'
import { type Stage } from './stage'
import { circle, group, path, short, stroke } from './svg'
import { glassPaint, lampGlow } from './windows'

/** A small car, seen from the side, 74 wide. */
export function car(stage: Stage, x: number, foot: number, color: string): string {
  // The body runs from -37 to 37 around x = 0, and the wheels reach down to 3.5. Moving the group
  // to foot - 3 therefore sets them 0.5 below the foot. Shadow and glow stay outside the group and
  // use the stage's own coordinates.
  const paint = stage.tone(color)
  return (
    castShadow(stage, x, foot, 78, 5) +
    group(
      path('M-37-8q0-9 9-10l8-1q7-11 16-11h12q9 0 16 11q12 1 13 8v4q0 3-4 3h-66q-4 0-4-4z', paint) +
        path('M-37-8h74v1q0 3-4 3h-66q-4 0-4-4z', darken(paint, 0.16)) +
        path('M-16-19q5-8 11-8h5v8zM3-27h4q7 0 12 8h-16z', glassPaint(stage)) +
        path(circle(-21, -4, 7.5) + circle(21, -4, 7.5), stage.tone('#38484f')) +
        path(circle(-21, -4, 3.2) + circle(21, -4, 3.2), stage.tone('#cfd8d8')) +
        stroke('M-34-13h4M33-13h3', lighten(paint, 0.7), 3),
      { transform: `translate(${short(x)} ${short(foot - 3)})` },
    ) +
    lampGlow(stage, x + 40, foot - 14, 22)
  )
}
