import { StyleSheet, View } from 'react-native'
import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { PriceDivider, PriceLine } from '#/display/booking/PriceLine'
import { Price } from '#/display/price/Price'
import { PriceDealSummary } from '#/display/price/PriceDealSummary'
import { useLocalize } from '#/i18n/localization'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from './messages'

/** What a cancellation costs, or has cost, and what comes back. */
export function RefundLines({ booking }: { booking: Booking }) {
  const localize = useLocalize()
  const loss = getLossWithoutFee(booking)
  return (
    <View style={styles.lines}>
      <PriceLine
        label={localize(messages.cancellationFees)}
        amount={loss ? localize(loss) : booking.cancellationFee.priceDisplay}
        textSize="smaller"
      />
      <PriceDivider />
      <PriceLine
        label={localize(messages.totalCancellationCost)}
        amount={<BookingCancellationValue booking={booking} />}
        fontType="semiBold"
      />
    </View>
  )
}

/**
 * The fee is a share of the money that was paid. Where vouchers have paid all, it is nothing, whatever
 * becomes of them.
 */
function getLossWithoutFee({ cancellationFee, refund, refundType }: Booking) {
  if (cancellationFee.value > 0 || refund.value > 0) return undefined
  if (refundType === 'NONE') return messages.nonRefundable
  return refundType === 'PARTIALLY_REFUNDABLE' ? messages.partiallyRefundable : undefined
}

/** Nivolets come back only where some were spent, and only whole ones. */
function BookingCancellationValue({ booking }: { booking: Booking }) {
  if (!booking.bookingPriceCalculation?.bookingDiscount?.nivolets) {
    return (
      <Price
        priceDisplay={booking.refund.priceDisplay}
        textColor={Colors.textGreyDark}
        textSize="regular"
        fontType="semiBold"
      />
    )
  }
  return (
    <PriceDealSummary
      price={booking.refund}
      nivolets={Math.trunc(booking.refundPJDeal)}
      isAurelisDeal={booking.staticPropertyData.aurelis}
      showFromText={false}
      isFullPrice={false}
      textSize="small"
      fontType="semiBold"
    />
  )
}

const styles = StyleSheet.create({
  lines: { gap: Sizes.gutter / 2 },
})
