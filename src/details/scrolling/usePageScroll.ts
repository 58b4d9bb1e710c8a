import { makeVar } from '@apollo/client'
import { useEffect, useState } from 'react'
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollView,
  useWindowDimensions,
  type View,
} from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { leadFocusTo } from '#/platform/focus'
import { type RoomRef } from '#/rooms/supplier/GroupedOffersDetailsZantor'
import { defaultTitleOutputPosY } from '#/ui/frames/frameSizes'
import { Sizes } from '#/ui/theme'
import { barsAt, type Layout, type Screen, type Span } from './barsAt'

export type SectionKey =
  | 'HeaderAurelis'
  | 'Header'
  | 'HotelDetailsBonuses'
  | 'HotelDetailsLocation'
  | 'UserNotRegisteredBlock'
  | 'HotelDetailsSearch'
  | 'HotelDetailsRoomSelection'
  | 'HotelDetailsAboutHotel'
  | 'HotelDetailsAmenities'
  | 'HotelDetailsHouseRules'
  | 'HotelDetailsTexts'
  | 'VillaNearbyHotels'
  | 'AurelisAccommodations'

export type ScrollToSection = (key: SectionKey, extraOffset?: number) => void

export type PageScroll = ReturnType<typeof createPageScroll>

/**
 * Knows where the page's sections lie and how far it is scrolled. Scrolling draws nothing anew but a
 * bar that comes or goes: places are measured when the page changes, not while it moves.
 */
export function usePageScroll(isAurelis: boolean) {
  // A page may turn out to be the club's. Its position must not drive a header that is gone by then.
  const [regular] = useState(() => createPageScroll(defaultTitleOutputPosY))
  const [club] = useState(() => createPageScroll(480))
  const scroll = isAurelis ? club : regular
  const { width, height } = useWindowDimensions()
  const statusBarHeight = useSafeAreaInsets().top
  // The club's header lies over the list.
  const viewOffset = isAurelis ? statusBarHeight + 96 : Sizes.gutter
  useEffect(
    () => scroll.setScreen({ width, height, statusBarHeight, viewOffset }),
    [scroll, width, height, statusBarHeight, viewOffset],
  )
  return scroll
}

/** Beyond `headerReach` the header changes no more. */
function createPageScroll(headerReach: number) {
  const scrollPosY = new Animated.Value(0)
  const isPriceBarVisible = makeVar(true)
  const activeRoom = makeVar<RoomRef | undefined>(undefined)
  const sections = new Map<SectionKey, View | null>()
  const roomRefs = new Map<RoomRef['id'], RoomRef>()
  let list: ScrollView | null = null
  let content: View | null = null
  let roomBlock: View | null = null
  let screen = { width: 0, height: 0, statusBarHeight: 0, viewOffset: 0 }
  let layout: Layout<RoomRef> = { rooms: [] }
  let y = 0
  /** A press can come before the sections below the screen are drawn. */
  let awaited: Parameters<ScrollToSection> | undefined
  let measuring: ReturnType<typeof setTimeout> | undefined

  function spanOf(view?: View | null) {
    return new Promise<Span | undefined>((resolve) => {
      if (!view || !content) return resolve(undefined)
      view.measureLayout(
        content,
        // A browser gives no size to what another screen covers.
        (_x, top, _width, height) => resolve(height ? { top, bottom: top + height } : undefined),
        () => resolve(undefined),
      )
    })
  }

  /** Once for all the changes of one drawing. */
  function measure() {
    clearTimeout(measuring)
    measuring = setTimeout(async () => {
      const rooms = [...roomRefs.values()]
      const [block, ...spans] = await Promise.all(
        [roomBlock, ...rooms.map(({ ref }) => ref.current)].map(spanOf),
      )
      layout = {
        roomBlock: block,
        rooms: rooms.flatMap((room, index) => (spans[index] ? { ...spans[index], room } : [])),
      }
      moveBars()
    })
  }

  function moveBars() {
    const bars = barsAt(y, layout, screen)
    isPriceBarVisible(bars.isPriceBarVisible)
    activeRoom(bars.activeRoom)
  }

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const former = y
    y = nativeEvent.contentOffset.y
    // In a browser every new value draws the header anew.
    if (Platform.OS === 'web' && Math.min(former, y) < headerReach) scrollPosY.setValue(y)
    moveBars()
  }

  const scrollTo: ScrollToSection = async (key, extraOffset = 0) => {
    awaited = sections.has(key) ? undefined : [key, extraOffset]
    const span = await spanOf(sections.get(key))
    if (!span) return
    leadFocusTo(sections.get(key))
    list?.scrollTo({ y: Math.max(0, span.top - screen.viewOffset - extraOffset) })
  }

  return {
    scrollPosY,
    isPriceBarVisible,
    activeRoom,
    scrollTo,
    measure,
    onScroll:
      Platform.OS === 'web'
        ? follow
        : Animated.event([{ nativeEvent: { contentOffset: { y: scrollPosY } } }], {
            useNativeDriver: true,
            listener: follow,
          }),
    setScreen: (now: Screen & { viewOffset: number }) => void (screen = now),
    setList: (view: ScrollView | null) => void (list = view),
    setContent: (view: View | null) => void (content = view),
    setSection(key: SectionKey, view: View | null) {
      sections.set(key, view)
      if (awaited?.[0] === key) scrollTo(...awaited)
    },
    /** For the block over which the price bar steps aside. */
    setRoomBlock(view: View | null) {
      roomBlock = view
      measure()
    },
    addRoomRef(room: RoomRef) {
      roomRefs.set(room.id, room)
      measure()
    },
  }
}
