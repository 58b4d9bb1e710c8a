import { dayjs } from '#/i18n/dates'
import { areDatesValid, getOneNightStay } from './searchDates'

beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 11, 31, 23, 30) }))
afterEach(() => jest.useRealTimers())

test.each([
  ['2030-12-31', '2031-01-01', true],
  ['2030-12-31T23:59', '2031-01-01T00:01', true],
  ['2030-12-30', '2031-01-01', false],
  ['2031-01-02T08:00', '2031-01-02T20:00', false],
  ['2031-01-03', '2031-01-02', false],
  ['soon', '2031-01-02', false],
  ['2031-01-02', 'later', false],
])('late on New Year’s Eve, %s to %s can be searched: %s', (checkIn, checkOut, isValid) => {
  expect(areDatesValid(dayjs(checkIn), dayjs(checkOut))).toBe(isValid)
})

test('a stay ahead counts in the days of the local calendar', () => {
  expect(getOneNightStay(14)).toEqual({ checkIn: '2031-01-14', checkOut: '2031-01-15' })
})
