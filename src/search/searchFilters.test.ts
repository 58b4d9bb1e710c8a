import { act, renderHook } from '@testing-library/react-native'
import { createLocation } from '#/display/searchLocation'
import { initialSearchFilters, renewDates, startNewSearch, useSearchFilters } from './searchFilters'

const rome = createLocation({ itemType: 'city', text: 'Rome', ids: ['12'] })
const dates = { checkIn: '2030-05-01', checkOut: '2030-05-03' }
const family = [{ adults: 2, children: 1, childrenAge: [7] }]

beforeEach(() => {
  jest.useFakeTimers({ now: 1_000 })
  startNewSearch()
})
afterEach(() => jest.useRealTimers())

test('setters called in a row all land, and only the guests and a refresh renew the mark', async () => {
  const { result } = await renderHook(useSearchFilters)
  jest.setSystemTime(2_000)
  await act(() => {
    result.current.setLocation(rome)
    result.current.setDates(dates)
    result.current.setMealType('BB')
  })
  expect(result.current).toMatchObject({ location: rome, dates, mealType: 'BB' })
  expect(result.current.updateTimestamp).toBe(1_000)

  await act(() => result.current.setGuests(family))
  expect(result.current).toMatchObject({ location: rome, guests: family, updateTimestamp: 2_000 })

  jest.setSystemTime(3_000)
  await act(() => result.current.refresh())
  expect(result.current).toMatchObject({ location: rome, guests: family, updateTimestamp: 3_000 })

  await act(() => result.current.resetFilters())
  expect(result.current).toMatchObject(initialSearchFilters)
})

test('a check-in that has passed gives way to tomorrow, today stays', async () => {
  const { result } = await renderHook(useSearchFilters)
  await act(() => result.current.setDates(dates))
  jest.setSystemTime(new Date(2030, 4, 1, 23))
  await act(renewDates)
  expect(result.current.dates).toEqual(dates)

  jest.setSystemTime(new Date(2030, 4, 2, 1))
  await act(renewDates)
  const tomorrow = { checkIn: '2030-05-03', checkOut: '2030-05-04' }
  expect(result.current.dates).toEqual(tomorrow)
  await act(() => result.current.setDates(dates))
  expect(result.current.dates).toEqual(tomorrow)
})
