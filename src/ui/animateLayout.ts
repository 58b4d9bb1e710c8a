import { LayoutAnimation } from 'react-native'

/** Lets what appears, moves or goes with the next drawing do so gently. */
export function animateLayout() {
  LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
}
