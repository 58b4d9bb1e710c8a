import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { QueryView } from '#/api/QueryView'
import { useRouteParams } from '#/navigation/useRouteParams'
import { logEvent } from '#/reporting/analytics'
import { HeaderFiltersButton } from '#/search/HeaderFiltersButton'
import { HeaderScreenContainer } from '#/ui/frames/HeaderScreenContainer'
import { ErrorMessage } from '#/ui/notices/ErrorMessage'
import { useStatusBar } from '#/ui/statusBar'
import { ClubFrame } from './club/ClubFrame'
import {
  HeaderFiltersButtonLoading,
  HotelDetailsScreenLoading,
} from './header/HotelDetailsScreenLoading'
import { HotelPage } from './HotelPage'
import { useAnswerToLinks } from './links/useAnswerToLinks'
import { HotelDetailsBottomBlockLoading } from './priceBar/HotelDetailsBottomBlockLoading'
import { usePageScroll } from './scrolling/usePageScroll'
import { useHotel } from './useHotel'
import { useStay } from './useStay'

const testID = 'HotelDetailsScreen.container'

/** The page of one property: a hotel, or a villa, yacht or jet in the look of the club. */
export default function HotelDetailsScreen() {
  const params = useRouteParams<'HotelDetails'>()
  const stayControls = useStay(params)
  const { destination, propertyResult, property, pricedResult } = useHotel(params, stayControls)
  const isAurelis = property?.aurelis ?? params.isAurelis ?? false
  const scroll = usePageScroll(isAurelis)
  useStatusBar(isAurelis ? 'LightContentTransparent' : 'DarkContentWhite')

  const logOpening = useEffectEvent(() => {
    logEvent('hotel_detail_view_opened')
    if (params.id !== undefined && params.shared === '1') logEvent('shared_link_opened')
  })
  useEffect(() => logOpening(), [])
  useAnswerToLinks(propertyResult, stayControls)

  const loading = (
    <View style={styles.loading}>
      <HotelDetailsScreenLoading isAurelis={isAurelis} />
      {!isAurelis && <HotelDetailsBottomBlockLoading />}
    </View>
  )
  const page = property ? (
    <HotelPage
      property={property}
      pricedResult={pricedResult}
      stayControls={stayControls}
      scroll={scroll}
    />
  ) : (
    <View style={styles.notice}>
      <QueryView result={propertyResult} loading={loading}>
        {() => <ErrorMessage onTryAgain={propertyResult.refetch} />}
      </QueryView>
    </View>
  )

  if (isAurelis) {
    return (
      <ClubFrame
        testID={testID}
        scrollPosY={scroll.scrollPosY}
        isOpenedAsClub={params.isAurelis}
        hasCover={property !== undefined}
      >
        {page}
      </ClubFrame>
    )
  }
  return (
    <HeaderScreenContainer
      testID={testID}
      scrollPosY={scroll.scrollPosY}
      headerContent={
        !property && propertyResult.state === 'loading' ? (
          <HeaderFiltersButtonLoading />
        ) : (
          <HeaderFiltersButton location={destination} {...stayControls.stay} />
        )
      }
    >
      {page}
    </HeaderScreenContainer>
  )
}

const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  loading: { flex: 1, alignSelf: 'stretch' },
})
