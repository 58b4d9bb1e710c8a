/*
 * Drives the date picker screen as a person would, by tapping days, pressing labels and scrolling
 * the calendar, and checks what reaches its callbacks, the shared search and the network. `open`
 * renders the screen on its route with a mocked `setDates`, and the small helpers press buttons by
 * their accessible names and days by their dates. Time is faked for each test: today is 10 January
 * 2030 until a test moves the clock, and `wait` lets delays pass. The tests with a room rely on
 * the bookings noted at the top of their group.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { getDay, layOutCalendar, scrollCalendar } from '../../../testing/calendar'
import { holdEachAnswer } from '../../../testing/network'
import { renderScreen } from '../../../testing/renderScreen'
import { checkConnectivity } from '#/api/connectivity'
import { type Routes } from '#/navigation/routes'
import * as Analytics from '#/reporting/analytics'
import { useSearchFilters } from '../searchFilters'
import DateRangePickerScreen from './DateRangePickerScreen'

// `Date` counts months from 0, so this is noon on 10 January in local time.
beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 0, 10, 12) }))
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

const stay = (checkIn = '', checkOut = '') => ({ checkIn, checkOut })
const button = (name: string) => screen.getByRole('button', { name })
const press = (name: string) => fireEvent.press(button(name))
const tap = (day: string) => fireEvent.press(getDay(day))
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

async function open(params: Routes['DateRangePicker'], beforeItAsks?: () => unknown) {
  const setDates = jest.fn()
  const Screen = () => {
    // React runs a state initialiser during the first render, before the child below renders, so a
    // network that is held or broken here is already so when the screen sends its first query.
    useState(beforeItAsks)
    return <DateRangePickerScreen />
  }
  const shown = await renderScreen('DateRangePicker', Screen, {
    params: { dates: stay(), setDates, ...params },
  })
  await layOutCalendar()
  return { ...shown, setDates }
}

test('hands the chosen stay back, and asks the backend nothing', async () => {
  const { setDates, getRoute, network } = await open({ dates: stay('2030-01-11', '2030-01-12') })
  // With both ends set and no focus, a tap starts a new stay: 30 January becomes a lone check-in
  // and "Save" stays off until 2 February completes it. The pressed label then makes 4 February
  // move the check-out instead of starting over.
  await tap('2030-01-30')
  expect(button('Save')).toBeDisabled()
  await tap('2030-02-02')
  await press('Check-out: 2 Feb 30')
  await tap('2030-02-04')
  await press('Save')

  expect(setDates.mock.calls).toEqual([[stay('2030-01-30', '2030-02-04')]])
  expect(getRoute()?.name).toBe('TabNavigator')
  expect(network.operations).toEqual([])
})

test('writes the search itself when it is given no function', async () => {
  // The explicit `undefined` is spread over the mock in `open`, so "Save" falls back on the search
  // filters, whose state a hook rendered apart from the screen can read.
  await open({ dates: stay('2030-01-11', '2030-01-14'), setDates: undefined })
  await press('Save')
  const { result } = await renderHook(useSearchFilters)
  expect(result.current.dates).toEqual(stay('2030-01-11', '2030-01-14'))
})

test('"Clean" empties the choice and hands nothing back', async () => {
  const { setDates } = await open({ dates: stay('2030-01-11', '2030-01-14') })
  await press('Clean')
  expect(screen.getByText('Check-in')).toBeOnTheScreen()
  expect(getDay('2030-01-12')).not.toBeSelected()
  expect(button('Clean')).toBeDisabled()
  expect(setDates).not.toHaveBeenCalled()
})

// The limits are tried from both sides. From 1 March, the 31st makes 30 nights and passes, while 1
// April makes 31 and is the one case that logs an event. One night is enough in the light theme,
// but Aurelis needs two, so 2 March is refused there and 3 March passes.
test.each([
  ['light', '2030-03-02', undefined, []],
  ['light', '2030-03-31', undefined, []],
  ['light', '2030-04-01', /more than 30 nights/, [['error_more_than_30_days']]],
  ['light', '2030-03-01', /less than 2 nights/, []],
  ['aurelis', '2030-03-02', /less than 2 nights/, []],
  ['aurelis', '2030-03-03', undefined, []],
] as const)('%s: from 1 March to %s the warning is %s', async (theme, end, warning, events) => {
  const logEvent = jest.spyOn(Analytics, 'logEvent')
  const { setDates } = await open({ dates: stay('2030-03-01', end), theme })
  await press('Save')
  expect(logEvent.mock.calls).toEqual(events)
  expect(setDates).toHaveBeenCalledTimes(warning ? 0 : 1)
  if (!warning) return
  expect(screen.getByText(warning)).toBeOnTheScreen()
  await press('OK')
  expect(screen.queryByText(warning)).not.toBeOnTheScreen()
})

test('a check-in that has passed has to be chosen anew', async () => {
  // The check-in lies before today and is dropped on opening, while the check-out on the 14th
  // stays. The tap on the 10th therefore completes a stay at once.
  const { setDates } = await open({ dates: stay('2029-12-30', '2030-01-14') })
  expect(button('Save')).toBeDisabled()
  await tap('2030-01-10')

  // Five past midnight turns the chosen check-in into yesterday. Saving has to drop it and keep
  // the 14th, so that one tap on the 11th is enough to repair the stay.
  jest.setSystemTime(new Date(2030, 0, 11, 0, 5))
  await press('Save')
  expect(screen.getByText('The check-in date has passed.')).toBeOnTheScreen()
  expect(setDates).not.toHaveBeenCalled()

  await press('OK')
  await tap('2030-01-11')
  await wait(1000)
  await press('Save')
  expect(setDates).toHaveBeenCalledWith(stay('2030-01-11', '2030-01-14'))
})

describe('with a room', () => {
  // Other guests have it from 25 to 30 January, and again from 7 February on.
  const roomId = 7

  test('offers only its free days, and tells which end borders on another booking', async () => {
    const setLinkableDate = jest.fn()
    const { setDates } = await open({ roomId, setLinkableDate })
    expect(screen.getByText('These dates may be available for you')).toBeOnTheScreen()
    await waitFor(() => expect(getDay('2030-01-11')).toBeEnabled())
    expect(getDay('2030-01-27')).toBeDisabled()

    // After this check-in the stay must end by the 25th, the edge day on which the other booking
    // starts. The 30th is an edge day too, but it lies behind taken nights and is closed.
    await tap('2030-01-11')
    expect(getDay('2030-01-30')).toBeDisabled()
    await tap('2030-01-25')
    await press('Save')
    expect(setDates).toHaveBeenCalledWith(stay('2030-01-11', '2030-01-25'))
    expect(setLinkableDate).toHaveBeenCalledWith('2030-01-25')
  })

  const fail = () => void (global.fetch = () => Promise.reject(new TypeError()))
  // An empty last column means that `setLinkableDate` is not called at all, as the days of the
  // stay are unknown. `[[undefined]]` means one call that says the new stay, 31 January to 2
  // February, borders on no booking.
  test.each<[string, (() => unknown) | undefined, string[], unknown[]]>([
    ['has not loaded its days', holdEachAnswer, [], []],
    ['could not load its days', fail, [], []],
    ['knows its days', undefined, [], [['2030-01-30']]],
    ['has got another stay', undefined, ['2030-01-31', '2030-02-02'], [[undefined]]],
  ])('"Save" tells no more of other bookings than it knows: it %s', async (...row) => {
    const [, beforeItAsks, days, told] = row
    const setLinkableDate = jest.fn()
    const dates = stay('2030-01-30', '2030-02-03')
    const { setDates } = await open({ roomId, dates, setLinkableDate }, beforeItAsks)
    for (const day of days) await tap(day)
    await press('Save')
    expect(setDates).toHaveBeenCalled()
    expect(setLinkableDate.mock.calls).toEqual(told)
  })

  test('asks for the months in sight, and keeps a check-in that is out of sight', async () => {
    const setLinkableDate = jest.fn()
    const { setDates, network } = await open({ roomId, setLinkableDate })
    await wait(200)
    await tap('2030-01-30')
    // The second scroll comes before the first has rested for 100 ms, so the far months are never
    // asked for. The first query covers this month and the next two, and the later ones just the
    // months in sight, never from before today.
    await scrollCalendar(12)
    await scrollCalendar(1)
    await wait(200)
    expect(network.operations.map(({ variables }) => variables)).toEqual([
      { roomId, fromDate: '2030-01-10', toDate: '2030-03-31' },
      { roomId, fromDate: '2030-01-10', toDate: '2030-02-28' },
      { roomId, fromDate: '2030-02-01', toDate: '2030-03-31' },
    ])

    // The last query starts on 1 February, yet 30 January must still be known from an earlier
    // answer. If it were forgotten, it would count as taken and this tap would start a new stay.
    await tap('2030-02-02')
    await press('Save')
    expect(setDates).toHaveBeenCalledWith(stay('2030-01-30', '2030-02-02'))
    expect(setLinkableDate).toHaveBeenCalledWith('2030-01-30')
  })

  test('promises no day without a connection, and asks again when it is back', async () => {
    const { network } = await open({ roomId })
    await wait(200)
    network.isUp = false
    await act(checkConnectivity)
    await scrollCalendar(3)
    await wait(200)
    // The first query reached to 31 March, so nothing is known of this day, and an unknown day is
    // shown as disabled.
    expect(getDay('2030-04-05')).toBeDisabled()

    network.isUp = true
    await act(checkConnectivity)
    await waitFor(() => expect(getDay('2030-04-05')).toBeEnabled())
  })

  test('says that the free days failed to load, with another try', async () => {
    const { network } = await open({ roomId })
    await wait(200)
    const { backend } = network
    network.backend = { ...backend, execute: async () => ({ data: null }) }
    await scrollCalendar(3)
    await waitFor(() => screen.getByText('We could not load the free days.'))
    await wait(200)
    network.backend = backend
    await press('Try again')
    await waitFor(() => expect(getDay('2030-04-05')).toBeEnabled())
    expect(screen.queryByText('We could not load the free days.')).toBeNull()
  })

  test('leaves no timer behind', async () => {
    await open({ roomId })
    await wait(1000)
    const started = jest.spyOn(global, 'setTimeout')
    const ended = jest.spyOn(global, 'clearTimeout')
    await scrollCalendar(3)
    // The calls and the results of a spy share their indexes, so the call with the delay of 100 ms
    // leads to the timer that it returned. Unmounting has to clear that very timer.
    const timer = started.mock.results[started.mock.calls.findIndex(([, delay]) => delay === 100)]
    await screen.unmount()
    expect(ended).toHaveBeenCalledWith(timer!.value)
  })
})
