/*
 * Draws a hotel room, or the terrace outside one, as an SVG string. room picks a kind and calls
 * the matching function from the rooms table with the stage alone, and the function picks its own
 * decor where it needs one. Indoor scenes derive a second stage with indoor light and pass the
 * original light to the window, so that the view keeps daylight or night as it is. Furniture is
 * added from the back wall towards the viewer, because later shapes cover earlier ones.
 */
import { darken, lighten } from '../shared/color'
import {
  armchair, bed, curtains, decors, glow, housePlant, indoors, nightstand, outlook, painting, pendant, rug, shell, type Decor,
} from '../shared/interior'
import { groundLines } from '../shared/forecourt'
import { cheerful, lounger, parasol } from '../shared/leisure'
import { nearLeaves } from '../shared/plants'
import type { Stage } from '../shared/stage'
import { box, circle, ellipse, path, roundBox, short, stroke } from '../shared/svg'
import { view, views } from '../shared/views'

export const rooms = { double, twin, suite, family, bathroom, terrace }

/**
 * The literal types are kept by the const assertion, so a picked style stays one of these three
 * for the compiler.
 */
const headboards = ['soft', 'wood', 'round'] as const

/**
 * The default is evaluated at the call and just when no decor is given. Passing one therefore
 * skips a random draw, which shifts the draws that follow.
 */
