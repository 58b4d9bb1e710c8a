/*
 * Checks `barsAt` on both sides of its limits.
 */
import { barsAt } from './barsAt'

const screen = { width: 400, height: 1000, statusBarHeight: 20 }
const rooms = [
  { room: 'double', top: 2000, bottom: 3000 },
  { room: 'suite', top: 3000, bottom: 4000 },
]

// The price bar leaves after 2000 - 0.8 * 1000 - 20 = 1180 and is back at 4000 - 20 = 3980; a room
// is named until 70 before its end.
test.each([
  [1180, true, undefined],
  [1181, false, undefined],
  [2300, false, undefined],
  [2301, false, 'double'],
  [2930, false, undefined],
  [3500, false, 'suite'],
  [3980, true, undefined],
])(
  'at %i the price bar is there: %s, and the room named is %s',
  (y, isPriceBarVisible, activeRoom) => {
    const layout = { roomBlock: { top: 2000, bottom: 4000 }, rooms }
    expect(barsAt(y, layout, screen)).toEqual({ isPriceBarVisible, activeRoom })
  },
)

// `toEqual` treats an undefined `activeRoom` as absent.
test('without a block to step aside for, the price bar stays', () => {
  expect(barsAt(2500, { rooms }, screen)).toEqual({ isPriceBarVisible: true })
})
