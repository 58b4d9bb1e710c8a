/*
 * Draws furniture for a room whose wall meets the floor at y = 0, each piece as SVG text. The bed
 * and the nightstand are tied to that line and take only an x, while the other pieces are also
 * told their height in the picture. Within a piece the parts are joined from back to front, since
 * later paths cover earlier ones. Lamps get their shine from one shared helper that returns
 * nothing unless the stage is dark, so they call it without checking.
 */
import { darken, lighten, mix } from './color'
import { type Decor } from './decor'
import { greens } from './plants'
import { type Stage } from './stage'
import { box, circle, ellipse, group, path, polygon, roundBox, short, stroke } from './svg'

/** A bed seen from its foot. Its head stands at the wall. */
export function bed(
  stage: Stage,
  x: number,
  width: number,
  decor: Decor,
  headboard: 'soft' | 'wood' | 'round',
): string {
  const half = width / 2
  // The foot end is 13 percent wider than the head end, which makes the bed come towards the
  // viewer.
  const near = half * 1.13
  const linen = stage.tone('#fdfaf3')
  const accent = stage.tone(decor.accent)
  const wood = stage.tone(decor.wood)
  // Above 130 there are two pillows, otherwise one in the middle. A width of 160 gives centres at
  // -38.4 and 38.4 with pillows 65.6 wide, which leaves a gap of 11.2 between them.
  const pillows = width > 130 ? [-half * 0.48, half * 0.48] : [0]
  const pillow = width > 130 ? half * 0.82 : half * 1.3
  // Each headboard is a function, so only the chosen one is built, at its place in the drawing
  // order below. All of them end at y = 0, and the mattress hides their lower part.
  const head = {
    soft: () =>
      path(
        roundBox(-half - 9, -112, width + 18, 112, 12),
        mix(accent, stage.tone(decor.wall), 0.25),
      ) +
      stroke(
        Array.from(
          { length: 5 },
          (_, index) => `M${short(-half - 9 + ((width + 18) * (index + 1)) / 6)}-110v80`,
        ).join(''),
        darken(accent, 0.25),
        1.6,
        { opacity: 0.4 },
      ),
    wood: () =>
      path(roundBox(-half - 13, -100, width + 26, 100, 4), wood) +
      path(box(-half - 13, -66, width + 26, 2), darken(wood, 0.25)) +
      path(box(-half - 13, -100, width + 26, 5), lighten(wood, 0.25)),
    round: () =>
      path(
        `M${short(-half - 8)} 0v-62q0-66 ${short(half + 8)}-66t${short(half + 8)} 66v62z`,
        wood,
      ) +
      path(
        `M${short(-half + 2)} 0v-60q0-56 ${short(half - 2)}-56t${short(half - 2)} 56v60z`,
        lighten(wood, 0.3),
      ),
  }[headboard]
  const runnerTop = -6
  // The mattress widens from half at y = -46 to near at y = 16, over 62 units. The same slope at
  // runnerTop keeps the runner flush with its edges: a half of 80 gives about 86.7. If the
  // mattress corners move, the 46 and the 62 have to follow.
  const runnerHalf = half + ((near - half) * (runnerTop + 46)) / 62
  // Drawn around x = 0 and then moved sideways only, so the numbers for y are already those of the
  // room.
  return group(
    path(ellipse(8, 64, near * 1.12, 9), stage.light.shadow, { opacity: 0.22 }) +
      head() +
      path(box(-near + 8, 50, 8, 16) + box(near - 16, 50, 8, 16), darken(wood, 0.25)) +
      path(
        polygon([
          [-half, -46],
          [half, -46],
          [near, 16],
          [near, 54],
          [-near, 54],
          [-near, 16],
        ]),
        linen,
      ) +
      path(roundBox(-near, 14, near * 2, 42, 6), darken(linen, 0.07)) +
      path(pillows.map((px) => roundBox(px - pillow / 2, -78, pillow, 40, 13)).join(''), linen, {
        stroke: darken(linen, 0.12),
        'stroke-width': 1.4,
      }) +
      path(
        pillows.map((px) => roundBox(px - pillow * 0.3, -62, pillow * 0.6, 29, 9)).join(''),
        accent,
      ) +
      path(
        `M${short(-half * 1.01)}-36q${short(half)} 7 ${short(half * 2.02)} 0l1 9q${short(-half)} 7 ${short(-half * 2.04)} 0z`,
        darken(linen, 0.09),
      ) +
      path(
        polygon([
          [-runnerHalf, runnerTop],
          [runnerHalf, runnerTop],
          [near, 16],
          [near, 48],
          [-near, 48],
          [-near, 16],
        ]),
        accent,
      ) +
      path(box(-near, 16, near * 2, 32), darken(accent, 0.16)) +
      path(roundBox(-near, 54, near * 2, 6, 2), wood),
    { transform: `translate(${short(x)} 0)` },
  )
}

