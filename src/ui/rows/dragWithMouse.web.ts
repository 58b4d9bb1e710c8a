/** Below this many pixels it is a press with an unsteady hand. */
const shortestDrag = 6

/**
 * For the browser: a list follows the mouse sideways, free of its snap points, from a press until
 * the button is let go. `onEnd` hears how far that was, if the list has been dragged at all.
 */
export function dragWithMouse(
  node: HTMLElement,
  start: MouseEvent,
  onEnd?: (distance: number) => void,
) {
  if (start.button !== 0) return
  // The browser would select the text or carry the picture away.
  start.preventDefault()
  const startOffset = node.scrollLeft
  const listeners = new AbortController()
  let distance = 0
  let isDragged = false

  const follow = (event: MouseEvent) => {
    distance = start.clientX - event.clientX
    isDragged ||= Math.abs(distance) >= shortestDrag
    if (!isDragged) return
    node.style.scrollSnapType = 'none'
    node.scrollLeft = startOffset + distance
  }
  const end = () => {
    listeners.abort()
    if (!isDragged) return
    ignoreClick()
    onEnd?.(distance)
  }
  window.addEventListener('mousemove', follow, { signal: listeners.signal })
  window.addEventListener('mouseup', end, { signal: listeners.signal })
}

/** The end of a drag is no press on what lies below the mouse. */
function ignoreClick() {
  const stop = (event: Event) => event.stopPropagation()
  window.addEventListener('click', stop, { capture: true, once: true })
  setTimeout(() => window.removeEventListener('click', stop, { capture: true }))
}
