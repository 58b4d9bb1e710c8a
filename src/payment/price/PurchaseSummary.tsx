import { useState } from 'react'
import { Platform, StyleSheet, Text, View } from 'react-native'
import { type BookingPriceCalculation } from '#/booking_operations/CheckoutRecalculateFinalPriceQuery'
import { messages } from '#/checkout/overview/messages'
import { CheckoutBookingDetails } from '#/checkout/summary/CheckoutBookingDetails'
import { hasNivoletsDeal } from '#/display/booking/DiscountLines'
import { isSameAmount } from '#/display/price/isSameAmount'
import { getPriceDeal } from '#/display/property/deals'
import { dayjs } from '#/i18n/dates'
import { useLocalize } from '#/i18n/localization'
import { useCheckoutFormValue } from '#/rooms/form/checkout'
import { getNewRoomGuestsItem } from '#/search/roomGuests'
import { useAnnouncement } from '#/ui/useAnnouncement'
import { type Purchase } from '../purchase'

interface Props {
  purchase: Purchase
  calculation: BookingPriceCalculation
  isDepositPaymentPossible: boolean
  payDepositOnly: boolean
}

/** The stay and its price breakdown. */
export function PurchaseSummary({ purchase, calculation, ...deposit }: Props) {
  const { property, dates, guests, roomsSelections, zantorOfferSelection } = purchase
  const clubGuests = Number(useCheckoutFormValue((fields) => fields.aurelisGuestsNumber))
  const isLetAsWhole = property.aurelis && roomsSelections
  return (
    <View>
      <NewTotal calculation={calculation} />
      <CheckoutBookingDetails
        propertyId={property.id}
        isAurelis={property.aurelis}
        isAurelisDeal={getPriceDeal(property.dealTypes)?.client === 'AURELIS'}
        cashbackInfo={property.cashbackInfo}
        bookingPriceCalculation={calculation}
        fromDate={dayjs(dates.checkIn)}
        toDate={dayjs(dates.checkOut)}
        checkInTime={property.voyaroProperty?.checkinTime}
        checkOutTime={property.voyaroProperty?.checkoutTime}
        guests={isLetAsWhole ? [{ ...getNewRoomGuestsItem(), adults: clubGuests }] : guests}
        roomsSelections={roomsSelections}
        zantorOfferSelection={zantorOfferSelection}
        showDepositInfo={deposit.isDepositPaymentPossible}
        depositPrice={deposit.payDepositOnly ? calculation.depositPrice : undefined}
        remainingPrice={deposit.payDepositOnly ? calculation.remainingPrice : undefined}
      />
    </View>
  )
}

/** Tells who listens what the person's choices have made of the total. */
function NewTotal({ calculation }: Pick<Props, 'calculation'>) {
  const localize = useLocalize()
  const { bookingFinalPrice: total, bookingDiscount: discount } = calculation
  const [known, setKnown] = useState({ amount: total.value, news: '' })
  if (!isSameAmount(total.value, known.amount)) {
    const deal = discount && hasNivoletsDeal(discount) ? ` + ${discount.nivolets} Nivolets` : ''
    const news = `${localize(messages.total)} ${total.priceDisplay}${deal}`
    setKnown({ amount: total.value, news })
  }
  useAnnouncement(known.news)
  return (
    Platform.OS === 'web' && (
      <Text role="status" style={styles.heard}>
        {known.news}
      </Text>
    )
  )
}

const styles = StyleSheet.create({
  heard: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
})
