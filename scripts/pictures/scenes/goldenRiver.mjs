/*
 * Builds the inside of one full-screen picture as SVG text, painted from back to front over
 * gradients and filters that are defined first. One function describes the course of the river,
 * and the water, its sparkle, the coins and the gaps between the trees all follow from it, so a
 * new bend moves them together. The boat, the hill and the house stand at fixed places and do not
 * follow. Each group of random details has its own seeded generator, so changing one group leaves
 * the others as they are.
 */
import {
  bump,
  clouds,
  coinAfloat,
  darkFoot,
  glow,
  gold,
  gradient,
  gull,
  height,
  mix,
  pine,
  randomNumbers,
  repeat,
  ridge,
  round,
  sailingBoat,
  stroke,
  width,
  wisps,
} from './brush.mjs'

/**
 * The height at which the river springs and the meadow begins. The mountains and the mist have
 * heights of their own around it, which do not move with it.
 */
const source = 850
const sun = { x: 700, y: 760 }

/** Slide 4, paying out: in the morning a river of gold flows down from the mountains to the house. */
export function goldenRiver() {
  // The last stop, 0.42 of 2048, is about 860, just below the upper edge of the meadow, so the sky
  // is brightest where the land begins.
  const sky = [
    [0, '#0F5560'],
    [0.16, '#3D8A89'],
    [0.28, '#9CCBB0'],
    [0.36, '#F1E3AE'],
    [0.42, '#FFE9A8'],
  ]
  // The outline of the river is built three times, as clip, as soft edge and as water, and matches
  // because it uses no random numbers. The hill is painted after the river and the boat and hides
  // the river's last stretch, which runs down to 1270; the house needs the hill beneath it and so
  // comes later.
  return `
  <defs>
    ${gradient('sky', sky, { from: 0, to: height })}
    ${glow('sunlight', [
      [0, '#FFF8DC', 1],
      [0.15, '#FFF0B8', 0.8],
      [0.45, '#FFE08A', 0.3],
      [1, '#FFE08A', 0],
    ])}
    ${gradient(
      'far',
      [
        [0, '#8DBBA4'],
        [1, '#EBDFA8'],
      ],
      { from: 640, to: 860 },
    )}
    ${gradient(
      'middle',
      [
        [0, '#4F9389'],
        [1, '#A9C79B'],
      ],
      { from: 620, to: 880 },
    )}
    ${gradient(
      'near',
      [
        [0, '#2B7473'],
        [0.3, '#569A84'],
        [0.55, '#2C716C'],
        [1, '#0E464E'],
      ],
      { from: 640, to: 1300 },
    )}
    ${gradient(
      'meadow',
      [
        [0, '#B5CB94'],
        [0.08, '#6FA685'],
        [0.22, '#2C6F69'],
        [0.45, '#0D444C'],
        [1, '#04252F'],
      ],
      { from: source, to: height },
    )}
    ${gradient(
      'river',
      [
        [0, '#FFF3C4'],
        [0.25, '#FFD873'],
        [0.6, '#E9AE4E'],
        [1, '#5E7F62'],
      ],
      { from: source, to: 1330 },
    )}
    ${wisps('high', { seed: 23, softness: 13, tear: 90 })}
    ${wisps('mist', { seed: 28, softness: 9, tear: 60 })}
    ${gradient(
      'hill',
      [
        [0, '#1A5552'],
        [0.12, '#0D3E45'],
        [0.4, '#062A35'],
        [1, '#04202B'],
      ],
      { from: 1080, to: height },
    )}
    ${gold}
    ${glow('lamplight', [
      [0, '#FFB84D', 0.6],
      [1, '#FFB84D', 0],
    ])}
    <clipPath id="banks"><path d="${river()}"/></clipPath>
  </defs>
  <path fill="url(#sky)" d="M0 0h${width}v${height}H0z"/>
  ${clouds({ seed: 61, count: 24, wind: 'high', colours: ['#FFF1C9', '#FBDDB0', '#DDE6C4'], from: 300, to: 700 })}
  <circle cx="${sun.x}" cy="${sun.y}" r="620" fill="url(#sunlight)"/>
  <circle cx="${sun.x}" cy="${sun.y}" r="46" fill="#FFFBEA"/>
  <path fill="url(#far)" d="${ridge({ seed: 71, detail: 16, shape: (x) => 860 - Math.max(peak(x, 470, 300, 170), peak(x, 960, 330, 210), peak(x, 1300, 260, 140)) })}"/>
  <path fill="url(#middle)" d="${ridge({ seed: 73, detail: 16, shape: (x) => 885 - Math.max(peak(x, 190, 400, 230), peak(x, 1220, 380, 190)) })}"/>
  <path fill="url(#meadow)" d="M0 ${source}h${width}v${height - source}H0z"/>
  <path fill="url(#near)" d="${ridge({ seed: 75, detail: 13, shape: (x) => 990 - 260 * bump(x, -60, 300) - 240 * bump(x, 1640, 330) })}"/>
  <path d="${river()}" fill="none" stroke="#0F4A4C" stroke-width="7" stroke-linejoin="round" opacity=".3"/>
  <path fill="url(#river)" d="${river()}"/>
  <g clip-path="url(#banks)" stroke-linecap="round">${sparkle()}</g>
  ${coins()}
  ${clouds({ seed: 64, count: 26, wind: 'mist', colours: ['#FFF6D6', '#F4EFC8'], from: 826, to: 882 })}
  ${trees()}
  ${sailingBoat(606, 1118, 0.95)}
  <path fill="url(#hill)" d="${ridge({ seed: 79, detail: 8, shape: (x) => 1190 - 95 * bump(x, 1130, 330) - 100 * bump(x, 180, 300) })}"/>
  ${wood()}
  ${house(1000, 1112)}
  ${bushes(986, 1118)}${bushes(1214, 1116)}
  ${gull(560, 560, 40, '#1D6168')}${gull(630, 520, 26, '#1D6168')}
  ${darkFoot(1050)}
  `
}

