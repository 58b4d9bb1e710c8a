import { type NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { type ComponentType, useEffect, useState } from 'react'
import { checkConnectivity, useIsConnected } from '#/api/connectivity'
import { reportError } from '#/reporting/reportError'
import { LoadingIndicator } from '#/ui/LoadingIndicator'
import { ScreenFailure } from './ScreenFailure'

type Options<Props> =
  NativeStackNavigationOptions | ((props: Props) => NativeStackNavigationOptions)
type LoadScreen = () => Promise<{ default: ComponentType }>

/** A route whose screen, the default export of its module, is loaded when it is first opened. */
export function screen<Props>(load: LoadScreen, options?: Options<Props>) {
  return { screen: loadedLater(load), options }
}

const loadedScreens = new Map<LoadScreen, ComponentType>()

/** Fetches screens that are about to be opened. A failure is met again when one is needed. */
export function prepareScreens(loads: LoadScreen[]) {
  for (const load of loads) loadScreen(load).catch(() => {})
}

async function loadScreen(load: LoadScreen) {
  const { default: Screen } = await load()
  loadedScreens.set(load, Screen)
  return Screen
}

function loadedLater(load: LoadScreen) {
  return function LoadedLater() {
    const [Screen, setScreen] = useState(() => loadedScreens.get(load))
    const [hasFailed, setHasFailed] = useState(false)

    useEffect(() => {
      if (Screen || hasFailed) return
      loadScreen(load).then(
        (loaded) => setScreen(() => loaded),
        (error: unknown) => {
          reportError(String(error), 'LoadedLater')
          void checkConnectivity()
          setHasFailed(true)
        },
      )
    }, [Screen, hasFailed])

    if (Screen) return <Screen />
    return hasFailed ? <LoadingFailed tryAgain={() => setHasFailed(false)} /> : <SlowLoading />
  }
}

/** A screen is mostly there sooner than this, and an indicator would only flash. */
const unnoticedWait = 300

function SlowLoading() {
  const [isSlow, setIsSlow] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), unnoticedWait)
    return () => clearTimeout(timer)
  }, [])
  return isSlow && <LoadingIndicator />
}

function LoadingFailed({ tryAgain }: { tryAgain: () => void }) {
  return <ScreenFailure isOffline={!useIsConnected()} tryAgain={tryAgain} />
}
