/*
 * Asks for the age of each child in a drop-down, and keeps none of the answers. The ages come in
 * as an array, and a choice goes out as the child's place in it with the new age. The caller has
 * to store that and pass the array back.
 */
import { StyleSheet, View } from 'react-native'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { FormSelect } from '#/ui/forms/FormSelect'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from './messages'

export interface AgeQuestion {
  /** Says on which day the age counts. */
  ageHint: MessageDescriptor
  maxAge: number
}

interface Props extends AgeQuestion {
  ages: number[]
  /**
   * `child` counts from 0, while the label on screen counts from 1.
   */
  onChange: (child: number, age: number) => void
}

/** A field for the age of each child. */
export function ChildrenAges({ ages, onChange, ageHint, maxAge }: Props) {
  const localize = useLocalize()
  // Ages from 0 to `maxAge` inclusive: a `maxAge` of 2 gives three options. Age 0 is worded with
  // 1, as "Under 1 year old".
  const options = Array.from({ length: maxAge + 1 }, (_, age) => ({
    key: String(age),
    label: localize(messageOfAge(age), { age: Math.max(1, age) }),
  }))
  return (
    <View style={styles.block}>
      <CustomText text={localize(ageHint)} color={Colors.textGreyLight} size="smaller" />
      <View style={styles.fields}>
        {ages.map((age, child) => (
          <View key={child} style={styles.field}>
            <FormSelect
              label={localize(messages.childLabel, { index: child + 1 })}
              items={options}
              value={String(age)}
              onValueChange={(key) => onChange(child, Number(key))}
            />
          </View>
        ))}
      </View>
    </View>
  )
}

function messageOfAge(age: number) {
  if (age === 0) return messages.childAgeUnderOne
  return age === 1 ? messages.childAgeOne : messages.childAgeOverOne
}

/**
 * Each field pads itself by half a gap, so neighbours stand a full gap apart; the negative margin
 * takes the outer halves back.
 */
const halfGap = Sizes.gutter / 4

const styles = StyleSheet.create({
  block: { gap: Sizes.gutter / 2, paddingVertical: Sizes.gutter / 2 },
  fields: { flexDirection: 'row', flexWrap: 'wrap', margin: -halfGap },
  field: { width: '50%', maxWidth: 200, padding: halfGap },
})