function double(stage: Stage, decor: Decor = stage.random.pick(decors)): string {
  const { random } = stage
  const room = stage.part({ light: indoors(stage.light) })
  // The bed, its nightstands, the paintings and the rug are placed from this one x. The paintings
  // are 50 wide and leave a gap of 12, from -101 to -89, centred on it.
  const x = -95
  // The curtains repeat the window's x and width, 95 and 165. The two calls must be changed
  // together, here and in the other bedrooms.
  return (
    shell(room, decor) +
    outlook(room, stage.light, random.pick(views), 95, -235, 165, 165, 2) +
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

function twin(stage: Stage, decor: Decor = stage.random.pick(decors)): string {
  const { random } = stage
  const room = stage.part({ light: indoors(stage.light) })
  // Drawn once and shared, so that the two beds match; a pick for each bed could give two styles.
  const headboard = random.pick(headboards)
  return (
    shell(room, decor) +
    outlook(room, stage.light, random.pick(views), -62, -245, 124, 150, 2) +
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
function suite(stage: Stage, decor: Decor = stage.random.pick(decors)): string {
  const { random } = stage
  const room = stage.part({ light: indoors(stage.light) })
  // The small table is drawn by hand around x 178, between the armchairs at 118 and 240. Its leg
  // runs from 64 to 90 and follows the top, and the foot closes it at 91. The cup comes last and
  // stands on the top.
  return (
    shell(room, decor) +
    outlook(room, stage.light, random.pick(views), -250, -282, 500, 262, 4) +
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

function family(stage: Stage, decor: Decor = stage.random.pick(decors)): string {
  const { random } = stage
  const room = stage.part({ light: indoors(stage.light) })
  const headboard = random.pick(headboards)
  // The second bed gets a copy of the decor with another accent. The copy matters, since decor may
  // be an entry of the shared decors list and must not be altered. Both beds share the headboard
  // drawn above.
  return (
    shell(room, decor) +
    outlook(room, stage.light, random.pick(views), 42, -240, 100, 140, 2) +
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
  // Flags are keyed by colour, so the colours in cheerful must differ: a repeated one would keep
  // just its last flag. String keys like these keep their order of insertion, which is the order
  // of painting.
  const flags: Record<string, string> = {}
  cheerful.forEach((color, index) => {
    const x = 176 + index * 21
    // Half a sine wave makes the flags follow the string. The first hangs at -196, index 2 at
    // about -182.7, and index 5 would be back at -196. The string itself sags by 16, from -198 to
    // -182 in the middle.
    const y = -196 + Math.sin((index / 5) * Math.PI) * 14
    flags[color] = `M${short(x)} ${short(y)}h15l-7.5 18z`
  })
  return (
    stroke('M168-198q66 32 134 0', stage.tone('#8a6f5a'), 1.6) +
    Object.entries(flags).map(([color, shape]) => path(shape, stage.tone(color))).join('')
  )
}

function bathroom(stage: Stage, decor: Decor = stage.random.pick(decors)): string {
  const { frame, random } = stage
  const room = stage.part({ light: indoors(stage.light) })
  const white = room.tone('#fffdf8')
  const tile = room.tone(lighten(decor.wall, 0.2))
  const brass = room.tone('#d9ad6b')
  const width = frame.right - frame.left
  return (
    shell(room, decor) +
    path(box(frame.left, -150, width, 142), tile) +
    stroke(`M-900-79h1800`, darken(tile, 0.14), 142, { 'stroke-dasharray': '1.2 34.8' }) +
    stroke('M-900-115h1800M-900-80h1800M-900-45h1800', darken(tile, 0.14), 1.2) +
    path(box(frame.left, -154, width, 5), lighten(tile, 0.5)) +
    outlook(room, stage.light, random.pick(views), -232, -262, 190, 150, 2) +
    rug(room, -110, 46, 270, 52, lighten(decor.accent, 0.5)) +
    path(ellipse(-130, 50, 128, 9), room.light.shadow, { opacity: 0.2 }) +
    path('M-262-40h264q-2 88-58 88h-148q-56 0-58-88z', room.across(white, darken(white, 0.1))) +
    path(roundBox(-270, -48, 280, 11, 5), white) +
    stroke('M-30-44v-46q0-13 13-13h0q13 0 13 13v5', brass, 5, { transform: 'translate(-14 0)', 'stroke-linecap': 'round' }) +
    path(`M-228-42q20-16 44-6q20-14 42-2q22-10 40 8z`, '#ffffff', { opacity: 0.8 }) +
    path(roundBox(58, -46, 160, 62, 4), room.tone(decor.wood)) +
    stroke('M138-42v54M74-30h48M154-30h48', darken(room.tone(decor.wood), 0.3), 2) +
    path(box(52, -56, 172, 11), white) +
    path('M104-76h68q0 20-20 20h-28q-20 0-20-20z', white) +
    stroke('M186-56v-32q0-8-8-8h-14', brass, 4, { 'stroke-linecap': 'round' }) +
    path(ellipse(138, -168, 52, 62), room.down(room.tone('#d9ecec'), room.tone('#a9cfd2')), { stroke: brass, 'stroke-width': 5 }) +
    path('M112-130l38-82h16l-42 94z', '#ffffff', { opacity: 0.28 }) +
    glow(room, 138, -168, 150) +
    path(roundBox(238, -120, 38, 74, 4), room.tone(decor.accent)) +
    path(box(238, -62, 38, 6), lighten(room.tone(decor.accent), 0.5)) +
    stroke('M232-120h50', brass, 4, { 'stroke-linecap': 'round' }) +
    housePlant(room, 276, 38, 110)
  )
}

/** Outside, with the view before the eyes and breakfast on the table. */
function terrace(stage: Stage): string {
  const { frame, random } = stage
  const cloth = random.pick(cheerful)
  const deck = stage.tone('#d9b48c')
  const width = frame.right - frame.left
  const horizon = -110
  // The view is shifted up by 110 when it is placed, so its top is lowered by the same amount to
  // meet the frame. Its bottom of 120 ends at 10, out of sight behind the deck that begins at -8.
  const far = stage.part({ frame: { ...frame, top: frame.top - horizon, bottom: 120 } })
  return (
    `<g transform="translate(0 ${horizon})">${view(far, random.pick(views))}</g>` +
    path(box(frame.left, -8, width, frame.bottom + 9), stage.down(darken(deck, 0.08), deck)) +
    groundLines(stage, -8, '#8a5f47', 0.13) +
    path(box(frame.left, -78, width, 68), stage.tone('#cfeaea'), { opacity: 0.32 }) +
    stroke('M-900-44h1800', stage.tone('#fbf6ec'), 72, { 'stroke-dasharray': '4 116' }) +
    path(box(frame.left, -84, width, 7), stage.tone('#fbf6ec')) +
    parasol(stage, -60, 46, 218, cloth) +
    lounger(stage, -262, 62, 170, '#fbf5ea') +
    lounger(stage, 0, 62, 170, '#fbf5ea') +
    path(ellipse(-40, 34, 34, 7), stage.tone('#fffaf0')) +
    stroke('M-40 38v30', stage.tone('#b98f6d'), 5) +
    path('M-58 14h12l-2 18h-8zM-32 18h9l-1 14h-7z', stage.tone('#f2a65e')) +
    nearLeaves(stage, 1)
  )
}

export function room(stage: Stage): string {
  // Double is listed twice and so holds two of the seven entries. The type argument ties the names
  // to the keys of rooms, so a misspelt one fails to compile.
  const kind = stage.random.pick<keyof typeof rooms>(['double', 'double', 'twin', 'suite', 'family', 'bathroom', 'terrace'])
  return rooms[kind](stage)
}
