import { type NavigationProp, type ParamListBase } from '@react-navigation/native'

/** Acts at once, or when the pages above the screen have closed. Never, if it closes with them. */
export function whenInFront(
  navigation: Pick<NavigationProp<ParamListBase>, 'addListener' | 'isFocused'>,
  act: () => void,
) {
  if (navigation.isFocused()) return act()
  const stopWaiting = navigation.addListener('focus', () => {
    stopWaiting()
    act()
  })
}
