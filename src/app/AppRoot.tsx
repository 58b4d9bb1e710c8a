import '#/platform/start/splash'
import { Suspense } from 'react'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { FaultBoundary } from './FaultBoundary'
import { loadPart } from './loadPart'
import { AppFailure } from './start/AppFailure'
import { StartFrame } from './start/StartFrame'

const App = loadPart(async () => (await import('./App')).App)

/** Shows the first frame before the rest of the app is there. */
export function AppRoot() {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <FaultBoundary name="App" fallback={(tryAgain) => <AppFailure tryAgain={tryAgain} />}>
        <Suspense fallback={<StartFrame />}>
          <App />
        </Suspense>
      </FaultBoundary>
    </SafeAreaProvider>
  )
}
