import { useRef } from 'react'
import { FlatList, type FlatListProps, Platform, StyleSheet } from 'react-native'
import { Sizes } from '../theme'
import { useMouseDrag } from './useMouseDrag'

/** A row that scrolls sideways, with a gutter between its items and at both ends. */
export function HorizontalList<Item>({ contentContainerStyle, ...props }: FlatListProps<Item>) {
  const list = useRef<FlatList<Item>>(null)
  useMouseDrag(list)
  return (
    <FlatList
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      // The arrow keys scroll it, also when none of its items takes the focus.
      tabIndex={Platform.OS === 'web' ? 0 : undefined}
      keyExtractor={(_, index) => String(index)}
      style={styles.list}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      {...props}
    />
  )
}

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  content: { paddingHorizontal: Sizes.gutter, gap: Sizes.gutter },
})
