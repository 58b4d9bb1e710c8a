import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs'
import { type ReactNode, use } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Colors, Elements, Sizes } from '../theme'

interface Props {
  children: ReactNode
  isDark?: boolean
}

/** Holds a screen's main button below what scrolls. */
export function BottomBar({ children, isDark = false }: Props) {
  const { bottom } = useSafeAreaInsets()
  // Inside a tab, the tabs already keep clear of the phone's lower edge.
  const isAboveTabs = use(BottomTabBarHeightContext) !== undefined
  return (
    <View style={[styles.bar, isDark && styles.dark, { paddingBottom: isAboveTabs ? 0 : bottom }]}>
      <View style={styles.content}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { backgroundColor: Colors.white, borderTopWidth: 1, borderTopColor: Colors.lightGrey },
  dark: { backgroundColor: Colors.black, borderTopColor: Colors.darkGrey },
  content: { ...Elements.column, gap: Sizes.gutter, padding: Sizes.gutter },
})
