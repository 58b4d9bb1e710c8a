import { Suspense, useEffect, useState } from 'react'
import { loadPart } from './loadPart'
import { InitialScreen, type Destination } from './start/InitialScreen'
import { StartFrame } from './start/StartFrame'

const loadOnboarding = async () => (await import('./onboarding/OnboardingScreen')).OnboardingScreen
const loadMainStack = async () => (await import('./navigation/MainStack')).MainStack

const OnboardingScreen = loadPart(loadOnboarding)
const MainStack = loadPart(loadMainStack)

/** Shows the start-up gate, then the onboarding if it is due, then the main stack. */
export function AppNavigator() {
  const [destination, setDestination] = useState<Destination>()

  useEffect(() => {
    // What comes next is fetched while the gate shows. A failure is met again when it is needed.
    Promise.all([loadMainStack(), loadOnboarding()]).catch(() => {})
  }, [])

  if (!destination) return <InitialScreen onLeave={setDestination} />
  return (
    <Suspense fallback={<StartFrame />}>
      {destination === 'Onboarding' ? (
        <OnboardingScreen onFinished={() => setDestination('Home')} />
      ) : (
        <MainStack firstScreen={destination} />
      )}
    </Suspense>
  )
}
