/*
 * Checks the drawing of pictures from their paths: that known paths give valid SVG, that results
 * are repeatable, and that odd paths and sizes are handled.
 */
import sharp from 'sharp'
import { findClubProperty } from '../world/hotels/club'
import { hotelsIn } from '../world/hotels/hotels'
import { houseFactsOf } from '../world/hotels/houseFacts'
import { cities } from '../world/places/cities'
import { famousCities } from './cities/famousCities'
import { drawPicture } from './drawPicture'

const houses = [
  ...cities.map((city) => hotelsIn(city)[0]!),
  ...['Villa Serravento', 'Merivelle', 'Valorian Six'].map(findClubProperty),
]
const galleries = houses.flatMap((house) => houseFactsOf(house).pictures)
/**
 * The cities come from the keys of the table, so a new entry is tested without a change here.
 */
const others = [
  'banner/autumn-cities.svg?w=1600&h=600',
  'banner/islands-by-ferry.svg?w=800&h=800',
  'banner/mountain-air.svg',
  'banner/a-new-one.svg',
  'banner/transport.svg',
  'city/oslo.svg',
  ...Object.keys(famousCities).map((name) => `city/${name}.svg`),
  'room/dinner-for-two.svg',
  'transport/plane.svg',
  'transport/train.svg',
]

test('every picture that the world asks for is a sound and light SVG', async () => {
  for (const path of [...galleries, ...others]) {
    // A missing picture becomes a text with the word that the next check forbids, so the failure
    // shows the path.
    const svg = drawPicture(path) ?? `nothing for ${path}`
    expect(svg).not.toMatch(/NaN|undefined|Infinity|nothing/)
    expect(svg.length).toBeLessThan(60_000)
    expect((await sharp(Buffer.from(svg)).metadata()).format).toBe('svg')
  }
}, 30_000)

test('a path gives the same picture every time, another path another one', () => {
  const [first, second] = galleries
  expect(drawPicture(first!)).toBe(drawPicture(first!))
  expect(drawPicture(first!)).not.toBe(drawPicture(second!))
})

// Most of these fail the path pattern. The first "constructor" passes it and is stopped by the
// own-property check; the one under "transport" reaches its gallery, which must offer no scene.
test.each([
  '',
  'villa/',
  'unknown/1-1.svg',
  'constructor/1-1.svg',
  '__proto__/1-1.svg',
  'transport/constructor.svg',
  'villa/../villa/1-1.svg',
  'villa/"><script>-1.svg',
])('there is no picture at "%s"', (path) => {
  expect(drawPicture(path)).toBeUndefined()
})

// Text, negative numbers and zero fall back to 1200 by 800. Infinity is cut to 4000, 1 is raised
// to 16, 400.4 is rounded, and the first of two widths wins.
test.each([
  ['?w="><script>&h=%22%3E%3Cscript%3E', 1200, 800],
  ['?w=-5&h=0', 1200, 800],
  ['?w=1e999&h=1', 4000, 16],
  ['?h=400.4&w=300&w=9', 300, 400],
])('takes nothing but a sensible size from "%s"', async (query, width, height) => {
  const svg = drawPicture(`villa/1-1.svg${query}`)!
  expect(svg).not.toContain('script')
  expect(await sharp(Buffer.from(svg)).metadata()).toMatchObject({ width, height })
})
