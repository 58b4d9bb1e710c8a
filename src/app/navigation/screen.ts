import { type NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { type ComponentType, createElement } from 'react'

type Options<Props> =
  NativeStackNavigationOptions | ((props: Props) => NativeStackNavigationOptions)

/**
 * A route whose screen is the default export of a module. That is required when the route is first
 * opened: at the start of the app the phone has enough to do.
 */
export function screen<Props>(
  requireModule: () => { default: ComponentType },
  options?: Options<Props>,
) {
  return { screen: () => createElement(requireModule().default), options }
}
