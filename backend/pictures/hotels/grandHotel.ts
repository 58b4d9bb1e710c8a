/*
 * Paints a lakeside palace and its reflection as one SVG string. The palace and its two trees are
 * put in one group with an id, and that group is drawn a second time, flipped and faint, over the
 * water. Shore, balustrade and lake are painted after the original group, and the boat comes last
 * so that it floats above the reflection. The palace is mirrored around x 0, with a corner tower
 * at each end and a domed middle.
 */
import { darken, lighten } from '../shared/color'
import { hills, mountains, water } from '../shared/land'
import { awningRow, cheerful } from '../shared/leisure'
import { bushes, greens } from '../shared/plants'
import { dormers, hipRoof, roofColors } from '../shared/roofs'
import { sky } from '../shared/sky'
import { type Stage } from '../shared/stage'
import { box, circle, group, path, short, stroke } from '../shared/svg'
import { roundTree } from '../shared/trees'
import { lampGlow, wall, windows } from '../shared/windows'

/** A palace of a hotel from the great days of travel, on the shore of a lake. */
export function grandHotel(stage: Stage): string {
  const { random, frame } = stage
  const shore = 26
  // Palace and trees draw from the same random source, so moving this call below the trees would
  // change which values each of them gets.
  const house = palace(stage)
  const trees =
    roundTree(stage, -318, 10, random.between(110, 150)) +
    roundTree(stage, 322, 10, random.between(110, 150))
  // The mirror matrix maps y to 30 - 0.55y. The house's foot at 4 lands at 27.8, just under the
  // shore at 26, and a point at -100 lands at 85. The id on the group and the reference in the use
  // element must stay the same.
  return (
    sky(stage, -40) +
    mountains(stage, { foot: -10, height: 300, color: '#7fa9ad', distance: 0.55, snow: true }) +
    hills(stage, { foot: 6, height: 100, color: '#6a9f8a', distance: 0.35 }) +
    bushes(stage, -900, 900, 10, 40, greens.dark, 0.15) +
    group(trees + house, { id: 'shore' }) +
    path(box(frame.left, 8, frame.right - frame.left, shore - 8), stage.tone('#e6d9c4')) +
    stroke(`M${short(frame.left)} 4H${short(frame.right)}`, stage.tone('#fbf5ea'), 13, {
      'stroke-dasharray': '3 5',
    }) +
    path(box(frame.left, -4, frame.right - frame.left, 3), stage.tone('#fbf5ea')) +
    water(stage, shore) +
    `<use xlink:href="#shore" transform="matrix(1 0 0 -.55 0 ${shore + 4})" opacity=".2"/>` +
    boat(stage)
  )
}

function boat(stage: Stage): string {
  const x = stage.random.between(-230, 230)
  const y = 78
  const wood = stage.tone('#a66a48')
  // Each outline has one absolute start and goes on with relative steps, so the whole boat follows
  // x. The hull's bottom is at y + 6, and the pale line on the water runs just beneath it.
  return (
    path(`M${short(x - 46)} ${y - 9}h92q-6 15 -20 15h-56q-12 0 -16 -15z`, wood) +
    path(`M${short(x - 46)} ${y - 9}h92l-2 4h-88z`, lighten(wood, 0.5)) +
    path(`M${short(x - 8)} ${y - 9}l6 -12h22l8 12z`, stage.tone('#dff0ee')) +
    stroke(`M${short(x - 58)} ${y + 8}h120`, '#ffffff', 2, {
      opacity: 0.5,
      'stroke-linecap': 'round',
    })
  )
}

