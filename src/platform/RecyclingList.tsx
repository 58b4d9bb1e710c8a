import { AnimatedFlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import { type Ref } from 'react'

export type RecyclingListProps<Row> = FlashListProps<Row> & { ref?: Ref<FlashListRef<Row>> }

/** For thousands of rows of differing heights: those that leave the screen are used again. */
export function RecyclingList<Row>(props: RecyclingListProps<Row>) {
  return <AnimatedFlashList maintainVisibleContentPosition={{ disabled: true }} {...props} />
}
