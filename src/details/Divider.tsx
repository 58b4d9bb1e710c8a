/*
 * Draws a line one unit high within the page's side margins, with equal space above and below it.
 */
import { StyleSheet, View } from 'react-native'
import { Colors, Sizes } from '#/ui/theme'

/** `space` lies above and below the line. */
export function Divider({ space = Sizes.gutter * 2 }: { space?: number }) {
  return <View style={[styles.line, { marginVertical: space }]} />
}

const styles = StyleSheet.create({
  line: { height: 1, marginHorizontal: Sizes.gutter, backgroundColor: Colors.lightGrey },
})