/**
 * A pointed summit, unlike the round `bump`. With top 470, spread 300 and rise 170 it gives 170 at
 * 470, about 77 at 620 and 0 from 770 on. The lower limit of 0 is needed because a negative number
 * to the power 1.15 is NaN, which would spoil the path.
 */
const peak = (x, top, spread, rise) => rise * Math.max(0, 1 - Math.abs(x - top) / spread) ** 1.15

/** Where the river runs: its middle and half its width, from the source (0) to the house (1). */
function course(part) {
  // The powers make the river widen and descend faster as it comes nearer, while the sine swings
  // it ever further aside. Halfway it is at about 820 across and 989 down with a half width of 64;
  // at the end it is at 1270 down with 202. `part` must not be negative, or the powers give NaN.
  return {
    x: 735 - Math.sin(part * 8.4 + 0.6) * (10 + part * 150),
    y: source + part ** 1.6 * 420,
    half: 2 + part ** 1.7 * 200,
  }
}

function river() {
  // 101 points, so that both ends, 0 and 1, are included.
  const steps = Array.from({ length: 101 }, (_, i) => course(i / 100))
  const left = steps.map(({ x, y, half }) => `${round(x - half)} ${round(y)}`)
  // Reversed, so that the outline goes down the left bank and back up the right one; otherwise it
  // would cross itself.
  const right = steps.map(({ x, y, half }) => `${round(x + half)} ${round(y)}`).reverse()
  return `M${left.join('L')}L${right.join('L')}Z`
}

function sparkle() {
  const random = randomNumbers(83)
  return repeat(170, () => {
    // The power moves the strokes towards the near, wide end: 0.5 becomes about 0.62.
    const part = random() ** 0.7
    const { x, y, half } = course(part)
    const [colour, opacity] = random() > 0.35 ? ['#FFF9DC', 0.75] : ['#C98B3A', 0.35]
    const length = (4 + part * 60) * (0.4 + random())
    // The middle of a stroke lies between the banks, but its ends may reach over them; the clip
    // path around the group cuts them off.
    return stroke(x + (random() - 0.5) * 2 * half, y, length, 1 + part * 3.5, colour, opacity)
  })
}

function coins() {
  // Places along the course, from far to near, so that nearer coins are painted later. The steps
  // shrink from 0.09 to 0.055 because the river descends faster further down.
  return [0.32, 0.41, 0.485, 0.55, 0.61, 0.665]
    .map((part, i) => {
      const { x, y, half } = course(part)
      // The coins alternate between left and right of the middle, by a share of the half width, so
      // they stay in the water however wide it is. The first is about 11 to the left with radius
      // 15.6, the last about 41 to the right with radius 26.
      return coinAfloat({ x: x + (i % 2 ? 0.4 : -0.35) * half, y, r: 6 + part * 30 })
    })
    .join('')
}

