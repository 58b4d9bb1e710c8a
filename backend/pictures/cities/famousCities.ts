/*
 * Builds a table from a city's key to its scene, made by postcard from a time of day and a
 * function that returns SVG markup for a stage. The pieces are strings joined with +, and SVG
 * paints later ones over earlier ones, so their order decides what covers what: Rome has its hills
 * first and its bushes last. Heights grow downwards: the rock of Athens has its top at -42 and its
 * foot at 90. Lists of pieces need join(''), or commas would get between them. A key that is not
 * listed gives undefined.
 */
import { sailboat } from '../shared/boats'
import { archBridge } from '../shared/bridges'
import { highRise } from '../shared/highRise'
import { townHouse } from '../shared/houses'
import { ground, hills, mountains, water } from '../shared/land'
import { castle, domeChurch, ferrisWheel, minarets, placed, steeple } from '../shared/landmarks'
import { type TimeOfDay } from '../shared/light'
import { bushes, greens } from '../shared/plants'
import { between, inLight, type Scene } from '../shared/scene'
import { sky } from '../shared/sky'
import { skyline } from '../shared/skyline'
import { type Stage } from '../shared/stage'
import { houseRow, mirrored, roofs } from '../shared/streets'
import { group, path } from '../shared/svg'
import { cypress, palm, roundTree } from '../shared/trees'
import * as sights from './sights'

