/*
 * Draws well-known kinds of sights as SVG strings around x = 0, with y = 0 at the foot and
 * negative y upwards. Each sight is a function of the stage, which supplies the toned colours and
 * tells whether it is dark. Walls mostly get their shading from one helper and openings their fill
 * from another, so a change there reaches many sights at once. Within a sight, later shapes cover
 * earlier ones.
 */
import { darken, lighten } from '../shared/color'
import { type Stage } from '../shared/stage'
import { arch, box, circle, path, stroke } from '../shared/svg'

/** What a city is known by. Each is drawn around its own foot, about 200 high, with few and bold shapes. */
export type Sight = (stage: Stage) => string

const lamp = '#ffdf9b'
/**
 * Joins without a separator, so each piece must stand by itself: a complete element, or path data
 * that starts with its own move. A count of 0 gives an empty string.
 */
const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('')

/**
 * Both side shades derive from the toned face and not from the raw colour, so they follow the
 * light of the stage too.
 */
function sunlit(stage: Stage, color: string) {
  const face = stage.tone(color)
  return stage.across(lighten(face, 0.14), face, darken(face, 0.2))
}

/**
 * Openings glow in the lamp colour when it is dark, and the given colour counts by day only.
 */
const hollow = (stage: Stage, color: string) => (stage.dark ? lamp : stage.tone(color))

export const arena: Sight = (stage) => {
  // Index 4 is the middle of the wall. Nine arches span it from edge to edge, while a row of five
  // ends at the middle, just before the high part of the wall breaks off at x = 14.
  const arches = (y: number, count: number) =>
    times(count, (index) => {
      // The wall is round: towards its edges the arches crowd together.
      const angle = (index - 4) * 0.29
      // The middle arch is 24 wide at angle 0. The ninth has an angle of 1.16, so it is about 9.6
      // wide and centred near x = 127.
      const width = 24 * Math.cos(angle)
      return arch(Math.sin(angle) * 138 - width / 2, y - 7 * Math.cos(angle), width, 32)
    })
  return (
    path('M-20 0V-124H110l10 12h14V0z', stage.tone('#b9744f')) +
    path('M-142 0V-160Q-70-178 14-174l12 24h14l14 42Q100-106 142-96V0z', sunlit(stage, '#f2c38b')) +
    stroke(
      'M-144-44Q0-64 144-44M-144-92Q0-112 144-92M-144-138Q-60-153 40-149',
      stage.tone('#fdebc8'),
      5,
    ) +
    path(arches(-28, 9) + arches(-82, 9) + arches(-130, 5), hollow(stage, '#7a4536')) +
    path(
      times(5, (index) => box(-124 + index * 29, -157 - index * 2.2, 7, 8)),
      stage.tone('#9c5f44'),
    )
  )
}

/**
 * The even-odd rule cuts the last subpath, between y = -82 and -50, out of the body as a hole.
 * Both outlines run the same way round, so the default rule would fill it.
 */
export const ironTower: Sight = (stage) =>
  path(
    'M-1-204h2l3 26h-8zM-4-178h8Q8-70 54 0H32Q24-30 0-30T-32 0H-54Q-8-70-4-178zM-7-82h14l7 32h-28z',
    stage.dark ? stage.across('#ffe7a8', '#f0a94f') : sunlit(stage, '#8a6250'),
    { 'fill-rule': 'evenodd' },
  ) +
  stroke(
    'M-3-160l8 14-12 16 16 18-20 20M3-160l-8 14 12 16-16 18 20 20M-14-84l3 16-16 16M14-84l-3 16 16 16M-29-40l5 16-19 8M29-40l-5 16 19 8',
    stage.tone('#7a4a32'),
    1.3,
    { opacity: 0.6 },
  ) +
  path(
    box(-7, -181, 14, 5) + box(-19, -90, 38, 6) + box(-34, -50, 68, 8),
    stage.dark ? '#fff3cf' : stage.tone('#6b4a3d'),
  )

/**
 * The two hands are one line that bends at (0, -126), the centre of the dial, so the dial and the
 * hands must move together.
 */
