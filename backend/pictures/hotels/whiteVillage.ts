/*
 * Paints a village on a slope as one SVG string. Rows of houses are gathered from the back to the
 * front, so nearer ones cover those behind, and are then laid between the slope and the
 * foreground. A helper draws a single house from random choices, with one accent colour shared by
 * the village.
 */
import { darken, lighten } from '../shared/color'
import { hills, water } from '../shared/land'
import { pool } from '../shared/leisure'
import { bushes } from '../shared/plants'
import { sky } from '../shared/sky'
import { type Stage } from '../shared/stage'
import { arch, box, circle, path, polygon, short } from '../shared/svg'
import { block } from '../shared/volume'
import { glassPaint, lampGlow, lampPaint } from '../shared/windows'

/** White cubes that climb a slope above the sea, with round roofs between them. */
export function whiteVillage(stage: Stage): string {
  const { random, frame } = stage
  const horizon = -90
  const accent = random.pick(['#3f8fb8', '#2f9d9a', '#4f7fb5', '#d98a74'])
  let houses = ''
  const rows = 6
  for (let row = 0; row < rows; row++) {
    // Runs from 0 for the back row to 1 for the front one; with a single row it would divide by
    // zero.
    const share = row / (rows - 1)
    const from = -600 + random.between(0, 40)
    const to = -80 + 275 * share
    const foot = -100 + 114 * share
    // Stopping 50 before the end keeps the last house, which is cut to fit, from becoming a
    // sliver.
    for (let x = from; x < to - 50;) {
      const width = Math.min(random.between(52, 92), to - x)
      // The slope falls to the right and flattens towards the front. In the back row a house at
      // -330 or further left is raised by 120, one at -120 by 60; in the front row the share makes
      // it 0.
      const climb = Math.min(1, 1 - (x + 330) / 420) * 120 * (1 - share)
      houses += stage.near(
        x,
        110,
        cube(stage, x, foot - climb, width, random.between(48, 72), accent),
      )
      x += width + random.between(-4, 8)
    }
  }
  return (
    sky(stage, horizon) +
    hills(stage, { foot: horizon + 2, height: 60, color: '#6f9fae', distance: 0.65 }) +
    water(stage, horizon, undefined, '#2f93ad') +
    path(
      `M${short(frame.left)}-290Q-330-280-180-190T240 20H${short(frame.left)}z`,
      stage.down(stage.tone('#d8bf9f'), stage.tone('#b99c80')),
    ) +
    houses +
    path(
      polygon([
        [frame.left, 12],
        [215, 12],
        [300, frame.bottom + 1],
        [frame.left, frame.bottom + 1],
      ]),
      stage.down(stage.tone('#fffaf0'), stage.tone('#efe3d2')),
    ) +
    pool(stage, -20, 34, 300, 50, 0.08) +
    bushes(stage, -330, -220, 30, 34, '#d9748f') +
    bushes(stage, 176, 214, 18, 20, '#d9748f')
  )
}

function cube(
  stage: Stage,
  x: number,
  foot: number,
  width: number,
  height: number,
  accent: string,
): string {
  const { random } = stage
  const top = foot - height
  const color = random.pick(['#ffffff', '#fffaf1', '#fdf1e2', '#ffffff'])
  const { drawing } = block(stage, x, top, width, foot + 30, color, 0.05)
  const domed = random.chance(0.2)
  const radius = width * 0.36
  const dome = stage.tone(accent)
  // Either a door on the ground with a window beside it, or two windows at the same height.
  const openings = random.chance(0.55)
    ? arch(x + width * 0.16, foot - 30, 15, 30) + box(x + width * 0.58, foot - 30, 12, 15)
    : box(x + width * 0.18, foot - height * 0.62, 11, 15) +
      box(x + width * 0.58, foot - height * 0.62, 11, 15)
  const shutters = random.chance(0.5) ? stage.tone(accent) : glassPaint(stage)
  const paint = random.chance(stage.light.lamps) ? lampPaint(stage) : shutters
  // The dome comes before the body, which together with the white rim covers its lower edge at top
  // + 1.
  return (
    (domed
      ? path(
          arch(x + width / 2 - radius, top - radius, radius * 2, radius + 1),
          stage.across(lighten(dome, 0.2), darken(dome, 0.15)),
        ) + path(circle(x + width / 2, top - radius - 3, 2.4), stage.tone('#ffffff'))
      : '') +
    drawing +
    path(box(x - 1, top - 2, width + 2, 4), stage.tone('#ffffff')) +
    path(openings, paint) +
    (random.chance(0.15) ? lampGlow(stage, x + width / 2, foot - 16, 50) : '')
  )
}
