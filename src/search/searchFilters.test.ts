/*
 * Checks the shared search through its hook: several writes in a row, the reset, and the renewal
 * of dates as the clock moves on. The search outlives a single test, so it is started anew before
 * each one, under a fake clock.
 */
import { act, renderHook } from '@testing-library/react-native'
import { createLocation } from '#/display/searchLocation'
import {
  initialSearchFilters,
  keepDatesAhead,
  startNewSearch,
  useSearchFilters,
} from './searchFilters'

const rome = createLocation({ itemType: 'city', text: 'Rome', ids: ['12'] })
const dates = { checkIn: '2030-05-01', checkOut: '2030-05-03' }
const family = [{ adults: 2, children: 1, childrenAge: [7] }]

beforeEach(() => {
  jest.useFakeTimers({ now: 1_000 })
  startNewSearch()
})
afterEach(() => jest.useRealTimers())

test('setters called in a row all land, until all is reset', async () => {
  const { result } = await renderHook(useSearchFilters)
  await act(() => {
    result.current.setLocation(rome)
    result.current.setDates(dates)
    result.current.setMealType('BB')
    result.current.setGuests(family)
  })
  expect(result.current).toMatchObject({ location: rome, dates, mealType: 'BB', guests: family })

  await act(() => result.current.resetFilters())
  expect(result.current).toMatchObject(initialSearchFilters)
})

test('a check-in that has passed gives way to tomorrow for as many nights, today stays', async () => {
  const { result } = await renderHook(useSearchFilters)
  await act(() => result.current.setDates(dates))
  // Month 4 is May, so this is 23:00 on the check-in day itself, which has not passed yet.
  jest.setSystemTime(new Date(2030, 4, 1, 23))
  const stop = keepDatesAhead()
  expect(result.current.dates).toEqual(dates)

  // Two hours later it is 2 May: check-in moves to 3 May, and two nights keep check-out at 5 May.
  await act(() => jest.advanceTimersByTime(2 * 3_600_000))
  const renewed = { checkIn: '2030-05-03', checkOut: '2030-05-05' }
  expect(result.current.dates).toEqual(renewed)
  // Passed dates are renewed on writing too, not just when the day changes.
  await act(() => result.current.setDates(dates))
  expect(result.current.dates).toEqual(renewed)
  stop()
})
