import { type RefObject } from 'react'
import { type ScrollView } from 'react-native'

/** A phone's list needs no help. */
export function useMouseDrag(_row: RefObject<Pick<ScrollView, 'getScrollableNode'> | null>) {}
