/*
 * Builds the inside of one full-screen picture as SVG text, which the caller wraps with `canvas`.
 * The gradients and filters are defined first, and the shapes refer to them by id; then everything
 * is painted from back to front. The horizon, the sun and the boat are shared constants, so the
 * coin in the sky, its reflection and the floating coins stay lined up. Chance comes only from
 * seeded generators, so each run gives the same picture, but one more or one less call to a
 * generator shifts everything drawn from it afterwards.
 */
import { gullPath } from '../logo.mjs'
import {
  bump,
  clouds,
  coinAfloat,
  darkFoot,
  glow,
  gold,
  gradient,
  height,
  randomNumbers,
  repeat,
  ridge,
  sailingBoat,
  stroke,
  waves,
  width,
  wisps,
} from './brush.mjs'

/**
 * The sea, the light on it and the coins are measured from here. The base heights of the ridges,
 * 935 and 950, and the last stop of the sky are separate numbers and have to be moved along with
 * it.
 */
const horizon = 930
/**
 * In the middle of the width of 1536. The lower edge is at 770 + 132 = 902, so the disc floats 28
 * above the horizon.
 */
const sun = { x: 768, y: 770, radius: 132 }
/**
 * Used twice, to paint the boat and to keep coins away from it, so both move together.
 */
const boat = { x: 905, y: 1096 }

/** Slide 2, cashback: the sun is a coin, and its light comes back over the water as coins. */
export function coinsOnTheTide() {
  // The offsets count over the whole height: the last one, 0.455 of 2048, is about 932, just at
  // the horizon, so the brightest colour meets the water.
  const sky = [
    [0, '#082F3F'],
    [0.16, '#1C5566'],
    [0.27, '#5F7F88'],
    [0.36, '#C3938A'],
    [0.42, '#F4AE83'],
    [0.455, '#FFD29A'],
  ]
  // No heights are given for this gradient, so its offsets count within the sea alone, which is
  // 1118 high: 0.12 lies about 134 below the horizon.
  const sea = [
    [0, '#EDB58C'],
    [0.04, '#C09A8B'],
    [0.12, '#5F8288'],
    [0.28, '#1D5964'],
    [0.55, '#0A3A48'],
    [1, '#052530'],
  ]
  // The order is the depth. The high clouds lie behind the glow and the low ones cross the coin;
  // the sea hides the feet of the ridges; the dark foot comes last, so that it also dims the water
  // and the coins below 1060.
  return `
  <defs>
    ${gradient('sky', sky, { from: 0, to: height })}
    ${gradient('sea', sea)}
    ${glow('sunlight', [
      [0, '#FFE9B8', 0.95],
      [0.2, '#FFD58E', 0.7],
      [0.45, '#FFB77A', 0.25],
      [1, '#FFA870', 0],
    ])}
    ${gold}
    ${gradient(
      'far',
      [
        [0, '#8F858C'],
        [1, '#DDA88D'],
      ],
      { from: 760, to: horizon },
    )}
    ${gradient(
      'near',
      [
        [0, '#2C5D68'],
        [1, '#7B8587'],
      ],
      { from: 720, to: 950 },
    )}
    ${wisps('high', { seed: 13, softness: 13, tear: 90 })}
    ${wisps('low', { seed: 18, softness: 5, tear: 55 })}
  </defs>
  <path fill="url(#sky)" d="M0 0h${width}v${height}H0z"/>
  ${clouds({ seed: 41, count: 26, wind: 'high', colours: ['#C98F8C', '#E3A08A', '#A98A93'], from: 300, to: 760 })}
  <circle cx="${sun.x}" cy="${sun.y}" r="680" fill="url(#sunlight)"/>
  ${risingCoin()}
  ${clouds({ seed: 47, count: 16, wind: 'low', colours: ['#FFD9AE', '#F9BD94', '#EFA78A'], from: 640, to: 900 })}
  <path fill="url(#far)" d="${ridge({ seed: 15, detail: 9, shape: (x) => 935 - 90 * bump(x, 260, 240) - 70 * bump(x, 1290, 260) })}"/>
  <path fill="url(#near)" d="${ridge({ seed: 19, detail: 13, shape: (x) => 950 - 190 * bump(x, -60, 330) - 230 * bump(x, 1640, 350) })}"/>
  <path fill="url(#sea)" d="M0 ${horizon}h${width}v${height - horizon}H0z"/>
  ${water()}
  ${coins()}
  ${sailingBoat(boat.x, boat.y, 1.25)}
  ${darkFoot(1060)}
  `
}

