import { type ReactNode, useRef } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { pressedBySpace } from '#/platform/focus'
import { toggled } from '#/ui/choices/toggled'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { useMouseDrag } from '#/ui/rows/useMouseDrag'
import { sectionStyles } from '../sectionStyles'
import { MealTypeZantor } from './MealTypeZantor'
import { messages } from './messages'
import type { OfferFilters } from './offerGroups'

interface Props {
  /** The meal plans that have a chip. */
  mealTypes: readonly string[]
  filters: OfferFilters
  onChange: (filters: OfferFilters) => void
}

export function OfferFilterBar({ mealTypes, filters, onChange }: Props) {
  const localize = useLocalize()
  const row = useRef<ScrollView>(null)
  useMouseDrag(row)

  const { freeCancellation, mealTypes: chosen } = filters
  const toggleMeal = (code: string) => onChange({ ...filters, mealTypes: toggled(chosen, code) })

  return (
    <View>
      <View style={styles.title}>
        <CustomText text={localize(messages.roomsFiltersText)} size="small" />
      </View>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        <Chip
          isSelected={freeCancellation}
          onPress={() => onChange({ ...filters, freeCancellation: !freeCancellation })}
        >
          <CustomText
            text={localize(messages.freeCancellation)}
            color={labelColor(freeCancellation)}
            size="small"
          />
        </Chip>
        {mealTypes.map((code) => (
          <Chip key={code} isSelected={chosen.includes(code)} onPress={() => toggleMeal(code)}>
            <MealTypeZantor mealType={code} textColor={labelColor(chosen.includes(code))} />
          </Chip>
        ))}
      </ScrollView>
    </View>
  )
}

function Chip({
  isSelected,
  onPress,
  children,
}: {
  isSelected: boolean
  onPress: () => void
  children: ReactNode
}) {
  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      onPress={onPress}
      {...pressedBySpace(onPress)}
      style={({ pressed }) => [
        styles.chip,
        isSelected && styles.selected,
        pressed && sectionStyles.pressed,
      ]}
    >
      {children}
    </Pressable>
  )
}

const labelColor = (isSelected: boolean) => (isSelected ? Colors.greenyBlue : Colors.textGreyDark)

const styles = StyleSheet.create({
  title: { paddingHorizontal: Sizes.gutter, paddingBottom: Sizes.gutter / 4 },
  chips: {
    gap: Sizes.gutter / 2,
    paddingHorizontal: Sizes.gutter,
    paddingVertical: Sizes.gutter / 4,
  },
  chip: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: Sizes.gutter,
    borderWidth: 1,
    borderColor: Colors.grey,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  selected: { borderColor: Colors.greenyBlue, backgroundColor: Colors.lightGreenyBlue },
})
