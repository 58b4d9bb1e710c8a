import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { takeBackPress } from '#/platform/backButton'

/**
 * While the screen has the focus, Android's back key and the browser's back button call `onPress` in
 * place of closing it. Without one the press is swallowed; one that answers false lets it through. An
 * open dialog takes the press first.
 */
export function useBackPress(onPress?: () => boolean | void) {
  const isFocused = useIsFocused()
  const take = useEffectEvent(() => onPress?.())
  useEffect(() => (isFocused ? takeBackPress(() => take()) : undefined), [isFocused])
}
