/*
 * Builds strips of houses as SVG text, and a shore with its reflection. houseRow and roofs walk x
 * from -widestReach to widestReach, draw one house at a time with random measures and hand it to
 * stage.near with its centre and half width. mirrored takes a finished drawing instead, whose foot
 * is expected at y = 0.
 */
import { houseColors, townHouse } from './houses'
import { water } from './land'
import { hipRoof, roofColors } from './roofs'
import { type Stage, widestReach } from './stage'
import { box, group, path } from './svg'
import { wall, windows } from './windows'

/** Houses on a shore, with their mirror image in the water before them. */
export function mirrored(stage: Stage, shore: string, waterline: number): string {
  // The shore is drawn once and used again by its id, so that id must be unique in the whole
  // picture. The matrix turns y into waterline + 3 - y / 2: with a waterline of 20, a foot at 0
  // lands at 23 and a roof at -100 lands at 73, upside down and half as high.
  const { frame } = stage
  return (
    group(shore, { id: 'shore' }) +
    path(box(frame.left, 4, frame.right - frame.left, waterline - 4), stage.tone('#dccbb2')) +
    water(stage, waterline) +
    `<use xlink:href="#shore" transform="matrix(1 0 0 -.5 0 ${waterline + 3})" opacity=".2"/>`
  )
}

/** Town houses side by side. */
export function houseRow(stage: Stage, low: number, high: number, foot: number): string {
  const { random } = stage
  let houses = ''
  // The body moves x on, because the step depends on the width just drawn. The last house may run
  // past widestReach.
  for (let x = -widestReach; x < widestReach;) {
    const width = random.between(54, 84)
    const house = townHouse(
      stage,
      x,
      width,
      random.between(low, high),
      random.pick(houseColors),
      random.pick(['#2f8f88', '#b5604f', '#4f7f95']),
    )
    houses += stage.near(x + width / 2, width / 2, house)
    x += width + 1
  }
  // townHouse is given no foot, so the finished row is moved down as a whole.
  return group(houses, { transform: `translate(0 ${foot})` })
}

/** Small houses seen from above their eaves. */
export function roofs(
  stage: Stage,
  foot: number,
  size: number,
  colors: readonly [string, ...string[]] = houseColors,
  flat = false,
): string {
  const { random } = stage
  let houses = ''
  for (let x = -widestReach; x < widestReach;) {
    // A size of 40 gives houses 32 to 54 wide and 24 to 40 high. The wall goes on for 0.3 of the
    // size below the foot.
    const width = size * random.between(0.8, 1.35)
    const height = size * random.between(0.6, 1)
    const house =
      wall(stage, x, foot - height, width, height + size * 0.3, random.pick(colors)) +
      windows(stage, {
        x: x + 3,
        y: foot - height + 4,
        width: width - 6,
        height: height * 0.86,
        columns: Math.max(2, Math.round(width / 20)),
        rows: 2,
        size: [0.4, 0.5],
      }) +
      (flat
        ? ''
        : hipRoof(stage, x, foot - height, width, size * 0.32, roofColors.tile, size * 0.2))
    // The step is 88 to 99 percent of the width, so neighbours overlap and no gap opens: a house
    // 50 wide is covered by 0.5 to 6 at its right edge.
    houses += stage.near(x + width / 2, width / 2 + 8, house)
    x += width * random.between(0.88, 0.99)
  }
  return houses
}
