import { type AccessibilityActionEvent, Platform, type ViewProps } from 'react-native'

/** Lets a phone's screen reader change a value: VoiceOver by a swipe up or down, TalkBack by its own. */
export const adjustable = (change: (way: 'increment' | 'decrement') => void): ViewProps => ({
  accessible: true,
  // iOS knows no role "slider".
  accessibilityRole: 'adjustable',
  // VoiceOver needs no list of them, and would offer them once more, by these names.
  accessibilityActions: Platform.select({
    android: [{ name: 'increment' }, { name: 'decrement' }],
  }),
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    change(nativeEvent.actionName === 'increment' ? 'increment' : 'decrement'),
})
