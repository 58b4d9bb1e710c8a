import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getNightsCount, type SearchDates } from '#/display/searchDates'
import { useLocalize } from '#/i18n/localization'
import { getGuestsCount, type RoomGuests } from '#/search/roomGuests'
import { animateLayout } from '#/ui/animateLayout'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Elements, Sizes } from '#/ui/theme'
import type { GroupedRoomMealTypeOffers } from '../HotelDetailPricedRoomsQuery'
import { sectionStyles } from '../sectionStyles'
import type { ZantorOfferSelection } from '../selection/zantorOfferSelection'
import { DealsExplanation } from './DealsExplanation'
import { type AddRoomRef, GroupedOffersDetailsZantor } from './GroupedOffersDetailsZantor'
import { messages } from './messages'
import { getShownDeal, type OfferDeals } from './offerDeals'
import { OfferFilterBar } from './OfferFilterBar'
import { getFilteredOffers, getMealTypes, type OfferFilters } from './offerGroups'

interface Props extends OfferDeals {
  groupedOffers: readonly GroupedRoomMealTypeOffers[]
  guests: readonly RoomGuests[]
  dates: SearchDates
  onOfferPress: (selection: ZantorOfferSelection) => void
  addRoomRef: AddRoomRef
}

const groupsAtFirst = 5

/** The supplier's offers, to narrow down and to book one of them. */
export function HotelDetailsRoomsSelectionZantor({
  groupedOffers,
  guests,
  dates,
  onOfferPress,
  addRoomRef,
  ...deals
}: Props) {
  const localize = useLocalize()
  const [filters, setFilters] = useState<OfferFilters>({ freeCancellation: false, mealTypes: [] })
  const [showsAll, setShowsAll] = useState(false)

  // What is chosen can be taken back also when its last offer has gone.
  const mealTypes = [...new Set([...getMealTypes(groupedOffers), ...filters.mealTypes])]
  const groups = getFilteredOffers(groupedOffers, filters)
  const shown = showsAll ? groups : groups.slice(0, groupsAtFirst)
  const deal = getShownDeal(deals)
  const subtitle = localize(messages.preisFur, {
    guests: getGuestsCount(guests),
    nights: getNightsCount(dates) ?? 0,
  })

  const showAll = () => {
    animateLayout()
    setShowsAll(true)
  }

  return (
    <View style={sectionStyles.ground}>
      <View style={styles.list}>
        {groupedOffers.length > 0 && (
          <OfferFilterBar mealTypes={mealTypes} filters={filters} onChange={setFilters} />
        )}
        {deal && <DealsExplanation kind={deal.kind} />}
        {shown.map((group, index) => (
          <GroupedOffersDetailsZantor
            key={index}
            index={index}
            groupedOffers={group}
            subtitle={subtitle}
            deals={deals}
            onOfferPress={(offer) =>
              onOfferPress({ offer, priceDealValueTotal: deals.priceDealValueTotal })
            }
            addRoomRef={addRoomRef}
          />
        ))}
        {groups.length === 0 && <NoOffers />}
        {shown.length < groups.length && (
          <View style={styles.showAll}>
            <CustomButton text={localize(messages.seeAll)} size="small" onPress={showAll} />
          </View>
        )}
      </View>
    </View>
  )
}

function NoOffers() {
  const localize = useLocalize()
  return (
    <View style={styles.noOffers}>
      <CustomImage
        source={require('../../../assets/images/no-rooms.webp')}
        style={styles.picture}
      />
      <CustomText text={localize(messages.noResultsTitle)} fontType="semiBold" align="center" />
      <CustomText
        text={localize(messages.noResultsText)}
        color={Colors.textGreyLight}
        size="small"
        align="center"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  list: { ...Elements.wideColumn, gap: Sizes.gutter },
  showAll: { alignItems: 'center' },
  noOffers: { alignItems: 'center', gap: Sizes.gutter / 4, padding: 2 * Sizes.gutter },
  picture: { width: 64, height: 64, marginBottom: Sizes.gutter / 2 },
})
