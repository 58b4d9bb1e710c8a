/*
 * Draws huts over a lagoon, from the sky and far hills through the island and the boardwalk to the
 * huts. Depth comes from numbers alone: what is nearer stands lower in the picture and is larger.
 * The huts share one thatch colour, and `hut` draws each at one size before it is scaled and moved
 * into place.
 */
import { darken, lighten } from '../shared/color'
import { ribbon } from '../shared/forecourt'
import { hills, water } from '../shared/land'
import { bushes, greens } from '../shared/plants'
import { sky } from '../shared/sky'
import { type Stage } from '../shared/stage'
import { box, ellipse, group, line, path, short, stroke } from '../shared/svg'
import { palm } from '../shared/trees'
import { glassPaint, lampGlow, lampPaint, wall } from '../shared/windows'

/** Huts on stilts in a shallow lagoon, joined by a boardwalk. */
export function bungalows(stage: Stage): string {
  const { random } = stage
  const horizon = -70
  const roof = random.pick(['#c9a26c', '#b58a5e', '#d3b483'])
  // Listed from far to near, with the foot sinking and the size growing, because a later hut is
  // painted over an earlier one.
  const huts: [x: number, foot: number, size: number][] = [
    [random.between(-150, -130), -34, 0.5],
    [random.between(-20, 10), -16, 0.72],
    [random.between(165, 195), 22, 1.25],
  ]
  // This is the farthest and smallest hut, so it goes in at the start of the list; at the end it
  // would be painted over nearer ones.
  if (random.chance(0.6)) huts.unshift([-255, -44, 0.38])
  return (
    sky(stage, horizon) +
    hills(stage, {
      foot: horizon + 2,
      height: random.between(40, 110),
      color: '#5f9f8f',
      distance: 0.6,
    }) +
    water(stage, horizon, undefined, '#38b6b4') +
    island(stage, horizon) +
    boardwalk(stage) +
    huts.map(([x, foot, size]) => hut(stage, x, foot, size, roof)).join('')
  )
}

/**
 * The beach lies 12 below the horizon, and the palms stand at fixed places with random heights.
 */
function island(stage: Stage, horizon: number): string {
  const { random } = stage
  const y = horizon + 12
  return (
    path(ellipse(-250, y, 190, 9), stage.tone('#f6e6c4', 0.1)) +
    bushes(stage, -390, -110, y, 26, greens.leaf, 0.15) +
    [-370, -325, -285, -225, -180, -150]
      .map((x) => palm(stage, x, y, random.between(90, 150), 0.12))
      .join('')
  )
}

/** The walk swings past the huts and ends under the viewer's feet. */
function boardwalk(stage: Stage): string {
  const { frame } = stage
  const wood = stage.tone('#dcb88e')
  // Runs 8 past the lower edge, so that the end of the walk stays out of sight.
  const end = frame.bottom + 8
  // Twelve points from the far end to the near one. The power of 1.5 crowds them in the distance:
  // point 5 has gone 31% of the way and not 45%. `nearness` widens the walk as it comes closer,
  // and the squared share bends it back: with `end` at 108, x goes from about -163 to -58 halfway
  // and back to -150.
  const points = Array.from({ length: 12 }, (_, index) => {
    const share = (index / 11) ** 1.5
    const nearness = 26 + (end + 44) * share
    return {
      x: -212 + nearness * 1.9 - share * share * nearness * 1.55,
      y: -44 + (end + 44) * share,
      half: nearness * 0.27,
    }
  })
  let [planks, posts] = ['', '']
  for (let index = 0; index < points.length - 1; index++) {
    // Each step joins a point to the next, which is why the loop stops one short of the last.
    const [from, to] = [points[index]!, points[index + 1]!]
    // Four planks to a step, placed between its two points. A share of 1 is left out because the
    // next step draws that plank as its 0.
    for (const share of [0, 0.25, 0.5, 0.75]) {
      const at = (key: 'x' | 'y' | 'half') => from[key] + (to[key] - from[key]) * share
      planks += `M${short(at('x') - at('half'))} ${short(at('y'))}h${short(2 * at('half'))}`
    }
    posts += line(
      from.x - from.half * 0.9,
      from.y,
      from.x - from.half * 0.9,
      from.y + from.half * 0.9,
    )
    posts += line(
      from.x + from.half * 0.9,
      from.y,
      from.x + from.half * 0.9,
      from.y + from.half * 0.9,
    )
  }
  const deck = ribbon(points)
  // The posts come first so that the deck hides their tops. The same deck is painted darker and 5
  // lower to show its thickness, and the planks go on last.
  return (
    stroke(posts, darken(wood, 0.4), 4) +
    path(deck, darken(wood, 0.25), { transform: 'translate(0 5)' }) +
    path(deck, stage.down(lighten(wood, 0.25), wood)) +
    stroke(planks, darken(wood, 0.3), 1, { opacity: 0.45 })
  )
}

/**
 * Drawn with the floor near zero and the stilts reaching 30 below it. The move stands before the
 * scaling, so `x` and `foot` are places in the picture whatever the size: at 0.5 the stilts are 15
 * long, but the hut stays where it was put.
 */
function hut(stage: Stage, x: number, foot: number, size: number, thatch: string): string {
  const wood = stage.tone('#b98860')
  const straw = stage.tone(thatch)
  const stilts = [-62, -30, 2, 34, 64].map((dx) => line(dx, 0, dx, 30)).join('')
  // The strands fan out from the ridge to the eaves: the outermost goes from about 18 to 74 from
  // the middle.
  const strands = [-52, -34, -17, 0, 17, 34, 52]
    .map((dx) => line(dx * 0.34, -112, dx * 1.42, -56))
    .join('')
  // The roof is painted after the wall and the shadow under the eaves, so it overlaps both; the
  // railing and the ladder come in front.
  return group(
    path(ellipse(4, 32, 84, 7), stage.light.shadow, { opacity: 0.22 }) +
      stroke(stilts, darken(wood, 0.35), 4) +
      path(box(-78, -5, 156, 8), lighten(wood, 0.25)) +
      path(box(-78, 3, 156, 4), darken(wood, 0.2)) +
      wall(stage, -52, -60, 104, 55, '#c99a70') +
      path(box(-38, -48, 76, 43), stage.dark ? lampPaint(stage) : glassPaint(stage)) +
      stroke('M-38-48v43M-13-48v43M13-48v43M38-48v43M-38-48h76', stage.tone('#fbf1df'), 2.4) +
      path(box(-52, -60, 104, 8), stage.light.shadow, { opacity: 0.3 }) +
      path(
        'M-84-52Q-46-78-26-116Q0-122 26-116Q46-78 84-52Q0-62-84-52z',
        stage.across(lighten(straw, 0.14), darken(straw, 0.12)),
      ) +
      stroke(strands, darken(straw, 0.25), 1.4, { opacity: 0.45 }) +
      path('M-30-113Q0-126 30-113L24-106Q0-114-24-106z', darken(straw, 0.2)) +
      stroke('M-78-5v-17M-60-5v-17M60-5v-17M78-5v-17M-78-20h18M60-20h18', wood, 2.5) +
      stroke('M70 3l10 27M62 5l10 27M65 12h9M69 21h9', wood, 2.4) +
      lampGlow(stage, 0, -28, 92),
    { transform: `translate(${short(x)} ${short(foot)})scale(${Math.round(size * 100) / 100})` },
  )
}
