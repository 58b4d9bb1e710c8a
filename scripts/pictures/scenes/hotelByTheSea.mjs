/*
 * Draws a coast at sunset as one string of SVG markup. The exported function writes the gradients,
 * glows and filters into defs first, then paints from back to front: sky, clouds, sun, distant
 * ridges, sea, light on the water, the coast with its houses, and last the boat, gulls and
 * foreground. Later shapes cover earlier ones, so their order is part of the picture. The water
 * and the coast each draw from their own number generator, so a change to one does not shift the
 * other.
 */
import {
  bump,
  clouds,
  darkFoot,
  glow,
  gradient,
  gull,
  height,
  mix,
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

const horizon = 930
const sun = { x: 500, y: 846 }

/** Slide 1, the search: a white hotel climbs the coast while the sun goes down. */
export function hotelByTheSea() {
  // The gradient runs over the whole picture height, so these offsets are fractions of it. Below
  // the last stop at 0.455 the sky keeps that colour.
  const sky = [
    [0, '#0C4452'],
    [0.18, '#276B74'],
    [0.3, '#6FA199'],
    [0.385, '#E3C39A'],
    [0.43, '#FFD59B'],
    [0.455, '#FFE7BC'],
  ]
  const sea = [
    [0, '#F3CF9C'],
    [0.05, '#C9BD9A'],
    [0.14, '#6FA59B'],
    [0.3, '#2A7377'],
    [0.6, '#0D4650'],
    [1, '#062A33'],
  ]
  return `
  <defs>
    ${gradient('sky', sky, { from: 0, to: height })}
    ${gradient('sea', sea)}
    ${glow('sunlight', [
      [0, '#FFF3D2', 1],
      [0.12, '#FFE3A8', 0.75],
      [0.4, '#FFC77F', 0.28],
      [1, '#FFB870', 0],
    ])}
    ${gradient(
      'far',
      [
        [0, '#C9B59A'],
        [1, '#EBCFA4'],
      ],
      { from: 800, to: horizon },
    )}
    ${gradient(
      'near',
      [
        [0, '#6F9A90'],
        [1, '#B7B596'],
      ],
      { from: 760, to: horizon },
    )}
    ${wisps('high', { seed: 3, softness: 13, tear: 90 })}
    ${wisps('low', { seed: 8, softness: 5, tear: 55 })}
    ${glow('lamplight', [
      [0, '#FFB84D', 0.55],
      [1, '#FFB84D', 0],
    ])}
  </defs>
  <path fill="url(#sky)" d="M0 0h${width}v${height}H0z"/>
  ${clouds({ seed: 21, count: 26, wind: 'high', colours: ['#F2B58B', '#E9A98C', '#FFD3A0'], from: 330, to: 780 })}
  ${clouds({ seed: 22, count: 24, wind: 'low', colours: ['#FFDDB0', '#FBC79A', '#F4B08C'], from: 560, to: 880 })}
  <circle cx="${sun.x}" cy="${sun.y}" r="640" fill="url(#sunlight)"/>
  <circle cx="${sun.x}" cy="${sun.y}" r="50" fill="#FFF8E4"/>
  <path fill="url(#far)" opacity=".85" d="${ridge({ seed: 5, detail: 10, shape: (x) => 925 - 95 * bump(x, 130, 300) - 50 * bump(x, 860, 260) })}"/>
  <path fill="url(#near)" opacity=".75" d="${ridge({ seed: 9, detail: 12, shape: (x) => 945 - 90 * bump(x, -80, 330) })}"/>
  <path fill="url(#sea)" d="M0 ${horizon}h${width}v${height - horizon}H0z"/>
  ${water()}
  ${coast()}
  ${sailingBoat(640, 1106, 1)}
  ${gull(690, 560, 46, '#0C4452')}${gull(772, 512, 30, '#0C4452')}${gull(598, 498, 24, '#0C4452')}
  ${darkFoot(1040)}
  `
}

/** Strokes of light that grow and spread towards the beholder. */
function water() {
  // One sequence feeds the waves, the sunshine and the window light in turn. Another draw in an
  // earlier group changes all that follow.
  const random = randomNumbers(4)
  const sea = waves(random, horizon, '#CFE3D2', '#06333D')
  // Three draws added up give an offset from -1.5 to 1.5 that gathers around 0, so the sun's path
  // is densest in its middle.
  const aside = () => random() + random() + random() - 1.5
  const sunshine = repeat(440, () => {
    // The power pushes values towards 0, the horizon: a draw of 0.25 becomes 0.125. Far strokes
    // are therefore many and small, near ones few and large.
    const depth = random() ** 1.5
    // The path widens with depth, from at most 105 either side of the sun at the horizon to 480 at
    // depth 1.
    const x = sun.x + aside() * (70 + depth * 250)
    const length = 6 + depth * 80 * (0.3 + random())
    const y = horizon + 2 + depth * 300
    return stroke(x, y, length, 1.2 + depth * 5, '#FFE6B0', 0.85 - depth * 0.7)
  })
  const windowLight = repeat(230, () => {
    const x = 700 + random() * 840
    const depth = random() ** 1.4
    // The slope of 0.12 is that of the waterline in coast(), about 25 units further up, so the
    // light begins just below the rocks.
    const y = 1000 + (x - 560) * 0.12 + depth * 190
    return stroke(x, y, 8 + random() * 34, 1.5 + depth * 2.5, '#FFCB70', 0.6 - depth * 0.5)
  })
  return `<g stroke-linecap="round">${sea}${sunshine}${windowLight}</g>`
}

/** The houses of the hotel, from the highest terrace down: left edge, foot, width and height. */
const houses = [
  { x: 1068, foot: 632, w: 140, h: 96, dome: true },
  { x: 1208, foot: 640, w: 340, h: 70 },
  { x: 940, foot: 708, w: 150, h: 80 },
  { x: 1090, foot: 712, w: 130, h: 70 },
  { x: 1220, foot: 718, w: 150, h: 98 },
  { x: 1370, foot: 722, w: 170, h: 78 },
  { x: 836, foot: 784, w: 140, h: 78 },
  { x: 976, foot: 788, w: 186, h: 104 },
  { x: 1162, foot: 794, w: 170, h: 78 },
  { x: 1332, foot: 798, w: 210, h: 100 },
  { x: 744, foot: 860, w: 146, h: 68, dome: true },
  { x: 890, foot: 864, w: 120, h: 98 },
  { x: 1010, foot: 868, w: 180, h: 78 },
  { x: 1190, foot: 874, w: 130, h: 102 },
  { x: 1320, foot: 878, w: 220, h: 80 },
  { x: 660, foot: 938, w: 150, h: 58 },
  { x: 810, foot: 942, w: 190, h: 90 },
  { x: 1000, foot: 946, w: 170, h: 74 },
  { x: 1170, foot: 952, w: 190, h: 96 },
  { x: 1360, foot: 956, w: 180, h: 76 },
]

/**
 * Each garden is painted before its own house, whose wall then hides the feet of the plants. All
 * of them share one generator, so another window or tree in one house changes the look of those
 * after it.
 */
function coast() {
  const random = randomNumbers(12)
  const noise = smoothNoise(8)
  const left = 548
  /** The edge of a layer of rock, from the ground (0) down to the water (1). */
  const edge = (depth) => {
    const points = []
    for (let x = left; x <= width + 10; x += 7) {
      // Grows from 0 to 1 over the first 130 units. The ground climbs from 968 to 926 there, and
      // the roughness fades out towards the left tip, where the layers nearly meet.
      const rise = Math.min(1, (x - left) / 130)
      const ground = 968 - 42 * rise
      const shore = 974 + (x - left) * 0.12
      // Adding depth * 97 reads another stretch of the noise for each layer, so their edges do not
      // run parallel.
      const rough = noise(x / (30 - depth * 8) + depth * 97) * 8 * rise
      points.push(`${x} ${round(ground + (shore - ground) * depth + rough)}`)
    }
    return points
  }
  // Reversed, because each outline runs right along its upper edge and must come back left along
  // the shore. In the same direction it would cross itself.
  const shore = edge(1).reverse().join('L')
  // The layers start at depths 0, 0.25, 0.5 and 0.75, and all reach down to the shore. Each covers
  // the lower part of the one before, which leaves four bands.
  const layers = ['#34685F', '#24534F', '#184347', '#0E353D']
    .map((colour, i) => `<path fill="${colour}" d="M${edge(i / 4).join('L')}L${shore}Z"/>`)
    .join('')
  return `
    ${layers}
    ${houses.map((house) => garden(random, house) + building(random, house)).join('')}
    ${garden(random, { x: 570, foot: 956, w: 110, h: 0 })}`
}

function building(random, { x, foot, w, h, dome }) {
  const top = foot - h
  // 0 up to x = 640, 0.5 at 960 and 1 from 1280 on: walls further right, away from the sun, turn
  // cooler and darker.
  const inShade = Math.min(1, Math.max(0, (x - 640) / 640))
  const lit = mix('#FFEBCB', '#D3D0BC', inShade)
  const shaded = mix('#E6BF99', '#7C9C96', inShade)
  // Gradient ids must be unique within the picture, so no two houses may share both left edge and
  // foot.
  const wall = `wall${x}-${foot}`
  // An upper window ends 78 units above the foot (12 + 42 + 24), so only walls higher than 88 get
  // a second floor.
  const floors = h > 88 ? 2 : 1
  // A wall 140 wide gets 4 columns, as 128 / 28 is 4.57. Each is then 35 wide, with its window in
  // the middle.
  const columns = Math.floor((w - 12) / 28)
  const windows = repeat(floors * columns, (i) => {
    const middle = round(x + (w / columns) * ((i % columns) + 0.5))
    const sill = foot - 12 - Math.floor(i / columns) * 42
    const opening = `M${middle - 7} ${sill}v-17a7 7 0 0 1 14 0v17z`
    // Both branches draw one more number for the colour, so changing the share of lit windows does
    // not shift the sequence.
    return random() > 0.3
      ? `<circle cx="${middle}" cy="${sill - 12}" r="24" fill="url(#lamplight)"/><path d="${opening}" fill="${mix('#FFC45E', '#FFE9B0', random())}"/>`
      : `<path d="${opening}" fill="${mix('#5C817D', '#2D5A5E', random())}"/>`
  })
  const roof = dome
    ? `<path d="M${x + w / 2 - 40} ${top}a40 38 0 0 1 80 0z" fill="url(#dome${wall})"/>
       <path d="M${x + w / 2} ${top - 36}v-16" stroke="${lit}" stroke-width="3" stroke-linecap="round"/>
       <linearGradient id="dome${wall}"><stop stop-color="#8CC7B8"/><stop offset="1" stop-color="#2E6F73"/></linearGradient>`
    : ''
  return `
    <linearGradient id="${wall}"><stop stop-color="${lit}"/><stop offset="1" stop-color="${shaded}"/></linearGradient>
    ${roof}
    <path d="M${x} ${foot}V${top}h${w}V${foot}z" fill="url(#${wall})"/>
    <path d="M${x} ${top + 5}h${w}" stroke="#2D5A5E" stroke-width="3" opacity=".25"/>
    <path d="M${x - 3} ${top}h${w + 6}" stroke="${mix(lit, '#FFFFFF', 0.25)}" stroke-width="5"/>
    ${windows}`
}

/** Trees and flowers on the terrace behind a house. */
function garden(random, { x, foot, w, h }) {
  // The plants stand at the height of the roof line, as if on the terrace behind. With h = 0 they
  // stand on the foot itself.
  const ground = foot - h
  const cypresses = repeat(Math.round(random() * 2), () => {
    const [at, tall] = [round(x + 10 + random() * (w - 20)), 42 + random() * 34]
    return `<path transform="translate(${at} ${ground + 4})scale(${round(tall) / 100})" d="M0 0C-20-16-16-70 0-104C16-70 20-16 0 0Z" fill="${mix('#123F42', '#28605A', random())}"/>`
  })
  const bushes = repeat(3, () => {
    const middle = x + 30 + random() * (w - 60)
    const flowers = random() > 0.62
    return repeat(16, (i) => {
      const at = `cx="${round(middle + (random() - 0.5) * 54)}" cy="${round(ground - 3 - random() * 15 * (1 - i / 40))}"`
      // The possible share of light green grows with i, so the dots painted last, on top, can be
      // the brightest.
      const leaf = mix('#17484A', '#4F8A70', (i / 16) * random())
      // In a flowering bush the last seven of the 16 dots, i from 9 to 15, become small blossoms
      // over the leaves.
      const colour = flowers && i > 8 ? mix('#B4526F', '#F09A8E', random()) : leaf
      return `<circle ${at} r="${round(flowers && i > 8 ? 2.5 + random() * 2 : 5 + random() * 6)}" fill="${colour}"/>`
    })
  })
  return cypresses + bushes
}
