/*
 * Paints a bay with a yacht at anchor, from the sky and hills to the ripples in front. The ship is
 * drawn once, in a group with an id, and its reflection refers to that group. Horizon and
 * waterline tie the layers together.
 */
import { sailboat } from '../shared/boats'
import { darken, lighten } from '../shared/color'
import { hills, water } from '../shared/land'
import { bushes, greens } from '../shared/plants'
import { sky } from '../shared/sky'
import { type Stage } from '../shared/stage'
import { box, ellipse, group, path, roundBox, stroke } from '../shared/svg'
import { glassPaint, lampGlow, lampPaint } from '../shared/windows'

/** A motor yacht at anchor in a bay. */
export function yacht(stage: Stage): string {
  const { random } = stage
  // Hills and bushes have their feet 2 to 5 below this line, so the water painted afterwards
  // covers them and no gap shows.
  const horizon = -70
  // The reflection maps y to 63.8 - 0.45y, which leaves 44 in place and sends -120 to 117.8, so
  // ship and mirror image touch here. The hull in the ship's drawing ends at 44 as a fixed number
  // and has to follow any change.
  const waterline = 44
  return (
    sky(stage, horizon) +
    hills(stage, { foot: horizon + 2, height: 150, color: '#86ab9a', distance: 0.55 }) +
    hills(stage, { foot: horizon + 4, height: 70, color: '#7a9f7d', distance: 0.35 }) +
    bushes(stage, -900, 900, horizon + 5, 14, greens.olive, 0.35) +
    water(stage, horizon, undefined, '#2fa9b0') +
    sailboat(stage, random.between(-290, -230), -38, 64) +
    sailboat(stage, random.between(-180, -130), -52, 40, '#f6d9b8') +
    group(ship(stage), { id: 'ship' }) +
    `<use xlink:href="#ship" transform="matrix(1 0 0 -.45 0 ${waterline * 1.45})" opacity=".16"/>` +
    stroke(
      `M-262 ${waterline}h500M-200 ${waterline + 9}h300M-60 ${waterline + 18}h210`,
      '#ffffff',
      2.4,
      {
        opacity: 0.5,
        'stroke-linecap': 'round',
      },
    )
  )
}

function ship(stage: Stage): string {
  const { random } = stage
  // White is listed twice, which makes it likelier than the other colours. A second call could
  // pick another hull, which is why the reflection reuses the drawn group.
  const hull = stage.tone(random.pick(['#fffdf8', '#27506b', '#fffdf8', '#3f9d98', '#e9e2d6']))
  const white = stage.tone('#fffdf8')
  const teak = stage.tone('#c9996b')
  const glass = stage.dark ? lampPaint(stage) : glassPaint(stage)
  const shade = { opacity: 0.2 }
  // The decks are drawn from the top down, so each lower part covers the foot of the one above.
  // The teak edge repeats the curve along the top of the hull, and the two must change together.
  return (
    // Upper deck with its roof and radar
    stroke('M-34-120l-10-34M-14-120l-6-34M-46-152h30', white, 5, { 'stroke-linecap': 'round' }) +
    path(ellipse(-31, -158, 10, 5), white) +
    path('M-118-86L-108-116H26Q58-112 84-86z', darken(white, 0.06)) +
    path('M-100-92L-94-111H24Q48-107 66-92z', glass) +
    path(roundBox(-142, -122, 180, 8, 4), white) +
    // Main deck
    path('M-196-44L-184-86H76Q126-78 172-40z', white) +
    path('M-150-54L-142-78H72Q112-70 138-54z', glass) +
    stroke('M-96-79v26M-44-79v26M8-79v26M60-79v26', white, 3) +
    path(box(-190, -88, 272, 5), lighten(white, 0.5)) +
    path('M-184-83H80l14 5H-182z', stage.light.shadow, shade) +
    stroke('M-186-88v-15M-166-88v-15M-146-88v-15M-188-104h56', white, 2.4) +
    // Hull
    path(
      'M-262-24Q-60-34 90-40T292-62Q258-14 196 44H-236Q-256 14-262-24z',
      stage.down(lighten(hull, 0.12), darken(hull, 0.1)),
    ) +
    path('M-262-24Q-60-34 90-40T292-62l-5 8Q200-36 90-33T-261-17z', teak) +
    path('M-247 30H208L196 44H-236z', darken(hull, 0.45)) +
    stroke('M-150-3H60', glass, 9, { 'stroke-dasharray': '34 12' }) +
    path([92, 118, 144].map((x) => ellipse(x, -6, 5, 5)).join(''), glass) +
    stroke(
      'M118-44v-14M150-47v-15M182-50v-15M214-54v-15M246-58v-15M116-58Q190-62 262-76',
      white,
      2,
    ) +
    // Stern with a flag
    stroke('M-252-26l-10-40', white, 2.4) +
    path('M-262-66q-12-6-22 0t-20 0l4 15q10 5 20 0t21 0z', stage.tone('#ef8f7c')) +
    lampGlow(stage, -20, -66, 150) +
    lampGlow(stage, -200, -60, 60)
  )
}
