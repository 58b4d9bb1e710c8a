import { type ReactNode } from 'react'
import { Pressable, ScrollView, StyleSheet } from 'react-native'
import { pressedBySpace } from '#/platform/focus'
import { CustomText } from '../CustomText'
import { Colors, Sizes } from '../theme'

/** A choice of one among a few, side by side. */
export function PillRow({ children }: { children: ReactNode }) {
  return (
    <ScrollView
      horizontal
      role="radiogroup"
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {children}
    </ScrollView>
  )
}

interface PillProps {
  text: string
  isSelected: boolean
  onPress: () => void
}

export function Pill({ text, isSelected, onPress }: PillProps) {
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      hitSlop={{ top: 6, bottom: 6 }}
      onPress={onPress}
      {...pressedBySpace(onPress)}
      style={({ pressed }) => [
        styles.pill,
        isSelected && styles.selected,
        pressed && styles.pressed,
      ]}
    >
      <CustomText
        text={text}
        color={isSelected ? Colors.greenyBlue : Colors.textGreyDark}
        size="small"
        numberOfLines={1}
      />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: Sizes.gutter / 2, padding: Sizes.gutter },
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
