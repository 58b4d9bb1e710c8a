import '#/platform/start/splash'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { App } from './App'
import { FaultBoundary } from './FaultBoundary'
import { AppFailure } from './start/AppFailure'

export function AppRoot() {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <FaultBoundary name="App" fallback={(tryAgain) => <AppFailure tryAgain={tryAgain} />}>
        <App />
      </FaultBoundary>
    </SafeAreaProvider>
  )
}
