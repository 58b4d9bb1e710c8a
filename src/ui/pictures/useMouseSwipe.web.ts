import { useEffect, useEffectEvent } from 'react'
import { type useMouseSwipe as useNothing } from './useMouseSwipe'

/** Below this many pixels it is a press with an unsteady hand. */
const shortestSwipe = 6

/** A browser's list follows fingers and the wheel. With this, the mouse drags its pages as well. */
export const useMouseSwipe: typeof useNothing = (list, { isEnabled, onTouch }) => {
  const reportTouch = useEffectEvent(onTouch)

  useEffect(() => {
    const node = list.current?.getScrollableNode() as HTMLElement | undefined
    if (!node || !isEnabled) return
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
  }, [list, isEnabled])
}

function startSwipe(node: HTMLElement, start: MouseEvent) {
  if (start.button !== 0) return
  // The browser would select the text or carry the picture away.
  start.preventDefault()
  const startOffset = node.scrollLeft
  const swipe = new AbortController()
  let distance = 0

  const follow = (event: MouseEvent) => {
    distance = start.clientX - event.clientX
    if (Math.abs(distance) < shortestSwipe) return
    node.style.scrollSnapType = 'none'
    node.scrollLeft = startOffset + distance
  }
  const end = () => {
    swipe.abort()
    if (node.style.scrollSnapType !== 'none') return
    ignoreClick()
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
  }
  window.addEventListener('mousemove', follow, { signal: swipe.signal })
  window.addEventListener('mouseup', end, { signal: swipe.signal })
}

/** The end of a swipe is no press on the page below the mouse. */
function ignoreClick() {
  const stop = (event: Event) => event.stopPropagation()
  window.addEventListener('click', stop, { capture: true, once: true })
  setTimeout(() => window.removeEventListener('click', stop, { capture: true }))
}
