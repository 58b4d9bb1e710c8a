/*
 * Draws landmarks in fixed coordinates of their own, with the foot at 0, 0 and upwards as negative
 * y, and hands them to placed, which scales and moves them. The requested height is divided by the
 * height the shapes are designed for: 200 for the churches, the domed hall and the castle, 100 for
 * the lighthouse and 190 for the wheel. Buildings are darkened on the right, as if lit from the
 * left. New parts have to use the design units, because the shapes never see the requested height.
 */
import { darken, lighten } from './color'
import { type Stage } from './stage'
import { arch, box, circle, group, path, polygon, roundBox, short, stroke } from './svg'
import { glassPaint, lampPaint } from './windows'

/** Draws something around its own foot, at a size that fits the place. */
export function placed(x: number, foot: number, scale: number, drawing: string): string {
  // The drawing is scaled around its foot first and moved afterwards, so the foot lands exactly on
  // the given point. Stroke widths shrink along with it. The scale is rounded to two decimals, so
  // a design of 200 changes height in steps of 2.
  return group(drawing, {
    transform: `translate(${short(x)} ${short(foot)})scale(${Math.round(scale * 100) / 100})`,
  })
}

/**
 * Windows and doors shine with lamplight in the dark and show glass otherwise. No distance is
 * passed on, so openings look the same near and far.
 */
const opening = (stage: Stage) => (stage.dark ? lampPaint(stage) : glassPaint(stage))

/** A domed church between two slim towers, 200 high. */
export function domeChurch(
  stage: Stage,
  x: number,
  foot: number,
  height: number,
  distance = 0,
): string {
  const stone = stage.tone('#f3e4cd', distance)
  const roof = stage.tone('#5fa79d', distance)
  const shade = darken(stone, 0.14)
  // Here left is the tower's left edge. The towers at -86 and 62 overlap the nave by 2 on each
  // side and are drawn after it, which hides the joint.
  const tower = (left: number) =>
    path(box(left, -118, 24, 118), stone) +
    path(box(left + 15, -118, 9, 118), shade) +
    path(arch(left + 7, -106, 10, 22), opening(stage)) +
    path(`M${left - 3}-118h30q-2-20-15-28q-13 8-15 28z`, roof) +
    path(box(left + 11, -158, 2, 14), stage.tone('#e3bb6c', distance))
  return placed(
    x,
    foot,
    height / 200,
    path(box(-64, -74, 128, 74), stone) +
      path(box(-64, -78, 128, 6), lighten(stone, 0.4)) +
      path(box(-38, -104, 76, 30), stone) +
      path(box(10, -104, 28, 30), shade) +
      path([-29, -13, 3, 19].map((left) => arch(left, -98, 10, 20)).join(''), opening(stage)) +
      path(
        'M-42-104q0-62 42-70q42 8 42 70z',
        stage.across(lighten(roof, 0.16), darken(roof, 0.14)),
      ) +
      path(box(-5, -186, 10, 14) + circle(0, -189, 4), stage.tone('#e3bb6c', distance)) +
      tower(-86) +
      tower(62) +
      path(arch(-14, -46, 28, 46) + arch(-48, -50, 13, 30) + arch(35, -50, 13, 30), opening(stage)),
  )
}

