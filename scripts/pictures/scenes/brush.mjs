import { gullPath } from '../logo.mjs'

/** What the scenes are painted with. All of it is the same on every run. */

export const width = 1536
export const height = 2048

/** A series of numbers from 0 to 1 that looks random and always repeats. */
export function randomNumbers(seed) {
  let state = seed
  return () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296
  }
}

export const repeat = (count, draw) => Array.from({ length: count }, (_, i) => draw(i)).join('')

export const round = (number) => Math.round(number * 10) / 10

/** From top to bottom: of the shape, or of the picture between the heights `from` and `to`. */
export function gradient(id, stops, { from, to } = {}) {
  const place =
    to === undefined
      ? 'x2="0" y2="1"'
      : `x1="0" x2="0" y1="${from}" y2="${to}" gradientUnits="userSpaceOnUse"`
  return `<linearGradient id="${id}" ${place}>${stopsOf(stops)}</linearGradient>`
}

export function glow(id, stops) {
  return `<radialGradient id="${id}">${stopsOf(stops)}</radialGradient>`
}

const stopsOf = (stops) =>
  stops
    .map(([offset, colour, opacity = 1]) => {
      return `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`
    })
    .join('')

/** A line of hills or mountains from edge to edge: `shape` gives the height at each place. */
export function ridge({ seed, shape, detail = 10, step = 8 }) {
  const noise = smoothNoise(seed)
  const points = []
  for (let x = -step; x <= width + step; x += step) {
    const rough =
      noise(x / 150) * detail +
      noise(x / 60 + 50) * detail * 0.45 +
      noise(x / 22 + 90) * detail * 0.2
    points.push(`${x} ${round(shape(x) + rough)}`)
  }
  return `M${points.join('L')}V${height}H${-step}Z`
}

/** Numbers from -1 to 1 that change gently along a line. */
export function smoothNoise(seed) {
  const random = randomNumbers(seed)
  const values = Array.from({ length: 512 }, () => random() * 2 - 1)
  return (place) => {
    const index = Math.floor(place)
    const between = place - index
    const ease = between * between * (3 - 2 * between)
    const at = (i) => values[((i % 512) + 512) % 512]
    return at(index) * (1 - ease) + at(index + 1) * ease
  }
}

/** A colour between two others. */
export function mix(one, other, part) {
  const channels = (colour) => [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16))
  const [a, b] = [channels(one), channels(other)]
  return `#${a
    .map((value, i) =>
      Math.round(value + (b[i] - value) * part)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`
}

/** A soft hill of height 1 around `centre`. */
export const bump = (x, centre, spread) => Math.exp(-(((x - centre) / spread) ** 2))

/** Tears soft shapes into wisps, as the wind does with clouds. */
export const wisps = (id, { seed, softness, tear }) =>
  `<filter id="${id}" x="-20%" y="-50%" width="140%" height="200%">
    <feGaussianBlur stdDeviation="${softness * 3} ${softness}" result="soft"/>
    <feTurbulence type="fractalNoise" baseFrequency=".0035 .02" numOctaves="4" seed="${seed}"/>
    <feColorMatrix values="0 0 0 0 .5 0 1 0 0 0 0 0 1 0 0 0 0 0 0 1" result="wind"/>
    <feDisplacementMap in="soft" in2="wind" scale="${tear}" xChannelSelector="R" yChannelSelector="G"/>
  </filter>`

/** The gull of the logo, far away. */
export const gull = (x, y, span, colour) =>
  `<path transform="translate(${x} ${y})scale(${span / 100})" d="${gullPath(-6)}" fill="${colour}"/>`

/** Long clouds between two heights, torn by the filter `wind`. */
export function clouds({ seed, count, wind, colours, from, to }) {
  const random = randomNumbers(seed)
  const streaks = repeat(count, () => {
    const place = `cx="${round(random() * width)}" cy="${round(from + random() * (to - from))}"`
    const size = `rx="${round(90 + random() * 300)}" ry="${round(5 + random() * 15)}"`
    const colour = colours[Math.floor(random() * colours.length)]
    return `<ellipse ${place} ${size} fill="${colour}" opacity="${round(0.3 + random() * 0.5)}"/>`
  })
  return `<g filter="url(#${wind})">${streaks}</g>`
}

