/*
 * Composes a sea view with four islands, a lighthouse, two sailboats and a ferry, joined from back
 * to front. island and ferry draw around their own origin, with the water at y = 0, and a
 * transform then puts them in place. Village and plants vary with the stage's random numbers,
 * while the ferry's shape is fixed.
 */
import { sailboat } from '../shared/boats'
import { darken, lighten } from '../shared/color'
import { hills, water } from '../shared/land'
import { lighthouse } from '../shared/landmarks'
import { bushes, greens } from '../shared/plants'
import { sky } from '../shared/sky'
import { type Stage } from '../shared/stage'
import { arch, box, ellipse, group, path, short, stroke } from '../shared/svg'
import { cypress } from '../shared/trees'
import { glassPaint, lampGlow, lampPaint } from '../shared/windows'

/** A ferry between islands with white villages. */
export function islands(stage: Stage): string {
  // The hills end 2 below the horizon and the water is painted after them, which hides the seam.
  // The islands' feet are larger numbers than -70, so they lie in the water and not above it.
  const horizon = -70
  return (
    sky(stage, horizon) +
    hills(stage, { foot: horizon + 2, height: 90, color: '#7fa9b0', distance: 0.6 }) +
    water(stage, horizon, undefined, '#2fa0b5') +
    island(stage, -560, -44, 1) +
    island(stage, -205, -36, 0.8) +
    island(stage, 300, -22, 1.25) +
    island(stage, 690, -48, 0.9) +
    lighthouse(stage, -92, -38, 74) +
    sailboat(stage, -250, 40, 110) +
    sailboat(stage, 430, 60, 120, '#f6d9b8') +
    ferry(stage, 30, 70)
  )
}

function island(stage: Stage, x: number, foot: number, scale: number): string {
  const { random } = stage
  const rock = stage.tone('#c9b08a', 0.1)
  const white = stage.tone('#fffaf1')
  const blue = stage.tone('#3f8fb8')
  // The highest row comes first, so that the houses further down stand in front of it. Rows 2, 1
  // and 0 hold 3, 5 and 7 houses, on bases at -52, -32 and -12.
  const houses = [2, 1, 0].map((row) => {
    let [walls, shades, openings, domes] = ['', '', '', '']
    for (let place = -3 + row; place <= 3 - row; place++) {
      // Houses are 23 wide and 25 apart before the random shift, so neighbours may overlap by up
      // to 6 or leave a gap of up to 10.
      const left = place * 25 - 11 + random.between(-4, 4)
      const height = random.between(20, 27)
      const base = -12 - row * 20
      // The extra 6 carries the wall below its base, behind the row in front.
      walls += box(left, base - height, 23, height + 6)
      shades += box(left + 16, base - height, 7, height + 6)
      openings += box(left + 5, base - height + 7, 5, 8)
      // The dome reaches 1 below the top of the wall. Domes are painted before walls, so that
      // lower edge disappears.
      if (random.chance(0.22)) domes += arch(left + 3, base - height - 9, 17, 10)
    }
    return (
      path(domes, blue) +
      path(walls, darken(white, row * 0.07)) +
      path(shades, stage.light.shadow, { opacity: 0.16 }) +
      path(openings, stage.dark ? lampPaint(stage) : blue)
    )
  })
  // The scale is applied before the shift, so an island grows around its foot and stays at the
  // given x. The rock is 364 wide, which makes 455 at a scale of 1.25.
  return group(
    path(
      'M-180 0Q-150-30-104-40Q-66-96 0-92T104-44Q150-30 184 0z',
      stage.down(lighten(rock, 0.1), darken(rock, 0.12)),
    ) +
      houses.join('') +
      [-128, 112, 130].map((left) => cypress(stage, left, -14, random.between(34, 52))).join('') +
      bushes(stage, -140, 140, -2, 14, greens.olive) +
      path(ellipse(0, 0, 186, 5), '#ffffff', { opacity: 0.45 }),
    { transform: `translate(${x} ${foot})scale(${scale})` },
  )
}

function ferry(stage: Stage, x: number, waterline: number): string {
  const white = stage.tone('#fffdf8')
  const blue = stage.tone('#2f7f9d')
  // The same paint serves the three rows of windows. These are dashed lines as thick as a window
  // is high: '11 5' over a length of 142 gives nine windows.
  const glass = stage.dark ? lampPaint(stage) : glassPaint(stage)
  // The hull ends at y = 0, on the waterline. The white streaks come last and lie over its foot.
  return group(
    path('M-20-104h30l-6-34h-24z', stage.tone('#ef8f7c')) +
      path('M-24-126h28l2 9h-28z', white) +
      path('M-84-76h150q16 4 22 22H-90z', white) +
      stroke('M-74-66H68', glass, 9, { 'stroke-dasharray': '11 5' }) +
      path('M-60-104H40q14 2 18 28H-66z', lighten(white, 0.3)) +
      stroke('M-50-90H46', glass, 10, { 'stroke-dasharray': '11 5' }) +
      path('M-128-54H112q20-2 34-6q-14 36-34 60H-112q-14-24-16-54z', white) +
      path('M-126-34H134q-10 20-22 34H-112q-10-14-14-34z', blue) +
      stroke('M-108-43H96', glass, 8, { 'stroke-dasharray': '8 9' }) +
      lampGlow(stage, 0, -60, 120) +
      stroke('M-190 2h330M-150 10h180M-240 8h60', '#ffffff', 3, {
        opacity: 0.6,
        'stroke-linecap': 'round',
      }),
    { transform: `translate(${short(x)} ${waterline})` },
  )
}
