import { gull, sun } from './logo.mjs'

/*
 * The vector animations, in the Lottie format, on a field of 100 by 100. Each is one colour
 * throughout, because the app tints it as a whole, and ends as it begins.
 */

const framesPerSecond = 60

/** How much of its square the logo fills, here and in the splash picture that is shown before. */
export const logoShare = 0.72

/** The gull glides, beats its wings once and glides on, while a ring of light leaves the sun. */
export const logoAnimation = animation('logo', 2.8, [
  {
    ...layer('sun', [circle(sun.radius), fill()], { s: still([100 * logoShare, 100 * logoShare]) }),
    hasMask: true,
    masksProperties: [
      {
        nm: 'gull',
        mode: 's',
        inv: false,
        o: still(100),
        x: still(0),
        pt: moving([0.4, wings(0)], [0.9, wings(6)], [1.6, wings(-9)], [2.3, wings(0)]),
      },
    ],
  },
  layer('light', [circle(sun.radius), line(1.4)], {
    s: moving([0.9, [100 * logoShare, 100 * logoShare]], [2.8, [106, 106]]),
    o: moving([0.9, [0]], [1.4, [50]], [2.8, [0]]),
  }),
])

/**
 * An arc that grows, shrinks and turns. When it is short again it has moved on by 70 % of the circle;
 * the turn adds the other 30 %.
 */
export const loadingAnimation = animation('loading', 1.4, [
  layer(
    'arc',
    [
      circle(32),
      {
        ty: 'tm',
        nm: 'part',
        s: moving([0.45, [0]], [1.4, [70]]),
        e: moving([0, [6]], [0.95, [76]]),
        o: still(0),
        m: 1,
      },
      line(7),
    ],
    { r: steadily([0, [0]], [1.4, [360 * 0.3]]) },
  ),
  layer('track', [circle(32), line(7)], { o: still(18) }),
])

/** The first layer is on top. */
function animation(name, seconds, layers) {
  const end = frame(seconds)
  return {
    v: '5.7.0',
    nm: name,
    fr: framesPerSecond,
    ip: 0,
    op: end,
    w: 100,
    h: 100,
    ddd: 0,
    assets: [],
    layers: layers.map((layer, index) => ({ ...layer, ind: index + 1, ip: 0, op: end, st: 0 })),
  }
}

/** `motion` may hold the scale (s), the turn (r) and the opacity (o), in percent and degrees. */
function layer(name, shapes, motion) {
  const placed = { o: still(100), r: still(0), s: still([100, 100]), ...motion }
  const centre = still([50, 50])
  const inPlace = {
    ty: 'tr',
    p: still([0, 0]),
    a: still([0, 0]),
    s: still([100, 100]),
    r: still(0),
    o: still(100),
  }
  return {
    ty: 4,
    nm: name,
    sr: 1,
    bm: 0,
    ddd: 0,
    ks: { ...placed, p: centre, a: centre },
    shapes: [{ ty: 'gr', nm: name, it: [...shapes, inPlace] }],
  }
}

function circle(radius) {
  return { ty: 'el', nm: 'circle', d: 1, p: still([50, 50]), s: still([radius * 2, radius * 2]) }
}

function fill() {
  return { ty: 'fl', nm: 'colour', c: still([1, 1, 1, 1]), o: still(100), r: 1 }
}

function line(thickness) {
  const round = 2
  return {
    ty: 'st',
    nm: 'colour',
    c: still([1, 1, 1, 1]),
    o: still(100),
    w: still(thickness),
    lc: round,
    lj: round,
  }
}

function wings(lift) {
  const points = gull(lift)
  const handles = (name) => points.map(({ at, [name]: to }) => [to[0] - at[0], to[1] - at[1]])
  return [
    { c: true, v: points.map(({ at }) => at), i: handles('comingFrom'), o: handles('leavingTo') },
  ]
}

function still(value) {
  return { a: 0, k: value }
}

/** Starts and stops gently between the given moments (in seconds). */
function moving(...moments) {
  return keyframes(moments, { o: { x: 0.45, y: 0 }, i: { x: 0.55, y: 1 } })
}

function steadily(...moments) {
  return keyframes(moments, { o: { x: 0, y: 0 }, i: { x: 1, y: 1 } })
}

function keyframes(moments, easing) {
  const last = moments.length - 1
  return {
    a: 1,
    k: moments.map(([seconds, value], index) => ({
      t: frame(seconds),
      s: value,
      ...(index < last && easing),
    })),
  }
}

function frame(seconds) {
  return Math.round(seconds * framesPerSecond)
}
