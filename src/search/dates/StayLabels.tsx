/*
 * Shows the two ends of a stay side by side as buttons and reports which one was pressed. It keeps
 * no state: the parent passes the selection in and is expected to answer `onFocus` with a
 * selection whose `focus` has changed, which then sets the bold label.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { formatSearchDate } from '#/display/searchDates'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from './messages'
import { type StaySelection } from './staySelection'

interface Props {
  selection: StaySelection
  onFocus: (end: 'checkIn' | 'checkOut') => void
}

/** The two ends of the stay. A tap on one says that the next day is meant for it. */
export function StayLabels(props: Props) {
  return (
    <View style={styles.row}>
      <EndLabel end="checkIn" {...props} />
      <CustomText aria-hidden text=" · " size="header" fontType="semiBold" />
      <EndLabel end="checkOut" {...props} />
    </View>
  )
}

/**
 * Until a date is chosen, the name of the end stands in its place in a lighter grey. Afterwards
 * only the date is visible, so the accessible label joins both, as in "Check-out: 2 Feb 30".
 */
function EndLabel({ end, selection, onFocus }: Props & { end: 'checkIn' | 'checkOut' }) {
  const localize = useLocalize()
  const name = localize(messages[end])
  // An empty end stays an empty string and is not formatted.
  const date = selection[end] && formatSearchDate(selection[end])
  const hasFocus = selection.focus === end
  return (
    <Pressable
      role="button"
      aria-label={date ? `${name}: ${date}` : name}
      aria-pressed={hasFocus}
      accessibilityState={{ selected: hasFocus }}
      onPress={() => onFocus(end)}
      style={({ pressed }) => [styles.label, pressed && styles.pressed]}
    >
      <CustomText
        text={date || name}
        size="header"
        numberOfLines={1}
        fontType={hasFocus ? 'bold' : 'semiBold'}
        color={date ? Colors.textGreyDark : Colors.textGreyLight}
      />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Sizes.gutter,
    paddingBottom: Sizes.gutter / 2,
    borderBottomWidth: 1,
    borderColor: Colors.lightGrey,
    backgroundColor: Colors.white,
  },
  // A second line would move the days away from under the finger when it goes.
  label: { flexShrink: 1, minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.5 },
})
