import { useWindowDimensions } from 'react-native'
import { isTablet } from '#/platform/tablet'

const narrowestTablet = 700

/** A browser's window counts as one when it is as wide. */
export function useIsTablet() {
  const { width } = useWindowDimensions()
  return isTablet || width >= narrowestTablet
}
