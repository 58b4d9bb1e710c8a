import { readLinkedDates } from './readLinkedDates'

beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 0, 10, 12) }))
afterEach(() => jest.useRealTimers())

test.each([
  ['2030-01-10', '2030-02-09', true],
  ['2030-01-10', '2030-02-10', false],
  ['2030-01-09', '2030-01-11', false],
  ['2030-01-11', '2030-01-11', false],
  ['2032-01-30', '2032-01-31', true],
  ['2032-01-31', '2032-02-01', false],
  ['9999-12-30', '9999-12-31', false],
  ['2030-01-11', '9999-12-31', false],
  ['+010000-01-01', '+010000-01-02', false],
  ['soon', 'later', false],
])('a link for %s to %s is taken at its word: %s', (checkIn, checkOut, isTaken) => {
  expect(readLinkedDates(checkIn, checkOut)).toEqual(isTaken ? { checkIn, checkOut } : undefined)
})

test('the days of a link are those that are written, whatever zone their midnight names', () => {
  expect(readLinkedDates('2030-01-11T00:00:00+14:00', '2030-01-12T00:00:00.000+14:00')).toEqual({
    checkIn: '2030-01-11',
    checkOut: '2030-01-12',
  })
})
