/*
 * Paints a cabin with two facing seats and a table, layered from the back wall to the furniture.
 * Two stages are in play: a copy with indoor light colours the room, while the original supplies
 * the sky behind the windows. The wall meets the floor at y = 0, and the whole picture is enlarged
 * around that origin.
 */
import { darken, lighten } from '../shared/color'
import { type Decor } from '../shared/decor'
import { glow } from '../shared/furniture'
import { indoors } from '../shared/interior'
import { type Stage } from '../shared/stage'
import { box, ellipse, group, path, roundBox } from '../shared/svg'

/** Two seats that face each other across a table, under a row of small windows. */
export function jetCabin(stage: Stage, decor: Decor): string {
  const { frame, light } = stage
  // Colours for things in the cabin must be taken from this stage, or they would keep the light
  // from outside.
  const room = stage.part({ light: indoors(light) })
  const wall = room.tone('#f4ecdf')
  const carpet = room.tone(lighten(decor.accent, 0.25))
  const width = frame.right - frame.left
  // The outlines serve twice, as the visible windows and as the clip for the clouds. Each is 62
  // wide around its x, so the first runs from -331 to -269.
  const panes = [-300, -180, -60, 60, 180, 300]
    .map((x) => roundBox(x - 31, -196, 62, 86, 29))
    .join('')
  // The clouds sit slightly off the centres of the windows and may stick out: the first reaches
  // -258, past its window's edge at -269, and the clip cuts it there.
  const clouds = [-292, -170, -70, 66, 170, 306].map(
    (x) => ellipse(x, -122, 24, 12) + ellipse(x + 14, -116, 20, 12),
  )
  // The ceiling's height is -262 - frame.top, so the frame has to reach above -262. The table
  // comes after the seats and stands in front of them.
  return group(
    path(
      box(frame.left, frame.top, width, -frame.top),
      room.down(lighten(wall, 0.4), wall, darken(wall, 0.06)),
    ) +
      path(box(frame.left, frame.top, width, -262 - frame.top), darken(wall, 0.04)) +
      path(box(frame.left, -264, width, 6), room.dark ? '#ffe7b3' : lighten(wall, 0.7)) +
      path(panes, stage.overHeight(-200, -100, ...light.sky), {
        stroke: lighten(wall, 0.6),
        'stroke-width': 9,
      }) +
      group(path(clouds.join(''), '#ffffff', { opacity: 0.7 }), {
        'clip-path': stage.within(panes),
      }) +
      path(
        box(frame.left, -78, width, 78),
        room.down(room.tone(decor.wood), darken(room.tone(decor.wood), 0.14)),
      ) +
      path(box(frame.left, -82, width, 6), lighten(wall, 0.5)) +
      path(box(frame.left, 0, width, frame.bottom + 1), room.down(darken(carpet, 0.2), carpet)) +
      [-240, 240].map((x) => glow(room, x, -250, 150)).join('') +
      seat(room, -176, 1, decor) +
      seat(room, 176, -1, decor) +
      table(room, decor),
    { transform: 'scale(1.16)' },
  )
}

function seat(stage: Stage, x: number, side: 1 | -1, decor: Decor): string {
  const leather = stage.tone('#fbf3e6')
  // The shape faces right, and side -1 flips it around its own origin before it is moved. The
  // cushion's front edge at 64 thus lands at -112 for the left seat and at 112 for the right one.
  return group(
    path(ellipse(0, 64, 84, 9), stage.light.shadow, { opacity: 0.22 }) +
      path(roundBox(-34, 38, 68, 26, 6), darken(leather, 0.4)) +
      path('M-62 16L-92-118Q-94-140-74-142T-48-124L-18 10z', darken(leather, 0.08)) +
      path(roundBox(-96, -152, 44, 40, 14), leather) +
      path(roundBox(-58, 2, 122, 38, 16), stage.down(leather, darken(leather, 0.12))) +
      path(
        'M-66 4Q-68-28-50-30H30Q44-30 44-20T32-10H-28V24H-52Q-64 22-66 4z',
        lighten(leather, 0.3),
        {
          stroke: darken(leather, 0.14),
          'stroke-width': 1.6,
        },
      ) +
      path('M-44-32l-12-46q22-12 36 2l6 44z', stage.tone(decor.accent)),
    { transform: `translate(${x} 22)scale(${side} 1)` },
  )
}

function table(stage: Stage, decor: Decor): string {
  const wood = stage.tone(decor.wood)
  // The glass ends at y = -7, just above the table top at -6. The plate comes before the fruit,
  // which lies on it.
  return (
    path(ellipse(0, 84, 46, 6), stage.light.shadow, { opacity: 0.22 }) +
    path(box(-6, 4, 12, 78), darken(wood, 0.3)) +
    path(roundBox(-68, -6, 136, 11, 5), lighten(wood, 0.15)) +
    path('M-40-44h13l-2 15q-2 4-3 4v15h5v3h-13v-3h5v-15q-1 0-3-4z', stage.tone('#f3d795')) +
    path(ellipse(18, -8, 30, 4), stage.tone('#fffaf0')) +
    path(ellipse(8, -14, 7, 7) + ellipse(20, -14, 7, 7), stage.tone('#ef8f7c')) +
    path(ellipse(14, -22, 7, 7) + ellipse(30, -13, 6, 6), stage.tone('#f0b765'))
  )
}
