import { Easing } from 'react-native'

/** The part of the Lottie format that scripts/pictures/animations.mjs writes, under the format's names. */
export interface Drawing {
  w: number
  h: number
  /** Frames a second, and the last frame. */
  fr: number
  op: number
  /** The first is on top. */
  layers: Layer[]
}

/** One circle around the layer's place. */
export interface Layer {
  nm: string
  /** Place, opacity, rotation and scale. */
  ks: Record<'p' | 'o' | 'r' | 's', Property>
  shapes: [{ it: Part[] }]
  /** What is cut out of it. */
  masksProperties?: [{ pt: { k: Keyframe<[Outline]>[] } }]
}

/** The circle's size, the width of its line if it is not filled, and the arc of it that shows. */
type Part =
  { ty: 'el'; s: Property } | { ty: 'st'; w: Property } | { ty: 'tm'; s: Property; e: Property }

type Property = { a: 0; k: number | number[] } | { a: 1; k: Keyframe<number[]>[] }

/** A frame and its value; all but the last have the two handles of the easing that follows. */
interface Keyframe<Value> {
  t: number
  s: Value
  o?: { x: number; y: number }
  i?: { x: number; y: number }
}

/** Corners, and seen from each the handles of the curves that come in and go out. */
type Outline = Record<'v' | 'i' | 'o', [number, number][]>

export function valueAt(property: Property, frame: number): number[] {
  return property.a ? between(property.k, frame) : [property.k].flat()
}

/** As the data of an SVG path. */
export function outlineAt({ k: keyframes }: { k: Keyframe<[Outline]>[] }, frame: number) {
  const asNumbers = keyframes.map((keyframe) => ({ ...keyframe, s: curvesOf(keyframe.s[0]) }))
  const [x, y, ...curves] = between(asNumbers, frame).map((number) => number.toFixed(2))
  return `M${x} ${y}C${curves.join(' ')}Z`
}

function curvesOf({ v: corners, i: comingIn, o: goingOut }: Outline) {
  const handle = (handles: Outline['i'], index: number) =>
    corners[index]!.map((place, axis) => place + handles[index]![axis]!)
  const curves = corners.flatMap((_, index) => {
    const next = (index + 1) % corners.length
    return [...handle(goingOut, index), ...handle(comingIn, next), ...corners[next]!]
  })
  return [...corners[0]!, ...curves]
}

function between(keyframes: Keyframe<number[]>[], frame: number) {
  const from = keyframes.findLast(({ t }) => t <= frame)
  const to = keyframes.find(({ t }) => t > frame)
  if (!from?.o || !from.i || !to) return (from ?? to)!.s
  const ease = Easing.bezier(from.o.x, from.o.y, from.i.x, from.i.y)
  const progress = ease((frame - from.t) / (to.t - from.t))
  return from.s.map((value, index) => value + (to.s[index]! - value) * progress)
}
