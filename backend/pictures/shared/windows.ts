import { darken, lighten, mix } from './color'
import { type Stage } from './stage'
import { arch, box, circle, path, short, stroke } from './svg'

interface WindowGrid {
  /** The part of the wall over which the windows are spread. */
  x: number
  y: number
  width: number
  height: number
  columns: number
  rows: number
  /** Shares of its column and row that each window takes. */
  size?: readonly [width: number, height: number]
  shape?: 'plain' | 'arched'
  frame?: string
  shutters?: string
  bars?: boolean
  railing?: string
}

/**
 * Windows of one kind stand in rows, so a row is drawn as one dashed line, as thick as a window is
 * high: a facade of a hundred windows stays a few short lines of text.
 */
export function windows(stage: Stage, grid: WindowGrid): string {
  const { columns, rows, size = [0.46, 0.6] } = grid
  const columnWidth = grid.width / columns
  const rowHeight = grid.height / rows
  const width = columnWidth * size[0]
  const height = rowHeight * size[1]
  const left = grid.x + (columnWidth - width) / 2
  const top = grid.y + (rowHeight - height) / 2
  const border = Math.min(2.4, width * 0.12)
  const gap = columnWidth - width
  const frame = grid.frame && stage.tone(grid.frame)

  /** A dashed line along every row; the dashes repeat from window to window. */
  const dashes = (
    color: string,
    start: number,
    down: number,
    thickness: number,
    dash: number[],
  ) => {
    const length = columnWidth * (columns - 1) + width + 2 * (left - start)
    const lines = Array.from(
      { length: rows },
      (_, row) => `M${short(start)} ${short(top + row * rowHeight + down)}h${short(length)}`,
    )
    return stroke(lines.join(''), color, thickness, {
      'stroke-dasharray': dash.map((part) => Math.round(part * 100) / 100).join(' '),
    })
  }

  let drawing = ''
  const lit: [string, string] = ['', '']
  if (grid.shape === 'arched') {
    let panes = ''
    for (let row = 0; row < rows; row++) {
      for (let column = 0; column < columns; column++) {
        const pane = arch(left + column * columnWidth, top + row * rowHeight, width, height)
        if (stage.random.chance(stage.light.lamps)) lit[0] += pane
        else panes += pane
      }
    }
    const outline = { stroke: frame, 'stroke-width': frame && border * 1.4 }
    drawing = path(panes, glassPaint(stage), outline) + path(lit[0], lampColors[0], outline)
  } else {
    for (let row = 0; row < rows; row++) {
      for (let column = 0; column < columns; column++) {
        if (!stage.random.chance(stage.light.lamps)) continue
        lit[(row + column) % 2 ? 1 : 0] +=
          `M${short(left + column * columnWidth + width / 2)} ${short(top + row * rowHeight)}v${short(height)}`
      }
    }
    drawing =
      (frame
        ? dashes(frame, left - border, height / 2, height + 2 * border, [
            width + 2 * border,
            gap - 2 * border,
          ])
        : '') +
      dashes(glassPaint(stage), left, height / 2, height, [width, gap]) +
      stroke(lit[0], lampColors[0], width) +
      stroke(lit[1], lampColors[1], width)
  }
  if (grid.bars && frame) {
    const bar = Math.max(0.8, border * 0.5)
    drawing +=
      dashes(frame, left + (width - bar) / 2, height / 2, height, [bar, columnWidth - bar]) +
      dashes(frame, left, height * 0.4, bar, [width, gap])
  }
  if (grid.shutters) {
    const leaf = Math.min(width * 0.46, gap / 2 - border)
    drawing += dashes(stage.tone(grid.shutters), left - border - leaf, height / 2, height, [
      leaf,
      width + 2 * border,
      leaf,
      gap - 2 * border - 2 * leaf,
    ])
  }
  if (grid.railing) {
    const iron = stage.tone(grid.railing)
    const reach = Math.min(columnWidth * 0.92, width * 1.45)
    const start = left - (reach - width) / 2
    const posts = Math.max(2, Math.round(reach / 3.6))
    const space = reach / posts - 1
    const dash = Array.from({ length: posts }, () => [1, space]).flat()
    dash[dash.length - 1] = space + columnWidth - reach
    drawing +=
      dashes(iron, start, height * 0.83, height * 0.34, dash) +
      dashes(iron, start, height + 1, Math.max(2, rowHeight * 0.05), [reach, columnWidth - reach])
  }
  return drawing
}

const lampColors = ['#ffdf9b', '#fbcd86'] as const

/** Panes mirror the sky: the higher they are, the brighter. */
export function glassPaint(stage: Stage): string {
  const { light } = stage
  const deep = mix(stage.tone('#3f7f8c'), light.shadow, stage.dark ? 0.5 : 0.15)
  return stage.overHeight(-300, 0, mix(deep, light.sky[1], 0.5), deep)
}

export function lampPaint(stage: Stage): string {
  return stage.dark ? stage.down('#ffe3a1', '#f8bd72') : stage.down('#ffeec4', '#f6cf93')
}

/** The light that a lamp throws around itself; nothing by day. */
export function lampGlow(stage: Stage, x: number, y: number, radius: number): string {
  if (!stage.dark) return ''
  return path(circle(x, y, radius), stage.outwards('#ffd58a88', '#ffc97022', '#ffc97000'))
}

/** A wall in even light: a little brighter where the sun comes from. */
export function wall(
  stage: Stage,
  x: number,
  y: number,
  width: number,
  height: number,
  color: string,
): string {
  const lit = stage.tone(color)
  return path(box(x, y, width, height), stage.across(lighten(lit, 0.1), darken(lit, 0.07)))
}
