/*
 * Paints a town square as one SVG string: a steeple far back, a closed row of houses, then paving,
 * lantern, café tables and a tree. The hotel uses the same house routine as its neighbours but is
 * wider and taller, and it is painted after them. Its width is drawn first because the
 * neighbouring rows start from its edges and the plants and lantern are placed by it.
 */
import { darken } from '../shared/color'
import { groundLines, lantern } from '../shared/forecourt'
import { houseColors, townHouse } from '../shared/houses'
import { ground } from '../shared/land'
import { cheerful, parasol } from '../shared/leisure'
import { pottedPlant } from '../shared/plants'
import { castShadow } from '../shared/shadows'
import { sky } from '../shared/sky'
import { type Stage, widestReach } from '../shared/stage'
import { box, path, polygon, roundBox, short, stroke } from '../shared/svg'
import { roundTree } from '../shared/trees'
import { lampGlow } from '../shared/windows'

/** A row of old houses on a square; the hotel is the proud one in the middle. */
export function oldTown(stage: Stage): string {
  const { random, frame } = stage
  const accent = random.pick(['#2f8f88', '#b5604f', '#4f7f95', '#7f8f5f'])
  const cloth = random.pick(cheerful)
  const width = random.between(190, 230)
  const height = random.between(218, 250)
  let neighbours = ''
  for (const side of [-1, 1]) {
    // reach is the distance from the centre to the next free spot and is advanced inside the body,
    // so the loop depends on that line to end. A hotel 200 wide starts it at 103; a house of 80 on
    // the left then spans -183 to -103, and the next begins at 185. The limit is widestReach and
    // not the frame, so the number of houses does not vary with the frame.
    for (let reach = width / 2 + 3; reach < widestReach;) {
      const houseWidth = random.between(74, 112)
      const x = side < 0 ? -reach - houseWidth : reach
      const house = townHouse(
        stage,
        x,
        houseWidth,
        random.between(150, 215),
        random.pick(houseColors),
        random.pick(['#2f8f88', '#b5604f', '#4f7f95', '#8a6a54']),
      )
      // The house is already drawn when it is passed on here, so its random draws are used up
      // whatever near does with it.
      neighbours += stage.near(x + houseWidth / 2, houseWidth / 2, house)
      reach += houseWidth + 2
    }
  }
  // The glow comes before the ground, so the paving is painted over its lower part.
  return (
    sky(stage, 0) +
    steeple(stage) +
    neighbours +
    townHouse(
      stage,
      -width / 2,
      width,
      height,
      random.pick(['#fbf0dd', '#f6d9bd', '#f3e3c3', '#eedbd2']),
      accent,
      random.pick(['mansard', 'mansard', 'cornice']),
    ) +
    lampGlow(stage, 0, -20, 110) +
    ground(stage, 0, '#e2d3bf') +
    groundLines(stage, 8, '#b99f86', 0.16) +
    path(box(frame.left, 0, frame.right - frame.left, 9), darken(stage.tone('#d3c2ad'), 0.08)) +
    [-width / 2 + 6, width / 2 - 6].map((x) => pottedPlant(stage, x, 10, 34)).join('') +
    lantern(stage, -width / 2 - 40, 22, 78) +
    cafe(stage, random.between(-220, -170), cloth) +
    cafe(stage, random.between(-120, -100), cloth) +
    roundTree(stage, random.between(215, 250), 30, random.between(110, 140))
  )
}

function steeple(stage: Stage): string {
  const x = stage.random.pick([-190, 175, 230])
  const color = stage.tone('#8fa9a6', 0.5)
  // The spire overhangs the shaft by 4 on each side and starts 2 below its top, which hides the
  // joint.
  return (
    path(box(x - 17, -270, 34, 270), color) +
    path(
      polygon([
        [x - 21, -268],
        [x, -350],
        [x + 21, -268],
      ]),
      darken(color, 0.14),
    )
  )
}

function cafe(stage: Stage, x: number, cloth: string): string {
  const wood = stage.tone('#7d6152')
  // The side of -1 or 1 mirrors the chair. For 1, the back starts at x + 32, the seat runs inward
  // from x + 30 to x + 16, and both legs end at y 62, level with the table's foot.
  const chair = (side: number) =>
    `M${short(x + side * 32)} 34q${side * -2} 8 ${side * -2} 15h${side * -14}v13M${short(x + side * 30)} 49v13`
  return (
    castShadow(stage, x, 62, 90, 6) +
    stroke(chair(-1) + chair(1), wood, 3, {
      'stroke-linecap': 'round',
      'stroke-linejoin': 'round',
    }) +
    parasol(stage, x, 62, 80, cloth) +
    path(roundBox(x - 15, 41, 30, 4, 2) + box(x - 1.5, 44, 3, 18), stage.tone('#fbf5ea'))
  )
}
