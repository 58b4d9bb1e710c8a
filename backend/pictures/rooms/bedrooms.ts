/*
 * Paints the bedrooms, each as one SVG string that starts with the walls and ends with what stands
 * in front. Every room first derives a stage with indoor light for its furniture and passes the
 * original light on to the view outside. The rooms differ in fixed positions and widths; random
 * picks vary the headboards and a few details.
 */
import { darken, lighten } from '../shared/color'
import { type Decor } from '../shared/decor'
import { armchair, bed, housePlant, nightstand, pendant, rug } from '../shared/furniture'
import { curtains, indoors, outlook, painting, shell } from '../shared/interior'
import { cheerful } from '../shared/leisure'
import { type Stage } from '../shared/stage'
import { box, circle, ellipse, path, short, stroke } from '../shared/svg'
import { type View } from '../shared/views'

/**
 * `as const` keeps this a tuple, which lets `pick` see that it is not empty.
 */
const headboards = ['soft', 'wood', 'round'] as const

export function double(stage: Stage, decor: Decor, outside: View): string {
  const { random } = stage
  const room = stage.part({ light: indoors(stage.light) })
  // The axis of the bed group: paintings and nightstands are placed at equal distances on both
  // sides, so the group moves as a whole.
  const x = -95
  return (
    shell(room, decor) +
    outlook(room, stage.light, outside, 95, -235, 165, 165, 2) +
    curtains(room, 95, 165, -255, lighten(decor.accent, 0.45)) +
    painting(room, x - 56, -226, 50, 66, decor) +
    painting(room, x + 6, -226, 50, 66, decor) +
    rug(room, x + 10, 34, 380, 72, lighten(decor.accent, 0.6)) +
    nightstand(room, x - 128, decor) +
    nightstand(room, x + 128, decor) +
    bed(room, x, 190, decor, random.pick(headboards)) +
    (random.chance(0.5) ? armchair(room, 215, 58, decor.accent) : housePlant(room, 270, 30, 150))
  )
}

export function single(stage: Stage, decor: Decor, outside: View): string {
  const { random } = stage
  const room = stage.part({ light: indoors(stage.light) })
  // The bed stands left of the window and is 122 wide, against 190 in the double room, so one
  // nightstand to its right is enough.
  return (
    shell(room, decor) +
    outlook(room, stage.light, outside, 40, -240, 140, 155, 2) +
    curtains(room, 40, 140, -258, lighten(decor.accent, 0.45)) +
    painting(room, -148, -216, 76, 58, decor) +
    rug(room, -20, 44, 320, 66, lighten(decor.accent, 0.6)) +
    bed(room, -110, 122, decor, random.pick(headboards)) +
    nightstand(room, -14, decor) +
    armchair(room, 110, 52, decor.accent) +
    housePlant(room, 210, 26, 140)
  )
}

export function twin(stage: Stage, decor: Decor, outside: View): string {
  const { random } = stage
  const room = stage.part({ light: indoors(stage.light) })
  // Picked once, before the beds are drawn, so that both get the same headboard.
  const headboard = random.pick(headboards)
  return (
    shell(room, decor) +
    outlook(room, stage.light, outside, -62, -245, 124, 150, 2) +
    curtains(room, -62, 124, -262, lighten(decor.accent, 0.45)) +
    painting(room, -185, -212, 66, 52, decor) +
    painting(room, 119, -212, 66, 52, decor) +
    rug(room, 0, 48, 250, 66, lighten(decor.accent, 0.6)) +
    nightstand(room, 0, decor) +
    bed(room, -150, 122, decor, headboard) +
    bed(room, 150, 122, decor, headboard) +
    housePlant(room, 290, 24, 150)
  )
}

/** The whole wall is a window, and there is a corner to sit in. */
export function suite(stage: Stage, decor: Decor, outside: View): string {
  const { random } = stage
  const room = stage.part({ light: indoors(stage.light) })
  // The little table stands between the two chairs at 118 and 240. It comes after them, so its
  // top, leg and foot are in front, and the cup is laid on last.
  return (
    shell(room, decor) +
    outlook(room, stage.light, outside, -250, -282, 500, 262, 4) +
    curtains(room, -250, 500, -300, '#f6ecdc') +
    rug(room, -60, 40, 380, 74, lighten(decor.accent, 0.6)) +
    nightstand(room, -218, decor) +
    bed(room, -92, 196, decor, random.pick(headboards)) +
    pendant(room, 168, -212, 24, decor.accent) +
    armchair(room, 118, 44, decor.accent, 78) +
    armchair(room, 240, 44, decor.accent, 78) +
    path(ellipse(178, 62, 30, 6), room.tone(decor.wood)) +
    stroke('M178 64v26', darken(room.tone(decor.wood), 0.25), 5) +
    path(ellipse(178, 91, 17, 4), darken(room.tone(decor.wood), 0.25)) +
    path(circle(172, 51, 6) + box(168, 54, 8, 8), room.tone('#fbf5ea'))
  )
}

export function family(stage: Stage, decor: Decor, outside: View): string {
  const { random } = stage
  const room = stage.part({ light: indoors(stage.light) })
  const headboard = random.pick(headboards)
  // The second bed gets a copy of the decor with another accent; the decor itself stays as it is
  // for the rest of the room.
  return (
    shell(room, decor) +
    outlook(room, stage.light, outside, 42, -240, 100, 140, 2) +
    curtains(room, 42, 100, -258, lighten(decor.accent, 0.45)) +
    painting(room, -150, -222, 84, 60, decor) +
    rug(room, -20, 46, 420, 70, lighten(decor.accent, 0.6)) +
    nightstand(room, -232, decor) +
    bed(room, -112, 180, decor, headboard) +
    nightstand(room, 42, decor) +
    bed(room, 142, 116, { ...decor, accent: random.pick(cheerful) }, headboard) +
    bunting(room) +
    housePlant(room, 262, 26, 130)
  )
}

/** Little flags on a string: the children's corner. */
function bunting(stage: Stage): string {
  // Keyed by colour, so a colour that occurred twice would leave only one flag, at the later
  // place.
  const flags: Record<string, string> = {}
  cheerful.forEach((color, index) => {
    const x = 176 + index * 21
    // The flags follow the sag of the string: the first hangs at -196, the third at about -183,
    // and a sixth would be back at -196.
    const y = -196 + Math.sin((index / 5) * Math.PI) * 14
    flags[color] = `M${short(x)} ${short(y)}h15l-7.5 18z`
  })
  // The string goes from 168 to 302 and dips by 16 in the middle, half the height of its control
  // point.
  return (
    stroke('M168-198q66 32 134 0', stage.tone('#8a6f5a'), 1.6) +
    Object.entries(flags)
      .map(([color, shape]) => path(shape, stage.tone(color)))
      .join('')
  )
}
