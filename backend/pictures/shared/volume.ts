import { darken, mix } from './color'
import { type Stage } from './stage'
import { path, type Point, polygon } from './svg'
import { glassPaint, lampPaint, wall } from './windows'

/** Where the lines of all buildings meet that lead away from the viewer. */
const vanishing: Point = [420, -30]

interface Side {
  /** A point on the side wall: 0 to 1 away from the viewer, 0 to 1 from top to foot. */
  at(away: number, down: number): Point
  width: number
}

/** The right side wall of a building whose front ends at x. */
function sideWall(x: number, top: number, foot: number, depth: number): Side {
  return {
    width: (vanishing[0] - x) * depth,
    at(away, down) {
      const share = away * depth
      const y = top + (foot - top) * down
      return [x + (vanishing[0] - x) * share, y + (vanishing[1] - y) * share]
    },
  }
}

export function panel(side: Side, from: Point, to: Point): string {
  return polygon([
    side.at(from[0], from[1]),
    side.at(to[0], from[1]),
    side.at(to[0], to[1]),
    side.at(from[0], to[1]),
  ])
}

/** A block with a bright front and a shaded right side. */
export function block(
  stage: Stage,
  x: number,
  top: number,
  width: number,
  foot: number,
  color: string,
  depth: number,
): { drawing: string; side: Side } {
  const side = sideWall(x + width, top, foot, depth)
  const shaded = mix(darken(stage.tone(color), 0.12), stage.light.shadow, 0.22)
  return {
    side,
    drawing:
      path(panel(side, [0, 0], [1, 1]), shaded) + wall(stage, x, top, width, foot - top, color),
  }
}

export function sideWindows(
  stage: Stage,
  side: Side,
  columns: number,
  rows: number,
  size: readonly [number, number],
  from = 0,
  to = 1,
): string {
  let [glass, lit] = ['', '']
  for (let row = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++) {
      const left = (column + (1 - size[0]) / 2) / columns
      const top = from + ((row + (1 - size[1]) / 2) / rows) * (to - from)
      const pane = panel(
        side,
        [left, top],
        [left + size[0] / columns, top + (size[1] / rows) * (to - from)],
      )
      if (stage.random.chance(stage.light.lamps)) lit += pane
      else glass += pane
    }
  }
  return path(glass, glassPaint(stage), { opacity: 0.8 }) + path(lit, lampPaint(stage))
}
