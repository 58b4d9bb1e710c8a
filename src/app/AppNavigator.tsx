import { createElement, startTransition, useEffect, useState } from 'react'
import { config } from '#/config'
import { prefetchImage } from '#/platform/Image'
import { useUser } from '#/session/userSession'
import type * as Screens from './navigation/MainStack'
import { OnboardingScreen } from './onboarding/OnboardingScreen'
import { BelatedGate } from './start/BelatedGate'
import { useKeptConfiguration } from './start/ConfigurationQuery'
import { InitialScreen, type Destination } from './start/InitialScreen'

/** All routes, and the home: the first frame does not wait for them. */
const requireScreens = (): typeof Screens => require('./navigation/MainStack')
const MainStack: typeof Screens.MainStack = (props) =>
  createElement(requireScreens().MainStack, props)

interface Props {
  /** In this run of the app: its version has been checked, and it has its configuration. */
  hasPassedGate: boolean
  onGatePassed: () => void
  onUpgradeNeeded: () => void
}

/**
 * Shows the start-up gate, then the onboarding if it is due, then the main stack. The home is drawn
 * behind the gate as soon as it is known to follow, so that nobody waits for it afterwards.
 */
export function AppNavigator({ hasPassedGate, onGatePassed, onUpgradeNeeded }: Props) {
  const [user] = useUser()
  const [hasExpired] = useState(user.kind === 'Anonymous' && user.sessionExpired)
  const [destination, setDestination] = useState<Destination | undefined>(
    hasExpired && hasPassedGate ? 'LoginOrRegister' : undefined,
  )
  const [isHomeAhead, setIsHomeAhead] = useState(false)
  useKeptConfiguration({ isKnown: hasPassedGate })
  const screens = destination ?? (isHomeAhead ? 'Home' : undefined)

  useEffect(() => {
    // What comes next is made ready while the gate shows.
    requireScreens()
    prefetchImage(config.TRANSPORT_BANNER_URL)
  }, [])

  // What shows goes on moving while the next part is drawn.
  const goTo = (next: Destination) => startTransition(() => setDestination(next))

  return (
    <>
      {!destination && (
        <InitialScreen
          hasExpired={hasExpired}
          onHomeAhead={() => startTransition(() => setIsHomeAhead(true))}
          onLeave={(next) => {
            // Without a connection the gate lets through to the bookings, and has checked nothing.
            if (next !== 'Bookings') onGatePassed()
            goTo(next)
          }}
        />
      )}
      {screens === 'Onboarding' ? (
        <OnboardingScreen onFinished={() => goTo('Home')} />
      ) : (
        screens && <MainStack key={screens} firstScreen={screens} isBehindGate={!destination} />
      )}
      {destination && !hasPassedGate && (
        <BelatedGate onPassed={onGatePassed} onUpgradeNeeded={onUpgradeNeeded} />
      )}
    </>
  )
}
