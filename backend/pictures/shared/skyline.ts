/*
 * Builds a row of distant houses from left to right over the widest reach, so that the frame
 * decides what is shown but not where a house stands. It works on a stage set apart, since the
 * windows of a dark scene take extra random numbers that must not shift later drawings.
 */
import { mix } from './color'
import { type Stage, widestReach } from './stage'
import { box, path, short, stroke } from './svg'

/** Plain houses far away: one row of a city's silhouette. */
export function skyline(place: Stage, distance: number, height: number, foot = 0): string {
  const stage = place.apart()
  const { random } = stage
  const color = stage.tone('#6f9fa8', distance)
  let [houses, sides, lit] = ['', '', '']
  for (let x = -widestReach; x < widestReach;) {
    const width = random.between(36, 84)
    const tall = height * random.between(0.45, 1.15)
    const top = foot - tall
    houses += stage.near(x + width / 2, width / 2, box(x, top, width, tall))
    sides += stage.near(x + width / 2, width / 2, box(x + width * 0.72, top, width * 0.28, tall))
    for (let y = top + 9; stage.dark && y < foot - 10; y += 13) {
      // Columns stop at 0.66 of the width, short of the shaded side that begins at 0.72: a width
      // of 60 has windows at 6, 17, 28 and 39.
      for (let column = 6; column < width * 0.66; column += 11) {
        if (random.chance(0.1)) lit += stage.near(x, width, `M${short(x + column)} ${short(y)}v5`)
      }
    }
    x += width + random.between(-6, 14)
  }
  return (
    path(houses, stage.down(color, mix(color, stage.light.haze, 0.35))) +
    path(sides, stage.light.shadow, { opacity: 0.08 }) +
    stroke(lit, '#ffdf9f', 4, { opacity: 0.8 })
  )
}
