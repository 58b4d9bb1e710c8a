import type { AnimationObject } from 'lottie-react-native'
import player from 'lottie-web/build/player/lottie_light'
import { useEffect, useEffectEvent, useRef } from 'react'
import { processColor } from 'react-native'
import type { VectorAnimationProps } from './VectorAnimation'

/** The phone's player has a browser half that loads code from a foreign address; this one does not. */
export function VectorAnimation({
  source,
  colorFilters,
  loop = true,
  onAnimationFinish,
}: VectorAnimationProps) {
  const container = useRef<HTMLDivElement>(null)
  const finish = useEffectEvent(() => onAnimationFinish?.())

  useEffect(() => {
    const animation = player.loadAnimation({
      container: container.current!,
      loop,
      animationData: inColors(source, colorFilters),
    })
    animation.addEventListener('complete', () => finish())
    return () => animation.destroy()
  }, [source, colorFilters, loop])

  return <div ref={container} style={{ position: 'absolute', inset: 0 }} />
}

/** A copy, as this player writes into what it is given. It knows no colour filters. */
function inColors(source: AnimationObject, filters: VectorAnimationProps['colorFilters'] = []) {
  const animation = structuredClone(source)
  for (const { keypath, color } of filters) {
    for (const layer of animation.layers) {
      if (keypath === '*' || layer.nm === keypath) paint(layer.shapes, toLottieColor(color))
    }
  }
  return animation
}

interface Shape {
  ty: string
  c?: unknown
  /** The parts of a group. */
  it?: Shape[]
}

function paint(shapes: Shape[] = [], color: number[]) {
  for (const shape of shapes) {
    if (shape.ty === 'fl' || shape.ty === 'st') shape.c = { a: 0, k: color }
    paint(shape.it, color)
  }
}

function toLottieColor(color: string) {
  const argb = Number(processColor(color))
  return [argb >>> 16, argb >>> 8, argb].map((channel) => (channel & 0xff) / 255)
}
