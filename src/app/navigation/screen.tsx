import { type NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { type ComponentType, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { reportError } from '../../reporting/reportError'
import { useLocalize } from '../../i18n/localization'
import { CustomButton } from '../../ui/CustomButton'
import { ErrorMessage } from '../../ui/notices/ErrorMessage'
import { LoadingIndicator } from '../../ui/LoadingIndicator'
import { messages } from './messages'
import { PlannedScreen } from './PlannedScreen'

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each route has its own parameters
type Options = NativeStackNavigationOptions | ((props: any) => NativeStackNavigationOptions)
type LoadScreen = () => Promise<{ default: ComponentType }>

/** A route whose screen, the default export of its module, is loaded when it is first opened. */
export function screen(load: LoadScreen, options?: Options) {
  return { screen: loadedLater(load), options }
}

/** A route whose screen is still to be built. */
export function planned(options?: Options) {
  return { screen: PlannedScreen, options }
}

function loadedLater(load: LoadScreen) {
  let loadedScreen: ComponentType | undefined

  return function LoadedLater() {
    const [Screen, setScreen] = useState(() => loadedScreen)
    const [hasFailed, setHasFailed] = useState(false)

    useEffect(() => {
      if (Screen || hasFailed) return
      load().then(
        (module) => {
          loadedScreen = module.default
          setScreen(() => module.default)
        },
        (error: unknown) => {
          reportError(String(error), 'LoadedLater')
          setHasFailed(true)
        },
      )
    }, [Screen, hasFailed])

    if (Screen) return <Screen />
    return hasFailed ? <LoadingFailed tryAgain={() => setHasFailed(false)} /> : <LoadingIndicator />
  }
}

function LoadingFailed({ tryAgain }: { tryAgain: () => void }) {
  const localize = useLocalize()
  return (
    <View style={styles.failure}>
      <ErrorMessage />
      <CustomButton text={localize(messages.tryAgain)} onPress={tryAgain} />
    </View>
  )
}

const styles = StyleSheet.create({
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