/** Each shows one thing that anybody knows, large enough for a thumbnail. */
export const famousCities: Record<string, Scene> = {
  rome: postcard(
    'golden',
    (stage) =>
      hills(stage, { foot: 0, height: 110, color: '#86ab9a', distance: 0.4 }) +
      ground(stage, -6, greens.fresh) +
      placed(0, 10, 1.5, sights.arena(stage)) +
      cypress(stage, 205, 50, 260) +
      bushes(stage, -900, 900, 84, 52),
  ),

  paris: postcard(
    'dusk',
    (stage) =>
      group(houseRow(stage, 100, 130, 0), { transform: 'translate(0 20)scale(.7)' }) +
      ground(stage, 20, greens.leaf) +
      placed(0, 52, 2.1, sights.ironTower(stage)) +
      [-200, 200].map((x) => roundTree(stage, x, 90, 150)).join(''),
  ),

  venice: postcard(
    'morning',
    (stage) =>
      mirrored(
        stage,
        domeChurch(stage, 90, -4, 250) + placed(-120, -4, 1.8, sights.campanile(stage)),
        -4,
      ) + placed(20, 50, 1.5, sights.gondola(stage)),
  ),

  barcelona: postcard(
    'noon',
    (stage) =>
      roofs(stage, 20, 80) +
      ground(stage, 20, '#ecd3aa') +
      placed(0, 44, 2, sights.basilica(stage)) +
      bushes(stage, -900, 900, 84, 50) +
      [-200, 200].map((x) => palm(stage, x, 90, 210)).join(''),
  ),

  london: postcard(
    'noon',
    (stage) =>
      skyline(stage, 0.4, 170, 20) +
      ground(stage, 20, '#a9b4b5') +
      placed(-90, 24, 1.95, sights.clockTower(stage)) +
      placed(85, 56, 1.4, sights.doubleDecker(stage)),
  ),

  amsterdam: postcard('golden', (stage) =>
    mirrored(
      stage,
      ['#4f7f95', '#c9604f', '#f1cf8a', '#3f6f6a', '#dd8f66']
        .map((color, index) =>
          group(
            townHouse(
              stage,
              -200 + index * 80,
              79,
              index % 2 ? 190 : 165,
              color,
              '#2f8f88',
              index % 2 ? 'steps' : 'triangle',
            ),
            { transform: 'scale(1.3)' },
          ),
        )
        .join(''),
      12,
    ),
  ),

  dubai: postcard(
    'dusk',
    (stage) =>
      skyline(stage, 0.35, 150) +
      mirrored(
        stage,
        placed(-80, 4, 1.85, sights.needle(stage)) + placed(120, 4, 1.25, sights.sailHotel(stage)),
        14,
      ) +
      palm(stage, -205, 90, 220),
  ),

  vienna: postcard(
    'morning',
    (stage) =>
      ground(stage, 10, greens.fresh) +
      ferrisWheel(stage.part({ light: { ...stage.light, tint: '#d9645a' } }), 60, 20, 370) +
      domeChurch(stage, -105, 40, 270) +
      bushes(stage, -900, 900, 84, 56),
  ),

  'new-york': postcard(
    'night',
    (stage) =>
      skyline(stage, 0.4, 220) +
      mirrored(
        stage,
        placed(0, 4, 1.85, sights.steppedTower(stage)) +
          [-230, -150, 75, 155]
            .map((x, index) => highRise(stage, x, 4, 74, index % 2 ? 200 : 150))
            .join(''),
        10,
      ),
  ),

  lisbon: postcard(
    'noon',
    (stage) =>
      roofs(stage, -150, 110) +
      roofs(stage, -40, 130) +
      ground(stage, -10, '#d8c8b4') +
      path('M-50 0h10l-50 90h-16zM40 0h10l56 90h-16z', '#7d8488') +
      placed(0, 50, 1.85, sights.tram(stage)),
  ),

  innsbruck: postcard(
    'noon',
    (stage) =>
      mountains(stage, { foot: 0, height: 420, color: '#5f8fa5', distance: 0.15, snow: true }) +
      steeple(stage, 90, 0, 250) +
      mirrored(stage, houseRow(stage, 84, 120, 3), 14),
  ),

  prague: postcard(
    'dusk',
    (stage) =>
      castle(stage, 60, -40, 320) +
      roofs(stage, -10, 80) +
      water(stage, -4) +
      steeple(stage, -150, 10, 330, 0, true) +
      archBridge(stage, 62, 78, 150),
  ),

  'rio-de-janeiro': postcard(
    'noon',
    (stage) =>
      path('M60 0Q110-20 130-130Q170-220 205-120Q220-30 280 0z', stage.tone('#5c9a8a', 0.25)) +
      placed(-60, 0, 1.8, sights.statue(stage)) +
      water(stage, -4) +
      path('M-900 10H-200Q-20 20 120 90H-900z', stage.tone('#f9e2b0')) +
      sailboat(stage, 140, 36, 90),
  ),

  istanbul: postcard(
    'golden',
    (stage) =>
      mirrored(stage, minarets(stage, 0, 0, 370) + bushes(stage, -900, 900, 8, 30), 12) +
      sailboat(stage, 130, 62, 90),
  ),

  kyoto: postcard(
    'morning',
    (stage) =>
      hills(stage, { foot: 20, height: 190, color: '#6f9fa8', distance: 0.35 }) +
      ground(stage, 20, greens.fresh) +
      placed(0, 44, 2, sights.pagoda(stage)) +
      [-195, 195].map((x) => roundTree(stage, x, 110, 240, '#ffb3c4')).join(''),
  ),

  athens: postcard(
    'noon',
    (stage) =>
      path('M-330 90L-240 0l30-42H210l24 40L330 90z', stage.down('#d9b088', '#a9805f')) +
      placed(0, -40, 1.3, sights.temple(stage)) +
      bushes(stage, -900, 900, 86, 60, greens.olive) +
      cypress(stage, -205, 90, 200),
  ),
}

/**
 * Makes the scene of one city. The sky comes first in the markup, so that the land is painted over
 * it, and the entries above need not draw a sky themselves. Both are drawn with the same stage.
 * The calls run while famousCities is being filled, further up in the module, which works because
 * a function declaration is hoisted. As an arrow function in a const it would have no value yet at
 * that moment, and loading the module would throw.
 */
function postcard(time: TimeOfDay, land: (stage: Stage) => string): Scene {
  // The -400, the 80 and the sky's 20 hold for all the cities at once, while the heights within
  // each entry are written out one by one. After a change here every entry needs another look,
  // since nothing in them is derived from these numbers. Several pieces stand a little past the
  // 80, such as the bushes of Rome at 84 and the trees of Paris at 90.
  return between(
    -400,
    80,
    inLight(time, (stage) => sky(stage, 20, false) + land(stage)),
  )
}