/** A short horizontal stroke around x: what light does on water. */
export const stroke = (x, y, length, thickness, colour, opacity) =>
  `<path d="M${round(x - length / 2)} ${round(y)}h${round(length)}" stroke="${colour}" stroke-width="${round(thickness)}" opacity="${opacity.toFixed(2)}"/>`

/** Strokes of light and shade that grow and spread from the shore towards the beholder. */
export const waves = (random, shore, light, shade) =>
  repeat(460, () => {
    const depth = random() ** 1.7
    const length = 8 + depth * 190 * (0.4 + random())
    const [colour, opacity] = random() > 0.5 ? [light, 0.1] : [shade, 0.17]
    return stroke(random() * width, shore + 4 + depth * 640, length, 1 + depth * 4, colour, opacity)
  })

/** The lower end of every slide lies in the dark, so that the texts on it can be read. */
export const darkFoot = (top) => `
  <defs>${gradient(
    'dark',
    [
      [0, '#04212A', 0],
      [0.35, '#04212A', 0.6],
      [1, '#031A22', 0.96],
    ],
    { from: top, to: height },
  )}</defs>
  <path fill="url(#dark)" d="M0 ${top}h${width}v${height - top}H0z"/>`

/** The travellers' boat. */
export const sailingBoat = (x, y, size) =>
  `<g transform="translate(${x} ${y})scale(${size})">
    <path d="M-34 6C-14 16 22 16 42 4L34 18C24 24-16 24-26 18Z" fill="#062A33"/>
    <path d="M4 2V-96C30-66 40-32 40-2Z" fill="#FFF1D6"/>
    <path d="M-2 2V-84C-18-54-28-26-30 0Z" fill="#E9C08F"/>
    <path d="M-26 30h60M-14 40h40M-6 50h22" stroke="#FFF1D6" stroke-width="3" stroke-linecap="round" opacity=".45"/>
  </g>`

export function pine(random, x, foot, tall, [dark, light]) {
  const branches = 9
  const side = (sign) =>
    Array.from({ length: branches }, (_, i) => {
      const y = foot - tall * (1 - (i + 1) / branches)
      const reach = tall * (0.05 + 0.17 * ((i + 1) / branches)) * (0.8 + random() * 0.4)
      return [
        `${round(x + sign * reach)} ${round(y)}`,
        `${round(x + sign * reach * 0.45)} ${round(y - 3)}`,
      ]
    }).flat()
  return `<path d="M${round(x)} ${round(foot - tall)}L${side(1).join('L')}L${side(-1).reverse().join('L')}Z" fill="${mix(dark, light, random())}"/>`
}

/** The paint of coins: a gradient that a scene with coins has to define. */
export const gold = gradient('gold', [
  [0, '#FFF2C4'],
  [0.5, '#FFD774'],
  [1, '#F5AE4A'],
])

export function coinAfloat({ x, y, r }) {
  const ellipse = (below, size, paint) =>
    `<ellipse cx="${round(x)}" cy="${round(y + below)}" rx="${round(r * size)}" ry="${round(r * size * 0.36)}" ${paint}/>`
  return (
    ellipse(r * 0.42, 1.3, 'fill="#FFC766" opacity=".22"') +
    ellipse(r * 0.17, 1, 'fill="#B9742C"') +
    ellipse(0, 1, 'fill="url(#gold)"') +
    ellipse(0, 0.74, `fill="none" stroke="#DC9138" stroke-width="${round(r * 0.06)}"`)
  )
}

/** The finished picture. Its fine grain keeps the wide gradients from showing steps. */
export const canvas = (scene) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">
    ${scene}
    <filter id="grain" x="0" y="0" width="100%" height="100%">
      <feTurbulence type="fractalNoise" baseFrequency=".8" numOctaves="2" seed="1"/>
      <feColorMatrix values=".33 .33 .33 0 0 .33 .33 .33 0 0 .33 .33 .33 0 0 0 0 0 0 1"/>
    </filter>
    <path d="M0 0h${width}v${height}H0z" filter="url(#grain)" opacity=".07" style="mix-blend-mode:overlay"/>
  </svg>`
