/*
 * Turns a kind of subject into the list of scenes that its gallery shows. A scene is a function
 * that draws when it is given a stage, so the entries choose and combine but do not draw. Houses
 * go through `sameHouse`, which fixes the outside, and `roomsOf`, which fixes colours and view,
 * while `atNight` shows a chosen scene again in other light. The choices come from one run of
 * random numbers, in the order of the calls. Adding, dropping or moving a draw therefore changes
 * what later draws give for the same subject.
 */
import { artDeco } from './hotels/artDeco'
import { cornerHouse } from './hotels/cornerHouse'
import { brickLoft } from './hotels/brickLoft'
import { famousCities } from './cities/famousCities'
import { beachTown, desertCity, modernCity } from './cities/newCities'
import { oldRoofs, riverTown } from './cities/oldTowns'
import { alpineTown, canalTown, harbour } from './cities/waterfronts'
import { jetInFlight, jetOnApron } from './club/jet'
import { jetCabin } from './club/jetCabin'
import { yacht } from './club/yacht'
import { accommodationTiles } from './home/accommodationTiles'
import { clubCards } from './home/clubCards'
import { alpineLodge } from './hotels/alpineLodge'
import { bungalows } from './hotels/bungalows'
import { cityTower } from './hotels/cityTower'
import { desertCourt } from './hotels/desertCourt'
import { designBlock } from './hotels/designBlock'
import { farmhouse } from './hotels/farmhouse'
import { grandHotel } from './hotels/grandHotel'
import { manor } from './hotels/manor'
import { oldTown } from './hotels/oldTown'
import { palazzo } from './hotels/palazzo'
import { seasideResort } from './hotels/seasideResort'
import { villa } from './hotels/villa'
import { whiteVillage } from './hotels/whiteVillage'
import { type Random } from './random'
import { bathroom } from './rooms/bathroom'
import { double, family, single, suite, twin } from './rooms/bedrooms'
import { dormitory } from './rooms/otherStays'
import { poolside } from './rooms/poolside'
import { restaurant } from './rooms/restaurant'
import { spa } from './rooms/spa'
import { terrace } from './rooms/terrace'
import { type Decor, decors } from './shared/decor'
import { greens } from './shared/plants'
import { inLight, type Scene, seeded } from './shared/scene'
import { type Stage } from './shared/stage'
import { type View } from './shared/views'
import { islands } from './travel/islands'
import { plane } from './travel/plane'
import { train } from './travel/train'

/**
 * A list with at least one entry: an empty one does not compile, so a pick from a setting has
 * something to choose from.
 */
type OneOf<T> = readonly [T, ...T[]]

/**
 * What belongs together in one kind of place: houses seen from outside, towns to walk in, and the
 * land seen from the windows.
 */
interface Setting {
  hotels: OneOf<Scene>
  towns: OneOf<Scene>
  views: OneOf<View>
}

const town: Setting = {
  hotels: [
    cityTower,
    grandHotel,
    palazzo,
    designBlock,
    oldTown,
    manor,
    artDeco,
    cornerHouse,
    brickLoft,
  ],
  towns: [riverTown, oldRoofs, canalTown, modernCity],
  views: ['city', 'garden'],
}
/**
 * The resort stands here twice on purpose of weight: with an even pick it takes two of the eight
 * places, and each other house one.
 */
const seaside: Setting = {
  hotels: [
    seasideResort,
    seasideResort,
    villa,
    whiteVillage,
    designBlock,
    grandHotel,
    artDeco,
    cornerHouse,
  ],
  towns: [harbour, beachTown],
  views: ['sea'],
}
const alpine: Setting = {
  hotels: [alpineLodge, alpineLodge, grandHotel, oldTown],
  towns: [alpineTown],
  views: ['mountains'],
}
const desert: Setting = {
  hotels: [desertCourt, desertCourt, cityTower, seasideResort],
  towns: [desertCity],
  views: ['city', 'garden'],
}
const tropics: Setting = {
  hotels: [bungalows, seasideResort, artDeco],
  towns: [beachTown, modernCity],
  views: ['sea'],
}
/**
 * Towns are picked in two steps, first the setting and then one of its towns. With even picks
 * `alpineTown`, alone in its list, comes up once in five, but `riverTown` once in twenty.
 */
const everywhere = [town, seaside, alpine, desert, tropics] as const

/**
 * What the pictures of one subject show, in their order; a longer gallery starts again. The random
 * numbers belong to the subject, so that all its pictures show the same house.
 */
