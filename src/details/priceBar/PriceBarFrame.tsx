import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Colors, Elements, Sizes } from '#/ui/theme'

const bottomBlockContentHeight = 78

export const usePriceBarHeight = () => bottomBlockContentHeight + useSafeAreaInsets().bottom

export function PriceBarFrame({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.bar, { minHeight: usePriceBarHeight(), paddingBottom: bottom }]}>
      <View style={styles.content}>{children}</View>
    </View>
  )
}

/** A price at the left and its button at the right. */
export function PriceRow({ button, children }: { button: ReactNode; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <View style={styles.price}>{children}</View>
      <View style={styles.button}>{button}</View>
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
  price: { flex: 1 },
  button: { maxWidth: '60%' },
})
