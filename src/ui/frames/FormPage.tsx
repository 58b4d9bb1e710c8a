/*
 * Joins a scrolling form to the frame that animates its title. `useScrollPosY` links the two: its
 * props go to the scroll view, and the position they belong to goes to `HeaderScreenContainer`,
 * which derives the title's place and the border from it.
 */
import { type ReactNode, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { type FormScroller, FormScrollView } from '../forms/FormScrollView'
import { useStatusBar } from '../statusBar'
import { Colors, Elements, Sizes } from '../theme'
import { defaultTitleOutputPosY } from './frameSizes'
import { HeaderScreenContainer } from './HeaderScreenContainer'
import { useScrollPosY } from './useScrollPosY'

interface Props {
  title: string
  headerRight?: ReactNode
  /** Stands on grey at the end of the page. */
  bottomBlock?: ReactNode
  testID?: string
  scrollViewTestID?: string
  scrollerRef?: Ref<FormScroller>
  children: ReactNode
}

/** The frame of forms and of other short pages: a title that moves into the header, above one column. */
export function FormPage({
  title,
  headerRight,
  bottomBlock,
  testID,
  scrollViewTestID,
  scrollerRef,
  children,
}: Props) {
  const { scrollPosY, scrollProps } = useScrollPosY()
  // Goes into the padding of the last block, which is rendered even without a `bottomBlock`, so
  // the end of the page keeps clear of the phone's lower edge. With one, the grey reaches down to
  // that edge.
  const { bottom } = useSafeAreaInsets()
  useStatusBar('DarkContentWhite')

  return (
    <HeaderScreenContainer
      testID={testID}
      title={title}
      scrollPosY={scrollPosY}
      headerRight={headerRight}
    >
      <FormScrollView
        {...scrollProps}
        ref={scrollerRef}
        testID={scrollViewTestID}
        bounces={false}
        contentContainerStyle={styles.page}
      >
        <View style={styles.column}>{children}</View>
        <View
          style={[!!bottomBlock && styles.bottomBlock, { paddingBottom: bottom + Sizes.gutter }]}
        >
          {bottomBlock}
        </View>
      </FormScrollView>
    </HeaderScreenContainer>
  )
}

/**
 * Both `flexGrow` values matter on short pages: the page fills the screen and the column takes up
 * the rest, which pushes the bottom block down. The page's top padding equals the distance by
 * which the frame pulls its content up beneath the title.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingTop: defaultTitleOutputPosY },
  column: { ...Elements.column, flexGrow: 1, gap: Sizes.gutter, padding: Sizes.gutter },
  bottomBlock: {
    alignItems: 'center',
    paddingTop: Sizes.gutter * 1.5,
    paddingHorizontal: Sizes.gutter,
    backgroundColor: Colors.lightestGrey,
  },
})
