import { darken, lighten, mix } from './color'
import { type Stage, widestReach } from './stage'
import { box, curve, path, type Point, polygon, short, stroke } from './svg'

interface Ridge {
  /** Where the land meets what lies before it. */
  foot: number
  height: number
  color: string
  distance: number
}

/** A soft line of hills from one edge to the other. */
export function hills(stage: Stage, { foot, height, color, distance }: Ridge): string {
  const { random } = stage
  const points: Point[] = []
  for (let x = -widestReach - 250; x < widestReach + 500; x += random.between(130, 230)) {
    const y = foot - height * random.between(0.35, 1)
    // Three points beside the frame shape the line within it: more would only make the text longer.
    if (x > stage.frame.left - 700 && x < stage.frame.right + 700) points.push([x, y])
  }
  const [start = 0] = points[0] ?? []
  const near = stage.tone(color, distance)
  return path(
    `${curve(points)}V${short(foot + 3)}H${short(start)}z`,
    stage.down(lighten(near, 0.08), mix(near, stage.light.haze, 0.25)),
  )
}

/** Peaks with a bright and a shaded side, and snow where there is height for it. */
export function mountains(stage: Stage, ridge: Ridge & { snow?: boolean }): string {
  const { foot, height, color, distance, snow } = ridge
  const { random, light } = stage
  const near = stage.tone(color, distance)
  const misty = mix(near, light.haze, 0.5)
  const bright = stage.down(near, misty)
  const shaded = stage.down(mix(near, light.shadow, 0.26), misty)
  const snowColor = stage.tone('#ffffff', distance * 0.5)
  let drawing = ''
  for (let x = -widestReach - 60; x < widestReach + 60;) {
    const tall = height * random.between(0.6, 1)
    const reach = tall * random.between(1, 1.35)
    const peak = x + reach * 0.8
    const top = foot - tall
    const bend = reach * random.between(0.08, 0.2)
    const crest: Point[] = [
      [peak, top],
      [peak + bend, top + tall * 0.3],
      [peak - bend * 0.3, top + tall * 0.55],
      [peak + bend * 0.9, foot],
    ]
    const snowLine = random.between(0.26, 0.38)
    drawing += stage.near(
      peak,
      reach,
      path(
        polygon([
          [peak, top],
          [peak + reach, foot],
          [peak - reach, foot],
        ]),
        shaded,
      ) +
        path(polygon([[peak - reach, foot], ...crest]), bright) +
        (snow ? snowCap(peak, top, tall, reach, bend, snowLine, snowColor, light.shadow) : ''),
    )
    x += reach * random.between(0.7, 1.2)
  }
  return drawing
}

function snowCap(
  peak: number,
  top: number,
  tall: number,
  reach: number,
  bend: number,
  line: number,
  color: string,
  shadow: string,
): string {
  /** A point on the snow's lower edge: from -1 on the left slope to 1 on the right one. */
  const at = (across: number, depth: number): Point => [
    peak + across * reach * line,
    top + tall * line * depth,
  ]
  const middle: Point = [peak + bend * 0.9, top + tall * line * 0.9]
  return (
    path(
      polygon([[peak, top], middle, at(0.5, 1.15), at(0.68, 0.8), at(1, 1)]),
      mix(color, shadow, 0.2),
    ) +
    path(
      polygon([[peak, top], middle, at(-0.15, 0.72), at(-0.4, 1.25), at(-0.62, 0.85), at(-1, 1)]),
      color,
    )
  )
}

/** The ground from a height down to the lower edge of the picture. */
export function ground(stage: Stage, from: number, color: string, distance = 0): string {
  const { frame } = stage
  const near = stage.tone(color, distance)
  return path(
    box(frame.left, from, frame.right - frame.left, Math.max(1, frame.bottom - from)),
    stage.down(lighten(near, 0.06), darken(near, 0.14)),
  )
}

/** Open water: it mirrors the sky, with a path of light under the sun. */
export function water(
  place: Stage,
  from: number,
  to = place.frame.bottom,
  color = '#2fa3a8',
): string {
  const stage = place.apart()
  const { frame, light, random } = stage
  const deep = mix(stage.tone(color), color, stage.dark ? 0.15 : 0.6)
  const surface = path(
    box(frame.left, from, frame.right - frame.left, to - from),
    stage.down(mix(deep, light.sky[2], 0.55), mix(deep, light.sky[1], 0.15), deep),
  )
  let ripples = ''
  const rows = Math.max(4, Math.min(16, Math.round((to - from) / 14)))
  for (let row = 0; row < rows; row++) {
    const share = (row + 0.6) / rows
    const y = from + (to - from) * share ** 1.3
    for (let index = 0; index < 5; index++) {
      const x = random.between(-widestReach, widestReach)
      const length = 14 + 46 * share * random.next()
      ripples += stage.near(x, 60, `M${short(x)} ${short(y)}h${short(length)}`)
    }
  }
  return (
    surface +
    stroke(ripples, lighten(light.sky[2], 0.4), 2, { opacity: 0.4, 'stroke-linecap': 'round' })
  )
}
