import { type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { onNextFocus } from './onNextFocus'

/** Below another screen it waits until that one closes, and for ever once its own screen is closed. */
export function untilInFront(
  navigation: Pick<NavigationProp<ParamListBase>, 'addListener' | 'isFocused'>,
) {
  return new Promise<void>((resolve) => {
    if (navigation.isFocused()) resolve()
    else onNextFocus(navigation, resolve)
  })
}
