/*
 * Builds a menu from titled sections with rows to press. A section puts its heading above whatever
 * children it gets, and a row puts its label at the start and an optional value at the end.
 * Neither keeps any state: what a press does is up to the caller.
 */
import { type ReactNode } from 'react'
import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native'
import { CustomText } from './CustomText'
import { Colors, Sizes } from './theme'

interface SectionProps {
  title: string
  /**
   * Left out, it becomes the default colour of `CustomText`.
   */
  color?: string
  /** Draws a line above it. */
  isDivided?: boolean
  children: ReactNode
}

export function MenuSection({ title, color, isDivided = false, children }: SectionProps) {
  return (
    <View style={isDivided && styles.divided}>
      <View style={styles.title}>
        <CustomText
          text={title}
          role="heading"
          aria-level={2}
          fontType="semiBold"
          size="small"
          color={color}
        />
      </View>
      {children}
    </View>
  )
}

interface RowProps {
  label: string
  value?: string
  /**
   * Colours the label alone; the value stays `greenyBlue`.
   */
  color?: string
  onPress: (event: GestureResponderEvent) => void
  testID?: string
}

export function MenuRow({ label, value, color, onPress, testID }: RowProps) {
  return (
    <Pressable
      role="button"
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.label}>
        <CustomText text={label} size="small" color={color} />
      </View>
      {value && (
        <CustomText text={value} size="small" fontType="semiBold" color={Colors.greenyBlue} />
      )}
    </Pressable>
  )
}

/**
 * `flex: 1` gives the label the width that the value leaves, which pushes the value to the end and
 * wraps a long label.
 */
const styles = StyleSheet.create({
  divided: { paddingTop: Sizes.gutter, borderTopWidth: 1, borderTopColor: Colors.lightGrey },
  title: { paddingVertical: Sizes.gutter / 2 },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: Sizes.gutter },
  label: { flex: 1 },
  pressed: { opacity: 0.5 },
})
