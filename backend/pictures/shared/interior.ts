/*
 * Draws the room itself: its light, wall, floor, window, curtains and pictures. Wall and floor
 * meet at y = 0, so places on the wall have negative y. The shell fills the whole frame and has to
 * come first, then the window, then the curtains that overlap it. The room's stage and the land
 * outside can have different lights, which is why outlook takes the outer one separately.
 */
import { darken, lighten } from './color'
import { type Decor } from './decor'
import { groundLines } from './forecourt'
import { type Light } from './light'
import { type Stage } from './stage'
import { box, circle, group, line, path, polygon, short, stroke } from './svg'
import { type View, view } from './views'

/** Indoors the evening is warm: lamps light the room, whatever the colour of the night outside. */
export function indoors(light: Light): Light {
  // Both branches return a copy, so the light passed in stays as it was and can still be used for
  // the view outside. Exactly 0.3 counts as unlit: then only the shadow colour changes.
  return light.lamps > 0.3
    ? { ...light, tint: light.time === 'night' ? '#e3cdb8' : '#efd9c6', shadow: '#3c2f45' }
    : { ...light, shadow: '#4a5568' }
}

/** Back wall and floor. The wall meets the floor at y = 0. */
export function shell(stage: Stage, decor: Decor): string {
  const { frame, random } = stage
  const wall = stage.tone(decor.wall)
  const width = frame.right - frame.left
  const floor = stage.tone(random.pick([decor.wood, lighten(decor.wood, 0.35), '#d8cbb8']))
  const panelled = random.chance(0.45)
  // The wall reaches one unit below y = 0 and the floor is painted over it, so no gap shows at the
  // seam.
  return (
    path(
      box(frame.left, frame.top, width, 1 - frame.top),
      stage.across(lighten(wall, 0.18), wall, darken(wall, 0.08)),
    ) +
    (panelled
      ? path(box(frame.left, -92, width, 92), darken(wall, 0.1)) +
        path(box(frame.left, -95, width, 4), lighten(wall, 0.3)) +
        stroke(`M-900-46h1800`, darken(wall, 0.22), 66, { 'stroke-dasharray': '1.5 62' })
      : '') +
    path(box(frame.left, 0, width, frame.bottom + 1), stage.down(darken(floor, 0.12), floor)) +
    groundLines(stage, 0, lighten(floor, 0.5), 0.13) +
    path(box(frame.left, -9, width, 9), lighten(wall, 0.45)) +
    path(box(frame.left, 0, width, 5), stage.light.shadow, { opacity: 0.16 })
  )
}

/** A window with what lies outside of it. The room itself may be lit otherwise than the land. */
export function outlook(
  stage: Stage,
  outside: Light,
  kind: View,
  x: number,
  y: number,
  width: number,
  height: number,
  panes: number,
  frameColor = '#fbf6ec',
): string {
  const horizon = y + height * 0.58
  // Narrow windows show the land smaller, but not below 0.62: a width of 264 gives 0.8, while 165
  // would give 0.5 and is held at 0.62.
  const scale = Math.max(0.62, Math.min(1, width / 330))
  const middle = x + width / 2
  // The frame is the window measured in the land's own units, with the horizon at 0. Dividing by
  // scale makes up for the scaling below: a height of 200 at 0.8 gives a top of -145 and a bottom
  // of 105.
  const land = stage.part({
    light: outside,
    frame: {
      left: -width / 2 / scale,
      right: width / 2 / scale,
      top: (y - horizon) / scale,
      bottom: (y + height - horizon) / scale,
    },
  })
  const border = stage.tone(frameColor)
  let bars = ''
  // Bars stand only between panes: three panes give two bars, one pane none.
  for (let index = 1; index < panes; index++) {
    const at = x + (width * index) / panes
    bars += line(at, y, at, y + height)
  }
  // The clip sits on the outer group because its box is in room coordinates; on the inner group it
  // would be moved and scaled along with the land.
  return (
    group(
      group(view(land, kind), {
        transform: `translate(${short(middle)} ${short(horizon)})scale(${short(scale)})`,
      }),
      { 'clip-path': stage.within(box(x, y, width, height)) },
    ) +
    path(
      polygon([
        [x + width * 0.1, y],
        [x + width * 0.24, y],
        [x + width * 0.02, y + height],
        [x, y + height],
        [x, y + height * 0.6],
      ]),
      '#ffffff',
      { opacity: 0.14 },
    ) +
    stroke(box(x, y, width, height) + bars, border, 6) +
    path(box(x - 8, y + height, width + 16, 6), lighten(border, 0.3)) +
    path(box(x - 4, y + height + 6, width + 8, 5), stage.light.shadow, { opacity: 0.15 })
  )
}

/** Curtains to both sides of a window, from above it down to the floor. */
export function curtains(
  stage: Stage,
  x: number,
  width: number,
  top: number,
  color: string,
): string {
  const cloth = stage.tone(color)
  // Each curtain overlaps the window by 4, and the rod sticks out 10 beyond the cloth on both
  // sides.
  const fall = 26
  // Here left is the curtain's left edge at the rod and outer is -1 or 1, the side to which the
  // cloth swings. The top has to be negative, since -top serves as the length: from -200 the cloth
  // falls 198 and ends at y = -2, just above the floor.
  const side = (left: number, outer: number) => {
    const folds = [6, 13, 20]
      .map((dx) => line(left + dx, top + 2, left + dx + outer * 2, -3))
      .join('')
    return (
      path(
        `M${short(left)} ${short(top)}h${fall}q${outer * 3} ${short(-top / 2)} ${outer * 3 + 2} ${short(-top - 2)}h${-fall - 4}q${short(-outer * 2 + 1)} ${short(top / 2)} 2 ${short(top + 2)}z`,
        cloth,
      ) + stroke(folds, darken(cloth, 0.22), 2.2, { opacity: 0.45 })
    )
  }
  return (
    side(x - fall + 4, -1) +
    side(x + width - 4, 1) +
    stroke(
      `M${short(x - fall - 6)} ${short(top)}h${short(width + 2 * fall + 12)}`,
      stage.tone('#8a6f5a'),
      4,
      { 'stroke-linecap': 'round' },
    )
  )
}

/** A small landscape of plain shapes in a frame: a picture in the picture. */
export function painting(
  stage: Stage,
  x: number,
  y: number,
  width: number,
  height: number,
  decor: Decor,
): string {
  const { random } = stage
  const land = stage.tone(random.pick([decor.accent, '#6fa8a3', '#d99b7c']))
  const sun = circle(
    x + width * random.between(0.3, 0.7),
    y + height * 0.38,
    Math.min(width, height) * 0.15,
  )
  // The land keeps a margin of 5 at the left, right and bottom, so the picture has to be wider
  // than 10. It is painted after the sun, so it would cover any part of the sun that reaches below
  // its outline.
  return (
    path(box(x + 3, y + 4, width, height), stage.light.shadow, { opacity: 0.14 }) +
    path(box(x, y, width, height), stage.tone('#fbf5e9'), {
      stroke: stage.tone(decor.wood),
      'stroke-width': 3,
    }) +
    path(sun, stage.tone('#f0b27d')) +
    path(
      `M${short(x + 5)} ${short(y + height * 0.66)}q${short(width * 0.25)}-${short(height * 0.22)} ${short(width / 2 - 5)} 0t${short(width / 2 - 5)}-3v${short(height * 0.34 - 2)}h${short(10 - width)}z`,
      land,
    )
  )
}