function risingCoin() {
  const { x, y, radius } = sun
  // The gull is drawn on a field of 100, so 132 / 62 makes it about 2.13 times as large. Its wing
  // tips then lie about 123 from the centre: past the inner ring at 118, but within the rim at
  // 132.
  const size = radius / 62
  return `
    <circle cx="${x}" cy="${y}" r="${radius}" fill="url(#gold)"/>
    <circle cx="${x}" cy="${y}" r="${radius - 14}" fill="none" stroke="#E9A040" stroke-width="3" opacity=".55"/>
    <path transform="translate(${x - 50 * size} ${y - 52 * size})scale(${size})" d="${gullPath()}" fill="#EFA63F" opacity=".55"/>`
}

function water() {
  // The waves take their numbers first, so a change in how many they use also rearranges the
  // sunshine.
  const random = randomNumbers(44)
  const sea = waves(random, horizon, '#E8C9B8', '#06333D')
  // Adding three numbers gives -1.5 to 1.5 with most results near 0, which makes the path of light
  // dense in the middle and ragged at its sides.
  const aside = () => random() + random() + random() - 1.5
  const sunshine = repeat(340, () => {
    // The power crowds the strokes towards the horizon: 0.5 becomes about 0.35. The path reaches
    // at most 180 to each side at the horizon and 570 at its near end, while the opacity falls
    // from 0.8 to 0.1.
    const depth = random() ** 1.5
    const x = sun.x + aside() * (120 + depth * 260)
    const length = 8 + depth * 70 * (0.3 + random())
    return stroke(
      x,
      horizon + 2 + depth * 290,
      length,
      1.2 + depth * 4,
      '#FFD89A',
      0.8 - depth * 0.7,
    )
  })
  return `<g stroke-linecap="round">${sea}${sunshine}</g>`
}

/** Coins afloat, larger the nearer they have come. */
function coins() {
  const random = randomNumbers(77)
  const afloat = []
  // Places are tried at random and kept if they are free. The limit on attempts ends the loop even
  // if there is no room for 32 coins; then there are simply fewer.
  for (let attempt = 0; attempt < 1500 && afloat.length < 32; attempt++) {
    const depth = random()
    // At depth 0 a coin has radius 6 and lies at 944, within 55 of the sun's middle. At depth 1 it
    // has radius 36 and lies at 1169, up to 335 from a middle that has moved 40 to the right.
    const coin = {
      x: sun.x + depth * 40 + (random() - 0.5) * (110 + depth * 560),
      y: horizon + 14 + depth ** 1.3 * 225,
      r: 6 + depth * 30,
    }
    // Coins are drawn flat, so a distance down the picture counts 2.4 times. Two coins of radius
    // 20 need more than 54 between their centres side by side, but only 22.5 one above the other.
    const isFree = afloat.every(
      (other) => Math.hypot(other.x - coin.x, (other.y - coin.y) * 2.4) > (other.r + coin.r) * 1.35,
    )
    if (isFree && !isUnderTheBoat(coin)) afloat.push(coin)
  }
  // Farthest first, so that a nearer coin is painted over the one behind it.
  return afloat
    .sort((one, other) => one.y - other.y)
    .map(coinAfloat)
    .join('')
}

/**
 * Tests the centre of the coin, not its rim. The box is wider than the hull to leave room for the
 * largest coin, and its middle lies 20 below the boat's origin to take in the reflection.
 */
const isUnderTheBoat = ({ x, y }) => Math.abs(x - boat.x) < 100 && Math.abs(y - boat.y - 20) < 60
