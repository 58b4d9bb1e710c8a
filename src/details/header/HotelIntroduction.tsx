import { StyleSheet, View } from 'react-native'
import { type Stay } from '#/search/stay'
import { Sizes } from '#/ui/theme'
import { HotelDetailsAmenitiesBasic } from '../amenities/HotelDetailsAmenitiesBasic'
import { HotelDetailsHeaderAurelisPhotos } from '../club/HotelDetailsHeaderAurelisPhotos'
import { Divider } from '../Divider'
import { type GenericProperty } from '../GenericPropertyQuery'
import { ShareButton } from '../links/ShareButton'
import { type ScrollToSection } from '../scrolling/usePageScroll'
import { HotelDetailsDescription } from './HotelDetailsDescription'
import { HotelDetailsHeader } from './HotelDetailsHeader'
import { HotelDetailsReviewsSummary } from './HotelDetailsReviewsSummary'

interface Props {
  property: GenericProperty
  stay: Stay
  scrollTo: ScrollToSection
}

/** The first section of the page. */
export function HotelIntroduction({ property, stay, scrollTo }: Props) {
  const { aurelis, reviewScore, reviewScoreDescription, amenities } = property
  return (
    <>
      {aurelis && <HotelDetailsHeaderAurelisPhotos property={property} />}
      <HotelDetailsHeader
        property={property}
        onSeeOnMapPress={() => scrollTo('HotelDetailsLocation')}
      />
      {(!aurelis || reviewScore != null) && (
        <View style={styles.row}>
          <HotelDetailsReviewsSummary
            reviewScore={reviewScore}
            reviewScoreDescription={reviewScoreDescription}
          />
          {!aurelis && <ShareButton hotelId={property.id} stay={stay} />}
        </View>
      )}
      {!!property.description && (
        <>
          <Divider />
          <HotelDetailsDescription property={property} />
        </>
      )}
      {!aurelis && amenities.basic.some(({ name }) => name) && (
        <>
          <Divider />
          <HotelDetailsAmenitiesBasic
            property={property}
            onShowMorePress={() => scrollTo('HotelDetailsAmenities')}
          />
        </>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Sizes.gutter / 2,
    marginTop: Sizes.gutter,
    marginHorizontal: Sizes.gutter,
  },
})
