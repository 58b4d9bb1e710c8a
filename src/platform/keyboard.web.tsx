/*
 * In a browser two of these parts hand back their children untouched and the others are React
 * Native's own views.
 */
import { type ReactNode } from 'react'
import { Animated } from 'react-native'
import type { AboveKeyboardProps, KeyboardScrollViewProps } from './keyboard'

// A browser keeps the focused field in view by itself.

export { KeyboardAvoidingView } from 'react-native'

export const KeyboardWatcher = ({ children }: { children: ReactNode }) => children

/**
 * `clearance` is taken out so that it does not reach the scroll view.
 */
export function KeyboardScrollView({ clearance: _, ...props }: KeyboardScrollViewProps) {
  return <Animated.ScrollView {...props} />
}

export const AboveKeyboard = ({ children }: AboveKeyboardProps) => children
