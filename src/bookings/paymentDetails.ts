import { defaultPrice } from '#/display/price/defaultPrice'
import { readDay } from '#/i18n/dates'
import type { Booking } from './BookingDetailsGetQuery'

/** What `BookingPaymentDetails` gets wherever it shows a booking that has been made. */
export function getPaymentDetails(booking: Booking) {
  return {
    isAurelis: booking.staticPropertyData.aurelis,
    bookingPriceCalculation: booking.bookingPriceCalculation,
    totalPrice: booking.price ?? defaultPrice,
    priceExcludingFees: booking.priceExcludingFees ?? defaultPrice,
    fromDate: readDay(booking.arrival),
    showPaymentRulesText: false,
    // The booking's own cashback is shown, whatever the property gives today.
    cashbackInfo: {
      longText: '',
      shortText: '',
      cashbackPercentCoefficient: 0,
      nivoletCoefficient: 0,
    },
    cashbackPrice: booking.cashbackPrice,
    cashbackPointsDisplay: booking.isCancelled ? '0' : booking.cashbackPointsDisplay,
  }
}

/** The two parts of a club booking's price; what was never paid is crossed out. */
export function getDepositDetails(booking: Booking) {
  return {
    depositPrice: booking.depositPrice,
    depositPriceCrossedOut: !booking.isDepositPaid && !booking.isFullyPaid,
    remainingPrice: booking.depositRestPrice,
    remainingPriceCrossedOut: !booking.isFullyPaid,
  }
}
