import { StyleSheet } from 'react-native'
import { Colors, Elements, Sizes } from '#/ui/theme'

/** What the lists of rooms and of offers share with the placeholder that comes before them. */
export const sectionStyles = StyleSheet.create({
  ground: { backgroundColor: Colors.lightestGrey, paddingVertical: Sizes.gutter },
  cards: { ...Elements.wideColumn, gap: Sizes.gutter, paddingHorizontal: Sizes.gutter },
  card: { ...Elements.blockWithShadow, padding: Sizes.gutter },
  /** A line of text that is high enough for a finger. */
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 40 },
  pressed: { opacity: 0.6 },
})
