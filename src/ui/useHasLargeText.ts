import { useWindowDimensions } from 'react-native'

/** Whether texts are so large that what stands side by side has to stand below one another. */
export function useHasLargeText() {
  return useWindowDimensions().fontScale > 1.3
}
