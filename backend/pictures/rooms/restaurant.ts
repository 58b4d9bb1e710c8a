/*
 * Builds a dining room from SVG strings: shell and window first, then the shelves of bottles,
 * lamps and tables. The pieces inside share one stage with indoor light, while the window also
 * receives the light of the original stage. The two smaller tables come before the large one, so
 * that the large one lies in front.
 */
import { darken, lighten } from '../shared/color'
import { type Decor } from '../shared/decor'
import { glow, housePlant, pendant } from '../shared/furniture'
import { indoors, outlook, painting, shell } from '../shared/interior'
import { type Stage } from '../shared/stage'
import { box, ellipse, group, path, polygon, roundBox, short, stroke } from '../shared/svg'
import { type View } from '../shared/views'

/** Laid tables before a wide window. */
export function restaurant(stage: Stage, decor: Decor, outside: View): string {
  const room = stage.part({ light: indoors(stage.light) })
  return (
    shell(room, decor) +
    outlook(room, stage.light, outside, -160, -262, 320, 196, 3) +
    bar(room, -284, decor) +
    painting(room, 196, -220, 84, 62, decor) +
    housePlant(room, 292, 18, 140) +
    [-150, 150].map((x) => pendant(room, x, -190, 22, decor.accent)).join('') +
    table(room, -150, 46, 0.82, decor) +
    table(room, 150, 46, 0.82, decor) +
    pendant(room, 0, -160, 28, decor.accent) +
    table(room, 0, 112, 1.15, decor)
  )
}

function table(stage: Stage, x: number, foot: number, scale: number, decor: Decor): string {
  const linen = stage.tone('#fffaf1')
  const glass = stage.tone('#bcdcdc')
  // The table is drawn around x 0 with the floor at y 0 and its top at -62, then scaled and moved.
  // With foot 112 and scale 1.15 the top ends up near 41; with 46 and 0.82 it is near -5. Plates,
  // glasses and candle follow the cloth, or it would cover them.
  return group(
    path(ellipse(6, 0, 116, 10), stage.light.shadow, { opacity: 0.2 }) +
      chair(stage, -1, decor) +
      chair(stage, 1, decor) +
      path('M-52-62L-58-5Q0 9 58-5L52-62z', stage.across(linen, darken(linen, 0.12))) +
      stroke('M-30-54l-4 53M2-52v56M32-54l5 52', darken(linen, 0.16), 1.6, { opacity: 0.6 }) +
      path(ellipse(0, -62, 55, 10), lighten(linen, 0.5)) +
      path(ellipse(-29, -62, 14, 3.4) + ellipse(29, -62, 14, 3.4), stage.tone('#dfe9e6')) +
      path('M-15-88h9l-2 10q-2 3-2 3v9h3v2h-7v-2h3v-9q0 0-2-3z', glass) +
      path('M7-88h9l-2 10q-2 3-2 3v9h3v2h-7v-2h3v-9q0 0-2-3z', glass) +
      path(box(-2.5, -80, 5, 18), stage.tone(decor.accent)) +
      path('M0-91q5 7 0 11q-5-4 0-11z', '#ffc867') +
      glow(stage, 0, -84, 54),
    { transform: `translate(${x} ${foot})scale(${scale})` },
  )
}

/** Seen from its side, with the back away from the table. */
function chair(stage: Stage, side: -1 | 1, decor: Decor): string {
  const wood = stage.tone(decor.wood)
  const cloth = stage.tone(decor.accent)
  const x = side * 84
  // Multiplying by side mirrors one set of offsets. For side 1 the back leans outward from 104 at
  // the seat to 111 at the top; for -1 both figures are negative.
  const back = [x + side * 20, x + side * 27]
  // The back is outlined in its own fill colour with round joins, which softens the corners and
  // adds 2 units on each side.
  return (
    stroke(
      `M${x - side * 18}-38L${x - side * 20} 0M${x + side * 19}-38L${x + side * 23} 0`,
      darken(wood, 0.2),
      4.5,
      { 'stroke-linecap': 'round' },
    ) +
    path(
      polygon([
        [back[0]! - side * 5, -40],
        [back[1]! - side * 5, -98],
        [back[1]! + side * 4, -98],
        [back[0]! + side * 4, -36],
      ]),
      darken(cloth, 0.1),
      { stroke: darken(cloth, 0.1), 'stroke-width': 4, 'stroke-linejoin': 'round' },
    ) +
    path(roundBox(x - 23, -46, 46, 11, 5), cloth)
  )
}

function bar(stage: Stage, x: number, decor: Decor): string {
  const wood = stage.tone(decor.wood)
  const bottles = ['#40b5a8', '#d98a6a', '#e9c46f'].map((color, index) => {
    let shapes = ''
    // Twelve places are shared by three colours in steps of three. With four places to a shelf the
    // colours shift from row to row: index 1 takes places 1, 4, 7 and 10, which are columns 1, 0,
    // 3 and 2.
    for (let place = index; place < 12; place += 3) {
      const left = x + 9 + (place % 4) * 22
      // The feet come out at -172, -128 and -84, the same heights as the shelf boards below, so
      // both lists must change together. A bottle is 31 high and fits the spacing of 44.
      const foot = -172 + Math.floor(place / 4) * 44
      shapes += `M${short(left)} ${foot}v-18q0-4 3-5v-8h4v8q3 1 3 5v18z`
    }
    return path(shapes, stage.tone(color))
  })
  return (
    path(roundBox(x, -214, 96, 214, 4), darken(wood, 0.12)) +
    path(box(x + 5, -208, 86, 124), darken(wood, 0.42)) +
    bottles.join('') +
    path([-172, -128, -84].map((y) => box(x + 4, y, 88, 4)).join(''), lighten(wood, 0.12)) +
    stroke(`M${x + 48}-74v66M${x + 38}-44v10M${x + 58}-44v10`, darken(wood, 0.4), 2) +
    glow(stage, x + 48, -150, 90)
  )
}
