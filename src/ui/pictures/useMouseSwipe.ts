import { type RefObject } from 'react'
import { type ScrollView } from 'react-native'

interface Options {
  isEnabled: boolean
  /** Called when a hand takes hold of the list, before it moves. */
  onTouch: () => void
}

/** A phone's list needs no help. */
export function useMouseSwipe(_list: RefObject<ScrollView | null>, _options: Options) {}
