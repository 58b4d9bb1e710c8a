import { startTransition, Suspense, useEffect, useState } from 'react'
import { config } from '#/config'
import { prefetchImage } from '#/platform/Image'
import { useUser } from '#/session/userSession'
import { loadPart } from './loadPart'
import { OnboardingScreen } from './onboarding/OnboardingScreen'
import { BelatedGate } from './start/BelatedGate'
import { InitialScreen, type Destination } from './start/InitialScreen'
import { StartFrame } from './start/StartFrame'

const loadMainStack = async () => (await import('./navigation/MainStack')).MainStack

const MainStack = loadPart(loadMainStack)

interface Props {
  /** In this run of the app: its version has been checked, and it has its configuration. */
  hasPassedGate: boolean
  onGatePassed: () => void
  onUpgradeNeeded: () => void
}

/** Shows the start-up gate, then the onboarding if it is due, then the main stack. */
export function AppNavigator({ hasPassedGate, onGatePassed, onUpgradeNeeded }: Props) {
  const [user] = useUser()
  const [hasExpired] = useState(user.kind === 'Anonymous' && user.sessionExpired)
  const [destination, setDestination] = useState<Destination | undefined>(
    hasExpired && hasPassedGate ? 'LoginOrRegister' : undefined,
  )

  useEffect(() => {
    // What comes next is fetched while the gate shows. A failure is met again when it is needed.
    loadMainStack().catch(() => {})
    prefetchImage(config.TRANSPORT_BANNER_URL)
  }, [])

  // What shows stays until the next part is drawn. A fallback would be held for 300 ms, needed or not.
  const goTo = (next: Destination) => startTransition(() => setDestination(next))

  return (
    <Suspense fallback={<StartFrame />}>
      {!destination ? (
        <InitialScreen
          hasExpired={hasExpired}
          onLeave={(next) => {
            // Without a connection the gate lets through to the bookings, and has checked nothing.
            if (next !== 'Bookings') onGatePassed()
            goTo(next)
          }}
        />
      ) : destination === 'Onboarding' ? (
        <OnboardingScreen onFinished={() => goTo('Home')} />
      ) : (
        <MainStack firstScreen={destination} />
      )}
      {destination && !hasPassedGate && (
        <BelatedGate onPassed={onGatePassed} onUpgradeNeeded={onUpgradeNeeded} />
      )}
    </Suspense>
  )
}
