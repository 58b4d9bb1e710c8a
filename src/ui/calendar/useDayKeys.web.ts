/*
 * Remembers the day that the focus has reached and moves the focus by keys. Two listeners on the
 * list serve all its days: a key stores the day it leads to, and a layout effect then focuses that
 * cell. Focus that comes in another way, as by a click, is stored without moving anything.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react'
import { dayAfterKey } from './dayAfterKey'
import { monthHeadHeight } from './monthSizes'
import { type useDayKeys as useNothing } from './useDayKeys'

/** The whole calendar is one stop of the Tab key. Within it the arrow keys lead from day to day. */
export const useDayKeys: typeof useNothing = (list, { startDay, firstDay, lastDay }) => {
  const [reached, setReached] = useState<{ day: string; byKey: boolean }>()
  const withinBounds = (day: string) => (day < firstDay ? firstDay : day > lastDay ? lastDay : day)

  const followKey = useEffectEvent((event: KeyboardEvent) => {
    const cell = event.target as HTMLElement
    const day = dayOfCell(cell)
    if (!day || event.altKey || event.ctrlKey || event.metaKey) return
    if (event.key === 'Enter' || event.key === ' ') {
      event.preventDefault()
      // The cell is no button, so the click has to be made here. A key held down counts once.
      if (!event.repeat) cell.click()
      return
    }
    const wantedDay = dayAfterKey(day, event.key)
    if (!wantedDay) return
    // Comes after the check, so that Tab and other foreign keys keep their effect in the browser.
    event.preventDefault()
    setReached({ day: withinBounds(wantedDay), byKey: true })
  })

  useLayoutEffect(() => {
    // Focusing the cell below fires `focusin`, which stores the day with `byKey` false, and the
    // effect then ends here.
    if (!reached?.byKey) return
    const node = list.current?.getScrollableNode() as HTMLElement | undefined
    const cell = node?.querySelector<HTMLElement>(`[data-testid="${cellPrefix}${reached.day}"]`)
    cell?.focus({ preventScroll: true })
    cell?.scrollIntoView({ block: 'nearest' })
  }, [list, reached])

  useEffect(() => {
    const node = list.current?.getScrollableNode() as HTMLElement | undefined
    if (!node) return
    // Leaves room for the month's head above a day that is scrolled into view.
    node.style.scrollPaddingTop = `${monthHeadHeight}px`
    const listeners = new AbortController()
    const { signal } = listeners
    const followFocus = ({ target }: FocusEvent) => {
      const day = dayOfCell(target as HTMLElement)
      if (day) setReached({ day, byKey: false })
    }
    node.addEventListener('keydown', (event) => followKey(event), { signal })
    node.addEventListener('focusin', followFocus, { signal })
    return () => listeners.abort()
  }, [list])

  // Held within the bounds again, since they can change after a day was reached.
  const tabStop = withinBounds(reached?.day ?? startDay)
  return { tabStop, focusedDay: reached && tabStop }
}

const cellPrefix = 'CalendarDay.'

function dayOfCell({ dataset: { testid } }: HTMLElement) {
  return testid?.startsWith(cellPrefix) ? testid.slice(cellPrefix.length) : undefined
}
