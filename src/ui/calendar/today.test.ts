/*
 * Runs `useToday` on a fake clock, past midnights and through a return of the app.
 */
import { act, renderHook } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { useToday } from './today'

// One minute before a local midnight, so that a wait of two minutes crosses it.
beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 0, 10, 23, 59) }))
afterEach(() => jest.useRealTimers())

const wait = (minutes: number) => act(() => jest.advanceTimersByTime(minutes * 60_000))

test('the day changes at every midnight, and when the app comes back on another day', async () => {
  const { result } = await renderHook(useToday)
  expect(result.current).toBe('2030-01-10')
  await wait(2)
  expect(result.current).toBe('2030-01-11')
  await wait(24 * 60)
  expect(result.current).toBe('2030-01-12')

  // Moves the clock without firing timers, as if the phone had slept.
  jest.setSystemTime(new Date(2030, 0, 20, 23, 59))
  const [, comeBack] = jest.mocked(AppState.addEventListener).mock.lastCall!
  await act(() => comeBack('active'))
  expect(result.current).toBe('2030-01-20')
  // Passes only if the return has set a new timer.
  await wait(2)
  expect(result.current).toBe('2030-01-21')
})