export const clockTower: Sight = (stage) =>
  path(box(-17, -112, 34, 112) + box(-22, -146, 44, 40), sunlit(stage, '#e9c07e')) +
  stroke('M-9-102V0M0-102V0M9-102V0', stage.tone('#a8763f'), 2.6, { 'stroke-dasharray': '20 5' }) +
  path('M-22-146l11-20h22l11 20zM-11-175L0-206l11 31z', sunlit(stage, '#4d6b7c')) +
  path(
    box(-10, -175, 20, 9) + box(-24, -149, 48, 4) + box(-24, -108, 48, 4),
    stage.tone('#f6dca4'),
  ) +
  path(circle(0, -126, 15), '#fffaf0', { stroke: stage.tone('#7a5a3a'), 'stroke-width': 2 }) +
  stroke('M0-137v11l7 5', '#35474f', 2.4, { 'stroke-linecap': 'round' })

export const campanile: Sight = (stage) =>
  path(box(-16, -118, 32, 118) + box(-15, -156, 30, 16), sunlit(stage, '#cf6f55')) +
  stroke('M-8-112V0M0-112V0M8-112V0', stage.tone('#9c4c3c'), 2) +
  path(box(-18, -141, 36, 24) + box(-17, -159, 34, 4), stage.tone('#fff4e0')) +
  path(
    times(3, (index) => arch(-13 + index * 10, -136, 6, 15)),
    hollow(stage, '#5a4a48'),
  ) +
  path('M-15-159L0-204l15 45z', sunlit(stage, '#58ad9c'))

export const basilica: Sight = (stage) => {
  const spires = [
    [-52, 150],
    [52, 150],
    [-20, 190],
    [20, 190],
  ] as const
  // Serves for whole elements as well as for pieces of path data. The inner, taller spires come
  // last in the list and so cover the outer ones where they meet.
  const each = (draw: (x: number, tall: number) => string) =>
    spires.map(([x, tall]) => draw(x, tall)).join('')
  return (
    each((x, tall) =>
      path(
        `M${x - 16} 0Q${x - 16} ${-tall * 0.7} ${x - 2} ${-tall}h4Q${x + 16} ${-tall * 0.7} ${x + 16} 0z`,
        sunlit(stage, '#dfa46c'),
      ),
    ) +
    stroke(
      each((x, tall) => `M${x} ${30 - tall}V-50`),
      hollow(stage, '#8a5238'),
      5,
      { 'stroke-dasharray': '10 6' },
    ) +
    path(
      each((x, tall) => circle(x, -tall - 4, 5.5)),
      stage.tone('#e9604f'),
    ) +
    path('M-72 0v-36l22-26 18 20L0-92l32 50 18-20 22 26V0z', sunlit(stage, '#f3c992')) +
    path(
      'M-15 0q0-34 15-48q15 14 15 48z' +
        arch(-56, -30, 14, 30) +
        arch(42, -30, 14, 30) +
        circle(0, -62, 7),
      hollow(stage, '#7a4536'),
    )
  )
}

/**
 * The setbacks are staggered: on the left they lie at -34, -70, -108, -140 and -166, on the right
 * at -48, -86, -120, -150 and -172.
 */
export const needle: Sight = (stage) =>
  path(
    'M-26 0v-34h6v-36h6v-38h5v-32h4v-26h3.5L0-208l1.5 36H5v22h4v30h5v34h6v38h6V0z',
    stage.across('#ffffff', stage.tone('#a9c9dc')),
  ) +
  stroke('M-4-130V0M6-110V0M-13-64V0', hollow(stage, '#6f9fb5'), 2.4, { 'stroke-dasharray': '9 3' })

export const sailHotel: Sight = (stage) =>
  path('M-36-172C40-150 66-70 44 0H-36z', sunlit(stage, '#ffffff')) +
  path('M-36-160C4-130 18-60 10 0H-36z', sunlit(stage, '#3f8fb5')) +
  stroke('M-38-204V0M-38-128H44M-38-86H14M-38-44H14', stage.tone('#ffffff'), 5)

/**
 * The bright night shape retraces the crown of the body from y = -144 up to -176, so a change to
 * one outline needs the same change in the other.
 */
export const steppedTower: Sight = (stage) =>
  path(
    'M-34 0v-44h9v-78h7v-22h7v-12h6l2-20h2l1-30 1 30h2l2 20h6v12h7v22h7v78h9V0z',
    sunlit(stage, '#e3d6c6'),
  ) +
  stroke('M-17-116V0M-6-136V0M6-136V0M17-116V0', hollow(stage, '#6f8f9a'), 4, {
    'stroke-dasharray': '16 3',
  }) +
  (stage.dark ? path('M-11-144v-12h6l2-20h6l2 20h6v12z', '#fff3cf') : '')