export function nightstand(stage: Stage, x: number, decor: Decor): string {
  const wood = stage.tone(decor.wood)
  // The legs end at y = 18, in front of the wall line, and the lamp stands on the table top at
  // -38.
  return (
    path(ellipse(x + 3, 16, 27, 5), stage.light.shadow, { opacity: 0.2 }) +
    path(box(x - 17, -2, 4, 18) + box(x + 13, -2, 4, 18), darken(wood, 0.3)) +
    path(roundBox(x - 21, -38, 42, 40, 3), wood) +
    path(box(x - 21, -38, 42, 4), lighten(wood, 0.25)) +
    stroke(
      `M${short(x - 17)}-16h34M${short(x - 4)}-25h8M${short(x - 4)}-7h8`,
      darken(wood, 0.3),
      1.6,
    ) +
    tableLamp(stage, x, -38)
  )
}

function tableLamp(stage: Stage, x: number, foot: number): string {
  // The body reaches from the foot up 18 units, exactly to the lower edge of the shade; the glow
  // is centred on the middle of the shade and drawn last, so it lies over both.
  return (
    path(ellipse(x, foot - 9, 7, 9), stage.tone('#6fa8a3')) +
    path(
      `M${short(x - 9)} ${short(foot - 42)}h18l6 24h-30z`,
      stage.dark ? '#ffe7b3' : stage.tone('#fbf1dd'),
    ) +
    glow(stage, x, foot - 30, 78)
  )
}

export function pendant(stage: Stage, x: number, y: number, size: number, color: string): string {
  // The cord hangs from the upper edge of the frame down to y, the top of the shade. The shade is
  // size high and twice as wide, so a size of 20 gives 40 by 20 and a glow with a radius of 80.
  return (
    stroke(`M${short(x)} ${short(stage.frame.top)}V${short(y)}`, stage.tone('#6b5a50'), 1.8) +
    path(
      `M${short(x - size)} ${short(y + size)}q0-${short(size)} ${short(size)}-${short(size)}t${short(size)} ${short(size)}z`,
      stage.tone(color),
    ) +
    path(
      ellipse(x, y + size, size * 0.55, size * 0.14),
      stage.dark ? '#fff0c8' : stage.tone('#fbf1dd'),
    ) +
    glow(stage, x, y + size * 1.2, size * 4)
  )
}

export function glow(stage: Stage, x: number, y: number, radius: number): string {
  // The last stop is fully transparent, so the circle fades out without a visible rim.
  return stage.dark
    ? path(circle(x, y, radius), stage.outwards('#ffdf9c99', '#ffd58a33', '#ffd58a00'))
    : ''
}

