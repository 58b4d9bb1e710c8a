/*
 * Holds eight outdoor scenes, each a function that turns a stage into one SVG string. A scene
 * starts with the sky and adds layers towards the viewer, because later shapes cover earlier ones;
 * far layers are mostly given a larger distance value. Random draws from the stage vary positions,
 * sizes and choices. Rows of houses come from row and roofs, which fill the width from left to
 * right, and mirrored adds quay, water and a reflection to a finished shore.
 */
import { lighten } from '../shared/color'
import { riverBoat, sailboat } from '../shared/boats'
import { lantern } from '../shared/forecourt'
import { houseColors, townHouse } from '../shared/houses'
import {
  archBridge, castle, domeChurch, ferrisWheel, hangingBridge, highRise, lighthouse, minarets, steeple,
} from '../shared/landmarks'
import { ground, hills, mountains, water } from '../shared/land'
import { cheerful, parasol } from '../shared/leisure'
import { bushes, cypress, greens, palm, pine, roundTree } from '../shared/plants'
import { hipRoof, roofColors } from '../shared/roofs'
import { sky } from '../shared/sky'
import { skyline } from '../shared/skyline'
import { widestReach, type Stage } from '../shared/stage'
import { box, group, path, short, stroke } from '../shared/svg'
import { wall, windows } from '../shared/windows'

/**
 * The scenes are function declarations, which are hoisted, so this table can stand above them.
 */
export const cities = { harbour, river, domes, alpine, modern, beach, desert, canal }

function harbour(stage: Stage): string {
  const { random } = stage
  // The landmark is picked as a function and called at once, so the two candidates must accept the
  // same arguments. It is painted between two ranges of hills, so the nearer range can cover its
  // foot.
  return (
    sky(stage, -20) +
    hills(stage, { foot: 0, height: 190, color: '#86ab9a', distance: 0.5 }) +
    random.pick([castle, domeChurch])(stage, random.between(-120, 120), -60, 190, 0.28) +
    hills(stage, { foot: 4, height: 90, color: '#7a9f7d', distance: 0.3 }) +
    mirrored(stage, row(stage, 96, 160, 4), 20) +
    sailboat(stage, random.between(-230, -140), 66, 96) +
    sailboat(stage, random.between(40, 110), 96, 130, '#f6d9b8') +
    sailboat(stage, random.between(180, 250), 52, 74) +
    lighthouse(stage, 262, 34, 150)
  )
}

function river(stage: Stage): string {
  const { random } = stage
  // These three must stay callable with the same five arguments, since whichever is picked is
  // called in the same way below.
  const landmark = random.pick([domeChurch, steeple, castle])
  // The bridge has its foot at 62 and is 74 high, so its wall begins at -12. The lanterns use that
  // same -12 and follow the bridge in order to stand on it; moving the bridge means moving them
  // too.
  return (
    sky(stage, -20) +
    hills(stage, { foot: 0, height: 130, color: '#86ab9a', distance: 0.55 }) +
    landmark(stage, random.between(-90, 90), -40, 250, 0.15) +
    steeple(stage, random.pick([-220, 220]), -30, random.between(170, 210), 0.2, random.chance(0.5)) +
    roofs(stage, -36, 70, 0.15) +
    bushes(stage, -900, 900, -14, 28, greens.leaf, 0.15) +
    ground(stage, -16, '#e0d0b6') +
    water(stage, -4) +
    archBridge(stage, 62, 74, random.between(150, 190)) +
    [-225, -75, 75, 225].map((x) => lantern(stage, x, -12, 34)).join('') +
    riverBoat(stage, random.between(-170, 170), 106)
  )
}

/** A view over the roofs of an old town. */
function domes(stage: Stage): string {
  const { random } = stage
  // Depth comes from four rows of roofs with feet at -96, -52, 14 and 100, growing from size 60 to
  // 92. Towers, church and cypresses are slotted between the rows, so that the next row can hide
  // where they meet the ground.
  return (
    sky(stage, -60) +
    hills(stage, { foot: -30, height: 150, color: '#86a9a0', distance: 0.55 }) +
    roofs(stage, -96, 60, 0.4) +
    steeple(stage, random.between(-250, -190), -60, random.between(180, 220), 0.22, true) +
    steeple(stage, random.between(200, 255), -60, random.between(160, 210), 0.22) +
    roofs(stage, -52, 66, 0.25) +
    domeChurch(stage, random.between(-40, 40), 0, random.between(250, 290), 0.05) +
    roofs(stage, 14, 74, 0.12) +
    [-210, 190, 225].map((x) => cypress(stage, x, 50, random.between(90, 130))).join('') +
    roofs(stage, 100, 92, 0) +
    ground(stage, 98, '#c98a6c')
  )
}

