/*
 * Paints one wide evening scene from back to front: sky, two mountain ranges, castle, forest,
 * lake, village, viaduct and train, then the near bank with its bus and firs. nightExpress makes a
 * stage with night light and joins what the helpers return, so the order of its calls decides what
 * covers what. The helpers work in the banner's coordinates, apart from train and bus, which are
 * drawn around their own origin and then moved. The heights of rails and shore are shared and tie
 * the parts together.
 */
import { type Random } from '../random'
import { sailboat } from '../shared/boats'
import { castle, steeple } from '../shared/landmarks'
import { lights } from '../shared/light'
import { bushes } from '../shared/plants'
import { type Stage } from '../shared/stage'
import {
  arch,
  box,
  circle,
  ellipse,
  group,
  path,
  type Point,
  polygon,
  roundBox,
  short,
  stroke,
} from '../shared/svg'

/**
 * Measured in the points of the app's banner. A phone shows the middle 390. White texts lie on the
 * dark slopes between 100 and 235 down, and cards cover what is below 282.
 */
export const bannerFrame = { left: -800, right: 800, top: 0, bottom: 330 }

/**
 * The train, the top of the viaduct and the village's knoll all rest on this height. The viaduct
 * is 44 high from here, so it hides the shoreline 4 below except where its arches are open.
 */
const rails = 262
const shore = 266
/**
 * This must stay a colour of six hex digits, because two more are appended for its opacity: 'b3'
 * is about 70 percent, '00' is clear.
 */
const lamp = '#ffdf9b'
const nearest = '#082433'

/** A train on its viaduct and a bus by the lake, while the sun sets behind the mountains. */
export function nightExpress(place: Stage): string {
  // tint and haze follow the spread, so they replace the values of the night light and leave its
  // others as they are.
  const stage = place.part({ light: { ...lights.night, tint: '#8f9cc4', haze: '#1d4468' } })
  // The order matters: the forest hides the castle's foot, the lake covers the forest's lower
  // edge, and the viaduct follows the lake so that water shows through its arches.
  return (
    sunset(stage) +
    range(
      stage,
      [
        [-760, 96],
        [-560, 84],
        [-330, 104],
        [-130, 112],
        [30, 62],
        [232, 50],
        [400, 78],
        [570, 56],
        [760, 84],
      ],
      '#6a569c',
      '#2f3f7c',
      '#ffb9a0',
    ) +
    range(
      stage,
      [
        [-690, 128],
        [-440, 112],
        [-215, 138],
        [-30, 150],
        [160, 142],
        [330, 120],
        [500, 140],
        [690, 116],
      ],
      '#2b3a72',
      '#1c4670',
      '#6f62a6',
    ) +
    castle(stage, 400, 258, 104, 0.1) +
    forest(stage, 238, 10, 16, stage.overHeight(212, shore, '#0d2b4c', '#1f5c78')) +
    lake(stage) +
    village(stage, -400) +
    viaduct(stage) +
    train(stage) +
    sailboat(stage, -300, 316, 34) +
    lakeRoad(stage) +
    group(bus(stage), { transform: 'translate(108 279)' }) +
    path(firs(stage.random, -800, -500, 336, 130) + firs(stage.random, 520, 800, 330, 120), nearest)
  )
}

function sunset(stage: Stage): string {
  const { random } = stage
  let [stars, clouds] = ['', '']
  for (let count = 0; count < 90; count++) {
    stars += `M${short(random.between(-800, -60))} ${short(random.between(0, 90))}h.1`
  }
  for (const [x, y, reach] of [
    [170, 34, 80],
    [215, 41, 60],
    [40, 48, 54],
    [360, 30, 110],
    [420, 38, 70],
    [-230, 76, 90],
    [-290, 83, 70],
    [620, 26, 90],
  ] as const) {
    clouds += path(ellipse(x, y, reach, 4.5), stage.outwards('#ffcfaecc', '#ffb0a066', '#ffb0a000'))
  }
  // The wide glow lies under the narrow one, both under the clouds, and the disc of the sun is
  // painted last.
  return (
    path(box(-800, 0, 1600, 200), stage.down('#14265a', '#5a4590', '#b8648c')) +
    stroke(stars, '#ffffff', 1.3, { opacity: 0.6, 'stroke-linecap': 'round' }) +
    path(ellipse(260, 105, 480, 150), stage.outwards('#ff9a6b', '#f0787888', '#c85a8c00')) +
    path(ellipse(128, 88, 150, 96), stage.outwards('#ffe9a8', '#ffb87488', '#ff9a6b00')) +
    clouds +
    path(circle(128, 82, 21), '#fff6d8')
  )
}

