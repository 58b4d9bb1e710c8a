/*
 * Draws a night scene by a lake as one string of SVG markup, painted from back to front: sky,
 * milky band, stars, constellation, mountains, water, camp and foreground. The list of collected
 * stars is used twice, for the constellation and for its reflections, so moving a star moves its
 * light on the water too. Stars, reflections and camp each have their own number generator and can
 * be changed apart from each other.
 */
import {
  darkFoot,
  glow,
  gradient,
  height,
  mix,
  pine,
  randomNumbers,
  repeat,
  ridge,
  round,
  sailingBoat,
  smoothNoise,
  stroke,
  waves,
  width,
  wisps,
} from './brush.mjs'

const shore = 960

/** The stars that the travellers have collected, in the order of the line that joins them. */
const collected = [
  [420, 706, 18],
  [520, 610, 26],
  [640, 668, 18],
  [752, 520, 42],
  [890, 596, 22],
  [1000, 488, 30],
  [1128, 548, 20],
]

/**
 * Height of a mountain at x: rise at its top, 0 from spread onwards. With a top at 690, a spread
 * of 330 and a rise of 190, x = 855 gives 190 * 0.5 ** 1.15, about 86. Without the clamp at 0, the
 * broken power of a negative number would be NaN.
 */
const peak = (x, top, spread, rise) => rise * Math.max(0, 1 - Math.abs(x - top) / spread) ** 1.15

/** Slide 3, loyalty points: the night sky over the camp, and every star is a point. */
export function starsOverTheLake() {
  const sky = [
    [0, '#041A28'],
    [0.18, '#082F42'],
    [0.32, '#135261'],
    [0.41, '#2F8585'],
    [0.47, '#86C3AC'],
  ]
  // Where mountains overlap, Math.max takes the higher one instead of adding them up. The ridges
  // go down past the shore line, and the lake painted after them cuts them off straight.
  return `
  <defs>
    ${gradient('sky', sky, { from: 0, to: height })}
    ${gradient('lake', [
      [0, '#6FB3A2'],
      [0.08, '#2E7C7E'],
      [0.25, '#0F4858'],
      [0.6, '#06283A'],
      [1, '#041A28'],
    ])}
    ${gradient(
      'far',
      [
        [0, '#2C7378'],
        [1, '#6DAF9F'],
      ],
      { from: 690, to: shore },
    )}
    ${gradient(
      'middle',
      [
        [0, '#0F4A57'],
        [1, '#2F7A7A'],
      ],
      { from: 680, to: shore },
    )}
    ${gradient(
      'near',
      [
        [0, '#06303F'],
        [1, '#0D4450'],
      ],
      { from: 700, to: shore },
    )}
    ${glow('starlight', [
      [0, '#FFE3A0', 0.75],
      [0.3, '#FFD37A', 0.25],
      [1, '#FFD37A', 0],
    ])}
    ${glow('camplight', [
      [0, '#FFC870', 0.8],
      [0.35, '#FFB050', 0.28],
      [1, '#FFB050', 0],
    ])}
    ${wisps('milky', { seed: 5, softness: 40, tear: 260 })}
  </defs>
  <path fill="url(#sky)" d="M0 0h${width}v${height}H0z"/>
  <g transform="rotate(-28 768 560)" filter="url(#milky)"><ellipse cx="768" cy="520" rx="900" ry="120" fill="#7FC4BC" opacity=".2"/><ellipse cx="768" cy="520" rx="700" ry="40" fill="#D9F0DF" opacity=".16"/></g>
  ${stars()}
  ${constellation()}
  <path fill="url(#far)" d="${ridge({ seed: 51, detail: 16, shape: (x) => 930 - Math.max(peak(x, 690, 330, 190), peak(x, 960, 300, 150), peak(x, 330, 300, 120)) })}"/>
  <path fill="url(#middle)" d="${ridge({ seed: 53, detail: 16, shape: (x) => 968 - Math.max(peak(x, 130, 420, 250), peak(x, 1330, 420, 230), peak(x, 1080, 200, 80)) })}"/>
  <path fill="url(#lake)" d="M0 ${shore}h${width}v${height - shore}H0z"/>
  ${reflections()}
  ${camp()}
  ${darkFoot(1060)}
  `
}

function stars() {
  const random = randomNumbers(6)
  return repeat(620, () => {
    const band = random() > 0.5
    const x = random() * width
    // Half of the stars gather around a line through (768, 560). Its slope of 0.53 is about the
    // tangent of 28 degrees, so they follow the milky ellipses, which are turned by that angle
    // about the same point.
    const y = band ? 560 - (x - 768) * 0.53 + (random() + random() - 1) * 190 : random() * 880
    // The band runs below the mountains at the left edge; stars there are dropped, so fewer than
    // 620 may remain.
    if (y > 900) return ''
    // The fifth power keeps most stars tiny: a draw of 0.5 gives a radius of 0.79, while the
    // largest come close to 3.7.
    const size = 0.7 + random() ** 5 * 3
    return `<circle cx="${round(x)}" cy="${round(y)}" r="${round(size)}" fill="${mix('#CDEFE6', '#FFF0CC', random())}" opacity="${round(0.35 + random() * 0.65)}"/>`
  })
}

