/*
 * Builds a palace scene as one SVG string. The main function joins the strings of its helpers, and
 * what comes later in the string covers what came before, so the concatenation runs from sky to
 * foreground. The helpers share the stage and draw from its random numbers in turn, so adding or
 * moving a draw changes the parts that follow. Heights are negative, because y grows downwards
 * from the ground line at 0.
 */
import { darken, lighten } from '../shared/color'
import { fountain, groundLines, lantern } from '../shared/forecourt'
import { ground, water } from '../shared/land'
import { hipRoof, roofColors } from '../shared/roofs'
import { sky } from '../shared/sky'
import { type Stage, widestReach } from '../shared/stage'
import { arch, box, circle, group, path, short, stroke } from '../shared/svg'
import { cypress } from '../shared/trees'
import { lampGlow, lampPaint, wall, windows } from '../shared/windows'

/** A small palace with arcades, on a quiet square or on a canal. */
export function palazzo(stage: Stage): string {
  const { random } = stage
  const onCanal = random.chance(0.5)
  // The palace is made before the things behind it and joined in later. The order of calls decides
  // which random numbers a part gets; the order of joining decides what it covers.
  const house = palace(stage)
  const behind =
    sky(stage, 0) +
    domes(stage) +
    [-330, -300, 296, 338].map((x) => cypress(stage, x, 0, random.between(150, 220), 0.15)).join('')
  const neighbours = row(stage)
  if (!onCanal) {
    return (
      behind +
      neighbours +
      ground(stage, 0, '#ead9c0') +
      groundLines(stage, 0, '#c9ab8d', 0.2) +
      house +
      fountain(stage, random.pick([-150, 150]), 74, 110) +
      lantern(stage, -215, 24, 74) +
      lantern(stage, 225, 24, 74)
    )
  }
  // The group must keep the id `quay`, because the `use` element draws it a second time as a
  // reflection. The matrix turns y into 20 - 0.6y: a foot at 0 lands on 20, a roof at -250 on 170.
  // It follows the water so that it lies on top of it.
  return (
    behind +
    group(neighbours + house, { id: 'quay' }) +
    ground(stage, 0, '#d9c3a8') +
    water(stage, 16, undefined, '#3a9c9b') +
    `<use xlink:href="#quay" transform="matrix(1 0 0 -.6 0 20)" opacity=".22"/>` +
    poles(stage)
  )
}

function domes(stage: Stage): string {
  const { random } = stage
  const color = stage.tone('#c79b84', 0.55)
  let data = ''
  for (const x of [-420, -210, 190, 400, 640, -680]) {
    const radius = random.between(24, 44)
    // With a top from -215 to -150, the 300 high boxes end well below 0, where the ground painted
    // later hides their feet.
    const top = -random.between(150, 215)
    data +=
      arch(x - radius, top - radius, 2 * radius, radius * 1.3) +
      box(x - radius * 1.15, top + radius * 0.2, radius * 2.3, 300) +
      box(x - 1.5, top - radius - 16, 3, 18) +
      box(x + radius * 1.6, top - 40, 20, 300)
  }
  return path(data, color)
}

function row(stage: Stage): string {
  const { random } = stage
  let houses = ''
  for (const side of [-1, 1]) {
    // Here x is the distance from the middle. It starts at 178, the largest half width that the
    // palace can have, so no neighbour begins behind it.
    for (let x = 178; x < widestReach;) {
      const width = random.between(90, 140)
      const height = random.between(105, 160)
      // On the left the house is mirrored: at x 178 and width 100 it runs from -278 to -178.
      const left = side < 0 ? -x - width : x
      const color = random.pick(['#eec9a6', '#e8b79a', '#f2dcb8', '#dfc4b4'])
      houses += stage.near(
        left + width / 2,
        width,
        wall(stage, left, -height, width, height + 2, color) +
          windows(stage, {
            x: left + 6,
            y: -height + 8,
            width: width - 12,
            height: height - 14,
            columns: 3,
            rows: 3,
            size: [0.34, 0.56],
            shutters: '#6f9f8f',
          }) +
          hipRoof(stage, left, -height, width, 20, roofColors.tile, 14),
      )
      x += width
    }
  }
  return houses
}

