import { renderHook } from '@testing-library/react-native'
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform } from 'react-native'
import { useScrollPosY } from './useScrollPosY'

afterEach(() => jest.restoreAllMocks())

test('in a browser, a screen that is covered while it scrolls keeps its position', async () => {
  jest.replaceProperty(Platform, 'OS', 'web')
  const { scrollPosY, scrollProps } = (await renderHook(() => useScrollPosY())).result.current
  const positions: number[] = []
  scrollPosY.addListener(({ value }) => positions.push(value))
  const scrollTo = (y: number, height: number) =>
    scrollProps.onScroll({
      nativeEvent: { contentOffset: { y }, layoutMeasurement: { height } },
    } as NativeSyntheticEvent<NativeScrollEvent>)

  scrollTo(30, 800)
  scrollTo(0, 0)
  scrollTo(20, 800)
  scrollTo(0, 800)
  expect(positions).toEqual([30, 20, 0])
})
