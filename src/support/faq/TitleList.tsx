/*
 * Renders a column of pressable titles for both levels of the FAQ. It is generic over the entry,
 * so onPress hands back the complete category or question with its type intact.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'

interface Props<Entry> {
  entries: Entry[]
  onPress: (entry: Entry) => void
  /**
   * Shared by all rows, so a lookup by this id can match several buttons.
   */
  buttonTestID: string
}

/** Categories or questions, each a button. */
export function TitleList<Entry extends { title: string }>({
  entries,
  onPress,
  buttonTestID,
}: Props<Entry>) {
  // Titles may repeat or be empty, which makes them unfit as keys; the index is used instead.
  return (
    <View>
      {entries.map((entry, index) => (
        <Pressable
          key={index}
          role="button"
          testID={buttonTestID}
          onPress={() => onPress(entry)}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <CustomText text={entry.title} size="small" />
        </Pressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { paddingVertical: Sizes.gutter, borderBottomWidth: 1, borderBottomColor: Colors.lightGrey },
  pressed: { opacity: 0.5 },
})