function palace(stage: Stage): string {
  const { random } = stage
  const half = random.between(150, 178)
  const color = random.pick(['#eab69a', '#f1cf9f', '#f6e8d3', '#d99a84', '#e9c3b5'])
  const trim = '#fff7ea'
  const columns = random.pick([5, 7])
  const top = -random.between(236, 268)
  // Three floors take most of the height and the rest is left for the cornice: a top of -252 gives
  // floors of 80, so 12 remain.
  const floor = -top / 3.15
  const glassDoors = Array.from({ length: columns }, (_, index) => {
    // The margin of 8 and the number of columns are those of the windows above, which keeps doors
    // and windows in line. With half 158 and 5 columns a step is 60, and a door takes 43.2 of it
    // with 8.4 free on both sides.
    const step = (2 * half - 16) / columns
    return arch(-half + 8 + step * (index + 0.14), -floor + 8, step * 0.72, floor - 8)
  })
  return (
    wall(stage, -half, top, 2 * half, 2 - top, color) +
    path(box(-half, -floor, 2 * half, floor), darken(stage.tone(color), 0.08)) +
    path(
      glassDoors.join(''),
      stage.dark
        ? lampPaint(stage)
        : stage.down(darken(stage.tone(color), 0.62), darken(stage.tone(color), 0.4)),
      {
        stroke: stage.tone(trim),
        'stroke-width': 3.5,
      },
    ) +
    windows(stage, {
      x: -half + 8,
      y: -2 * floor,
      width: 2 * half - 16,
      height: floor * 0.94,
      columns,
      rows: 1,
      size: [0.46, 0.8],
      shape: 'arched',
      frame: trim,
      railing: trim,
    }) +
    windows(stage, {
      x: -half + 8,
      y: -3 * floor + 4,
      width: 2 * half - 16,
      height: floor * 0.9,
      columns,
      rows: 1,
      size: [0.42, 0.64],
      shape: 'arched',
      frame: trim,
      shutters: random.pick(['#5f9a8c', '#7f8f7a']),
    }) +
    path(
      box(-half - 4, -floor - 3, 2 * half + 8, 5) + box(-half - 4, -2 * floor - 3, 2 * half + 8, 4),
      stage.tone(trim),
    ) +
    stroke(`M${short(-half)} ${short(top - 12)}h${short(2 * half)}`, stage.tone(trim), 14, {
      'stroke-dasharray': '4 5',
    }) +
    path(
      box(-half - 7, top - 5, 2 * half + 14, 8) + box(-half - 4, top - 22, 2 * half + 8, 4),
      lighten(stage.tone(trim), 0.1),
    ) +
    path(box(-half, top + 3, 2 * half, 8), stage.light.shadow, { opacity: 0.18 }) +
    lampGlow(stage, 0, -floor / 2, 120)
  )
}

function poles(stage: Stage): string {
  const { random } = stage
  const color = stage.tone(random.pick(['#40b5a8', '#d9705f', '#5f8fb0']))
  const spots = [-150, -118, 96, 140, 176].map((x) => [x, 44 + random.between(0, 10)] as const)
  const data = spots.map(([x, y]) => `M${short(x)} ${short(y)}V${short(y - 66)}`).join('')
  // The pale line goes first and the dashed one on top, so the gaps of 8 show as pale stripes. In
  // the other order the colour would vanish.
  return (
    stroke(data, stage.tone('#fbf5ea'), 5.5) +
    stroke(data, color, 5.5, { 'stroke-dasharray': '8 8' }) +
    path(spots.map(([x, y]) => circle(x, y - 68, 4)).join(''), stage.tone('#e9c46f')) +
    path(
      'M-110 52q40 22 96 18q60 -2 92 -26q-14 36 -60 38h-60q-52 0 -68 -30z',
      stage.tone('#2d4b55'),
    ) +
    path('M-60 62q46 12 96 -2l-4 6q-50 12 -86 2z', stage.tone('#c9614f'))
  )
}
