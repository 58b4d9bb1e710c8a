import { type ReactNode } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { CustomText } from '../CustomText'
import { type DayRecord } from './days'
import { largestFontScale } from './monthSizes'

export interface DayButtonProps {
  date: DayRecord
  /** What a screen reader says. */
  label: string
  /** Of the number. */
  color: string
  isSelected: boolean
  isDisabled: boolean
  /** Whether the Tab key of a browser leads here. */
  isTabStop: boolean
  onPress: () => void
  /** Drawn behind the number. */
  children: ReactNode
}

/** The number of a day. All of its place in the week takes the touch. */
export function DayButton({
  date,
  label,
  color,
  isSelected,
  isDisabled,
  onPress,
  children,
}: DayButtonProps) {
  return (
    <Pressable
      testID={`CalendarDay.${date.dateString}`}
      role="button"
      aria-label={label}
      aria-selected={isSelected}
      disabled={isDisabled}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      {children}
      <CustomText
        text={String(date.day)}
        size="small"
        color={color}
        maxFontSizeMultiplier={largestFontScale}
      />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
})
