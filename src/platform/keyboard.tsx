import { type ReactNode, type Ref } from 'react'
import {
  Animated,
  type KeyboardAvoidingViewProps,
  type ScrollView,
  type ScrollViewProps,
} from 'react-native'
import {
  KeyboardAvoidingView as KitView,
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
  KeyboardProvider,
  KeyboardStickyView,
} from 'react-native-keyboard-controller'

/** Stands once around the app, for the two below. */
export function KeyboardWatcher({ children }: { children: ReactNode }) {
  return <KeyboardProvider>{children}</KeyboardProvider>
}

export interface KeyboardScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>
  /** The room that is kept between the focused field and the keyboard. */
  clearance: number
}

const AnimatedScrollView = Animated.createAnimatedComponent(KeyboardAwareScrollView)

/** Scrolls the focused field out from under the keyboard. `onScroll` may be an animated event. */
export function KeyboardScrollView({ ref, clearance, ...props }: KeyboardScrollViewProps) {
  return (
    <AnimatedScrollView
      {...props}
      ref={ref as Ref<KeyboardAwareScrollViewRef>}
      bottomOffset={clearance}
    />
  )
}

/** For what stands still above the keyboard. In a dialog, Android tells only this library of it. */
export const KeyboardAvoidingView = (props: Omit<KeyboardAvoidingViewProps, 'behavior'>) => (
  <KitView {...props} behavior="padding" />
)

export interface AboveKeyboardProps {
  /** How much of the keyboard's height is empty room or tabs while it is closed. */
  roomBelow: number
  children: ReactNode
}

/** Rides on the keyboard. */
export function AboveKeyboard({ roomBelow, children }: AboveKeyboardProps) {
  return <KeyboardStickyView offset={{ opened: roomBelow }}>{children}</KeyboardStickyView>
}
