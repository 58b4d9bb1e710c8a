/*
 * Draws two bridges that span the whole frame, with y as their lower reference line and height
 * measured upwards from it. Both gather many small shapes into a few path strings before painting,
 * so that one fill or stroke serves them together. The stone bridge repeats a bay of the given
 * span, while the hanging one has fixed pylon positions.
 */
import { darken, lighten } from './color'
import { type Stage } from './stage'
import { box, line, path, short, stroke } from './svg'

/** A stone bridge of even arches, its foot in the water. */
export function archBridge(
  stage: Stage,
  y: number,
  height: number,
  span: number,
  color = '#e9d6ba',
): string {
  const { frame } = stage
  const stone = stage.tone(color)
  const width = frame.right - frame.left
  let [arches, soffits] = ['', '']
  // The start is rounded outwards, so the first bay begins at or beyond the left edge, and an arch
  // is always centred on 0. With a left edge of -400 and a span of 150 the bays start at -525,
  // -375, -225 and -75.
  for (let x = -Math.ceil(-frame.left / span) * span - span / 2; x < frame.right; x += span) {
    // An opening takes 0.82 of the span and leaves 0.09 on each side, so the piers between
    // openings are 0.18 wide. Its crown is a half ellipse that rises 0.62 of the height above
    // sides of 0.12.
    arches += `M${short(x + span * 0.09)} ${short(y + 1)}v${short(-height * 0.12)}a${short(span * 0.41)} ${short(height * 0.62)} 0 0 1 ${short(span * 0.82)} 0v${short(height * 0.12)}z`
    soffits += `M${short(x + span * 0.09)} ${short(y - height * 0.11)}a${short(span * 0.41)} ${short(height * 0.62)} 0 0 1 ${short(span * 0.82)} 0`
  }
  // The arches are cut out of the wall, so that the river runs on behind them.
  return (
    path(
      box(frame.left, y - height, width, height) + arches,
      stage.down(lighten(stone, 0.1), darken(stone, 0.12)),
      { 'fill-rule': 'evenodd' },
    ) +
    stroke(soffits, darken(stone, 0.25), 4) +
    path(box(frame.left, y - height - 3, width, 6), lighten(stone, 0.45)) +
    path(box(frame.left, y - height + 3, width, 3), stage.light.shadow, { opacity: 0.2 })
  )
}

/** A long bridge that hangs from two tall pylons. */
export function hangingBridge(stage: Stage, y: number, height: number, distance = 0): string {
  const { frame } = stage
  const steel = stage.tone('#d98670', distance)
  let [cables, hangers] = ['', '']
  const pylons = [-190, 230]
  const sag = (from: number, to: number) => {
    // The control point lies 1.62 heights below the cable's ends, and a quadratic curve goes half
    // that way, so the cable sags by 0.81 of the height.
    cables += `M${from} ${short(y - height)}Q${(from + to) / 2} ${short(y + height * 0.62)} ${to} ${short(y - height)}`
    for (let x = from + 20; x < to; x += 20) {
      const share = (x - from) / (to - from)
      // This is the same curve written as a formula, so hangers start exactly on the cable.
      // Halfway, 4 * 0.5 * 0.5 gives 1 and the full 0.81; for a height of 150 the hanger there is
      // 28.5 long. The factor must change along with the 0.62 above.
      const drop = 4 * share * (1 - share) * height * 0.81
      hangers += stage.near(x, 1, line(x, y - height + drop, x, y))
    }
  }
  // The three spans are 420 wide each and share their end points, so the cables join at the
  // pylons. The outer ends at -610 and 650 get pylons of their own below.
  sag(-610, -190)
  sag(-190, 230)
  sag(230, 650)
  return (
    stroke(hangers, steel, 1, { opacity: 0.7 }) +
    stroke(cables, steel, 3) +
    path(box(frame.left, y - 3, frame.right - frame.left, 7), steel) +
    path(
      [...pylons, -610, 650]
        .map(
          (x) =>
            box(x - 8, y - height - 8, 5, height + 34) +
            box(x + 3, y - height - 8, 5, height + 34) +
            box(x - 8, y - height * 0.7, 16, 4) +
            box(x - 8, y - height * 0.3, 16, 4),
        )
        .join(''),
      darken(steel, 0.06),
    )
  )
}
