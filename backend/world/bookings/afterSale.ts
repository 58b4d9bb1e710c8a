import { type World } from '../world'
import { paymentOf } from './bookClubStay'
import { type Booking } from './booking'
import { isCancellable } from './cancellation'

/** Cancels a stay or withdraws an inquiry. Transport is cancelled by the booking engine alone. */
export function cancel(booking: Booking, { today, vacancies }: World) {
  const { subject } = booking
  if (booking.cancelledOn !== undefined) return 'ALREADY_CANCELLED'
  if (subject.kind === 'transport' || !isCancellable(booking, today)) return 'NOT_ALLOWED'
  if (booking.supplierRefusal) return booking.supplierRefusal

  booking.cancelledOn = today
  vacancies.free(booking.number)
  if (subject.kind === 'club' && subject.inquiry && subject.inquiry !== 'CONFIRMED') {
    subject.inquiry = 'USER_CANCELED'
  }
  return 'CANCELLED'
}

export function decideOnOffer(booking: Booking, approve: boolean, { today }: World) {
  const { subject } = booking
  if (subject.kind !== 'club' || !subject.inquiry) return 'IS_NOT_ANFRAGE'
  if (booking.cancelledOn !== undefined) return 'ALREADY_CANCELLED'
  if (subject.inquiry !== 'WAITING_FOR_USER') return withoutOpenOffer[subject.inquiry]

  subject.inquiry = approve ? 'CONFIRMED' : 'REJECTED'
  // The days to pay count from now.
  if (approve) booking.payment = paymentOf(today, booking.arrival, 'open')
  return approve ? 'APPROVED' : 'REJECTED'
}

const withoutOpenOffer = {
  WAITING_FOR_HOTEL: 'NEED_COUNTER_OFFER_FIRST',
  CONFIRMED: 'ALREADY_APPROVED',
  REJECTED: 'ALREADY_REJECTED',
  HOTEL_CANCELLED: 'ALREADY_CANCELLED',
  USER_CANCELED: 'ALREADY_CANCELLED',
}
