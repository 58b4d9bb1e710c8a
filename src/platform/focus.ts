import { useEffect } from 'react'
import {
  AccessibilityInfo,
  type GestureResponderEvent,
  type HostInstance,
  Platform,
  type ScrollView,
  TextInput,
  type View,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import { KeyboardController } from 'react-native-keyboard-controller'

// A browser's keyboard has a focus to look after, a phone's screen reader one of its own.

/** For one who uses keys or a screen reader: goes on in this view, or at its first wrong field. */
export function leadFocusTo(view: View | null | undefined) {
  whenHeard(() => {
    const target = view && (findWrongField(view) ?? beginningOf(view))
    if (target) moveTo(target)
  })
}

/** For a form that was sent with mistakes: goes on at the first one, and scrolls there. */
export function leadFocusToMistake(list: ScrollView | null | undefined) {
  whenHeard(() => {
    const content = (list as ListWithContent | null | undefined)?.getInnerViewRef()
    const field = content && findWrongField(content)
    if (!field) return
    field.measureLayout(content, (_left, top) => {
      list?.scrollTo({ y: Math.max(0, top - roomAbove), animated: false })
      moveTo(field)
    })
  })
}

/**
 * For a field that was locked while its text was checked. On phones only a wrong one gets the focus back,
 * as that opens the keyboard. Who has gone on to another place stays there.
 */
export function returnFocusTo(field: TextInput | null, isWrong: boolean) {
  if (isWrong && !TextInput.State.currentlyFocusedInput()) field?.focus()
}

/** Marks the element that takes the focus in a field. */
export const wrongIf = (isWrong: boolean): { 'aria-invalid': boolean; id?: string } => ({
  'aria-invalid': isWrong,
  id: isWrong ? wrongFieldId : undefined,
})

/** For a list with bars over its edges: what takes the focus is scrolled clear of them. */
export function focusClearOfBars(_bars: { top?: number; bottom?: number }): ViewStyle | undefined {
  return undefined
}

/** Makes the space bar press a box or a tab, as it does a button. */
export function pressedBySpace(_onPress: () => void) {
  return {}
}

/** Keeps fingers, keys and screen readers from changing or pressing anything in a view. */
export function useHeldView(isHeld: boolean): ViewProps {
  useEffect(() => {
    if (isHeld) closeKeyboard()
  }, [isHeld])
  return isHeld ? outOfReach : {}
}

/** Also that of a field which is not React Native's own, as that for a card. */
const closeKeyboard = () => void KeyboardController.dismiss()

const outOfReach = {
  pointerEvents: 'none',
  // Android's screen reader and keys press without a touch, and get into a field.
  onClickCapture: (event: GestureResponderEvent) => event.stopPropagation(),
  onFocus: closeKeyboard,
} as const

const wrongFieldId = 'wrongField'
/** A field stands below the title that has moved into the header. */
const roomAbove = 48
/** TalkBack only goes to what it can see: the page has to have scrolled there. */
const timeToScroll = 500

function whenHeard(lead: () => void) {
  void AccessibilityInfo.isScreenReaderEnabled().then((isOn) => {
    if (isOn) setTimeout(lead, timeToScroll)
  })
}

/** VoiceOver follows the event that is meant for this, TalkBack only a finger that seems to touch. */
function moveTo(target: HostInstance) {
  // The screen may have closed meanwhile.
  if (!target.isConnected) return
  AccessibilityInfo.sendAccessibilityEvent(
    target,
    Platform.OS === 'ios' ? 'focus' : 'viewHoverEnter',
  )
}

/** VoiceOver finds the first element of a block by itself. */
const beginningOf = (block: HostInstance) =>
  Platform.OS === 'ios' ? block : find(block, ({ tagName }) => tagName === 'RN:Paragraph')

const findWrongField = (block: HostInstance) => find(block, ({ id }) => id === wrongFieldId)

function find(
  element: HostInstance,
  isMeant: (element: HostInstance) => boolean,
): HostInstance | undefined {
  if (isMeant(element)) return element
  for (const child of Array.from(element.children)) {
    const found = find(child as HostInstance, isMeant)
    if (found) return found
  }
}

/** React Native's types leave this out. */
export interface ListWithContent {
  getInnerViewRef: () => View | null
}
