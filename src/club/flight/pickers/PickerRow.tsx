/*
 * Draws one tappable row of a picker, with a text and, for airports, a code at the end.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { CustomText } from '#/ui/CustomText'
import { Colors, Elements, Sizes } from '#/ui/theme'

export function PickerRow({
  text,
  code,
  onPress,
}: {
  text: string
  /**
   * Only undefined leaves the code out, as the option picker does.
   */
  code?: string
  onPress: () => void
}) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.text}>
        <CustomText text={text} color={Colors.white} size="small" />
      </View>
      {code !== undefined && (
        <CustomText text={code} color={Colors.white} size="small" letterSpacing={1} />
      )}
    </Pressable>
  )
}

const { gutter } = Sizes

/**
 * `text` takes all the free width, which pushes the code to the right edge and lets long names
 * wrap before it.
 */
const styles = StyleSheet.create({
  row: {
    ...Elements.column,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gutter,
    minHeight: 48,
    paddingVertical: gutter / 2,
    paddingHorizontal: gutter,
  },
  text: { flex: 1 },
  pressed: { backgroundColor: Colors.darkerGrey },
})