/** Trees on the slopes, smaller the further away they stand. */
function trees() {
  const random = randomNumbers(87)
  // All places are drawn before the first tree, so the number of places also decides the shape of
  // every tree. Heights run from 945 to 1165 and crowd towards the far end.
  const places = Array.from({ length: 150 }, () => ({
    x: random() * width,
    y: 945 + random() ** 1.4 * 220,
  }))
  return places
    .filter(({ x, y }) => {
      // Turns the height in `course` around to find the river beside the tree, so 420 and 1.6 must
      // stay the same in both. A tree at 1060 gives 0.5 ** 0.625, about 0.65. Heights above the
      // source would give NaN, but the places start at 945.
      const { x: middle, half } = course(Math.min(1, ((y - source) / 420) ** (1 / 1.6)))
      // The clearance grows towards the beholder, as the trees do: at 1060 a tree must stand more
      // than about 190 from the middle of the river. Trees that fail are dropped, not moved, so
      // fewer than 150 may remain.
      return Math.abs(x - middle) > half + 40 + (y - source) * 0.25
    })
    .sort((one, other) => one.y - other.y)
    .map(({ x, y }) => {
      // Runs from about 0.02 to 1.02. `mix` does not limit its share, so a wider range of heights
      // could push a colour channel below 0.
      const near = (y - 940) / 220
      const tall = (22 + near * 90) * (0.7 + random() * 0.5)
      const colours = [mix('#3F8577', '#0F454B', near), mix('#62A088', '#1E5E5B', near)]
      return pine(random, x, y, tall, colours)
    })
    .join('')
}

/** The dark wood on the hill in front. */
function wood() {
  const random = randomNumbers(89)
  return repeat(26, (i) => {
    // Fifteen trees stand at the left, up to 400, and eleven at the right, from 1225; the gap
    // leaves the river, the boat and the house in view.
    const x = i < 15 ? random() * 420 - 20 : 1225 + random() * 330
    return pine(random, x, 1130 + random() * 40, 120 + random() * 110, ['#062A35', '#0F4249'])
  })
}

function bushes(x, y) {
  // The place is also the seed, so the two clumps differ, and moving one sideways changes its
  // shape.
  const random = randomNumbers(x)
  return repeat(14, (i) => {
    // Later bushes stay lower, at most about 12 above the foot instead of 22, and are painted in
    // front of the earlier, taller ones.
    const place = `cx="${round(x + (random() - 0.5) * 46)}" cy="${round(y - random() * 22 * (1 - i / 28))}"`
    return `<circle ${place} r="${round(6 + random() * 6)}" fill="${mix('#0F4249', '#3F8577', (i / 14) * random())}"/>`
  })
}

function house(x, y) {
  // `left` and `top` are the corner of a pane 16 wide and 26 high with a round arch. The glow is
  // painted first, so that the pane stays bright upon it; its gradient is defined by the scene.
  const window = (left, top) =>
    `<circle cx="${left + 8}" cy="${top + 12}" r="30" fill="url(#lamplight)"/><path d="M${left} ${top + 26}v-18a8 8 0 0 1 16 0v18z" fill="#FFD27A"/>`
  // The origin is at the left wall, and the ground lies 4 below it. The chimney comes first, so
  // that the roof covers its foot.
  return `<g transform="translate(${x} ${y})">
    <path d="M150-92v-34h18v44z" fill="#D9C7A6"/>
    <path d="M80 4V-56H196V4z" fill="#C9CDB6"/>
    <path d="M0 4V-56L40-100L80-56V4z" fill="#FFF0D2"/>
    <path d="M40-104H158L206-50H84z" fill="#B9694A"/>
    <path d="M-8-50L40-103L88-50" fill="none" stroke="#E0936A" stroke-width="9" stroke-linejoin="round" stroke-linecap="round"/>
    ${window(100, -42)}${window(132, -42)}${window(164, -42)}
    <path d="M28 4v-36a12 12 0 0 1 24 0v36z" fill="#2C6B6C"/>
    <circle cx="40" cy="-68" r="7" fill="#FFD27A"/>
  </g>`
}
