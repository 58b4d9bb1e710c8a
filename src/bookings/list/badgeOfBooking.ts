import { isCalledOff, isPending } from '../bookingFacts'
import type { BookingBadgeType } from '../BookingStatusBadge'
import type { ListedBooking } from '../GetUserBookingsQuery'

type BookingState = Pick<
  ListedBooking,
  'bookingType' | 'anfrageStatus' | 'isCancelled' | 'isPast'
> &
  Parameters<typeof isPending>[0]

/** What is over needs no badge, unless it was cancelled. */
export function getBadgeOfBooking(booking: BookingState): BookingBadgeType | undefined {
  const { bookingType, anfrageStatus, isCancelled, isPast } = booking
  if (!isCancelled && isPast) return undefined
  if (!isCancelled && isPending(booking)) return 'PendingConfirmation'
  if (bookingType !== 'ANFRAGE') return isCalledOff(booking) ? 'Cancelled' : 'Confirmed'
  if (isCancelled || anfrageStatus === 'USER_CANCELED' || anfrageStatus === 'HOTEL_CANCELLED') {
    return 'CancelledInquiry'
  }
  return anfrageStatus === 'CONFIRMED' ? 'Confirmed' : 'Anfrage'
}
