import { balanceNames } from '../payments/balances'
import { type World } from '../world'
import { paymentOf } from './bookClubStay'
import { type Booking } from './booking'
import { cancellationFeeOf, isCancellable, shareGivenBack } from './cancellation'

/** Cancels a stay or withdraws an inquiry. Transport is cancelled by the booking engine alone. */
export function cancel(booking: Booking, world: World) {
  const { today, vacancies } = world
  const { subject } = booking
  if (booking.cancelledOn !== undefined) return 'ALREADY_CANCELLED'
  if (subject.kind === 'transport' || !isCancellable(booking, today)) return 'NOT_ALLOWED'
  if (booking.supplierRefusal) return booking.supplierRefusal

  booking.cancelledOn = today
  booking.cancelledAt = new Date()
  vacancies.free(booking.number)
  if (subject.kind === 'club' && subject.inquiry && subject.inquiry !== 'CONFIRMED') {
    subject.inquiry = 'USER_CANCELED'
  }
  giveBackBalances(booking, world)
  return 'CANCELLED'
}

/** What was paid from the customer's balances returns to them, in the share that is refunded. */
function giveBackBalances(booking: Booking, { till, today }: World) {
  const balances = till.balancesOf(booking.user)
  const share = shareGivenBack(cancellationFeeOf(booking, today))
  for (const name of balanceNames) {
    balances[name] += Math.round((booking.discount?.[name] ?? 0) * share)
  }
}

/** The house answers an inquiry, or changes its offer: each time it asks for a tenth more. */
export function makeOffer(bookingNumber: string, { users, bookingsOf }: World) {
  const booking = users.flatMap(bookingsOf).find(({ number }) => number === bookingNumber)
  const subject = booking?.subject
  if (subject?.kind !== 'club' || !subject.inquiry?.startsWith('WAITING')) return false
  subject.inquiry = 'WAITING_FOR_USER'
  for (const room of subject.rooms) room.price = Math.round(room.price * 1.1)
  return true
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
