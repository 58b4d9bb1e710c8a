import { darken, lighten, mix } from './color'
import { groundLines } from './forecourt'
import type { Light } from './light'
import { greens } from './plants'
import type { Stage } from './stage'
import { box, circle, ellipse, group, line, path, polygon, roundBox, short, stroke } from './svg'
import { view, type View } from './views'

export interface Decor {
  wall: string
  /** Textiles that catch the eye. */
  accent: string
  wood: string
}

export const decors: readonly [Decor, ...Decor[]] = [
  { wall: '#d3e3d8', accent: '#40b5a8', wood: '#b98a63' },
  { wall: '#f0e4d2', accent: '#d98a6a', wood: '#a5714f' },
  { wall: '#f3dcd0', accent: '#3f8f8a', wood: '#c49a75' },
  { wall: '#5d9a96', accent: '#f2c48d', wood: '#9a6d4e' },
  { wall: '#c3d6df', accent: '#e0a15e', wood: '#b98a63' },
  { wall: '#f5efe4', accent: '#6f9fb5', wood: '#d0ab85' },
  { wall: '#d9a387', accent: '#f3e3cb', wood: '#8a5f47' },
  { wall: '#49707f', accent: '#e9b08d', wood: '#b98a63' },
]

/** Indoors the evening is warm: lamps light the room, whatever the colour of the night outside. */
export function indoors(light: Light): Light {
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
  return (
    path(box(frame.left, frame.top, width, 1 - frame.top), stage.across(lighten(wall, 0.18), wall, darken(wall, 0.08))) +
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
  const scale = Math.max(0.62, Math.min(1, width / 330))
  const middle = x + width / 2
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
  for (let index = 1; index < panes; index++) {
    const at = x + (width * index) / panes
    bars += line(at, y, at, y + height)
  }
  return (
    group(
      group(view(land, kind), {
        transform: `translate(${short(middle)} ${short(horizon)})scale(${short(scale)})`,
      }),
      { 'clip-path': stage.within(box(x, y, width, height)) },
    ) +
    path(polygon([[x + width * 0.1, y], [x + width * 0.24, y], [x + width * 0.02, y + height], [x, y + height], [x, y + height * 0.6]]), '#ffffff', { opacity: 0.14 }) +
    stroke(box(x, y, width, height) + bars, border, 6) +
    path(box(x - 8, y + height, width + 16, 6), lighten(border, 0.3)) +
    path(box(x - 4, y + height + 6, width + 8, 5), stage.light.shadow, { opacity: 0.15 })
  )
}

/** Curtains to both sides of a window, from above it down to the floor. */
export function curtains(stage: Stage, x: number, width: number, top: number, color: string): string {
  const cloth = stage.tone(color)
  const fall = 26
  const side = (left: number, outer: number) => {
    const folds = [6, 13, 20].map((dx) => line(left + dx, top + 2, left + dx + outer * 2, -3)).join('')
    return (
      path(`M${short(left)} ${short(top)}h${fall}q${outer * 3} ${short(-top / 2)} ${outer * 3 + 2} ${short(-top - 2)}h${-fall - 4}q${short(-outer * 2 + 1)} ${short(top / 2)} 2 ${short(top + 2)}z`, cloth) +
      stroke(folds, darken(cloth, 0.22), 2.2, { opacity: 0.45 })
    )
  }
  return (
    side(x - fall + 4, -1) +
    side(x + width - 4, 1) +
    stroke(`M${short(x - fall - 6)} ${short(top)}h${short(width + 2 * fall + 12)}`, stage.tone('#8a6f5a'), 4, { 'stroke-linecap': 'round' })
  )
}

/** A bed seen from its foot. Its head stands at the wall. */
export function bed(stage: Stage, x: number, width: number, decor: Decor, headboard: 'soft' | 'wood' | 'round'): string {
  const half = width / 2
  const near = half * 1.13
  const linen = stage.tone('#fdfaf3')
  const accent = stage.tone(decor.accent)
  const wood = stage.tone(decor.wood)
  const pillows = width > 130 ? [-half * 0.48, half * 0.48] : [0]
  const pillow = width > 130 ? half * 0.82 : half * 1.3
  const head = {
    soft: () =>
      path(roundBox(-half - 9, -112, width + 18, 112, 12), mix(accent, stage.tone(decor.wall), 0.25)) +
      stroke(Array.from({ length: 5 }, (_, index) => `M${short(-half - 9 + ((width + 18) * (index + 1)) / 6)}-110v80`).join(''), darken(accent, 0.25), 1.6, { opacity: 0.4 }),
    wood: () =>
      path(roundBox(-half - 13, -100, width + 26, 100, 4), wood) +
      path(box(-half - 13, -66, width + 26, 2), darken(wood, 0.25)) +
      path(box(-half - 13, -100, width + 26, 5), lighten(wood, 0.25)),
    round: () =>
      path(`M${short(-half - 8)} 0v-62q0-66 ${short(half + 8)}-66t${short(half + 8)} 66v62z`, wood) +
      path(`M${short(-half + 2)} 0v-60q0-56 ${short(half - 2)}-56t${short(half - 2)} 56v60z`, lighten(wood, 0.3)),
  }[headboard]
  const runnerTop = -6
  const runnerHalf = half + ((near - half) * (runnerTop + 46)) / 62
  return group(
    path(ellipse(8, 64, near * 1.12, 9), stage.light.shadow, { opacity: 0.22 }) +
      head() +
      path(box(-near + 8, 50, 8, 16) + box(near - 16, 50, 8, 16), darken(wood, 0.25)) +
      path(polygon([[-half, -46], [half, -46], [near, 16], [near, 54], [-near, 54], [-near, 16]]), linen) +
      path(roundBox(-near, 14, near * 2, 42, 6), darken(linen, 0.07)) +
      path(pillows.map((px) => roundBox(px - pillow / 2, -78, pillow, 40, 13)).join(''), linen, { stroke: darken(linen, 0.12), 'stroke-width': 1.4 }) +
      path(pillows.map((px) => roundBox(px - pillow * 0.3, -62, pillow * 0.6, 29, 9)).join(''), accent) +
      path(`M${short(-half * 1.01)}-36q${short(half)} 7 ${short(half * 2.02)} 0l1 9q${short(-half)} 7 ${short(-half * 2.04)} 0z`, darken(linen, 0.09)) +
      path(polygon([[-runnerHalf, runnerTop], [runnerHalf, runnerTop], [near, 16], [near, 48], [-near, 48], [-near, 16]]), accent) +
      path(box(-near, 16, near * 2, 32), darken(accent, 0.16)) +
      path(roundBox(-near, 54, near * 2, 6, 2), wood),
    { transform: `translate(${short(x)} 0)` },
  )
}

export function nightstand(stage: Stage, x: number, decor: Decor): string {
  const wood = stage.tone(decor.wood)
  return (
    path(ellipse(x + 3, 16, 27, 5), stage.light.shadow, { opacity: 0.2 }) +
    path(box(x - 17, -2, 4, 18) + box(x + 13, -2, 4, 18), darken(wood, 0.3)) +
    path(roundBox(x - 21, -38, 42, 40, 3), wood) +
    path(box(x - 21, -38, 42, 4), lighten(wood, 0.25)) +
    stroke(`M${short(x - 17)}-16h34M${short(x - 4)}-25h8M${short(x - 4)}-7h8`, darken(wood, 0.3), 1.6) +
    tableLamp(stage, x, -38)
  )
}

function tableLamp(stage: Stage, x: number, foot: number): string {
  return (
    path(ellipse(x, foot - 9, 7, 9), stage.tone('#6fa8a3')) +
    path(
      `M${short(x - 9)} ${short(foot - 42)}h18l6 24h-30z`,
      stage.dark ? '#ffe7b3' : stage.tone('#fbf1dd'),
    ) +
    glow(stage, x, foot - 30, 78)
  )
}

export function pendant(stage: Stage, x: number, y: number, size: number, color: string): string {
  return (
    stroke(`M${short(x)} ${short(stage.frame.top)}V${short(y)}`, stage.tone('#6b5a50'), 1.8) +
    path(`M${short(x - size)} ${short(y + size)}q0-${short(size)} ${short(size)}-${short(size)}t${short(size)} ${short(size)}z`, stage.tone(color)) +
    path(ellipse(x, y + size, size * 0.55, size * 0.14), stage.dark ? '#fff0c8' : stage.tone('#fbf1dd')) +
    glow(stage, x, y + size * 1.2, size * 4)
  )
}

export function glow(stage: Stage, x: number, y: number, radius: number): string {
  return stage.dark ? path(circle(x, y, radius), stage.outwards('#ffdf9c99', '#ffd58a33', '#ffd58a00')) : ''
}

/** A small landscape of plain shapes in a frame: a picture in the picture. */
export function painting(stage: Stage, x: number, y: number, width: number, height: number, decor: Decor): string {
  const { random } = stage
  const land = stage.tone(random.pick([decor.accent, '#6fa8a3', '#d99b7c']))
  const sun = circle(x + width * random.between(0.3, 0.7), y + height * 0.38, Math.min(width, height) * 0.15)
  return (
    path(box(x + 3, y + 4, width, height), stage.light.shadow, { opacity: 0.14 }) +
    path(box(x, y, width, height), stage.tone('#fbf5e9'), { stroke: stage.tone(decor.wood), 'stroke-width': 3 }) +
    path(sun, stage.tone('#f0b27d')) +
    path(`M${short(x + 5)} ${short(y + height * 0.66)}q${short(width * 0.25)}-${short(height * 0.22)} ${short(width / 2 - 5)} 0t${short(width / 2 - 5)}-3v${short(height * 0.34 - 2)}h${short(10 - width)}z`, land)
  )
}

export function rug(stage: Stage, x: number, y: number, width: number, depth: number, color: string): string {
  const wool = stage.tone(color)
  const shape = (inset: number) =>
    polygon([
      [x - width / 2 + inset + depth * 0.35, y + inset * 0.4],
      [x + width / 2 - inset - depth * 0.35, y + inset * 0.4],
      [x + width / 2 - inset * 0.8, y + depth - inset * 0.5],
      [x - width / 2 + inset * 0.8, y + depth - inset * 0.5],
    ])
  return path(shape(0), wool) + stroke(shape(13), lighten(wool, 0.45), 3, { opacity: 0.8 })
}

export function armchair(stage: Stage, x: number, foot: number, color: string, width = 74): string {
  const cloth = stage.tone(color)
  const half = width / 2
  return (
    path(ellipse(x + 4, foot, half * 1.15, 6), stage.light.shadow, { opacity: 0.22 }) +
    stroke(`M${short(x - half + 9)} ${short(foot - 14)}v14M${short(x + half - 9)} ${short(foot - 14)}v14`, stage.tone('#8a5f47'), 4) +
    path(roundBox(x - half + 6, foot - 82, width - 12, 60, 14), darken(cloth, 0.1)) +
    path(roundBox(x - half + 8, foot - 42, width - 16, 17, 6), lighten(cloth, 0.16)) +
    path(roundBox(x - half + 6, foot - 27, width - 12, 15, 4), cloth) +
    path(roundBox(x - half, foot - 53, 14, 41, 7) + roundBox(x + half - 14, foot - 53, 14, 41, 7), cloth)
  )
}

/** A tall plant with broad leaves in a basket. */
export function housePlant(stage: Stage, x: number, foot: number, height: number): string {
  const leaves = stage.tone(greens.leaf)
  const layers: [string, string] = ['', '']
  for (let index = 0; index < 9; index++) {
    const angle = 0.35 + index * 0.305
    const reach = height * stage.random.between(0.52, 0.7)
    const [dx, dy] = [Math.cos(angle) * reach * 0.72, -Math.sin(angle) * reach]
    const [wx, wy] = [dy * 0.2, -dx * 0.2]
    layers[index % 2 ? 1 : 0] +=
      `M${short(x)} ${short(foot - height * 0.26)}q${short(dx / 2 + wx)} ${short(dy / 2 + wy)} ${short(dx)} ${short(dy)}q${short(-dx / 2 - wx)} ${short(-dy / 2 - wy)} ${short(-dx)} ${short(-dy)}z`
  }
  const pot = height * 0.15
  return (
    path(ellipse(x + 3, foot, pot * 1.4, 5), stage.light.shadow, { opacity: 0.2 }) +
    path(layers[0], darken(leaves, 0.25)) +
    path(layers[1], leaves) +
    path(roundBox(x - pot, foot - height * 0.27, pot * 2, height * 0.27, pot * 0.4), stage.tone('#e5c9a4')) +
    stroke(`M${short(x - pot)} ${short(foot - height * 0.17)}h${short(pot * 2)}`, stage.tone('#c9a57c'), 3)
  )
}
