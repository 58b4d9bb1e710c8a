/*
 * Paints the sky from back to front: a gradient of air, the sun or moon with its glow, stars or
 * birds, and clouds over them. The helpers share one stage with its own random source, so the
 * order of their calls decides which numbers each gets. Clouds and stars are worked out over the
 * widest reach and only then dropped where they lie beside the frame, which keeps them in place at
 * other picture sizes.
 */
import { lighten, mix } from './color'
import { type Stage, widestReach } from './stage'
import { box, circle, group, path, roundBox, short, stroke } from './svg'

/** Everything above the horizon: the air, sun or moon, clouds or stars. */
export function sky(place: Stage, horizon = 0, hasBirds = place.random.chance(0.4)): string {
  // Takes one number from the place and leaves its source alone from here on, however many stars
  // and clouds follow. The default for hasBirds is settled earlier, from the place itself.
  const stage = place.apart()
  const { frame, light, random } = stage
  const air = path(
    box(frame.left, frame.top, frame.right - frame.left, horizon + 2 - frame.top),
    stage.down(...light.sky),
  )
  if (light.isSkyBare) return air + stars(stage, horizon)
  const sunX = random.between(-300, -130)
  // Height above the horizon. At dusk 26 equals the radius of the disc, so the lowest sun just
  // touches the horizon.
  const sunHeight = { morning: 170, noon: 330, golden: 90, dusk: 26, night: 270 }[light.time]
  const sunY = horizon - sunHeight - random.between(0, 40)
  // Noon has a wide glow without a disc. The appended digits are an opacity, so light.sun must be
  // a plain #rrggbb.
  const lamp =
    light.time === 'noon'
      ? path(circle(sunX, sunY, 330), stage.outwards('#ffffff99', '#ffffff00'))
      : path(
          circle(sunX, sunY, 260),
          stage.outwards(light.sun + 'aa', light.sun + '33', light.sun + '00'),
        ) + path(circle(sunX, sunY, light.time === 'night' ? 17 : 26), light.sun)
  const extras =
    light.time === 'night' ? stars(stage, horizon) : hasBirds ? birds(stage, horizon) : ''
  return air + lamp + extras + clouds(stage, horizon)
}

function clouds(stage: Stage, horizon: number): string {
  const { frame, light, random } = stage
  const color = mix(lighten(light.sky[2], 0.55), light.sky[0], light.time === 'night' ? 0.75 : 0.05)
  const long = random.chance(0.5)
  let drawing = ''
  for (let x = -widestReach + random.between(0, 160); x < widestReach;) {
    const width = random.between(110, 230)
    const y = horizon - random.between(190, 390)
    // Built before the test for visibility, because the shape takes random numbers that must be
    // used up in any frame.
    const shape = long ? veil(stage, x, y, width, color) : cloud(stage, x, y, width, color)
    if (y > frame.top) drawing += stage.near(x + width / 2, width * 0.75, shape)
    x += width + random.between(60, 260)
  }
  return group(drawing, { opacity: light.time === 'night' ? 0.35 : long ? 0.5 : 0.75 })
}

function cloud(stage: Stage, x: number, y: number, width: number, color: string): string {
  const { random } = stage
  const base = width * 0.085
  let shape = roundBox(x, y - base * 2, width, base * 2, base)
  const puffs = random.whole(2, 4)
  for (let index = 0; index < puffs; index++) {
    // With 3 puffs the shares are about 0.21, 0.5 and 0.79, so the sine makes the middle one
    // largest. Each centre lies one radius above y, which gives the cloud a flat base.
    const share = (index + 0.7) / (puffs + 0.4)
    const radius = width * (0.11 + 0.09 * Math.sin(Math.PI * share) + random.between(0, 0.03))
    shape += circle(x + width * (0.08 + 0.84 * share), y - radius, radius)
  }
  return path(shape, color)
}

function veil(stage: Stage, x: number, y: number, width: number, color: string): string {
  const { random } = stage
  const height = random.between(7, 11)
  const shift = random.between(0.15, 0.45) * width
  // The lines lie half a unit closer than they are thick, so they overlap without a gap.
  return stroke(
    `M${short(x)} ${short(y)}h${short(width)}M${short(x + shift)} ${short(y - height + 0.5)}h${short(width * 0.5)}` +
      `M${short(x - shift * 0.5)} ${short(y + height - 0.5)}h${short(width * 0.6)}`,
    color,
    height,
    { 'stroke-linecap': 'round' },
  )
}

function stars(stage: Stage, horizon: number): string {
  const { frame, random } = stage
  const sizes: [string, string] = ['', '']
  for (let index = 0; index < 260; index++) {
    const x = random.between(-widestReach, widestReach)
    // The power crowds the stars towards the horizon: 0.5 becomes about 0.38, or 303 of the 800
    // units above the lower limit of 130.
    const y = horizon - 130 - random.next() ** 1.4 * 800
    if (y > frame.top) sizes[index % 5 ? 0 : 1] += stage.near(x, 2, `M${short(x)} ${short(y)}h.1`)
  }
  const round = { 'stroke-linecap': 'round' }
  return (
    stroke(sizes[0], '#ffffff', 1.7, { ...round, opacity: 0.45 }) +
    stroke(sizes[1], '#ffffff', 2.6, { ...round, opacity: 0.85 })
  )
}

function birds(stage: Stage, horizon: number): string {
  const { random, light } = stage
  const x = random.between(60, 240)
  const y = horizon - random.between(270, 360)
  let data = ''
  for (let index = 0; index < 4; index++) {
    const size = random.between(5, 8)
    const dx = short(size)
    // Two equal arcs side by side are the wings, so a bird spans twice its size.
    data +=
      `M${short(x + index * 19 + random.between(-4, 4))} ${short(y + random.between(-14, 14))}` +
      `q${short(size / 2)} ${short(-size * 0.7)} ${dx} 0q${short(size / 2)} ${short(-size * 0.7)} ${dx} 0`
  }
  return stroke(data, light.shadow, 1.6, { opacity: 0.55, 'stroke-linecap': 'round' })
}