function alpine(stage: Stage): string {
  const { random } = stage
  // The bushes are joined to the houses before mirrored is called, so they appear in the
  // reflection as well. The pines and the boat are added afterwards and have none.
  return (
    sky(stage, -40) +
    mountains(stage, { foot: 0, height: 340, color: '#7fa3ab', distance: 0.42, snow: true }) +
    mountains(stage, { foot: 0, height: 170, color: '#5c8a8a', distance: 0.25 }) +
    hills(stage, { foot: 6, height: 70, color: '#7fae7d', distance: 0.15 }) +
    steeple(stage, random.between(-70, 70), -4, 210, 0.05) +
    mirrored(stage, row(stage, 84, 120, 3) + bushes(stage, -900, 900, 6, 16), 22) +
    [-300, -268, 272, 305].map((x) => pine(stage, x, 18, random.between(110, 170))).join('') +
    riverBoat(stage, random.between(-150, 150), 82, 0.9)
  )
}

function modern(stage: Stage): string {
  const { random } = stage
  // The choice is drawn once and kept, because two places below depend on it: either the bridge
  // alone, or a river boat together with a sailboat. A second draw could mix the two.
  const bridge = random.chance(0.5)
  let towers = ''
  for (let x = -widestReach; x < widestReach; ) {
    const width = random.between(38, 66)
    // A bell curve makes the skyline tallest in the middle. Before the random factor the height is
    // 290 at x 0, about 176 at 210 either way, and about 113 at 420.
    const height = (110 + 180 * Math.exp(-((x / 210) ** 2))) * random.between(0.65, 1.05)
    // The tower is built before near is called, so any random draws inside it happen whatever near
    // does with the result.
    towers += stage.near(x + width / 2, width / 2, highRise(stage, x, 4, width, height, 0.08))
    x += width + random.between(2, 16)
  }
  return (
    sky(stage, -10) +
    skyline(stage, 0.7, 230) +
    skyline(stage, 0.5, 160) +
    mirrored(stage, towers + bushes(stage, -900, 900, 8, 24), 18) +
    (bridge ? hangingBridge(stage, 62, 150) : riverBoat(stage, random.between(-160, 160), 84)) +
    (bridge ? '' : sailboat(stage, random.pick([-240, 230]), 66, 90))
  )
}

function beach(stage: Stage): string {
  const { random, frame } = stage
  let towers = ''
  // Towers start left of 160, but the last one may reach beyond it, by less than its own width.
  // The space to the right is left to the open water and the sailboat.
  for (let x = -widestReach; x < 160; ) {
    const width = random.between(46, 78)
    towers += stage.near(x + width / 2, width / 2, highRise(stage, x, -40, width, random.between(70, 170), 0.12))
    x += width + random.between(4, 22)
  }
  const sand = stage.tone('#f6e3bf')
  const cloth = random.pick(cheerful)
  // The shoreline is drawn twice with the same outline. The white copy is shifted by 9 and 3 and
  // lies under the sand, so just its edge shows as foam; a change to one path must be made in the
  // other. T continues each curve by reflecting the last control point, which keeps the bends
  // smooth.
  return (
    sky(stage, -60) +
    hills(stage, { foot: -50, height: 170, color: '#7fa99a', distance: 0.5 }) +
    water(stage, -60, undefined, '#35b3b5') +
    towers +
    bushes(stage, -900, 170, -34, 22, greens.leaf, 0.08) +
    path(`M${short(frame.left)}-38H180Q250-34 190-10T40 50T120 ${short(frame.bottom + 1)}H${short(frame.left)}z`, '#ffffff', { opacity: 0.75, transform: 'translate(9 3)' }) +
    path(`M${short(frame.left)}-38H180Q250-34 190-10T40 50T120 ${short(frame.bottom + 1)}H${short(frame.left)}z`, stage.down(sand, lighten(sand, 0.15))) +
    [[-60, 0, 30], [10, -8, 26], [80, -16, 22], [-150, 14, 38], [-60, 34, 44], [-190, 60, 58]].map(([x = 0, y = 0, size = 0], index) => parasol(stage, x, y, size, index % 2 ? cloth : '#fbf5ea')).join('') +
    palm(stage, -262, 66, 230, 0, 0.12) +
    palm(stage, -215, 34, 160, 0, -0.08) +
    sailboat(stage, random.between(190, 260), 10, 70)
  )
}

