/*
 * Composes towns at the water from a sky, a backdrop, a row of houses with its reflection, and
 * boats. The houses go to the mirroring helper as one finished string, so their random choices are
 * already made by then. Boats are added afterwards and stay outside that string.
 */
import { riverBoat, sailboat } from '../shared/boats'
import { hills, mountains } from '../shared/land'
import { castle, domeChurch, lighthouse, steeple } from '../shared/landmarks'
import { bushes } from '../shared/plants'
import { sky } from '../shared/sky'
import { type Stage } from '../shared/stage'
import { mirrored, houseRow } from '../shared/streets'
import { pine, roundTree } from '../shared/trees'

export function harbour(stage: Stage): string {
  const { random } = stage
  // The landmark goes between two ranges of hills, so the nearer range can cover its foot. The
  // three sailboats have separate ranges of x, and their size grows with y, from 74 at 52 to 130
  // at 96.
  return (
    sky(stage, -20) +
    hills(stage, { foot: 0, height: 190, color: '#86ab9a', distance: 0.5 }) +
    random.pick([castle, domeChurch])(stage, random.between(-120, 120), -60, 190, 0.28) +
    hills(stage, { foot: 4, height: 90, color: '#7a9f7d', distance: 0.3 }) +
    mirrored(stage, houseRow(stage, 96, 160, 4), 20) +
    sailboat(stage, random.between(-230, -140), 66, 96) +
    sailboat(stage, random.between(40, 110), 96, 130, '#f6d9b8') +
    sailboat(stage, random.between(180, 250), 52, 74) +
    lighthouse(stage, 262, 34, 150)
  )
}

export function alpineTown(stage: Stage): string {
  const { random } = stage
  // The ranges run from far to near, with distance falling from 0.42 to 0.15. The bushes are
  // joined to the houses before mirroring, while the steeple and the pines are not.
  return (
    sky(stage, -40) +
    mountains(stage, { foot: 0, height: 340, color: '#7fa3ab', distance: 0.42, snow: true }) +
    mountains(stage, { foot: 0, height: 170, color: '#5c8a8a', distance: 0.25 }) +
    hills(stage, { foot: 6, height: 70, color: '#7fae7d', distance: 0.15 }) +
    steeple(stage, random.between(-70, 70), -4, 210, 0.05) +
    mirrored(stage, houseRow(stage, 84, 120, 3) + bushes(stage, -900, 900, 6, 16), 22) +
    [-300, -268, 272, 305].map((x) => pine(stage, x, 18, random.between(110, 170))).join('') +
    riverBoat(stage, random.between(-150, 150), 82, 0.9)
  )
}

/** Narrow houses side by side along a canal. */
export function canalTown(stage: Stage): string {
  const { random } = stage
  // The trees belong to the mirrored string together with the houses, and the steeple behind them
  // does not.
  return (
    sky(stage, 0) +
    steeple(stage, random.pick([-170, 150, 200]), 0, 300, 0.35) +
    mirrored(
      stage,
      houseRow(stage, 165, 215, 4) +
        [-250, -80, 110, 265].map((x) => roundTree(stage, x, 14, random.between(80, 110))).join(''),
      22,
    ) +
    riverBoat(stage, random.between(-180, 180), 84) +
    sailboat(stage, random.pick([-250, 250]), 58, 60)
  )
}