/** Mountains whose slopes towards the sun still catch its light. */
function range(stage: Stage, peaks: Point[], high: string, low: string, glow: string): string {
  const { random } = stage
  // y grows downwards, so the smallest value is the highest peak. One paint, running from there to
  // 90 below, serves all peaks, and their overlapping shapes blend into one range.
  const top = Math.min(...peaks.map(([, y]) => y))
  const rock = stage.overHeight(top, top + 90, high, low)
  return peaks
    .map(([x, y]) => {
      // The sun stands at x = 128, so a peak at 30 is lit on its right side and one at 232 on its
      // left.
      const sunward = x < 128 ? 1 : -1
      // Each slope falls 130 from the peak. A depth of 4 splits it into 16 pieces, which makes 17
      // points.
      const slope = (run: number) => jagged(random, [x, y], [x + run, y + 130], 4)
      const [lit, shaded, crest] = [
        slope(sunward * 270),
        slope(-sunward * 250),
        slope(sunward * 24),
      ]
      // The first 9 of the 17 points are the upper half of a slope. The face goes down along the
      // lit edge and back up along the steep crest, so the light ends about halfway down the
      // mountain.
      const face = [...lit.slice(0, 9), ...crest.slice(0, 9).reverse()]
      // The shaded slope is turned round to run up to the peak, where the lit one starts, and
      // together they make one outline. glow gets two digits for its opacity and must therefore
      // have six of its own.
      return (
        path(polygon([...[...shaded].reverse(), ...lit]), rock) +
        path(polygon(face), stage.down(glow + 'e6', glow + '40', glow + '00', glow + '00'))
      )
    })
    .join('')
}

/** A line that is broken in its middle, and so are its halves. */
function jagged(random: Random, from: Point, to: Point, depth: number): Point[] {
  if (!depth) return [from, to]
  // The stray is 13 percent of the length, damped to 0.6 of that at depth 4 and 0.8 at depth 3, so
  // the first breaks do not bend the whole slope away. A slope 270 wide and 130 high is about 300
  // long and breaks by up to 23 sideways and half of that in height.
  const stray = Math.hypot(to[0] - from[0], to[1] - from[1]) * 0.13 * Math.min(1, 2.4 / depth)
  const middle: Point = [
    (from[0] + to[0]) / 2 + random.between(-stray, stray),
    (from[1] + to[1]) / 2 + random.between(-stray, stray) * 0.5,
  ]
  // Both halves contain the middle, so the second one drops it. The two ends never move, which
  // lets neighbouring slopes meet exactly at the peak.
  return [
    ...jagged(random, from, middle, depth - 1),
    ...jagged(random, middle, to, depth - 1).slice(1),
  ]
}

function forest(stage: Stage, level: number, swell: number, tall: number, paint: string): string {
  const tops: Point[] = []
  // Each step adds a dip at the foot and a treetop 3 further on. With a level of 238 and a swell
  // of 10, the feet wave between 228 and 248. The outline closes 1 below the shore, where the lake
  // is painted over it.
  for (let x = -806; x < 812; x += 6) {
    const foot = level + swell * Math.cos(x / 130)
    tops.push([x, foot], [x + 3, foot - tall * stage.random.between(0.4, 1)])
  }
  return path(polygon([...tops, [812, shore + 1], [-806, shore + 1]]), paint)
}

function firs(random: Random, from: number, to: number, foot: number, tallest: number): string {
  let data = ''
  for (let x = from; x < to; x += random.between(12, 26)) {
    // Trees shrink towards the middle of the banner to keep it open: full size from 590 outwards,
    // 0.4 of it at 500. At 440 the size is zero, so the range must stay outside that.
    const tall = tallest * random.between(0.6, 1) * Math.min(1, (Math.abs(x) - 440) / 150)
    // Seven tiers with two points each: out to the tip of a branch, then back at the same height
    // to half that width. A tree 100 tall has its first tip 14.3 below the top and 3.1 to the
    // side. The left side is reversed below so that the outline climbs back to the top.
    const side = (sign: number) =>
      Array.from({ length: 14 }, (_, step): Point => {
        const depth = (Math.floor(step / 2) + 1) / 7
        return [x + sign * tall * depth * (step % 2 ? 0.11 : 0.22), foot - tall * (1 - depth)]
      })
    data += polygon([[x, foot - tall], ...side(1), ...side(-1).reverse()])
  }
  return data
}

function lake(stage: Stage): string {
  const { random } = stage
  let ripples = ''
  // Seventy short level lines share one stroke. Those under the road's bank vanish when lakeRoad
  // is painted later.
  for (let count = 0; count < 70; count++) {
    ripples += `M${short(random.between(-600, 400))} ${short(random.between(shore + 4, 330))}h${short(random.between(8, 36))}`
  }
  return (
    path(box(-800, shore, 1600, 60), stage.down('#e59a8c', '#7a6aa0', '#24477a')) +
    stroke(ripples, '#ffd9bd', 1, { opacity: 0.4, 'stroke-linecap': 'round' })
  )
}

