import { useEffect, useEffectEvent } from 'react'
import { dragWithMouse } from '../rows/dragWithMouse.web'
import { type useMouseSwipe as useNothing } from './useMouseSwipe'

/** A browser's list follows fingers and the wheel. With this, the mouse drags its pages as well. */
export const useMouseSwipe: typeof useNothing = (list, onTouch) => {
  const reportTouch = useEffectEvent(onTouch)

  useEffect(() => {
    const node = list.current?.getScrollableNode() as HTMLElement | undefined
    if (!node) return
    const listeners = new AbortController()
    const { signal } = listeners
    const takeHold = () => {
      node.style.scrollSnapType = ''
      reportTouch()
    }
    node.addEventListener('wheel', takeHold, { signal, passive: true })
    node.addEventListener('pointerdown', takeHold, { signal })
    node.addEventListener('mousedown', (event) => startSwipe(node, event), { signal })
    return () => listeners.abort()
  }, [list])
}

function startSwipe(node: HTMLElement, start: MouseEvent) {
  const startOffset = node.scrollLeft
  dragWithMouse(node, start, (distance) => {
    const width = node.clientWidth
    const pagesTurned = Math.abs(distance) > width / 8 ? Math.sign(distance) : 0
    const pageWanted = Math.round(startOffset / width) + pagesTurned
    const target = Math.min(Math.max(0, pageWanted * width), node.scrollWidth - width)
    // Snapping would jump there at once, so it waits for the end of the glide.
    const snapAgain = () => {
      if (Math.abs(node.scrollLeft - target) > 1) return
      node.style.scrollSnapType = ''
      node.removeEventListener('scrollend', snapAgain)
    }
    node.addEventListener('scrollend', snapAgain)
    node.scroll({ left: target, behavior: 'smooth' })
    snapAgain()
  })
}
