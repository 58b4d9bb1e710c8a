import { useWindowDimensions } from 'react-native'

/** On the smallest phones, texts of the longer languages need the room that is padding elsewhere. */
export function useIsNarrow() {
  return useWindowDimensions().width < 360
}
