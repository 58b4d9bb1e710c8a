/*
 * Draws trees that stand on a given foot, with nearly all measures taken as shares of the height,
 * so that a tree keeps its proportions at any size. Each function collects shapes of one paint in
 * a string and then lays a few such paths over one another, light against dark. The distance goes
 * into the colours and leaves the size alone. roundTree and palm draw random numbers, while
 * cypress and pine give the same shape for the same arguments.
 */
import { darken, lighten, mix } from './color'
import { greens } from './plants'
import { castShadow } from './shadows'
import { type Stage } from './stage'
import { box, circle, path, type Point, polygon, short, stroke } from './svg'

export function roundTree(
  stage: Stage,
  x: number,
  foot: number,
  height: number,
  color: string = greens.leaf,
  distance = 0,
): string {
  const { random } = stage
  const reach = height * random.between(0.27, 0.33)
  const leaves = stage.tone(color, distance)
  const middle = foot - height * 0.62
  // Drawn once for the three crowns below, so their bumps point the same way and the brighter
  // layers repeat the outline of the dark one.
  const tilt = random.between(0, 6)
  // A crown is a centre circle with seven smaller ones around it, 0.9 radians apart, which makes
  // about one full turn. dx and dy are shares of the reach: with a reach of 30, -0.26 moves the
  // crown 7.8 to the left.
  const crown = (dx: number, dy: number, scale: number) => {
    let data = circle(x + dx * reach, middle + dy * reach, reach * 0.8 * scale)
    for (let index = 0; index < 7; index++) {
      const angle = tilt + index * 0.9
      data += circle(
        x + (dx + Math.cos(angle) * 0.62 * scale) * reach,
        middle + (dy + Math.sin(angle) * 0.72 * scale) * reach,
        reach * scale * (0.4 + 0.07 * Math.sin(index * 2.4 + tilt)),
      )
    }
    return data
  }
  const wood = stage.tone('#86685a', distance)
  // The stem ends half a reach below the middle, inside the centre circle of 0.8 reach. The crown
  // is painted later and hides the ends of the wood.
  const fork = middle + reach * 0.5
  return (
    castShadow(stage, x, foot, height * 0.5, height * 0.05) +
    stroke(
      `M${short(x)} ${short(foot)}V${short(fork)}M${short(x)} ${short(fork + reach * 0.5)}l${short(reach * 0.4)} ${short(-reach * 0.6)}`,
      wood,
      height * 0.035,
    ) +
    path(crown(0, 0, 1), darken(leaves, 0.2)) +
    path(crown(-0.1, -0.13, 0.83), leaves) +
    path(crown(-0.26, -0.36, 0.42), lighten(leaves, 0.1))
  )
}

export function cypress(
  stage: Stage,
  x: number,
  foot: number,
  height: number,
  distance = 0,
  color: string = greens.dark,
): string {
  const half = height * 0.1
  const leaves = stage.tone(color, distance)
  // The sign of dx picks the half: both start at the tip and close along the line at x, so they
  // meet without a gap. At a height of 100 the leaves end 3 above the foot and cover the upper 7
  // of the 10 high trunk.
  const side = (dx: number) =>
    `M${short(x)} ${short(foot - height)}c${short(dx * 0.6)} ${short(height * 0.25)} ${short(dx * 1.5)} ${short(height * 0.75)} ` +
    `${short(dx * 0.5)} ${short(height * 0.97)}H${short(x)}z`
  return (
    trunk(stage, x, foot, height * 0.1, height * 0.03, distance) +
    path(side(-half), lighten(leaves, 0.08)) +
    path(side(half), darken(leaves, 0.14))
  )
}

