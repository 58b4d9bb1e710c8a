/*
 * Paints a dormitory, a breakfast scene and an apartment, each as one SVG string from the walls to
 * the things in front. They share the same start: a stage with indoor light, the shell of the
 * room, and a view that keeps the light of the original stage. Unlike a room that is handed its
 * view, these name it themselves. Nothing here draws random numbers directly.
 */
import { darken, lighten } from '../shared/color'
import { type Decor } from '../shared/decor'
import { bed, housePlant, pendant, rug } from '../shared/furniture'
import { curtains, indoors, outlook, painting, shell } from '../shared/interior'
import { type Stage } from '../shared/stage'
import { box, circle, ellipse, group, path, roundBox, stroke } from '../shared/svg'

export function dormitory(stage: Stage, decor: Decor): string {
  const room = stage.part({ light: indoors(stage.light) })
  // The beds are 230 wide and drawn from their left edge, so -325 and 95 leave the same distance
  // to the middle, with the backpacks in the gap.
  return (
    shell(room, decor) +
    outlook(room, stage.light, 'city', -62, -225, 124, 140, 2) +
    rug(room, 0, 30, 240, 44, lighten(decor.accent, 0.4)) +
    bunkBed(room, -325, decor, '#e9765b', '#f6c45f') +
    bunkBed(room, 95, decor, '#40b5a8', '#5f93c0') +
    backpack(room, -30, '#e2553f') +
    backpack(room, 38, '#2f8f88')
  )
}

function bunkBed(stage: Stage, x: number, decor: Decor, ...blankets: string[]) {
  const wood = darken(stage.tone(decor.wood), 0.15)
  const berths = blankets.map((blanket, index) => {
    // The first blanket is the lower berth at -18, the second the upper one at -143. A third would
    // lie at -268, above the posts, which end at -215.
    const y = -18 - index * 125
    // The plank comes last and hides the lower edges of mattress and blanket.
    return (
      path(roundBox(6, y - 24, 218, 26, 8) + roundBox(12, y - 42, 56, 22, 11), '#fffaf1') +
      path(roundBox(72, y - 34, 152, 38, 10), stage.tone(blanket)) +
      path(box(0, y, 230, 14), wood)
    )
  })
  // Everything is drawn as if the bed stood at 0 and then shifted to its place. The ladder follows
  // the posts and berths, so it stands in front of them.
  return group(
    berths.join('') +
      stroke('M0-215V22M230-215V22', wood, 12, { 'stroke-linecap': 'round' }) +
      stroke(
        'M150-180V24M194-180V24M150-100h44M150-65h44M150-30h44M150 4h44',
        lighten(wood, 0.3),
        7,
      ),
    { transform: `translate(${x} 0)` },
  )
}

function backpack(stage: Stage, x: number, color: string) {
  const cloth = stage.tone(color)
  // The lid and the pocket are darker shapes within the outline of the bag, so they must follow
  // it; the roll on top overlaps the lid.
  return (
    path(roundBox(x - 26, -40, 52, 76, 16), cloth) +
    path(roundBox(x - 18, 4, 36, 24, 6) + roundBox(x - 26, -40, 52, 26, 12), darken(cloth, 0.22)) +
    path(roundBox(x - 31, -56, 62, 18, 9), stage.tone('#f6cf7f'))
  )
}

export function breakfastByTheBed(stage: Stage, decor: Decor): string {
  const room = stage.part({ light: indoors(stage.light) })
  const china = room.tone('#fffdf8')
  const crust = room.tone('#e09a45')
  // The table is painted over the bed. Its oval top is centred on the upper edge of the front at 0
  // and so hides that straight edge. Cup and plate come before what they hold, and the pale glass
  // before the juice, which is drawn a little smaller to leave a rim.
  return (
    shell(room, decor) +
    outlook(room, stage.light, 'garden', 60, -230, 210, 150, 2) +
    curtains(room, 60, 210, -246, lighten(decor.accent, 0.45)) +
    painting(room, -232, -215, 84, 66, decor) +
    bed(room, -190, 210, decor, 'wood') +
    path(box(-10, 0, 350, 120), darken(room.tone(decor.wood), 0.25)) +
    path(ellipse(165, 0, 195, 46), darken(room.tone(decor.wood), 0.1)) +
    // Coffee, juice and a croissant
    path(
      'M22-62h76q0 56-38 56t-38-56z' + ellipse(60, -4, 52, 10) + ellipse(185, 10, 76, 20),
      china,
    ) +
    stroke('M24-50q-24-2-20 14t28 10', china, 7) +
    path(ellipse(60, -62, 34, 7), room.tone('#6b4030')) +
    stroke('M48-80q-10-12 0-24t0-22M72-80q-10-12 0-24t0-22', '#ffffff', 5, {
      opacity: 0.8,
      'stroke-linecap': 'round',
    }) +
    path('M124 10q4-54 61-54t61 54q-14 4-26-12q-35 12-70 0q-12 16-26 12z', crust) +
    stroke('M150-4l-6-22M170 0l-4-41M200 0l4-41M220-4l6-22', darken(crust, 0.25), 3.5) +
    path('M268-92h50l-6 88h-38z', lighten(china, 0.5), { opacity: 0.85 }) +
    path('M273-72h40l-5 63h-30z', room.tone('#ffa62e'))
  )
}

/** A home of one's own: kitchen and sofa in one room. */
export function apartment(stage: Stage, decor: Decor): string {
  const room = stage.part({ light: indoors(stage.light) })
  // Toned once here, so the shades made from them further down start from the colour in room
  // light.
  const [white, sofa, wood] = [room.tone('#fffaf1'), room.tone(decor.accent), room.tone(decor.wood)]
  const cupboard = room.tone('#3f7f88')
  // The worktop reaches from -95 to -83 and covers the upper edge of the lower cupboards at -85.
  // The sofa is built from the back: backrest, cushions, then seat and arms, which overlap the
  // cushions' lower edge so that they seem to sit behind it.
  return (
    shell(room, decor) +
    outlook(room, stage.light, 'city', 30, -235, 260, 165, 3) +
    path(roundBox(-345, -190, 78, 200, 8), white) +
    stroke('M-345-120h78M-279-165v30M-279-105v40', darken(white, 0.35), 4) +
    path(box(-260, -85, 210, 95) + box(-260, -235, 210, 62), cupboard) +
    stroke('M-190-235v62M-120-235v62M-190-85v95M-120-85v95', darken(cupboard, 0.3), 3) +
    path(box(-263, -95, 216, 12), wood) +
    path(roundBox(-182, -66, 54, 52, 5), darken(cupboard, 0.6)) +
    path(roundBox(-180, -125, 48, 30, 6) + circle(-156, -128, 5), room.tone('#e2553f')) +
    stroke('M-76-95v-30q-12-20-24 0', darken(white, 0.45), 5) +
    pendant(room, -8, -185, 24, decor.accent) +
    rug(room, 160, 30, 330, 44, '#f6ecdc') +
    path(roundBox(45, -82, 230, 90, 18), darken(sofa, 0.12)) +
    path(roundBox(70, -68, 48, 44, 10) + roundBox(202, -68, 48, 44, 10), white) +
    path(
      roundBox(40, -28, 240, 52, 10) +
        roundBox(22, -48, 34, 74, 14) +
        roundBox(264, -48, 34, 74, 14),
      sofa,
    ) +
    housePlant(room, 335, 26, 150)
  )
}
