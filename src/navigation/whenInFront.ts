import { type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { followAppState, isAppInFront } from '#/platform/appState'

/**
 * Acts at once, or when the pages above the screen have closed and the person is back in the app. Never,
 * if the screen closes before. One that goes with its whole navigator, as at the end of a session, may act.
 */
export function whenInFront(
  navigation: Pick<NavigationProp<ParamListBase>, 'addListener' | 'isFocused'>,
  act: () => void,
) {
  if (navigation.isFocused() && isAppInFront()) return act()
  const lookAgain = () => {
    stopWaiting()
    whenInFront(navigation, act)
  }
  const stopWaiting = navigation.isFocused()
    ? followAppState(lookAgain)
    : navigation.addListener('focus', lookAgain)
}
