import { FlashList } from '@shopify/flash-list'
import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react'
import { View, type ViewProps } from 'react-native'
import type { RecyclingListProps } from './RecyclingList'

export function RecyclingList<Row>(props: RecyclingListProps<Row>) {
  return (
    <div data-recycling-list style={{ display: 'flex', flex: 1, minHeight: 0 }}>
      <FlashList
        maintainVisibleContentPosition={{ disabled: true }}
        {...props}
        CellRendererComponent={Cell}
      />
    </div>
  )
}

/** Keeps its place among the page's elements, by which the Tab key and screen readers go. */
function Cell({ ref, index, ...props }: ViewProps & { ref: Ref<View>; index: number }) {
  const cell = useRef<View>(null)
  useImperativeHandle(ref, () => cell.current!)
  useLayoutEffect(() => putInOrder(cell.current as unknown as HTMLElement, index), [index])
  return <View {...props} ref={cell} />
}

const indexes = new WeakMap<Element, number>()

function putInOrder(cell: HTMLElement, index: number) {
  indexes.set(cell, index)
  const list = cell.parentElement!
  const next = [...list.children].find((other) => (indexes.get(other) ?? -1) > index) ?? null
  if (cell.nextElementSibling !== next) list.insertBefore(cell, next)
}

// A browser takes a screen that lies under another out of the layout. The list would measure its rows
// as flat, draw them all and lose its place. So this screen is only made invisible.
document.head.append(
  Object.assign(document.createElement('style'), {
    textContent: `[aria-hidden='true']:has([data-recycling-list]) { display: flex !important; visibility: hidden }`,
  }),
)
