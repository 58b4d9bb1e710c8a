import { useIsFocused } from '@react-navigation/native'
import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type DiscountDealsType } from '#/display/property/deals'
import { useLocalize } from '#/i18n/localization'
import { useBackPress } from '#/navigation/useBackPress'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { logEvent } from '#/reporting/analytics'
import { dealOfResults } from '#/search/dealOfResults'
import { HeaderFiltersButton } from '#/search/HeaderFiltersButton'
import { useSearchFilters } from '#/search/searchFilters'
import { useToday } from '#/ui/calendar/today'
import { CustomText } from '#/ui/CustomText'
import { HeaderScreenContainer } from '#/ui/frames/HeaderScreenContainer'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { Toast } from '#/ui/notices/Toast'
import { useStatusBar } from '#/ui/statusBar'
import { Sizes } from '#/ui/theme'
import {
  getDealFlag,
  resetFilters,
  setFilters,
  useAdvancedSearchFilters,
} from './advancedSearchFilters'
import { messages } from './messages'
import { ResultsView, type ViewType } from './ResultsView'
import { SearchResults } from './SearchResults'
import { getInspirationVariables, getSearchVariables } from './searchVariables'

/** The results of the current search, as a list or on a map. */
export default function SearchListViewScreen() {
  const { navigate } = useNavigate()
  const { dealId, dealType, referer } = useRouteParams<'SearchListView'>()
  const { location, dates, guests, mealType } = useSearchFilters()
  const search = { location, dates, guests, mealType }
  const { isPrepared, isDealWanted } = useFiltersOfThisVisit(dealType)
  const [viewType, setViewType] = useState<ViewType>('list')
  const scroll = useScrollPosY()
  useStatusBar('DarkContentWhite')
  useEffect(() => logEvent('serp_opened'), [])

  const currentDealId = isDealWanted ? dealId : undefined
  useEffect(() => {
    if (currentDealId === undefined) return
    dealOfResults({ dealId: currentDealId, dealType })
    return () => void dealOfResults(undefined)
  }, [currentDealId, dealType])

  const leaveDeal = () =>
    referer === 'hotelSearch'
      ? navigate('HotelSearch', { dealId, dealType, start: search })
      : navigate('DealsSearch')
  const goBack = () => {
    if (viewType === 'map') setViewType('list')
    else if (currentDealId === undefined) navigate('Home')
    else leaveDeal()
  }
  useBackPress(goBack)

  const variables = getSearchVariables(search, currentDealId)
  const inspiration = getInspirationVariables(location, useToday())
  const view = { location, viewType, setViewType, scroll }

  return (
    <HeaderScreenContainer
      testID="SearchListView.container"
      scrollPosY={scroll.scrollPosY}
      onBackPress={goBack}
      headerContent={<HeaderFiltersButton location={location} dates={dates} guests={guests} />}
      bottomBorderVisible={viewType === 'map'}
    >
      {isPrepared && (
        <SearchResults variables={variables}>
          {(results) =>
            results.length > 0 ? (
              <ResultsView {...view} results={results} variables={variables} dealType={dealType} />
            ) : currentDealId !== undefined ? (
              <DealsEmptyResultsHandler leave={leaveDeal} />
            ) : (
              <Inspiration {...view} variables={inspiration} />
            )
          }
        </SearchResults>
      )}
    </HeaderScreenContainer>
  )
}

/**
 * The filters begin with that of the deal for which the screen was opened, and end with the screen.
 * The search waits for the first: without it, it would be sent without the deal. A later search that
 * gives up the deal takes its filter along.
 */
function useFiltersOfThisVisit(dealType?: DiscountDealsType) {
  const filters = useAdvancedSearchFilters()
  const flag = getDealFlag(dealType)
  const isDealWanted = flag !== undefined && filters[flag]
  const [isPrepared, setIsPrepared] = useState(flag === undefined)
  if (!isPrepared && isDealWanted) setIsPrepared(true)

  useEffect(() => {
    if (!flag) return
    setFilters({ [flag]: true })
    return () => setFilters({ [flag]: false })
  }, [flag])
  useEffect(() => resetFilters, [])
  return { isPrepared, isDealWanted }
}

function DealsEmptyResultsHandler({ leave }: { leave: () => void }) {
  const localize = useLocalize()
  const isFocused = useIsFocused()
  const tellAndLeave = useEffectEvent(() => {
    Toast.showSuccess(localize(messages.dealsNoResultsTitle), localize(messages.dealsNoResultsText))
    leave()
  })
  useEffect(() => {
    if (isFocused) tellAndLeave()
  }, [isFocused])
  return null
}

type InspirationProps = Pick<
  ComponentProps<typeof ResultsView>,
  'location' | 'viewType' | 'setViewType' | 'scroll' | 'variables'
>

/** Other hotels, for a search that has found nothing. */
function Inspiration(props: InspirationProps) {
  const localize = useLocalize()
  const { setViewType, variables } = props
  // On the map they would look like the answer: the list begins with the word that there is none.
  useEffect(() => setViewType('list'), [setViewType])
  return (
    <SearchResults variables={variables}>
      {(ideas) => (
        <ResultsView
          {...props}
          results={ideas}
          header={<NothingFound />}
          customTitle={ideas.length > 0 ? localize(messages.beInspired) : ''}
        />
      )}
    </SearchResults>
  )
}

function NothingFound() {
  const localize = useLocalize()
  return (
    <View style={styles.nothingFound}>
      <CustomText
        role="heading"
        aria-level={1}
        text={localize(messages.sorry)}
        fontType="semiBold"
        size="title"
      />
      <CustomText text={localize(messages.noResults)} fontType="semiBold" />
      <CustomText text={localize(messages.tryAgain)} size="small" />
    </View>
  )
}

const styles = StyleSheet.create({
  nothingFound: {
    gap: Sizes.gutter / 2,
    paddingHorizontal: Sizes.gutter,
    paddingVertical: Sizes.gutter * 1.5,
  },
})