/** A church tower with a pointed roof, or a clock tower: 200 high. */
export function steeple(
  stage: Stage,
  x: number,
  foot: number,
  height: number,
  distance = 0,
  clock = false,
): string {
  // The spire ends at -200, so the requested height is met up to its tip: 100 gives a scale of
  // 0.5.
  const stone = stage.tone('#ecd7b9', distance)
  const roof = stage.tone(clock ? '#5f7d88' : '#4f9a90', distance)
  // With clock set, a dial takes the place of the belfry arch and the roof changes colour. The
  // hands are fixed at four o'clock: the long one points straight up, the short one right and
  // slightly down.
  return placed(
    x,
    foot,
    height / 200,
    path(box(-17, -136, 34, 136), stone) +
      path(box(5, -136, 12, 136), darken(stone, 0.14)) +
      path(box(-20, -140, 40, 6) + box(-20, -96, 40, 4), lighten(stone, 0.4)) +
      path(
        polygon([
          [-20, -140],
          [0, -200],
          [20, -140],
        ]),
        roof,
      ) +
      path(
        polygon([
          [5, -140],
          [0, -200],
          [20, -140],
        ]),
        darken(roof, 0.16),
      ) +
      (clock
        ? path(circle(0, -117, 12), stage.dark ? '#ffedbd' : stage.tone('#fffaf0', distance)) +
          stroke('M0-117v-8M0-117l5 3', stage.tone('#4a5a60', distance), 2)
        : path(arch(-7, -130, 14, 28), opening(stage))) +
      path(arch(-5, -82, 10, 20) + arch(-5, -48, 10, 20), opening(stage)),
  )
}

/** A domed hall with slender towers, 200 high. */
export function minarets(
  stage: Stage,
  x: number,
  foot: number,
  height: number,
  distance = 0,
): string {
  const stone = stage.tone('#f5e6cf', distance)
  const gold = stage.tone('#e8b765', distance)
  const roof = stage.tone('#5fb0a8', distance)
  // Unlike in domeChurch, left is the middle of the tower here, so -104 and 104 place the pair
  // evenly around the hall with a gap of 15 to its walls.
  const tower = (left: number) =>
    path(box(left - 5, -158, 10, 158), stone) +
    path(box(left + 1, -158, 4, 158), darken(stone, 0.12)) +
    path(box(left - 8, -132, 16, 4) + box(left - 8, -90, 16, 4), lighten(stone, 0.4)) +
    path(`M${left - 7}-158q0-14 7-26q7 12 7 26z`, roof) +
    path(circle(left, -188, 2), gold)
  // The third arch is the main door, 24 wide and centred on 0, while the others are 18 wide.
  return placed(
    x,
    foot,
    height / 200,
    tower(-104) +
      tower(104) +
      path(box(-84, -56, 168, 56), stone) +
      path(box(-84, -60, 168, 5), lighten(stone, 0.4)) +
      path('M-82-60q-2-28 22-38q24 10 22 38zM38-60q-2-28 22-38q24 10 22 38z', darken(roof, 0.08)) +
      path(
        'M-40-62q-10-52 40-88q50 36 40 88z',
        stage.across(lighten(roof, 0.2), darken(roof, 0.12)),
      ) +
      path(box(-1.5, -166, 3, 18) + circle(0, -168, 3.5), gold) +
      path(
        [-72, -48, -12, 28, 52]
          .map((left, index) => arch(left, -42, index === 2 ? 24 : 18, 42))
          .join(''),
        opening(stage),
      ),
  )
}

/** A castle on its rock, 200 high. */
export function castle(
  stage: Stage,
  x: number,
  foot: number,
  height: number,
  distance = 0,
): string {
  const stone = stage.tone('#e6d3b8', distance)
  const roof = stage.tone('#b8705a', distance)
  const rock = stage.tone('#7f9f86', distance)
  // The walls run from top down to -74, two units below the crest of the rock, so towers do not
  // float; top therefore has to be less than -74. The roof adds 1.1 times the width: the middle
  // tower ends at about -186.6.
  const tower = (left: number, width: number, top: number) =>
    path(box(left, top, width, -74 - top), stone) +
    path(box(left + width * 0.62, top, width * 0.38, -74 - top), darken(stone, 0.13)) +
    path(
      polygon([
        [left - 3, top],
        [left + width / 2, top - width * 1.1],
        [left + width + 3, top],
      ]),
      roof,
    ) +
    path(arch(left + width / 2 - 3, top + 10, 6, 13), opening(stage))
  // The middle tower comes before the wall and stands behind it, the outer two come after and
  // stand in front. The battlements are one dashed stroke 7 thick that dips slightly into the top
  // of the wall.
  return placed(
    x,
    foot,
    height / 200,
    path(
      'M-190 6Q-120-50-84-76H84Q130-50 200 6z',
      stage.across(lighten(rock, 0.1), darken(rock, 0.14)),
    ) +
      tower(-12, 26, -158) +
      path(box(-70, -112, 140, 42), stone) +
      stroke('M-70-115h140', stone, 7, { 'stroke-dasharray': '7 5' }) +
      tower(-82, 22, -136) +
      tower(58, 24, -146) +
      path([-46, -26, 26, 42].map((left) => arch(left, -102, 7, 14)).join(''), opening(stage)),
  )
}

