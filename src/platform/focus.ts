import { type View, type ViewStyle } from 'react-native'

// A browser's keyboard has a focus to look after. A phone's screen reader follows by itself.

/** For one who uses the keyboard: the next Tab goes on in this view, or from its first wrong field. */
export function leadFocusTo(_view: View | null | undefined) {}

/** For a list with bars over its edges: what takes the focus is scrolled clear of them. */
export function focusClearOfBars(_bars: { top?: number; bottom?: number }): ViewStyle | undefined {
  return undefined
}

/** Makes the space bar press a box or a tab, as it does a button. */
export function pressedBySpace(_onPress: () => void) {
  return {}
}
