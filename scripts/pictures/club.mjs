/*
 * Composes the club's artwork as SVG text: small ornaments from paths written here, large scenes
 * from the backend's own drawing code. Everything is drawn while the module loads, so the
 * constants must stand above the two exported tables, while the functions that the scenes use may
 * follow them.
 */
import { readFileSync } from 'node:fs'
import { require as requireTypeScript } from 'tsx/cjs/api'
import { colours } from './colours.mjs'

/**
 * The backend is written in TypeScript, which plain Node's `require` may not load; tsx translates
 * it on the way. Paths count from this module, not from the working directory.
 */
const fromBackend = (path) =>
  requireTypeScript(`../../backend/pictures/${path}.ts`, import.meta.url)
const { jetInFlight } = fromBackend('club/jet')
const { clubCards } = fromBackend('home/clubCards')
const { Random } = fromBackend('random')
const { lights } = fromBackend('shared/light')
const { Stage } = fromBackend('shared/stage')

const { darkGold } = colours
/**
 * `box` is width and height, as in '48 48'. Shapes inherit the missing fill, so one that names
 * neither a fill nor a stroke stays invisible.
 */
const drawing = (box, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${box}" fill="none" stroke-linecap="round" stroke-linejoin="round">${content}</svg>`
/**
 * `reach` is half the diagonal: with 5, 5 and 4 the corners lie at 1 and 9 on both axes.
 */
const diamond = (x, y, reach) =>
  `<path d="M${x - reach} ${y}L${x} ${y - reach}L${x + reach} ${y}L${x} ${y + reach}z" fill="${darkGold}"/>`
const logo = readFileSync(new URL('../../assets/sources/aurelis.svg', import.meta.url), 'utf8')
/**
 * Goes by the order of the paths in the file: the first outline is the crown, the second the name,
 * and later ones are ignored. The space before `d` keeps attributes such as `id` from matching.
 */
const [crown, name] = [...logo.matchAll(/ d="([^"]+)"/g)].map(([, outline]) => outline)

/** The club's marks and ornaments, in the form of icons.mjs. */
export const clubIcons = {
  'aurelis/airplane': {
    size: 48,
    svg: drawing(
      '48 48',
      '<path d="M47 24q-2-2.6-7-2.600H29L17 4h-4l6.5 17.4-11 .6L4.5 16H2l2.4 8L2 32h2.500l4-6 11 .6L13 44h4l12-17.400h11q5 0 7-2.600z" fill="#fff"/>',
    ),
  },
  'aurelis/arrow-right-filter': { phosphor: 'caret-right', size: 16 },
  'aurelis/delete': { phosphor: 'trash', size: 18 },
  'aurelis/plus-sign': { phosphor: 'plus', size: 16 },
  'aurelis/qz_icon_aurelislogo': {
    size: 247,
    svg: drawing(
      '247 252',
      `<g stroke="${darkGold}"><circle cx="123.5" cy="92" r="84"/><circle cx="123.5" cy="92" r="77" stroke-width=".5"/></g>` +
        diamond(123.5, 8, 6) +
        diamond(123.5, 176, 6) +
        `<path d="${crown}" transform="translate(77.9 44)scale(3.8)" fill="${darkGold}"/>` +
        `<path d="${name}" transform="translate(-62.5 190)scale(2.4)" fill="#fff"/>`,
    ),
  },
  'aurelis/frame': {
    size: 64,
    svg: drawing(
      '64 64',
      `<g stroke="${darkGold}"><path d="M1 63V13h12V1h50"/><path d="M7 46V19h12V7h27" stroke-width=".5"/></g>${diamond(5, 5, 4)}`,
    ),
  },
  'aurelis/separator': {
    size: 160,
    svg: drawing(
      '160 12',
      `<path d="M0 6h58M102 6h58" stroke="${darkGold}" stroke-width=".7"/>${diamond(80, 6, 6)}${diamond(66, 6, 2.5)}${diamond(94, 6, 2.5)}`,
    ),
  },
  'aurelis/qz_icon_signature': {
    size: 160,
    svg: drawing(
      '160 60',
      '<path d="M4 48C18 40 32 6 38 5s-6 36-4 42M12 34c14-5 26-6 34-4s-6 14-1 13 9-13 11-12-3 12 2 11 8-9 10-10 0 10 5 9C84 38 96 8 91 7s-10 35-2 34c5 0 8-9 10-9s-2 9 3 8 7-9 10-10 4 8-1 10c12 1 30-6 44-13M44 55c30-7 62-8 92-6" stroke="currentColor" stroke-width="1.3"/>',
    ),
  },
  'aurelis/background-pattern': {
    size: 64,
    svg: drawing(
      '64 64',
      `<path d="M0 0h64v64H0z" fill="#0b0b0c"/><g opacity=".13"><path d="M0 32L32 0l32 32-32 32z" stroke="${darkGold}" stroke-width=".7"/>${diamond(32, 32, 2.5)}</g>`,
    ),
  },
}

/** The large pictures behind the club's texts. A phone shows their middle, a tablet all their width. */
export const clubScenes = {
  'aurelis/flight-bg': paint(
    (stage) => jetInFlight(stage, darkGold),
    { left: -760, right: 760, top: -980, bottom: 540 },
    {
      ...lights.dusk,
      sky: ['#0d1f4a', '#51509a', '#ffb488'],
      tint: '#fff1e6',
      isSkyBare: true,
    },
  ),
  'aurelis/qz-img-aurelis-1-ns': paint(clubCards.hotel, frameOf(1600, 1600)),
  'aurelis/qz-img-aurelis-2-ns': paint(clubCards.villa, frameOf(1600, 1600)),
  'aurelis/aurelis-tarvik-ocean': paint(clubCards.network, frameOf(1600, 900)),
}

/**
 * Puts the origin at the middle of the lower edge, with y growing downwards: 1600 by 900 runs from
 * -800 to 800 and from -900 to 0.
 */
function frameOf(width, height) {
  return { left: -width / 2, right: width / 2, top: -height, bottom: 0 }
}

/**
 * Gives each scene a stage and a `Random` of its own, so scenes share neither and can be added or
 * reordered freely. The size comes from the frame: the flight's is 760 + 760 wide and 540 + 980
 * high, thus 1520 square.
 */
function paint(scene, frame, light = lights.night) {
  const stage = new Stage(new Random('club'), light, frame)
  return stage.svgOf(scene(stage), frame.right - frame.left, frame.bottom - frame.top)
}
