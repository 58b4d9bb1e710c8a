import { lazy, Suspense, useEffect, useState } from 'react'
import { InitialScreen, type Destination } from './start/InitialScreen'

const loadOnboarding = () => import('./onboarding/OnboardingScreen')
const loadMainStack = () => import('./navigation/MainStack')

const OnboardingScreen = lazy(async () => ({ default: (await loadOnboarding()).OnboardingScreen }))
const MainStack = lazy(async () => ({ default: (await loadMainStack()).MainStack }))

/** Shows the start-up gate, then the onboarding if it is due, then the main stack. */
export function AppNavigator() {
  const [destination, setDestination] = useState<Destination>()

  useEffect(() => {
    // What comes next is fetched while the gate shows. A failure is met again when it is needed.
    Promise.all([loadMainStack(), loadOnboarding()]).catch(() => {})
  }, [])

  if (!destination) return <InitialScreen onLeave={setDestination} />
  return (
    <Suspense>
      {destination === 'Onboarding' ? (
        <OnboardingScreen onFinished={() => setDestination('Home')} />
      ) : (
        <MainStack firstScreen={destination} />
      )}
    </Suspense>
  )
}
