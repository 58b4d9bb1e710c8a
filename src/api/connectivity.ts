import { makeVar, type ReactiveVar } from '@apollo/client'
import { useReactiveVar } from '@apollo/client/react'
import { config } from '#/config'
import { followAppState, isAppInFront } from '#/platform/appState'
import { isReachable } from '#/platform/reachability'

/** Unknown until the first check has ended; screens then behave as if there were a connection. */
export type Connectivity = 'unknown' | 'connected' | 'notConnected'

const checkEvery = 20_000
const giveUpAfter = 10_000

const connectivity: ReactiveVar<Connectivity> = makeVar<Connectivity>('unknown')
let runningCheck: Promise<boolean> | undefined

export function useConnectivity() {
  return useReactiveVar(connectivity)
}

/** True also while it is not known yet. */
export function useIsConnected() {
  return useConnectivity() !== 'notConnected'
}

/** Asks the web site for a sign of life; checks that are asked for at the same time are one. */
export function checkConnectivity(): Promise<boolean> {
  if (runningCheck) return runningCheck
  const check = isReachable(config.WEB_URL, giveUpAfter).then((reachable) => {
    if (check === runningCheck) {
      runningCheck = undefined
      connectivity(reachable ? 'connected' : 'notConnected')
    }
    return reachable
  })
  return (runningCheck = check)
}

/** Resolved once there is a connection, as far as is known. */
export async function untilConnected() {
  while (connectivity() === 'notConnected') {
    await new Promise((resolve) => connectivity.onNextChange(resolve))
  }
}

let awake: Promise<unknown> | undefined

/** After a return to the app: resolves once it is known whether the phone has a network again. */
export const untilAwake = async () => void (await awake)

/** Keeps an eye on the connection while the app is in the foreground; gives back how to stop. */
export function monitorConnectivity(): () => void {
  void checkConnectivity()
  const timer = setInterval(() => {
    if (isAppInFront()) void checkConnectivity()
  }, checkEvery)
  const stopFollowing = followAppState((isInFront) => {
    if (!isInFront) return
    // One from before may have been lost with the connection of that time, which says nothing of this one.
    runningCheck = undefined
    awake = checkConnectivity()
  })
  return () => {
    clearInterval(timer)
    stopFollowing()
  }
}
