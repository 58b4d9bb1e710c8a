import { Children, type ReactNode, useEffect, useRef, useState } from 'react'
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { messages } from '../messages'
import { useMouseSwipe } from './useMouseSwipe'

interface Props {
  page: number
  /** Called when a swipe has brought another page to the front. */
  onPageChange: (page: number) => void
  /** The pager's width, if it is known beforehand: it spares the pages a second layout. */
  width?: number
  testID?: string
  /** One element a page. */
  children: ReactNode
}

/**
 * Pages side by side, each as wide as the pager. Fingers, the mouse and the arrow keys turn them; for
 * the screen readers of phones there should be a `PageIndicator` beside it.
 */
export function PagePager({ page, onPageChange, width: expectedWidth, testID, children }: Props) {
  const localize = useLocalize()
  const windowWidth = useWindowDimensions().width
  const [width, setWidth] = useState(expectedWidth ?? windowWidth)
  const list = useRef<ScrollView>(null)
  const pageInFront = useRef(0)
  /** While the pager turns by itself, the pages that it passes are not reported. */
  const isTurning = useRef(false)

  useEffect(() => {
    if (page === pageInFront.current) return
    pageInFront.current = page
    isTurning.current = true
    list.current?.scrollTo({ x: page * width })
  }, [page, width])

  const endTurning = () => {
    isTurning.current = false
  }
  useMouseSwipe(list, endTurning)

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const isBeingResized = Math.abs(nativeEvent.layoutMeasurement.width - width) > 1
    if (isBeingResized) return
    const position = nativeEvent.contentOffset.x / width
    if (isTurning.current) {
      isTurning.current = Math.abs(position - pageInFront.current) > 0.01
    } else if (Math.round(position) !== pageInFront.current) {
      pageInFront.current = Math.round(position)
      onPageChange(pageInFront.current)
    }
  }

  return (
    <ScrollView
      ref={list}
      testID={testID}
      horizontal
      pagingEnabled
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={follow}
      onScrollBeginDrag={endTurning}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onContentSizeChange={() =>
        list.current?.scrollTo({ x: pageInFront.current * width, animated: false })
      }
      {...(Platform.OS === 'web' && {
        tabIndex: 0,
        role: 'group',
        'aria-label': `${localize(messages.page)} ${page + 1} / ${Children.count(children)}`,
      })}
      style={styles.pager}
      contentContainerStyle={styles.content}
    >
      {Children.map(children, (child, index) => (
        <View style={{ width, flexGrow: 1 }} {...(index !== page && outOfReach)}>
          {child}
        </View>
      ))}
    </ScrollView>
  )
}

/** Hidden pages are there for the eye alone, while one swipes. */
const outOfReach = Platform.OS === 'web' ? { inert: true } : { 'aria-hidden': true }

const styles = StyleSheet.create({
  // The pager may fill the screen, so a browser draws the frame of the focus inside it. The pages
  // have to lie behind that frame.
  pager: { outlineOffset: -4 },
  content: Platform.select({ web: { zIndex: -1 }, default: {} }),
})
