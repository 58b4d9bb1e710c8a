/*
 * Lists the reviews from the route, narrowed and sorted by the shared filters if these differ from
 * the initial ones. The filtered list is state of this screen; its setter travels to the filters
 * screen in the route, so a change there redraws this list while it lies underneath. The title
 * reads the shared filters instead, and both change in the same step.
 */
import { useEffect, useRef, useState } from 'react'
import { Animated, type FlatList, StyleSheet } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { CustomButton } from '#/ui/CustomButton'
import { BottomBar } from '#/ui/frames/BottomBar'
import { defaultTitleOutputPosY } from '#/ui/frames/frameSizes'
import { HeaderScreenContainer } from '#/ui/frames/HeaderScreenContainer'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { NavBarTextButton } from '#/ui/NavBarTextButton'
import { useStatusBar } from '#/ui/statusBar'
import { Elements, Sizes } from '#/ui/theme'
import { filterReviews, type Review } from './filterReviews'
import { messages } from './messages'
import { ReviewBlock } from './ReviewBlock'
import { areInitialFilters, useReviewsFilters } from './reviewsFilters'

export default function ReviewsScreen() {
  const localize = useLocalize()
  const { navigate, goBack } = useNavigate()
  const { reviews = [] } = useRouteParams<'Reviews'>()
  const filters = useReviewsFilters()
  // Follows the filters as soon as they change, because the hook subscribes to them.
  const isFiltered = !areInitialFilters(filters)
  // Filters of an earlier visit still hold: the list is what its title says.
  const [filteredReviews, setFilteredReviews] = useState(() =>
    isFiltered ? filterReviews(reviews, filters) : reviews,
  )
  const { scrollPosY, scrollProps } = useScrollPosY()
  const list = useRef<FlatList<Review>>(null)
  useStatusBar('DarkContentWhite')

  // A new list would otherwise keep the scroll position of the former one and could start in its
  // middle. Each filtering gives a new array, so this runs even when the same reviews pass.
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [filteredReviews])

  // The index belongs to the key because one author may have two reviews of the same time.
  return (
    <HeaderScreenContainer
      testID="ReviewsScreen.container"
      title={localize(isFiltered ? messages.filteredReviews : messages.allReviews)}
      scrollPosY={scrollPosY}
      headerRight={
        <NavBarTextButton
          intlText={messages.filter}
          onPress={() =>
            navigate('ReviewsFilters', { reviews, filteredReviews, setFilteredReviews })
          }
        />
      }
    >
      <Animated.FlatList
        {...scrollProps}
        ref={list}
        data={filteredReviews}
        keyExtractor={({ created, author }, index) => `${created}${author}${index}`}
        renderItem={({ item }) => <ReviewBlock review={item} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      <BottomBar>
        <CustomButton text={localize(messages.chooseRoom)} onPress={goBack} />
      </BottomBar>
    </HeaderScreenContainer>
  )
}

const styles = StyleSheet.create({
  list: { ...Elements.column, paddingTop: defaultTitleOutputPosY, paddingBottom: Sizes.gutter },
})
