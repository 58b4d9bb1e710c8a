import type { AnimationObject } from 'lottie-react-native'
import type { AnimationItem } from 'lottie-web'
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
    let animation: AnimationItem | undefined
    let isOpen = true

    async function play() {
      const { default: player } = await import('lottie-web/build/player/lottie_light')
      if (!isOpen || !container.current) return
      animation = player.loadAnimation({
        container: container.current,
        renderer: 'svg',
        loop,
        animationData: tint(source, colorFilters),
      })
      animation.addEventListener('complete', () => finish())
    }

    play().catch(() => {
      // Who waits for the end must not wait for ever.
      if (isOpen && !loop) finish()
    })
    return () => {
      isOpen = false
      animation?.destroy()
    }
  }, [source, colorFilters, loop])

  return <div ref={container} style={{ position: 'absolute', inset: 0 }} />
}

/** This player knows no colour filters, so the animation gets its colours before it plays. */
function tint(source: AnimationObject, colorFilters: VectorAnimationProps['colorFilters'] = []) {
  // The player writes into what it is given.
  const animation = structuredClone(source)
  const layers = [...animation.layers, ...animation.assets.flatMap((asset) => asset.layers ?? [])]
  for (const { keypath, color } of colorFilters) {
    for (const layer of layers) {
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
