import { act } from '@testing-library/react-native'
import { AppState, type AppStateStatus } from 'react-native'

/** The person goes to another app. */
export const leaveApp = () => tell('background')

/** And comes back after this many milliseconds. The clock moves alone: timers know nothing of it. */
export async function comeBack(time = 0) {
  // After an earlier absence the clock is such a spy already.
  const now = jest.isMockFunction(Date.now)
    ? jest.mocked(Date.now).getMockImplementation()!
    : Date.now.bind(Date)
  jest.spyOn(Date, 'now').mockImplementation(() => now() + time)
  await tell('active')
}

async function tell(state: AppStateStatus) {
  AppState.currentState = state
  const { calls, results } = jest.mocked(AppState.addEventListener).mock
  const listeners = calls.filter(
    (_, index) => !jest.mocked(results[index]!.value.remove).mock.calls.length,
  )
  await act(() => listeners.forEach(([, listen]) => listen(state)))
}