/**
 * Floors are drawn from the bottom up, because the wall of the next floor has to cover the peak of
 * the roof below. The mast comes first, and the top roof hides its lower end.
 */
export const pagoda: Sight = (stage) =>
  stroke('M0-206v44', stage.tone('#d9a441'), 4) +
  times(4, (floor) => {
    // Floor 0 gives y = 0 and half = 36, floor 3 gives -114 and 21. There the three windows are
    // 0.5 apart, so a narrower floor would make them overlap.
    const [y, half] = [-38 * floor, 36 - floor * 5]
    return (
      path(box(-half, y - 30, half * 2, 30), sunlit(stage, '#e2553f')) +
      path(
        box(-half + 7, y - 23, 9, 11) + box(-4.5, y - 23, 9, 11) + box(half - 16, y - 23, 9, 11),
        hollow(stage, '#fff4e0'),
      ) +
      path(
        `M${-half - 30} ${y - 37}Q${-half} ${y - 33} 0 ${y - 56}Q${half} ${y - 33} ${half + 30} ${y - 37}l-9 11H${-half - 21}z`,
        stage.tone('#3a4d5c'),
      )
    )
  })

/**
 * Seven columns, 20 wide and 38 apart, run evenly from -124 to 124. The beam and the steps are
 * painted after them and overlap their ends, which leaves no gaps.
 */
export const temple: Sight = (stage) =>
  path(box(-116, -130, 232, 116), stage.tone('#a98262')) +
  times(7, (index) => path(box(-124 + index * 38, -130, 20, 116), sunlit(stage, '#fff1d6'))) +
  path(
    box(-132, -150, 264, 22) + box(-136, -18, 272, 9) + box(-146, -9, 292, 10),
    stage.tone('#f6e0ba'),
  ) +
  path('M-142-150L0-200l142 50z', stage.tone('#fff6e2')) +
  path('M-92-157L0-189l92 32z', stage.tone('#dcbb8e'))

/** On its mountain, with open arms. */
export const statue: Sight = (stage) =>
  path('M-130 0Q-60-30-34-96Q-22-128 0-128Q20-128 26-90Q40-30 110 0z', sunlit(stage, '#3f8f6f')) +
  path('M-9-126v-9h2l1-39-28-4v-6h68v6l-28 4 1 39h2v9z' + circle(0, -191, 6), stage.tone('#ffffff'))

export const tram: Sight = (stage) =>
  stroke('M0-156l44-52M-400-208H400', stage.tone('#3a4d5c'), 3) +
  path(box(-46, -14, 92, 14), stage.tone('#3a4d5c')) +
  path('M-62-14V-132q0-16 18-16h88q18 0 18 16V-14z', sunlit(stage, '#ffc63a')) +
  path('M-62-72v-58h124v58zM-66-130q4-28 36-28h60q32 0 36 28z', stage.tone('#fffaf0')) +
  path(
    arch(-54, -124, 26, 46) +
      box(-21, -124, 42, 46) +
      arch(28, -124, 26, 46) +
      box(-22, -150, 44, 13),
    stage.tone('#35607f'),
  ) +
  path(circle(0, -44, 11), '#fffaf0', { stroke: stage.tone('#a8763f'), 'stroke-width': 3 })

/**
 * The rower is made of strokes: round caps add 7 at both ends of the short white line and turn it
 * into a torso just under the head.
 */
export const gondola: Sight = (stage) =>
  path('M-104-40Q-76-8-20-12H40Q84-14 100-50l9 3Q96 10 30 10H-30Q-92 8-104-40z', '#22323f') +
  path('M0-12v-16h40v15z', stage.tone('#d9534f')) +
  stroke('M-62-14v-26M-44-66L-98 22', '#22323f', 6) +
  stroke('M-62-42v-16', stage.tone('#ffffff'), 14, { 'stroke-linecap': 'round' }) +
  path(circle(-62, -73, 7) + box(-74, -80, 24, 4), stage.tone('#f2c48d'))

/**
 * Thick dashed lines make the windows: 26 on and 7 off over a length of 164 gives five on each
 * deck. The dashes start afresh with each line, so the decks align.
 */
export const doubleDecker: Sight = (stage) =>
  path('M-90-10V-88q0-12 12-12H76q14 0 14 14V-10z', stage.tone('#e2433a')) +
  stroke('M-80-79H84M-80-42H84', hollow(stage, '#d9f0f2'), 19, { 'stroke-dasharray': '26 7' }) +
  path(circle(-52, -10, 14) + circle(54, -10, 14), '#22323f')
