/*
 * Composes one of four backdrops from shared scenery. Each case joins its layers from the sky
 * forwards, so later ones cover earlier ones, and the distance falls as they come nearer: 0.55 for
 * the hills by the sea, 0.05 for the palms. The trees and plants stand below y = 0, in front of
 * the horizon.
 */
import { ground, hills, mountains, water } from './land'
import { bushes, greens } from './plants'
import { sky } from './sky'
import { skyline } from './skyline'
import { type Stage } from './stage'
import { palm, roundTree } from './trees'

export type View = 'sea' | 'city' | 'mountains' | 'garden'

/** What is seen from a window or a terrace. Its horizon lies at y = 0. */
export function view(stage: Stage, kind: View): string {
  // The cases cover the whole View type, so no default is needed. A kind added to the type needs
  // its own case here, or the function would end without a string.
  switch (kind) {
    case 'sea':
      return (
        sky(stage, 0) +
        hills(stage, { foot: 2, height: 60, color: '#5d9a92', distance: 0.55 }) +
        water(stage, 0) +
        palm(stage, -95, 150, 230, 0.05) +
        palm(stage, 120, 150, 190, 0.05)
      )
    case 'city':
      return (
        sky(stage, 0) +
        ground(stage, 0, '#8fb3b0', 0.45) +
        skyline(stage, 0.65, 150, 60) +
        skyline(stage, 0.35, 85, 120)
      )
    case 'mountains':
      return (
        sky(stage, 0) +
        mountains(stage, { foot: 40, height: 190, color: '#6f9aa5', distance: 0.4, snow: true }) +
        hills(stage, { foot: 130, height: 90, color: '#6a9f8a', distance: 0.2 })
      )
    case 'garden':
      return (
        sky(stage, 0) +
        hills(stage, { foot: 60, height: 90, color: '#86ab86', distance: 0.45 }) +
        [-150, -60, 70, 160]
          .map((x) => roundTree(stage, x, 96, stage.random.between(90, 130), greens.leaf, 0.12))
          .join('') +
        bushes(stage, -900, 900, 130, 60, greens.leaf, 0.05)
      )
  }
}
