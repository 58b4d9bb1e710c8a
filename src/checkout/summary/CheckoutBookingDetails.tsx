import { StyleSheet, View } from 'react-native'
import { type BookingPriceCalculation } from '#/display/booking/bookingData'
import { BookingPaymentDetails } from '#/display/booking/BookingPaymentDetails'
import { PriceDivider } from '#/display/booking/PriceLine'
import { type CashbackInfo } from '#/display/price/CashbackValue'
import { type Price } from '#/display/priceFields'
import { getNightsBetween } from '#/display/searchDates'
import { useLocalize } from '#/i18n/localization'
import {
  emptySelections,
  getCapacity,
  getRoomPrices,
  type RoomsSelections,
  type SetRoomsSelections,
} from '#/rooms/selection/roomsSelections'
import { useTotalPrice } from '#/rooms/selection/totalPrice'
import { type ZantorOfferSelection } from '#/rooms/selection/zantorOfferSelection'
import { NamedField } from '#/ui/forms/FormScrollView'
import { Sizes } from '#/ui/theme'
import { CheckoutCard } from '../CheckoutCard'
import { CheckoutRoomsDetails } from './CheckoutRoomsDetails'
import { CheckoutRoomsDetailsZantor } from './CheckoutRoomsDetailsZantor'
import { messages } from './messages'
import { type ShownStay, StayLines } from './StayLines'

interface Props extends ShownStay {
  propertyId: string
  /** The property's points deal is the club's. */
  isAurelisDeal: boolean
  cashbackInfo?: CashbackInfo | null
  bookingPriceCalculation?: BookingPriceCalculation
  roomsSelections?: RoomsSelections
  setRoomsSelections?: SetRoomsSelections
  zantorOfferSelection?: ZantorOfferSelection
  showTitle?: boolean
  showPrice?: boolean
  depositPrice?: Price | null
  remainingPrice?: Price | null
  showDepositInfo?: boolean
}

/** The name by which a form scrolls to the price. */
export const priceBlock = 'price'

/** What is about to be booked, and what it costs. */
export function CheckoutBookingDetails({ showTitle = true, showPrice = true, ...booking }: Props) {
  const localize = useLocalize()
  return (
    <View style={styles.cards}>
      <CheckoutCard title={showTitle ? localize(messages.detailsHeader) : undefined}>
        <StayLines
          fromDate={booking.fromDate}
          toDate={booking.toDate}
          checkInTime={booking.checkInTime}
          checkOutTime={booking.checkOutTime}
          guests={booking.guests}
          roomsCount={countBookedRooms(booking)}
          guestsCount={booking.roomsSelections && getCapacity(booking.roomsSelections)}
          isAurelis={booking.isAurelis}
        />
        {booking.zantorOfferSelection && (
          <>
            <PriceDivider />
            <CheckoutRoomsDetailsZantor zantorOfferSelection={booking.zantorOfferSelection} />
          </>
        )}
      </CheckoutCard>
      {showPrice && (
        <NamedField name={priceBlock}>
          <PriceCard {...booking} />
        </NamedField>
      )}
    </View>
  )
}

/** Who searched for one room may well have chosen two. */
function countBookedRooms({ roomsSelections, zantorOfferSelection }: Props) {
  return roomsSelections
    ? getRoomPrices(roomsSelections).length
    : zantorOfferSelection?.offer.rooms.length
}

function PriceCard({ roomsSelections, zantorOfferSelection, ...booking }: Props) {
  const localize = useLocalize()
  const { fromDate, toDate, guests, isAurelis } = booking
  const offer = zantorOfferSelection?.offer
  // Rooms of the own inventory and an offer have no price together.
  const roomsPrice = useTotalPrice((!offer && roomsSelections) || emptySelections)
  const pricedOffer = roomsSelections ? undefined : offer

  return (
    <CheckoutCard title={localize(messages.priceDetailsTitle)}>
      {roomsSelections && (
        <CheckoutRoomsDetails
          propertyId={booking.propertyId}
          fromDate={fromDate}
          toDate={toDate}
          guests={guests}
          roomsSelections={roomsSelections}
          setRoomsSelections={isAurelis ? undefined : booking.setRoomsSelections}
          isAurelis={isAurelis}
        />
      )}
      <BookingPaymentDetails
        bookingPriceCalculation={booking.bookingPriceCalculation}
        isAurelis={isAurelis}
        isAurelisDeal={booking.isAurelisDeal}
        cashbackInfo={booking.cashbackInfo}
        totalPrice={pricedOffer?.price ?? roomsPrice}
        priceExcludingFees={pricedOffer?.priceExcludingFees ?? roomsPrice}
        fromDate={fromDate}
        roomsCount={offer?.rooms.length}
        nightsCount={getNightsBetween(fromDate, toDate)}
        fees={offer?.fees?.items}
        showDepositInfo={booking.showDepositInfo}
        depositPrice={booking.depositPrice}
        remainingPrice={booking.remainingPrice}
      />
    </CheckoutCard>
  )
}

const styles = StyleSheet.create({
  cards: { gap: Sizes.gutter },
})