export function rug(
  stage: Stage,
  x: number,
  y: number,
  width: number,
  depth: number,
  color: string,
): string {
  const wool = stage.tone(color)
  // The back edge is shorter than the front by 0.35 of the depth on both sides: 200 wide and 40
  // deep gives 172 at the back. An inset moves edges less in y than in x, to match the flat view.
  // The border's inset of 13 needs a depth above 11.7, or its front and back edges would swap.
  const shape = (inset: number) =>
    polygon([
      [x - width / 2 + inset + depth * 0.35, y + inset * 0.4],
      [x + width / 2 - inset - depth * 0.35, y + inset * 0.4],
      [x + width / 2 - inset * 0.8, y + depth - inset * 0.5],
      [x - width / 2 + inset * 0.8, y + depth - inset * 0.5],
    ])
  return path(shape(0), wool) + stroke(shape(13), lighten(wool, 0.45), 3, { opacity: 0.8 })
}

export function armchair(stage: Stage, x: number, foot: number, color: string, width = 74): string {
  const cloth = stage.tone(color)
  const half = width / 2
  // Only the width can change; heights are fixed, with the back reaching 82 above the foot. The
  // arms come last because they overlap the back and the seat.
  return (
    path(ellipse(x + 4, foot, half * 1.15, 6), stage.light.shadow, { opacity: 0.22 }) +
    stroke(
      `M${short(x - half + 9)} ${short(foot - 14)}v14M${short(x + half - 9)} ${short(foot - 14)}v14`,
      stage.tone('#8a5f47'),
      4,
    ) +
    path(roundBox(x - half + 6, foot - 82, width - 12, 60, 14), darken(cloth, 0.1)) +
    path(roundBox(x - half + 8, foot - 42, width - 16, 17, 6), lighten(cloth, 0.16)) +
    path(roundBox(x - half + 6, foot - 27, width - 12, 15, 4), cloth) +
    path(
      roundBox(x - half, foot - 53, 14, 41, 7) + roundBox(x + half - 14, foot - 53, 14, 41, 7),
      cloth,
    )
  )
}

/** A tall plant with broad leaves in a basket. */
export function housePlant(stage: Stage, x: number, foot: number, height: number): string {
  const leaves = stage.tone(greens.leaf)
  const layers: [string, string] = ['', '']
  for (let index = 0; index < 9; index++) {
    // Nine leaves fan out from about 20 to 160 degrees, with the fifth upright.
    const angle = 0.35 + index * 0.305
    const reach = height * stage.random.between(0.52, 0.7)
    // The sine is negated because y grows downwards, and 0.72 keeps the plant narrower than it is
    // tall.
    const [dx, dy] = [Math.cos(angle) * reach * 0.72, -Math.sin(angle) * reach]
    // An offset at right angles to the leaf, a fifth of its length. The way out bends to one side
    // and the way back to the other, which gives the leaf its belly.
    const [wx, wy] = [dy * 0.2, -dx * 0.2]
    // Odd leaves go into the second layer, which is painted brighter and over the first. The stems
    // start just below the rim, so the pot drawn later hides their ends.
    layers[index % 2 ? 1 : 0] +=
      `M${short(x)} ${short(foot - height * 0.26)}q${short(dx / 2 + wx)} ${short(dy / 2 + wy)} ${short(dx)} ${short(dy)}q${short(-dx / 2 - wx)} ${short(-dy / 2 - wy)} ${short(-dx)} ${short(-dy)}z`
  }
  const pot = height * 0.15
  return (
    path(ellipse(x + 3, foot, pot * 1.4, 5), stage.light.shadow, { opacity: 0.2 }) +
    path(layers[0], darken(leaves, 0.25)) +
    path(layers[1], leaves) +
    path(
      roundBox(x - pot, foot - height * 0.27, pot * 2, height * 0.27, pot * 0.4),
      stage.tone('#e5c9a4'),
    ) +
    stroke(
      `M${short(x - pot)} ${short(foot - height * 0.17)}h${short(pot * 2)}`,
      stage.tone('#c9a57c'),
      3,
    )
  )
}
