import { StatusBar } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'

export const statusBarHeight = initialWindowMetrics?.insets.top ?? 0

export type StatusBarConfig =
  'DarkContentWhite' | 'DarkContentTransparent' | 'LightContentTransparent'

/**
 * Screens call this when they gain focus. The bar itself has no background on today's phones: what
 * the screen draws at its top edge shows through.
 */
export function updateStatusBarWithConfig(config: StatusBarConfig) {
  StatusBar.setBarStyle(config === 'LightContentTransparent' ? 'light-content' : 'dark-content')
}
