import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ErrorHandler } from '#/api/ErrorHandler'
import { isHandledByApp } from '#/api/errorCode'
import { hideSplash } from '#/platform/start/splash'
import { startNewSearch } from '#/search/searchFilters'
import { useUser } from '#/session/userSession'
import { animateLayout } from '#/ui/animateLayout'
import { updateStatusBarWithConfig } from '#/ui/statusBar'
import { Colors, Sizes } from '#/ui/theme'
import { keepConfiguration, useConfigurationQuery } from './ConfigurationQuery'
import { StartFrame } from './StartFrame'
import { UpgradePrompt } from './UpgradePrompt'
import { useRestoredSession } from './useRestoredSession'

/** The logo is shown for longer than this, in milliseconds. */
const minTimestampDiff = 3400
const splashTime = 2000
/** Nobody is kept from their stored bookings for longer, in milliseconds. */
const patienceWithBackend = 10_000

export type Destination = 'Onboarding' | 'Home' | 'Bookings' | 'LoginOrRegister'

interface Props {
  /** The backend has refused the session of the last run. */
  hasExpired: boolean
  /** The gate will lead to the home, once it has been seen for long enough. */
  onHomeAhead: () => void
  onLeave: (destination: Destination) => void
}

/** The start-up gate: restores the session and decides where the person goes. */
export function InitialScreen({ hasExpired, onHomeAhead, onLeave }: Props) {
  const session = useRestoredSession(hasExpired)
  const [user] = useUser()
  const hasShownLongEnough = useHasPassed(minTimestampDiff + 1)
  const isBackendLate = useHasPassed(patienceWithBackend)
  const configuration = useConfigurationQuery({ skip: !session?.isOnline })

  const answer = configuration.state === 'data' ? configuration.data : undefined
  const hasFailed = configuration.state === 'error' && !isHandledByApp(configuration.error)
  const hasLostConnection = hasFailed && configuration.connectivity === 'notConnected'
  const hasStoredBookings = user.kind === 'LoggedIn'
  const isOffline =
    session?.isOnline === false ||
    hasLostConnection ||
    (hasStoredBookings && !answer && (hasFailed || isBackendLate))
  const isPromptShown =
    hasShownLongEnough && answer !== undefined && answer.nativeAppVersion !== 'OK'

  const finish = () => {
    if (hasExpired) onLeave('LoginOrRegister')
    else onLeave(session?.skipOnboarding ? 'Home' : 'Onboarding')
  }

  const prepare = useEffectEvent(() => {
    if (answer?.nativeAppVersion !== 'OK') return
    keepConfiguration(answer)
    if (session?.skipOnboarding && !hasExpired) onHomeAhead()
  })
  useEffect(() => prepare(), [answer])

  const goOn = useEffectEvent(() => {
    if (isOffline) onLeave('Bookings')
    else if (answer?.nativeAppVersion === 'OK') finish()
  })
  useEffect(() => {
    if (hasShownLongEnough) goOn()
  }, [hasShownLongEnough, isOffline, answer])

  useLayoutEffect(() => {
    if (isPromptShown) animateLayout()
  }, [isPromptShown])

  useEffect(() => {
    updateStatusBarWithConfig('LightContentTransparent')
    startNewSearch()
    // Not stopped with the gate: the splash screen has to go in any case.
    setTimeout(hideSplash, splashTime)
  }, [])

  if (isPromptShown) {
    const canSkip = answer.nativeAppVersion === 'SHOULD_UPDATE'
    const skip = () => {
      keepConfiguration(answer)
      finish()
    }
    return (
      <StartFrame>
        <UpgradePrompt onSkip={canSkip ? skip : undefined} />
      </StartFrame>
    )
  }
  if (configuration.state === 'error' && !isOffline) {
    return (
      <StartFrame>
        <View style={styles.error}>
          <ErrorHandler error={configuration.error} refetch={configuration.refetch} />
        </View>
      </StartFrame>
    )
  }
  return <StartFrame />
}

function useHasPassed(time: number) {
  const [hasPassed, setHasPassed] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setHasPassed(true), time)
    return () => clearTimeout(timer)
  }, [time])
  return hasPassed
}

const styles = StyleSheet.create({
  error: {
    alignSelf: 'center',
    borderRadius: Sizes.infoBlockBorderRadius,
    backgroundColor: Colors.white,
  },
})
