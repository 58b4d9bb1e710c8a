/*
 * Turns presses on the two counters and choices of an age into changes for the caller to apply.
 * What goes up is a function from room to room, not a new room, so the caller can run it on its
 * latest state. The limits are kept in those functions: at a limit a press still reports a change,
 * which leaves the counts as they are.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { NumberSelector } from '#/ui/forms/NumberSelector'
import { Sizes } from '#/ui/theme'
import { type RoomGuests } from '../roomGuests'
import { type AgeQuestion, ChildrenAges } from './ChildrenAges'
import { messages } from './messages'
import { type RoomChange, updateAdults, updateChildAge, updateChildren } from './roomChanges'

/**
 * `ageHint` and `maxAge` come from `AgeQuestion` and go straight on to `ChildrenAges`.
 */
interface Props extends AgeQuestion {
  guests: RoomGuests
  onChange: (change: RoomChange) => void
}

/** How many adults and children a party has, and how old the children are. */
export function GuestCounts({ guests, onChange, ...ageQuestion }: Props) {
  const localize = useLocalize()
  return (
    <>
      <Count
        label={localize(messages.adults)}
        value={guests.adults}
        onStep={(direction) => onChange(updateAdults(direction))}
      />
      <Count
        label={localize(messages.children)}
        value={guests.children}
        onStep={(direction) => onChange(updateChildren(direction))}
      />
      {guests.children > 0 && (
        <ChildrenAges
          {...ageQuestion}
          ages={guests.childrenAge}
          onChange={(child, age) => onChange(updateChildAge(child, age))}
        />
      )}
    </>
  )
}

interface CountProps {
  label: string
  value: number
  onStep: (direction: 'up' | 'down') => void
}

/**
 * The label is given to the selector as well, to name its two buttons, such as "Adults: one more".
 */
function Count({ label, value, onStep }: CountProps) {
  return (
    <View style={styles.row}>
      <CustomText text={label} size="small" />
      <NumberSelector
        label={label}
        value={value}
        onDecrementPress={() => onStep('down')}
        onIncrementPress={() => onStep('up')}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Sizes.gutter,
  },
})
