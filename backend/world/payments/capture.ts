import { type World } from '../world'
import { balanceNames, canAfford } from './balances'
import { end, isCovered, type Payment, standsForBooking } from './payment'

/** Books what the payment is for, all of it or nothing. */
export function capture(payment: Payment, world: World) {
  const { booking, fate = 'BOOKING_CREATED' } = payment
  const { user, discount } = booking
  if (!standsForBooking(fate)) return end(payment, fate)

  const balances = world.till.balancesOf(user)
  if (!canAfford(balances, discount)) return end(payment, 'BOOKING_ERROR_NOT_ENOUGH_FUNDS')
  // An inquiry keeps nobody else from booking.
  if (payment.flow !== 'INQUIRY' && !world.vacancies.take(booking.number, payment.quote)) {
    return end(payment, 'BOOKING_ERROR_NOT_ENOUGH_ROOMS')
  }

  for (const name of balanceNames) balances[name] -= discount?.[name] ?? 0
  if (discount?.voucher) world.till.usedCodesOf(user).add(discount.voucher.code)
  world.bookingsOf(user).push(booking)
  end(payment, fate)
}

/** The PIN was right, or none was needed. */
export function authoriseEPayment(payment: Payment, world: World) {
  const { fate, booking } = payment
  if (fate === 'BOOKING_ERROR_NOT_ENOUGH_FUNDS' || fate === 'BOOKING_ERROR_DISCOUNT_REJECTED') {
    end(payment, fate)
  } else if (isCovered(booking)) capture(payment, world)
  else payment.state = { kind: 'authorised' }
}
