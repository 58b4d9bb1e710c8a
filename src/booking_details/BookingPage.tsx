/*
 * Frames a page about a booking with a header and a scrolling column. The scroll position is
 * shared between the two: the scroll view reports it and the header container receives it, so both
 * have to stay connected to the same hook.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { FormScrollView } from '#/ui/forms/FormScrollView'
import { defaultTitleOutputPosY } from '#/ui/frames/frameSizes'
import { HeaderScreenContainer } from '#/ui/frames/HeaderScreenContainer'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { useStatusBar } from '#/ui/statusBar'
import { Elements, Sizes } from '#/ui/theme'

interface Props {
  title?: string
  testID: string
  scrollTestID?: string
  children: ReactNode
}

/** The frame of every screen about a booking. It keeps the way back also while nothing has loaded. */
export function BookingPage({ title, testID, scrollTestID, children }: Props) {
  const { scrollPosY, scrollProps } = useScrollPosY()
  // The inset is added to the gutter, not used in its place: the last block stays clear of the
  // system's bar and keeps its margin where the inset is 0.
  const { bottom } = useSafeAreaInsets()
  useStatusBar('DarkContentWhite')
  return (
    <HeaderScreenContainer title={title} scrollPosY={scrollPosY} testID={testID}>
      <FormScrollView
        {...scrollProps}
        testID={scrollTestID}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + Sizes.gutter }]}
      >
        {children}
      </FormScrollView>
    </HeaderScreenContainer>
  )
}

/**
 * The top padding starts the content below the title, and `flexGrow` lets short content fill the
 * height.
 */
const styles = StyleSheet.create({
  content: {
    ...Elements.column,
    flexGrow: 1,
    paddingTop: defaultTitleOutputPosY + Sizes.gutter / 2,
    paddingHorizontal: Sizes.gutter,
  },
})
