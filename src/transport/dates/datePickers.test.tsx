import { fireEvent, screen } from '@testing-library/react-native'
import { getDay, layOutCalendar } from '../../../testing/calendar'
import { renderScreen } from '../../../testing/renderScreen'
import { type Routes } from '#/navigation/routes'
import DatePickerScreen from './DatePickerScreen'
import TransportDatePickerScreen from './TransportDatePickerScreen'
import { placeDay, type TripSelection } from './tripSelection'

// A Thursday.
beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 0, 10, 12) }))
afterEach(() => jest.useRealTimers())

const january = (day?: number) => (day ? `2030-01-${day}` : undefined)
const day = (number: number) => getDay(january(number)!)
const button = (name: string) => screen.getByRole('button', { name })
const none = undefined

test.each<[TripSelection['focus'], (number | undefined)[], number, (number | undefined)[]]>([
  [none, [], 15, [15]],
  [none, [15], 18, [15, 18]],
  [none, [15], 15, [15, 15]],
  [none, [15], 12, [12]],
  [none, [15, 18], 16, [16]],
  [none, [none, 18], 18, [18, 18]],
  [none, [none, 18], 19, [19]],
  ['departure', [15, 18], 18, [18, 18]],
  ['departure', [15, 18], 19, [19]],
  ['departure', [none, 18], 12, [12, 18]],
  ['departure', [15], 18, [18]],
  ['returning', [], 18, [none, 18]],
  ['returning', [15], 18, [15, 18]],
  ['returning', [15, 18], 15, [15, 15]],
  ['returning', [15, 18], 14, [none, 14]],
])('with the focus on %s and the days %j, a tap on %i gives %j', (focus, before, tapped, after) => {
  const trip = ([from, to]: typeof before) => ({ departure: january(from), returning: january(to) })
  expect(placeDay({ ...trip(before), focus }, january(tapped)!)).toEqual(trip(after))
})

describe('the picker of a trip', () => {
  async function open(params: Routes['TransportDatePicker']) {
    const updateDates = jest.fn()
    const shown = await renderScreen('TransportDatePicker', TransportDatePickerScreen, {
      params: { updateDates, ...params },
    })
    await layOutCalendar()
    return { ...shown, updateDates }
  }

  test('needs both days, and takes no departure that comes without a return', async () => {
    const { updateDates, getRoute } = await open({ dateFrom: '2030-01-11' })
    expect(button('Departure Date')).toBeOnTheScreen()
    await fireEvent.press(day(15))
    expect(button('Save')).toBeDisabled()
    await fireEvent.press(day(18))
    await fireEvent.press(button('Return Date: 18 Jan 30'))
    await fireEvent.press(day(20))
    await fireEvent.press(button('Save'))
    expect(updateDates.mock.calls).toEqual([['2030-01-15', '2030-01-20']])
    expect(getRoute()?.name).toBe('TabNavigator')
  })

  test('offers both bounds for a single day, and waits for Save', async () => {
    const { updateDates } = await open({
      isSingleDateSelection: true,
      dateFrom: '2030-01-16',
      dateTo: '2030-01-17',
      minDate: '2030-01-15',
      maxDate: '2030-01-18',
    })
    expect(day(14)).toBeDisabled()
    expect(day(19)).toBeDisabled()
    await fireEvent.press(day(15))
    expect(button('Date: 15 Jan 30')).toBeOnTheScreen()
    await fireEvent.press(day(18))
    expect(updateDates).not.toHaveBeenCalled()
    await fireEvent.press(button('Save'))
    expect(updateDates.mock.calls).toEqual([['2030-01-18', undefined]])
  })
})

test('the picker of one day leaves out weekends and its last bound, and closes on a tap', async () => {
  const setDate = jest.fn()
  const { getRoute } = await renderScreen('DatePicker', DatePickerScreen, {
    params: { minDate: '2030-01-11', maxDate: '2030-01-16', disableWeekend: true, setDate },
  })
  await layOutCalendar()
  for (const closed of [10, 12, 13, 16]) expect(day(closed)).toBeDisabled()
  for (const open of [11, 14]) expect(day(open)).toBeEnabled()
  await fireEvent.press(day(15))
  expect(setDate.mock.calls).toEqual([['2030-01-15']])
  expect(getRoute()?.name).toBe('TabNavigator')
})
