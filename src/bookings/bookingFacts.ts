import { getNightsBetween } from '#/display/searchDates'
import { readDay } from '#/i18n/dates'
import type { Booking } from './BookingDetailsGetQuery'

type FlightState = { qwFlight: Pick<NonNullable<Booking['qwFlight']>, 'status'> | null }

/** A confirmed inquiry is a booking like any other. */
export function isInquiry({ bookingType, anfrageStatus }: Booking) {
  return bookingType === 'ANFRAGE' && anfrageStatus !== 'CONFIRMED'
}

/** The booking engine has not confirmed the journey yet. */
export function isPending({ qwFlight }: FlightState) {
  return qwFlight?.status === 'CONFIRMATION_PENDING'
}

/** The booking engine can cancel a journey before the booking that holds it knows. */
export function isCalledOff(booking: FlightState & Pick<Booking, 'isCancelled'>) {
  return booking.isCancelled || booking.qwFlight?.status === 'CANCELLED'
}

/** Only a confirmed journey has one. */
export function hasVoucher(booking: Booking) {
  return booking.bookingType === 'QW_FLIGHT' && !isPending(booking) && !isCalledOff(booking)
}

export function hasOnlyDepositPaid({ isDepositPaid, isFullyPaid }: Booking) {
  return isDepositPaid && !isFullyPaid
}

export function getNights({ arrival, departure }: Pick<Booking, 'arrival' | 'departure'>) {
  return getNightsBetween(readDay(arrival), readDay(departure))
}
