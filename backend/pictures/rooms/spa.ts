/*
 * Paints an indoor pool as one SVG string, from the wall and floor through window, niches, plants
 * and loungers to the water in front. What stands inside is toned by a stage with indoor light;
 * the window is also given the light outside. The niches and the towel stand are built here from
 * plain paths, while the other furnishings come from shared helpers.
 */
import { darken, lighten } from '../shared/color'
import { type Decor } from '../shared/decor'
import { glow, housePlant } from '../shared/furniture'
import { indoors, outlook, shell } from '../shared/interior'
import { lounger, pool } from '../shared/leisure'
import { type Stage } from '../shared/stage'
import { box, ellipse, path, roundBox, stroke } from '../shared/svg'
import { type View } from '../shared/views'

/** A warm pool under the roof, with the garden behind the glass. */
export function spa(stage: Stage, decor: Decor, outside: View): string {
  const { frame } = stage
  const room = stage.part({ light: indoors(stage.light) })
  const stone = room.tone('#efe5d5')
  const width = frame.right - frame.left
  // The floor runs from 0 to one unit past the bottom of the frame, so that no thin gap is left at
  // the edge.
  return (
    shell(room, decor) +
    path(box(frame.left, 0, width, frame.bottom + 1), room.down(darken(stone, 0.1), stone)) +
    outlook(room, stage.light, outside, -196, -270, 392, 252, 4) +
    [-262, 262].map((x) => niche(room, x, decor)).join('') +
    housePlant(room, -190, 22, 120) +
    housePlant(room, 190, 22, 120) +
    lounger(room, -128, 32, 108, '#fffaf0') +
    lounger(room, 26, 32, 108, '#fffaf0') +
    towels(room, 0, 34, decor) +
    pool(room, 0, 56, 560, 66, 0.07)
  )
}

/** A lit recess in the wall, with a vase. */
function niche(stage: Stage, x: number, decor: Decor): string {
  const wall = stage.tone(decor.wall)
  // The opening has straight sides from -84 up to -180 and a half circle of radius 26 above, which
  // peaks at -206. The vase stands at -84, where the ledge begins, and the glow comes last to lie
  // over them.
  return (
    path(
      `M${x - 26}-84v-96a26 26 0 0 1 52 0v96z`,
      stage.down(lighten(wall, 0.5), darken(wall, 0.12)),
    ) +
    path(`M${x - 8}-84q-10-18 2-34v-10h12v10q12 16 2 34z`, stage.tone(decor.accent)) +
    path(box(x - 32, -84, 64, 6), lighten(wall, 0.55)) +
    glow(stage, x, -130, 80)
  )
}

function towels(stage: Stage, x: number, foot: number, decor: Decor): string {
  const wood = stage.tone(decor.wood)
  // Heights are counted up from foot, and the pieces meet exactly: the board's top is at foot -
  // 24, and two towels of 9 bring the pile to foot - 42. For a foot of 34 that is 10 and -8.
  return (
    path(ellipse(x, foot, 22, 4), stage.light.shadow, { opacity: 0.2 }) +
    stroke(`M${x - 12} ${foot}v-22M${x + 12} ${foot}v-22`, wood, 3) +
    path(box(x - 18, foot - 24, 36, 4), wood) +
    path(roundBox(x - 14, foot - 33, 28, 9, 4), stage.tone('#fffaf0')) +
    path(roundBox(x - 13, foot - 42, 26, 9, 4), stage.tone(decor.accent))
  )
}
