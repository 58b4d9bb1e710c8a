/*
 * Paints two views of an old town, one at a river and one across its roofs, by joining layers from
 * the sky forwards. What is added later covers what came before, so rows of roofs can hide the
 * feet of the buildings behind them.
 */
import { riverBoat } from '../shared/boats'
import { archBridge } from '../shared/bridges'
import { lantern } from '../shared/forecourt'
import { ground, hills, water } from '../shared/land'
import { castle, domeChurch, steeple } from '../shared/landmarks'
import { bushes, greens } from '../shared/plants'
import { sky } from '../shared/sky'
import { type Stage } from '../shared/stage'
import { roofs } from '../shared/streets'
import { cypress, roundTree } from '../shared/trees'

export function riverTown(stage: Stage, leaves: string = greens.leaf): string {
  const { random } = stage
  // The pick is a function, called below with one set of arguments, so the three candidates must
  // share their parameter order. The side steeple stands at -220 or 220, clear of the landmark's
  // -90 to 90.
  const landmark = random.pick([domeChurch, steeple, castle])
  return (
    sky(stage, -20) +
    hills(stage, { foot: 0, height: 130, color: '#86ab9a', distance: 0.55 }) +
    landmark(stage, random.between(-90, 90), -40, 250, 0.15) +
    steeple(
      stage,
      random.pick([-220, 220]),
      -30,
      random.between(170, 210),
      0.2,
      random.chance(0.5),
    ) +
    roofs(stage, -36, 70) +
    bushes(stage, -900, 900, -14, 28, leaves, 0.15) +
    ground(stage, -16, '#e0d0b6') +
    [-330, -150, 0, 150, 330]
      .map((x) => roundTree(stage, x, -10, random.between(62, 84), leaves, 0.08))
      .join('') +
    water(stage, -4) +
    archBridge(stage, 62, 74, random.between(150, 190)) +
    [-225, -75, 75, 225].map((x) => lantern(stage, x, -12, 34)).join('') +
    riverBoat(stage, random.between(-170, 170), 106)
  )
}

/** A view over the roofs of an old town. */
export function oldRoofs(stage: Stage): string {
  const { random } = stage
  // Four rows of roofs come forward with growing y and size, from -96 and 60 to 100 and 92.
  // Steeples, church and cypresses are added between them, each before the row that stands in
  // front of it.
  return (
    sky(stage, -60) +
    hills(stage, { foot: -30, height: 150, color: '#86a9a0', distance: 0.55 }) +
    roofs(stage, -96, 60) +
    steeple(stage, random.between(-250, -190), -60, random.between(180, 220), 0.22, true) +
    steeple(stage, random.between(200, 255), -60, random.between(160, 210), 0.22) +
    roofs(stage, -52, 66) +
    domeChurch(stage, random.between(-40, 40), 0, random.between(250, 290), 0.05) +
    roofs(stage, 14, 74) +
    [-210, 190, 225].map((x) => cypress(stage, x, 50, random.between(90, 130))).join('') +
    roofs(stage, 100, 92) +
    ground(stage, 98, '#c98a6c')
  )
}
