/*
 * Lets the user choose an order and a range of ratings for the reviews passed in the route. A
 * press or a drag goes through `change`, which writes the shared filters, filters the full list
 * again, hands the result to the setter from the route and updates the count on the button. The
 * controls read their state from the shared filters, so they also show what an earlier visit left.
 * The button at the bottom only goes back, as there is nothing left to apply.
 */
import { useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { ChoiceRow } from '#/ui/choices/Choice'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { BottomBar } from '#/ui/frames/BottomBar'
import { defaultTitleOutputPosY } from '#/ui/frames/frameSizes'
import { HeaderScreenContainer } from '#/ui/frames/HeaderScreenContainer'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { NavBarTextButton } from '#/ui/NavBarTextButton'
import { RangeSelector } from '#/ui/choices/RangeSelector'
import { useStatusBar } from '#/ui/statusBar'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { filterReviews } from './filterReviews'
import { messages } from './messages'
import {
  areInitialFilters,
  changeReviewsFilters,
  initialReviewsFilters,
  maxPossibleRating,
  minPossibleRating,
  type ReviewsFilters,
  useReviewsFilters,
} from './reviewsFilters'

/** Every change reaches the list of reviews below at once. */
export default function ReviewsFiltersScreen() {
  const localize = useLocalize()
  const { goBack } = useNavigate()
  // The route declares all three as optional. Without a filtered list the count starts at zero and
  // the button is disabled.
  const {
    reviews = [],
    filteredReviews = [],
    setFilteredReviews,
  } = useRouteParams<'ReviewsFilters'>()
  const filters = useReviewsFilters()
  // Takes only its first value from the route; from then on `change` keeps it in step with the
  // list.
  const [counter, setCounter] = useState(filteredReviews.length)
  const { scrollPosY, scrollProps } = useScrollPosY()
  useStatusBar('DarkContentWhite')

  const change = (part: Partial<ReviewsFilters>) => {
    // Starts from all the reviews, not from those already filtered, so a wider range brings back
    // what a narrower one took out. The filter needs the whole record, which
    // `changeReviewsFilters` returns.
    const passing = filterReviews(reviews, changeReviewsFilters(part))
    // The setter takes a function of the former list, which is ignored here because the result is
    // complete.
    setFilteredReviews?.(() => passing)
    setCounter(passing.length)
  }

  // The two ends of the range may meet: with both at 7 only ratings of exactly 7 pass.
  return (
    <HeaderScreenContainer
      testID="ReviewsFiltersScreen.container"
      title={localize(messages.limitValuations)}
      scrollPosY={scrollPosY}
      headerRight={
        <NavBarTextButton
          intlText={messages.clear}
          isActive={!areInitialFilters(filters)}
          onPress={() => change(initialReviewsFilters)}
        />
      }
    >
      <Animated.ScrollView {...scrollProps} contentContainerStyle={styles.content}>
        <CustomText {...heading} text={localize(messages.sort)} />
        <View role="radiogroup" aria-label={localize(messages.sort)}>
          {sortings.map(([sorting, message]) => (
            <ChoiceRow
              key={sorting}
              role="radio"
              text={localize(message)}
              isSelected={filters.sorting === sorting}
              onPress={() => change({ sorting })}
            />
          ))}
        </View>
        <View style={styles.line} />
        <CustomText {...heading} text={localize(messages.guestRating)} />
        <CustomText size="small">
          {localize(messages.minToMax, {
            minValue: (
              <CustomText
                key="min"
                text={String(filters.minRating)}
                fontType="semiBold"
                size="small"
              />
            ),
            maxValue: (
              <CustomText
                key="max"
                text={String(filters.maxRating)}
                fontType="semiBold"
                size="small"
              />
            ),
          })}
        </CustomText>
        <RangeSelector
          min={minPossibleRating}
          max={maxPossibleRating}
          step={1}
          allowOverlap
          values={[filters.minRating, filters.maxRating]}
          onValuesChange={([minRating, maxRating]) => change({ minRating, maxRating })}
        />
        <View style={styles.ends} aria-hidden>
          {[minPossibleRating, maxPossibleRating].map((end) => (
            <CustomText key={end} text={String(end)} color={Colors.textGreyLight} size="smaller" />
          ))}
        </View>
      </Animated.ScrollView>
      <BottomBar>
        <CustomButton
          text={localize(messages.guestReviewsReviewed, { counter })}
          disabled={counter === 0}
          onPress={goBack}
        />
      </BottomBar>
    </HeaderScreenContainer>
  )
}

const heading = { role: 'heading', 'aria-level': 2, fontType: 'semiBold', size: 'small' } as const

/**
 * Shown in this order. The first of each pair must be a key that `filterReviews` knows. Before a
 * choice the sorting is empty and no row is selected, although `filterReviews` then puts the
 * newest first.
 */
const sortings = [
  ['lv', messages.lowestValuations],
  ['hv', messages.highestValuations],
  ['of', messages.oldestFirst],
  ['nf', messages.newestFirst],
] as const

const { gutter } = Sizes

const styles = StyleSheet.create({
  content: {
    ...Elements.column,
    gap: gutter / 2,
    padding: gutter,
    paddingTop: defaultTitleOutputPosY + gutter,
  },
  line: { height: 1, marginVertical: gutter / 2, backgroundColor: Colors.lightGrey },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: gutter / 2 },
})
