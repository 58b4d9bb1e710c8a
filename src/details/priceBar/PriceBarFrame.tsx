/*
 * Draws the white strip that holds a price and its button. The frame never gets lower than the
 * height from the hook, and the row inside turns from side by side to stacked when
 * `useHasLargeText` says so. Frame and row ask that same hook, so height and layout change
 * together.
 */
import { type ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { useHasLargeText } from '#/ui/useHasLargeText'

const bottomBlockContentHeight = 78

/** Texts that wrap make the bar higher. */
export function useLeastPriceBarHeight() {
  const { fontScale } = useWindowDimensions()
  // With large texts and a font scale of 2 this gives 2.5, so 78 becomes 195 before the inset is
  // added.
  const growth = useHasLargeText() ? 1.25 * fontScale : 1
  return bottomBlockContentHeight * growth + useSafeAreaInsets().bottom
}

export function PriceBarFrame({ children }: { children: ReactNode }) {
  // The minimum height already counts this inset; the padding keeps the content above it.
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.bar, { minHeight: useLeastPriceBarHeight(), paddingBottom: bottom }]}>
      <View style={styles.content}>{children}</View>
    </View>
  )
}

/** A price at the left and its button at the right, or below it where the texts are large. */
export function PriceRow({ button, children }: { button: ReactNode; children: ReactNode }) {
  const hasLargeText = useHasLargeText()
  return (
    <View style={[styles.row, hasLargeText && styles.column]}>
      <View style={!hasLargeText && styles.price}>{children}</View>
      <View style={!hasLargeText && styles.button}>{button}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: Colors.lightGrey,
    backgroundColor: Colors.white,
  },
  content: { ...Elements.wideColumn, paddingHorizontal: Sizes.gutter },
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.gutter / 2, paddingVertical: 4 },
  column: { flexDirection: 'column', alignItems: 'stretch' },
  price: { flex: 1 },
  button: { maxWidth: '60%' },
})