function palace(stage: Stage): string {
  const { random } = stage
  const color = random.pick(['#fbf1df', '#f6dcc8', '#f3e3b9', '#eef0ea', '#f2d3cb'])
  const roof = random.pick([roofColors.slate, roofColors.copper, roofColors.slate])
  const cloth = random.pick(cheerful)
  const floors = random.whole(3, 4)
  const floorHeight = 42
  // Three floors give 4 - 126 - 8 = -130. The 8 is the space between the eaves and the first
  // window row.
  const eaves = 4 - floors * floorHeight - 8
  const half = random.between(225, 258)
  const tower = 44
  const trim = stage.tone('#fffaf0')
  // Windows and awnings get the same x, width and column count, which is what keeps an awning over
  // its window. Pass the same values to both when changing this.
  const facade = (x: number, width: number, columns: number) =>
    windows(stage, {
      x,
      y: eaves + 8,
      width,
      height: -eaves - 6,
      columns,
      rows: floors,
      size: [0.42, 0.62],
      frame: '#fffaf0',
      railing: '#5f7d88',
    }) + awningRow(stage, x, eaves + 8, width, columns, floorHeight, cloth)
  // Takes the tower's left edge. A tower is 1.5 * 44 = 66 wide, so the right one starts at half -
  // 66 to end flush with the main wall.
  const corner = (x: number) =>
    wall(stage, x, eaves - 14, tower * 1.5, 18 - eaves, lighten(color, 0.2)) +
    hipRoof(stage, x, eaves - 14, tower * 1.5, 52, roof, 20) +
    facade(x + 6, tower * 1.5 - 12, 2) +
    path(box(x - 4, eaves - 17, tower * 1.5 + 8, 5), trim)
  const dome = `M-44 ${eaves - 36}C-44 ${eaves - 84} -22 ${eaves - 98} 0 ${eaves - 102}C22 ${eaves - 98} 44 ${eaves - 84} 44 ${eaves - 36}z`
  // Roofs and dormers lie behind the walls, and the middle section goes on last because it
  // overlaps the main front. For a half of 240, each side facade is 111.6 wide and ends 58 from
  // the centre, just outside the middle wall at 56. In the middle, the upper windows end at y -38,
  // exactly where the taller ground-floor row begins.
  return (
    hipRoof(stage, -half, eaves, 2 * half, 40, roof, 18) +
    dormers(stage, -half + tower * 1.7, eaves - 5, half - tower * 1.7 - 62, 3, 16, roof) +
    dormers(stage, 62, eaves - 5, half - tower * 1.7 - 62, 3, 16, roof) +
    wall(stage, -half, eaves, 2 * half, 6 - eaves, color) +
    path(box(-half, eaves + 2, 2 * half, 6), stage.light.shadow, { opacity: 0.18 }) +
    facade(-half + tower * 1.6, half - tower * 1.6 - 58, 4) +
    facade(58, half - tower * 1.6 - 58, 4) +
    corner(-half) +
    corner(half - tower * 1.5) +
    wall(stage, -56, eaves - 34, 112, 40 - eaves, lighten(color, 0.25)) +
    path(dome, stage.across(lighten(stage.tone(roof), 0.15), darken(stage.tone(roof), 0.12))) +
    path(box(-2, eaves - 122, 4, 22) + circle(0, eaves - 124, 4), stage.tone('#e9c46f')) +
    path(box(-62, eaves - 37, 124, 6), trim) +
    path(circle(0, eaves - 16, 11), trim) +
    path(circle(0, eaves - 16, 8), stage.dark ? '#ffe3a1' : stage.tone('#4f8a96')) +
    windows(stage, {
      x: -50,
      y: eaves + 8,
      width: 100,
      height: floorHeight * (floors - 1),
      columns: 3,
      rows: floors - 1,
      size: [0.5, 0.68],
      shape: 'arched',
      frame: '#fffaf0',
      railing: '#5f7d88',
    }) +
    windows(stage, {
      x: -50,
      y: 4 - floorHeight,
      width: 100,
      height: floorHeight,
      columns: 3,
      rows: 1,
      size: [0.66, 0.86],
      shape: 'arched',
      frame: '#fffaf0',
    }) +
    lampGlow(stage, 0, -14, 80)
  )
}
