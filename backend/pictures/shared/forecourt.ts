/*
 * Draws what lies or stands on the ground before a building, as SVG text that the caller joins
 * into a picture. Ways and ground lines run from a given height to the lower edge of the frame and
 * spread on their course to give depth, while standing pieces grow upwards from their foot. Later
 * paths cover earlier ones, so the order of the joined parts matters.
 */
import { darken, lighten, mix } from './color'
import { greens } from './plants'
import { type Stage } from './stage'
import { curve, ellipse, path, polygon, roundBox, short, stroke } from './svg'
import { lampGlow } from './windows'

/** A way that leads from a door to the viewer and grows wider on its course. */
export function way(
  stage: Stage,
  x: number,
  from: number,
  width: number,
  color: string,
  bend = 60,
): string {
  const depth = stage.frame.bottom + 4 - from
  // The sway is multiplied by share, so the way starts exactly at x; with a bend of 60 it ends
  // about 52 to the left. Each 34 units of depth add the starting width once more: 68 deep ends
  // three times as wide.
  const points = Array.from({ length: 9 }, (_, index) => {
    const share = index / 8
    return {
      x: x + bend * Math.sin(share * 4.2) * share,
      y: from + depth * share ** 1.25,
      half: (width / 2) * (1 + (share * depth) / 34),
    }
  })
  const surface = stage.tone(color)
  return path(ribbon(points), stage.down(surface, darken(surface, 0.06)))
}

/** A strip of changing width along a curved line. */
export function ribbon(points: readonly { x: number; y: number; half: number }[]): string {
  const left = curve(points.map(({ x, y, half }) => [x - half, y]))
  // The right edge runs back to the start, and an L replaces its opening command, so both edges
  // close into one outline instead of two shapes.
  const right = curve([...points].reverse().map(({ x, y, half }) => [x + half, y]))
  return `${left}L${right.slice(1)}z`
}

/** Mown stripes, furrows or slabs: lines that run towards the viewer and give the ground its depth. */
export function groundLines(stage: Stage, from: number, color: string, opacity: number): string {
  let data = ''
  const depth = stage.frame.bottom - from
  for (let x = -1000; x <= 1000; x += 90) {
    // Lines lean away from x = 0, more so the farther out they start: at a depth of 140 the one at
    // 90 drifts by 31.5.
    const drift = x * 0.35 * (depth / 140)
    const stripe = `M${short(x)} ${from}h45l${short(drift + 14)} ${short(depth)}h-59z`
    // Half the drift plus 60 reaches past the stripe's lower end, which is 59 wide against 45 at
    // the top.
    data += stage.near(x + drift / 2, Math.abs(drift) / 2 + 60, stripe)
  }
  return path(data, stage.tone(color), { opacity })
}

export function lantern(stage: Stage, x: number, foot: number, height: number): string {
  const top = foot - height
  const iron = stage.tone('#3e5a60')
  // The post ends behind the glass, which therefore has to be drawn after it.
  return (
    stroke(`M${short(x)} ${short(foot)}V${short(top + 6)}`, iron, 2.6) +
    path(roundBox(x - 4, top - 6, 8, 13, 2), stage.dark ? '#ffe7ae' : lighten(iron, 0.7)) +
    path(roundBox(x - 6, top - 9, 12, 4, 2), iron) +
    lampGlow(stage, x, top, height * 0.5)
  )
}

export function cone(stage: Stage, x: number, foot: number, height: number): string {
  const leaves = stage.tone(greens.dark)
  // Two halves meet at the axis, the left lit and the right shaded. A height of 100 gives a foot
  // 52 wide.
  const half = height * 0.26
  return (
    path(
      polygon([
        [x, foot - height],
        [x - half, foot],
        [x, foot],
      ]),
      lighten(leaves, 0.14),
    ) +
    path(
      polygon([
        [x, foot - height],
        [x + half, foot],
        [x, foot],
      ]),
      darken(leaves, 0.1),
    )
  )
}

export function fountain(stage: Stage, x: number, foot: number, width: number): string {
  const stone = stage.tone('#efe6d8')
  const wet = mix(stage.tone('#7fd0d0'), '#ffffff', 0.2)
  // All sizes derive from width: 100 with the foot at 0 puts the rim at -16 and the upper bowl at
  // -44.
  const rim = foot - width * 0.16
  return (
    path(ellipse(x, foot - width * 0.04, width * 0.52, width * 0.09), stage.light.shadow, {
      opacity: 0.18,
    }) +
    path(roundBox(x - width / 2, rim, width, width * 0.15, 5), darken(stone, 0.12)) +
    path(ellipse(x, rim, width / 2, width * 0.07), stone) +
    path(ellipse(x, rim, width * 0.45, width * 0.05), wet) +
    path(roundBox(x - width * 0.04, rim - width * 0.28, width * 0.08, width * 0.28, 2), stone) +
    path(ellipse(x, rim - width * 0.28, width * 0.17, width * 0.04), stone) +
    stroke(
      `M${short(x)} ${short(rim - width * 0.28)}q${short(-width * 0.02)} ${short(-width * 0.3)} ${short(-width * 0.2)} ${short(width * 0.2)}` +
        `M${short(x)} ${short(rim - width * 0.28)}q${short(width * 0.02)} ${short(-width * 0.3)} ${short(width * 0.2)} ${short(width * 0.2)}`,
      lighten(wet, 0.5),
      2.2,
      { opacity: 0.8, 'stroke-linecap': 'round' },
    )
  )
}

/** Flower heads along a line. */
export function flowers(
  stage: Stage,
  from: number,
  to: number,
  y: number,
  size: number,
  color: string,
): string {
  // Dashes of 0.1 with round caps become dots as wide as the stroke. At size 4 they repeat every
  // 7.7 in the first row and every 10.9 in the second, so the rows do not line up.
  const row = (dx: number, dy: number, step: number) =>
    stroke(`M${short(from + dx)} ${short(y + dy)}H${short(to)}`, stage.tone(color), size, {
      'stroke-linecap': 'round',
      'stroke-dasharray': `.1 ${short(size * step)}`,
    })
  return row(0, 0, 1.9) + row(size * 0.7, size * -0.35, 2.7)
}
