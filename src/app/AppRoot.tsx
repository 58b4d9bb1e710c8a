import '../platform/splash'
import { lazy, Suspense } from 'react'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { StartFrame } from './start/StartFrame'

const App = lazy(async () => ({ default: (await import('./App')).App }))

/** Shows the first frame before the rest of the app is there. */
export function AppRoot() {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <Suspense fallback={<StartFrame />}>
        <App />
      </Suspense>
    </SafeAreaProvider>
  )
}
