/*
 * Shows a plain list of options from the route params and, on a tap, hands the value over and goes
 * back.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { usePick } from '#/navigation/usePick'
import { useRouteParams } from '#/navigation/useRouteParams'
import { Colors, Sizes } from '#/ui/theme'
import { PickerRow } from './PickerRow'

export default function AurelisOptionPickerScreen() {
  // Without items the list is just empty.
  const { items = [], setValue } = useRouteParams<'AurelisOptionPicker'>()
  const pick = usePick(setValue)
  const { bottom } = useSafeAreaInsets()
  // `value` is also the React key, so no two items may share one.
  return (
    <ScrollView
      style={styles.list}
      contentContainerStyle={{ paddingTop: Sizes.gutter / 2, paddingBottom: bottom }}
    >
      {items.map(({ value, label }) => (
        <PickerRow key={value} text={label} onPress={() => pick(value)} />
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  list: { borderTopWidth: 1, borderTopColor: Colors.darkGrey },
})
