import { type Stage } from './stage'
import { ellipse, path, polygon } from './svg'

/** What stands in the sun throws a shadow to the right, over the ground towards the viewer. */
export function castShadow(
  stage: Stage,
  x: number,
  y: number,
  length: number,
  thickness: number,
): string {
  if (stage.light.time === 'night') return ''
  return path(
    ellipse(x + length * 0.42, y + thickness * 0.5, length * 0.55, thickness),
    stage.light.shadow,
    {
      opacity: 0.16,
    },
  )
}

/** The shadow of a building that stands between two points of the ground line. */
export function groundShadow(stage: Stage, left: number, right: number, y = 0): string {
  const reach = stage.light.time === 'noon' ? 34 : 80
  return path(
    polygon([
      [left, y],
      [right, y],
      [right + reach, y + 20],
      [left + reach * 0.6, y + 20],
    ]),
    stage.down(stage.light.shadow + '4d', stage.light.shadow + '14'),
  )
}