function desert(stage: Stage): string {
  const { random } = stage
  // The water comes last and starts at 56, in front of the ground. The palms have their feet
  // between 20 and 44 and so stand on the sand behind it.
  return (
    sky(stage, -20) +
    skyline(stage, 0.65, 210) +
    hills(stage, { foot: 0, height: 60, color: '#e3b98c', distance: 0.4 }) +
    [-250, -205, 175, 232].map((x) => highRise(stage, x, 0, random.between(34, 46), random.between(170, 280), 0.3)).join('') +
    roofs(stage, 2, 66, 0.15, ['#efd9b8', '#e8c59c', '#f6e7cf'], true) +
    minarets(stage, random.between(-30, 20), 12, 240) +
    ground(stage, 8, '#ecd3aa') +
    bushes(stage, -900, 900, 20, 20, greens.olive) +
    [-300, -262, -175, 165, 215, 290].map((x) => palm(stage, x, random.between(20, 44), random.between(110, 170))).join('') +
    water(stage, 56, undefined, '#35a9ad')
  )
}

/** Narrow houses side by side along a canal. */
function canal(stage: Stage): string {
  const { random } = stage
  // The trees are part of the shore string and are reflected with the houses. The steeple is
  // painted before the shore, rises behind it and has no reflection.
  return (
    sky(stage, 0) +
    steeple(stage, random.pick([-170, 150, 200]), 0, 300, 0.35) +
    mirrored(
      stage,
      row(stage, 165, 215, 4) + [-250, -80, 110, 265].map((x) => roundTree(stage, x, 14, random.between(80, 110))).join(''),
      22,
    ) +
    riverBoat(stage, random.between(-180, 180), 84) +
    sailboat(stage, random.pick([-250, 250]), 58, 60)
  )
}

/** Houses on a shore, with their mirror image in the water before them. */
function mirrored(stage: Stage, shore: string, waterline: number): string {
  const { frame } = stage
  // The reflection reuses the shore by its id, flipped and halved: a point at y lands at waterline
  // + 3 - y / 2, so for a waterline of 20 a roof at -100 appears at 73. The id must be unique in
  // the finished document, and a scene should call this once. The waterline must lie below 4, or
  // the quay would have no height. The reflection follows the water so as to lie on top of it.
  return (
    group(shore, { id: 'shore' }) +
    path(box(frame.left, 4, frame.right - frame.left, waterline - 4), stage.tone('#dccbb2')) +
    water(stage, waterline) +
    `<use xlink:href="#shore" transform="matrix(1 0 0 -.5 0 ${waterline + 3})" opacity=".2"/>`
  )
}

function row(stage: Stage, low: number, high: number, foot: number): string {
  const { random } = stage
  let houses = ''
  // Houses are laid one unit apart until the left edge passes the widest reach, so the last may
  // stick out. The step has no condition of its own; x must grow in the body, or the loop would
  // not end.
  for (let x = -widestReach; x < widestReach; ) {
    const width = random.between(54, 84)
    const house = townHouse(stage, x, width, random.between(low, high), random.pick(houseColors), random.pick(['#2f8f88', '#b5604f', '#4f7f95']))
    houses += stage.near(x + width / 2, width / 2, house)
    x += width + 1
  }
  // The houses are built without a foot height of their own, so the whole row is lowered at once.
  return group(houses, { transform: `translate(0 ${foot})` })
}

/** Small houses seen from above their eaves. */
function roofs(stage: Stage, foot: number, size: number, distance: number, colors: readonly [string, ...string[]] = houseColors, flat = false): string {
  const { random, light } = stage
  const hazy = stage.part({ light: { ...light, tint: light.tint } })
  let houses = ''
  // The step is 0.9 to 1.05 of the house's width, so neighbours overlap by up to a tenth or leave
  // a small gap.
  for (let x = -widestReach; x < widestReach; ) {
    const width = size * random.between(0.8, 1.35)
    const height = size * random.between(0.6, 1)
    // The wall goes on for 0.3 of size below foot, leaving something for the next row to cover.
    // The window columns follow the width but never drop below two: a width of 48 gives 2, and 124
    // gives 6. Flat houses simply get no roof.
    const house =
      wall(hazy, x, foot - height, width, height + size * 0.3, random.pick(colors)) +
      windows(hazy, { x: x + 3, y: foot - height + 4, width: width - 6, height: height * 0.86, columns: Math.max(2, Math.round(width / 20)), rows: 2, size: [0.4, 0.5] }) +
      (flat ? '' : hipRoof(hazy, x, foot - height, width, size * 0.32, roofColors.tile, size * 0.2))
    // The half width gets 8 more, which leaves room for parts that reach past the walls.
    houses += stage.near(x + width / 2, width / 2 + 8, house)
    x += width * random.between(0.9, 1.05)
  }
  return (
    houses +
    (distance ? path(box(stage.frame.left, foot - size * 1.4, stage.frame.right - stage.frame.left, size * 1.7), light.haze, { opacity: distance * 0 }) : '') +
    stroke('', '', 0)
  )
}
