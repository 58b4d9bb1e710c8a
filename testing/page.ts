import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { act } from '@testing-library/react-native'
import { createElement, type ReactNode } from 'react'

/** The page around a hook that is tested alone. */
export function createPage(name: string, params?: object) {
  let isFocused = true
  const listeners = new Set<() => void>()
  const navigation = {
    isFocused: () => isFocused,
    addListener(_: string, listener: () => void) {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
  }
  const route = { key: `${name}-1`, name, params }
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(
      NavigationRouteContext,
      { value: route },
      createElement(NavigationContext, { value: navigation as never }, children),
    )
  /** Another page opens above it. */
  const cover = () =>
    act(() => {
      isFocused = false
      listeners.forEach((listener) => listener())
    })
  return { route: route.key, wrapper, cover }
}