export function pine(
  stage: Stage,
  x: number,
  foot: number,
  height: number,
  distance = 0,
  snow = false,
): string {
  const leaves = stage.tone(greens.pine, distance)
  const bottom = foot - height * 0.1
  let bright = ''
  let shaded = ''
  let white = ''
  // Each row holds the start and end of a tier, as shares of the upper 90 percent, and its half
  // width as a share of the height. At a height of 100 with the foot at 0, the lowest tier runs
  // from -62.2 to -10 and the top one from -100 to -62.2; the middle tier overlaps both.
  for (const [from, to, half] of [
    [0.42, 1, 0.27],
    [0.2, 0.72, 0.22],
    [0, 0.42, 0.16],
  ] as const) {
    const top = foot - height + from * height * 0.9
    const base = foot - height + to * height * 0.9
    const reach = half * height
    bright += polygon([
      [x, top],
      [x, base],
      [x - reach, base - height * 0.02],
    ])
    shaded += polygon([
      [x, top],
      [x + reach, base - height * 0.02],
      [x, base],
    ])
    // Snow lies mostly on the bright left side and ends in a slanting edge, 45 to 62 percent down
    // the tier. It is collected in any case and painted when snow is set.
    white += polygon([
      [x, top],
      [x + reach * 0.1, top + (base - top) * 0.45],
      [x - reach * 0.22, top + (base - top) * 0.52],
      [x - reach * 0.6, top + (base - top) * 0.62],
    ])
  }
  return (
    path(
      box(x - height * 0.02, bottom, height * 0.04, height * 0.1),
      stage.tone('#6f5647', distance),
    ) +
    path(shaded, darken(leaves, 0.24)) +
    path(bright, leaves) +
    (snow ? path(white, stage.tone('#ffffff', distance * 0.6)) : '')
  )
}

/**
 * Without a given lean, one is drawn before the fronds take their random numbers.
 */
export function palm(
  stage: Stage,
  x: number,
  foot: number,
  height: number,
  distance = 0,
  lean = stage.random.between(-0.18, 0.18),
): string {
  const { random } = stage
  const topX = x + lean * height
  const topY = foot - height * 0.8
  // The bend shifts by a fifth of the lean, so the stem rises almost upright and turns aside near
  // the top. At a height of 200 and a lean of 0.1, the bend lies 4 to the right and the top 20.
  const bend = short(x + lean * height * 0.2)
  const half = height * 0.016
  const stem =
    `M${short(x - half * 1.6)} ${short(foot)}Q${bend} ${short(foot - height * 0.45)} ${short(topX - half)} ${short(topY)}` +
    `h${short(half * 2)}Q${short(x + lean * height * 0.2 + half * 2.4)} ${short(foot - height * 0.45)} ${short(x + half * 1.6)} ${short(foot)}z`
  const leaves = stage.tone(mix(greens.dark, greens.leaf, 0.45), distance)
  const fronds: [string, string] = ['', '']
  // Radians, with 0 to the right and 3.14 to the left. The first four are the flattest and go into
  // the darker layer behind; the last four stand steeper and are painted over them.
  const angles = [0.1, 3.05, -0.35, 3.5, 0.62, 2.5, 1.2, 1.95]
  angles.forEach((angle, index) => {
    const reach = height * random.between(0.34, 0.42)
    // The sine is subtracted because y grows downwards, and 0.42 of the reach is added so that the
    // tips hang. A reach of 80 at 0.1 ends about 29 below the crown.
    const tip: Point = [
      topX + Math.cos(angle) * reach,
      topY - Math.sin(angle) * reach * 0.62 + reach * 0.42,
    ]
    // Both edges of a frond bend towards this point, the lower one 0.3 of the reach further down.
    // The frond is thus thickest in its middle and pointed at the tip.
    const rise: Point = [
      topX + Math.cos(angle) * reach * 0.6,
      topY - Math.sin(angle) * reach * 0.75 - reach * 0.2,
    ]
    const under = reach * 0.3
    fronds[index < 4 ? 0 : 1] +=
      `M${short(topX)} ${short(topY)}Q${short(rise[0])} ${short(rise[1])} ${short(tip[0])} ${short(tip[1])}` +
      `Q${short(rise[0])} ${short(rise[1] + under)} ${short(topX)} ${short(topY + reach * 0.06)}z`
  })
  return (
    path(stem, stage.tone('#a5826a', distance)) +
    path(fronds[0], darken(leaves, 0.2)) +
    path(fronds[1], lighten(leaves, 0.06))
  )
}

function trunk(
  stage: Stage,
  x: number,
  foot: number,
  height: number,
  width: number,
  distance: number,
): string {
  return path(box(x - width / 2, foot - height, width, height), stage.tone('#8a6a54', distance))
}
