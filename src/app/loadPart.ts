import { type ComponentType, lazy } from 'react'

const tryAgainAfter = 3000

/**
 * A part of the app that is loaded when it first shows. In a browser that needs the network, so it is
 * tried until it succeeds; on a phone the part is already there.
 */
export function loadPart<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  return lazy(async () => {
    for (;;) {
      try {
        return { default: await load() }
      } catch {
        await new Promise((resolve) => setTimeout(resolve, tryAgainAfter))
      }
    }
  })
}
