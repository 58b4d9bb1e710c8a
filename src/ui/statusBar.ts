import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { StatusBar } from 'react-native'

type StatusBarConfig = 'DarkContentWhite' | 'DarkContentTransparent' | 'LightContentTransparent'

/** Sets the status bar each time the screen comes to the front. */
export function useStatusBar(config: StatusBarConfig) {
  useFocusEffect(useCallback(() => updateStatusBarWithConfig(config), [config]))
}

/**
 * For what lies outside the navigation. The bar itself has no background on today's phones: what is
 * drawn at the top edge shows through.
 */
export function updateStatusBarWithConfig(config: StatusBarConfig) {
  StatusBar.setBarStyle(config === 'LightContentTransparent' ? 'light-content' : 'dark-content')
}