function village(stage: Stage, x: number): string {
  // T mirrors the bend at the top, so the right half falls away as smoothly as the left one rises.
  // The knoll is painted last, and houses and steeple stand behind its edge.
  const knoll = `M${x - 130} ${rails}Q${x - 90} 238 ${x} 240T${x + 130} ${rails}z`
  const houses = [-78, -56, -34, 16, 38, 62].map((offset, index) => {
    // The remainder spreads the eaves unevenly but the same way each time: 222, 227, 223, 228,
    // 224, 229. The offsets leave the space from -15 to 16 free for the steeple.
    const [left, eaves] = [x + offset, 222 + ((index * 5) % 9)]
    return (
      path(box(left, eaves, 19, 22), stage.tone(index % 2 ? '#f3d9b1' : '#eab79b')) +
      path(`M${left - 2} ${eaves}l11.5-9 11.5 9z`, stage.tone('#a5584a')) +
      path(box(left + 4, eaves + 4, 3, 5) + box(left + 12, eaves + 4, 3, 5), lamp)
    )
  })
  return steeple(stage, x, 246, 70, 0, true) + houses.join('') + path(knoll, '#0d2b4c')
}

function viaduct(stage: Stage): string {
  let arches = ''
  // An arch of 35 and a pier of 9 make the step of 44. The dashes below the wall repeat these
  // numbers from the same start at -796, which puts a dark reflection under each pier; change them
  // together.
  for (let x = -796; x < 800; x += 44) arches += arch(x, rails + 7, 35, 37)
  // The arches lie inside the wall's box in the same path, and the even-odd rule turns them into
  // holes.
  const wall = box(-800, rails, 1600, 44) + arches
  return (
    path(wall, stage.down('#4a5585', '#1b3157'), { 'fill-rule': 'evenodd' }) +
    stroke(`M-796 ${rails + 52}H800`, '#1b3157', 16, {
      'stroke-dasharray': '0 35 9 0',
      opacity: 0.35,
    }) +
    path(box(-800, rails, 1600, 2), '#c99aa6')
  )
}

function train(stage: Stage): string {
  const body = 'M-318-2q-6-1-3-6q14-13 40-14H14Q44-21 62-8q4 5-4 6z'
  // Windows repeat every 12.33, so six of them take 74, the distance between the joints at -57,
  // -131 and -205. That keeps the joints in the gaps between windows. The beam comes first, so the
  // nose covers its start, and the shift puts y = 0 on the rails.
  return group(
    path('M58-8L210-20V2z', stage.across(lamp + 'b3', lamp + '00')) +
      stroke('M-290-2H40', nearest, 4, { 'stroke-dasharray': '14 5' }) +
      path(body, stage.down('#ffffff', '#d5d3ea')) +
      path('M-320-7H62.5q2 4-4.5 5H-318q-4-1-2-5z', '#2fb5a5') +
      path(
        roundBox(-280, -18, 296, 8, 3) +
          'M24-19q14 1 25 7H31q-5-1-7-7zM-288-19q-12 1-21 7h15q4-1 6-7z',
        '#1b3157',
      ) +
      stroke('M-277-14H14', lamp, 5, { 'stroke-dasharray': '9 3.33' }) +
      stroke('M-57-22v20M-131-22v20M-205-22v20', '#56608c', 1.6) +
      path(circle(58, -8, 9), stage.outwards('#ffffff', lamp + '00')),
    { transform: `translate(-14 ${rails})` },
  )
}

function lakeRoad(stage: Stage): string {
  // The bank levels out at 279, the height to which nightExpress moves the bus, so the two must
  // change together. The bushes grow lower down and leave the road's edge free.
  return (
    path('M-20 330Q10 286 60 279H800V330z', stage.down('#17465c', nearest)) +
    stroke('M58 279.5H800', '#8a86ad', 1.6) +
    bushes(stage, 30, 800, 306, 18, '#1d5a5a') +
    bushes(stage, -10, 800, 334, 30, '#123f48')
  )
}

function bus(stage: Stage): string {
  // The bus starts at x = 0 and is 61 long. Moved by 108 it ends at 169, inside the -195 to 195
  // that a phone shows. Its wheels reach 1 below the origin, onto the pale line of the road.
  return (
    path('M60-7L130-15V1z', stage.across(lamp + 'b3', lamp + '00')) +
    path('M0-3V-19q0-3 3-3H53q5 0 6 5l2 8v6z', stage.down('#ffb055', '#ef7f4f')) +
    path('M3-19H54q2 0 3 3l1.5 7H52l-3-2H3z', '#1b3157') +
    stroke('M5-15H50', lamp, 5, { 'stroke-dasharray': '7 2.4' }) +
    path(circle(13, -3, 4) + circle(47, -3, 4), nearest) +
    path(circle(13, -3, 1.6) + circle(47, -3, 1.6), '#d5d3ea') +
    path(circle(60, -6, 6), stage.outwards('#ffffff', lamp + '00'))
  )
}
