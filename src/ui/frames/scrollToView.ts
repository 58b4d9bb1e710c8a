import { type ScrollView, type TextInput, type View } from 'react-native'
import { type ListWithContent } from '#/platform/focus'

type Element = View | TextInput | null
type List = ScrollView | null

/** Scrolls until the top of the element is `offset` below the top of the list; above it if negative. */
export function scrollToView(element: Element, list: List, offset: number) {
  measureInList(element, list, (top) => list?.scrollTo({ y: top + offset, animated: true }))
}

/** Tells the callback whether the scroll position `y` lies within the element. */
export function isScrollPosYWithinBlock(
  y: number,
  element: Element,
  list: List,
  topOffset: number,
  bottomOffset: number,
  callback: (isWithin: boolean) => void,
) {
  measureInList(element, list, (top, height) =>
    callback(y > top + topOffset && y < top + height + bottomOffset),
  )
}

function measureInList(
  element: Element,
  list: List,
  onMeasured: (top: number, height: number) => void,
) {
  // The list itself would give the position on the screen in a browser, and in the content on a phone.
  const content = (list as ListWithContent | null)?.getInnerViewRef()
  if (!element || !content) return
  element.measureLayout(content, (_left, top, _width, height) => onMeasured(top, height))
}
