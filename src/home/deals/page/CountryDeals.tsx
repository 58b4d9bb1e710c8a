/*
 * Loads the places in which a deal holds and shows them twice: as countries with their cities, and
 * as a mixed row of top cities. Both sliders get the same list from one query and report a pressed
 * city to the same handler. That handler puts the city into the shared search filters and then
 * opens the search form with the deal. While the query runs, a row of grey cards stands in for the
 * sliders.
 */
import { StyleSheet, View } from 'react-native'
import type { DiscountDealsType } from '#/display/property/deals'
import { createLocation } from '#/display/searchLocation'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useSearchFilters } from '#/search/searchFilters'
import { CustomText } from '#/ui/CustomText'
import { Bone } from '#/ui/pictures/Bone'
import { SectionTitle } from '#/ui/SectionTitle'
import { Colors, Sizes } from '#/ui/theme'
import { BlockQueryView } from '../../BlockQueryView'
import { messages } from '../messages'
import { DealCountriesSlider } from './DealCountriesSlider'
import { type CityDeal, useDealsSearchCountryDealsQuery } from './DealsSearchCountryDealsQuery'
import { DealTopCitiesSlider } from './DealTopCitiesSlider'
import { placeCardShape } from './PlaceCard'

interface Props {
  /**
   * Required here, since the query can't run without it; the screen leaves this component out when
   * it has no deal id.
   */
  dealId: number
  dealType?: DiscountDealsType
}

/** Where a deal holds. A press on a city opens the search form with that city and the deal. */
export function CountryDeals({ dealId, dealType }: Props) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const { setLocation } = useSearchFilters()
  const result = useDealsSearchCountryDealsQuery(dealId)

  // City and deal travel by different ways: the city through the search filters, the deal as route
  // parameters. Setting the location comes first, so the form opens on the chosen city. A city may
  // have several ids, and the location takes them as strings: [12, 34] becomes ['12', '34'].
  const searchIn = ({ ids, name }: CityDeal) => {
    setLocation(createLocation({ itemType: 'city', ids: ids.map(String), text: name }))
    navigate('HotelSearch', { dealId, dealType })
  }

  return (
    <BlockQueryView result={result} loading={<DealsSearchLoading />} noticeStyle={styles.notice}>
      {({ countryDeals }) => (
        <>
          <DealCountriesSlider countries={countryDeals} onCityPress={searchIn} />
          <SectionTitle text={localize(messages.citiesTitle)} wrapperStyle={styles.title} />
          <View style={styles.subtitle}>
            <CustomText
              text={localize(messages.citiesText)}
              size="small"
              color={Colors.textGreyDarkCb}
            />
          </View>
          <DealTopCitiesSlider countries={countryDeals} onCityPress={searchIn} />
        </>
      )}
    </BlockQueryView>
  )
}

/**
 * Six bones with the shape and top margin of the real cards, so the first row keeps its height
 * when the countries arrive. Those that don't fit the width are cut off by the hidden overflow.
 */
function DealsSearchLoading() {
  return (
    <View style={styles.bones}>
      {Array.from({ length: 6 }, (_, index) => (
        <Bone key={index} style={styles.bone} />
      ))}
    </View>
  )
}

const { gutter } = Sizes

const styles = StyleSheet.create({
  title: { marginBottom: 2 },
  subtitle: { marginHorizontal: gutter, marginBottom: gutter / 2 },
  bones: { flexDirection: 'row', overflow: 'hidden' },
  bone: { ...placeCardShape, marginTop: gutter / 2, marginLeft: gutter },
  notice: { minHeight: placeCardShape.height },
})
