import { type NavigationProp, type ParamListBase } from '@react-navigation/native'

/** Acts once, when the screen is in front again. */
export function onNextFocus(
  navigation: Pick<NavigationProp<ParamListBase>, 'addListener'>,
  act: () => void,
) {
  const stopWaiting = navigation.addListener('focus', () => {
    stopWaiting()
    act()
  })
}