export function lighthouse(stage: Stage, x: number, foot: number, height: number): string {
  const white = stage.tone('#fffaf0')
  const red = stage.tone('#d9705f')
  // The corners of the red bands follow the taper of the white tower, from 9 at the top to 14 at
  // the foot, so a change to its outline has to be carried over to them. The beams, drawn only in
  // the dark, reach 156 to both sides and go far beyond the tower: at a height of 50 that is still
  // 78.
  return placed(
    x,
    foot,
    height / 100,
    path('M-34 4q10-16 34-16t34 16z', stage.tone('#8f9f95')) +
      path(
        polygon([
          [-9, -76],
          [9, -76],
          [14, -8],
          [-14, -8],
        ]),
        white,
      ) +
      path(
        polygon([
          [-10, -62],
          [10, -62],
          [11.4, -46],
          [-11.4, -46],
        ]) +
          polygon([
            [-12.2, -32],
            [12.2, -32],
            [13.4, -17],
            [-13.4, -17],
          ]),
        red,
      ) +
      path(
        polygon([
          [3, -76],
          [9, -76],
          [14, -8],
          [5, -8],
        ]),
        stage.light.shadow,
        { opacity: 0.14 },
      ) +
      path(box(-12, -79, 24, 4), stage.tone('#4a5f66')) +
      path(box(-6, -91, 12, 12), stage.dark ? '#fff0b8' : stage.tone('#bfe0e0')) +
      path('M-9-91q9-12 18 0z', red) +
      (stage.dark ? path('M6-85l150-26v44zM-6-85l-150-26v44z', '#ffeeb4', { opacity: 0.16 }) : ''),
  )
}

export function ferrisWheel(
  stage: Stage,
  x: number,
  foot: number,
  height: number,
  distance = 0,
): string {
  // Steel fades only half as much with distance as the cabins do.
  const steel = stage.tone('#e7f1ee', distance * 0.5)
  // Twelve points, 30 degrees apart, on a circle of radius 80 around the axle at -104. The same
  // points serve the spokes and the cabins, so both stay aligned.
  const spokes = Array.from({ length: 12 }, (_, index) => {
    const angle = (index * Math.PI) / 6
    return [Math.cos(angle) * 80, -104 + Math.sin(angle) * 80] as const
  })
  // Cabins take turns in two colours, and as twelve is even, the last and the first differ too.
  // Each hangs from 3 above its point to 11 below, so the lowest clears the ground by 13.
  const cabins = (parity: number) =>
    spokes
      .filter((_, index) => index % 2 === parity)
      .map(([cx, cy]) => roundBox(cx - 7, cy - 3, 14, 14, 5))
      .join('')
  return placed(
    x,
    foot,
    height / 190,
    stroke('M-44 0L0-104L44 0', steel, 6) +
      stroke(spokes.map(([cx, cy]) => `M0-104L${short(cx)} ${short(cy)}`).join(''), steel, 1.4) +
      stroke(circle(0, -104, 80), steel, 5) +
      path(circle(0, -104, 8), steel) +
      path(cabins(0), stage.tone('#e98b76', distance)) +
      path(cabins(1), stage.tone('#40b5a8', distance)),
  )
}
