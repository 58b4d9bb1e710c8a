import { type RefObject } from 'react'
import { type ScrollView } from 'react-native'

/**
 * A phone's list needs no help. `onTouch` is called when a hand takes hold of the list, before it moves.
 */
export function useMouseSwipe(_list: RefObject<ScrollView | null>, _onTouch: () => void) {}
