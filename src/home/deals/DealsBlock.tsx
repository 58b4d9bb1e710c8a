/*
 * Shows a title, up to two links and one row of properties, built from a single query. The query
 * view draws a placeholder while the answer is awaited, then passes the list of deals on to a
 * component that picks one deal of each type. Title, links and separator follow from which of the
 * two were found, and the properties of both go into the same slider.
 */
import { useDeferredValue } from 'react'
import { StyleSheet, View } from 'react-native'
import { PropertySliderLoading } from '#/display/property/PropertySliderLoading'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { Bone } from '#/ui/pictures/Bone'
import { SectionTitle } from '#/ui/SectionTitle'
import { Colors, Sizes } from '#/ui/theme'
import { BlockQueryView } from '../BlockQueryView'
import { useNavigateToHotelDetails } from '../properties/useNavigateToHotelDetails'
import { DealPropertiesSlider } from './DealPropertiesSlider'
import { DealsLink } from './DealsLink'
import { type DealsRecommendedProperty, useDealsPropertiesQuery } from './DealsPropertiesQuery'
import { messages } from './messages'

/** The first points deal and the first voucher deal, with some of their properties. */
export function DealsBlock() {
  // Its cards lie below those of the recommended properties, which are drawn first.
  const result = useDeferredValue(useDealsPropertiesQuery())
  // When the answer arrives, React first redraws with the former result, so the placeholder stays
  // a moment longer, and then renders the cards at a lower priority that more urgent updates can
  // interrupt.
  return (
    <BlockQueryView result={result} loading={<DealsLoading />}>
      {({ dealsRecommendedProperties }) => <Deals deals={dealsRecommendedProperties} />}
    </BlockQueryView>
  )
}

function Deals({ deals }: { deals: readonly DealsRecommendedProperty[] }) {
  const localize = useLocalize()
  const navigateToHotelDetails = useNavigateToHotelDetails('redeem_nivolets')
  // With several deals of one type the first in the backend's order wins. If neither type is
  // present the block draws nothing, not even its title.
  const priceDeal = deals.find(({ type_ }) => type_ === 'PRICE_DEAL')
  const benefitDeal = deals.find(({ type_ }) => type_ === 'BENEFIT_DEAL')
  if (!priceDeal && !benefitDeal) return null

  // The separator needs a link on either side, so it appears with both deals alone. The title has
  // three cases: with just a voucher deal, for example, hasBoth and priceDeal are undefined and
  // titleVj is chosen.
  const hasBoth = priceDeal && benefitDeal
  const title = hasBoth ? messages.titlePjAndVj : priceDeal ? messages.titlePj : messages.titleVj
  return (
    <>
      <SectionTitle text={localize(title)} wrapperStyle={styles.title} />
      <View style={styles.links}>
        {priceDeal && <DealsLink deal={priceDeal} />}
        {hasBoth && (
          <CustomText
            aria-hidden
            text="  ·  "
            size="small"
            fontType="semiBold"
            color={Colors.greenyBlue}
          />
        )}
        {benefitDeal && <DealsLink deal={benefitDeal} />}
      </View>
      <View style={styles.slider}>
        <DealPropertiesSlider
          priceDeal={priceDeal}
          benefitDeal={benefitDeal}
          navigateToHotelDetails={navigateToHotelDetails}
        />
      </View>
    </>
  )
}

/**
 * Shares the slider style with the loaded block, so the two keep the same minimum height of 290.
 * The links have no bone; the margin of 36 under the title bone leaves space in their place.
 */
function DealsLoading() {
  return (
    <>
      <Bone style={styles.titleBone} />
      <View style={styles.slider}>
        <PropertySliderLoading isLoading />
      </View>
    </>
  )
}

const { gutter } = Sizes

const styles = StyleSheet.create({
  // The links are as high as a finger needs, which is room enough around their texts.
  title: { marginBottom: -gutter / 2 },
  links: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginHorizontal: gutter },
  // As high as the cards, so that nothing below moves when they arrive.
  slider: { minHeight: 290 },
  titleBone: {
    width: 180,
    height: 22,
    marginTop: gutter * 2,
    marginBottom: 36,
    marginHorizontal: gutter,
    borderRadius: Sizes.blockBorderRadius,
  },
})
