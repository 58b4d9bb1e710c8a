import { type ReactNode } from 'react'
import { weekHeight } from './monthSizes'

/** Bare elements, like the days: a browser would paint each `View` as a layer of its own. */
export function Week({ children }: { children: ReactNode }) {
  return (
    <div role="row" style={week}>
      {children}
    </div>
  )
}

export function EmptyPlace() {
  return <div role="gridcell" style={place} />
}

const week = { display: 'flex', height: weekHeight }
const place = { flex: 1 }
