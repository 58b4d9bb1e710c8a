/*
 * Paints a business jet either parked in front of a terminal or flying above the clouds. Both
 * scenes share one drawing of the aircraft, made around its own origin and then moved by a group.
 * The parked scene adds wheels and stairs in the same coordinates, so the three must keep fitting
 * together.
 */
import { aboveTheClouds } from '../shared/clouds'
import { darken, lighten } from '../shared/color'
import { groundLines } from '../shared/forecourt'
import { ground, hills } from '../shared/land'
import { bushes, greens } from '../shared/plants'
import { sky } from '../shared/sky'
import { type Stage } from '../shared/stage'
import { box, circle, ellipse, group, path, polygon, roundBox, stroke } from '../shared/svg'
import { car } from '../shared/vehicles'
import { glassPaint, lampGlow, lampPaint, windows } from '../shared/windows'

/** A business jet that waits for its passengers. */
export function jetOnApron(stage: Stage, color: string): string {
  const { frame, random } = stage
  const apron = stage.tone('#cfd6d3')
  // The terminal comes before the bushes and the ground, which then cover its foot. Inside the
  // group the wheels come before the jet, so the fuselage hides the tops of their struts, and the
  // stairs come last. The shift by 50 brings the wheels' lowest point from 9 to 59, right at the
  // shadow.
  return (
    sky(stage, -20) +
    hills(stage, { foot: -10, height: 150, color: '#86ab9a', distance: 0.55 }) +
    hills(stage, { foot: 0, height: 70, color: '#7a9f7d', distance: 0.35 }) +
    terminal(stage) +
    bushes(stage, -900, 900, 4, 12, greens.leaf, 0.15) +
    ground(stage, 0, '#a9c58a') +
    path(
      box(frame.left, 10, frame.right - frame.left, frame.bottom - 9),
      stage.down(apron, darken(apron, 0.1)),
    ) +
    groundLines(stage, 10, '#ffffff', 0.12) +
    stroke('M-960 104h1920', stage.tone('#f4cf74'), 4) +
    path(ellipse(10, 58, 270, 12), stage.light.shadow, { opacity: 0.22 }) +
    group(gear(stage) + jet(stage, color) + stairs(stage), { transform: 'translate(0 50)' }) +
    car(stage, random.between(-250, -190), 96, '#35505c')
  )
}

export function jetInFlight(stage: Stage, color: string): string {
  // The rotation applies first, around the jet's own origin, and then the shift up by 40. As y
  // points down, a negative angle lifts the nose on the right.
  return (
    aboveTheClouds(stage) + group(jet(stage, color), { transform: 'translate(0-40)rotate(-7)' })
  )
}

/** Its nose points to the right. */
function jet(stage: Stage, color: string): string {
  const white = stage.tone('#fffdf8')
  const paint = stage.tone(color)
  const glass = stage.dark ? lampPaint(stage) : glassPaint(stage)
  // The tail precedes the fuselage, which covers its root, and the engine and wing lie on top. The
  // cabin windows are dashes of almost no length whose round caps make dots 17 wide: one each 29.1
  // along a line of 204 gives eight, the last barely fitting.
  return (
    path('M-150-96L-222-186H-262L-240-88z', stage.across(paint, darken(paint, 0.12))) +
    path('M-284-190h86q-8 8-26 8h-48z', darken(paint, 0.16)) +
    path(
      'M-296-84Q-230-104-130-106H168Q226-104 262-74Q278-62 282-56Q262-44 190-42H-120Q-220-46-296-84z',
      stage.down(lighten(white, 0.5), white, darken(white, 0.16)),
    ) +
    path('M-244-66Q-120-52 60-54T281-57Q262-44 190-42H-120Q-190-44-244-66z', paint) +
    path('M212-95Q236-88 252-74L222-73Q212-78 206-95z', glass) +
    stroke('M-66-80H138', glass, 17, { 'stroke-dasharray': '.1 29', 'stroke-linecap': 'round' }) +
    path(roundBox(-196, -124, 92, 32, 14), stage.down(white, darken(white, 0.2))) +
    path(ellipse(-108, -108, 6, 14), darken(white, 0.5)) +
    path('M64-56L-38-26H-92L-30-56z', stage.across(darken(white, 0.08), darken(white, 0.2))) +
    path('M-18-32L-38-26H-92L-80-32z', paint)
  )
}

function gear(stage: Stage): string {
  const steel = stage.tone('#8c9ea2')
  const tyre = stage.tone('#38484f')
  // The wheels touch the ground at one height: radius 9 around y = 0 and radius 7 around y = 2
  // both end at 9.
  return (
    stroke('M-30-46v44M196-46v46', steel, 5) +
    path(circle(-38, 0, 9) + circle(-20, 0, 9) + circle(196, 2, 7), tyre) +
    path(circle(-38, 0, 3.5) + circle(-20, 0, 3.5) + circle(196, 2, 2.6), steel)
  )
}

function stairs(stage: Stage): string {
  const white = stage.tone('#f4f1ea')
  // The top of the stairs at y = -50 meets the bottom edge of the door, and the carpet begins at y
  // = 10 where the stairs end.
  return (
    path(roundBox(152, -94, 24, 44, 6), stage.dark ? lampPaint(stage) : stage.tone('#4b6670')) +
    path(
      polygon([
        [151, -50],
        [177, -50],
        [160, 10],
        [126, 10],
      ]),
      white,
    ) +
    stroke('M150-42h25M146-32h26M142-22h27M138-12h28M134-2h30', darken(white, 0.35), 2) +
    stroke(
      'M150-52L124 8M178-52L161 8M150-52v-14M178-52v-14M150-66L122-8M178-66L160-8',
      stage.tone('#8c9ea2'),
      1.8,
    ) +
    path(
      polygon([
        [124, 10],
        [160, 10],
        [150, 34],
        [96, 34],
      ]),
      stage.tone('#d9705f'),
    ) +
    lampGlow(stage, 164, -70, 60)
  )
}

function terminal(stage: Stage): string {
  const wall = stage.tone('#f0e9dc', 0.2)
  // The windows run from 128 to 322, which leaves 8 on either side of the hall from 120 to 330.
  // The roof sticks out by another 8 at both ends.
  return (
    path(box(-300, -104, 16, 104) + 'M-314-128h44l-7 26h-30z', wall) +
    path(box(-314, -126, 44, 13), glassPaint(stage)) +
    path('M120 2v-50q90-34 210 0v50z', wall) +
    windows(stage, {
      x: 128,
      y: -44,
      width: 194,
      height: 44,
      columns: 8,
      rows: 1,
      size: [0.84, 0.7],
    }) +
    path('M112-46q100-38 226 0l-2-8q-112-36-222 0z', stage.tone('#5fa79d', 0.2))
  )
}
