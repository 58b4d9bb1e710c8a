/*
 * Checks the scrolling helpers against a fake list and a fake element with a fixed layout, so no
 * rendering is needed.
 */
import { type ScrollView, type View } from 'react-native'
import { isScrollPosYWithinBlock, scrollToView } from './scrollToView'

const content = {}
const scrollTo = jest.fn()
const list = { getInnerViewRef: () => content, scrollTo } as unknown as ScrollView

/** An element that lies 300 below the top of the list's content and is 50 high. */
const element = {
  // Answers with left, top, width and height, but only when measured against the list's inner
  // content. Measured against anything else, it stays silent and the tests fail.
  measureLayout: (relativeTo: unknown, onMeasured: (...layout: number[]) => void) => {
    if (relativeTo === content) onMeasured(0, 300, 100, 50)
  },
} as unknown as View

// The mock is shared, and the last test expects no calls at all.
beforeEach(() => scrollTo.mockClear())

test('the list scrolls to the element, as far off it as asked', () => {
  scrollToView(element, list, -48)
  expect(scrollTo).toHaveBeenCalledWith({ y: 252, animated: true })
})

// The offsets widen the block: 300 - 10 = 290 at the top, 300 + 50 + 20 = 370 at the bottom. Both
// edges lie outside.
test.each([
  { y: 290, isWithin: false },
  { y: 291, isWithin: true },
  { y: 369, isWithin: true },
  { y: 370, isWithin: false },
])('a block from 290 to 370 holds the position $y: $isWithin', ({ y, isWithin }) => {
  const tell = jest.fn()
  isScrollPosYWithinBlock(y, element, list, -10, 20, tell)
  expect(tell.mock.calls).toEqual([[isWithin]])
})

test('nothing happens while the element or the list is missing', () => {
  const tell = jest.fn()
  scrollToView(null, list, 0)
  scrollToView(element, null, 0)
  isScrollPosYWithinBlock(300, null, list, 0, 0, tell)
  isScrollPosYWithinBlock(300, element, null, 0, 0, tell)
  expect(scrollTo).not.toHaveBeenCalled()
  expect(tell).not.toHaveBeenCalled()
})