export const galleries: Record<string, (random: Random, subject: string) => readonly Scene[]> = {
  'town-hotel': (random) => hotelIn(town, random),
  'seaside-hotel': (random) => hotelIn(seaside, random),
  'alpine-hotel': (random) => hotelIn(alpine, random),
  'desert-hotel': (random) => hotelIn(desert, random),
  'tropical-hotel': (random) => hotelIn(tropics, random),

  // The outside is made once and used twice, by day and at night, so both pictures show one house.
  villa(random) {
    const outside = sameHouse(random.pick([villa, villa, farmhouse, designBlock]), random)
    const inside = roomsOf(random, random.pick(['sea', 'garden']))
    return [
      outside,
      inside(suite),
      inside(poolside),
      inside(terrace),
      inside(double),
      inside(bathroom),
      atNight(outside),
      inside(restaurant),
      inside(spa),
      inside(twin),
    ]
  },

  // The harbour at the end is a plain scene: it is bound neither to the yacht's seed nor to its
  // colours.
  yacht(random) {
    const outside = sameHouse(yacht, random)
    const inside = roomsOf(random, 'sea')
    return [
      outside,
      inside(terrace),
      inside(suite),
      inside(bathroom),
      atNight(outside),
      inside(double),
      harbour,
    ]
  },

  // The colour is picked once and handed to both outside pictures, so the jet keeps its paint
  // between the apron and the sky. The cabin is likewise one scene, shown by day and at night.
  jet(random) {
    const color = random.pick(['#2f9d95', '#ef8f7c', '#35607f', '#e0a955'])
    const cabin = roomsOf(random, 'sea')(jetCabin)
    return [
      sameHouse((stage) => jetOnApron(stage, color), random),
      cabin,
      (stage) => jetInFlight(stage, color),
      atNight(cabin),
    ]
  },

  // The first test that fits wins, so a subject like "double-with-breakfast" shows the restaurant
  // and not the bedroom. The words of the two patterns may stand anywhere in the subject, but a
  // bedroom's name must open it.
  room(random, subject) {
    const inside = roomsOf(random, random.pick(['sea', 'city', 'mountains', 'garden']))
    if (/wine|dinner|breakfast/.test(subject)) return [inside(restaurant)]
    if (/bicycle|tour/.test(subject)) return [riverTown]
    // The keys are also the words that a subject is compared with, so renaming one changes which
    // subjects match. No name here begins with another, so their order does not matter.
    const bedrooms = { dormitory, double, family, single, suite, twin }
    const bedroom = Object.entries(bedrooms).find(([name]) => subject.startsWith(name))
    if (bedroom) return [inside(bedroom[1]), inside(bathroom)]
    return [inside(random.pick([double, suite, twin]))]
  },

  // The random town is picked just when the city has no picture of its own.
  city: (random, subject) =>
    named(subject, famousCities) ?? [random.pick(random.pick(everywhere).towns)],

  // An unknown subject gives an empty gallery here, so a caller must be ready for no pictures.
  accommodation: (_, subject) => named(subject, accommodationTiles) ?? [],

  club: (_, subject) => named(subject, clubCards) ?? [],

  transport: (_, subject) => (subject === 'plane' ? [plane] : subject === 'train' ? [train] : []),

  // The named banners have a fixed scene and light; another subject falls back to a random town.
  banner(random, subject) {
    switch (subject) {
      case 'autumn-cities':
        return [inLight('golden', (stage) => riverTown(stage, greens.autumn))]
      case 'islands-by-ferry':
        return [inLight('noon', islands)]
      case 'mountain-air':
        return [inLight('morning', alpineLodge)]
      default:
        return [random.pick(random.pick(everywhere).towns)]
    }
  },
}

/**
 * Looks at the record's own keys, so a subject such as "constructor" finds nothing. A miss gives
 * undefined and not an empty list, which lets the callers add their own fallback with `??`.
 */
function named(subject: string, scenes: Record<string, Scene>): Scene[] | undefined {
  return Object.hasOwn(scenes, subject) ? [scenes[subject]!] : undefined
}

/**
 * Draws in this order: the house, its seed, the view, the decor, and then the town while the list
 * is built. The twelve pictures mix rooms with outside views, so that a shorter gallery has some
 * of both.
 */
function hotelIn(setting: Setting, random: Random): Scene[] {
  const outside = sameHouse(random.pick(setting.hotels), random)
  const inside = roomsOf(random, random.pick(setting.views))
  return [
    outside,
    inside(double),
    inside(bathroom),
    inside(restaurant),
    inside(poolside),
    random.pick(setting.towns),
    inside(suite),
    inside(terrace),
    atNight(outside),
    inside(twin),
    inside(spa),
    inside(family),
  ]
}

/** Every picture from outside draws the house with the same random numbers. */
function sameHouse(scene: Scene, random: Random): Scene {
  // The seed is drawn here, once, and not inside the scene. Drawing the scene again, or in other
  // light, starts from the same number.
  return seeded(String(random.next()), scene)
}

/** The rooms of one house have the same colours and look out on the same land. */
function roomsOf(random: Random, view: View) {
  // Picked before the inner function is made: a pick inside it would give each room its own
  // colours.
  const decor = random.pick(decors)
  return (room: (stage: Stage, decor: Decor, view: View) => string): Scene =>
    (stage) =>
      room(stage, decor, view)
}

/**
 * The light goes around the finished scene, so a house from `sameHouse` keeps its seed and looks
 * the same at night.
 */
function atNight(scene: Scene): Scene {
  return inLight('night', scene)
}
