/*
 * Shows pills in a row that scrolls sideways and acts as a radio group. The caller holds the
 * choice: each pill gets its selected state and a press handler as props. Once a selected pill is
 * laid out, it reports its right edge through a context, and the row scrolls if that edge lies
 * beyond the window.
 */
import { createContext, type ReactNode, use, useRef } from 'react'
import { Pressable, ScrollView, StyleSheet, useWindowDimensions } from 'react-native'
import { pressedBySpace } from '#/platform/focus'
import { CustomText } from '../CustomText'
import { Colors, Sizes } from '../theme'

/**
 * The default does nothing, so a pill outside a `PillRow` can still report its position.
 */
const RevealContext = createContext((_end: number) => {})

/** A choice of one among a few, side by side. */
export function PillRow({ children }: { children: ReactNode }) {
  const row = useRef<ScrollView>(null)
  const { width } = useWindowDimensions()
  // A row that is drawn anew stands at its beginning, and must not hide what is chosen.
  const reveal = (end: number) => {
    // The edge is counted from the start of the row's content. In a window 390 wide, a pill at 350
    // that is 80 wide ends at 430, so the row jumps to its end.
    if (end > width) row.current?.scrollToEnd({ animated: false })
  }
  return (
    <ScrollView
      ref={row}
      horizontal
      role="radiogroup"
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      <RevealContext value={reveal}>{children}</RevealContext>
    </ScrollView>
  )
}

interface PillProps {
  text: string
  isSelected: boolean
  onPress: () => void
}

export function Pill({ text, isSelected, onPress }: PillProps) {
  const reveal = use(RevealContext)
  return (
    <Pressable
      onLayout={({ nativeEvent: { layout } }) => isSelected && reveal(layout.x + layout.width)}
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

/**
 * The radius is half of the minimum height, which rounds the ends fully. With 6 points of
 * `hitSlop` above and below, the 34 become 46 to press.
 */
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