function constellation() {
  const line = collected.map(([x, y]) => `${x} ${y}`).join('L')
  const points = collected.map(([x, y, size]) => {
    // The curves between the four tips bend in to this distance from the centre, 7.14 for a size
    // of 42. A larger factor makes the star plumper.
    const near = size * 0.17
    return `<circle cx="${x}" cy="${y}" r="${size * 3.4}" fill="url(#starlight)"/>
      <path transform="translate(${x} ${y})" fill="#FFE9B4" d="M0 ${-size}Q${near} ${-near} ${size} 0Q${near} ${near} 0 ${size}Q${-near} ${near} ${-size} 0Q${-near} ${-near} 0 ${-size}Z"/>`
  })
  // Dashes of length 1 with round caps look like dots, 12 units apart. The line comes first so
  // that the stars cover it.
  return `<path d="M${line}" fill="none" stroke="#FFE3A0" stroke-width="2.5" stroke-dasharray="1 11" stroke-linecap="round" opacity=".8"/>${points.join('')}`
}

function reflections() {
  const random = randomNumbers(66)
  const sea = waves(random, shore, '#BFE6D8', '#04202E')
  const points = collected.map(([x, , size]) =>
    repeat(11, (i) => {
      // The gaps widen towards the beholder: the first stroke lies at 976, the second at 981.55
      // and the eleventh at 1081.
      const y = shore + 16 + i * (5 + i * 0.55)
      return stroke(
        x + (random() - 0.5) * (10 + i * 2),
        y,
        size * (0.5 + random() * 0.9),
        2 + i * 0.12,
        '#FFDF9A',
        0.65 - i * 0.055,
      )
    }),
  )
  return `<g stroke-linecap="round">${sea}${points.join('')}</g>`
}

/** The camp of the travellers on a spit of land, among pines. */
function camp() {
  const random = randomNumbers(91)
  const noise = smoothNoise(14)
  /** A tongue of land that runs out into the lake from one edge of the picture. */
  const spit = (from, tip, y, thickness) => {
    const land = []
    const water = []
    // The last step is about 0.996, so the land ends just short of the tip. If from is greater
    // than tip, it runs in from the right.
    for (let part = 0; part <= 1; part += 0.012) {
      const x = round(from + (tip - from) * part)
      // Full thickness for the first 70 percent or so of the length, then tapering to 0 at the
      // tip.
      const rise = Math.min(1, (1 - part) * 3.4)
      land.push(`${x} ${round(y - thickness * rise ** 0.6 + noise(x / 45) * 5 * rise)}`)
      // Put in at the front, so that the lower edge runs back from the tip and closes the outline
      // without crossing it.
      water.unshift(`${x} ${round(y + 2 + thickness * 0.9 * rise + noise(x / 60 + 30) * 6 * rise)}`)
    }
    return `<path d="M${land.join('L')}L${water.join('L')}Z" fill="#04202C"/>`
  }
  const wood = (count, from, to, foot, tall) =>
    repeat(count, () => {
      const size = tall * (0.55 + random() * 0.45)
      return pine(random, from + random() * (to - from), foot + random() * 10, size, [
        '#04202C',
        '#0C3A46',
      ])
    })
  // Each wood comes before its spit, which covers the feet of the pines. The tent and the
  // travellers follow the spit they stand on.
  return `
    ${wood(22, -30, 440, 1046, 210)}
    <circle cx="610" cy="1030" r="190" fill="url(#camplight)"/>
    ${spit(-10, 860, 1086, 44)}
    <path d="M508 1052L566 966L596 1052Z" fill="#FFD68A"/>
    <path d="M566 966L636 1046L596 1052Z" fill="#D98A48"/>
    <path d="M540 1052L565 990L572 1052Z" fill="#7A4526"/>
    ${traveller(684, 1056)}${traveller(712, 1058)}
    ${wood(12, 1190, 1560, 1000, 150)}
    ${spit(1546, 1120, 1008, 15)}
    ${sailingBoat(934, 1066, 0.8)}`
}

/**
 * The point given is the middle of the feet; the head ends 42.5 units above it.
 */
const traveller = (x, y) =>
  `<path d="M${x - 13} ${y}C${x - 13} ${y - 22} ${x - 8} ${y - 28} ${x} ${y - 28}C${x + 8} ${y - 28} ${x + 13} ${y - 20} ${x + 13} ${y}Z" fill="#04202C"/><circle cx="${x}" cy="${y - 35}" r="7.5" fill="#04202C"/>`
