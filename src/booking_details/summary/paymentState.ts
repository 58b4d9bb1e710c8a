/*
 * Derives from a booking's payment fields the sentence to show and the amount still to be
 * transferred. Both start from the same total, the calculated final price or else the plain price,
 * and both rule out cancelled, fully paid and supplier cases in their own way. The functions only
 * read the booking, so the summary components can call them in each render.
 */
import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { isLeftToPay } from '#/display/price/isLeftToPay'
import type { Price } from '#/display/priceFields'
import { readDay } from '#/i18n/dates'
import type { MessageDescriptor } from '#/i18n/localization'
import { messages } from './messages'

interface PaymentText {
  message: MessageDescriptor
  values?: Record<string, string | number>
}

/** What a booking's payments are measured against; absent where the server names no price. */
export function getAmountToPay({ bookingPriceCalculation, price }: Booking): Price | null {
  // Falls back to price only when the calculation or its final price is null or missing.
  return bookingPriceCalculation?.bookingFinalPrice ?? price
}

/** The one sentence about how the booking is paid, if a true one can be said. */
export function getPaymentText(booking: Booking): PaymentText | undefined {
  const { staticPropertyData: property, isDepositPaid, isFullyPaid } = booking
  const { depositPercent: percentage, depositPaymentDueDate, fullPaymentDueDate } = booking
  const total = getAmountToPay(booking)
  // Drops the whole sentence when the percentage is null or 0, as it would have a gap otherwise.
  // With 30, the values { date } become { date, percentage: 30 }.
  const withPercentage = ({ message, values }: PaymentText) =>
    percentage ? { message, values: { ...values, percentage } } : undefined

  // The order of the checks matters: a booking that is both cancelled and fully paid must get the
  // sentence for cancelled ones.
  if (booking.isCancelled) return { message: messages.cancelledBookingsSummarySubtext }
  if (property.propertyType === 'ZANTOR' || booking.bookingType === 'QW_FLIGHT') {
    return { message: messages.payableDirectlyAttheProperty }
  }
  if (property.aurelis) {
    // An unknown total does not count as paid, while a total with nothing left to pay does, even
    // if isFullyPaid is false.
    if (isFullyPaid || (total && !isLeftToPay(total))) {
      return { message: messages.depositInfoAurelisFullyPaid }
    }
    if (isDepositPaid && fullPaymentDueDate) {
      return withPercentage(until(fullPaymentDueDate, messages.depositInfoAurelisDepositPaid))
    }
    if (!isDepositPaid && depositPaymentDueDate) {
      // If the deposit leaves no rest, it is the full amount, and the sentence must say so instead
      // of naming a percentage.
      return isLeftToPay(booking.depositRestPrice)
        ? withPercentage(until(depositPaymentDueDate, messages.depositInfoAurelisWithDueDate))
        : until(depositPaymentDueDate, messages.fullAmountInfoAurelisWithDueDate)
    }
    // With no day for the deposit but one for the full payment, the whole sum is due at once.
    if (!isDepositPaid && fullPaymentDueDate) {
      return until(fullPaymentDueDate, messages.depositInfoAurelisFullPaymentRequired)
    }
  }
  if (isFullyPaid) return { message: messages.payableDirectlyAttheProperty }
  // Club bookings that matched no case above arrive here too. With the deposit paid and no day for
  // the rest nothing is said; with neither day known, the general deposit sentence is used.
  return isDepositPaid ? undefined : withPercentage({ message: messages.depositInfoAurelis })
}

function until(date: string, message: MessageDescriptor): PaymentText {
  return { message, values: { date: readDay(date).format('dddd, DD.MM.YYYY') } }
}

/** What a member of the club is asked to transfer next, if anything. */
export function getAmountToTransfer(booking: Booking): Price | undefined {
  const total = getAmountToPay(booking)
  const isFromSupplier = booking.staticPropertyData.propertyType === 'ZANTOR'
  // An unknown total ends here as well, so no transfer is requested without a price to measure it
  // against.
  if (
    booking.isCancelled ||
    booking.isFullyPaid ||
    isFromSupplier ||
    !total ||
    !isLeftToPay(total)
  ) {
    return undefined
  }
  if (booking.isDepositPaid) return booking.depositRestPrice
  // A due day for the deposit means that the deposit comes first; without one the whole total is
  // asked for. For 1000 with a deposit of 300 this gives 300 or 1000, and the line above gives the
  // remaining 700 once the deposit is paid.
  return booking.depositPaymentDueDate ? booking.depositPrice : total
}
