import { useEffect, useEffectEvent, useId } from 'react'
import type { VectorAnimationProps } from './VectorAnimation'
import { type Drawing, type Layer, outlineAt, valueAt } from './vectorDrawing'

/**
 * The browser plays the animation by itself, as SVG: a full player would be a tenth of the first
 * download, and the logo would wait for it. So only what vectorDrawing.ts names can be shown.
 */
export function VectorAnimation({
  source,
  colorFilters = [],
  loop = true,
  onAnimationFinish,
}: VectorAnimationProps) {
  const { w: width, h: height, fr: framesPerSecond, op: end, layers }: Drawing = source
  const seconds = end / framesPerSecond

  const finish = useEffectEvent(() => onAnimationFinish?.())
  useEffect(() => {
    if (loop) return
    const timer = setTimeout(() => finish(), seconds * 1000)
    return () => clearTimeout(timer)
  }, [loop, seconds])

  const frames = Array.from({ length: steps + 1 }, (_, step) => (end * step) / steps)
  const course: Course = (at) => ({
    values: frames.map(at).join(';'),
    dur: seconds,
    repeatCount: loop ? 'indefinite' : 1,
    fill: 'freeze',
  })
  const colorOf = ({ nm }: Layer) =>
    colorFilters.findLast(({ keypath }) => keypath === '*' || keypath === nm)?.color ?? 'white'

  return (
    <svg viewBox={`0 0 ${width} ${height}`} style={fillsParent}>
      {[...layers].reverse().map((layer) => (
        <Circle key={layer.nm} layer={layer} color={colorOf(layer)} course={course} />
      ))}
    </svg>
  )
}

/** Between so many moments the browser moves evenly. */
const steps = 42

/** How an attribute changes, from its value at each frame. */
type Course = (at: (frame: number) => string | number) => object

function Circle({ layer, color, course }: { layer: Layer; color: string; course: Course }) {
  const maskId = useId()
  const { p: place, o: opacity, r: turn, s: scale } = layer.ks
  const [x = 0, y = 0] = valueAt(place, 0)
  const [{ it: parts }] = layer.shapes
  const [diameter = 0] = valueAt(parts.find((part) => part.ty === 'el')!.s, 0)
  const line = parts.find((part) => part.ty === 'st')
  const arc = parts.find((part) => part.ty === 'tm')
  const cutOut = layer.masksProperties?.[0].pt
  const transform = { attributeName: 'transform', additive: 'sum' } as const

  return (
    <g transform={`translate(${x} ${y})`}>
      <animate attributeName="opacity" {...course((at) => valueAt(opacity, at)[0]! / 100)} />
      <animateTransform {...transform} type="rotate" {...course((at) => valueAt(turn, at)[0]!)} />
      <animateTransform
        {...transform}
        type="scale"
        {...course((at) => valueAt(scale, at)[0]! / 100)}
      />
      {cutOut && (
        <mask id={maskId}>
          <circle r={diameter} fill="white" />
          <path transform={`translate(${-x} ${-y})`}>
            <animate attributeName="d" {...course((at) => outlineAt(cutOut, at))} />
          </path>
        </mask>
      )}
      <circle
        r={diameter / 2}
        mask={cutOut && `url(#${maskId})`}
        fill={line ? 'none' : color}
        stroke={line && color}
        strokeWidth={line && valueAt(line.w, 0)[0]}
        strokeLinecap="round"
        // An arc is measured in percent, from the top.
        pathLength={100}
        transform={arc && 'rotate(-90)'}
      >
        {arc && (
          <>
            <animate
              attributeName="stroke-dashoffset"
              {...course((at) => -valueAt(arc.s, at)[0]!)}
            />
            <animate
              attributeName="stroke-dasharray"
              {...course((at) => `${valueAt(arc.e, at)[0]! - valueAt(arc.s, at)[0]!} 100`)}
            />
          </>
        )}
      </circle>
    </g>
  )
}

const fillsParent = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const
