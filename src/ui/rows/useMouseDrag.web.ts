import { useEffect } from 'react'
import { dragWithMouse } from './dragWithMouse.web'
import { type useMouseDrag as useNothing } from './useMouseDrag'

/** A row without a scroll bar is out of a plain mouse's reach. With this, the mouse drags it along. */
export const useMouseDrag: typeof useNothing = (row) => {
  useEffect(() => {
    const node = row.current?.getScrollableNode() as HTMLElement | undefined
    if (!node) return
    const drag = (event: MouseEvent) => dragWithMouse(node, event)
    node.addEventListener('mousedown', drag)
    return () => node.removeEventListener('mousedown', drag)
  }, [row])
}
