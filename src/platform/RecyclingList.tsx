import { AnimatedFlashList, type FlashListProps } from '@shopify/flash-list'

/** For thousands of rows of differing heights: those that leave the screen are used again. */
export function RecyclingList<Row>(props: FlashListProps<Row>) {
  return <AnimatedFlashList maintainVisibleContentPosition={{ disabled: true }} {...props} />
}
