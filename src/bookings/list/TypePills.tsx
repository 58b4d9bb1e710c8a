import { Pressable, ScrollView, StyleSheet } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import type { BookingsTypeFilter } from './bookingFilters'
import { messages } from './messages'

interface Props {
  typeFilter: BookingsTypeFilter
  setTypeFilter: (typeFilter: BookingsTypeFilter) => void
}

const pills = [
  { value: 'all', label: messages.filterAll },
  { value: 'hotels', label: messages.filterHotels },
  { value: 'transports', label: messages.filterTransports },
] as const

export function TypePills({ typeFilter, setTypeFilter }: Props) {
  const localize = useLocalize()
  return (
    <ScrollView
      horizontal
      role="radiogroup"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {pills.map(({ value, label }) => {
        const isSelected = value === typeFilter
        return (
          <Pressable
            key={value}
            role="radio"
            aria-checked={isSelected}
            hitSlop={{ top: 6, bottom: 6 }}
            onPress={() => setTypeFilter(value)}
            style={({ pressed }) => [
              styles.pill,
              isSelected && styles.selected,
              pressed && styles.pressed,
            ]}
          >
            <CustomText
              text={localize(label)}
              color={isSelected ? Colors.greenyBlue : Colors.textGreyDark}
              size="small"
              numberOfLines={1}
            />
          </Pressable>
        )
      })}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  row: { gap: Sizes.gutter / 2, padding: Sizes.gutter },
  pill: {
    minHeight: 34,
    justifyContent: 'center',
    paddingHorizontal: Sizes.gutter,
    borderWidth: 1,
    borderRadius: 17,
    borderColor: Colors.grey,
  },
  selected: { borderColor: Colors.greenyBlue },
  pressed: { opacity: 0.7 },
})
