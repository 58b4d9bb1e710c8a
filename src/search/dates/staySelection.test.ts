/*
 * Checks the rules of choosing a stay as plain functions, without rendering a calendar. Days are
 * written as numbers in March 2030 and turned into date strings by `day`, so a row reads as the
 * stay before, the focus, the tapped day and the stay after. One small room, drawn as a string of
 * signs, serves the tests in which other bookings limit the choice.
 */
import { type MarkedDates, plainMarking } from '#/ui/calendar/markedDates'
import {
  getAllDates,
  getLinkableDate,
  noSelection,
  selectStay,
  type StaySelection,
  updateDates,
} from './staySelection'

/** Days of March 2030 by their numbers; 0 is none. */
const day = (number: number) => (number ? `2030-03-${String(number).padStart(2, '0')}` : '')
const stay = ([checkIn, checkOut]: Stay) => ({ checkIn: day(checkIn), checkOut: day(checkOut) })
type Stay = [checkIn: number, checkOut: number]
type Tap = [before: Stay, focus: StaySelection['focus'], tapped: number, after: Stay]

/** From the 1st on: free days, edge days (3, 6, 10, 13) and taken ones. The 17th is unknown. */
const room: MarkedDates = Object.fromEntries(
  [...'..exxe...exxe...'].map((sign, index) => [
    day(index + 1),
    { ...plainMarking, disabled: sign === 'x', marked: sign === 'e' },
  ]),
)

/**
 * Takes the availability first, so that the same check serves both tables. The focus is expected
 * to be `none` after each tap: an end that was asked for counts for one accepted day.
 */
const expectTap =
  (availability?: MarkedDates) =>
  (...[before, focus, tapped, after]: Tap) =>
    expect(
      updateDates({ ...noSelection, ...stay(before), focus }, day(tapped), availability),
    ).toMatchObject({ ...stay(after), focus: 'none' })

test.each<Tap>([
  [[0, 0], 'none', 5, [5, 0]],
  [[5, 0], 'none', 8, [5, 8]],
  [[5, 0], 'none', 5, [5, 0]],
  [[5, 0], 'none', 3, [3, 0]],
  [[0, 8], 'none', 5, [5, 8]],
  [[0, 8], 'none', 8, [8, 0]],
  [[5, 8], 'none', 6, [6, 0]],
  [[5, 8], 'checkIn', 7, [7, 8]],
  [[5, 8], 'checkIn', 8, [8, 0]],
  [[5, 0], 'checkIn', 8, [8, 0]],
  [[5, 8], 'checkOut', 6, [5, 6]],
  [[5, 8], 'checkOut', 5, [0, 5]],
  [[0, 0], 'checkOut', 5, [0, 5]],
])('%j with the focus on %s and a tap on %i makes %j', expectTap())

describe('with a room', () => {
  test.each<Tap>([
    [[7, 0], 'none', 10, [7, 10]],
    [[6, 0], 'none', 9, [6, 9]],
    // Taken and unknown days.
    [[7, 9], 'none', 11, [7, 9]],
    [[14, 0], 'none', 17, [14, 0]],
    // Two edge days.
    [[6, 8], 'checkOut', 10, [6, 0]],
    // Across taken days.
    [[1, 2], 'checkOut', 8, [8, 0]],
    [[7, 9], 'checkIn', 1, [9, 0]],
    // From a check-in that was handed in on a taken day.
    [[5, 7], 'checkOut', 8, [8, 0]],
  ])('%j with the focus on %s and a tap on %i makes %j', expectTap(room))

  // After a check-in on the 7th, the taken 11th cuts off all later days. After the 6th, an edge
  // day itself, the 10th is closed too, as a stay may share only one end. Earlier days stay open,
  // since a tap there starts anew.
  test.each([
    [1, [1, 2, 3]],
    [7, [1, 2, 3, 6, 7, 8, 9, 10]],
    [6, [1, 2, 3, 6, 7, 8, 9]],
    [13, [1, 2, 3, 6, 7, 8, 9, 10, 13, 14, 15, 16]],
  ])('after a lone check-in on %i, %j can be tapped', (checkIn, open) => {
    const shown = getAllDates(updateDates(noSelection, day(checkIn), room), room)
    expect(Object.keys(shown).filter((each) => !shown[each]!.disabled)).toEqual(open.map(day))
  })

  test('a stay that was handed in is drawn across taken days, but not on unknown ones', () => {
    const shown = getAllDates(selectStay(stay([9, 18]), day(1)), room)
    expect(shown[day(11)]).toEqual({ ...plainMarking, selected: true })
    expect(shown[day(18)]).toBeUndefined()
  })

  // When both ends are edge days, the check-in wins, as it is looked at first.
  test.each<[Stay, string | undefined]>([
    [[6, 8], day(6)],
    [[8, 10], day(10)],
    [[6, 10], day(6)],
    [[7, 9], undefined],
  ])('the linkable day of %j is %s', (days, linkable) => {
    expect(getLinkableDate(stay(days), room)).toBe(linkable)
  })
})

test.each<[Stay, Stay]>([
  [
    [10, 12],
    [10, 12],
  ],
  [
    [9, 12],
    [0, 12],
  ],
  [
    [9, 10],
    [0, 0],
  ],
  [
    [3, 5],
    [0, 0],
  ],
])('on the 10th, what is left of %j is %j', (handedIn, left) => {
  expect(selectStay(stay(handedIn), day(10))).toMatchObject(stay(left))
})

// Both ends included, 1 March to 30 November is 275 days, of which 273 lie between the ends. A day
// skipped at a clock change would alter the count.
test('every night is marked once, also where the clocks change', () => {
  const selection = { ...noSelection, checkIn: '2030-03-01', checkOut: '2030-11-30' }
  const marks = Object.values(getAllDates(selection, undefined))
  expect(marks.filter(({ selected }) => selected)).toHaveLength(273)
})
