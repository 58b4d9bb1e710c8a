/*
 * Flattens a payment and its booking into one row of plain values, showing the booking status once
 * the payment has ended and the kind of its state until then.
 */
import { partiesOf } from '../bookings/booking'
import { isoDate } from '../days'
import { isBooked, type Payment } from './payment'

/** What the operator sees of a payment. */
export function ledgerEntryOf(payment: Payment) {
  const { id, flow, booking, state, amount, pin } = payment
  const guest = booking.guest ?? booking.contact ?? booking.user
  return {
    id,
    customer: booking.user.email,
    flow,
    state: state.kind === 'ended' ? state.status : state.kind,
    bookingNumber: booking.number,
    arrival: isoDate(booking.arrival),
    departure: isoDate(booking.departure),
    parties: partiesOf(booking),
    guest: `${guest.firstName} ${guest.lastName}`,
    request: booking.userComment,
    /** The money that was taken. */
    charged: isBooked(payment) && amount.value > 0 ? amount.priceDisplay : undefined,
    pin,
  }
}

/**
 * Derived from the function, so a field added to the row there appears here by itself.
 */
export type LedgerEntry = ReturnType<typeof ledgerEntryOf>
