import { useWindowDimensions } from 'react-native'

/** On a tablet lying on its side, the photos leave room for the hotel's name. */
export function useSwiperHeight() {
  const { width, height } = useWindowDimensions()
  return Math.round(Math.min(width * 0.66, height * 0.6))
}
