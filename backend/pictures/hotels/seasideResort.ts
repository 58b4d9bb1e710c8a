/*
 * Paints a terraced building by the sea as one SVG string, from the sky at the back to the leaves
 * in front. The main function picks the shared measures, and a helper builds the building floor by
 * floor. Calls inside the joined expression draw random numbers from left to right, so moving one
 * changes both the layers and the numbers that later parts get.
 */
import { darken, lighten } from '../shared/color'
import { groundLines } from '../shared/forecourt'
import { ground, hills, water } from '../shared/land'
import { cheerful, lounger, parasol, pool } from '../shared/leisure'
import { bushes, greens, nearLeaves } from '../shared/plants'
import { castShadow } from '../shared/shadows'
import { sky } from '../shared/sky'
import { type Stage } from '../shared/stage'
import { box, path, short, stroke } from '../shared/svg'
import { palm } from '../shared/trees'
import { glassPaint, lampPaint } from '../shared/windows'

/** Terraces above the sea, each floor a little shorter than the one below, and a pool before them. */
export function seasideResort(stage: Stage): string {
  const { random } = stage
  const horizon = -80
  const cloth = random.pick(cheerful)
  const poolWidth = random.between(330, 430)
  const poolX = random.between(-40, 60)
  return (
    sky(stage, horizon) +
    hills(stage, {
      foot: horizon + 2,
      height: random.between(40, 90),
      color: '#5d9a92',
      distance: 0.6,
    }) +
    water(stage, horizon, 20) +
    bushes(stage, -900, 900, 8, 34, greens.dark, 0.12) +
    palm(stage, -290, 8, 240) +
    terraces(stage) +
    palm(stage, random.between(235, 270), 8, random.between(190, 250)) +
    palm(stage, random.between(300, 340), 10, random.between(150, 190)) +
    ground(stage, 4, '#eddcc0') +
    groundLines(stage, 4, '#ffffff', 0.2) +
    bushes(stage, -262, 232, 10, 11, greens.leaf) +
    pool(stage, poolX, 50, poolWidth, 66) +
    [-1, 0, 1]
      .map((place) => {
        // The three places spread evenly around the middle of the pool: with poolX 10 and a width
        // of 400 they are -110, 10 and 130.
        const x = poolX + place * poolWidth * 0.3
        return (
          castShadow(stage, x, 37, 60, 4) +
          lounger(stage, x - 50, 38, 42, '#fbf5ea') +
          parasol(stage, x, 38, 62, cloth)
        )
      })
      .join('') +
    nearLeaves(stage, random.chance(0.5) ? 1 : -1)
  )
}

function terraces(stage: Stage): string {
  const { random } = stage
  const floors = random.whole(4, 7)
  const floorHeight = 44
  const color = random.pick(['#fdf8ef', '#f7e9d6', '#f9e3d8', '#eef3ee'])
  // The 0 stands twice, so in about two of three pictures the left side rises straight.
  const stepLeft = random.pick([0, 0, 18])
  const stepRight = random.between(14, 30)
  const bay = random.between(34, 44)
  // One path per material is gathered over the floors, so that each can be painted in one go and
  // in a fixed order below.
  let [walls, recesses, glass, lit, posts, parapets, slabs, shades] = [
    '',
    '',
    '',
    '',
    '',
    '',
    '',
    '',
  ]
  for (let floor = 0; floor < floors; floor++) {
    const left = -250 + floor * stepLeft
    // Even the extreme case stays positive: on the seventh floor, with steps of 18 and 30, 465 -
    // 288 leaves 177.
    const width = 465 - floor * (stepLeft + stepRight)
    // The lowest floor ends at 6, just under the ground that starts at 4 and is painted over it.
    const top = 6 - (floor + 1) * floorHeight
    // Rounding to whole bays and dividing again makes them fill the floor exactly: 465 / 40 gives
    // 12 bays of 38.75.
    const bays = Math.round(width / bay)
    const step = width / bays
    walls += box(left, top, width, floorHeight)
    recesses += box(left, top + 6, width, floorHeight - 6)
    for (let index = 0; index < bays; index++) {
      const x = left + index * step
      const door = box(x + step * 0.16, top + 11, step * 0.68, floorHeight - 11)
      // The draw happens for each door, lit or not, so the numbers that follow don't depend on the
      // outcome.
      if (random.chance(stage.light.lamps)) lit += door
      else glass += door
      posts += `M${short(x)} ${top}v${floorHeight}`
    }
    parapets += `M${left - 5} ${top + floorHeight - 7}h${short(width + 14)}`
    slabs += `M${left - 7} ${top + 3}h${short(width + 18)}`
    shades += `M${left - 7} ${top + 8}h${short(width + 18)}`
  }
  const plaster = stage.tone(color)
  // Posts cover the edges of the doors, the parapets cover the posts, and the slabs come last to
  // lie over their own shade.
  return (
    path(walls, stage.across(lighten(plaster, 0.1), darken(plaster, 0.07))) +
    path(recesses, stage.light.shadow, { opacity: 0.14 }) +
    path(glass, glassPaint(stage)) +
    path(lit, lampPaint(stage)) +
    stroke(posts, plaster, 3) +
    stroke(parapets, lighten(stage.tone('#a9d8d8'), 0.2), 13, { opacity: 0.55 }) +
    stroke(shades, darken(plaster, 0.3), 4, { opacity: 0.5 }) +
    stroke(slabs, lighten(plaster, 0.3), 6)
  )
}
