/*
 * Decides what stands in the room area of the page. A passed check-in comes first, then
 * PricedRoomsView deals with loading and failure, and Rooms finally chooses between own rooms,
 * supplier offers and a notice that nothing is available. Selections and callbacks come from
 * useBooking, and nothing is stored here.
 */
import { StyleSheet, View } from 'react-native'
import { getPriceDealValueTotal } from '#/display/price/dealSums'
import { getBenefitDeal, getPriceDeal } from '#/display/property/deals'
import { useLocalize } from '#/i18n/localization'
import { type PricedRooms } from '#/rooms/HotelDetailPricedRoomsQuery'
import { HotelDetailsRoomsSelectionLoading } from '#/rooms/HotelDetailsRoomsSelectionLoading'
import { HotelDetailsRoomsSelection } from '#/rooms/own/HotelDetailsRoomsSelection'
import { HotelDetailsRoomsSelectionZantor } from '#/rooms/supplier/HotelDetailsRoomsSelectionZantor'
import { type Stay } from '#/search/stay'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { type PageScroll } from '../scrolling/usePageScroll'
import { type PricedResult } from '../useHotel'
import { CheckInPassed } from './CheckInPassed'
import { messages } from './messages'
import { PricedRoomsView } from './PricedRoomsView'
import { type BookingControls } from './useBooking'

interface Props {
  pricedResult: PricedResult
  stay: Stay
  booking: Pick<
    BookingControls,
    | 'hasCheckInPassed'
    | 'chooseNewDates'
    | 'selections'
    | 'setSelections'
    | 'onPickerDismiss'
    | 'onOfferPress'
  >
  scroll: PageScroll
}

/** The rooms of the own inventory or the supplier's offers, whichever the answer holds. */
export function RoomsBlock(props: Props) {
  const { pricedResult, booking } = props
  // Asked before the result is looked at, so a passed check-in also hides the loading view and any
  // error.
  if (booking.hasCheckInPassed) {
    return (
      <View style={styles.notice}>
        <CheckInPassed chooseNewDates={booking.chooseNewDates} isAurelis={false} />
      </View>
    )
  }
  return (
    <PricedRoomsView result={pricedResult} loading={<HotelDetailsRoomsSelectionLoading />}>
      {(priced) => <Rooms priced={priced} {...props} />}
    </PricedRoomsView>
  )
}

function Rooms({
  priced,
  stay: { dates, guests },
  booking,
  scroll: { setRoomBlock, addRoomRef },
}: Props & { priced: PricedRooms }) {
  const localize = useLocalize()
  const { property, pricedRoomsVoyaro, pricedRoomsZantor } = priced

  // A missing answer and an empty room list are treated alike, since undefined and 0 are both
  // falsy. Either way the supplier's offers get their turn; if both sources hold something, the
  // own rooms win.
  if (pricedRoomsVoyaro?.rooms.length) {
    return (
      <HotelDetailsRoomsSelection
        pricedRooms={pricedRoomsVoyaro.rooms}
        guests={guests}
        selections={booking.selections}
        setSelections={booking.setSelections}
        onPickerDismiss={booking.onPickerDismiss}
      />
    )
  }
  // Only a missing supplier answer leads to the notice. One that is present goes on to the
  // selection below, even if its list of offers is empty.
  if (!pricedRoomsZantor) {
    return (
      <View style={styles.notice}>
        <CustomText text={localize(messages.notAvailable)} size="small" align="center" />
      </View>
    )
  }

  // May be undefined when the property has no such deal. The percentage is then undefined as well
  // and isAurelisDeal becomes false.
  const priceDeal = getPriceDeal(property.dealTypes)
  // The ref gives the page a native view to scroll to. Without collapsable={false} Android may
  // flatten a view that only groups others, and there would be nothing left to measure.
  return (
    <View ref={setRoomBlock} collapsable={false}>
      <HotelDetailsRoomsSelectionZantor
        groupedOffers={pricedRoomsZantor.groupedRoomMealTypeOffers}
        dates={dates}
        guests={guests}
        priceDealPercent={priceDeal?.dealPercent}
        benefitDealPercent={getBenefitDeal(property.dealTypes)?.dealPercent}
        isAurelisDeal={priceDeal?.client === 'AURELIS'}
        priceDealValueTotal={getPriceDealValueTotal(priceDeal?.dealValue, dates, guests.length)}
        onOfferPress={booking.onOfferPress}
        addRoomRef={addRoomRef}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  notice: {
    padding: Sizes.gutter,
    paddingBottom: Sizes.gutter * 2,
    backgroundColor: Colors.lightestGrey,
  },
})
